/*
 * Checks the estimate from this year's figures against sums worked out by hand. The tests start
 * from the same `FIGURES` and override single fields in a copy, so each difference in the result
 * comes from that field.
 */
import { estimateFromThisYear } from './thisYearEstimate';
import type { YearFigures } from './yearFigures';

const FIGURES: YearFigures = {
  year: 2026,
  status: 'single',
  freelanceIncome: 60_000,
  business: { deductions: 10_000, homeOffice: 0, miles: 0, notes: [] },
  wages: 20_000,
  deduction: 16_100,
  isItemized: false,
  state: 'Oregon',
  withheld: { federal: 1800, state: 0 },
  notes: [],
};

/**
 * Joins the steps of all parts into one string, so a test can look for a piece of a sentence
 * without knowing which step holds it.
 */
const notesOf = (figures: YearFigures) =>
  estimateFromThisYear(figures)
    .tax_breakdown?.flatMap(({ calculations_steps }) => calculations_steps)
    .join(' ');

// The expected values are a quarter of the yearly sums, rounded: 9,946 / 4 = 2,486.5 gives 2,487,
// and 4,407 / 4 = 1,101.75 gives 1,102.
test('the estimate is what comes out on paper', () => {
  // Self-employment: 50,000 x 92.35 % x 15.3 % = 7,065, of which 3,533 are deducted.
  // Taxable: 60,000 - 10,000 + 20,000 - 3,533 - 16,100 = 50,367, less 20 % of 46,467 = 41,074.
  // Income tax: 1,240 + 28,674 x 12 % = 4,681. Left: 4,681 + 7,065 - 1,800 = 9,946.
  // Oregon: 8.75 % of 50,367 = 4,407.
  expect(estimateFromThisYear(FIGURES)).toMatchObject({
    federal_quarterly_tax: 2487,
    state_quarterly_tax: 1102,
  });
});

test('what is withheld beyond a tax lowers no other one', () => {
  // Far more than the 4,681 + 7,065 = 11,746 owed. The federal part stops at 0, and the state
  // still gets its full 1,102.
  const estimate = estimateFromThisYear({ ...FIGURES, withheld: { federal: 50_000, state: 0 } });
  expect(estimate).toMatchObject({ federal_quarterly_tax: 0, state_quarterly_tax: 1102 });
});

test('the notes name whose wages are assumed, and why less business income is deducted', () => {
  expect(notesOf(FIGURES)).not.toContain('spouse');
  expect(notesOf({ ...FIGURES, status: 'married_filing_jointly' })).toContain(
    'Your W-2 income counts as your spouse’s',
  );
  expect(notesOf(FIGURES)).toContain('20% of your profit');
  expect(notesOf(FIGURES)).not.toContain('shrinks');
  // Even after 3,533 and 16,100 are deducted, 50,000 + 250,000 leaves 280,367, which is beyond the
  // range named in the note. The 50,367 of the plain figures stays below it.
  expect(notesOf({ ...FIGURES, wages: 250_000 })).toContain(
    'Above a taxable income of $201,750, the deduction for qualified business income shrinks, down to $400 at $276,750',
  );
});
