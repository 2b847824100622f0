/*
 * Plays the action cards of the home inside the opened app, with fake timers to step through ticks
 * and slides. The tests start from openHome, which adds helpers for the cards to what openScreen
 * returns. Requests can be held, released or made to fail by a part of their address, and the
 * checks look at the screen as well as the store.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import { classifyExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { dispatch, getState } from '@/store/storeRef';
import { returnToPrevYear } from '@/taxProfile/returnToPrevYear';

// These three stay real, so that work relying on them goes on while timeouts wait for the fake
// clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const CARDS = '/action_center/action_cards/';
/**
 * The clock moves inside act, so that whatever the fired timers change is rendered before the next
 * check.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

const openHome = async (before?: NonNullable<Parameters<typeof openScreen>[2]>['before']) => {
  const app = await openScreen('tabBarScreens', undefined, { below: null, before });
  return {
    ...app,
    switchTo: async (year: number) => {
      act(() => dispatch(setCurrentYear(year)));
      await app.settled();
    },
    /** The home shows three cards at a time; the reminders are the fourth. */
    makeRoom: async () => {
      // The card is cancelled only after its slide out, so time has to pass before the next one
      // stands there.
      await app.press('Close: Pay Q2 by Jun 15');
      await pass(1000);
    },
    leaveAndReturn: async () => {
      await app.press('Expenses', 'tab');
      await app.press('Home', 'tab');
    },
    // Counts from the opening of the app on, so a test compares two counts instead of expecting a
    // fixed one.
    cardLoads: (year: number) =>
      app.sent.filter(({ url }) => url.includes(CARDS) && url.includes(`${year}`)).length,
  };
};

test('a card whose task is done shows a tick, then leaves its place to the next one', async () => {
  const { session, leaveAndReturn, makeRoom } = await openHome();
  await makeRoom();
  screen.getByText('Waiting for a payment?');
  screen.getByText('1/2');

  // The request goes past the app's own state; the card shows its tick only after the home is
  // visited again.
  await session.send('POST', '/earning_tracker/create_reminder/', {
    amount_received_from: 'Northside',
    amount_to_receive: 100,
    expected_date: '2026-07-01',
  });
  await leaveAndReturn();
  screen.getByLabelText('Done: Waiting for a payment?');
  expect(screen.queryByText('Waiting for a payment?')).toBeNull();

  // The tick still stands after 2900 ms and is gone at 3100 ms. One reminder is left by then,
  // hence 1/1.
  await pass(2900);
  screen.getByLabelText('Done: Waiting for a payment?');
  await pass(200);
  expect(screen.queryByLabelText('Done: Waiting for a payment?')).toBeNull();
  screen.getByText('Make it a habit');
  screen.getByText('1/1');
});

test('decisions that are saved only after the way back are counted once they are', async () => {
  const { hold, release, settled, leaveAndReturn } = await openHome();
  // parseInt stops at the first character that is no digit: "12 expenses to review" gives 12.
  const left = () =>
    Number.parseInt(screen.getByText(/^\d+ expenses to review$/).props.children, 10);
  const before = left();
  const waiting = getState().transactionsData.allYearsExpenses[APP_CURR_YEAR].filter(
    ({ classification_status, bucket }) => classification_status === 'PS' && bucket === 'NORMAL',
  );
  hold('bulk_partial_update');
  // The second one is sent when the first one is answered.
  for (const { id } of waiting.slice(0, 2))
    act(() => void dispatch(classifyExpense({ action: 'Reject', expenseIds: [id] })));
  await leaveAndReturn();
  // Only the first decision has been sent by now. The release lets the second one follow, and the
  // count drops again without another visit.
  expect(left()).toBe(before - 1);
  await act(async () => release());
  await settled();
  expect(left()).toBe(before - 2);
});

test('a closed card stays away in both years, one of several without its neighbours', async () => {
  const { press, leaveAndReturn, makeRoom } = await openHome();
  await makeRoom();
  expect(screen.queryByRole('button', { name: /^Close: \d+ expenses/ })).toBeNull();
  await press('Close: Waiting for a payment?');
  await pass(1000);
  screen.getByText('Make it a habit');
  await press('Close: Make it a habit');
  await pass(1000);
  // With its last card closed the list itself is dropped, and its caption goes with it.
  expect(screen.queryByText('REMINDERS')).toBeNull();

  await leaveAndReturn();
  expect(screen.queryByText('REMINDERS')).toBeNull();
  // The ids stand in the order of closing: 6 from makeRoom, then the two reminders.
  expect(getState().actionCenter.cancelledCardsList).toEqual([6, 4, 5]);
});

test('nobody is all caught up in a year whose cards have never come', async () => {
  expectReports('Error_Fetch_Recommended_Action_Cards');
  const caughtUp = () => screen.queryByText('You’re all caught up!');
  const { failing, hold, release, switchTo, cardLoads, settled, session } = await openHome(
    ({ failing }) => failing.add(CARDS),
  );
  expect(caughtUp()).toBeNull();
  // Otherwise a filed year leads on to what this one has to review.
  const patch_data = { classification_status: 'ND', state: 'USER_ACCEPTED' };
  const ids = expenses().map(({ id }) => id);
  await session.send('PATCH', '/transaction/bulk_partial_update/', { ids, patch_data });
  failing.clear();
  hold(CARDS);
  const before = cardLoads(APP_PREV_YEAR);
  await switchTo(APP_PREV_YEAR);
  expect(cardLoads(APP_PREV_YEAR)).toBe(before + 1);
  // The only load for this year is still held, so its empty list is not yet an answer.
  expect(caughtUp()).toBeNull();
  release();
  await settled();
  expect(getState().actionCenter.recommendedActionCardSequence[APP_PREV_YEAR]).toEqual([]);
  expect(caughtUp()).toBeOnTheScreen();

  await switchTo(APP_CURR_YEAR);
  expect(caughtUp()).toBeNull();
  screen.getByText(/^Pay Q\d by/);

  // A year that was filed by mistake has cards again.
  hold(CARDS);
  await act(async () => void (await dispatch(returnToPrevYear())));
  await settled();
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  // The empty answer from before must no longer count while the new cards are on their way.
  expect(caughtUp()).toBeNull();
  release();
  await settled();
  screen.getByText(/^Pay Q\d by/);
});
