/*
 * Shows the standard deduction as a total above its parts. The total, the parts and the
 * surrounding DeductionScreen all get the same summary object, so they speak of the same loaded
 * data.
 */
import { StyleSheet } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { useExpenseSummary } from '@/shared/ExpenseSummary';
import { DeductionScreen, personalOptions, StandardParts } from '@/shared/PersonalDeduction';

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
