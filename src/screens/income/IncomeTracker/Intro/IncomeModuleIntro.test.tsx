/*
 * Tests the way into the income tracker by opening the app at a screen and pressing its buttons.
 * The cases are deposits that wait for review, none left, and a load that fails, the last one for
 * the tracker screen as well. Expected counts are worked out from the store and not written down,
 * so they follow the test data.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { BUCKET } from '@/constants/classification';
import { expectReports } from '@/platform/crashReporting/testing';
import { classifyDeposit } from '@/services/transactions/changes';
import { fetchTransactions, setTransactionsIdle } from '@/services/transactions/loads';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { sortDeposits } from '../hooks/useDepositPiles';

/**
 * Reads the store anew at each call, so a test sees the piles as they stand after its own
 * dispatches.
 */
const piles = () => {
  const { transactionsData, appYear } = getState();
  return sortDeposits(transactionsData.allYearsDeposits[appYear]);
};

test('the deposits that wait are counted, and lead to their review', async () => {
  const onDoneReview = jest.fn();
  const { press, routes, route } = await openScreen('IncomeModuleIntro', { onDoneReview });
  screen.getByText(`We found ${piles().normal.length} deposits totalling`);
  await press('Review deposits');
  // The intro must be gone from the stack, and the callback must have travelled on to the review.
  expect(routes()).not.toContain('IncomeModuleIntro');
  expect(route()).toMatchObject({ name: 'PossibleIncomeCards', params: { onDoneReview } });
});

test('once none is left, the screen asks for more accounts', async () => {
  const { press, route, settled } = await openScreen('IncomeModuleIntro');
  // Taken before the decision, which moves these deposits out of the normal pile.
  const depositIds = piles().normal.map(({ id }) => id);
  await act(async () => {
    await dispatch(classifyDeposit({ depositIds, action: 'skipLaterIncome', screen: 'test' }));
  });
  await settled();
  expect(piles().later.every(({ bucket }) => bucket === BUCKET.LATER)).toBe(true);
  screen.getByText('No income deposits detected');
  await press('Connect income accounts ');
  expect(route()?.name).toBe('PlaidLink');
});

// Each row names a screen, the text it shows with deposits, and the text it shows without.
test.each([
  ['IncomeModuleIntro', /^We found/, /No income deposits/],
  ['IncomeTracker', /^GROSS INCOME TO DATE/, /not seeing any deposits/],
] as const)('%s says nothing of deposits that have not come', async (name, full, empty) => {
  expectReports('fetchTransactions-transactionData_ER');
  const { failing, press } = await openScreen(name, undefined, {
    // Empties the store before the screen opens. The request is set to fail before the fetch is
    // dispatched, otherwise the list could still arrive.
    before: ({ failing }) => {
      dispatch({ type: TRANSACTIONS_RECEIVED, ...initialState });
      dispatch(setTransactionsIdle());
      failing.add('/list_v2');
      dispatch(fetchTransactions());
    },
  });
  // A failed load must not pass for an account without deposits. Once the failure is lifted, Retry
  // has to bring the full text.
  expect(screen.queryByText(empty)).toBeNull();
  failing.clear();
  await press('Retry');
  screen.getByText(full);
});
