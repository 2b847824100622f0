/*
 * Draws the inputs of the manual income form and keeps no state of its own. What is shown comes
 * from `form.income`, and an edit goes back as a patch of one field through `change`. The two
 * category rows are not typed into: a press opens a picker, and the choice returns through the
 * same `income` object.
 */
import { Keyboard, View } from 'react-native';
import { APP_PREV_YEAR } from '@/constants/years';
import { DatePicker } from '@/kit/DateField';
import { FormKit, Label } from '@/kit/FormKit';
import { themeColor } from '@/kit/theme';
import type { ManualIncomeForm } from '../hooks/useAddManualIncome';

/**
 * Upper limit of the amount, with 0 as the lower one. A 0 can be entered, but the request builder
 * counts it as missing, so it cannot be added.
 */
const MAX_AMOUNT = 99_999_999;
const CHEVRON = { type: 'CHEVRON_RIGHT' } as const;
// No screen shows what is older.
const dates = { minimumDate: new Date(APP_PREV_YEAR, 0, 1) };

export const IncomeFields = ({ form }: { form: ManualIncomeForm }) => {
  const { income, change } = form;
  // Shared by both category rows. With `editable: false` the press on the row is what fills it.
  const category = { placeholder: 'Select category', editable: false, rightIcon: CHEVRON };
  return (
    <FormKit.Section>
      <FormKit.TextInput
        {...category}
        label="Transaction type"
        value={income.transactionType}
        onPress={form.pickTransactionType}
      />
      <FormKit.TextInput
        {...category}
        label="IRS Category"
        value={income.irsCategory}
        onPress={form.pickIrsCategory}
      />
      <FormKit.TextInput
        label="Name"
        placeholder="Payer name"
        value={income.payer}
        onChange={(payer) => change({ payer })}
        returnKeyType="done"
        returnKeyLabel="Done"
        onSubmitEditing={Keyboard.dismiss}
      />
      <FormKit.CurrencyInput
        label="Amount"
        placeholder="Eg: $ 2,599"
        value={income.amount}
        onChange={(amount) => change({ amount })}
        minValue={0}
        maxValue={MAX_AMOUNT}
      />
      <View>
        <Label label="Date" />
        <DatePicker
          date={income.date}
          setDate={(date) => change({ date })}
          datePickerProps={dates}
          containerStyle={{ borderRadius: 12, borderColor: themeColor.grey }}
        />
      </View>
    </FormKit.Section>
  );
};
