const KEY = 'velmor.session';
/** The same value, once the storage holds what it shall hold from now on. */
const READY_KEY = 'velmor.session.ready';
/** Longer than any wipe takes; the tab that does it may have been closed over it. */
const PATIENCE = 3000;

const latest = () => localStorage.getItem(KEY);
let own = latest();

/** Somebody has logged out or in elsewhere: what this tab knows must reach the storage no more. */
export const isOutdated = () => latest() !== own;

let changesUnderWay = 0;

/** Whoever began anew while the storage is being emptied would find half of the old session there. */
export const keepOtherTabsWaiting = async (change: Promise<unknown>) => {
  changesUnderWay += 1;
  await change.catch(() => undefined);
  changesUnderWay -= 1;
  if (changesUnderWay === 0 && own !== null && !isOutdated()) localStorage.setItem(READY_KEY, own);
};

/** All tabs share one storage; after a log-out or a sign-in the others begin anew from there. */
export const restartOtherTabs = () => {
  if (isOutdated()) return;
  own = `${Date.now()}-${Math.random()}`;
  localStorage.setItem(KEY, own);
  void keepOtherTabsWaiting(Promise.resolve());
};

const beginAnew = () => location.reload();

globalThis.addEventListener?.('storage', ({ key, newValue }) => {
  if (!isOutdated()) return;
  if (key === READY_KEY && newValue === latest()) beginAnew();
  if (key === KEY) setTimeout(beginAnew, PATIENCE);
});
