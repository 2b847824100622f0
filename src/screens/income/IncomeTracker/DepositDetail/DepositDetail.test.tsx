/*
 * Tests the detail screen of one or several deposits inside the app: deciding and undoing, the sum
 * and dates of a group, the ways to the pickers, and leaving when there is nothing to show. `open`
 * puts the deposits into the store before the screen opens. The last test checks the looks of the
 * buttons without rendering.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { TransactionRecord } from '@/contract/records/transactions';
import { incomeAdded } from '@/services/transactions/additions';
import { getDepositsByIds } from '@/services/transactions/selectors';
import { until } from '@/services/transactions/testing';
import { dispatch, getState } from '@/store/storeRef';
import { getDepositLook } from './data/depositLooks';

/**
 * Takes the first stored deposit of the app's year as a template, so a test names just the fields
 * it cares about. The store must already be filled, which is why `open` calls this in `before`.
 */
const deposit = (values: Partial<TransactionRecord>) => {
  const { transactionsData, appYear } = getState();
  const [first] = Object.values(transactionsData.allYearsDeposits[appYear]);
  return { ...first, ...values };
};
const now = (id: number) => getDepositsByIds(getState(), [id])[0];

/**
 * The missing ids come first, so a screen that relied on the first id alone would fail.
 */
const open = (deposits: Partial<TransactionRecord>[], missing: number[] = []) =>
  openScreen(
    'DepositDetail',
    { depositIds: [...missing, ...deposits.map(({ id }) => id as number)], navBarText: 'Income' },
    {
      before: () => {
        for (const values of deposits) {
          const record = deposit(values);
          // The year comes from the date: "2025-03-05" files the deposit under 2025, whatever year
          // the app shows.
          dispatch(incomeAdded(Number(record.txn_date.slice(0, 4)), record));
        }
      },
    },
  );

const POSSIBLE = {
  id: 9001,
  classification_status: 'PI',
  state: 'READY',
  bucket: 'NORMAL',
  irs_category: null,
} as const;

test('a deposit of the other year is decided, and "UNDO" brings it back', async () => {
  const { press, routes, sent } = await open([{ ...POSSIBLE, txn_date: '2025-03-05' }], [77]);
  // Makes sure that the deposit of 2025 really lies outside the year shown.
  expect(getState().appYear).toBe(2026);
  screen.getByText('Mar 5, 2025');
  expect(screen.queryByText('IRS income category')).toBeNull();
  const before = now(9001);

  await press('Accept');
  expect(routes()).not.toContain('DepositDetail');
  expect(now(9001)).toMatchObject({ classification_status: 'IN', state: 'USER_ACCEPTED' });
  // The toast comes some time after the press, so the test waits for it before reaching for
  // "UNDO".
  await act(() => until(() => screen.queryByText('Marked as income') !== null));
  await press('UNDO');
  // Compares the whole record, so a field left behind by the decision would show.
  expect(now(9001)).toEqual(before);
  // Expects two updates in this order: the decision, then the undo with the old status.
  expect(sent.filter(({ url }) => url.includes('bulk_partial')).map(({ data }) => data)).toEqual([
    { ids: [9001], patch_data: expect.objectContaining({ classification_status: 'IN' }) },
    { ids: [9001], patch_data: expect.objectContaining({ classification_status: 'PI' }) },
  ]);
});

test('a group shows its sum and its days, and leads to the pickers', async () => {
  const income = { classification_status: 'IN', state: 'USER_ACCEPTED' } as const;
  const { press, pressBack, route } = await open([
    { ...income, id: 9001, txn_date: '2026-03-05', tax_deductible_amount: 20.5, txn_category: 'x' },
    { ...income, id: 9002, txn_date: '2026-01-20', tax_deductible_amount: 1000 },
  ]);
  // 20.50 and 1,000 make $1,020.50. The deposits are given with March first, so the range also
  // proves that the days are put in order.
  for (const text of ['Total Amount', '$1,020.50', 'Jan 20 - Mar 5']) screen.getByText(text);
  for (const text of ['Account', 'Accept']) expect(screen.queryByText(text)).toBeNull();
  await press(/^Unknown/);
  await press('Edit transaction type');
  expect(route()).toMatchObject({
    name: 'EditIncomeTransactionCategory',
    params: { depositIds: [9001, 9002], prevScreen: 'DepositDetail' },
  });
  await pressBack();
  // The menu that led to the picker must not be open again on return.
  expect(screen.queryByText('Edit transaction type')).toBeNull();
  await press(/Select$/);
  expect(route()?.name).toBe('EditIncomeIrsCategory');
});

test('without any of its deposits the screen leaves by itself', async () => {
  const { routes } = await open([], [77]);
  expect(routes()).not.toContain('DepositDetail');
});

// The marks stand in the order accept, reject, later. The first two rows differ in the state
// alone: `READY` merely suggests accepting, while `USER_ACCEPTED` counts as taken.
test.each([
  ['IN', 'READY', 'NORMAL', ['suggested', 'free', 'free']],
  ['IN', 'USER_ACCEPTED', 'NORMAL', ['taken', 'free', 'free']],
  ['NI', 'READY', 'NORMAL', ['free', 'taken', 'free']],
  ['PI', 'READY', 'LATER', ['free', 'free', 'taken']],
] as const)('the buttons of a deposit that is %s, %s and %s', (status, state, bucket, marks) => {
  const classified = { classification_status: status, state, bucket };
  const looks = (['acceptIncome', 'rejectIncome', 'skipLaterIncome'] as const).map((action) => {
    const look = getDepositLook(action, classified);
    // Checked first, so a button that is both taken and highlighted counts as taken.
    if (look.isTaken) return 'taken';
    return look.isHighlighted ? 'suggested' : 'free';
  });
  expect(looks).toEqual(marks);
});
