/*
 * Compares income and expenses per period in a card with grouped bars. The shared graph hook holds
 * the chosen menu entry and the selected period; from these and the data, two series are built.
 * The same series feed the bars and the two amounts above them, so a tap on a bar group changes
 * the selection and with it the date and both amounts.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GraphCard } from '@/common/GraphCard';
import { acrossCard } from '@/common/GraphCard/Card';
import {
  type GraphValue,
  GroupBarGraph,
  getPeriodSeries,
  useFinancialTrackerGraph,
} from '@/common/graphs';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import type { FinTrackerDetails } from '@/contract/records/finTracker';
import { AmountText, PeriodText } from './GraphTexts';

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
  // processingInfo supplies labels, date format and the layout of the periods, so the text, the
  // axis and the series have to use the same one.
  const graph = useFinancialTrackerGraph();
  const { processingInfo, selectedValue, appYear } = graph;
  // Selecting a period isn't among the dependencies, so it keeps the same series and only picks
  // another element.
  const series = useMemo(() => {
    const { profit, loss } = themeColor;
    // Both series are built with the same periods, so one index fits both: with selectedValue 2,
    // each column shows the third element of its own series.
    const incomes = getPeriodSeries(
      data,
      processingInfo,
      appYear,
      (period) => period.income_amount,
    );
    const expenses = getPeriodSeries(
      data,
      processingInfo,
      appYear,
      (period) => period.expense_amount,
    );
    // The name serves as React key and as title, so the two must differ. The fill colours the bars
    // and also the amount, which is what makes the columns a legend.
    return [
      { name: 'Income', data: incomes, svg: { fill: profit } },
      { name: 'Expense', data: expenses, svg: { fill: loss } },
    ];
  }, [data, processingInfo, appYear]);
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
        {series.map(({ name, data: amounts, svg }) => (
          <Column key={name} title={name} value={amounts[selectedValue]} color={svg.fill} />
        ))}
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
