/*
 * Lays out the inputs of the form, each showing a value of the expense and sending its edits back
 * as a small patch. The deduction question goes through the form's choose instead, since an answer
 * there may also lead on to picking a category. The category field appears while the answer is a
 * deduction; it cannot be typed in, and a press opens the picker.
 */
import { FormKit } from '@/kit/FormKit';
import { isDeduction } from '../data/manualExpense';
import type { ManualExpenseForm } from '../hooks/useAddManualExpense';
import { Lockable } from './Lockable';
import { SelectDeduction } from './SelectDeduction';

/**
 * Upper bound of the amount field. The lower bound is 0, yet an amount of 0 does not enable Save,
 * because getRequest counts it as missing.
 */
const MAX_AMOUNT = 99_999_999;
/**
 * Spread into the text inputs; "as const" keeps 'done' a literal instead of widening it to string.
 */
const DONE = { returnKeyType: 'done', returnKeyLabel: 'Done' } as const;

export const ExpenseFields = ({ form }: { form: ManualExpenseForm }) => {
  // The year bounds the date picker: 2024 gives January 1 to December 31, 2024, as Date counts
  // months from 0.
  const { appYear, presets, expense, change, categoryPicking } = form;
  const { isNameLocked, isCategoryLocked, isChoiceLocked, amountLabel } = presets;
  return (
    <FormKit.Section>
      <Lockable isLocked={isNameLocked}>
        <FormKit.TextInput
          label="Name"
          placeholder="Eg: Home rent"
          value={expense.merchantName}
          onChange={(merchantName) => change({ merchantName })}
          disabled={isNameLocked}
          {...DONE}
        />
      </Lockable>
      <FormKit.TextInput
        label="Note"
        placeholder="Add note"
        value={expense.note}
        onChange={(note) => change({ note })}
        multiline
        submitBehavior="blurAndSubmit"
        {...DONE}
      />
      <FormKit.CurrencyInput
        label={amountLabel}
        placeholder="Eg: $ 2,599"
        value={expense.amount}
        onChange={(amount) => change({ amount })}
        minValue={0}
        maxValue={MAX_AMOUNT}
      />
      <FormKit.DatePicker
        value={expense.start_date}
        onChange={(start_date) => change({ start_date })}
        minimumDate={new Date(appYear, 0, 1)}
        maximumDate={new Date(appYear, 11, 31)}
        info={`The date of the expense should be in ${appYear}`}
      />
      <SelectDeduction
        choice={expense.deductionValue}
        onChoose={form.choose}
        isLocked={isChoiceLocked}
      />
      {isDeduction(expense) ? (
        <Lockable isLocked={isCategoryLocked}>
          <FormKit.TextInput
            label="IRS Category"
            placeholder="Select category"
            value={expense.selectedCategory}
            editable={false}
            disabled={isCategoryLocked}
            rightIcon={{ type: 'CHEVRON_RIGHT' }}
            onPress={categoryPicking.pick}
          />
        </Lockable>
      ) : null}
    </FormKit.Section>
  );
};
