/*
 * Shows the graph cards with fixed figures, so no account or request is needed. Twelve months of
 * income and expenses are summed into calendar quarters and tax quarters at load time. Savings
 * asks useFinancialTrackerGraph which period and bar are chosen, and turns those figures into one
 * series for its graph and its amount. The section draws Savings twice, the second time inside a
 * loading ShimmerProvider, around a paired graph and an empty one.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { FinTrackerDetails, FinTrackerPeriod } from '@/contract/records/finTracker';
import { GraphCard } from '@/kit/GraphCard';
import { acrossCard } from '@/kit/GraphCard/Card';
import { BarGraph, type GraphValue, GroupBarGraph, getPeriodSeries } from '@/kit/graphs';
import { ShimmerProvider } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useFinancialTrackerGraph } from '@/shared/hooks/useFinancialTrackerGraph';

export const title = 'Graphs';

/**
 * Paired with EXPENSES by index, so both need twelve entries; a missing expense would turn the
 * sums into NaN. The zero in April makes that month's savings negative: 0 - 1500 - 0 = -1500.
 */
const INCOMES = [4200, 3900, 5100, 0, 7300, 6150, 2400, 8800, 4700, 5200, 9100, 3300];
const EXPENSES = [1800, 2100, 900, 1500, 2600, 1200, 3900, 2000, 1700, 800, 3100, 2200];

const months = INCOMES.map((income_amount, index) => ({
  income_amount,
  expense_amount: EXPENSES[index],
  total_tax: income_amount / 5,
}));
/**
 * Adds up field by field; an empty list gives zeros, since each reduce starts at 0.
 */
const sum = (periods: FinTrackerPeriod[]): FinTrackerPeriod => ({
  income_amount: periods.reduce((total, of) => total + of.income_amount, 0),
  expense_amount: periods.reduce((total, of) => total + of.expense_amount, 0),
  total_tax: periods.reduce((total, of) => total + of.total_tax, 0),
});
/**
 * Slices exclude their end. The first calendar quarter has an income of 4200 + 3900 + 5100 =
 * 13200. The tax quarters are uneven, 3, 2, 3 and 4 months long, so the second is slice(3, 5) with
 * 0 + 7300 = 7300.
 */
const details = {
  monthly: months,
  quarterly: [0, 3, 6, 9].map((first) => sum(months.slice(first, first + 3))),
  irs_quarterly: [0, 3, 5, 8].map((first, index) => sum(months.slice(first, [3, 5, 8, 12][index]))),
} as FinTrackerDetails;

const LOG = { shortDesc: 'gallery' };

const Savings = () => {
  const graph = useFinancialTrackerGraph();
  const { processingInfo, selectedValue, appYear } = graph;
  // Income less expenses less tax: for January 4200 - 1800 - 840 = 1560. The figures are a module
  // constant, so only the period and the year can change the series.
  const data = useMemo(
    () =>
      getPeriodSeries(
        details,
        processingInfo,
        appYear,
        (of) => of.income_amount - of.expense_amount - of.total_tax,
      ),
    [processingInfo, appYear],
  );
  // Undefined when the series has no value at the chosen index. That is shown as a dash, while a
  // real 0 is formatted as money.
  const saved = data[selectedValue];
  return (
    <GraphCard
      title="Savings"
      value={graph.menuValue}
      onChange={graph.onMenuChange}
      detail="What came in, less what was spent and what is owed in taxes."
      logEvent={LOG}
    >
      <Text type="S" fontWeight="SemiBold" placeHolderWidth={91}>
        {processingInfo.dateFormatter({ index: selectedValue, appYear })}
      </Text>
      <Text type="L" fontWeight="ExtraBold" placeHolderWidth={87}>
        {saved === undefined ? '-' : CurrencyNumberFormatNoDec(saved)}
      </Text>
      <View style={acrossCard}>
        <BarGraph
          data={data}
          labels={processingInfo.labels}
          value={selectedValue}
          onChange={graph.setSelectedValue}
          logEvent={LOG}
        />
      </View>
    </GraphCard>
  );
};

const QUARTERS = ['Q1', 'Q2', 'Q3', 'Q4'];
/**
 * The first two quarters repeat the sums of the months above, 13200 and 13450 against 4800 and
 * 5300. The last is undefined in both series, which is not the same as the zero income in Q3.
 */
const PAIRS = [
  { name: 'Income', data: [13200, 13450, 0, undefined], svg: { fill: themeColor.incomeViolet } },
  { name: 'Expenses', data: [4800, 5300, 1200, undefined], svg: { fill: themeColor.profit } },
];
const NOTHING: GraphValue[] = [0, 0, undefined, undefined];

export default function Graphs() {
  const [selected, setSelected] = useState(1);
  return (
    <View style={{ gap: 24 }}>
      <Savings />
      <GraphCard title="Two for each quarter" detail="Income beside expenses.">
        <View style={acrossCard}>
          <GroupBarGraph data={PAIRS} labels={QUARTERS} value={selected} onChange={setSelected} />
        </View>
      </GraphCard>
      <GraphCard title="Nothing yet" detail="No income, no expenses.">
        <BarGraph data={NOTHING} labels={QUARTERS} />
      </GraphCard>
      <ShimmerProvider isLoading>
        <Savings />
      </ShimmerProvider>
    </View>
  );
}
