import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';

export type ExpenseAnalyticsCardProps = {
  total_expenses: number;
  unique_merchants: number;
  data_points_examined: number;
};

/** What the analysis has done, in numbers. */
export const ExpenseAnalyticsCardRevamp = (props: ExpenseAnalyticsCardProps) => {
  const { total_expenses, unique_merchants, data_points_examined } = props;
  const logOpening = useEffectEvent(() => {
    logInfoEvent({
      short_desc: 'ExpenseAnalyticsCardStats',
      extraParams: {
        totalExpenses: total_expenses,
        dataPoints: data_points_examined,
        uniqueMerchants: unique_merchants,
      },
    });
  });
  useEffect(() => logOpening(), []);
  const rows = [
    `${numberWithCommas(data_points_examined)} data points examined`,
    `${numberWithCommas(total_expenses)} assigned categories`,
    `${numberWithCommas(unique_merchants)} merchant names normalized`,
  ];
  return (
    <View style={styles.card}>
      <Text fontWeight="SemiBold" center style={styles.heading}>
        {`${countOf(total_expenses, 'expense')} analyzed`}
      </Text>
      <LinearGradient
        colors={['#FFFFFF00', '#FFFFFF80', '#FFFFFF00']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.line}
      />
      <View style={styles.rows}>
        {rows.map((row) => (
          <View key={row} style={styles.row}>
            <View style={styles.circle}>
              <Icon type="TICK_COLORED" color={themeColor.velmorGreen} />
            </View>
            <Text fontWeight="SemiBold" style={styles.text}>
              {row}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: '100%', maxWidth: 360, marginTop: 24 },
  heading: { fontSize: 24, lineHeight: 29 },
  line: { height: 1, marginVertical: 24 },
  rows: { alignSelf: 'center', gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: '#FFFFFF14',
  },
  text: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
});
