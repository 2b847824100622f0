import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { describeChange, totalsOf } from '../data/change';
import { usePeriod } from '../usePeriod';
import { cardStyles } from './cardStyles';

/** The period's deductions in one sum. */
export const TotalDeductionCard = () => {
  const summary = useDeductionSummaryContext();
  const { isMonthlyView, selectedMonth, summaryByClassification } = summary;
  const { period } = usePeriod();
  const title = `${isMonthlyView ? 'BUSINESS' : 'TOTAL'} DEDUCTIONS IN ${period.toUpperCase()}`;
  const amount = isMonthlyView
    ? totalsOf(summaryByClassification, CLASSIFICATION_STATUS.DEDUCTION).total
    : (summary.summaryItemizedData.total_deductions ?? 0);
  const change =
    isMonthlyView && selectedMonth > 0
      ? describeChange(summaryByClassification, summary.previousMonthSummaryClassification)
      : undefined;
  return (
    <View style={[cardStyles.card, styles.card]}>
      <Image source={assetIndex.deductionGraph} resizeMode="contain" style={styles.graph} />
      <Text type="XS" accessibilityRole="header" level={2} fontWeight="SemiBold">
        {title}
      </Text>
      <Text type="H5" fontWeight="SemiBold">
        {CurrencyNumberFormatNoDec(amount)}
      </Text>
      {change ? (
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

const styles = StyleSheet.create({
  card: { gap: 8, minHeight: 112, overflow: 'hidden' },
  // Narrow enough for a line of text beside it on a small phone.
  graph: { position: 'absolute', right: 0, bottom: 0, width: '30%', height: 56 },
});
