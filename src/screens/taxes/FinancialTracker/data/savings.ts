import type { FinTrackerPeriod } from '@/contract/records/finTracker';
import type { GraphValue } from '@/kit/graphs';

const inCents = (dollars: number) => Math.round(dollars * 100) / 100;

export const savingOf = ({ income_amount, expense_amount, total_tax }: FinTrackerPeriod) =>
  inCents(income_amount - expense_amount - total_tax);

/** What has come together by the end of each period; periods to come stay empty. */
export const runningSums = (values: readonly GraphValue[]): GraphValue[] => {
  let sum = 0;
  return values.map((value) => {
    if (value === undefined) return undefined;
    sum = inCents(sum + value);
    return sum;
  });
};
