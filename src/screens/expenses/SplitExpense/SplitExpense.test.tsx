/*
 * Tests splitting an expense through the real screens, from typing amounts to the requests sent
 * and the expenses stored. Each test opens the editor on an expense of the current year, works
 * through labels and buttons as a user would, and then checks routes, request bodies or the store.
 * Time is faked once the screen is open, so a test must let it pass explicitly wherever the app
 * waits.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { RouteName } from '@/kit/navigation/types';
import { expectReports } from '@/platform/crashReporting/testing';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';

const expensesOfYear = () => {
  const { transactionsData, appYear } = getState();
  return transactionsData.allYearsExpenses[appYear];
};

/**
 * Rows are found by their label, and the field inside by its placeholder, because several rows
 * show the same kind of field.
 */
const amountIn = (row: string) => within(screen.getByLabelText(row)).getByPlaceholderText('Amount');
const enter = (row: string, amount: string) => fireEvent.changeText(amountIn(row), amount);
const shown = (row: string) => amountIn(row).props.value;

const openEditor = async (below?: RouteName) => {
  // The id is only a placeholder here; the before step writes the real one into this same object
  // once the store can be searched.
  const params = { transactionId: 0, postAction: jest.fn() };
  const app = await openScreen('SplitExpense', params, {
    below,
    before: () => {
      dispatch(savePersistedData(PERSIST_REDUX_PATHS.isIRSCategoryUpdatedShown, true));
      // More than 20 leaves room for the amounts typed below: 12.5 in one test, and 3.1 + 4.2 + 5
      // = 12.3 in another.
      params.transactionId = expensesOfYear().find(({ current_amount }) => current_amount > 20)!.id;
    },
  });
  // Faked only after the screen has opened. nextTick and setImmediate stay real, so asynchronous
  // work that relies on them can still finish.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  // Taken before any split, so the tests can compare later states with the untouched expense.
  const whole = expensesOfYear().find(({ id }) => id === params.transactionId) as TransactionRecord;
  const bodies = (path: string) =>
    app.sent.filter(({ url }) => url.includes(path)).map(({ data }) => data);
  return { ...app, whole, postAction: params.postAction, bodies };
};

afterEach(() => jest.useRealTimers());

/** A button takes the next press only after a while. */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const pickAdvertising = async (press: Awaited<ReturnType<typeof openEditor>>['press']) => {
  await press('Services & fees');
  await press('Advertising', 'radio');
  await press('Continue');
  await press('Online ads', 'radio');
  await press('Confirm');
};

test('an expense becomes a deduction and a personal rest', async () => {
  expectReports('postCreateSplitExpenses');
  const { press, failing, whole, bodies, postAction, routes } = await openEditor('PossibleCards');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  enter('Deduction', '12.5');
  // Rounded to cents, since subtracting decimals can leave a tiny binary error. A whole of 40.1
  // gives 27.6.
  const rest = Math.round((whole.current_amount - 12.5) * 100) / 100;
  expect(shown('Non-Deduction')).toBe(String(rest));
  expect(screen.getByLabelText('Amount, Deduction').props.value).toBe('12.5');
  await press('Continue');
  await pickAdvertising(press);
  expect(routes().at(-1)).toBe('ReviewSplitExpense');
  screen.getByText('Personal expense');

  // The first attempt is made to fail: the message must appear and the stored expense must remain
  // unsplit. The second attempt then goes through from the same screen.
  failing.add('create_split');
  await press('Continue');
  await pass(0);
  screen.getByText('The expense could not be split. Please try again.');
  expect(expensesOfYear()).toContainEqual(whole);
  failing.clear();
  await pass(500);
  await press('Continue');
  // Both split screens have left the stack, and the screen below them is on top again.
  expect(routes()).toEqual(['PossibleCards']);
  expect(bodies('create_split').at(-1)).toEqual({
    parent_expense_id: whole.id,
    split_details: [
      { irs_category: 'Advertising', amount: 12.5, classification_status: 'DE' },
      { amount: rest, classification_status: 'ND' },
    ],
  });
  const parts = expensesOfYear().filter(({ parent_expense_id }) => parent_expense_id === whole.id);
  expect(parts.map(({ current_amount, l2 }) => [current_amount, l2])).toEqual([
    [12.5, 'Online ads'],
    [rest, null],
  ]);
  // The create request carries no l2, so it follows in a second request, and only for the part
  // that has one.
  expect(bodies('bulk_partial_update')).toEqual([
    { ids: [parts[0].id], patch_data: { l2: 'Online ads' } },
  ]);
  // The caller is told about the parent, which now lists the ids of its parts, rather than about
  // the parts themselves.
  const split = expect.objectContaining({
    id: whole.id,
    child_expense_ids: parts.map(({ id }) => id),
  });
  expect(postAction.mock.calls).toEqual([[{ expenses: [split], action: 'split' }]]);
});

test('several parts get their categories from a list, and can still be changed afterwards', async () => {
  const { press, pressBack, whole, bodies, routes } = await openEditor();
  await press('Split');
  enter('Deduction 1', '3.1');
  enter('Deduction 2', '4.2');
  await press('+ Add another deduction');
  enter('Deduction 3', '5');
  await press('Delete Deduction 2');
  // The row is still sliding out, but its amount has gone from the sum already.
  const rest = Math.round((whole.current_amount - 8.1) * 100) / 100;
  // Deductions 1 and 3 make 3.1 + 5 = 8.1, so this rest brings the balance to zero only if the
  // deleted 4.2 no longer counts.
  enter('Non-Deduction', String(rest));
  screen.getByText('Remaining balance: $0.00');
  await pass(500);
  // Once the row is gone the third deduction moves up and takes the number 2, keeping its amount.
  expect(shown('Deduction 2')).toBe('5');

  await press('Continue');
  screen.getByText('Please categorize the deductions');
  await press(/Select All/, 'checkbox');
  await press('Select an IRS category');
  await press('Services & fees');
  await press('Contract labor', 'radio');
  await press('Continue');
  await press('Confirm');
  await pass(3000);
  await press('Done');
  expect(routes().at(-1)).toBe('ReviewSplitExpense');
  // Choosing all rows in the list gave the same category to both remaining deductions.
  expect(screen.getAllByText('Contract labor')).toHaveLength(2);

  await press('Back');
  expect(shown('Deduction 1')).toBe('3.1');
  // The whole is above 20, so 8.1 + 1 = 9.1 can never match it, and Continue has to be disabled.
  enter('Non-Deduction', '1');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  screen.getByText('Total amount should equal the original amount');
  await pressBack();
  // Leaving without confirming the review must not send a split.
  expect(bodies('create_split')).toEqual([]);
});

test('an amount that is held on to is shown again', async () => {
  const { whole } = await openEditor();
  // More than the whole expense is cut down to the whole. The second entry is cut to the same
  // value, so the amount does not change, yet the field must still drop the extra digits.
  enter('Non-Deduction', '99999');
  const all = String(whole.current_amount);
  expect(shown('Non-Deduction')).toBe(all);
  enter('Non-Deduction', '999990');
  expect(shown('Non-Deduction')).toBe(all);
  // With the full amount in the other row nothing is left over, and the field stays blank instead
  // of showing 0.
  expect(shown('Deduction')).toBe('');
});
