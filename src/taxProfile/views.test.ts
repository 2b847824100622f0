/*
 * Checks the small answer helpers first and then the section readers, which turn answers stored by
 * question into records by field. The cases cover rounding, emptied and null answers, answers
 * stored in another form, and the amounts worked out from transactions and deduction rows.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { ItemizedDeductionSummary } from '@/contract/records/summaries';
import type { TransactionRecord } from '@/contract/records/transactions';
import { initialYearSpecificState } from '@/store/slices/taxProfile';
import {
  addItemInArrayIfNotExist,
  getPercentageValue,
  getValidEmptyAnswer,
  removeItemFromArray,
} from './helpers';
import * as views from './views';

/**
 * Wraps each bare value as the store holds it: 5 under question 7 becomes 7: { answer: 5 }.
 */
const answersOf = (answers: Record<number, unknown>) =>
  Object.fromEntries(Object.entries(answers).map(([id, answer]) => [id, { answer }]));

// Halves round upwards, so 12.5 becomes 13 and -12.5 becomes -12. A whole of zero, blank or null
// gives null, while a part that is no number gives NaN.
test.each([
  [50, 200, 25],
  [1, 8, 13],
  [-1, 8, -12],
  ['1200', '3000', 40],
  [5, 0, null],
  [5, ' ', null],
  [5, null, null],
  [Number.NaN, 5, null],
  ['a', 5, Number.NaN],
  [undefined, 5, Number.NaN],
])('%j in %j are %j percent', (part, whole, percentage) => {
  expect(getPercentageValue(part, whole)).toBe(percentage);
});

test('an emptied answer is null, and a list holds an item once', () => {
  expect([getValidEmptyAnswer(''), getValidEmptyAnswer(' ')]).toEqual([null, ' ']);
  const list = ['ssn'];
  // The very same list comes back when nothing is added, hence toBe and not toEqual.
  expect(addItemInArrayIfNotExist(list, 'ssn')).toBe(list);
  expect(addItemInArrayIfNotExist(list, 'zip')).toEqual(['ssn', 'zip']);
  expect(removeItemFromArray(['ssn', 'zip', 'ssn'], 'ssn')).toEqual(['zip']);
});

test('a profile of nulls reads like an unanswered one', () => {
  const nulls = answersOf(Object.fromEntries(Object.values(Q).map((id) => [id, null])));
  const fresh = initialYearSpecificState.details;
  expect(views.getPersonalDetails(nulls)).toEqual(views.getPersonalDetails(fresh));
  expect(views.getProfessionalDetails(nulls)).toEqual(views.getProfessionalDetails(fresh));
  expect(views.getIncomeDetails(nulls)).toEqual(views.getIncomeDetails(fresh));
  expect(views.getTaxPaymentsDetails(nulls)).toEqual(views.getTaxPaymentsDetails(fresh));
  const expenses = views.getExpenseAndDeductionDetails(nulls);
  expect(expenses).toEqual(views.getExpenseAndDeductionDetails(fresh));
  // Null and not false, so that an unanswered question stays distinct from a "No".
  expect(expenses[F.WFH]).toBeNull();
});

test('an answer in another form is not lost', () => {
  const { zip_code, state } = views.getPersonalDetails(
    answersOf({ [Q.HOME_ADDRESS]: { [F.ZIP_CODE]: 97201, [F.STATE]: 'Oregon' } }),
  );
  expect([zip_code, state]).toEqual(['97201', ['Oregon']]);
  const { federalTax } = views.getTaxPaymentsDetails(
    answersOf({ [Q.FEDERAL_TAX]: { [F.FIRST_QUARTER_TAX]: 0 } }),
  );
  // A quarter of 0 is an answer and stays 0; the quarters without one read as empty text.
  expect(Object.values(federalTax)).toEqual([0, '', '', '']);
});

test('phone and loans show what was spent and what of it counts', () => {
  const spent = [
    { id: 1, current_amount: 100 },
    { id: 2, current_amount: 200 },
    { id: 3, current_amount: 5 },
  ] as TransactionRecord[];
  // Phone: transactions 1 and 2 make 300, of which 120 is 40%. The internet row lists no
  // transactions, so its total is zero and the text for no expenses appears. Transaction 9 does
  // not exist and adds nothing to the mortgage total of 5.
  const rows = [
    { category_display_name: 'Phone', amount: 120, txn_ids: [1, 2] },
    { category_display_name: 'Internet (WiFi)', amount: 30 },
    { category_display_name: 'Mortgage payment', amount: 0.5, txn_ids: [3, 9] },
  ];
  const data = { sch_c_category_wise_data: rows } as unknown as ItemizedDeductionSummary;
  const details = views.getExpenseAndDeductionDetails(answersOf({ [Q.WFH]: 'No' }), spent, data);
  expect(details).toMatchObject({
    [F.WFH]: false,
    [F.PHONE_PERCENTAGE]: '$120 (~40% on overall)',
    [F.INTERNET_PERCENTAGE]: 'no internet expenses',
    [F.MORTGAGE_INTEREST]: { totalAmount: 5, deductionAmount: 0.5 },
    [F.VEHICLE_LOAN_INTEREST]: { totalAmount: 0, deductionAmount: 0 },
  });
});
