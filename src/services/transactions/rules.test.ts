/*
 * Checks the rules that turn received records into what screens show: sorted lists, counts,
 * category names, recommendations and bank states. Most tests pass small hand-built records to a
 * function and compare the plain result. The tests of the memoized selectors and of the categories
 * go through the shared store instead, so what they dispatch is still there for the tests after
 * them.
 */
import { APP_CURR_YEAR } from '@/constants/years';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import type { UploadedStatement } from '@/contract/records/statements';
import type { TransactionRecord } from '@/contract/records/transactions';
import { store } from '@/store';

import {
  getCategoryList,
  getExpenseIrsDisplayCategory,
  getExpenseTxnDisplayCategory,
  getSuggestedCategoryList,
} from './categories';
import {
  getDisplayableProcessingBankNames,
  getPlaidInstitutionStatusMap,
  getPlaidInstitutionsForPopUp,
  getProcessingAccountIds,
  getProcessingBanksCount,
  getUploadedStatementsStatus,
} from './institutions';
import { getRecommendationForExpenses, getRecommendationsToShow } from './recommendations';
import { getDistributedTransactions } from './records';
import {
  currentYearPossibleDeductions,
  doesConsistDeductionExpensesWithoutL2,
  getDeductionSummaryByAccount,
  getExpenseStats,
  isFinishReviewShown,
} from './selectors';

/**
 * The defaults make an undecided expense of 10 in the normal pile. `fields` is spread last, so a
 * test names just what differs.
 */
const txn = (id: number, fields: Partial<TransactionRecord> = {}): TransactionRecord => ({
  id,
  merchant_name: `Merchant ${id}`,
  txn_date: `${APP_CURR_YEAR}-03-01`,
  original_amount: 10,
  current_amount: 10,
  tax_deductible_amount: 10,
  classification_status: 'PS',
  state: 'READY',
  bucket: 'NORMAL',
  ...fields,
});

test('a received list is sorted into expenses, split expenses and deposits without a minus', () => {
  // The zero is there on purpose: Jest tells 0 from -0, so a plain negation in place of the
  // subtraction from 0 would fail the check of deposit 3.
  const out = { original_amount: -40, current_amount: -40, tax_deductible_amount: 0 };
  // The two signs differ, which shows that `original_amount` alone decides whether the amounts of
  // a deposit are turned.
  const odd = { original_amount: 25, current_amount: -25 };
  // The parsed `null` is a gap in the list that the type checker lets through, as `JSON.parse`
  // returns `any`.
  const { all, expenses, parentExpenses, deposits } = getDistributedTransactions([
    txn(1),
    JSON.parse('null'),
    txn(2, { child_expense_ids: [4, 5] }),
    txn(3, { classification_status: 'IN', ...out }),
    txn(4, { parent_expense_id: 2, ...odd }),
    txn(6, { classification_status: 'PI', ...odd }),
  ]);
  // Six entries went in; the gap is skipped and the five records after and before it are kept.
  expect(all).toHaveLength(5);
  // Expense 4 is a part of a split one, yet it counts as an ordinary expense: having
  // `child_expense_ids` is what moves a record to `parentExpenses`. Its -25 stays, since its
  // status is not one of a deposit.
  expect(expenses).toEqual([txn(1), txn(4, { parent_expense_id: 2, ...odd })]);
  expect(parentExpenses.map(({ id }) => id)).toEqual([2]);
  expect(deposits[3]).toMatchObject({
    original_amount: 40,
    current_amount: 40,
    tax_deductible_amount: 0,
    isDeposit: true,
  });
  // 25 is not below 0, so the record is marked as a deposit and its amounts stay as they were, -25
  // included.
  expect(deposits[6]).toMatchObject({ ...odd, isDeposit: true });
});

test('what is undecided is counted by pile, and the review is unfinished while any is left', () => {
  const list = [
    txn(1),
    txn(2, { bucket: 'CPA', current_amount: 5 }),
    txn(3, { classification_status: 'DE' }),
  ];
  // Expense 3 is already decided and appears in no pile. The sums use `current_amount`, hence 5
  // for CPA although that expense began at 10. The empty pile is still listed, with zeros.
  expect(getExpenseStats(list)).toEqual({
    NORMAL: { count: 1, amount: 10 },
    CPA: { count: 1, amount: 5 },
    LATER: { count: 0, amount: 0 },
  });
  // An expense in the CPA pile is still undecided, so it alone keeps the review open.
  expect(isFinishReviewShown([list[1]])).toBe(true);
  expect(isFinishReviewShown([list[2]])).toBe(false);
});

test('selectors give the same lists until the transactions change', () => {
  const own = { plaid_account_id: 7, classification_status: 'DE' } as const;
  // The list is stored under the year that the store has selected, because the selectors look
  // nowhere else.
  store.dispatch({
    type: 'TRANSACTIONS_RECEIVED',
    allYearsExpenses: { [store.getState().appYear]: [txn(1), txn(2, own), txn(3, own)] },
    allYearsDeposits: {},
    allYearsParentExpenses: {},
  });
  const found = currentYearPossibleDeductions(store.getState());
  expect(found.map(({ id }) => id)).toEqual([1]);
  // The selector is made once and called twice, and both calls must give the same object. Expenses
  // 2 and 3 belong to account 7 and are deductible by 10 each, which makes 20.
  const ofAccount = getDeductionSummaryByAccount(7);
  const sum = ofAccount(store.getState());
  expect(sum).toEqual({ totalDeductions: 20 });
  // This action changes the state but not the expenses. `toBe` compares identity: an equal but new
  // list would redraw the components that select it.
  store.dispatch({ type: 'ITEMIZED_OBSOLETE' });
  expect(currentYearPossibleDeductions(store.getState())).toBe(found);
  expect(ofAccount(store.getState())).toBe(sum);
  // While a load is pending the selector gives an empty list, as it asks for a succeeded status
  // first.
  store.dispatch({ type: 'SET_TRANSACTIONS_PENDING' });
  expect(currentYearPossibleDeductions(store.getState())).toEqual([]);
});

test('categories have names, and only known suggestions count', () => {
  // This holds as long as no earlier test has loaded a taxonomy into the shared store.
  expect(getExpenseIrsDisplayCategory('Travel')).toBe('Unknown');
  store.dispatch({
    type: 'SET_CATEGORY_TAXONOMY_FULFILLED',
    payload: {
      deduction_categories: {
        Travel: { name: 'Travel costs', l2: ['Flights'] },
        Advertising: { name: 'Advertising' },
      },
      expense_txn_categories: { Taxi: { name: 'Taxi rides' } },
      income_txn_categories: {},
      income_irs_categories: {},
      version: 1,
    },
  });
  expect(getExpenseIrsDisplayCategory('Travel')).toBe('Travel costs');
  // Plain objects inherit `constructor`, so a lookup that does not ask for own keys would find
  // something here.
  expect(getExpenseIrsDisplayCategory('constructor')).toBe('Unknown');
  expect(getExpenseTxnDisplayCategory('Taxi')).toBe('Taxi rides');
  const ids = (suggested: string[]) => getSuggestedCategoryList(suggested).map(({ id }) => id);
  // The unknown 'Boats' is dropped. The result follows neither the order of the suggestions nor
  // that of the taxonomy, which both have Travel first.
  expect(ids(['Travel', 'Boats', 'Advertising'])).toEqual(['Advertising', 'Travel']);
  // With 'Any' among the suggestions nothing is left, not even the known Travel.
  expect(ids(['Travel', 'Any'])).toEqual([]);
  expect(Object.keys(getCategoryList().deductionCategories)).toEqual(['Travel', 'Advertising']);

  const { deduction_categories } = store.getState().categoryTaxonomy;
  const lacksL2 = (irs_category: string, l2?: string) =>
    doesConsistDeductionExpensesWithoutL2(
      [txn(1, { classification_status: 'DE', irs_category, l2 })],
      deduction_categories,
    );
  // Travel offers the detail 'Flights', so a deduction without one lacks it, and one that has it
  // does not. Advertising offers no details, so nothing can be lacking.
  expect([lacksL2('Travel'), lacksL2('Travel', 'Flights'), lacksL2('Advertising')]).toEqual([
    true,
    false,
    false,
  ]);
});

test('recommendations: the first five, those of a category, and those that still move out', () => {
  const entry = (id: number, fields: Partial<RecommendationRecord> = {}): RecommendationRecord => ({
    id,
    bucket: 'NORMAL',
    can_show: true,
    approx_value: 10,
    ...fields,
  });
  const recommendations = [
    entry(1),
    entry(2, { expense_category: 'Phone' }),
    entry(3, { bucket: 'LATER', exitAnimation: true, expense_category: 'Phone' }),
    entry(4, { can_show: false }),
    entry(5, { bucket: 'LATER' }),
  ];
  // `options` comes last and can replace the defaults. Entry 4 is among the top five to show that
  // `can_show: false` still hides it.
  const shown = (options: object) =>
    getRecommendationsToShow({
      recommendationsData: { recommendations },
      topFiveRecommendations: new Set([1, 4]),
      ...options,
    }).map(({ id }) => id);
  // Entry 3 is neither in the top five nor in the normal pile; its running exit animation keeps it
  // in the list.
  expect(shown({})).toEqual([1, 3]);
  // Once categories are given, the top five no longer matter: entry 2 appears without being one of
  // them, and entry 1 is gone.
  expect(shown({ expenseCategories: ['Phone'] })).toEqual([2, 3]);
  expect(shown({ bucket: 'LATER' })).toEqual([3, 5]);

  const expenseList = [txn(1, { expense_sub_category: 'Phone' }), txn(2)];
  const doubt = entry(6, { expense_category: 'Phone', type: 'claim_less_deductions' });
  // Both matching entries are listed under Phone, but the one of type `claim_less_deductions` adds
  // nothing to the sum, which stays at 10. Entry 3 is of the same category and is left out, as it
  // lies in the LATER pile.
  expect(
    getRecommendationForExpenses({ expenseList, recommendations: [...recommendations, doubt] }),
  ).toEqual({ recommendations: { Phone: [recommendations[1], doubt] }, sum: 10 });
});

describe('banks that are still working', () => {
  // The name also serves as the institution id, so accounts with the same name share an
  // institution. The logo carries the account id, which shows whose logo was taken.
  const account = (id: number, name: string, synced: boolean, fields: object = {}) =>
    ({
      id,
      historical_txns_synced: synced,
      is_user_onboarding_complete: false,
      plaid_institution: { institution_id: name, name, logo_base64_encoded: `logo ${id}` },
      ...fields,
    }) as LinkedAccount;

  test('one unfinished account holds its institution back', () => {
    const institutions = getPlaidInstitutionStatusMap([
      account(1, 'Alpha', false),
      account(2, 'Alpha', true),
      account(3, 'Beta', false),
      account(4, 'Gamma', false),
      account(5, 'Delta', false, { is_user_onboarding_complete: true }),
    ]);
    // Account 2 is synced, but account 1 is not, and one such account is enough. The logo is that
    // of the first account.
    expect(institutions.get('Alpha')).toEqual({
      name: 'Alpha',
      is_processed: false,
      logo: 'logo 1',
    });
    // Alpha, Beta and Gamma are unfinished: two are named and the third becomes "+ 1". Delta is
    // not synced either, but its onboarding is complete, so it does not count.
    expect(getDisplayableProcessingBankNames(institutions)).toBe('Alpha, Beta + 1');
    expect(getProcessingBanksCount(institutions)).toBe(3);
  });

  test('the pop-up names an institution once, and counts all its new accounts', () => {
    const news = { should_show_popup: true };
    const institutions = getPlaidInstitutionsForPopUp([
      account(1, 'Alpha', true),
      account(2, 'Alpha', true, news),
      account(3, 'Alpha', true, news),
    ]);
    expect(institutions.size).toBe(1);
    // Account 1 lacks `should_show_popup`, so its id is missing although its institution is shown.
    expect(getProcessingAccountIds(institutions)).toEqual([2, 3]);
  });

  test('finished statements come first', () => {
    const statements = ['SUBMITTED', 'UPLOADED', 'PARSED', 'ERROR'].map((status, id) => ({
      id,
      name: `${id}.pdf`,
      status,
    })) as UploadedStatement[];
    // PARSED and ERROR both count as finished. Within each half the received order is kept.
    expect(getUploadedStatementsStatus(statements).map(({ status }) => status)).toEqual([
      'PARSED',
      'ERROR',
      'SUBMITTED',
      'UPLOADED',
    ]);
    expect(getUploadedStatementsStatus()).toEqual([]);
  });
});
