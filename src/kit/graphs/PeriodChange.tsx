import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '../Text';
import { themeColor } from '../theme';
import type { GraphValue } from './periods';

const UP = 'M0 4 4 0 8 4Z';
const DOWN = 'M0 0 4 4 8 0Z';

type Props = {
  current: GraphValue;
  previous: GraphValue;
  period: 'month' | 'quarter';
  /** The period still goes on: that less has come in so far says nothing. */
  isRunning?: boolean;
};

/** How much more or less came in than in the period before, if anything did then. */
export const PeriodChange = ({ current, previous, period, isRunning }: Props) => {
  if (current === undefined || !previous) return null;
  const change = ((current - previous) / Math.abs(previous)) * 100;
  const isLoss = change < 0;
  if (isLoss && isRunning) return null;
  // The red of the graphs is too dark for words.
  const color = isLoss ? themeColor.errorRed : themeColor.profit;
  return (
    <View style={styles.row}>
      <Text type="S" color={color} placeHolderWidth={40}>
        {`${Number(Math.abs(change).toFixed(2))}%`}
      </Text>
      <Svg width={8} height={4} accessibilityLabel={isLoss ? 'less' : 'more'}>
        <Path d={isLoss ? DOWN : UP} fill={color} />
      </Svg>
      <Text type="S" color={themeColor.silver} placeHolderWidth={110}>
        {`(from previous ${period})`}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
