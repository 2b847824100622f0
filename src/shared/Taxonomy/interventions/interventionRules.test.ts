/*
 * Checks the rules that decide on follow-up questions and the arithmetic behind them. The tables
 * give the inputs first and the expected result last, and each title is built from its row. Dates
 * are passed in, so the results do not depend on the day of the run.
 */
import type { TransactionRecord } from '@/contract/records/transactions';
import {
  asksForSharedUse,
  asksForTravelOrHome,
  getShare,
  isMortgageDoubtful,
  isPartOf,
} from './interventionRules';

// Phone and internet are settled apart: an answer for the phone does not silence the question
// about the internet.
test.each([
  ['Phone', {}, true],
  ['Phone', { PHONE: true }, false],
  ['Internet (WiFi)', { PHONE: true }, true],
  ['Internet (WiFi)', { INTERNET: true }, false],
  ['Taxi', {}, false],
] as const)('%s with %j settled asks for the business share: %s', (category, settled, isAsked) => {
  expect(asksForSharedUse(category, settled)).toBe(isAsked);
});

const CAR = ['Public Transport', 'Personal vehicle'];
// Rent still asks although travel is settled, because it is settled under the home office. The
// rows with 'Office' show that the second-level choice matters for rent but not for mortgage
// insurance. An undefined travel answer counts as no vehicle.
test.each([
  ['Vehicle insurance', '', CAR, '', {}, true],
  ['Vehicle insurance', '', CAR, '', { BUSINESS_TRAVEL: true }, false],
  ['Vehicle insurance', '', ['Flights'], 'Yes', {}, false],
  ['Vehicle insurance', '', undefined, 'Yes', {}, false],
  ['Rent', 'Home', CAR, 'Yes', { BUSINESS_TRAVEL: true }, true],
  ['Rent', 'Home', CAR, 'No', {}, false],
  ['Rent', 'Office', CAR, 'Yes', {}, false],
  ['Mortgage insurance', 'Office', CAR, 'Yes', {}, true],
  ['Mortgage payment', '', CAR, 'Yes', { HOME_OFFICE: true }, false],
  ['Taxi', 'Home', CAR, 'Yes', {}, false],
] as const)(
  '%s "%s" of someone with %j who works from home "%s" and has settled %j: %s',
  (irsCategory, l2, travel, worksFromHome, settled, isAsked) => {
    expect(asksForTravelOrHome({ irsCategory, l2 }, { travel, worksFromHome }, settled)).toBe(
      isAsked,
    );
  },
);

/**
 * The cast allows a record with just the four fields that the mortgage rule reads.
 */
const payment = (txn_date: string, current_amount: number, txn_category: string, name = 'Bank') =>
  ({ txn_date, current_amount, txn_category, merchant_name: name }) as TransactionRecord;
/**
 * Three payments of 800 from March to May. Seen in May they average 2400 / 3 = 800, which is just
 * enough; seen in June they average 2400 / 4 = 600, which is too little.
 */
const spring = (category: string) => [
  payment('2026-03-01', 800, category),
  payment('2026-04-01', 800, category),
  payment('2026-05-01', 800, category),
];
/**
 * Each of these differs from the payments under test in one respect, the category or the merchant.
 * Counting either would move the first month to January and press the average in May to about 480,
 * so the case passes only if both are left out.
 */
const others = [payment('2026-01-01', 1, 'Loan'), payment('2026-01-01', 1, 'Transfer', 'Aunt')];

// In the past year, 5000 paid in January is spread over twelve months, about 417 each, while 900
// paid in December counts for one month. The 'Transfers' row is doubtful despite its average of
// 800, because that category is not among those that are averaged.
test.each([
  ['a mortgage, however small', 'Mortgage', '2026-05-20', [], false],
  ['another category', 'Transfers', '2026-05-20', spring('Transfers'), true],
  ['no category', undefined, '2026-05-20', [], true],
  ['one loan payment of 500', 'Loan', '2026-05-20', [payment('2026-05-02', 500, 'Loan')], true],
  ['800 a month until now', 'Transfer', '2026-05-20', [...spring('Transfer'), ...others], false],
  ['800 a month until last month', 'Transfer', '2026-06-20', spring('Transfer'), true],
  // Of a past year all months until its end count, in whatever month someone looks back.
  [
    'a past year, seen in January',
    'Loan',
    '2027-01-20',
    [payment('2026-01-05', 5000, 'Loan')],
    true,
  ],
  ['the end of a past year', 'Loan', '2027-01-20', [payment('2026-12-05', 900, 'Loan')], false],
] as const)('whether a mortgage is doubtful: %s', (_, txnCategory, today, expenses, isDoubtful) => {
  const payments = { merchantName: 'Bank', txnCategory, expenses, appYear: 2026 };
  // A time without a zone is read as local time, and noon keeps the day and month clear of
  // midnight in whatever zone the test runs.
  expect(isMortgageDoubtful({ ...payments, now: new Date(`${today}T12:00:00`) })).toBe(isDoubtful);
});

// 100 of 300 is 33.3 and rounds to 33. getShare reports impossible parts as they are, such as 150
// or -50 percent; turning them down is left to isPartOf.
test.each([
  [300, 150, 50, true],
  [300, 100, 33, true],
  [0, 0, 0, true],
  ['', '', 0, true],
  ['', 1, 0, false],
  [100, 150, 150, false],
  [100, -50, -50, false],
] as const)('of %j, %j for work are %s %%', (total, forBusiness, share, isPossible) => {
  expect(getShare(total, forBusiness)).toBe(share);
  expect(isPartOf(total, forBusiness)).toBe(isPossible);
});
