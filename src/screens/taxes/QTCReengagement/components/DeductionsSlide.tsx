/*
 * Asks whether the deductions are already known and, if so, for their amount. Choice and amount
 * are two separate answers in the shared set, and this slide keeps them consistent with each
 * other.
 */
import { StyleSheet, View } from 'react-native';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { DEDUCTION_KNOWN_ANSWER, type SlideProps } from '../data/answers';
import { AmountField } from './AmountField';
import { Choice } from './Choice';
import { SlideFrame } from './SlideFrame';

const { HELP_FIND_DEDUCTION, CALCULATED_DEDUCTION } = DEDUCTION_KNOWN_ANSWER;
const OPTIONS = [HELP_FIND_DEDUCTION, CALCULATED_DEDUCTION];

export const DeductionsSlide = ({ allAnswers, saveAnswer }: SlideProps) => {
  const choice = allAnswers[Q.DEDUCTION_KNOWN];
  // The amount belongs to the calculated choice, so the other one clears it; a 12000 typed before
  // would otherwise stay among the answers with no field to show it. Pressing the calculated
  // option again leaves the amount alone.
  const choose = (value: string) => {
    saveAnswer(Q.DEDUCTION_KNOWN, value);
    if (value !== CALCULATED_DEDUCTION.value) saveAnswer(Q.ESTIMATED_DEDUCTION, null);
  };
  // Declared as having fields even while the amount is hidden, so the frame keeps the same
  // container when the field appears.
  return (
    <SlideFrame hasFields title="Add your deductions (deductible business expense)">
      <Choice options={OPTIONS} answer={choice} onChoose={choose} />
      {choice === CALCULATED_DEDUCTION.value ? (
        <View style={deductionStyles.amount}>
          <AmountField
            title="Estimated deductions"
            placeholder="Enter your business expenses"
            amount={allAnswers[Q.ESTIMATED_DEDUCTION]}
            onChange={(amount) => saveAnswer(Q.ESTIMATED_DEDUCTION, amount)}
          />
          <Text type="S" color={themeColor.velmorYellow}>
            {`IRS requires you to calculate this amount precisely. If unsure, Select “${HELP_FIND_DEDUCTION.text}”`}
          </Text>
        </View>
      ) : null}
    </SlideFrame>
  );
};

const deductionStyles = StyleSheet.create({ amount: { gap: 12, marginTop: 16 } });
