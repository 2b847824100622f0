/*
 * Draws the inputs of a mortgage form and holds no state of its own: each value comes from
 * `answers`, and each change goes back through `setInputAnswers` as a partial update. Typed text
 * first passes through `typedAmount`, `typedYears` or `typedMonths`, which get the present answer
 * too and fall back on it when the text is no whole number; 15 typed as months becomes 11. The
 * start date is handed today's date while it is unanswered, so that the picker has a day to open
 * on, but the answer itself stays empty until a day is picked.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { CurrencyNumberFormatNoDecNoSym, getDollarPrefixedAmount } from '@/constants/helpers/money';
import { InputQuestion, UserInput, type UserInputField } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { keepCaret, TYPED_BY_HAND } from '@/kit/TextInputBox/keepCaret';
import {
  type MortgageFormAnswers,
  OPTION_ID,
  typedAmount,
  typedMonths,
  typedYears,
} from '../data/mortgageForm';
import { StartDate } from './StartDate';

const { TITLE, TYPE, AMOUNT, YEARS, MONTHS } = OPTION_ID;

type Props = {
  answers: MortgageFormAnswers;
  /**
   * Gets just the answers that changed, so the receiver has to merge them into the rest.
   */
  setInputAnswers: (change: Partial<MortgageFormAnswers>) => void;
  /** To which the interest belongs. */
  year: number;
  /** Only mortgages that are stored already have a kind to choose. */
  onChooseType?: () => void;
  /**
   * Locks all the fields, while `isFromBank` leaves the title and the kind open.
   */
  isLocked?: boolean;
  /** The bank has told the interest, the term and the start. */
  isFromBank?: boolean;
};

/**
 * An empty amount stays empty, because `Number('')` is 0 and a zero would hide the placeholder.
 * For "12." the number 12 is formatted and the point is put back; without it the next digit typed
 * would join the dollars and make 125 of 12.5.
 */
const amountText = (amount: string) => {
  if (!amount) return '';
  const dollars = getDollarPrefixedAmount(CurrencyNumberFormatNoDecNoSym(Number(amount)));
  return amount.endsWith('.') ? `${dollars}.` : dollars;
};

/** The fields of both mortgage forms. */
export const MortgageFields = (props: Props) => {
  const { answers, setInputAnswers, year, onChooseType, isLocked, isFromBank } = props;
  const isBankLocked = isLocked || isFromBank;
  const labelStyle = [styles.label, isBankLocked && styles.locked];

  // Built at each render but put among the fields only when `onChooseType` is given. It takes no
  // typing: pressing it calls `onChooseType`, and the answer comes back through `answers.TYPE`.
  const kind: UserInputField = {
    id: TYPE,
    inputType: 'multiChoice',
    title: 'Type of Mortgage',
    placeholder: 'Ex: Home or office',
    answer: answers.TYPE,
    editField: onChooseType,
    disabled: isLocked,
    containerStyle: styles.field,
  };
  const fields: UserInputField[] = [
    {
      id: TITLE,
      inputType: 'textInput',
      title: 'Mortgage title',
      placeholder: 'Ex: Beach house',
      displayValue: answers.TITLE,
      onChangeText: (title: string) => setInputAnswers({ TITLE: title }),
      disabled: isLocked,
      containerStyle: styles.field,
    },
    ...(onChooseType ? [kind] : []),
    {
      id: AMOUNT,
      inputType: 'textInput',
      title: `Total interest to be paid in ${year}`,
      placeholder: 'Ex: $60,000',
      keyboardType: 'decimal-pad',
      displayValue: amountText(answers.AMOUNT),
      onChange: ({ target }) => keepCaret(target, TYPED_BY_HAND.AMOUNT),
      // The answer before the change is passed along, so that a text such as "-12" leaves the
      // field as it was.
      onChangeText: (text: string) =>
        setInputAnswers({ AMOUNT: typedAmount(text, answers.AMOUNT) }),
      // A point left at the end has done its work once typing is over: "12." is stored as "12",
      // and an amount without a point stays the same.
      onBlur: () => setInputAnswers({ AMOUNT: answers.AMOUNT.replace(/\.$/, '') }),
      disabled: isBankLocked,
      containerStyle: styles.field,
    },
  ];
  return (
    <>
      <InputQuestion
        title="Enter mortgage details"
        inputFieldProps={fields}
        containerStyle={styles.question}
      />
      <View style={styles.field}>
        <Text style={labelStyle}>Start date</Text>
        <StartDate
          date={answers.START_DATE || getFormattedDateTimeValue(new Date(), 'yyyy-MM-dd')}
          setDate={(START_DATE) => setInputAnswers({ START_DATE })}
          showPlaceholder={!answers.START_DATE}
          isEdit={isLocked}
          from_plaid={isFromBank}
        />
      </View>
      <Text style={labelStyle}>Loan term</Text>
      <View style={styles.term}>
        <UserInput
          id={YEARS}
          inputType="textInput"
          type="NUMBER"
          maxDecimals={0}
          title="Years"
          titleStyle={styles.unit}
          placeholder="25 Years"
          keyboardType="decimal-pad"
          displayValue={answers.YEARS}
          onChangeText={(years: number | '') =>
            setInputAnswers({ YEARS: typedYears(years, answers.YEARS) })
          }
          disabled={isBankLocked}
          containerStyle={styles.half}
        />
        <UserInput
          id={MONTHS}
          inputType="textInput"
          type="NUMBER"
          maxDecimals={0}
          title="Months"
          titleStyle={styles.unit}
          placeholder="6 months"
          keyboardType="decimal-pad"
          displayValue={answers.MONTHS}
          onChangeText={(months: number | '') =>
            setInputAnswers({ MONTHS: typedMonths(months, answers.MONTHS) })
          }
          disabled={isBankLocked}
          containerStyle={styles.half}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  question: { marginBottom: 0 },
  field: { marginBottom: 20 },
  label: { marginBottom: 8, lineHeight: 24 },
  locked: { opacity: 0.5 },
  term: { flexDirection: 'row', gap: 16, marginBottom: 20 },
  half: { flex: 1 },
  unit: { marginBottom: 4, fontSize: 13, lineHeight: 20 },
});
