/*
 * Checks the tax estimates through the HTTP routes, from saved answers to the amounts and tables
 * that the app shows. Most tests sign in the known user, whose seeded answers (single, Oregon,
 * $68,000 of freelance income) enter the expected figures, and change them with start or spend.
 * The test clock stands in June 2026 unless a test sets its own, so half of the year and two of
 * its quarters have begun.
 */
import type { Reply } from '../../../src/contract/endpoints';
import type { QtcResult } from '../../../src/contract/records/quarterlyTax';
import { quarterOn } from '../../domain/quarterlySteps';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

const YEAR = 2026;
const MANUAL = `/tax_engine/calc_income_tax_v3/?year=${YEAR}&qtc_flow_type=MANUAL_DEDUCTION`;

/**
 * The answers are keyed by question id and saved for both years, as an estimate may look at
 * either. Each start has a backend of its own, so tests do not see each other's answers.
 */
const start = async (answers: Record<number, unknown> = {}) => {
  const user = await startBackend({ scenario: 'returning' }).signIn(KNOWN_USER);
  for (const [id, answer] of Object.entries(answers)) {
    await user.send('POST', '/tax_engine/save_tax_profile_question_v2/', {
      question_id: Number(id),
      answer,
      years: [YEAR - 1, YEAR],
    });
  }
  return user;
};

/**
 * The date lies shortly before the test clock's day, so the expense belongs to the part of the
 * year that has begun.
 */
const spend = (
  user: Awaited<ReturnType<typeof start>>,
  expense: { merchant_name: string; amount: number; irs_category: string; l2: string },
) => user.send('POST', '/transaction/manual_expense/', { start_date: `${YEAR}-06-01`, ...expense });

const LAST_YEAR_PATH = '/tax_engine/calc_qt_using_prev_year_tax/';
/**
 * Together these make $8,000 of federal and $2,400 of state tax, or $2,000 and $600 a quarter.
 */
const LAST_YEAR = {
  prev_year: YEAR - 1,
  prev_year_filing_status: 'Single',
  prev_year_federal_tax: 6000,
  prev_year_state_tax: 2000,
  prev_year_spouse_federal_tax: 2000,
  prev_year_spouse_state_tax: 400,
  annual_gross_income_bracket: false,
};

test('last year’s taxes, the spouse’s included, are paid in quarters, and a tenth more by who earned much', async () => {
  const user = await start();
  const estimate = async (changes = {}) =>
    (
      await user.send<QtcResult>('POST', LAST_YEAR_PATH, {
        ...LAST_YEAR,
        ...changes,
      })
    ).data;
  expect(await estimate()).toMatchObject({
    federal_quarterly_tax: 2000,
    state_quarterly_tax: 600,
    state_abbreviation: 'OR',
    quarter_info: { number: 2, payment_deadline: `${YEAR}-06-15` },
  });
  // A tenth more of $8,000 is $8,800, or $2,200 a quarter. The state's part stays as it was.
  const high = await estimate({ annual_gross_income_bracket: true });
  expect(high).toMatchObject({ federal_quarterly_tax: 2200, state_quarterly_tax: 600 });
  expect(high.tax_breakdown).toHaveLength(3);

  // Saved for the current year alone, which shows that the state comes from this year's answer and
  // not from last year's.
  const moved = { question_id: 10, answer: ['Utah'], years: [YEAR] };
  await user.send('POST', '/tax_engine/save_tax_profile_question_v2/', moved);
  expect(await estimate()).toMatchObject({ state_abbreviation: 'UT' });
});

test('both methods take off what was paid for the year, but only from the last step', async () => {
  // With these two answered yes, the rules show the questions about the payments, 31 and 32, that
  // are saved below.
  const user = await start({ 66: true, 67: { Oregon: true } });
  // A function, because both methods have to be asked again after the payments are saved.
  const estimates = async () => [
    (await user.send<QtcResult>('POST', LAST_YEAR_PATH, LAST_YEAR)).data,
    await user.get<QtcResult>(`${MANUAL}&est_annual_biz_deductions=10000`),
  ];
  const before = await estimates();
  await user.send('POST', '/tax_engine/save_tax_profile_question_bulk/', {
    questions_data: [
      { question_id: 31, answer: { first_quarter_tax: 1500, second_quarter_tax: '' } },
      { question_id: 32, answer: { Oregon: { first_quarter_tax: 0 } } },
    ],
    years: [YEAR],
  });
  // The first quarter paid with $1,500 leaves two quarters less that sum: by last year's taxes, 2
  // * 2,000 - 1,500 = 2,500.
  for (const [index, paid] of (await estimates()).entries()) {
    const [, yearly, last] = paid.tax_breakdown!;
    const { federal_quarterly_tax: federal, state_quarterly_tax: state } = before[index]!;
    // It is June.
    expect(paid.federal_quarterly_tax).toBe(federal! * 2 - 1500);
    // The 0 entered for Oregon is an answer too: nothing is taken off, but both quarters are asked
    // for, 2 * 600 = 1,200.
    expect(paid.state_quarterly_tax).toBe(state! * 2);
    // The yearly step must not change, or the payments would be taken off twice.
    expect(yearly).toEqual(before[index]!.tax_breakdown![1]);
    // The amount stays positive and the flag carries the sign.
    expect(last!.table_data.rows.at(-1)).toEqual({
      detail: 'Paid so far',
      amount: 1500,
      negative_amount: true,
    });
  }
});

test('in January the year before is paid by the taxes of the one before it', async () => {
  const user = await startBackend({
    scenario: 'returning',
    // On January 5 the fourth quarter of 2025 is still open, so the taxes to go by are those of
    // 2024.
    now: () => Date.parse(`${YEAR}-01-05`),
  }).signIn(KNOWN_USER);
  const { data } = await user.send<QtcResult>('POST', LAST_YEAR_PATH, {
    ...LAST_YEAR,
    prev_year: YEAR - 2,
  });
  expect(data).toMatchObject({
    federal_quarterly_tax: 2000,
    state_abbreviation: 'OR',
    quarter_info: { number: 4, payment_deadline: `${YEAR}-01-15` },
  });
});

test('the tables of this year’s estimate add up, and say what is left out', async () => {
  // Wages with $150 withheld a month beside freelance income, so that the tables have rows of both
  // signs to add up.
  const user = await start({ 11: ['Freelancing', 'W2 income'], 44: 20_000, 64: 150, 13: 60_000 });
  const result = await user.get<QtcResult>(`${MANUAL}&est_annual_biz_deductions=10000`);
  expect(result.tax_breakdown).toHaveLength(3);
  for (const { table_data } of result.tax_breakdown!) {
    // Rows hold positive amounts, and those marked negative_amount are subtracted to reach the
    // footer.
    const total = table_data.rows.reduce(
      (sum, { amount, negative_amount }) => sum + (negative_amount ? -amount : amount),
      0,
    );
    expect(table_data.footer?.amount).toBe(total);
  }
  const notes = result.tax_breakdown!.flatMap(({ calculations_steps }) => calculations_steps);
  expect(notes.join()).toContain('Left out: the earned income credit');
});

test('reviewed deductions count for the whole year, itemized ones when they are chosen', async () => {
  const user = await start();
  // A state tax payment makes an itemized deduction, so that the Schedule A row has something to
  // show.
  await spend(user, {
    merchant_name: 'Oregon Department of Revenue',
    amount: 3000,
    irs_category: 'State and local income tax',
    l2: 'Taxes',
  });
  // The summary holds what has been spent so far, which is the base for both expected rows.
  const { business_deductions, sch_a_deductions } = await user.get<Record<string, number>>(
    `/transaction/schedule_wise_deduction_summary/?year=${YEAR}&deductions=`,
  );
  const result = await user.get<QtcResult>(
    `/tax_engine/calc_income_tax_v3/?year=${YEAR}&qtc_flow_type=REVIEW_EXPENSE&deduction_option=SCHEDULE_A`,
  );
  // Business costs go on through the year and are doubled, 12 months over 6, while the itemized
  // ones are taken as they are. Other rows may stand beside them.
  expect(result.tax_breakdown![0]!.table_data.rows).toEqual(
    expect.arrayContaining([
      // Six months have begun.
      expect.objectContaining({
        detail: 'Business deductions',
        amount: Math.round(business_deductions! * 2),
      }),
      expect.objectContaining({
        detail: 'Itemized deductions',
        amount: Math.round(sch_a_deductions!),
      }),
    ]),
  );
});

test('home office and business miles count for the whole year, but not beside their real costs', async () => {
  // The office is larger than the 300 sq. ft. that count, so the limit is tested along with the
  // rate: 300 * $5 = $1,500.
  const user = await start({
    24: { home_area: 900, office_area: 320 },
    28: { total_miles: 4000, business_miles: 1500 },
  });
  // Deductions from income are in the first table of the breakdown.
  const incomeStep = async (path: string) => (await user.get<QtcResult>(path)).tax_breakdown![0]!;
  const entered = await incomeStep(`${MANUAL}&est_annual_biz_deductions=10000`);
  expect(entered.table_data.rows).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ detail: 'Business deductions', amount: 10_000 }),
      // 300 sq. ft. at most, and 3,000 miles at 72.5 cents.
      expect.objectContaining({ detail: 'Home office', amount: 1500 }),
      expect.objectContaining({ detail: 'Business miles', amount: 2175 }),
    ]),
  );
  // 68,000 - 65,000 - 2,175 are left for it.
  const limited = await incomeStep(`${MANUAL}&est_annual_biz_deductions=65000`);
  expect(limited.table_data.rows).toContainEqual(
    expect.objectContaining({ detail: 'Home office', amount: 825 }),
  );
  // The note has to explain why $825 appears instead of $1,500.
  expect(limited.calculations_steps?.join()).toContain('it cannot bring a loss');
  // Half of the year has passed, so the 1,500 miles driven are doubled before the rate applies:
  // 3,000 * 0.725 = 2,175.
  expect(entered.calculations_steps?.join()).toContain(
    '1,500 business miles by Jun 15 come to 3,000',
  );
  // Rent is a real cost of the home. Once it is among the expenses, the flat rate for the office
  // would count the same space twice.
  await spend(user, {
    merchant_name: 'Northside Apartments',
    amount: 12_000,
    irs_category: 'Rent',
    l2: 'Home',
  });
  // Without a qtc_flow_type the reviewed expenses are used instead of an entered sum.
  const reviewed = await incomeStep(`/tax_engine/calc_income_tax_v3/?year=${YEAR}`);
  const names = reviewed.table_data.rows.map(({ detail }) => detail);
  expect(names).toContain('Business miles');
  expect(names).not.toContain('Home office');
  expect(reviewed.calculations_steps?.join()).toMatch(/home office counts with its share of rent/);
});

test('less than $1,000 a year is not paid in quarters, and several states are refused', async () => {
  // $30,000 less $24,000 leaves $6,000 of profit. That is a tenth of the visitor's $60,000 below,
  // so self-employment tax is about $848, under the limit.
  const user = await start({ 13: 30_000 });
  expect(await user.get<QtcResult>(`${MANUAL}&est_annual_biz_deductions=24000`)).toMatchObject({
    federal_quarterly_tax: 0,
  });
  const travelling = await start({ 10: ['Oregon', 'Utah'] });
  const refused = { status: 400, data: { detail: 'Multiple states is not yet supported.' } };
  // send gives the status along with the body, which a refusal needs; get gives the body alone.
  expect(await travelling.send('GET', MANUAL)).toMatchObject(refused);
  expect(await travelling.send('POST', LAST_YEAR_PATH, LAST_YEAR)).toMatchObject(refused);
});

// A deadline still belongs to its quarter, and the next one begins the day after: April 15 gives
// 1, April 16 gives 2. After the last deadline, January 15 of the next year, the fourth quarter
// stays.
test.each([
  ['2026-04-15', 1],
  ['2026-04-16', 2],
  ['2026-10-01', 4],
  ['2027-01-15', 4],
  ['2027-03-01', 4],
])('on %s quarter %i is paid next', (day, number) => {
  expect(quarterOn(day, YEAR).number).toBe(number);
});

/**
 * Everything the estimate needs is in the request, as there are no saved answers to draw on.
 */
const VISITOR = {
  filing_status: 'Single',
  state: 'Oregon',
  freelance_income: 80_000,
  w2_income: 0,
  annual_expenses: 20_000,
  tax_year: YEAR,
};

test('a visitor without a session gets an estimate, for which an employer has withheld the rest', async () => {
  // call is used without signIn, so the request carries no session.
  const { call } = startBackend({ scenario: 'new-user' });
  const estimate = async (changes = {}) =>
    (
      await call<QtcResult>('POST', '/tax_engine/website/calculate_tax/', {
        ...VISITOR,
        ...changes,
      })
    ).data;
  // Of $60,000 of profit: $8,478 for self-employment, and 12% at most of what is left.
  const self = await estimate();
  expect(self).toMatchObject({ state_abbreviation: 'OR' });
  // Self-employment tax on $60,000 is 60,000 * 0.9235 * 0.153, about $8,478. A quarter of it is
  // the lower bound, and income tax comes on top.
  expect(self.federal_quarterly_tax).toBeGreaterThan(8478 / 4);
  // With wages alone, the withheld tax is taken to cover everything, and nothing is left to pay in
  // quarters.
  const employed = await estimate({ freelance_income: 0, annual_expenses: 0, w2_income: 90_000 });
  expect(employed).toMatchObject({ federal_quarterly_tax: 0, state_quarterly_tax: 0 });
});

test('what to set aside adds up, and shrinks with the deductions', async () => {
  const user = await start();
  const result = await user.get<Reply<'GET /tax_engine/set_aside_result/'>>(
    '/tax_engine/set_aside_result/?variant=ONBOARDING',
  );
  expect(result).toMatchObject({ year: YEAR, month: 6 });
  // The parts must give the total exactly, so rounding them one by one may not leave a dollar
  // over.
  expect(result.breakdown.map(({ amount }) => amount).reduce((a, b) => a + b)).toBe(
    result.total_amount,
  );
  // Strictly between the bounds: the deductions lower the amount but do not use it up.
  expect(result.percent_amount_changed).toBeGreaterThan(0);
  expect(result.percent_amount_changed).toBeLessThan(100);
});

test('every earning state has its own page to pay on', async () => {
  // This replaces the seeded Oregon, and toEqual would fail if its page were still listed.
  const user = await start({ 10: ['Utah', 'New York'] });
  expect(await user.get(`/tax_engine/get_tax_payment_info/?year=${YEAR}`)).toEqual({
    federal_url: 'https://www.irs.gov/payments',
    state_urls: { Utah: 'https://tax.utah.gov', 'New York': 'https://www.tax.ny.gov' },
  });
});
