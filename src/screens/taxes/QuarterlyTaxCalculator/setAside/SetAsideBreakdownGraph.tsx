/*
 * Shows the amount of a month as a ring with the total in its centre, and below it a list of the
 * parts. Ring and list use the same colours, so a row can be matched to its arc. The amounts are
 * expected to be rounded already by useSetAsideResult.
 */
import { StyleSheet, View } from 'react-native';
import { getMonthName } from '@/constants/helpers/dates';
import { wholeDollars } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { RingChart } from './RingChart';
import type { SetAsideResultData } from './useSetAsideResult';

/** What the amount of a month is made of. */
export const SetAsideBreakdownGraph = (props: SetAsideResultData) => {
  const { year, month, total_amount, breakdown } = props;
  // A total of 1201 with parts of 1000, 200 and 0 gives two sections of about 83.3% and 16.7%; the
  // sliver missing through rounding shows the ground of the ring. The total must not be 0, as it
  // is the divisor. Dropping empty parts also matters to RingChart, which leaves gaps by the
  // number of sections.
  const sections = breakdown
    .filter(({ amount }) => amount > 0)
    .map(({ amount, color }) => ({ color, percentage: (amount / total_amount) * 100 }));
  // The list keeps the parts of nothing, and field_name is the key of a row, so it must not occur
  // twice.
  return (
    <View style={graphStyles.card}>
      <View style={graphStyles.ring}>
        <RingChart sections={sections} />
        <View style={graphStyles.centre}>
          <Text type="H6" fontWeight="ExtraBold">
            {wholeDollars(total_amount)}
          </Text>
          <Text type="S" color={themeColor.silver}>
            {`for ${getMonthName(month, 3)} '${String(year).slice(2)}`}
          </Text>
        </View>
      </View>
      <View style={graphStyles.row}>
        <View style={graphStyles.line} />
        <Text type="S" color={themeColor.silver}>
          Details
        </Text>
        <View style={graphStyles.line} />
      </View>
      {breakdown.map(({ field_name, amount, color }) => (
        <View key={field_name} style={graphStyles.row}>
          <View style={[graphStyles.block, { backgroundColor: color }]} />
          <Text style={graphStyles.name}>{field_name}</Text>
          <Text fontWeight="SemiBold">{wholeDollars(amount)}</Text>
        </View>
      ))}
    </View>
  );
};

const graphStyles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 20,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black70,
  },
  ring: { alignItems: 'center', justifyContent: 'center' },
  centre: { position: 'absolute', alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: themeColor.black70 },
  block: { width: 20, height: 20, borderRadius: 4 },
  name: { flex: 1 },
});
