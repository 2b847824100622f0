/*
 * Draws the income trend card: a heading for the selected period, its amount, the change from the
 * period before and a bar for each period. The graph hook holds the selection and the month or
 * quarter choice, the query supplies the year's figures, and both are combined into one series
 * that the figures and the bars share. While the query loads, the card shimmers and takes no
 * presses.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { GRAPH_CARD_OPTIONS, GraphCard } from '@/kit/GraphCard';
import { acrossCard } from '@/kit/GraphCard/Card';
import { BarGraph, getPeriodSeries, PeriodChange } from '@/kit/graphs';
import { useOnReturn, useQuery } from '@/kit/hooks';
import { ShimmerProvider } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getFinancialTrackerDetails } from '@/services/api/taxEngine';
import { allChangesAnswered } from '@/services/transactions/saveTurns';
import { useFinancialTrackerGraph } from '@/shared/hooks/useFinancialTrackerGraph';

const LOG = { shortDesc: 'monthlyIncome' };
const DETAIL = 'All your deposits classified as income for each month are shown in this graph.';

/** The year's income by month or quarter. Each year needs a card of its own. */
export const MonthlyIcome = () => {
  const graph = useFinancialTrackerGraph();
  // `selectedValue` is a zero-based position in the series: 2 reads `series[2]` as current and
  // `series[1]` as previous. At 0 the previous one is undefined, since the series holds one year
  // only.
  const { menuValue, processingInfo, selectedValue, appYear } = graph;
  const { data, isLoading, reFetch } = useQuery({
    queryFn: async () => {
      // The backend works the figures out from what it has heard of.
      await allChangesAnswered();
      return getFinancialTrackerDetails(appYear);
    },
  });
  // A return to the screen runs the whole query function again, including the wait for pending
  // changes, so deposits reclassified elsewhere are counted.
  useOnReturn(reFetch);

  // The memo hands the graph the same array until the data, the kind of period or the year
  // changes. Selecting another bar does not rebuild it.
  const series = useMemo(
    () => getPeriodSeries(data, processingInfo, appYear, ({ income_amount }) => income_amount),
    [data, processingInfo, appYear],
  );
  // Undefined means there is no figure for this period and shows as a dash. A real 0 is still
  // formatted as an amount, hence the explicit comparison below instead of a truthiness test.
  const current = series[selectedValue];
  // The selected period counts as running when the filter turns down the one after it: with 4
  // selected, position 5 is asked about.
  const isRunning = !processingInfo.filter({ index: selectedValue + 1, appYear });
  return (
    <ShimmerProvider isLoading={isLoading}>
      <View style={{ pointerEvents: isLoading ? 'none' : 'auto' }}>
        <GraphCard
          title="INCOME TREND"
          value={menuValue}
          onChange={graph.onMenuChange}
          logEvent={LOG}
          detail={DETAIL}
        >
          <Text type="S" fontWeight="SemiBold" placeHolderWidth={120}>
            {processingInfo.dateFormatter({ index: selectedValue, appYear })}
          </Text>
          <Text
            type="H6"
            fontWeight="ExtraBold"
            color={themeColor.incomeViolet}
            placeHolderWidth={90}
          >
            {current === undefined ? '-' : CurrencyNumberFormatNoDec(current)}
          </Text>
          <PeriodChange
            current={current}
            previous={series[selectedValue - 1]}
            isRunning={isRunning}
            period={menuValue === GRAPH_CARD_OPTIONS.MONTHLY ? 'month' : 'quarter'}
          />
          <View style={acrossCard}>
            <BarGraph
              data={series}
              labels={processingInfo.labels}
              value={selectedValue}
              onChange={graph.setSelectedValue}
              positiveBarColor={themeColor.incomeViolet}
              logEvent={LOG}
            />
          </View>
        </GraphCard>
      </View>
    </ShimmerProvider>
  );
};
