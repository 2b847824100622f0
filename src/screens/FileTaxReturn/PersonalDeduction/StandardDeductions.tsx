/*
 * Shows the standard deduction in whole dollars above its parts. One summary from
 * useExpenseSummary feeds the frame, the total and the parts, so all three show the same data; the
 * total is the Standard entry of personalOptions.
 */
import { StyleSheet } from 'react-native';
import { useExpenseSummary } from '@/common/ExpenseSummary';
import { DeductionScreen, personalOptions, StandardParts } from '@/common/PersonalDeduction';
import { Text } from '@/common/Text';
import { wholeDollars } from '@/constants/helpers/money';

export const StandardDeductions = () => {
  const summary = useExpenseSummary();
  return (
    <DeductionScreen
      summary={summary}
      logName="StandardDeductions"
      middleTitle="Standard deductions"
    >
      <Text type="H3" fontWeight="SemiBold" center style={styles.total}>
        {wholeDollars(personalOptions(summary.summaryItemizedData).Standard)}
      </Text>
      <StandardParts summary={summary} />
    </DeductionScreen>
  );
};

const styles = StyleSheet.create({ total: { marginVertical: 24 } });
