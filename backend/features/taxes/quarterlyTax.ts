/*
 * Answers requests about quarterly tax by handing cleaned input to the estimators of the domain
 * and adding pictures and payment links to what they return. The visitors' route takes all its
 * figures from the request body, while the signed-in routes also read what is stored for the user.
 * The two estimates for a user work with one state at most, and the answer is a 400 when there are
 * several. The year is settled first in both, since the states and the paid quarters are looked up
 * by it.
 */
import type { QtcResult } from '../../../src/contract/records/quarterlyTax';
import { readBody } from '../../contract';
import { toFilingStatus } from '../../domain/filingStatus';
import { taxesOf } from '../../domain/incomeTax';
import { estimateFromLastYear } from '../../domain/lastYearEstimate';
import type { QuarterlyEstimate } from '../../domain/quarterlySteps';
import { setAsideOf } from '../../domain/setAside';
import { FEDERAL_PAYMENT_URL, findState } from '../../domain/states';
import { standardDeductions } from '../../domain/taxYear';
import { estimateFromThisYear } from '../../domain/thisYearEstimate';
import { toDay } from '../../domain/transactions';
import type { User } from '../../domain/types';
import { yearFiguresOf } from '../../domain/yearFigures';
import { amountOf, paidQuartersOf, statesOf } from '../../domain/yearIncome';
import type { Feature } from '../../feature';
import { iconUrl, text, yearOf } from '../../http';

const SEVERAL_STATES = { detail: 'Multiple states is not yet supported.' };

/**
 * Taken from what iconUrl asks for, so the helpers below accept the context of open and signed-in
 * routes alike.
 */
type Context = Parameters<typeof iconUrl>[0];

/**
 * An unknown or empty state gives empty letters rather than an error. The two pictures are the
 * same for every state.
 */
const picturesOf = (c: Context, state: string) => ({
  state_abbreviation: findState(state)?.letters ?? '',
  usa_illustration: iconUrl(c)('landmark'),
  state_illustration: iconUrl(c)('map-pinned'),
});

/** For visitors, of whom nothing is known but what they send. */
export const publicTaxRoutes: NonNullable<Feature['openRoutes']> = (router, { now }) => {
  router.post('/tax_engine/website/calculate_tax/', async (c) => {
    const body = await readBody(c);
    const year = yearOf(body.tax_year, now());
    const status = toFilingStatus(body.filing_status);
    const state = text(body.state);
    const wages = amountOf(body.w2_income);
    // Shared by both calculations below, so that the tax on the wages and the estimate rest on the
    // same year, status, state and deduction.
    const figures = { year, status, state, wages, deduction: standardDeductions(year)[status] };
    // With a profit of 0 this is the tax on the wages alone, which the estimate then takes as
    // already withheld.
    const ofWages = taxesOf({ ...figures, profit: 0 });
    const { federal_quarterly_tax, state_quarterly_tax } = estimateFromThisYear({
      ...figures,
      freelanceIncome: amountOf(body.freelance_income),
      business: { deductions: amountOf(body.annual_expenses), homeOffice: 0, miles: 0, notes: [] },
      isItemized: false,
      // Employers withhold what the wages alone would cost.
      withheld: { federal: ofWages.income, state: ofWages.state },
      notes: [],
    });
    return c.json({ federal_quarterly_tax, state_quarterly_tax, ...picturesOf(c, state) });
  });
};

export const quarterlyTaxRoutes: NonNullable<Feature['routes']> = (router, { now }) => {
  // Without a known state the payment address is undefined, and JSON leaves the field out, whereas
  // the letters stay as an empty string.
  const describe = (c: Context, state: string, estimate: QuarterlyEstimate): QtcResult => ({
    ...estimate,
    ...picturesOf(c, state),
    federal_tax_payment_url: FEDERAL_PAYMENT_URL,
    state_tax_payment_url: findState(state)?.paymentUrl,
  });

  // The year is the one being paid for, which is not always the year whose taxes were sent.
  const paymentsOf = (user: User, year: number, state: string) => ({
    day: toDay(now()),
    paid: paidQuartersOf(user, year, state),
  });

  router.post('/tax_engine/calc_qt_using_prev_year_tax/', async (c) => {
    const body = await readBody(c);
    const user = c.get('user');
    // With a prev_year of 2025 the amounts sent are those of 2025, while the states and the paid
    // quarters are read for 2026.
    const year = yearOf(body.prev_year, now());
    // The payments go to where somebody earns now.
    const [state = '', ...others] = statesOf(user, year + 1);
    // No state at all passes as an empty string; a second one stops here, before anything is
    // estimated.
    if (others.length > 0) return c.json(SEVERAL_STATES, 400);
    const taxes = {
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
    };
    const estimate = estimateFromLastYear(taxes, paymentsOf(user, year + 1, state));
    return c.json(describe(c, state, estimate));
  });

  router.get('/tax_engine/calc_income_tax_v3/', (c) => {
    const user = c.get('user');
    const year = yearOf(c.req.query('year'), now());
    const [state = '', ...others] = statesOf(user, year);
    if (others.length > 0) return c.json(SEVERAL_STATES, 400);
    // Decides which of two inputs counts: an amount the user typed in, or the name of a deduction
    // method. The other is left undefined.
    const isManual = c.req.query('qtc_flow_type') === 'MANUAL_DEDUCTION';
    const figures = yearFiguresOf(user, year, toDay(now()), {
      state,
      method: isManual ? undefined : c.req.query('deduction_option'),
      entered: isManual ? amountOf(c.req.query('est_annual_biz_deductions')) : undefined,
    });
    const estimate = estimateFromThisYear(figures, paymentsOf(user, year, state));
    return c.json(describe(c, state, estimate));
  });
  router.get('/tax_engine/set_aside_result/', (c) => c.json(setAsideOf(c.get('user'), now())));

  router.get('/tax_engine/get_tax_payment_info/', (c) => {
    const states = statesOf(c.get('user'), yearOf(c.req.query('year'), now()));
    // Several states are fine here, as nothing is calculated. Each name becomes a key of the
    // answer, with an empty string where no payment page is known.
    const pages = states.map((name) => [name, findState(name)?.paymentUrl ?? '']);
    return c.json({ federal_url: FEDERAL_PAYMENT_URL, state_urls: Object.fromEntries(pages) });
  });
};
