/*
 * Checks when an installed update may restart the app, with the platform's update calls mocked and
 * the clock faked. The overlay is observed through the calls of `setView`, and permission to
 * restart comes from the real store, which is reset only in part between tests.
 */
import { checkForUpdate, restartApp } from '@/platform/updates';
import { store } from '@/store';
import { setCodepushAllowRestart } from '@/store/slices/app';
import { createAppFields } from './fields';
import { codepushSync, showPostponedUpdate } from './updates';

jest.mock('@/platform/updates', () => ({
  checkForUpdate: jest.fn(),
  restartApp: jest.fn(async () => {}),
}));

const setView = jest.fn();
/**
 * Lists the overlay types in the order in which they were set, so a repeated or missing step shows
 * up.
 */
const overlays = () => setView.mock.calls.map(([{ codepushOverlayType }]) => codepushOverlayType);
const allowRestart = (isAllowed: boolean) => store.dispatch(setCodepushAllowRestart(isAllowed));
const install = (isMandatory: boolean) =>
  jest.mocked(checkForUpdate).mockResolvedValue({ status: 'UPDATE_INSTALLED', isMandatory });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch({ type: 'SET_APP_VERSION_DATA', payload: { minimumSupportedAppVersion: null } });
});
afterEach(() => jest.useRealTimers());

test('a mandatory update waits for a route on which the app may restart, then says so first', async () => {
  const app = { ...createAppFields(setView), appState: 'active' as const };
  install(true);
  allowRestart(false);
  await codepushSync(app);
  // The update is already marked as postponed, but the store forbids a restart, so this call
  // changes nothing.
  showPostponedUpdate(app);
  expect(overlays()).toEqual([]);

  allowRestart(true);
  showPostponedUpdate(app);
  // The first call has cleared the mark. Without that, this one would set a second overlay and a
  // second timer.
  showPostponedUpdate(app);
  // One millisecond short of the 5000 the overlay stays.
  jest.advanceTimersByTime(4999);
  expect(overlays()).toEqual(['UPDATING']);
  expect(restartApp).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(overlays()).toEqual(['UPDATING', 'NONE']);
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test.each([
  ['is not mandatory', false, null],
  ['comes to an app that the store must update', true, '99.0.0'],
])('an update that %s never restarts the app', async (_, isMandatory, minimum) => {
  const app = { ...createAppFields(setView), appState: 'active' as const };
  store.dispatch({
    type: 'SET_APP_VERSION_DATA',
    payload: { minimumSupportedAppVersion: minimum },
  });
  install(isMandatory);
  allowRestart(true);
  await codepushSync(app);
  // Twice the overlay's time, so a restart that was wrongly scheduled would have happened by now.
  jest.advanceTimersByTime(10_000);
  expect(overlays()).toEqual([]);
  expect(restartApp).not.toHaveBeenCalled();
});
