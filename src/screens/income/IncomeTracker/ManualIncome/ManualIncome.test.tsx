/*
 * Tests income added by hand, from the form through the request to the review that lists it.
 * Helpers open a screen, fill in the fields by their labels and pick out the requests that were
 * sent; the tests then compare these with the store and the routes. The clock is fake once a
 * screen is open, so it has to be moved on by hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { goTo } from '@/kit/navigation/goTo';
import { requestPostIncome } from '@/services/transactions/additions';
import { dispatch, getState } from '@/store/storeRef';

// The form hands the pickers what to do next, of which the navigation warns in development.
beforeEach(() => {
  // Taken before the spy steps in; calling console.warn from inside the mock would call the mock
  // again. Other warnings still come through.
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});

// The screen is opened on real timers and the switch comes afterwards, so fake ones must not carry
// over into the next test.
afterEach(() => jest.useRealTimers());

const open = async (route: 'AddManualIncome' | 'ReviewAddedIncome') => {
  const app = await openScreen(route, undefined, { below: 'TOS' });
  // nextTick and setImmediate stay real, so work queued through them runs without the clock being
  // moved.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  return app;
};
type App = Awaited<ReturnType<typeof open>>;

/** A button takes the next press only after a while. */
const pass = () => act(() => jest.advanceTimersByTimeAsync(500));

const fill = async ({ press }: App, name: string, amount: string) => {
  await press('Transaction type: Select category');
  await press('Refund', 'radio');
  await press('IRS Category: Select category');
  await press('Dividends', 'radio');
  fireEvent.changeText(screen.getByLabelText('Name'), name);
  // Types one character more at each step: for 120.50 the field receives 1, 12, 120, 120., 120.5
  // and 120.50, so the half-typed forms are tried too.
  for (let length = 1; length <= amount.length; length += 1)
    fireEvent.changeText(screen.getByPlaceholderText('Eg: $ 2,599'), amount.slice(0, length));
};
const add = () => screen.getByRole('button', { name: 'Add' });
const requests = ({ sent }: App) =>
  sent.filter(({ url }) => url.includes('manual_expense')).map(({ data }) => data);

test('income is added as it was typed, and a refusal leaves the form', async () => {
  const app = await open('AddManualIncome');
  const { press, pressBack, failing, routes } = app;
  await fill(app, 'Studio', '120.50');
  await pass();
  // Leaving the picker without a choice must keep the category that was chosen before.
  await press('IRS Category: Dividends');
  await pressBack();
  screen.getByRole('button', { name: 'IRS Category: Dividends' });

  // The first attempt is refused and the form has to stay. The second needs no new input, which
  // shows that the fields kept their values.
  failing.add('manual_expense');
  await press('Add');
  expect(routes()).toContain('AddManualIncome');
  await pass();
  failing.clear();
  await press('Add');
  expect(routes()).not.toContain('AddManualIncome');
  // Takes the last request, since the refused one may be listed too. Typed as 120.50, the amount
  // goes out as -120.5, while the store below holds it as 120.5.
  expect(requests(app).at(-1)).toEqual({
    irs_category: 'Dividends',
    txn_category: 'Refund',
    merchant_name: 'Studio',
    amount: -120.5,
    start_date: '2026-06-15',
    classification_status: 'IN',
  });
  const { transactionsData, txnsTotalSummary } = getState();
  expect(Object.values(transactionsData.allYearsDeposits[2026])).toContainEqual(
    expect.objectContaining({ merchant_name: 'Studio', current_amount: 120.5, isDeposit: true }),
  );
  // The totals worked out earlier lack the new income, so they must be marked as out of date.
  expect(txnsTotalSummary.status).toBe('obsolete');
});

test('income of last year stands among the deposits of that year, and in the review', async () => {
  const { container } = await open('ReviewAddedIncome');
  const income = { merchant_name: 'Studio', amount: -80, start_date: '2025-03-01' };
  const category = { irs_category: 'Dividends', classification_status: 'IN' } as const;
  // Dispatched directly and not through the form, so that the test can set a date in another year.
  const added = await dispatch(requestPostIncome({ ...income, ...category }));
  const { allYearsDeposits } = getState().transactionsData;
  expect(allYearsDeposits[2025]).toHaveProperty(String(added?.id));
  expect(allYearsDeposits[2026]).not.toHaveProperty(String(added?.id));
  // Goes to the screen that is already open, this time with the id of the new income.
  await act(async () => goTo(container, 'ReviewAddedIncome', { incomeId: added?.id }));
  screen.getByText('Mar 1, 2025');
});

test('nothing can be added for $0', async () => {
  const app = await open('AddManualIncome');
  // The field is filled in, yet its value is zero, so a check for mere text would let it through.
  await fill(app, 'Studio', '0.00');
  expect(add()).toBeDisabled();
});

test('the review lists each income that was added from it, and their sum', async () => {
  const app = await open('ReviewAddedIncome');
  const { press, routes, route } = app;
  for (const [name, amount] of [
    ['Studio', '100'],
    ['Gallery', '250'],
  ]) {
    await press('Add more income');
    await fill(app, name, amount);
    await press('Add');
    await pass();
    // After each round the review must be in the stack once, not once per income added.
    expect(routes().filter((open) => open.startsWith('ReviewAdded'))).toHaveLength(1);
  }
  for (const text of ['Studio', 'Gallery', '$350']) screen.getByText(text);
  await press('Details of Gallery');
  expect(route()?.name).toBe('DepositDetail');
  // The detail shows cents, while the sum in the review above is written without them.
  screen.getByText('$250.00');
  // The rejection goes back to the review, where the Done button is.
  await press('Reject');
  await press('Done');
  expect(route()?.name).toBe('CongratsReviewIncome');
});
