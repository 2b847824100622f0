import { federalIncomeTax, selfEmploymentTax, taxesOf } from './incomeTax';

// The taxes at the start of each status's top bracket, as the IRS prints them in its rate schedules.
test.each([
  [2024, 'single', 609_350, 183_647],
  [2024, 'married_filing_jointly', 731_200, 196_670],
  [2025, 'single', 626_350, 188_770],
  [2025, 'married_filing_jointly', 751_600, 202_155],
  [2025, 'married_filing_separately', 375_800, 101_077],
  [2025, 'head_of_household', 626_350, 187_032],
  [2026, 'single', 640_600, 192_979],
  [2026, 'married_filing_jointly', 768_700, 206_584],
  [2026, 'married_filing_separately', 384_350, 103_292],
  [2026, 'head_of_household', 640_600, 191_171],
] as const)('the top bracket of %i begins for %s at %i', (year, status, start, tax) => {
  expect(federalIncomeTax(year, status, start)).toBe(tax);
  expect(federalIncomeTax(year, status, start + 1000)).toBe(tax + 370);
});

test('self-employment tax starts at $400 and ends its larger part at the wage base', () => {
  expect(selfEmploymentTax(2026, 433)).toBe(0);
  expect(selfEmploymentTax(2026, 434)).toBe(61);
  expect(selfEmploymentTax(2026, -5000)).toBe(0);
  // 92,350 x 15.3 %
  expect(selfEmploymentTax(2026, 100_000)).toBe(14_130);
  // 184,500 x 12.4 % + 277,050 x 2.9 %
  expect(selfEmploymentTax(2026, 300_000)).toBe(30_912);
  // Of the wage base, wages leave 4,500.
  expect(selfEmploymentTax(2026, 100_000, 180_000)).toBe(3236);
});

test('a freelancer in Oregon, worked out by hand', () => {
  const oregonian = {
    year: 2026,
    status: 'single',
    profit: 50_000,
    deduction: 16_100,
    state: 'Oregon',
  } as const;
  expect(taxesOf(oregonian)).toEqual({
    selfEmployment: 7065,
    halfOfSelfEmployment: 3533,
    // 50,000 - 3,533 - 16,100
    taxable: 30_367,
    // 1,240 + 17,967 x 12 %
    income: 3396,
    // 8.75 %
    state: 2657,
  });
  expect(taxesOf({ ...oregonian, state: 'Texas' }).state).toBe(0);
  expect(taxesOf({ ...oregonian, profit: 10_000 })).toMatchObject({ taxable: 0, income: 0 });
});
