/*
 * Draws what was left over in each month or quarter as bars, with the amount of the selected
 * period above them. Unlike the year-to-date card it adds nothing up: each bar stands for its own
 * period. The card's menu and the bars both write back to the graph hook, whose new values lead to
 * the next drawing.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import type { FinTrackerDetails } from '@/contract/records/finTracker';
import { GraphCard } from '@/kit/GraphCard';
import { acrossCard } from '@/kit/GraphCard/Card';
import { BarGraph, getPeriodSeries } from '@/kit/graphs';
import { useFinancialTrackerGraph } from '@/shared/hooks/useFinancialTrackerGraph';
import { savingOf } from '../data/savings';
import { AmountText, PeriodText, savingColor } from './GraphTexts';

const LOG = { shortDesc: 'savings', screen: 'FinancialTracker' };
const DETAIL =
  'Monthly or QTLY savings = (All your deposits classified as income for each month/qtr) - (Expenses for each month or quarter + Estimated tax for each month or quarter)';

/** What each period left over. */
export const SavingGraph = ({ data }: { data?: FinTrackerDetails }) => {
  const graph = useFinancialTrackerGraph();
  const { processingInfo, selectedValue, appYear } = graph;
  // The callback works on one period at a time: 4000 of income, 3000 of expenses and 400.2 of tax
  // give 599.8.
  const series = useMemo(
    () => getPeriodSeries(data, processingInfo, appYear, savingOf),
    [data, processingInfo, appYear],
  );
  // Undefined for a period without an amount; a saving of exactly 0 gets the loss colour.
  const saving = series[selectedValue];
  return (
    <GraphCard
      title="MONTHLY OR QTLY SAVINGS"
      value={graph.menuValue}
      onChange={graph.onMenuChange}
      logEvent={LOG}
      detail={DETAIL}
    >
      <PeriodText>{processingInfo.dateFormatter({ index: selectedValue, appYear })}</PeriodText>
      <AmountText value={saving} color={savingColor(saving)} />
      <View style={acrossCard}>
        <BarGraph
          data={series}
          labels={processingInfo.labels}
          value={selectedValue}
          onChange={graph.setSelectedValue}
          logEvent={LOG}
        />
      </View>
    </GraphCard>
  );
};
