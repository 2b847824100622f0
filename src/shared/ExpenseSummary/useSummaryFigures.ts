/*
 * Reads the selected year's deductions from the store and cuts them to a month or to the whole
 * year. The rows picked for the period serve both as the list and as the source of its total, so
 * the two agree. Where a list is absent, a shared empty one takes its place, and its sum is 0.
 */
import type { MerchantRow } from '@/contract/records/summaries';
import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';
import { indexById } from '@/services/transactions/selectors';
import type { RootState } from '@/store/rootState';
import type { TaxEngineYearData } from '@/store/slices/taxEngineStaticData';
import { useSelector } from '@/store/useSelector';
import { type DeductionCategoryRow, sumOfRows, withDeductionTypes } from './categoryRows';
import { getExpensesOfMonth, summaryOfYear } from './classificationSummary';

/**
 * One instance of each empty list, so that absent data keeps the same reference from render to
 * render; a literal in the selector would be a new array at each call.
 */
const NO_EXPENSES: readonly TransactionRecord[] = [];
const NO_ROWS: DeductionCategoryRow[] = [];
const NO_MERCHANTS: MerchantRow[] = [];

/** Filing status to the standard deduction in dollars. */
export type StandardDeductions = Record<string, number>;

/**
 * A type guard, so that the filter below also narrows the values to numbers for the compiler.
 */
const isAmount = (entry: [string, unknown]): entry is [string, number] =>
  typeof entry[1] === 'number';

/**
 * Entries that are not numbers are dropped: { a: 100, b: 'x' } becomes { a: 100 }. The check for
 * null is needed because its typeof is 'object' too.
 */
const standardDeductionsOf = oncePer(
  ({ std_deductions }: TaxEngineYearData): StandardDeductions | undefined =>
    typeof std_deductions === 'object' && std_deductions !== null
      ? Object.fromEntries(Object.entries(std_deductions).filter(isAmount))
      : undefined,
);

/** The totals belong to the year selected when they were asked for, which may be another one by now. */
const selectTotals = ({ txnsTotalSummary, appYear }: RootState) => {
  const [totals] = txnsTotalSummary.data;
  // Totals that carry no year are taken for the selected one. Those of 2024 are held back while
  // 2025 is selected, and the merchants are then an empty list.
  return totals?.year === undefined || totals.year === appYear ? totals : undefined;
};

type Period = {
  isMonthlyView: boolean;
  selectedMonth: number;
  /** Whether the sums by status follow the month too. */
  isFiltered: boolean;
};

/** What the store knows of the selected year's deductions, cut to the period. */
export const useSummaryFigures = ({ isMonthlyView, selectedMonth, isFiltered }: Period) => {
  const appYear = useSelector((state) => state.appYear);
  const itemized = useSelector((state) => state.transactionsData.itemizedData[state.appYear]);
  const expenses = useSelector(
    (state) => state.transactionsData.allYearsExpenses[state.appYear] ?? NO_EXPENSES,
  );
  const totals = useSelector(selectTotals);
  const staticData = useSelector((state) => state.taxEngineStaticData[state.appYear]);

  const summaryItemizedData = withDeductionTypes(itemized);
  // Months count from 0, so a selectedMonth of 2 picks the third list, that of March.
  const categoryWiseTxnData =
    (isMonthlyView
      ? summaryItemizedData.sch_c_category_wise_data_monthly[selectedMonth]
      : summaryItemizedData.sch_c_category_wise_data) ?? NO_ROWS;
  const merchantDeduction =
    (isMonthlyView
      ? totals?.merchant_breakdown_monthly?.[selectedMonth]
      : totals?.merchant_breakdown) ?? NO_MERCHANTS;

  // Sums by status follow the month only if both flags are set; a monthly view without filters
  // still gets those of the whole year.
  const isByMonth = isMonthlyView && isFiltered;
  // expenseMap covers the whole year even in a monthly view. stdDeduction stays undefined as long
  // as the store holds no static data for the year.
  return {
    appYear,
    summaryItemizedData,
    categoryWiseTxnData,
    totalBusinessDeduction: sumOfRows(categoryWiseTxnData),
    merchantDeduction,
    /** Of the month before; nothing in January. */
    businessDeductionBefore: sumOfRows(
      summaryItemizedData.sch_c_category_wise_data_monthly[selectedMonth - 1] ?? NO_ROWS,
    ),
    summaryByClassification: summaryOfYear(
      isByMonth ? getExpensesOfMonth(expenses, appYear, selectedMonth) : expenses,
    ),
    expenseMap: indexById(expenses),
    stdDeduction: staticData && standardDeductionsOf(staticData),
  };
};
