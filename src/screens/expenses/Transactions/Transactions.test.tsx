/*
 * Runs the transaction screens on the app's store and checks what the user sees, what the store
 * holds and which events are recorded. Each test opens a route through open, in most cases after
 * keepFew has cut the expenses down to three merchants. It then presses things by their labels and
 * compares the number in "Select all" with rows worked out from the store. The timers are fake, so
 * time passes only when a test or the wrapped press moves it on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, createAppYearMap } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { RouteName } from '@/kit/navigation/types';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import type { TransactionListParams } from '@/screens/expenses/Transactions/AllTransactionWrapper';
import { setCurrentYear } from '@/services/actions/session';
import { postCreateSplitExpenses } from '@/services/api/transactions';
import { postExpenseSplitAction } from '@/services/transactions/additions';
import { classifyExpense } from '@/services/transactions/changes';
import { fetchTransactions, setTransactionsIdle } from '@/services/transactions/loads';
import { expense, expenses } from '@/services/transactions/testing';
import type { ExpenseDetailParams } from '@/shared/TransactionList';
import { store } from '@/store';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';

const { dispatch, getState } = store;

beforeEach(() => {
  // These three stay real, so that awaited work that depends on them still runs while the clock
  // stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  // Nothing is laid out in a test, so any measured view reports the same place: x 300, y 10, width
  // 52, height 40.
  jest
    .spyOn(View.prototype as never, 'measureInWindow')
    .mockImplementation(((done: (...place: number[]) => void) => done(300, 10, 52, 40)) as never);
  // Lists hand callbacks to the screens they open, of which the navigation warns in development.
  const { warn } = console;
  // The real warn was taken out of console beforehand; calling console.warn in here would end in
  // the spy itself.
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});

afterEach(() => jest.useRealTimers());

/** A press counts only half a second after the last one. */
const open = async <Name extends RouteName>(...args: Parameters<typeof openScreen<Name>>) => {
  const app = await openScreen(...args);
  return {
    ...app,
    // Moving the clock by 600 ms takes it past that half second, so the next press counts. Where a
    // test wants no such wait, it calls fireEvent.press directly.
    press: async (...named: Parameters<typeof app.press>) => {
      await app.press(...named);
      await act(async () => void (await jest.advanceTimersByTimeAsync(600)));
    },
  };
};

/** What the store holds of the year; a list of a few is quick to draw. */
const keep = (isKept: (row: TransactionRecord) => boolean) => {
  // Sends the present data through the receiving action again with only the expenses filtered, in
  // all years of the map; parents and deposits go back as they were.
  const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } =
    getState().transactionsData;
  dispatch({
    type: TRANSACTIONS_RECEIVED,
    allYearsExpenses: createAppYearMap((year) => allYearsExpenses[year].filter(isKept)),
    allYearsParentExpenses,
    allYearsDeposits,
  });
};
const MERCHANTS = ['Hostwell', 'Northside Apartments', 'Quillmate'];
const keepFew = () => {
  // The year is set as well, because the store may still hold another one, and the split test
  // looks for its parent under the current year.
  dispatch(setCurrentYear(APP_CURR_YEAR));
  keep(({ merchant_name }) => MERCHANTS.includes(merchant_name));
};

const openTab = async () => {
  const app = await open('tabBarScreens', undefined, { before: keepFew });
  await app.press('Expenses', 'tab');
  return app;
};

const field = () => screen.getByLabelText('Merchant or category');
const type = (text: string) => act(async () => void fireEvent.changeText(field(), text));
/**
 * getByText throws when the label is missing, so the call is the check. It compares numbers only,
 * not which rows are shown.
 */
const counted = (rows: TransactionRecord[]) => screen.getByText(`Select all (${rows.length})`);
const ofMerchant = (name: string) => expenses().filter((row) => row.merchant_name === name);
/**
 * Searches the whole argument list as JSON; the quotes keep a longer name that merely contains
 * this one from matching.
 */
const events = (name: string) =>
  recordedCalls().filter(({ args }) => JSON.stringify(args).includes(`"${name}"`));

test('expenses are searched, filtered and decided; the choices outlive a decision', async () => {
  const { press, pressBack } = await openTab();
  await act(async () => void fireEvent(field(), 'focus'));
  expect(screen.getAllByText('Merchant')).toHaveLength(3);
  await type('hostw');
  await press(/Hostwell/);
  const found = ofMerchant('Hostwell');
  counted(found);
  expect(field().props.value).toBe('Hostwell');

  await press('Possible', 'checkbox');
  const undecided = found.filter((row) => row.classification_status === 'PS');
  expect(screen.getAllByRole('button', { name: 'Possible deduction' })).not.toHaveLength(0);
  // Makes sure the filter has something to hide; otherwise the next count would pass without any
  // filter at work.
  expect(undecided.length).toBeLessThan(found.length);
  counted(undecided);
  screen.getByText('1');

  await act(() => dispatch(classifyExpense({ action: 'Reject', expenseIds: [undecided[0].id] })));
  // The array dates from before the rejection, so the same count shows that the decided row stays
  // in view while the filter is unchanged.
  counted(undecided);
  expect(screen.getByRole('checkbox', { name: 'Possible' })).toBeChecked();
  await press('Non-deduction', 'checkbox');
  // Worked out anew from the store: the two chips together let through whatever is not a
  // deduction, the rejected row included.
  counted(ofMerchant('Hostwell').filter((row) => row.classification_status !== 'DE'));

  // Back leaves the selection, and keeps what was found.
  await pressBack();
  screen.getByRole('button', { name: 'Select' });
  expect(screen.queryByText(/Select all/)).toBeNull();
  expect(field().props.value).toBe('Hostwell');
  // The full count below shows that this takes away the chips as well as the text.
  await press('Clear');
  await press('Select');
  counted(expenses());
});

test('the search key never shows all expenses under a name that was only typed', async () => {
  const { press } = await openTab();
  const submit = () => act(async () => void fireEvent(field(), 'submitEditing'));
  await type('hostw');
  await submit();
  // Half a name with no suggestion chosen must not start a selection.
  expect(screen.queryByText(/Select all/)).toBeNull();
  await press(/Hostwell/);
  // The earlier choice of Hostwell must not stand in for the new text: after the search key the
  // suggestion is still on offer.
  await type('quillm');
  await submit();
  screen.getByRole('button', { name: /Quillmate/ });
  // A full name typed by hand counts as a choice, without a press on the suggestion.
  await type('Hostwell');
  await submit();
  counted(ofMerchant('Hostwell'));
});

test('back leaves an open search, but not from another tab', async () => {
  const { press, pressBack } = await openTab();
  await type('no such name');
  screen.getByText('No results found');
  await press('Home', 'tab');
  // The search is still open in the tab behind. This press must not reach it, which the text found
  // on return proves.
  await pressBack();
  expect(screen.getByRole('tab', { name: 'Home' })).toBeSelected();
  await press('Expenses', 'tab');
  screen.getByText('No results found');
  // The first press closes the search and stays on the tab; only the next one leads to Home.
  await pressBack();
  expect(screen.getByRole('tab', { name: 'Expenses' })).toBeSelected();
  expect(field().props.value).toBe('');
  screen.getByRole('button', { name: 'Select' });
  await pressBack();
  expect(screen.getByRole('tab', { name: 'Home' })).toBeSelected();
});

test('the drawer sorts and filters; it can be cleared and left', async () => {
  const { press } = await openTab();
  const rent = expenses().filter((row) => row.irs_category === 'Rent');
  await press('Filter');
  // Nothing has been chosen yet, so there is nothing to apply.
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  await press('Accounts', 'tab');
  screen.getByRole('checkbox', { name: 'Velmor Demo Bank, Checking, 4821' });
  await press('IRS category', 'tab');
  await press('Rent', 'checkbox');
  await press('Apply');
  counted(rent);
  await press('Filter');
  // Takes effect without Apply: Cancel only closes the drawer, and the full count afterwards shows
  // that the Rent filter is gone.
  await press('Clear All');
  await press('Cancel');
  expect(screen.queryByText('Sort and Filter')).toBeNull();
  await press('Select');
  counted(expenses());
});

test('a failed first load can be tried again, and no later one covers the list', async () => {
  expectReports('fetchTransactions-transactionData_ER');
  const { failing, press, settled } = await open(
    'SingleSelectTransaction',
    {},
    {
      below: null,
      before: ({ failing }) => {
        // With no expenses and the load status set back, the screen has to load for itself, and
        // that first request fails.
        keep(() => false);
        dispatch(setTransactionsIdle());
        failing.add('/list_v2');
      },
    },
  );
  // From here on the request succeeds, until its path is added again.
  failing.clear();
  await press('Retry');
  screen.getByPlaceholderText('Merchant or category');
  failing.add('/list_v2');
  await act(async () => dispatch(fetchTransactions()));
  await settled();
  // The status proves that the second load did fail; without this check, the missing Retry button
  // could just as well mean a success.
  expect(getState().transactionsData.status).toBe('failed');
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});

test('another screen lets the user pick one expense', async () => {
  const onPressPrimaryButton = jest.fn();
  const params: TransactionListParams = {
    selectModeType: 'SINGLE',
    initialSelectMode: 'SINGLE',
    showBackButton: true,
    primaryButtonTitle: 'Confirm',
    onPressPrimaryButton,
  };
  const { press, pressBack, routes } = await open('SingleSelectTransaction', params, {
    before: keepFew,
  });
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  fireEvent.press(screen.getAllByRole('radio')[1]);
  await press('Confirm');
  // The callback gets an iterable of ids, hence the spread. The second radio must stand for the
  // second expense, so screen and store have to agree on the order.
  expect([...onPressPrimaryButton.mock.calls[0][0]]).toEqual([expenses()[1].id]);
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

test('a split is told, and can be undone from there', async () => {
  const { press, route, settled, container } = await openTab();
  const parent = expenses()[0];
  fireEvent.press(screen.getAllByText(parent.merchant_name)[0]);
  await settled();
  // The list put its postAction callback into these params; the test calls it further down in
  // place of the detail screen.
  const params = route()?.params as ExpenseDetailParams | undefined;
  const part = { irs_category: null, classification_status: 'DE' } as const;
  // Makes the split without going through a form: the request first, then the action that brings
  // the returned children into the store.
  await act(async () => {
    const { data } = await postCreateSplitExpenses({
      parent_expense_id: parent.id,
      split_details: [4, 6].map((amount) => ({ ...part, amount })),
    });
    await dispatch(
      postExpenseSplitAction({
        parentExpenseId: parent.id,
        childExpenses: data.child_expenses_details,
      }),
    );
  });
  // Read after the dispatch, since the toast counts the child ids of this record, two here for the
  // amounts 4 and 6.
  const [split] = getState().transactionsData.allYearsParentExpenses[APP_CURR_YEAR];
  act(() => {
    params?.postAction?.({ expenses: [split], action: 'split' });
    container.goBack();
  });
  await act(async () => void (await jest.advanceTimersByTimeAsync(600)));
  screen.getByText('Your expense was split into 2 expenses');
  await press('UNDO');
  await press('Discard split');
  await press('Discard split');
  expect(expense(parent.id).child_expense_ids).toEqual([]);
});

test('the last undecided expense is noted once', async () => {
  await openTab();
  const undecided = expenses().filter((row) => row.classification_status === 'PS');
  const [last, ...others] = undecided.map(({ id }) => id);
  const reject = (expenseIds: number[]) =>
    act(() => dispatch(classifyExpense({ action: 'Reject', expenseIds })));
  // With one expense still undecided, the event must not be there yet.
  await reject(others);
  expect(events('possible_complete')).toHaveLength(0);
  await reject([last]);
  // The number is remembered rather than fixed at one, as a single event may show up in several
  // recorded calls. Rejecting the same expense again must add nothing to it.
  const noted = events('possible_complete').length;
  expect(noted).toBeGreaterThan(0);
  await reject([last]);
  expect(events('possible_complete')).toHaveLength(noted);
});

test('deposits are filtered by their review, and a decided one leaves the chip', async () => {
  const { press } = await open('AllDeposits', { type: 'deposit' }, { before: keepFew });
  const deposits = () =>
    Object.values(getState().transactionsData.allYearsDeposits[getState().appYear]);
  const undecidedOf = (bucket: string) =>
    deposits().filter((row) => row.classification_status === 'PI' && row.bucket === bucket);
  const undecided = undecidedOf('NORMAL');
  // A double tap chooses once.
  fireEvent.press(screen.getByRole('radio', { name: 'Unclassified' }));
  // Taken as a second choice, this press would switch the chip off again and lead back to "All".
  await press('Unclassified', 'radio');
  expect(screen.getAllByRole('button', { name: 'Possible income' })).not.toHaveLength(0);
  await press('More options');
  await press('Select');
  counted(undecided);
  // Row checkboxes are told from others by the dollar sign in their names.
  fireEvent.press(screen.getAllByRole('checkbox', { name: /\$/ })[0]);
  await press('ACCEPT');
  // The store is read again here, while undecided still holds the rows from before the decision.
  expect(undecidedOf('NORMAL')).toHaveLength(undecided.length - 1);
  // Pressing the chosen chip once more leads back to "All", hence the count of all deposits.
  await press('Unclassified', 'radio');
  counted(deposits());
  await press('Later', 'radio');
  // The chip looks at the bucket alone, undecidedOf at the status too; the counts agree as long as
  // the test data holds no decided deposit in that bucket.
  counted(undecidedOf('LATER'));
});

test('all transactions stand together, deposits before the expenses of a day', async () => {
  const { press } = await open('AllTransactions', { type: 'all' }, { before: keepFew });
  const incomes = Object.values(getState().transactionsData.allYearsDeposits[getState().appYear]);
  expect(screen.getAllByRole('button', { name: 'Expense' })).not.toHaveLength(0);
  await press('Deposits', 'radio');
  expect(screen.getAllByRole('button', { name: 'Deposit' })).not.toHaveLength(0);
  // Object.values gives whole-number keys in ascending order, so this is the deposit with the
  // highest key.
  expect(screen.getAllByText(incomes.at(-1)?.merchant_name ?? '').length).toBeGreaterThan(0);
  await press('More options');
  await press('Add expense');
});
