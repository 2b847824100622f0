/*
 * Opens real routes of the app while their requests are held or made to fail, and checks that a
 * person can still leave and where they land. The `before` callbacks prepare the session ahead of
 * the opening. The last tests let a request end while another screen is in front, and look at the
 * outcome on the way back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { expectReports } from '@/platform/crashReporting/testing';
import type { TestSession } from '@/services/testing';
import { setTransactionsIdle } from '@/services/transactions/statuses';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';
import { openScreen } from './testing';

/**
 * Read as the module loads, before a test opens a session, to serve as the state without received
 * transactions.
 */
const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } = getState().transactionsData;
const forgetTransactions = ({ hold }: TestSession) => {
  // Held before the store is emptied, so that the transactions are missing and their request stays
  // unanswered.
  hold('/transaction');
  const nothing = { allYearsExpenses, allYearsParentExpenses, allYearsDeposits };
  dispatch({ type: TRANSACTIONS_RECEIVED, ...nothing });
};
const holding =
  (path: string) =>
  ({ hold }: TestSession) =>
    hold(path);

test.each([
  ['Mortgage', holding('/mortgage')],
  ['IncomeTracker', forgetTransactions],
  ['PossibleCards', forgetTransactions],
  ['CPACenter', holding('/cpa_question')],
  ['FileTaxReturn', holding('/tax_filing')],
] as const)('%s can be left while it waits, by the key and by the arrow', async (name, wait) => {
  // Each way needs a screen of its own, since the first leaves it; hence the new opening and the
  // unmount at the end of each round.
  for (const way of ['key', 'arrow']) {
    const { pressBack, routes } = await openScreen(name, undefined, { before: wait });
    expect(screen.getAllByRole('progressbar', { name: 'Loading' })).not.toHaveLength(0);
    if (way === 'key') await pressBack();
    // The screen below has one too, out of reach.
    else act(() => void fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[0]));
    expect(routes()).toEqual(['tabBarScreens']);
    screen.unmount();
  }
});

test('the home has no arrow while it waits: nothing lies behind it', async () => {
  const begin = (session: TestSession) => {
    forgetTransactions(session);
    // Comes after the transactions are emptied, so the home starts with none and an idle status.
    dispatch(setTransactionsIdle());
  };
  await openScreen('tabBarScreens', undefined, { before: begin });
  // Throws when no such element is found, and so proves that the home is still waiting before the
  // arrow is looked for.
  screen.getByRole('progressbar', { name: 'Loading' });
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

test('an error page leads back as its screen does', async () => {
  const { pressBack, routes } = await openScreen('Mortgage', undefined, {
    before: ({ failing }) => failing.add('/mortgage'),
  });
  screen.getByRole('header', { name: 'An Error Occurred' });
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

// Each row gives the end of the request, the notice shown elsewhere and the screen found on
// return.
test.each([
  ['has arrived', 'Your question was sent to the CPA team.', 'CpaCenterAskCpaFeedback'],
  ['has failed', /^Your question could not be sent/, 'CpaCenterAskCpa'],
])(
  'who went elsewhere is told that a question %s, and finds it on coming back',
  async (end, notice, found) => {
    const app = await openScreen('CPACenter', { screen: 'CpaCenterAskCpa' });
    const { container, failing, settled, route } = app;
    fireEvent.changeText(screen.getByLabelText('Your question'), 'May I deduct my second phone?');
    if (end === 'has failed') {
      // Announced before the request can fail, so that the report is expected by the time it
      // comes.
      expectReports('faultOnAskCPA');
      failing.add('/cpa_question');
    }
    // Sending and leaving share one `act`, so the person is already on the other screen when the
    // outcome is shown.
    await act(async () => {
      fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
      container.navigate('TOS');
    });
    await settled();
    screen.getByText(notice);
    // Away from the form only the notice tells of a failure; the error page must not cover the
    // screen in front.
    expect(screen.queryByText('An Error Occurred')).toBeNull();
    expect(route()?.name).toBe('TOS');
    await app.pressBack();
    expect(route()?.name).toBe(found);
    // The failure waits on the form: one error page after coming back, none when the question
    // arrived.
    expect(screen.queryAllByText('An Error Occurred')).toHaveLength(end === 'has failed' ? 1 : 0);
  },
);
