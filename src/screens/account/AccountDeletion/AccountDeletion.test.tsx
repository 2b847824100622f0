/*
 * Runs the deletion through the app against a test backend and checks where it ends: at the
 * farewell, at a home or at the login. open starts at the warning, giveReason walks on to the
 * confirmation, and deleteUnanswered confirms while the reply is held back. The tests let requests
 * fail or move the fake clock, then look at the routes, the store and what is left on the device.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { endRefusedSessions } from '@/app/App/sessionGuard';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { fileStore } from '@/platform/fileStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { recordedCalls } from '@/platform/recorder';
import { getProfile } from '@/services/api/users';
import { getAuthToken } from '@/services/storage/authToken';
import { updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { persistor } from '@/store';
import { dispatch, getState } from '@/store/storeRef';
import type { Scenario } from '../../../../backend/scenarios';

const DELETE = 'delete_user_data';
const CONFIRM = 'Yes, delete my account';

beforeAll(() => void endRefusedSessions());
// These three stay real so that promises and awaited steps still run while the tests move the
// timeouts by hand.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const open = async (scenario: Scenario = 'returning') => {
  const app = await openScreen('UnsubscribeDelete', undefined, { scenario });
  const press = async (name: string) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(name);
  };
  const giveReason = async (text: string) => {
    await press('Delete account');
    fireEvent.changeText(screen.getByLabelText('I am deleting because...'), text);
    await press('Continue');
  };
  /** The account is gone, but the app has no answer yet. */
  const deleteUnanswered = async () => {
    app.hold(DELETE);
    await act(async () => void fireEvent.press(screen.getByRole('button', { name: CONFIRM })));
    await app.settled();
  };
  return { ...app, press, giveReason, deleteUnanswered };
};

/**
 * Flushes the persisted store first, so that the check sees what would otherwise still wait to be
 * written. The saved state and the names of the stored keys are joined into one string, which a
 * single pattern can search.
 */
const leftOnDevice = async () => {
  await persistor.flush();
  return `${await fileStore.getItem('root')} ${await keyValueStore.getAllKeys()}`;
};

test('a deleted account leaves nothing behind, and no login opens for what is refused', async () => {
  expectReports('bulkPartialUpdateFailed');
  const { giveReason, deleteUnanswered, sent, hold, release, settled, ...app } = await open();
  await giveReason(' Retiring,\nat last ');
  // The reason goes out as typed, with its outer spaces and line break; trimming serves just to
  // recognize a blank one.
  expect(sent.at(-1)?.data).toEqual({ reason: ' Retiring,\nat last ' });

  // Holding this request leaves an unsaved note on the device, so the test can show that pending
  // changes are wiped as well.
  hold('bulk_partial');
  act(() => void dispatch(updateExpense([expenses()[0].id], { note: 'not saved yet' })));
  await deleteUnanswered();
  expect(await leftOnDevice()).toMatch(/Dana.*unsaved/s);
  // With the account gone on the server, another request is refused with a 401 while the deletion
  // still waits for its reply. That refusal must not empty the profile or end the session in the
  // app.
  await act(() => expect(getProfile()).rejects.toMatchObject({ response: { status: 401 } }));
  expect(getState().profile.id).not.toBeNull();

  release();
  await settled();
  expect(app.routes()).toEqual(['DeleteAccountAfterConfirm']);
  expect(getState().app.hasSessionEnded).toBe(false);
  expect(await leftOnDevice()).not.toMatch(/Dana|demo@velmor|unsaved/);
  expect(await getAuthToken()).toBeNull();

  const { lastRestartedMachineTime } = getState();
  // Date is faked too and stands still by itself, so the clock has to move for the restart time to
  // differ.
  jest.advanceTimersByTime(1000);
  await app.pressBack();
  expect(recordedCalls('phone').at(-1)?.operation).toBe('exitApp');
  expect(getState().lastRestartedMachineTime).not.toBe(lastRestartedMachineTime);
});

test('an account whose deletion was never answered counts as deleted once it is gone', async () => {
  expectReports('LoadingOverlayTimeExceeded-DeletingAccount');
  const { giveReason, deleteUnanswered, routes, settled } = await open();
  await giveReason('Retiring');
  await deleteUnanswered();
  // The reply is never released in this test. Thirty seconds on the fake clock take the loading
  // overlay past its limit, which is the report expected above, and the farewell must open all the
  // same.
  act(() => jest.advanceTimersByTime(30_000));
  await settled();
  expect(routes()).toEqual(['DeleteAccountAfterConfirm']);
  expect(getState().app.hasSessionEnded).toBe(false);
});

test.each([
  ['save_leave_reason', 'DeletionReasonErrorOccured'],
  [DELETE, 'FailedToDeleteAccount'],
])('when %s fails, the account stays and the home opens', async (request, report) => {
  expectReports(report);
  const { giveReason, press, failing, routes, sent } = await open();
  failing.add(request);
  await giveReason('Retiring');
  // If sending the reason fails, the drawer does not open and there is nothing to confirm; the
  // error shows straight after Continue.
  if (request === DELETE) await press(CONFIRM);
  expect(sent.at(-1)?.url).toContain(request);
  await press('Go back');
  expect(routes()).toEqual(['tabBarScreens']);
  expect(getState().profile.id).not.toBeNull();
});

test('a session that has ended before the deletion leads to the login', async () => {
  expectReports('FailedToDeleteAccount');
  const { giveReason, press, session } = await open();
  await giveReason('Retiring');
  // Deletes the account past the app, which still holds its session and learns of the refusal when
  // it confirms.
  await session.send('DELETE', `/users/${session.id}/delete_user_data/`);
  await press(CONFIRM);
  expect(getState().app.hasSessionEnded).toBe(true);
});

test.each([
  ['returning', 'tabBarScreens'],
  ['link-later', 'LinkLater'],
] as const)('who changes their mind (%s) comes to the More tab', async (scenario, home) => {
  const { giveReason, press, pressBack, routes } = await open(scenario);
  // A blank reason is stored as an empty one, so Continue stays disabled and the press inside
  // giveReason sends nothing. The step back returns to the warning, where the second giveReason
  // can start again.
  await giveReason(' \n ');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await pressBack();
  await giveReason('Retiring');
  await press('Keep my account');
  expect(routes()).toEqual([home]);
  screen.getByText('Manage Reminders');
});

test('whoever comes with a reason confirms once, and again after a failure', async () => {
  expectReports('DeleteAccountAPICallsHandler');
  const reason = { leaveReason: 'Retiring', reasonCategories: ['WORK'] };
  const { failing, press, sent, routes } = await openScreen('DeleteAccountConfirmation', reason);
  failing.add(DELETE);
  await press(CONFIRM);
  await press('Go Back');
  failing.clear();
  act(() => jest.advanceTimersByTime(1000));
  await press(CONFIRM);
  // The reason succeeds both times and the deletion fails once. A new try starts from the top, so
  // the same reason is sent twice.
  expect(sent.filter(({ url }) => url.includes('leave_reason')).map(({ data }) => data)).toEqual([
    { reason: 'Retiring', reason_categories: ['WORK'] },
    { reason: 'Retiring', reason_categories: ['WORK'] },
  ]);
  expect(routes()).toEqual(['DeleteAccountAfterConfirm']);
});
