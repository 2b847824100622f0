/*
 * Draws a card that sets the income of the selected period against its expenses, as two amounts
 * and as grouped bars. The graph hook supplies the period setting, the year and the selected
 * index; the tracker data becomes two series over those periods. The same index picks the amounts
 * and is handed to the bars, so choosing a bar changes the texts above it too.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FinTrackerDetails, FinTrackerPeriod } from '@/contract/records/finTracker';
import { GraphCard } from '@/kit/GraphCard';
import { acrossCard } from '@/kit/GraphCard/Card';
import { type GraphValue, GroupBarGraph, getPeriodSeries } from '@/kit/graphs';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useFinancialTrackerGraph } from '@/shared/hooks/useFinancialTrackerGraph';
import { AmountText, LOSS_TEXT, PeriodText } from './GraphTexts';

const LOG = { shortDesc: 'ivse', screen: 'FinancialTracker' };
const DETAIL =
  'All your deposits classified as income for each month are being compared to your monthly expenses in this graph.';

/** Both the legend of the graph and the amount of the selected period. */
const Column = (props: { title: string; value: GraphValue; color: string }) => (
  <View style={styles.column}>
    <Text type="S" color={themeColor.silver} placeHolderWidth={45}>
      {props.title}
    </Text>
    <AmountText value={props.value} color={props.color} />
  </View>
);

/** The income of each period beside its expenses. */
export const IncomeVsExpense = ({ data }: { data?: FinTrackerDetails }) => {
  // Kept whole because the card's menu and the bars each need their own setter from it.
  const graph = useFinancialTrackerGraph();
  const { processingInfo, selectedValue, appYear } = graph;
  // Depends on the data, the period setting and the year but not on the selection, so tapping a
  // bar does not build new arrays.
  const series = useMemo(() => {
    const amounts = (amountOf: (period: FinTrackerPeriod) => number) =>
      getPeriodSeries(data, processingInfo, appYear, amountOf);
    const { profit, loss } = themeColor;
    // The order counts: the amounts above the graph are taken from this array by position, income
    // first, expenses second.
    return [
      { name: 'Income', data: amounts((own) => own.income_amount), svg: { fill: profit } },
      { name: 'Expense', data: amounts((own) => own.expense_amount), svg: { fill: loss } },
    ];
  }, [data, processingInfo, appYear]);
  // Both series come from the same periods, so one index reads the matching pair. An entry may be
  // undefined.
  const [{ data: incomes }, { data: expenses }] = series;
  return (
    <GraphCard
      title="INCOME VS EXPENSES"
      value={graph.menuValue}
      onChange={graph.onMenuChange}
      logEvent={LOG}
      detail={DETAIL}
    >
      <PeriodText>{processingInfo.dateFormatter({ index: selectedValue, appYear })}</PeriodText>
      <View style={styles.columns}>
        <Column title="Income" value={incomes[selectedValue]} color={themeColor.profit} />
        <Column title="Expense" value={expenses[selectedValue]} color={LOSS_TEXT} />
      </View>
      <View style={acrossCard}>
        <GroupBarGraph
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

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', marginTop: 8 },
  column: { flex: 1 },
});
