/*
 * Checks the pure functions between a stored mortgage, the texts of its form and what is sent. The
 * table covers single keystroke results; the other tests follow whole records from `answersOf` to
 * `mortgageChangeOf`, or from `NO_ANSWERS` to `newMortgageOf`.
 */
import type { MortgageRecord } from '@/contract/records/mortgages';
import {
  answersOf,
  isComplete,
  mortgageChangeOf,
  NO_ANSWERS,
  newMortgageOf,
  typedAmount,
  typedMonths,
  typedYears,
} from './mortgageForm';

/**
 * A term of 306 months is 25 whole years (300) and 6 months, so both parts of the split are other
 * than zero.
 */
const mortgage: MortgageRecord = {
  id: 7,
  title: 'Beach house',
  interest_amount: 12_000,
  loan_term: 306,
  start_date: '2020-05-01',
  year: 2025,
  mortgage_type: 'OFFICE',
  from_plaid: false,
  is_mortgage_active: true,
};

// Each row holds the function, the typed text and what the field then holds. Twenty nines are
// digits alone but exceed the safe integers, so the old text stays. "1e1" would be 10 to `Number`,
// yet it is refused because only digits count.
test.each([
  [typedAmount, '1,234', '1234'],
  [typedAmount, '$ 12,3456', '123456'],
  [typedAmount, '$ ', ''],
  [typedAmount, '', '0'],
  [typedAmount, '$ 12.5', '12.'],
  [typedAmount, '.5', '0.'],
  [typedAmount, '-12', 'before'],
  [typedAmount, '9'.repeat(20), 'before'],
  [typedYears, '025', '25'],
  [typedYears, '', '0'],
  [typedYears, '-', '9'],
  [typedMonths, '15', '11'],
  [typedMonths, '1e1', '9'],
])('%p makes of %j %j', (read, typed, expected) => {
  // The fallback for months must itself be a number of at most 11, since `typedMonths` puts it
  // through `Math.min` too; "before" would come out as "NaN".
  expect(read(typed, read === typedAmount ? 'before' : '9')).toBe(expected);
});

test('an unchanged mortgage goes back as it came', () => {
  const { mortgage_type, ...same } = mortgage;
  const answers = answersOf(mortgage);
  expect(answers).toMatchObject({ YEARS: '25', MONTHS: '6' });
  // The record's key "OFFICE" goes out as its text, under another field name.
  expect(mortgageChangeOf(mortgage, answers)).toEqual({ ...same, mortgae_type: 'Office mortgage' });
});

test('what the bank has told is kept to the cent, and cannot be missing', () => {
  // The answers below differ on purpose: were they used, the term would be 2 * 12 + 6 = 30 and not
  // 306.
  const told = { ...mortgage, from_plaid: true, interest_amount: 9_876.54, start_date: '' };
  const answers = { ...answersOf(told), AMOUNT: '1', YEARS: '2' };
  expect(mortgageChangeOf(told, answers)).toMatchObject({
    interest_amount: 9_876.54,
    loan_term: 306,
  });
  expect(isComplete(answers, true)).toBe(true);
  expect(isComplete({ ...answers, TITLE: '' }, true)).toBe(false);
});

test('a new mortgage needs all but the kind', () => {
  // "0" is a full answer, because a text that is not empty is truthy. The term is 2 * 12 + 3 = 27.
  const answers = {
    ...NO_ANSWERS,
    TITLE: 'Loft',
    AMOUNT: '0',
    YEARS: '2',
    MONTHS: '3',
    START_DATE: '2024-02-29',
  };
  expect(isComplete(answers)).toBe(true);
  for (const field of ['TITLE', 'AMOUNT', 'YEARS', 'MONTHS', 'START_DATE'])
    expect(isComplete({ ...answers, [field]: '' })).toBe(false);
  expect(newMortgageOf(answers, 2026)).toEqual({
    title: 'Loft',
    interest_amount: 0,
    loan_term: 27,
    start_date: '2024-02-29',
    year: 2026,
  });
});
