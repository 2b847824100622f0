/*
 * Draws the year-to-date savings as an area graph, with the selected month's total and its change
 * from the month before. Each period is first reduced to income less expenses less tax, and these
 * amounts are then added up in order. The selected index reads the finished totals, so moving the
 * selection adds nothing up again.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FinTrackerDetails } from '@/contract/records/finTracker';
import { GraphCard } from '@/kit/GraphCard';
import { acrossCard } from '@/kit/GraphCard/Card';
import { AreaGraph, getPeriodSeries, PeriodChange } from '@/kit/graphs';
import { useFinancialTrackerGraph } from '@/shared/hooks/useFinancialTrackerGraph';
import { runningSums, savingOf } from '../data/savings';
import { AmountText, PeriodText, savingColor } from './GraphTexts';

const LOG = { shortDesc: 'savingsYTD', screen: 'FinancialTracker' };
const DETAIL =
  'Net savings (year to date) = (All your deposits classified as income till the selected month) - (Expenses till the selected month + estimated tax till the selected month)';

/** What the year has left over by the end of each month. */
export const NetSavingsGraph = ({ data }: { data?: FinTrackerDetails }) => {
  const { processingInfo, selectedValue, setSelectedValue, appYear } = useFinancialTrackerGraph();
  // Each point includes all earlier ones: monthly savings of 100, -30 and 50 become 100, 70 and
  // 120. The sum starts afresh from zero whenever one of the dependencies changes.
  const series = useMemo(
    () => runningSums(getPeriodSeries(data, processingInfo, appYear, savingOf)),
    [data, processingInfo, appYear],
  );
  // For the first month the previous value read below is series[-1], which is undefined, so there
  // is nothing to compare with.
  const saved = series[selectedValue];
  const month = `Till ${processingInfo.dateFormatter({ index: selectedValue, appYear })}`;
  return (
    <GraphCard title="NET SAVINGS - YEAR TO DATE" logEvent={LOG} detail={DETAIL}>
      <PeriodText>{month}</PeriodText>
      <View style={styles.row}>
        <AmountText value={saved} color={savingColor(saved)} />
        <PeriodChange current={saved} previous={series[selectedValue - 1]} period="month" />
      </View>
      <View style={acrossCard}>
        <AreaGraph
          data={series}
          labels={processingInfo.labels}
          value={selectedValue}
          onChange={setSelectedValue}
          logEvent={LOG}
        />
      </View>
    </GraphCard>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
