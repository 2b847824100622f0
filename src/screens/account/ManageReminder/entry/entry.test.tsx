/*
 * Opens the entry screens of the reminder through the app's test harness and checks which routes
 * remain after a press, a back key or a finished load. The clock is faked, so whatever waits for a
 * timer moves only when a test advances it.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { addManageReminderAction } from '@/services/reviewRoutine/actions';
import { fetchTransactions, setTransactionsPending } from '@/services/transactions/loads';
import { dispatch, getState } from '@/store/storeRef';

// These three stay real because awaited work must still finish while the faked clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const INVITATION = 'velmor.ManageReminder.SetupMyReminder';
const REDIRECT = 'velmor.ManageReminder.ManageReminderNotificationRedirect';

type Options = Parameters<typeof openScreen<typeof INVITATION>>[2];

test('the row leads to the invitation, and to the routine once there is one', async () => {
  const { press, routes } = await openScreen('ReminderOptions');
  await press('Expense review reminder');
  expect(routes().at(-1)).toBe(INVITATION);
  await press('I’ll do this later');
  expect(routes()).toEqual(['tabBarScreens', 'ReminderOptions']);

  // 21:35 UTC has to show as 2:35 pm below, which holds in a time zone seven hours behind UTC.
  const around = new Date('2026-06-15T21:35:00Z');
  const routine = { frequency: 'WEEKLY', after: 'Walk_the_dog', on: 'MONDAY', around } as const;
  await act(async () => void dispatch(addManageReminderAction(routine)));
  act(() => jest.advanceTimersByTime(600));
  await press('Expense review reminder');
  screen.getByText(/weekly on monday after walk the dog around 2:35 pm$/);
});

// With below set to null the invitation is the only screen, so going back has nowhere to go and
// must end at the home.
test.each<[string, Options, string[]]>([
  ['the screen below', {}, ['tabBarScreens']],
  ['the home when nothing is below', { below: null }, ['tabBarScreens']],
])('who sets a reminder later comes to %s', async (_, options, expected) => {
  const { press, routes } = await openScreen(INVITATION, undefined, options);
  await press('I’ll do this later');
  expect(routes()).toEqual(expected);
});

test.each(['I’ll do this later', 'Home'])(
  'who has not finished the onboarding goes on with it after "%s"',
  async (button) => {
    const { press, routes } = await openScreen(
      INVITATION,
      { shouldGoHomeOnBack: true },
      { scenario: 'link-later' },
    );
    // One millisecond sets the press apart from anything stamped while the screen opened.
    // Date.now() is faked too and stands still afterwards, so the exact comparison below holds
    // only for a stamp made by the press.
    act(() => jest.advanceTimersByTime(1));
    await press(button);
    expect(getState().lastRestartedMachineTime).toBe(Date.now());
    expect(routes()).not.toContain('tabBarScreens');
  },
);

test('the back key leaves the invitation too when nothing is below', async () => {
  const { pressBack, routes } = await openScreen(INVITATION, undefined, { below: null });
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

test.each([
  ['the cards as soon as the expenses are there', false, 'PossibleCards'],
  ['the home when they cannot be loaded', true, 'tabBarScreens'],
] as const)('the notification leads to %s', async (_, isFailing, expected) => {
  const { pressBack, routes, failing, settled } = await openScreen(REDIRECT, undefined, {
    below: null,
    // The load has to be pending before the screen is drawn; had it ended already, the redirect
    // would be scheduled at once and the back key could not be tried.
    before: () => dispatch(setTransactionsPending()),
  });
  // While the expenses load, the back key must not leave the screen.
  await pressBack();
  expect(routes()).toEqual([REDIRECT]);
  if (isFailing) {
    expectReports('fetchTransactions-transactionData_ER');
    failing.add('/transaction/list_v2/');
  }
  await act(async () => dispatch(fetchTransactions()));
  await settled();
  // The redirect sits in a timer without delay. Under the faked clock even that one runs only when
  // time is advanced, be it by 0.
  await act(async () => void jest.advanceTimersByTime(0));
  // A single route proves that the redirect screen was replaced and does not wait below.
  expect(routes()).toEqual([expected]);
});
