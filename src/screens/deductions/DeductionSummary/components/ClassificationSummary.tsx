import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { ClassificationSummaryData } from '@/shared/ExpenseSummary';
import { describeClassification } from '../data/donut';
import { cardStyles } from './cardStyles';
import { DonutChart } from './DonutChart';

type Props = { title: string; summaryByClassification: ClassificationSummaryData };

/** How the period's expenses were decided. */
export const ClassificationSummary = ({ title, summaryByClassification }: Props) => {
  const { rows, sections } = describeClassification(summaryByClassification);
  return (
    <View style={cardStyles.card}>
      <Text type="XS" accessibilityRole="header" level={2} fontWeight="SemiBold">
        {title.toUpperCase()}
      </Text>
      <View style={styles.chart}>
        <DonutChart
          sections={sections}
          outerRadius={100}
          innerRadius={75}
          dividerSize={3}
          trackColor={themeColor.black90}
        />
      </View>
      {rows.map(({ status, name, color, count, total }) => (
        <View key={status} style={styles.row}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <View style={styles.texts}>
            <Text fontWeight="SemiBold" fontSize={14}>
              {name}
            </Text>
            <Text type="S" color={themeColor.silver}>{`${count} expenses`}</Text>
          </View>
          <Text fontWeight="SemiBold" fontSize={14}>
            {CurrencyNumberFormatNoDec(total)}
          </Text>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { alignItems: 'center', marginVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  bar: { width: 4, height: 36, borderRadius: 2 },
  texts: { flex: 1, gap: 2 },
});
