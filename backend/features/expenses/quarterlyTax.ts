import type { QtcResult } from '../../../src/contract/records/quarterlyTax';
import { readBody } from '../../contract';
import { filingStatusOf, toFilingStatus } from '../../domain/filingStatus';
import { estimateFromLastYear } from '../../domain/lastYearEstimate';
import { dollars, type QuarterlyEstimate, quarterOn } from '../../domain/quarterlySteps';
import { FEDERAL_PAYMENT_URL, findState } from '../../domain/states';
import { standardDeductionOf } from '../../domain/taxYear';
import { estimateFromThisYear } from '../../domain/thisYearEstimate';
import { monthOfDay, toDay, yearOfDay } from '../../domain/transactions';
import type { User } from '../../domain/types';
import type { Feature } from '../../feature';
import { iconUrl, yearOf } from '../../http';
import { deductionSummary } from './summaries';

const EARNING_STATES = 10;
const INCOME_SOURCES = 11;
const FREELANCE_INCOME = 13;
const WORK_TYPE = 21;
const W2_INCOME = 44;
const FEDERAL_WITHHELD = 64;
const STATE_WITHHELD = 65;
const OTHER_INCOME = {
  'Capital gains': 45,
  'Income from interest': 46,
  'Income from dividends': 47,
  'Government benefits': 48,
  'Income from other sources': 41,
};

const amountOf = (value: unknown) => Math.max(Number(value) || 0, 0);
const listOf = (answer: unknown): unknown[] => (Array.isArray(answer) ? answer : []);
const statesOf = (user: User, year: number) =>
  listOf(user.taxAnswers[year]?.[EARNING_STATES]).map(String);

/** Answers to questions that are no longer asked stay stored, and do not count. */
const incomeOf = (user: User, year: number, state: string) => {
  const answers = user.taxAnswers[year] ?? {};
  const sources = listOf(answers[INCOME_SOURCES]);
  const isOwnBoss = listOf(answers[WORK_TYPE]).some((type) => type !== 'Salaried employee');
  const isEmployed = sources.includes('W2 income');
  const withheld = answers[STATE_WITHHELD] as Record<string, unknown> | undefined;
  const ofYear = (monthly: unknown) => (isEmployed ? amountOf(monthly) * 12 : 0);
  return {
    freelanceIncome:
      isOwnBoss || sources.includes('Freelancing') ? amountOf(answers[FREELANCE_INCOME]) : 0,
    wages: isEmployed ? amountOf(answers[W2_INCOME]) : 0,
    otherIncome: Object.entries(OTHER_INCOME)
      .filter(([source]) => sources.includes(source))
      .reduce((total, [, question]) => total + amountOf(answers[question]), 0),
    withheld: { federal: ofYear(answers[FEDERAL_WITHHELD]), state: ofYear(withheld?.[state]) },
  };
};

const SHORTEST = 3;

/** What the whole year's deductions come to, if they go on as they began. */
const annualized = (soFar: number, year: number, day: string) => {
  const begun = yearOfDay(day) > year ? 12 : Math.max(monthOfDay(day) + 1, SHORTEST);
  const businessDeductions = Math.round((soFar / begun) * 12);
  const notes =
    begun < 12 && soFar > 0
      ? [
          `Your business deductions of ${dollars(soFar)} so far count as those of ${begun} months, and so come to ${dollars(businessDeductions)} a year.`,
        ]
      : [];
  return { businessDeductions, notes };
};

const SEVERAL_STATES = { detail: 'Multiple states is not yet supported.' };

export const quarterlyTaxRoutes: NonNullable<Feature['routes']> = (router, { now }) => {
  const describe = (
    c: Parameters<typeof iconUrl>[0],
    [year, state]: [number, string],
    estimate: QuarterlyEstimate,
  ): QtcResult => ({
    ...estimate,
    state_abbreviation: findState(state)?.letters ?? '',
    federal_tax_payment_url: FEDERAL_PAYMENT_URL,
    state_tax_payment_url: findState(state)?.paymentUrl,
    usa_illustration: iconUrl(c)('landmark'),
    state_illustration: iconUrl(c)('map-pinned'),
    quarter_info: quarterOn(toDay(now()), year),
  });

  router.post('/tax_engine/calc_qt_using_prev_year_tax/', async (c) => {
    const body = await readBody(c);
    const year = yearOf(body.prev_year, now());
    const [state = '', ...others] = statesOf(c.get('user'), year);
    if (others.length > 0) return c.json(SEVERAL_STATES, 400);
    const estimate = estimateFromLastYear({
      year,
      own: {
        federal: amountOf(body.prev_year_federal_tax),
        state: amountOf(body.prev_year_state_tax),
      },
      spouse: {
        federal: amountOf(body.prev_year_spouse_federal_tax),
        state: amountOf(body.prev_year_spouse_state_tax),
      },
      isHighIncome: body.annual_gross_income_bracket === true,
    });
    return c.json(describe(c, [year + 1, state], estimate));
  });

  router.get('/tax_engine/calc_income_tax_v3/', (c) => {
    const user = c.get('user');
    const year = yearOf(c.req.query('year'), now());
    const [state = '', ...others] = statesOf(user, year);
    if (others.length > 0) return c.json(SEVERAL_STATES, 400);
    const standard = standardDeductionOf(user, year);
    const summary = deductionSummary(user, year, standard, iconUrl(c));
    const isManual = c.req.query('qtc_flow_type') === 'MANUAL_DEDUCTION';
    const isItemized = !isManual && c.req.query('deduction_option') === 'SCHEDULE_A';
    const business = isManual
      ? { businessDeductions: amountOf(c.req.query('est_annual_biz_deductions')), notes: [] }
      : annualized(summary.business_deductions, year, toDay(now()));
    const gifts = isItemized ? 0 : summary.charity_cap;
    const estimate = estimateFromThisYear({
      ...incomeOf(user, year, state),
      businessDeductions: business.businessDeductions,
      notes: [
        ...business.notes,
        ...(gifts > 0 ? [`The standard deduction includes ${dollars(gifts)} of gifts.`] : []),
      ],
      year,
      state,
      status: toFilingStatus(filingStatusOf(user, year)),
      isItemized,
      deduction: isItemized ? summary.sch_a_deductions : summary.standard_deductions + gifts,
    });
    return c.json(describe(c, [year, state], estimate));
  });
};
