import { createId } from '@/constants/helpers/ids';
import { createQueues, type InTurnOfTabs } from './queues';

const KEY = 'velmor.session';
/** The same value, once the storage holds what it shall hold from now on. */
const READY_KEY = 'velmor.session.ready';
/** Longer than any wipe takes; the tab that does it may have been closed over it. */
const PATIENCE = 3000;

const latest = () => localStorage.getItem(KEY);
let own = latest();

/** Somebody has logged out or in elsewhere: what this tab knows must reach the storage no more. */
export const isOutdated = () => latest() !== own;

/** A storage without room must not stop a log-out: other tabs then find out when they ask the backend. */
const tell = (key: string, value: string): boolean => {
  try {
    localStorage.setItem(key, value);
    return true;
  } catch {
    return false;
  }
};

let changesUnderWay = 0;

/** Whoever began anew while the storage is being emptied would find half of the old session there. */
export const keepOtherTabsWaiting = async (change: Promise<unknown>) => {
  changesUnderWay += 1;
  await change.catch(() => undefined);
  changesUnderWay -= 1;
  if (changesUnderWay === 0 && own !== null && !isOutdated()) tell(READY_KEY, own);
};

/** All tabs share one storage; after a log-out or a sign-in the others begin anew from there. */
export const restartOtherTabs = () => {
  if (isOutdated()) return;
  const next = createId();
  if (tell(KEY, next)) own = next;
  void keepOtherTabsWaiting(Promise.resolve());
};

export const tabId = createId();

/** Pages without encryption have none. */
const locks = globalThis.navigator?.locks as LockManager | undefined;
const lockOfTab = (id: string) => `velmor.tab.${id}`;
// The browser lets go of it when the tab closes, however that happens.
void locks?.request(lockOfTab(tabId), () => new Promise(() => {}));

/** Undefined when the browser does not tell. */
export const isTabOpen = async (id: string): Promise<boolean | undefined> => {
  if (id === tabId) return true;
  const { held = [] } = (await locks?.query()) ?? {};
  return locks && held.some(({ name }) => name === lockOfTab(id));
};

const inTurnHere = createQueues();

export const inTurnOfTabs: InTurnOfTabs = (name, task) =>
  locks ? locks.request(`velmor.${name}`, task) : inTurnHere(name, task);

const beginAnew = () => location.reload();

globalThis.addEventListener?.('storage', ({ key, newValue }) => {
  if (!isOutdated()) return;
  if (key === READY_KEY && newValue === latest()) beginAnew();
  if (key === KEY) setTimeout(beginAnew, PATIENCE);
});
