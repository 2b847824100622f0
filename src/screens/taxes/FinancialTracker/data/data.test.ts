/*
 * Checks the two pure calculations behind the tracker, without a screen or store: when a decision
 * counts as stale, and how savings are rounded and summed.
 */
import { isOutOfDate } from './outdated';
import { runningSums, savingOf } from './savings';

/**
 * Months count from zero, so this is 15 June: 16 May at 10:00 lies exactly 30 days back, 15 May at
 * 10:00 lies 31.
 */
const NOW = new Date(2026, 5, 15, 10);

test.each([
  ['2026-05-16T10:00:00', false],
  ['2026-05-15T10:00:01', false],
  ['2026-05-15T10:00:00', true],
  ['2026-05-15', true],
  ['soon', false],
  ['', false],
  [undefined, false],
])('decisions of %s are out of date: %s', (changedAt, expected) => {
  expect(isOutOfDate(changedAt, NOW)).toBe(expected);
});

test('savings add up to the cent, and months to come stay empty', () => {
  const month = (income_amount: number, expense_amount: number, total_tax: number) =>
    savingOf({ income_amount, expense_amount, total_tax });
  const savings = [month(0.3, 0.1, 0.1), month(4000, 3000, 400.2), month(10, 1000, 0)];
  expect(savings).toEqual([0.1, 599.8, -990]);
  expect(runningSums([...savings, undefined])).toEqual([0.1, 599.9, -390.1, undefined]);
});
