/*
 * Shows the period's deductions as one amount and, for a month, how it compares with the month
 * before. The context supplies the sums and the period; whether a month or a year is shown
 * decides, together with `isBusinessOnly`, which sum and which title go together.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { isRunningMonth } from '@/shared/ExpenseSummary/months';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { describeChange } from '../data/change';
import { usePeriod } from '../usePeriod';
import { cardStyles } from './cardStyles';

type Props = {
  /** Without the personal deductions, which only a whole year has. */
  isBusinessOnly?: boolean;
};

/** The period's deductions in one sum. */
export const TotalDeductionCard = ({ isBusinessOnly }: Props) => {
  const summary = useDeductionSummaryContext();
  const { isMonthlyView, totalBusinessDeduction: business } = summary;
  const { period } = usePeriod();
  // A month is about the business in any case, so `isBusinessOnly` makes a difference only for a
  // year.
  const isOfBusiness = isMonthlyView || isBusinessOnly;
  const title = `${isOfBusiness ? 'BUSINESS' : 'TOTAL'} DEDUCTIONS IN ${period.toUpperCase()}`;
  const amount = isOfBusiness ? business : (summary.summaryItemizedData.total_deductions ?? 0);
  // 1,200 after 1,000 gives "20%↑"; a year is compared with nothing.
  const change = isMonthlyView
    ? describeChange(business, summary.businessDeductionBefore)
    : undefined;
  // That less has come together so far says nothing.
  const isRunning = isRunningMonth(summary.selectedMonth, summary.appYear);
  // A rise is shown even in the running month, a fall only in other months: 750 after 1,000 stays
  // hidden while the month runs.
  return (
    <View style={[cardStyles.card, styles.card]}>
      <Image source={assetIndex.deductionGraph} resizeMode="contain" style={styles.graph} />
      <Text type="XS" accessibilityRole="header" level={2} fontWeight="SemiBold">
        {title}
      </Text>
      <Text type="H5" fontWeight="SemiBold">
        {CurrencyNumberFormatNoDec(amount)}
      </Text>
      {change && (change.isRise || !isRunning) ? (
        <Text type="S" color={themeColor.silver}>
          <Text
            type="S"
            fontWeight="SemiBold"
            color={change.isRise ? themeColor.deductionGreen : themeColor.errorRed}
          >
            {change.text}
          </Text>
          {' from previous month'}
        </Text>
      ) : null}
    </View>
  );
};

/**
 * The graph is positioned absolutely and adds no height, so `minHeight` keeps room for it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, minHeight: 112, overflow: 'hidden' },
  // Narrow enough for a line of text beside it on a small phone.
  graph: { position: 'absolute', right: 0, bottom: 0, width: '30%', height: 56 },
});
