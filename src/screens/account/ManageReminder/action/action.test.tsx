/*
 * Runs the screen against a test session that answers the reminder requests, and checks what the
 * user reads, what the store holds and what the server keeps. The open helper prepares a new or a
 * stored routine and returns a press and a pass that move the faked clock. The tests cover
 * starting, failing and trying again, editing with the way back, and deleting.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { setNetworkStatus } from '@/services/actions/bookkeeping';
import { addManageReminderAction } from '@/services/reviewRoutine/actions';
import { formatManageReminderUILogicToDBPayload } from '@/services/reviewRoutine/serverFormat';
import { dispatch, getState } from '@/store/storeRef';

const SCREEN = 'velmor.ManageReminder.ActionScreen';

// The three exceptions stay real so that pending promises and requests can settle while the timers
// stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Day 12 gives '12th and 26th' when due twice a month. The sentence shows 21:35 UTC as 2:35 pm, so
 * the tests need a time zone seven hours behind UTC on that day.
 */
const routine = {
  frequency: 'TWICE_A_MONTH',
  after: 'RECEIVING PAYCHECK',
  on: JSON.stringify({ isMonthlyOnWeekday: false, selectedMonthDate: 12 }),
  around: new Date('2026-06-15T21:35:00Z'),
} as const;

type Options = { isStored?: boolean; fallBack?: { cb: jest.Mock; params: object } };

/**
 * A stored routine has to be in the store before the screen renders and on the server as well,
 * because the summary reads the first and the deletion works on the second.
 */
const open = async ({ isStored, fallBack }: Options = {}) => {
  const app = await openScreen(
    SCREEN,
    {
      actionScreenType: isStored ? 'editRoutine' : 'commitToRoutine',
      manageReminderExpenseHabitFormInitialState: routine,
      fallBack,
    },
    { before: () => isStored && dispatch(addManageReminderAction(routine)) },
  );
  if (isStored)
    await app.session.send('POST', '/reminder/', formatManageReminderUILogicToDBPayload(routine));
  const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));
  const press = async (name: string) => {
    await app.press(name);
    // A second press within half a second would be dropped.
    await pass(600);
  };
  return { ...app, pass, press };
};

test('a routine is started, and whoever asked for it goes on', async () => {
  const fallBack = { cb: jest.fn(), params: { step: 3 } };
  const { press, get } = await open({ fallBack });
  // The testing library folds the non-breaking space into a plain one before it compares.
  screen.getByText(
    'I will review possible deductions twice a month on 12th and 26th after receiving paycheck around 2:35 pm',
  );
  await press('Start routine');
  expect(await get('/reminder/get/')).toMatchObject({ time: '21:35:00', month_day: 12 });
  expect(getState().manageReminder).toEqual({ ...routine, status: 'succeeded' });
  screen.getByText('You have successfully created your $3,700 saving routine.');
  await press('Continue');
  expect(fallBack.cb).toHaveBeenCalledWith({ step: 3 });
});

test('after a failure the routine can be started again', async () => {
  const { press, pass, failing, routes } = await open();
  expectReports('handleCommitToRoutine');
  failing.add('/reminder/');
  await press('Start routine');
  screen.getByText('Give us a few seconds, we will be right back');
  act(() => void dispatch(setNetworkStatus(false)));
  screen.getByText('No internet found. Check your connection or try again.');
  expect(getState().manageReminder.after).toBe('');
  // Outlasts the two seconds of the overlay, after which the button can be used again.
  await pass(2000);
  failing.clear();
  await press('Start routine');
  await press('Continue');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('an edit says so, and the way back shows what it has changed', async () => {
  const { press, container } = await open({ isStored: true });
  await press('Edit Routine');
  screen.getByRole('button', { name: 'on: 12th and 26th' });
  screen.getByRole('button', { name: 'around: 02:35 pm' });
  const edited = { ...routine, frequency: 'WEEKLY', on: 'MONDAY' };
  const params = {
    actionScreenType: 'commitToRoutine',
    manageReminderExpenseHabitFormInitialState: edited,
  };
  // Takes the place of finishing the form: the stack is now summary, form, new summary, and saving
  // replaces the last one by the congratulation.
  await act(async () => container.dispatch(StackActions.push(SCREEN, params)));
  await press('Start routine');
  screen.getByText(/successfully updated your/);
  // Two steps back, past the form, lead to the first summary, whose parameters still hold the old
  // routine; the new words come from the store.
  await act(async () => container.goBack());
  await act(async () => container.goBack());
  screen.getByText(/weekly on monday after/);
});

test('a routine is deleted only after a question, and stays when that fails', async () => {
  const { press, pass, failing, get } = await open({ isStored: true });
  await press('Delete existing routine');
  await press('No thanks');
  expect(await get('/reminder/get/')).toHaveProperty('habit');

  expectReports('handleDeleteReminderError');
  failing.add('/reminder/delete/');
  await press('Delete existing routine');
  await press('Yes, delete the routine');
  await pass(2000);
  // The store is cleared only after the server has agreed.
  expect(getState().manageReminder.after).toBe(routine.after);

  failing.clear();
  await press('Delete existing routine');
  await press('Yes, delete the routine');
  screen.getByText('You have deleted your routine successfully.');
  expect(getState().manageReminder.after).toBe('');
  expect(await get('/reminder/get/')).toEqual({});
});
