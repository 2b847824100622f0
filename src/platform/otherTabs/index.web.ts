const KEY = 'velmor.session';

const latest = () => localStorage.getItem(KEY);
let own = latest();

/** Somebody has logged out or in elsewhere: what this tab knows must reach the storage no more. */
export const isOutdated = () => latest() !== own;

/** All tabs share one storage; after a log-out or a sign-in the others begin anew from there. */
export const restartOtherTabs = () => {
  if (isOutdated()) return;
  own = `${Date.now()}-${Math.random()}`;
  localStorage.setItem(KEY, own);
};

globalThis.addEventListener?.('storage', ({ key }) => {
  if (key === KEY && isOutdated()) location.reload();
});
