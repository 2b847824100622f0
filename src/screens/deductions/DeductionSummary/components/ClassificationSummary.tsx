/*
 * Shows how the expenses of a period are spread over the classifications, as a donut with one row
 * for each entry below it. A single call turns the summary into both the sections of the ring and
 * the rows, so the two come from the same data. A row whose status has a list of expenses can be
 * pressed if the caller passes a handler, which then receives the route to open.
 */
import { StyleSheet, View } from 'react-native';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { ClassificationSummaryData } from '@/shared/ExpenseSummary';
import { describeClassification } from '../data/donut';
import { cardStyles } from './cardStyles';
import { DonutChart } from './DonutChart';

type Props = {
  title: string;
  summaryByClassification: ClassificationSummaryData;
  /** Opens the expenses of a row, where there is a list of them. */
  onPress?: (route: ReviewRoute) => void;
};

/**
 * The handler gets a route name and not a status, so navigation is left to the caller.
 */
export type ReviewRoute = 'ReviewTransactionsDeductions' | 'ReviewTransactionsNonDeductions';

/**
 * Statuses without an entry have no list to open. The undefined in the type makes the code below
 * check for that before it offers a press.
 */
const LISTS: Record<string, ReviewRoute | undefined> = {
  [CLASSIFICATION_STATUS.DEDUCTION]: 'ReviewTransactionsDeductions',
  [CLASSIFICATION_STATUS.NON_DEDUCTION]: 'ReviewTransactionsNonDeductions',
};

/** How the period's expenses were decided. */
export const ClassificationSummary = ({ title, summaryByClassification, onPress }: Props) => {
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
      {rows.map(({ status, name, color, count, total }) => {
        // Stays undefined for a status outside the table, and the row is then plain text.
        const list = LISTS[status];
        const content = (
          <>
            <View style={[styles.bar, { backgroundColor: color }]} />
            <View style={styles.texts}>
              <Text fontWeight="SemiBold" fontSize={14}>
                {name}
              </Text>
              <Text type="S" color={themeColor.silver}>
                {countOf(count, 'expense')}
              </Text>
            </View>
            <Text fontWeight="SemiBold" fontSize={14}>
              {CurrencyNumberFormatNoDec(total)}
            </Text>
            {onPress ? (
              <View style={!list && styles.noArrow}>
                <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.silver} />
              </View>
            ) : null}
          </>
        );
        // Both the handler and a list are needed for a row that reacts to presses. With a handler
        // but no list, the row is a plain view whose arrow is invisible yet still takes up its
        // width. Without a handler no row has an arrow, so no width needs to be kept.
        return onPress && list ? (
          <Touchable key={status} onPress={() => onPress(list)} style={styles.row}>
            {content}
          </Touchable>
        ) : (
          <View key={status} style={styles.row}>
            {content}
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { alignItems: 'center', marginVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  bar: { width: 4, height: 36, borderRadius: 2 },
  texts: { flex: 1, gap: 2 },
  // Keeps the amounts in one column.
  noArrow: { opacity: 0 },
});
