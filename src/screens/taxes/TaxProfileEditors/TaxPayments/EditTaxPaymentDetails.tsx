/*
 * Draws the tax payments section and says how its values become answers. The hook gets SETTINGS,
 * which reads the stored payments into editable values and turns them back into answers to save.
 * From the editor state, getPaymentBlocks builds the rows: payments become one View per block,
 * withheld the W2 part, and forms tell EditorScreen what blocks or stops a save. The rows'
 * handlers pass edits to the editor, and the blocks are built from its values again on the next
 * render.
 */
import { StyleSheet, View } from 'react-native';
import { getCurrencyAmount } from '@/constants/helpers/attribution';
import { FILING_STATUS_ANSWER, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { InputQuestion, QuestionTitle, taxProfileEditStyles, UserInput } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import type { QuarterTaxes } from '@/taxProfile/answerForms';
import { getTaxPaymentsDetails } from '@/taxProfile/views';
import {
  type EditorProps,
  EditorScreen,
  type SectionSettings,
  useTaxProfileEditScreen,
} from '../shared';
import { QUARTERS } from './fields';
import { getPaymentBlocks, type PaymentValues } from './getPaymentBlocks';

/**
 * Copies the object first, so that entries other than the four quarters survive, then overwrites
 * the quarters with parsed amounts: '1,250.75' is saved as 1250.75, while an empty box stays ''.
 */
const quartersToSave = (quarters: QuarterTaxes) => ({
  ...quarters,
  ...Object.fromEntries(QUARTERS.map((quarter) => [quarter, getCurrencyAmount(quarters[quarter])])),
});

/**
 * Keeps the states as keys and converts just what stands under them, so { Oregon: '80' } becomes {
 * Oregon: 80 } with getCurrencyAmount.
 */
const forEachState = <Value, Saved>(
  answers: Record<string, Value>,
  toSave: (value: Value) => Saved,
) => Object.fromEntries(Object.entries(answers).map(([state, value]) => [state, toSave(value)]));

const SETTINGS: SectionSettings<PaymentValues> = {
  section: 'TAX_PAYMENTS',
  read: getTaxPaymentsDetails,
  // The federal yes or no is left out while it is null, so that an open question is not sent as an
  // answer.
  toAnswers: (values) => [
    { question_id: Q.FEDERAL_TAX, answer: quartersToSave(values.federalTax) },
    { question_id: Q.STATE_TAX, answer: forEachState(values.stateTax, quartersToSave) },
    {
      question_id: Q.FEDERAL_W2_WITHHELD,
      answer: getCurrencyAmount(values.federal_monthly_w2_withheld),
    },
    {
      question_id: Q.STATE_W2_WITHHELD,
      answer: forEachState(values.stateW2WithHeld, getCurrencyAmount),
    },
    { question_id: Q.STATE_TAX_PAID, answer: values.state_tax_paid },
    ...(values.federal_tax_paid === null
      ? []
      : [{ question_id: Q.FEDERAL_TAX_PAID, answer: values.federal_tax_paid }]),
  ],
};

export const EditTaxPaymentDetails = (props: EditorProps) => {
  const editor = useTaxProfileEditScreen(props, SETTINGS);
  const isMFJ =
    editor.taxProfile[Q.FILING_STATUS]?.answer === FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY;
  // No block in payments is empty, which is why fields[0]! below can serve as a key.
  const { payments, withheld, forms } = getPaymentBlocks(editor);
  return (
    <EditorScreen editor={editor} forms={forms}>
      <QuestionTitle
        title={`Tax Payments${isMFJ ? ' (you & your spouse)' : ''}`}
        questionContainerStyle={paymentStyles.title}
      />
      <Text fontWeight="SemiBold" style={paymentStyles.question}>
        {`Have you paid the following taxes for year ${props.appYear}?`}
      </Text>
      {payments.map((fields) => (
        <View key={fields[0]!.id}>
          {fields.map((field) => (
            <UserInput key={field.id} {...field} />
          ))}
        </View>
      ))}
      {withheld.length > 0 ? (
        <>
          <View style={taxProfileEditStyles.thickHorizontalLine} />
          <InputQuestion
            title="W2 tax withholding info"
            questionTitleTextStyle={taxProfileEditStyles.blockTitle}
            inputFieldProps={withheld}
          />
        </>
      ) : null}
    </EditorScreen>
  );
};

const paymentStyles = StyleSheet.create({
  title: { marginBottom: 8 },
  question: { marginBottom: 24 },
});
