/*
 * Pins down the rules for sums by status, for cutting a year to one month, for the month to start
 * with and for rounded percentages.
 */
import type { TransactionRecord } from '@/contract/records/transactions';
import { getPercentage } from './BusinessDeductionRows';
import { getExpensesOfMonth, summarizeDeductionsByClassification } from './classificationSummary';

/**
 * Tests fill in just the fields they need; the cast keeps the compiler quiet about the rest.
 */
const expense = (fields: Partial<TransactionRecord>) => fields as TransactionRecord;

test('of deductions the deductible part is summed up, of all others the amount', () => {
  const expenses = [
    expense({ id: 1, classification_status: 'PS', current_amount: 20 }),
    expense({ id: 2, classification_status: 'DE', current_amount: 100, tax_deductible_amount: 50 }),
    expense({ id: 3, classification_status: 'DE', current_amount: 100, tax_deductible_amount: 30 }),
    expense({ id: 4, classification_status: 'ND', current_amount: 7 }),
  ];
  // The two DE rows give 50 + 30 = 80, not 200. Expense 4 is turned down by the callback, so ND
  // gets no row at all.
  expect(summarizeDeductionsByClassification(expenses, (id) => id !== 4).summary).toEqual([
    { classification_status: 'PS', count: 1, total: 20 },
    { classification_status: 'DE', count: 2, total: 80 },
  ]);
  expect(summarizeDeductionsByClassification(undefined, () => true).summary).toEqual([]);
});

test('a day stays in its month in every time zone', () => {
  const days = ['2026-01-31', '2026-02-01', '2025-01-15'];
  // The index serves as id: day 2 is a January too, but of 2025, so only id 0 is found.
  const expenses = days.map((txn_date, id) => expense({ id, txn_date }));
  expect(getExpensesOfMonth(expenses, 2026, 0).map(({ id }) => id)).toEqual([0]);
  expect(getExpensesOfMonth(expenses, 2026, 11)).toEqual([]);
});

// The starting month is computed when the module loads, so the clock is set first and the module
// is then required anew in isolation. On 31 May the running month is 4: the start is 3, and August
// (7) of 2026 falls back to 3, while that of 2025 stays 7.
test.each([
  ['2026-01-10', { start: 0, august: 0, augustOfLastYear: 7 }],
  ['2026-05-31', { start: 3, august: 3, augustOfLastYear: 7 }],
  ['2026-08-01', { start: 6, august: 7, augustOfLastYear: 7 }],
])('when the app starts on %s, the months are %j', (now, expected) => {
  jest.useFakeTimers({ now: new Date(`${now}T00:00`) });
  jest.isolateModules(() => {
    const { defaultMonth, pastMonth }: typeof import('./months') = require('./months');
    expect({
      start: defaultMonth,
      august: pastMonth(7, 2026),
      augustOfLastYear: pastMonth(7, 2025),
    }).toEqual(expected);
  });
  jest.useRealTimers();
});

// A third is rounded to 33, half a percent to 1, and a total of 0 gives 0 instead of NaN.
test.each([
  [1, 0.5, 50],
  [200, 1, 1],
  [3, 1, 33],
  [0, 0, 0],
])('of a total of %p, %p is %p percent', (total, amount, share) => {
  expect(getPercentage(total, amount)).toBe(share);
});
