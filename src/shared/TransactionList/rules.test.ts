/*
 * Checks the rules behind the list as plain functions, without drawing anything. Each test builds
 * records with the row helper, passes them through one or two rules and compares ids, keys or
 * widths. Together they cover leaving rows, selection, undo, icons, swipe actions and merchant
 * groups.
 */
import type { TransactionRecord } from '@/contract/records/transactions';
import { getGroupEntries, groupByMerchant, keyOfEntry } from './groups';
import { select } from './selection';
import { followItems, selectionAfter, showAll } from './shownRows';
import { getGroupOpening, getRowOpening, getSwipeActions } from './swipeActions';
import { getTransactionIconName } from './transactionIcon';
import { getUndoPatches } from './undoPatches';

/**
 * The given fields come last, so a test names only the values it is about.
 */
const row = (id: number, fields: Partial<TransactionRecord> = {}): TransactionRecord => ({
  id,
  merchant_name: `Merchant ${id}`,
  txn_date: '2026-03-05',
  original_amount: 10,
  current_amount: 10,
  tax_deductible_amount: 0,
  classification_status: 'PS',
  state: 'READY',
  bucket: 'NORMAL',
  ...fields,
});
/**
 * A leaving row appears as its negated id, so one array shows both order and exit marks.
 */
const idsOf = (rows: readonly TransactionRecord[]) =>
  rows.map(({ id, isExiting }) => (isExiting ? -id : id));

test('rows that left the items stay until they have slid out; the others follow at once', () => {
  const [a, b, c, d] = [1, 2, 3, 4].map((id) => row(id));
  const first = followItems(showAll([a, b, c]), [a, c]);
  expect(idsOf(first.expenses)).toEqual([1, -2, 3]);

  const changed = row(3, { classification_status: 'DE' });
  const second = followItems(first, [changed]);
  expect(idsOf(second.expenses)).toEqual([-1, -2, 3]);
  expect(second.expenses[2]).toBe(changed);

  // Row 1 was on its way out and is listed again, so it loses its mark, while row 2 keeps its own.
  expect(idsOf(followItems(second, [a, changed]).expenses)).toEqual([1, -2, 3]);
  // Three items are no fewer than the three rows drawn, so nothing is left to slide out and the
  // items are shown as they are.
  expect(followItems(second, [a, b, changed])).toEqual(showAll([a, b, changed]));
  expect(followItems(showAll([a]), [a, d]).isExiting).toBe(false);
});

test('what is no longer listed is no longer selected', () => {
  const [a, b, c] = [1, 2, 3].map((id) => row(id));
  const after = (items: TransactionRecord[]) => [
    ...selectionAfter(new Set([1, 2]), showAll([a, b]), items),
  ];
  expect(after([row(1, { state: 'USER_ACCEPTED' }), b])).toEqual([1, 2]);
  expect(after([b, c])).toEqual([2]);
  // Row 1 is still listed, but one item matches neither the two items before nor the two rows
  // drawn, so the whole selection goes.
  expect(after([a])).toEqual([]);
  expect(after([a, b, c])).toEqual([]);
});

// Columns: mode, tapped ids, selection before, selection after. In MULTIPLE one tapped id that is
// already selected is enough to take all tapped ids out: 1, 2, 3 over 2, 4 leaves 4.
test.each([
  ['NONE', [2], [1], [1]],
  ['SINGLE', [2], [1], [2]],
  ['SINGLE', [2, 3], [1], [2, 3]],
  ['MULTIPLE', [2], [1], [1, 2]],
  ['MULTIPLE', [1], [1, 2], [2]],
  ['MULTIPLE', [1, 2, 3], [2, 4], [4]],
  ['MULTIPLE', [1, 2, 3], [4], [4, 1, 2, 3]],
] as const)('%s: a tap on %j over the selection %j gives %j', (mode, ids, before, after) => {
  expect([...select(new Set(before), ids, mode)]).toEqual(after);
});

test('an undo sends one change for all rows that had the same values', () => {
  const phone = { irs_category: 'Phone', l2: 'Mobile', biz_usage_pct: 40 };
  const patches = getUndoPatches([row(1), row(2, phone), row(3), row(4, phone)]);
  expect(patches.map(({ ids }) => ids)).toEqual([
    [1, 3],
    [2, 4],
  ]);
  // Row 1 has no irs_category at all, yet the patch must hold an explicit null: toMatchObject
  // would not accept a missing field.
  expect(patches[0].patch).toMatchObject({ classification_status: 'PS', irs_category: null });
  expect(patches[1].patch).toMatchObject(phone);
});

// The LATER case has the same status and state as the one for learnSolidAccept, so it passes only
// if the bucket is looked at first.
test.each([
  ['LATER', 'DE', 'USER_ACCEPTED', 'learnSolidLater'],
  ['CPA', 'PS', 'READY', 'learnSolidCPA'],
  [undefined, 'DE', 'READY', 'learnPossible'],
  ['NORMAL', 'DE', 'USER_ACCEPTED', 'learnSolidAccept'],
  ['NORMAL', 'IN', 'READY', 'learnCircledAccept'],
  ['NORMAL', 'NI', 'READY', 'learnSolidReject'],
  ['NORMAL', 'PI', 'READY', 'learnPossible'],
] as const)('%s %s %s shows %s', (bucket, classification_status, state, icon) => {
  const transaction = { ...row(1), bucket, classification_status, state } as TransactionRecord;
  expect(getTransactionIconName(transaction)).toBe(icon);
});

// The last two columns are how far a row and a group open. An expense with two actions opens its
// row by 66.7 * 3 = 200.1 and its group by 66.7 * 2 = 133.4. A deposit's group opens by two
// buttons even when only one action is left.
test.each([
  ['PS', false, ['Accept', 'Reject'], 200.1, 133.4],
  ['DE', false, ['Reject'], 133.4, 66.7],
  ['ND', false, ['Accept'], 133.4, 66.7],
  ['PI', true, ['acceptIncome', 'rejectIncome'], 133.4, 133.4],
  ['IN', true, ['rejectIncome'], 66.7, 133.4],
] as const)('behind a row of %s (deposit: %s) lie %j', (status, isIncome, actions, row, group) => {
  const found = getSwipeActions({ classification_status: status }, isIncome);
  expect(found).toEqual(actions);
  expect(getRowOpening(found, isIncome)).toBeCloseTo(row);
  expect(getGroupOpening(found, isIncome)).toBeCloseTo(group);
});

// The name "constructor" would find an inherited value in a plain object, and "7" would jump ahead
// of "Uber".
test('merchants keep the order of their first expense, whatever they are called', () => {
  const rows = ['Uber', '7', 'constructor', 'Uber', '7'].map((merchant_name, index) =>
    row(index, { merchant_name }),
  );
  const groups = groupByMerchant(rows);
  expect([...groups].map(([name, { ids }]) => [name, ids])).toEqual([
    ['Uber', [0, 3]],
    ['7', [1, 4]],
    ['constructor', [2]],
  ]);
  // Only the open group "7" is followed by its suggestion and its rows; the closed ones give just
  // their header.
  expect(getGroupEntries(groups, new Set(['7']), true).map(keyOfEntry)).toEqual([
    'group Uber',
    'group 7',
    'suggestion 7',
    'row 1',
    'row 4',
    'group constructor',
  ]);
});
