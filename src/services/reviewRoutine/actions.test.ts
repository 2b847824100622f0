/*
 * Runs the routine's actions against the real store and the server of a test session. `send`
 * changes the server behind the app's back, as another device would, and the fetch then has to
 * bring the store in line. The other helpers make a request fail or hold it back, to show what the
 * store keeps meanwhile.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { startSession } from '@/services/testing';
import { dispatch, getState } from '@/store/storeRef';
import {
  addManageReminderAction,
  deleteManageReminderAction,
  fetchUserExpenseReminders,
} from './actions';
import { type ExpenseReminderForm, storedRoutine } from './routine';

const STORED = {
  frequency: 'WEEKLY',
  type: 'REVIEW_EXPENSES',
  time: '14:37:00',
  habit: 'DOING_LAUNDRY',
  week_day: 'MON',
} as const;

const NEWER: ExpenseReminderForm = {
  frequency: 'MONTHLY',
  after: 'PAYING RENT',
  on: '{"isMonthlyOnWeekday":false,"selectedMonthDate":1}',
  around: new Date(),
};

test('the home never waits for the routine: there may be none, or no answer', async () => {
  const { send, failing } = await startSession();
  await dispatch(fetchUserExpenseReminders());
  expect(getState().manageReminder).toMatchObject({ after: '', status: 'succeeded' });

  await send('POST', '/reminder/', STORED);
  // Names the report that the failing fetch below is expected to make.
  expectReports('fetchUserExpenseRemindersError');
  failing.add('/reminder/get');
  await dispatch(fetchUserExpenseReminders());
  // The server has a routine by now, but the failed fetch could not learn of it. The status still
  // ends in "succeeded".
  expect(getState().manageReminder).toMatchObject({ after: '', status: 'succeeded' });

  failing.clear();
  await dispatch(fetchUserExpenseReminders());
  expect(getState().manageReminder).toMatchObject({ after: 'DOING LAUNDRY', on: 'MONDAY' });
});

test('what another device has done to the routine is taken over, and a failure changes nothing', async () => {
  // The report belongs to the fetch under `answeredByPage`, which has to leave the known routine
  // alone.
  expectReports('fetchUserExpenseRemindersError');
  const { send, answeredByPage, hold, release, settled } = await startSession();
  const known = () => storedRoutine(getState())?.after;
  const fetch = () => dispatch(fetchUserExpenseReminders());
  await send('POST', '/reminder/', STORED);
  await fetch();
  await send('POST', '/reminder/', { ...STORED, habit: 'PAYING_RENT' });
  answeredByPage.add('/reminder/get');
  await fetch();
  expect(known()).toBe('DOING LAUNDRY');

  answeredByPage.clear();
  // With the answer held back, the status can be looked at in the middle of a fetch. It is not
  // pending, because a routine with a time is already known.
  hold('/reminder/get');
  const fetching = fetch();
  await settled();
  expect(getState().manageReminder.status).toBe('succeeded');
  release();
  await fetching;
  expect(known()).toBe('PAYING RENT');

  // An answer without a habit makes the fetch delete the routine in the store.
  await send('DELETE', '/reminder/delete/');
  await fetch();
  expect(known()).toBeUndefined();
});

test.each([
  ['started', () => addManageReminderAction(NEWER), NEWER.after],
  ['deleted', () => deleteManageReminderAction(), undefined],
])(
  'a routine that was %s while the stored one was on its way stays so',
  async (_, change, after) => {
    const { send } = await startSession();
    await send('POST', '/reminder/', STORED);
    await dispatch(fetchUserExpenseReminders());
    // Not awaited: the thunk runs up to its request and has noted the routine by then. The change
    // on the next line makes that note differ from the store, so the answer is dropped.
    const fetching = dispatch(fetchUserExpenseReminders());
    dispatch(change());
    await fetching;
    expect(storedRoutine(getState())?.after).toBe(after);
  },
);

test('the time of a routine is that of today, so that it follows summer time', () => {
  // January gives only the time, 02:35 in UTC; the day comes from this clock.
  jest.useFakeTimers({ now: new Date('2026-07-01T12:00:00Z') });
  const manageReminder = {
    ...NEWER,
    around: '2026-01-15T02:35:00.000Z',
    status: 'succeeded',
  } as const;
  expect(storedRoutine({ manageReminder })?.around).toEqual(new Date('2026-07-01T02:35:00Z'));
  jest.useRealTimers();
});
