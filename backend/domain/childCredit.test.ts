import { childCreditOf } from './childCredit';

// The tax is 5,000 unless the earnings are low enough for none.
test.each([
  // A begun $1,000 counts whole; only couples who file together have the higher limit.
  [2024, 'single', [2, 0], 200_000, [4000, 0]],
  [2025, 'single', [2, 0], 200_001, [4350, 0]],
  [2025, 'head_of_household', [1, 1], 260_000, [0, 0]],
  [2026, 'qualifying_widower', [1, 0], 210_000, [1700, 0]],
  [2026, 'married_filing_jointly', [1, 1], 400_000, [2700, 0]],
  [2026, 'married_filing_jointly', [2, 0], 410_500, [3850, 0]],
  // 15 % of what exceeds 2,500, and 1,700 a child at most; nothing for others.
  [2025, 'single', [2, 0], 12_500, [0, 1500]],
  [2025, 'single', [1, 1], 14_500, [0, 1700]],
  [2025, 'single', [0, 2], 14_500, [0, 0]],
  [2025, 'single', [3, 0], 2000, [0, 0]],
] as const)(
  'in %i, %s people with %j children and others get for an income of %i %j',
  (year, status, [children, others], income, expected) => {
    const { childCredit, childRefund } = childCreditOf(
      { year, status, dependents: { children, others } },
      { adjustedIncome: income, tax: income < 15_000 ? 0 : 5000, earned: income },
    );
    expect([childCredit, childRefund]).toEqual(expected);
  },
);
