/*
 * Drives both category pickers in the opened app and checks what they send, log and hand back to
 * the caller. The helper open chooses deposits from the store and returns the app's tools together
 * with changes, which reads the bulk updates among the sent requests. The last test needs no
 * screen and calls the search directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { until } from '@/services/transactions/testing';
import { getState } from '@/store/storeRef';
import { categoriesOf, searchCategories } from './data/incomeCategories';

/**
 * Reads the store at each call, so the same question asked before and after a change sees the
 * current records.
 */
const allDeposits = (): TransactionRecord[] => {
  const { transactionsData, appYear } = getState();
  return Object.values(transactionsData.allYearsDeposits[appYear] ?? {});
};
/**
 * Keeps the order of the ids and gives undefined for an unknown one, so results can be compared
 * place by place.
 */
const valuesOf = (ids: TransactionId[], field: 'irs_category' | 'txn_category') =>
  ids.map((id) => allDeposits().find((deposit) => deposit.id === id)?.[field]);

const rows = (state?: { checked: boolean }) =>
  screen.queryAllByRole('radio', state).map((row) => row.props.accessibilityLabel);

/**
 * An event is named by short_desc or else by action; one with neither becomes [], which flatMap
 * drops.
 */
const events = () =>
  recordedCalls('firebaseAnalytics').flatMap(({ args: [, params] }) => {
    const event = params as { short_desc?: string; action?: string } | undefined;
    return event?.short_desc ?? event?.action ?? [];
  });

type Picker = 'EditIncomeIrsCategory' | 'EditIncomeTransactionCategory';

const open = async (picker: Picker, count: number, params: object = {}) => {
  // Goes into the parameters while empty and is filled in place by before. Assigning a new array
  // there would not reach the parameters already built.
  const depositIds: TransactionId[] = [];
  const onGoBack = jest.fn();
  const app = await openScreen(
    picker,
    { depositIds, onGoBack, ...params },
    {
      before: () => {
        depositIds.push(
          ...allDeposits()
            .slice(0, count)
            .map(({ id }) => id),
        );
        // Drops the calls recorded up to here, so events does not count them.
        forgetRecordedCalls();
      },
    },
  );
  const changes = () =>
    app.sent.filter(({ url }) => url.includes('bulk_partial_update')).map(({ data }) => data);
  return { ...app, depositIds, onGoBack, changes };
};

// A caller hands over what to do next, of which the navigation warns in development.
beforeEach(() => {
  // Taken before the spy replaces it; calling console.warn inside the mock would call the mock
  // again without end.
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});

// The two rows for transaction types differ in the number of deposits: 2 log
// 'bulk_txn_type_changed' and 1 logs 'txn_type_changed'.
test.each<[Picker, 'irs_category' | 'txn_category', string, string, number, string]>([
  ['EditIncomeIrsCategory', 'irs_category', 'Dividends', 'Confirm category', 3, 'EditCategorySave'],
  [
    'EditIncomeTransactionCategory',
    'txn_category',
    'Refund',
    'Confirm',
    2,
    'bulk_txn_type_changed',
  ],
  ['EditIncomeTransactionCategory', 'txn_category', 'Refund', 'Confirm', 1, 'txn_type_changed'],
])('%s writes to all deposits at once, and "UNDO" brings back each its own', async (...row) => {
  const [picker, field, category, button, count, event] = row;
  const { press, settled, depositIds, onGoBack, changes, routes } = await open(picker, count);
  const before = valuesOf(depositIds, field);
  expect(before).toHaveLength(count);
  // The picker starts with the category of the first deposit. If that is empty, filter removes it
  // and no row may be checked.
  expect(rows({ checked: true })).toEqual([before[0]].filter(Boolean));
  await press(category, 'radio');
  await press(button);
  // The second argument is true here, where the picker has saved the choice, and false where
  // saving is left to the caller.
  expect(onGoBack.mock.calls).toEqual([[category, true]]);
  expect(routes()).not.toContain(picker);
  expect(events()).toContain(event);
  expect(changes()).toEqual([{ ids: depositIds, patch_data: { [field]: category } }]);
  // "UNDO" can be pressed only once the message is there, so the test waits for it.
  await act(() => until(() => screen.queryByText('Updated category') !== null));
  await press('UNDO');
  await settled();
  expect(valuesOf(depositIds, field)).toEqual(before);
  // The deposits may have had different values, so undoing takes one request for each: after the
  // single update of 3 deposits, 3 more follow with one id apiece.
  expect(changes().slice(1)).toEqual(
    depositIds.map((id, place) => ({ ids: [id], patch_data: { [field]: before[place] } })),
  );
});

test('a caller that saves itself gets the choice back, and nothing else happens', async () => {
  const asked = { isTaxonomy: true, defaultSelectedCategory: '' };
  const { press, onGoBack, changes } = await open('EditIncomeIrsCategory', 2, asked);
  expect(rows({ checked: true })).toEqual([]);
  expect(screen.getByRole('button', { name: 'Select' })).toBeDisabled();
  await press('Interest', 'radio');
  // Forgets what opening and choosing have logged, so the first two events are those of the
  // button.
  forgetRecordedCalls();
  await press('Select');
  expect(onGoBack.mock.calls).toEqual([['Interest', false]]);
  expect(changes()).toEqual([]);
  expect(events().slice(0, 2)).toEqual(['confirm_income_category', 'back_income_category_list']);
  expect(screen.queryByText('Updated category')).toBeNull();
});

test('the form for income closes with a tap, or with nothing by the back key', async () => {
  const form = { fromAddIncome: true, showSaveButton: false };
  const first = await open('EditIncomeIrsCategory', 0, form);
  expect(screen.queryByRole('button', { name: 'Confirm category' })).toBeNull();
  await first.press('Dividends', 'radio');
  expect(first.onGoBack.mock.calls).toEqual([['Dividends', false]]);
  screen.unmount();

  const second = await open('EditIncomeTransactionCategory', 0, form);
  await second.pressBack();
  // null tells the caller that nothing was chosen.
  expect(second.onGoBack.mock.calls).toEqual([[null, false]]);
});

test('a tip lies over the picker, which stays when the back key closes it', async () => {
  const { press, pressBack, routes } = await open('EditIncomeIrsCategory', 1);
  // This category offers no tip, so its row has no button for one.
  expect(screen.queryByRole('button', { name: 'About Other' })).toBeNull();
  await press('About Dividends');
  screen.getByText('Stocks, Funds, etc.');
  await pressBack();
  expect(screen.queryByText('Stocks, Funds, etc.')).toBeNull();
  expect(routes()).toContain('EditIncomeIrsCategory');
  fireEvent.changeText(screen.getByPlaceholderText('Search Category'), 'STOCKS');
  expect(rows()).toEqual(['Dividends']);
  fireEvent.changeText(screen.getByPlaceholderText('Search Category'), 'nothing like it');
  expect(screen.queryByText('All income categories')).toBeNull();
});

test('a search looks at names, synonyms and examples', () => {
  const categories = categoriesOf([
    { name: 'Rent', synonyms: ['Flat'] },
    { name: 'Sales', included: ['Sale of a company'] },
    { name: 'Rent', synonyms: ['House'] },
    { name: 'Interest' },
  ]);
  // The two entries named Rent become one, which keeps the first place but has the synonyms of the
  // later entry: 'house' finds it and 'FLAT' does not.
  const found = (text: string) => searchCategories(categories, text).map(({ name }) => name);
  expect(found('')).toEqual(['Rent', 'Sales', 'Interest']);
  // A text of nothing but separators counts as no search, so the whole list comes back.
  expect(found(', ')).toEqual(['Rent', 'Sales', 'Interest']);
  expect(found('house')).toEqual(['Rent', 'Sales']);
  expect(found('FLAT')).toEqual(['Sales']);
});
