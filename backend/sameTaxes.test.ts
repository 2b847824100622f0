/*
 * Checks that the calculations of a person's taxes agree with each other: the estimate, the
 * tracker, the monthly set-aside and the return. create() builds a user from answers, income and
 * expenses in a store of its own, and tests that read the return first move the filing forward
 * with advanceTo. The large table holds the expected federal lines, and one test body derives from
 * them what the other calculations must show. The later tests look at single rules: itemized
 * deductions, money that has come in so far, prepayments, and the assumptions that the return
 * states.
 */
import { settleShares } from './domain/deductedShares';
import { advanceTo } from './domain/filing';
import { setAsideOf } from './domain/setAside';
import { openStore } from './domain/store';
import { estimateFromThisYear } from './domain/thisYearEstimate';
import { newTransaction } from './domain/transactions';
import { createUser } from './domain/users';
import { yearFiguresOf } from './domain/yearFigures';
import { returnDetailsOf, taxReturnOf } from './features/filing/taxReturn';
import { trackerDetails } from './features/taxes/tracker';

/**
 * The amounts in the table and the ages of the children depend on this year. A child born on
 * 2009-01-01 is still 16 when it ends, one born a day earlier is 17, and one born on 2026-01-01
 * does not count yet.
 */
const YEAR = 2025;

/**
 * Only answers, earned and spent shape the user. taxOnWages and refund just correct the figures
 * that the test expects.
 */
type Person = {
  answers: Record<number, unknown>;
  earned: number;
  /** By category. */
  spent?: Record<string, number>;
  /** The income tax that the wages alone would cost. */
  taxOnWages?: number;
  /** What the child tax credit pays beyond the income tax. */
  refund?: number;
};

/**
 * One entry per birthday, with null for a child whose birthday was not given. It can be spread
 * into the answers whole, or its list 9 taken out to add further entries.
 */
const withDependents = (...birthdays: (string | null)[]) => ({
  33: true,
  9: birthdays.map((dependent_birthdate) => ({ dependent_first_name: 'Kim', dependent_birthdate })),
});

const create = ({ answers, earned, spent = {} }: Person, year = YEAR) => {
  const store = openStore(undefined);
  const user = createUser(store, 'sam@velmor.test');
  // The person's own answers come last and win: 5 can change from 'Single' to another status, and
  // 13 can differ from what the transactions bring in.
  user.taxAnswers[year] = { 5: 'Single', 21: ['Self employed'], 13: earned, ...answers };
  // Income is negative and expenses are positive, and the sign decides the classification. All are
  // dated 2 May, before any day on which the tests look at them.
  const add = (irs_category: string, current_amount: number) =>
    user.transactions.push(
      newTransaction(store.newId(), {
        merchant_name: irs_category,
        txn_date: `${year}-05-02`,
        current_amount,
        irs_category,
        l2: irs_category === 'Rent' ? 'Home' : null,
        classification_status: current_amount < 0 ? 'IN' : 'DE',
      }),
    );
  add('Freelance income', -earned);
  for (const [category, amount] of Object.entries(spent)) add(category, amount);
  // Comes after the last transaction, so that the shares are settled with all of them in place.
  settleShares(user, 0);
  return user;
};

// Worked out with the forms: Schedule SE and C, Form 8995, and the tax rate schedules of 2025.
test.each<[string, Person, Record<string, number>]>([
  [
    // Profit 60,000. Taxed: 60,000 - 4,239 - 15,750 = 40,011, less 20 % of it.
    'lives on freelancing alone',
    { answers: {}, earned: 80_000, spent: { Advertising: 20_000 } },
    { agi: 55_761, taxable_income: 32_009, self_employment_tax: 8478, income_tax: 3603 },
  ],
  [
    // The spouse's wages lie above the wage base of 176,100, and leave all of the 60,000 insured.
    'has a spouse who earns well',
    {
      answers: { 5: 'Married filing jointly', 11: ['W2 income'], 44: 180_000, 64: 2400 },
      earned: 60_000,
      taxOnWages: 22_498,
    },
    { agi: 235_761, taxable_income: 193_109, self_employment_tax: 8478, income_tax: 32_312 },
  ],
  [
    // Without the deduction for business income; 0.9 % of what exceeds 200,000 comes on top.
    'earns more than the limit for business income',
    { answers: {}, earned: 300_000 },
    { agi: 285_064, taxable_income: 269_314, self_employment_tax: 30_564, income_tax: 63_807 },
  ],
  [
    // 50,000 - 5,000 - 200 x 5 - 4,000 x 0.70; the shares of rent and gas are less than that.
    'works at home and drives',
    {
      answers: {
        23: 'Yes',
        24: { home_area: '1000', office_area: '200' },
        27: ['Personal vehicle'],
        28: { total_miles: 8000, business_miles: 4000 },
      },
      earned: 50_000,
      spent: { Advertising: 5000, Rent: 300, 'Gas & vehicle services': 200 },
    },
    { agi: 38_289, taxable_income: 18_031, self_employment_tax: 5821, income_tax: 1925 },
  ],
  [
    // Profit 59,000, as half of the meals counts. Taxed: 59,000 - 4,168 - 2,500 - 15,750, less 20 %.
    'invites customers and pays for a student loan',
    {
      answers: {},
      earned: 60_000,
      spent: { 'Food & beverage': 2000, 'Student loan payment': 10_000 },
    },
    { agi: 52_332, taxable_income: 29_266, self_employment_tax: 8336, income_tax: 3273 },
  ],
  [
    // Of the 4,000 for the office, 500 count: the wages stay untouched.
    'has less profit than the home office costs',
    {
      answers: {
        11: ['W2 income'],
        44: 50_000,
        23: 'Yes',
        24: { home_area: 1000, office_area: 100 },
      },
      earned: 10_000,
      spent: { Advertising: 9500, Rent: 40_000 },
      taxOnWages: 3872,
    },
    { agi: 50_000, taxable_income: 34_250, self_employment_tax: 0, income_tax: 3872 },
  ],
  [
    // Of the 45,000, 40,000 count.
    'pays more state taxes than can be deducted',
    { answers: {}, earned: 200_000, spent: { 'State and local income tax': 45_000 } },
    { agi: 186_403, taxable_income: 117_122, self_employment_tax: 27_193, income_tax: 20_956 },
  ],
  [
    // 2,200 for the first, who is 16, 500 for the next two, nothing for the last. Left: 3,603 - 3,200.
    'has children of every age',
    {
      answers: {
        33: true,
        9: [
          ...withDependents('2009-01-01', '2008-12-31', null, '2026-01-01')[9],
          // Opened by mistake, and saved.
          { dependent_first_name: '', dependent_birthdate: null },
        ],
      },
      earned: 60_000,
    },
    { agi: 55_761, taxable_income: 32_009, self_employment_tax: 8478, income_tax: 403 },
  ],
  [
    // Of 4,400, 86 x 50 are lost.
    'has children and a high income',
    { answers: withDependents('2015-05-05', '2025-12-31'), earned: 300_000 },
    { agi: 285_064, taxable_income: 269_314, self_employment_tax: 30_564, income_tax: 63_707 },
  ],
  [
    // The income lies below the standard deduction; 1,700 of the 2,200 count all the same.
    'brings up a child on little',
    {
      answers: { 5: 'Head of household', ...withDependents('2015-05-05') },
      earned: 20_000,
      refund: 1700,
    },
    { agi: 18_587, taxable_income: 0, self_employment_tax: 2826, income_tax: 0 },
  ],
  [
    // Of the credit of 4,400, the wages alone would leave 2,550 that come back.
    'has children and a spouse who earns little',
    {
      answers: {
        ...withDependents('2015-05-05', '2017-05-05'),
        5: 'Married filing jointly',
        11: ['W2 income'],
        44: 50_000,
      },
      earned: 60_000,
      taxOnWages: -2550,
    },
    { agi: 105_761, taxable_income: 63_109, self_employment_tax: 8478, income_tax: 2696 },
  ],
])('calculator, tracker, set-aside and return agree for somebody who %s', (_, person, expected) => {
  const user = create(person);
  advanceTo(user, YEAR, 7);
  const { federal = {} } = taxReturnOf(user, YEAR);
  expect(federal).toMatchObject(expected);
  const { refund = 0 } = person;
  // What is owed before payments. Freelancing alone: 8,478 + 3,603 = 12,081. For the child brought
  // up on little: 2,826 + 0 - 1,700 = 1,126, as income_tax stops at 0 and the part of the credit
  // that is paid out comes off here.
  const tax = expected.self_employment_tax! + expected.income_tax! - refund;
  // Answer 64 counts per month: the one person in the table who has it gives 2,400, times 12. That
  // case owes 8,478 + 32,312 - 28,800 = 11,990.
  const withheld = person.answers[64] ? 28_800 : 0;
  expect(federal.tax_due_amount).toBe(tax - withheld);

  // Taken on a day after the year's end, so that nothing of the year is still to come.
  const figures = yearFiguresOf(user, YEAR, `${YEAR + 1}-01-10`, { state: '' });
  const estimate = estimateFromThisYear(figures);
  // A quarter in whole dollars: 12,081 / 4 = 3,020.25 becomes 3,020, and 11,990 / 4 = 2,997.5
  // becomes 2,998.
  expect(estimate.federal_quarterly_tax).toBe(Math.round((tax - withheld) / 4));
  const setAside = setAsideOf(user, Date.parse(`${YEAR}-12-20`)).total_amount;
  // One month's part, for freelancing alone 12,081 / 12 = 1,006.75. A dollar of difference is
  // allowed for rounding.
  expect(Math.abs(setAside - (tax - withheld) / 12)).toBeLessThanOrEqual(1);

  const { ytd } = trackerDetails(user, YEAR, `${YEAR + 1}-01-10`);
  // The tracker shows what freelancing adds, so the tax that the wages cost anyway is left out:
  // 32,312 - 22,498 = 9,814 for the spouse who earns well. A negative taxOnWages raises it, 2,696
  // + 2,550 = 5,246, because the credit that would have come back is used up. A refund lowers
  // se_tax instead: 2,826 - 1,700 = 1,126.
  expect(ytd).toMatchObject({
    se_tax: expected.self_employment_tax! - refund,
    federal_income_tax: expected.income_tax! - (person.taxOnWages ?? 0),
  });
});

test.each([
  [2025, 40_000],
  // 0.5 % of 55,761 less
  [2026, 39_721],
])('in %i, gifts and real estate tax of $40,000 take $%i off the income', (year, deducted) => {
  // Neither is a business expense, so agi stays at the 55,761 of a 60,000 profit. For 2026, 0.5 %
  // of that is 279, and 40,000 - 279 = 39,721.
  const spent = { 'Charitable contributions': 30_000, 'State and local real estate tax': 10_000 };
  // The year goes to create() too, or answers and transactions would lie in another year than the
  // return.
  const user = create({ answers: {}, earned: 60_000, spent }, year);
  advanceTo(user, year, 7);
  expect(taxReturnOf(user, year).federal).toMatchObject({
    agi: 55_761,
    itemized_deduction: deducted,
  });
});

test('the state tax that an employer withholds is itemized with the others, up to their limit', () => {
  const deduct = (realEstateTax: number) => {
    // Nothing is earned here, so the wages are the only income. Utah is missing from answer 10,
    // and its 50 must not count.
    const answers = {
      10: ['Oregon'],
      11: ['W2 income'],
      44: 90_000,
      65: { Oregon: 700, Utah: 50 },
    };
    const spent = { 'State and local real estate tax': realEstateTax };
    const user = create({ answers, earned: 0, spent });
    advanceTo(user, YEAR, 7);
    return taxReturnOf(user, YEAR).federal?.itemized_deduction;
  };
  // 10,000 + 700 x 12.
  expect(deduct(10_000)).toBe(18_400);
  // 38,000 + 8,400 = 46,400, cut to the limit.
  expect(deduct(38_000)).toBe(40_000);
});

test('the tracker counts the taxes on what has come in, also once the year is over', () => {
  // The answer expects 120,000 for the year, while only 60,000 has come in as a transaction.
  const user = create({ answers: { 13: 120_000 }, earned: 60_000 });
  const taxesOn = (day: string) => trackerDetails(user, YEAR, day).ytd;
  // Half of what 120,000 cost.
  expect(taxesOn(`${YEAR}-12-31`)).toMatchObject({ income_amount: 60_000, se_tax: 8478 });
  // The first day of the next year must change nothing.
  expect(taxesOn(`${YEAR + 1}-01-01`)).toEqual(taxesOn(`${YEAR}-12-31`));
});

test('the return counts what was paid ahead and withheld, to the IRS and the state by themselves', () => {
  // An amount given as text counts, and an empty quarter adds nothing: 100 x 12 + 6,000 + 5,000 =
  // 12,200, which exceeds 12,081 by 119. Oregon gets 50 x 12 + 700 = 1,300 of its 3,501, which
  // leaves 2,201. Utah's 900 stays out.
  const answers = {
    3: { state: ['Washington'] },
    10: ['Oregon'],
    11: ['Freelancing', 'W2 income'],
    64: 100,
    65: { Oregon: 50, Utah: 900 },
    66: true,
    31: { first_quarter_tax: 6000, second_quarter_tax: '5000', third_quarter_tax: '' },
    67: { Oregon: true },
    32: { Oregon: { first_quarter_tax: 700 } },
  };
  // Builds a new user each time, and a change replaces the whole answer under its number. Taking
  // back 66 and the W-2 income brings the federal payments to 0, while Oregon keeps its 700, as 67
  // still says true.
  const settle = (changes: Record<number, unknown> = {}) => {
    const user = create({ answers: { ...answers, ...changes }, earned: 60_000 });
    advanceTo(user, YEAR, 7);
    return taxReturnOf(user, YEAR);
  };
  // 8,478 + 3,603, and 8.75 % of 40,011
  expect(settle()).toMatchObject({
    federal: { income_tax_withheld: 12_200, tax_refund_amount: 119 },
    OR: { income_tax_withheld: 1300, tax_due_amount: 2201 },
  });
  // Answers that were taken back stay stored.
  expect(settle({ 66: false, 11: ['Freelancing'] })).toMatchObject({
    federal: { income_tax_withheld: 0, tax_due_amount: 12_081 },
    OR: { income_tax_withheld: 700, tax_due_amount: 2801 },
  });
  // Texas has no tax on wages or profit, so there is no state return. Washington in answer 3 does
  // not bring one either.
  expect(Object.keys(settle({ 10: ['Texas'] }))).toEqual(['federal']);
});

test('the return itself leads from line to line, and says what it assumes', () => {
  const answers = {
    ...withDependents('2015-05-05'),
    5: 'Married filing jointly',
    10: ['Oregon', 'Utah'],
    11: ['Freelancing', 'W2 income'],
    44: 50_000,
    66: true,
    31: { first_quarter_tax: 3000 },
  };
  const user = create({ answers, earned: 60_000 });
  advanceTo(user, YEAR, 7);
  const { agi, standard_deduction, taxable_income, income_tax } = taxReturnOf(user, YEAR).federal!;
  const { federal, OR } = returnDetailsOf(user, YEAR);
  const { business_income_deduction, tax_before_credits, dependents_credit } = federal!.amounts;
  // Wages and profit are those of the table's spouse who earns little, where 105,761 - 63,109
  // leaves 42,652 for the two deductions together.
  expect(agi! - standard_deduction! - business_income_deduction!).toBe(taxable_income);
  // The tax is larger than the credit for one child, so the full 2,200 comes off.
  expect([tax_before_credits! - income_tax!, dependents_credit]).toEqual([2200, 2200]);
  // Joined into one text, so that the checks depend neither on the number of sentences nor on
  // their order.
  const assumed = federal!.assumptions.join(' ');
  expect(assumed).toContain('earned in Oregon, and none in Utah');
  expect(assumed).toContain('W-2 income counts as your spouse’s');
  expect(assumed).toContain('$3,000 that you paid in quarters');
  expect(OR!.assumptions.join(' ')).toContain('estimated at 8.75%');
});
