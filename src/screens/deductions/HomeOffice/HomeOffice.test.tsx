/*
 * Takes the home office selection through the app's screens and reads the outcome from the store,
 * then checks `getHomeOffice` directly with made-up records. The screen tests start with `open`,
 * which turns the expenses of two merchants into deductions and passes a mocked `onDone`.
 */
import { screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { updateExpense } from '@/services/transactions/changes';
import { dispatch, getState } from '@/store/storeRef';
import { getHomeOffice } from './data/homeOffice';

/**
 * Reads the store at each call, so that a test sees what its last press has changed.
 */
const expenses = () => {
  const { transactionsData, appYear } = getState();
  return transactionsData.allYearsExpenses[appYear];
};
const deductionsOf = (merchant: string) =>
  expenses().filter(
    ({ merchant_name, classification_status }) =>
      merchant_name === merchant && classification_status === 'DE',
  );
const idsOf = (records: TransactionRecord[]) => records.map(({ id }) => id);
/**
 * Sorted, so that the order of ticking does not matter; the copy keeps `sort` from rearranging the
 * array in the store.
 */
const ticked = () => {
  const { persistedUserData, appYear } = getState();
  return [...(persistedUserData.homeOffice_finalUserListSelectedIds[appYear] ?? [])].sort();
};
const savedAnswer = () => {
  const { taxProfile, appYear } = getState();
  return taxProfile[appYear].details[TAX_PROFILE_QUESTIONS.HOME_OFFICE_TXNS]?.answer;
};

// Lists are opened with what to do next, of which the navigation warns in development.
beforeEach(() => {
  // The real `warn` is kept before the spy replaces it, so that other warnings still come through.
  const { warn } = console;
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});

/**
 * The first merchant is listed for the home from the start; the second has to be added.
 */
const [HOME, OTHER] = ['City Power & Water', 'Paper & Pine'];

const open = async () => {
  const onDone = jest.fn();
  const app = await openScreen(
    'SelectExpensesForHome',
    { onDone },
    {
      // Only deductions reach the lists, so the rows of both merchants are made deductions first.
      before: () => {
        const rows = [HOME, OTHER].flatMap((name) =>
          expenses().filter(({ merchant_name }) => merchant_name === name),
        );
        void dispatch(updateExpense(idsOf(rows), { classification_status: 'DE' }));
      },
    },
  );
  return { ...app, onDone };
};

test('expenses of a merchant are ticked together or one by one, others are added', async () => {
  const { press, onDone, routes } = await open();
  const atHome = idsOf(deductionsOf(HOME));
  expect(atHome.length).toBeGreaterThan(1);
  await press(`All of ${HOME}`, 'checkbox');
  expect(ticked()).toEqual([...atHome].sort());

  await press(new RegExp(HOME));
  expect(routes()).toContain('DeductionExpenseList');
  // Unticks one row, so that what is handed back is one expense short of the whole group.
  await press(
    screen.getAllByRole('checkbox', { checked: true })[1].props.accessibilityLabel,
    'checkbox',
  );
  await press('Add selected expenses');
  expect(routes()).not.toContain('DeductionExpenseList');
  expect(ticked()).toHaveLength(atHome.length - 1);

  await press('Add expenses');
  const [added] = deductionsOf(OTHER);
  await press(`${OTHER}, ${CurrencyNumberFormat(added.current_amount)}`, 'checkbox');
  await press('Add selected expenses');
  expect(ticked()).toContain(added.id);
  // Only the added expense is in this merchant's group, so one tick makes it complete.
  screen.getByRole('checkbox', { name: `All of ${OTHER}`, checked: true });

  await press('Next');
  expect([...(savedAnswer() as TransactionId[])].sort()).toEqual(ticked());
  expect(onDone.mock.calls[0][0].selectedTxnsIds).toEqual(savedAnswer());
});

// With saving made to fail, the earlier answer must stay and `onDone` must not run, or the flow
// would go on without the choice.
test('a choice that cannot be saved is not taken for the answer', async () => {
  const { press, failing, onDone } = await open();
  await press(`All of ${HOME}`, 'checkbox');
  const before = savedAnswer();
  failing.add('tax_profile');
  await press('Next');
  await screen.findByText('Your home office expenses could not be saved. Please try again.');
  expect(savedAnswer()).toEqual(before);
  expect(onDone).not.toHaveBeenCalled();
});

test('adding the last deductions that there are goes back once', async () => {
  const { press, routes } = await open();
  // Makes sure that there is something to add; otherwise the test would prove nothing.
  const { deExpenses } = getHomeOffice(expenses(), [], []);
  expect(deExpenses.length).toBeGreaterThan(0);
  await press('Add expenses');
  await press(/Select All/, 'checkbox');
  await press('Add selected expenses');
  // A second step back would have closed `SelectExpensesForHome` too.
  expect(routes()).toEqual(['tabBarScreens', 'SelectExpensesForHome']);
  expect(screen.queryByRole('button', { name: 'Add expenses' })).toBeNull();
});

/**
 * Fills in just the fields that `getHomeOffice` reads; the cast covers for the others.
 */
const record = (id: number, merchant_name: string, txn_category: string, status = 'DE') =>
  ({ id, merchant_name, txn_category, classification_status: status }) as TransactionRecord;

// Rent belongs to the home by its category, Furnishing only once it is added. Of the added 3, 2,
// 1, 2, record 3 is no deduction, 1 is listed already and 2 founds the group of the shop, which
// leaves 5 to be added. Of the ticked 4, 2, 2, 1, record 4 drops out and 2 stays once.
test('what is no deduction any more does not count; nothing is listed twice', () => {
  const all = [
    record(1, 'Landlord', 'Rent'),
    record(2, 'Shop', 'Furnishing'),
    record(3, 'Shop', 'Furnishing', 'ND'),
    record(4, 'Landlord', 'Rent', 'PS'),
    record(5, 'Shop', 'Furnishing'),
  ];
  const { deExpenses, merchantWiseList, finalUserListSelectedIds } = getHomeOffice(
    all,
    [3, 2, 1, 2],
    [4, 2, 2, 1],
  );
  expect(idsOf(deExpenses)).toEqual([5]);
  expect([...merchantWiseList].map(([name, group]) => [name, idsOf(group)])).toEqual([
    ['Landlord', [1]],
    ['Shop', [2]],
  ]);
  expect(finalUserListSelectedIds).toEqual([2, 1]);
});
