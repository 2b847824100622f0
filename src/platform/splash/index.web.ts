/** The page paints its splash before any script runs; it lies over the app until this takes it away. */
export const keepSplash = () => {};

/** A text, or a page of its own inside the app's. */
const hasContent = () => {
  const root = document.getElementById('root');
  return Boolean(root?.textContent || root?.querySelector('iframe'));
};

export const hideSplash = () => {
  // The first screen may still be on its way, and nobody shall look at an empty page.
  if (!hasContent()) {
    requestAnimationFrame(hideSplash);
    return;
  }
  const splash = document.getElementById('splash');
  if (!splash) return;
  // A font is fetched when a text first needs it, which may be the news that there is no network.
  for (const font of document.fonts) font.load().catch(() => {});
  splash.style.opacity = '0';
  splash.style.pointerEvents = 'none';
  setTimeout(() => splash.remove(), 250);
};
