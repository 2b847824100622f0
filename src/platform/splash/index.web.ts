/** The page paints its splash before any script runs; it lies over the app until this takes it away. */
export const keepSplash = () => {};

export const hideSplash = () => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), 250);
};
