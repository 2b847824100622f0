/*
 * Follows the review of doubted expenses from the card to its end and checks two things: the stack
 * of routes, and the preferences sent to the backend. The helper `review` opens one of the two
 * cards and clears the record of requests, so each test sees only what the review itself sends.
 * The later tests cover expenses that fail to load, a list that empties and a change of year.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import { recommendationsReceived } from '@/services/transactions/recommendations';
import { SET_TRANSACTIONS_IDLE, TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';

const CARDS = ['tabBarScreens', 'RecommendationEngine'];
/**
 * Positions of the two cards among the buttons named "Review expenses". `MORE` asks about expenses
 * that may be deductible after all, `LESS` about ones that may not be.
 */
const MORE = 0;
const LESS = 1;

/** Opens the cards and follows one of the two that doubt how expenses are classified. */
const review = async (card: typeof MORE | typeof LESS) => {
  const app = await openScreen('RecommendationEngine');
  await act(async () => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Review expenses' })[card]);
    await app.session.settled();
  });
  // Drops the requests made while opening, in place, because `preferences` reads the same array
  // later.
  app.sent.length = 0;
  return {
    ...app,
    /** What the backend was told of the recommendation. */
    preferences: () =>
      app.sent.filter(({ url }) => url?.includes('recomm_engine')).map(({ data }) => data),
  };
};
/**
 * The body expected at the end of a review: marked as reviewed and no longer shown, with the
 * reason that varies by path.
 */
const reviewed = (remove_reason: string) => ({
  mark_as_reviewed: true,
  can_show: false,
  remove_reason,
});

test('when every expense is marked the review ends by itself, and its card leaves', async () => {
  const { press, routes, preferences } = await review(LESS);
  await press('No');
  await press(/^Select All/, 'checkbox');
  await press('NON DEDUCTION');
  screen.getByText('Excellent!');
  // Sent without a press on "Review Complete": marking the last expense was enough.
  expect(preferences()).toEqual([reviewed('Review Complete after marking atleast one ND')]);
  // Expenses that change later do not end it again.
  await act(async () => void dispatch({ type: SET_TRANSACTIONS_IDLE }));
  await press('Done');
  expect(routes()).toEqual(CARDS);
  // Still the one request from before, after both the store change and "Done".
  expect(preferences()).toHaveLength(1);
});

// The answer that agrees with the present classification ends the review at once: "No" for `MORE`,
// "Yes" for `LESS`. The other answer opens the selection, which "Review Complete" then ends with
// nothing marked.
test.each([
  [MORE, ['No'], 'No'],
  [LESS, ['Yes'], 'Yes'],
  [MORE, ['Yes', 'Review Complete'], 'Review Complete without marking any D'],
  [LESS, ['No', 'Review Complete'], 'Review Complete without marking any ND'],
] as const)('card %i answered with %j ends with the reason "%s"', async (card, names, reason) => {
  const { press, pressBack, routes, preferences } = await review(card);
  for (const name of names) await press(name);
  expect(preferences()).toEqual([reviewed(reason)]);
  await pressBack();
  expect(routes()).toEqual(CARDS);
});

test('some marked expenses leave the list, the others stay until the user is done', async () => {
  const { press, preferences } = await review(LESS);
  await press('No');
  // The first checkbox is "Select All", so the rows begin after it.
  const rows = () => screen.getAllByRole('checkbox').slice(1);
  await act(async () => void fireEvent.press(rows()[0]));
  await press('NON DEDUCTION');
  // One marked row does not finish the review while others remain.
  expect(preferences()).toEqual([]);
  await press('Review Complete');
  expect(preferences()).toEqual([reviewed('Review Complete after marking atleast one ND')]);
});

test('a recommendation is not lost while its expenses have not arrived', async () => {
  // The failing requests below are expected to be reported under these names.
  expectReports(
    'fetchTransactions-transactionData_ER',
    'fetchTxnsTotalSummaryError',
    'fetchPossibleTransactionsError',
  );
  const app = await openScreen('RecommendationEngine');
  // Puts the expense lists back to their initial values, as if nothing had arrived yet.
  const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } = initialState;
  const none = { allYearsExpenses, allYearsParentExpenses, allYearsDeposits };
  await act(async () => void dispatch({ type: TRANSACTIONS_RECEIVED, ...none }));
  app.failing.add('/transaction/');
  await act(async () => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Review expenses' })[MORE]);
    await app.session.settled();
  });
  expect(app.routes().at(-1)).toBe('ReviewRecommendedExpenses');
  app.failing.clear();
  await app.press('Retry');
  screen.getByRole('header', { name: /^Were any of these/ });
  // The missing expenses must not be taken for a review with nothing left.
  expect(app.sent.some(({ url }) => url?.includes('update_user_preference'))).toBe(false);
});

test('an open review keeps its texts without the list, and leaves when the year is another', async () => {
  const { routes, preferences } = await review(MORE);
  // Empties the recommendations under an open review; its header must survive.
  await act(async () => void dispatch(recommendationsReceived({})));
  screen.getByRole('header', { name: /^Were any of these/ });
  await act(async () => void dispatch(setCurrentYear(APP_PREV_YEAR)));
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  expect(routes()).toEqual(CARDS);
  // Leaving because of the year is not an answer, so nothing is sent.
  expect(preferences()).toEqual([]);
});
