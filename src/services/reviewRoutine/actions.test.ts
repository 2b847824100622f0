import { expectReports } from '@/platform/crashReporting/testing';
import { startSession } from '@/services/testing';
import { dispatch, getState } from '@/store/storeRef';
import { addManageReminderAction, fetchUserExpenseReminders } from './actions';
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
  expectReports('fetchUserExpenseRemindersError');
  failing.add('/reminder/get');
  await dispatch(fetchUserExpenseReminders());
  expect(getState().manageReminder).toMatchObject({ after: '', status: 'succeeded' });

  failing.clear();
  await dispatch(fetchUserExpenseReminders());
  expect(getState().manageReminder).toMatchObject({ after: 'DOING LAUNDRY', on: 'MONDAY' });
});

test('a routine that was started while the stored one was on its way stays', async () => {
  const { send } = await startSession();
  await send('POST', '/reminder/', STORED);
  const fetching = dispatch(fetchUserExpenseReminders());
  dispatch(addManageReminderAction(NEWER));
  await fetching;
  expect(getState().manageReminder).toEqual({ ...NEWER, status: 'succeeded' });
});

test('the time of a routine is that of today, so that it follows summer time', () => {
  jest.useFakeTimers({ now: new Date('2026-07-01T12:00:00Z') });
  const manageReminder = {
    ...NEWER,
    around: '2026-01-15T02:35:00.000Z',
    status: 'succeeded',
  } as const;
  expect(storedRoutine({ manageReminder })?.around).toEqual(new Date('2026-07-01T02:35:00Z'));
  jest.useRealTimers();
});
