import { federalIncomeTax, selfEmploymentTax, stateTaxLimit, taxesOf } from './incomeTax';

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
    additionalMedicare: 0,
    studentLoan: 0,
    adjustedIncome: 46_467,
    // 20 % of 46,467 - 16,100, which is less than that of the profit.
    businessIncome: 6073,
    taxable: 24_294,
    taxableByState: 30_367,
    // 1,240 + 11,894 x 12 %
    income: 2667,
    childCredit: 0,
    childRefund: 0,
    // 8.75 %
    state: 2657,
  });
  expect(taxesOf({ ...oregonian, state: 'Texas' }).state).toBe(0);
  expect(taxesOf({ ...oregonian, profit: 10_000 })).toMatchObject({ taxable: 0, income: 0 });
  // From 2026 on, the deduction for business income is never less than $400.
  const small = { ...oregonian, profit: 18_500 };
  expect(taxesOf(small)).toMatchObject({ taxableByState: 1093, businessIncome: 400 });
  expect(taxesOf({ ...small, year: 2025 }).businessIncome).toBe(219);
});

test.each([
  ['single', 2025, 197_300, 247_300],
  ['single', 2026, 201_750, 276_750],
  ['married_filing_separately', 2026, 201_775, 276_775],
  ['qualifying_widower', 2026, 201_750, 276_750],
  ['married_filing_jointly', 2024, 383_900, 483_900],
  ['married_filing_jointly', 2026, 403_500, 553_500],
] as const)(
  'of the business income of %s people in %i, less counts above %i, and next to nothing at %i',
  (status, year, start, end) => {
    const taxed = (taxable: number) => {
      const one = { year, status, profit: 20_000, state: '', deduction: 0 };
      const otherIncome = taxable - taxesOf(one).adjustedIncome;
      return taxesOf({ ...one, otherIncome });
    };
    // 20 % of 20,000 - 1,413
    expect(taxed(start)).toMatchObject({ taxableByState: start, businessIncome: 3717 });
    expect(taxed((start + end) / 2).businessIncome).toBe(1859);
    expect(taxed(end).businessIncome).toBe(year < 2026 ? 0 : 400);
  },
);

test.each([
  [2024, 'single', 900_000, 10_000],
  [2025, 'single', 500_000, 40_000],
  [2026, 'married_filing_jointly', 505_000, 40_400],
  [2026, 'married_filing_jointly', 535_000, 31_400],
  [2026, 'single', 900_000, 10_000],
  [2026, 'married_filing_separately', 252_500, 20_200],
  [2026, 'married_filing_separately', 900_000, 5000],
] as const)(
  'in %i, %s people with an income of %i deduct state taxes up to %i',
  (year, status, income, limit) => {
    expect(stateTaxLimit(year, status, income)).toBe(limit);
  },
);

test.each([
  [2025, 'single', 85_000, 2500],
  [2025, 'single', 91_000, 1500],
  [2025, 'qualifying_widower', 100_000, 0],
  [2024, 'married_filing_jointly', 180_000, 1250],
  [2026, 'married_filing_jointly', 175_000, 2500],
  [2026, 'married_filing_separately', 40_000, 0],
] as const)(
  'in %i, %s people with an income of %i deduct %i of $3,000 for student loans',
  (year, status, wages, deducted) => {
    const one = { year, status, profit: 0, wages, deduction: 0, state: '' };
    const { studentLoan, adjustedIncome } = taxesOf({ ...one, studentLoanInterest: 3000 });
    expect([studentLoan, adjustedIncome]).toEqual([deducted, wages - deducted]);
  },
);
