import type { FinTrackerDetails, FinTrackerPeriod } from '@/contract/records/finTracker';

/** What a backend leaves out of its answer, or gives as null. */
type Sparse<T> = { [Key in keyof T]?: T[Key] | null };

const PERIOD: FinTrackerPeriod = { income_amount: 0, expense_amount: 0, total_tax: 0 };
const YEAR: FinTrackerDetails['ytd'] = {
  ...PERIOD,
  deductions: 0,
  federal_income_tax: 0,
  se_tax: 0,
  state_tax: 0,
};

const over = <T extends object>(nothing: T, amounts?: Sparse<T> | null): T => ({
  ...nothing,
  ...Object.fromEntries(Object.entries(amounts ?? {}).filter(([, amount]) => amount != null)),
});

const periods = (list?: readonly Sparse<FinTrackerPeriod>[] | null) =>
  (list ?? []).map((period) => over(PERIOD, period));

/** An amount that is missing is an amount of nothing. */
export const withAllAmounts = (details: Sparse<FinTrackerDetails>): FinTrackerDetails => ({
  state_tax_case: details.state_tax_case ?? '',
  ytd: over(YEAR, details.ytd),
  monthly: periods(details.monthly),
  quarterly: periods(details.quarterly),
  irs_quarterly: periods(details.irs_quarterly),
});
