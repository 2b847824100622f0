/*
 * Checks the browser's side of the network module against a replaced `navigator` and an
 * `EventTarget` that plays the window's events.
 */
import { fetchIsConnected, subscribe } from './index.web';

const page = new EventTarget();
const setOnline = (onLine: boolean | undefined) =>
  Object.defineProperty(globalThis, 'navigator', { value: { onLine }, configurable: true });

beforeEach(() => {
  // Bound, because these methods work only on an `EventTarget` of their own.
  Object.assign(window, {
    addEventListener: page.addEventListener.bind(page),
    removeEventListener: page.removeEventListener.bind(page),
  });
});

test('tells of each change until the listener is removed', async () => {
  setOnline(true);
  const heard: unknown[] = [];
  const stop = subscribe((connected) => heard.push(connected));
  setOnline(false);
  page.dispatchEvent(new Event('offline'));
  stop();
  page.dispatchEvent(new Event('online'));
  // The true comes from subscribing itself; the `online` event after `stop` adds nothing.
  expect(heard).toEqual([true, false]);
  await expect(fetchIsConnected()).resolves.toBe(false);
  setOnline(undefined);
  await expect(fetchIsConnected()).resolves.toBeNull();
});
