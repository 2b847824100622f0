/*
 * Shows the itemized deduction as one rounded-off heading over the parts it is made of, both drawn
 * from a single useExpenseSummary result so that they cannot disagree.
 */
import { StyleSheet } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { useExpenseSummary, useLoadOnReturn } from '@/shared/ExpenseSummary';
import { DeductionScreen, ItemizedParts, personalOptions } from '@/shared/PersonalDeduction';

export const ScheduleADeduction = () => {
  const summary = useExpenseSummary();
  // The parts here lead on to the expenses behind them, so loadData is handed over for the return
  // to this screen.
  useLoadOnReturn(summary.loadData);
  return (
    <DeductionScreen
      summary={summary}
      logName="ScheduleADeduction"
      middleTitle="Schedule A deductions"
    >
      <Text type="H3" fontWeight="SemiBold" center style={styles.total}>
        {wholeDollars(personalOptions(summary.summaryItemizedData).Itemized)}
      </Text>
      <ItemizedParts summary={summary} showExpenses />
    </DeductionScreen>
  );
};

const styles = StyleSheet.create({ total: { marginVertical: 24 } });
