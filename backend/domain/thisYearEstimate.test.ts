import { estimateFromThisYear, type YearFigures } from './thisYearEstimate';

const FIGURES: YearFigures = {
  year: 2026,
  status: 'single',
  freelanceIncome: 60_000,
  businessDeductions: 10_000,
  wages: 20_000,
  deduction: 16_100,
  isItemized: false,
  state: 'Oregon',
  withheld: { federal: 1800, state: 0 },
  notes: [],
};

test('the estimate is what comes out on paper', () => {
  // Self-employment: 50,000 x 92.35 % x 15.3 % = 7,065, of which 3,533 are deducted.
  // Taxable: 60,000 - 10,000 + 20,000 - 3,533 - 16,100 = 50,367.
  // Income tax: 1,240 + 37,967 x 12 % = 5,796. Left: 5,796 + 7,065 - 1,800 = 11,061.
  // Oregon: 8.75 % of 50,367 = 4,407.
  expect(estimateFromThisYear(FIGURES)).toMatchObject({
    federal_quarterly_tax: 2765,
    state_quarterly_tax: 1102,
  });
});

test('what is withheld beyond a tax lowers no other one', () => {
  const estimate = estimateFromThisYear({ ...FIGURES, withheld: { federal: 50_000, state: 0 } });
  expect(estimate).toMatchObject({ federal_quarterly_tax: 0, state_quarterly_tax: 1102 });
});
