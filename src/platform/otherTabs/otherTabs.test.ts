/**
 * Plays several browser tabs in one process to check what a log-out in one does to the others.
 * Each `openTab` loads the modules afresh, so every tab has its own memory of the session, while
 * `page` is the one storage they share and `listeners` collects their handlers in the order of
 * opening. Real browsers send `storage` events to the other tabs; here the test calls the handler
 * itself.
 */
type Tab = {
  tabs: typeof import('./index.web');
  files: typeof import('../fileStore/index.web').fileStore;
};

const page = new Map<string, string>();
const listeners: ((event: { key: string; newValue: string | null }) => void)[] = [];
const reload = jest.fn();
let isFull = false;

beforeAll(() => {
  const replaced = {
    localStorage: {
      getItem: (key: string) => page.get(key) ?? null,
      setItem: (key: string, value: string) => {
        if (isFull) throw new Error('QuotaExceededError');
        page.set(key, value);
      },
      removeItem: (key: string) => void page.delete(key),
    },
    location: { reload },
    addEventListener: (_: string, listener: (typeof listeners)[number]) => listeners.push(listener),
  };
  for (const [name, value] of Object.entries(replaced))
    Object.defineProperty(globalThis, name, { value, configurable: true });
});

const openTab = (): Tab => {
  jest.resetModules();
  return { tabs: require('./index.web'), files: require('../fileStore/index.web').fileStore };
};

test('after a log-out in one tab, another writes nothing back and begins anew', async () => {
  const first = openTab();
  const second = openTab();
  await second.files.setItem('root', 'of the old user');

  first.tabs.restartOtherTabs();
  await first.tabs.keepOtherTabsWaiting(first.files.removeItem('root'));
  // The second tab still knows the old session, so this write must come to nothing.
  await second.files.setItem('root', 'of the old user');
  expect(await first.files.getItem('root')).toBeNull();

  await first.files.setItem('root', 'of the next user');
  await second.files.removeItem('root');
  expect(await first.files.getItem('root')).toBe('of the next user');

  const hear = (key: string) => listeners[1]({ key, newValue: page.get(key) ?? null });
  // The new session alone only starts a timer; the ready mark, written after the removal, reloads
  // at once.
  hear('velmor.session');
  expect(reload).not.toHaveBeenCalled();
  hear('velmor.session.ready');
  expect(reload).toHaveBeenCalledTimes(1);
  // An outdated tab must not announce a session of its own, or the first would become outdated
  // too.
  second.tabs.restartOtherTabs();
  expect(first.tabs.isOutdated()).toBe(false);
});

test('a tab that finds no room to tell the others goes on by itself', async () => {
  const { tabs, files } = openTab();
  isFull = true;
  // The new session cannot be stored, so the tab keeps its old one and does not count itself as
  // outdated.
  tabs.restartOtherTabs();
  isFull = false;
  await files.setItem('root', 'of the next user');
  expect(await files.getItem('root')).toBe('of the next user');
});
