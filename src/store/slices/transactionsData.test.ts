/*
 * Checks the transactionsData reducer, together with the deductible amount formula and the choice
 * of pictures to load first. Scenarios send their actions through `run`, which freezes the state
 * before the first step and after each one, so a reducer that alters its input throws. Most states
 * come from `loaded` or `received`, which both start at initialState. Results are compared by ids
 * or by value, and with toBe where a record or map has to remain the very same object.
 */
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import type { TransactionRecord } from '@/contract/records/transactions';
import { calcTaxDeductibleAmount } from '@/contract/shares';
import { illustrationsShownFirst } from './recommendations';
import {
  initialState,
  type TransactionsDataAction,
  type TransactionsDataState,
  transactionsData,
} from './transactionsData';

const YEAR = APP_CURR_YEAR;

/**
 * All amounts are 100, so a percentage reads directly as the expected sum: 40 % gives 40. The
 * modifier 'AL' lets a test see whether the reducer replaced it with 'EU'.
 */
const txn = (id: number, fields: Partial<TransactionRecord> = {}): TransactionRecord => ({
  id,
  merchant_name: `Merchant ${id}`,
  txn_date: `${YEAR}-03-01`,
  original_amount: 100,
  current_amount: 100,
  tax_deductible_amount: 100,
  classification_status: 'PS',
  state: 'READY',
  bucket: 'NORMAL',
  last_modified_by: 'AL',
  ...fields,
});

/** Frozen all the way down, so that a change in place throws. */
const frozen = <T>(value: T): T => {
  // An object is frozen before its parts are visited, which also ends the walk on a cycle.
  // Anything already frozen is taken as done and not entered again.
  if (value && typeof value === 'object' && !Object.isFrozen(value)) {
    Object.freeze(value);
    for (const part of Object.values(value)) frozen(part);
  }
  return value;
};

/**
 * Freezing returns the same object, so states from before and after an action can still be
 * compared by reference.
 */
const run = (state: TransactionsDataState, ...actions: TransactionsDataAction[]) =>
  actions.reduce((current, action) => frozen(transactionsData(current, action)), frozen(state));

/**
 * Fills both years, so that tests can see the previous one, with its single expense 90, stay
 * untouched. Expenses are lists whose order matters, while deposits are records keyed by id.
 */
const loaded = ({
  expenses = [txn(1), txn(2), txn(3)],
  parents = [] as TransactionRecord[],
} = {}) =>
  run(initialState, {
    type: 'TRANSACTIONS_RECEIVED',
    allYearsExpenses: { [APP_PREV_YEAR]: [txn(90)], [YEAR]: expenses },
    allYearsParentExpenses: { [APP_PREV_YEAR]: [], [YEAR]: parents },
    allYearsDeposits: { [APP_PREV_YEAR]: {}, [YEAR]: { 7: txn(7), 8: txn(8) } },
    allTxns: [],
  });

const idsOf = (records: TransactionRecord[]) => records.map((record) => record.id);
const expensesOf = (state: TransactionsDataState) => state.allYearsExpenses[YEAR];
const parentsOf = (state: TransactionsDataState) => state.allYearsParentExpenses[YEAR];

// The two percentages multiply: 80 at 50 % is 40, and 25 % of that is 10. An absent percentage
// takes nothing off, and neither does a business use of 0. Sums have two decimals, and the half
// cents in the last two rows go upwards: 12.345 to 12.35 and -0.125 to -0.12.
test.each([
  [100, 50, undefined, 50],
  [100, 0, null, 100],
  [80, 50, 25, 10],
  [19.99, 50, undefined, 9.99],
  [12.345, undefined, undefined, 12.35],
  [-0.125, undefined, undefined, -0.12],
])('of %d with %s %% business and %s %% interest %d counts', (amount, business, interest, sum) => {
  const record = { current_amount: amount, biz_usage_pct: business, interest_pct: interest };
  expect(calcTaxDeductibleAmount(record)).toBe(sum);
});

test('an edit changes the named expenses in place and keeps every other record', () => {
  const before = loaded();
  // The amount of 1 and the modifier 'AL' are there to be overruled: the reducer has to compute 40
  // from the new percentage and put 'EU' itself.
  const updatedData = { biz_usage_pct: 40, last_modified_by: 'AL', tax_deductible_amount: 1 };
  const after = run(before, {
    type: 'EXPENSES_UPDATED',
    ids: [3, 1, 404],
    updatedData,
    appYear: YEAR,
  });
  // The ids were given as 3, 1 and 404. Their order does not move any record, and the unknown one
  // adds none.
  expect(idsOf(expensesOf(after))).toEqual([1, 2, 3]);
  for (const index of [0, 2])
    expect(expensesOf(after)[index]).toMatchObject({
      biz_usage_pct: 40,
      last_modified_by: 'EU',
      tax_deductible_amount: 40,
    });
  // An equal copy would not do here: unchanged records, and the maps of the other kinds, must keep
  // their reference.
  expect(expensesOf(after)[1]).toBe(expensesOf(before)[1]);
  expect(after.allYearsExpenses[APP_PREV_YEAR]).toBe(before.allYearsExpenses[APP_PREV_YEAR]);
  expect(after.allYearsParentExpenses).toBe(before.allYearsParentExpenses);
  expect(after.allYearsDeposits).toBe(before.allYearsDeposits);
});

describe('splitting', () => {
  // A split uses the same action type as a plain edit; the ids of the parts and the new expenses
  // that come with it set it apart.
  const split = (id: number, parts: number[]): TransactionsDataAction => ({
    type: 'EXPENSES_UPDATED',
    ids: [id],
    updatedData: { child_expense_ids: parts },
    newExpenses: parts.map((part) => txn(part, { parent_expense_id: id })),
    appYear: YEAR,
  });
  // An empty list of parts, with no new expenses, is what marks the undoing.
  const undoSplit = (id: number): TransactionsDataAction => ({
    type: 'EXPENSES_UPDATED',
    ids: [id],
    updatedData: { child_expense_ids: [], state: 'READY' },
    appYear: YEAR,
  });

  test('moves the expense to the parents and puts its parts first', () => {
    const state = run(
      loaded({ expenses: [txn(1), txn(2, { biz_usage_pct: 50 })], parents: [txn(9)] }),
      split(2, [21, 22]),
    );
    expect(idsOf(expensesOf(state))).toEqual([21, 22, 1]);
    expect(idsOf(parentsOf(state))).toEqual([2, 9]);
    // The parent is treated as edited too: its 50 % business use of 100 is worked out anew as 50.
    expect(parentsOf(state)[0]).toMatchObject({
      child_expense_ids: [21, 22],
      last_modified_by: 'EU',
      tax_deductible_amount: 50,
    });
  });

  test('again replaces the old parts, and undone brings the expense back alone', () => {
    // The first split gives 21, 22, 1, 3 and the second 31, 21, 22, 1. Splitting 2 again drops 21
    // and 22 and puts 23, 24, 25 in front, ahead of 31 and 1. Among the parents, 2 moves back
    // before 3.
    const again = run(loaded(), split(2, [21, 22]), split(3, [31]), split(2, [23, 24, 25]));
    expect(idsOf(expensesOf(again))).toEqual([23, 24, 25, 31, 1]);
    expect(idsOf(parentsOf(again))).toEqual([2, 3]);

    const undone = run(again, undoSplit(2));
    // The three parts are gone and 2 stands first in their place. Expense 3 remains split, so 31
    // stays and 3 is still a parent.
    expect(idsOf(expensesOf(undone))).toEqual([2, 31, 1]);
    expect(expensesOf(undone)[0].child_expense_ids).toEqual([]);
    expect(idsOf(parentsOf(undone))).toEqual([3]);
  });

  test('an expense that is not there adds nothing', () => {
    const state = loaded();
    // The action does carry a new part, 41, yet without its parent it must not get in, and the
    // state object stays the same.
    expect(run(state, split(404, [41]))).toBe(state);
  });
});

test('a deposit is recomputed only when the change sets its business use', () => {
  const update = (updatedData: Partial<TransactionRecord>): TransactionsDataAction => ({
    type: 'DEPOSITS_UPDATED',
    ids: [7, 404],
    updatedData,
    appYear: YEAR,
  });
  const before = loaded();
  const renamed = run(before, update({ current_amount: 30 }));
  // The deductible amount stays at 100 although the amount fell to 30, and the modifier stays
  // 'AL'.
  expect(renamed.allYearsDeposits[YEAR][7]).toEqual(txn(7, { current_amount: 30 }));
  expect(renamed.allYearsDeposits[YEAR][8]).toBe(before.allYearsDeposits[YEAR][8]);
  // The unknown id 404 must not create an entry.
  expect(Object.keys(renamed.allYearsDeposits[YEAR])).toEqual(['7', '8']);

  const shared = run(renamed, update({ biz_usage_pct: 50 }));
  // Half of the 30 set in the step before, not of the original 100.
  expect(shared.allYearsDeposits[YEAR][7].tax_deductible_amount).toBe(15);
});

test('a percentage for a whole category leaves the ones that were set one by one', () => {
  const phone = { irs_category: 'Phone' };
  // A business use of 0 counts as not set, so expense 1 takes the new percentage, while the 40 of
  // expense 2 was chosen and stays. Expense 3 belongs to another category.
  const before = loaded({
    expenses: [
      txn(1, { ...phone, biz_usage_pct: 0 }),
      txn(2, { ...phone, biz_usage_pct: 40 }),
      txn(3, { irs_category: 'Rent' }),
    ],
  });
  const after = run(before, {
    type: 'UPDATE_OVERALL_PERCENTAGE_AMOUNT',
    category: 'Phone',
    percentage: 70,
  });
  // Unlike an edit of named expenses, this leaves the modifier at 'AL'.
  expect(expensesOf(after)[0]).toMatchObject({
    biz_usage_pct: 70,
    tax_deductible_amount: 70,
    last_modified_by: 'AL',
  });
  expect(expensesOf(after).slice(1)).toEqual(expensesOf(before).slice(1));
  expect(after.allYearsExpenses[APP_PREV_YEAR]).toBe(before.allYearsExpenses[APP_PREV_YEAR]);
});

test('what the user adds opens a year that is not there yet', () => {
  const state = run(
    loaded(),
    { type: 'ADD_MANUAL_EXPENSE_TO_TXNS', expense: txn(50), currentYear: 2019 },
    { type: 'ADD_MANUAL_EXPENSE_TO_TXNS', expense: txn(51), currentYear: 2019 },
    { type: 'INCOME_ADDED', data: txn(60), currentYear: 2019 },
  );
  // The first expense creates the list for 2019, and the second goes in front of it.
  expect(idsOf(state.allYearsExpenses[2019])).toEqual([51, 50]);
  expect(state.allYearsDeposits[2019]).toEqual({ 60: txn(60) });
});

test('the undo stacks are taken from the end, each on its own', () => {
  const prevData = { state: 'READY' } as const;
  const entry = (id: number) => ({ ids: [id], prevData });
  const stacks = ({ undoCardStack, undoDepositCardStack }: TransactionsDataState) => [
    undoCardStack,
    undoDepositCardStack,
  ];
  // Starts with a pop on an empty stack, which must neither fail nor leave anything behind.
  const pushed = run(
    initialState,
    { type: 'POP_UNDO_STACK_CARD' },
    { type: 'PUSH_UNDO_STACK_CARD', ...entry(1) },
    { type: 'PUSH_UNDO_STACK_CARD', ...entry(2) },
    { type: 'PUSH_UNDO_STACK_CARD_DEPOSIT', ...entry(7) },
  );
  expect(stacks(pushed)).toEqual([[entry(1), entry(2)], [entry(7)]]);
  // Entry 2 was pushed last and goes first; the deposit stack is not touched.
  expect(stacks(run(pushed, { type: 'POP_UNDO_STACK_CARD' }))).toEqual([[entry(1)], [entry(7)]]);
  expect(stacks(run(pushed, { type: 'POP_UNDO_STACK_CARD_DEPOSIT' }))[1]).toEqual([]);
  // One reset empties both stacks, although pushing and popping are separate for each.
  expect(stacks(run(pushed, { type: 'RESET_UNDO_STACK_CARD' }))).toEqual([[], []]);
});

describe('recommendations', () => {
  const entry = (id: number, fields: Partial<RecommendationRecord> = {}): RecommendationRecord => ({
    id,
    bucket: 'NORMAL',
    can_show: true,
    ...fields,
  });
  const received = (recommendations: RecommendationRecord[], count?: number) =>
    run(initialState, {
      type: 'RECOMMENDATIONS_RECEIVED',
      recommendationsData: { count, recommendations, total_savings: 12 },
    });
  const seven = [1, 2, 3, 4, 5, 6, 7].map((id) => entry(id));

  test('the first five that may be shown are picked, and those load their pictures', () => {
    const pictures = {
      illustration_url: 'a',
      illustration_card_url_v2: 'b',
      illustration_banner_url_v2: 'c',
    };
    // Entry 10 is in another bucket and 11 may not be shown, so 1 to 4 and then 12 make up the
    // five; 13 and 14 come too late. Nine records are sent with a count of 8, so the last one is
    // cut off.
    const state = received(
      [
        entry(10, { bucket: 'LATER', ...pictures }),
        entry(11, { can_show: false, ...pictures }),
        ...seven.slice(0, 4),
        entry(12, pictures),
        entry(13, { illustration_url: 'late' }),
        entry(14),
      ],
      8,
    );
    expect([...state.topFiveRecommendations]).toEqual([1, 2, 3, 4, 12]);
    expect(state.recommendationsData.recommendations).toHaveLength(8);
    expect(state.recommendationsData.total_savings).toBe(12);
    // Of the five picked only 12 has pictures. Those of 10 and 11 would show up as repeats, and
    // that of 13 as 'late'.
    expect(illustrationsShownFirst(state.recommendationsData)).toEqual(['a', 'b', 'c']);
  });

  test('without a count none is kept', () => {
    const state = received(seven);
    // An absent count works like 0: all seven records are dropped, and so nothing can be picked.
    expect(state.recommendationsData.recommendations).toEqual([]);
    expect(state.topFiveRecommendations.size).toBe(0);
  });

  test.each([
    ['hides it', 'NORMAL', { can_show: false, bucket: 'NORMAL' }],
    ['keeps it for later', 'LATER', { can_show: true, bucket: 'LATER' }],
  ])('removing one %s', (_, bucket, expected) => {
    const before = received(seven, 7);
    const after = run(before, {
      type: 'RECOMMENDATION_REMOVED',
      id: 3,
      exitAnimation: true,
      bucket,
    });
    // The count falls from 7 to 6, but the record stays at its place in the list with changed
    // fields, so it is still found at index 2.
    const { count, recommendations = [], total_savings } = after.recommendationsData;
    expect([count, total_savings]).toEqual([6, 12]);
    expect(recommendations[2]).toEqual({ id: 3, exitAnimation: true, ...expected });
    expect(recommendations[3]).toBe(before.recommendationsData.recommendations?.[3]);
    // Entry 3 is among the five picked, and removing it neither takes it out nor moves another one
    // up.
    expect(after.topFiveRecommendations).toBe(before.topFiveRecommendations);

    const still = run(after, { type: 'RESET_RECOMMENDATION_EXIT_ANIMATION' });
    expect(still.recommendationsData.recommendations?.[2].exitAnimation).toBe(false);
  });

  test('removing one that is not there changes nothing, the count included', () => {
    const state = received(seven, 7);
    // Lowering the count for an unknown id would make it differ from the records that are left.
    expect(run(state, { type: 'RECOMMENDATION_REMOVED', id: 404, bucket: 'NORMAL' })).toBe(state);
  });
});

test('a new deduction summary replaces its own year only', () => {
  // Builds on the initial summary of the year, so that only the category list differs and the
  // payload is still complete.
  const data = {
    ...initialState.itemizedData[YEAR],
    sch_a_category_wise_data: [{ category_display_name: 'Rent', amount: 5 }],
  };
  const state = run(initialState, { type: 'ITEMIZED_RECEIVED', data, appYear: YEAR });
  expect(state.itemizedData).toEqual({
    [APP_PREV_YEAR]: initialState.itemizedData[APP_PREV_YEAR],
    [YEAR]: data,
  });
});
