/*
 * Holds a draft of an expense's note, date and amount while it is being edited. The draft's
 * existence is the edit mode itself: onEditExpense copies the stored fields into it, typing
 * changes it, and end drops it so that the fields come from the store again. Saving sends the
 * parsed values and leaves the draft in place until a callback reports back; a failure keeps it.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { parseAmountTextToFloat } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useShieldedTurns } from '@/kit/Layers';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { notifyError } from '@/services/notices';
import { updateExpense } from '@/services/transactions/changes';
import { dispatch } from '@/store/storeRef';

/** As the fields show them. The amount stays a text, or nobody could type "12." on the way to 12.5. */
export type EditFields = { note: string; date: string; amount: string };

/**
 * Whole amounts show no decimals and others show two: 12 gives "12" and 12.5 gives "12.50".
 */
const amountText = (amount: number) =>
  Number.isInteger(amount) ? String(amount) : amount.toFixed(2);

const fieldsOf = ({ note, txn_date, current_amount }: TransactionRecord): EditFields => ({
  note: note ?? '',
  date: txn_date ?? '',
  amount: amountText(current_amount ?? 0),
});

/**
 * An amount that parses to NaN becomes 0, and a zero amount disables saving.
 */
const valuesOf = ({ note, date, amount }: EditFields) => ({
  note,
  txn_date: date,
  current_amount: parseAmountTextToFloat(amount) || 0,
});

const { TERTIARY, PRIMARY } = CLICK_EVENT_TYPE;

/** Changes what an expense says of itself. Outside of the edit mode the fields follow the store. */
export const useEditMode = (expense: TransactionRecord) => {
  const [edited, setEdited] = useState<EditFields>();
  const [isLoading, setIsLoading] = useState(false);
  useShieldedTurns(edited !== undefined);
  const stored = fieldsOf(expense);
  const fields = edited ?? stored;
  const values = valuesOf(fields);
  // The stored fields take the same way through text and parsing as the draft, so only real
  // differences count: typing "12.5" over "12.50" leaves the expense unchanged.
  const before = valuesOf(stored);
  const isUnchanged =
    values.note === before.note &&
    values.txn_date === before.txn_date &&
    values.current_amount === before.current_amount;

  const end = () => {
    setEdited(undefined);
    setIsLoading(false);
  };

  const logClick = (name: string, type: string, text: string, extraParams: object) =>
    logClickEvent({
      short_desc: name,
      type,
      text,
      extraParams: { expense_id: expense.id, ...extraParams },
    });

  return {
    isEdit: edited !== undefined,
    isLoading,
    fields,
    // Typing is ignored during a save, so the fields keep showing what was sent. The change is
    // merged into all current fields, so a caller may pass just one of them.
    setEditExpenseFields: (changed: Partial<EditFields>) => {
      if (!isLoading) setEdited({ ...fields, ...changed });
    },
    isSaveEditExpenseDisabled: isUnchanged || values.current_amount === 0,
    onEditExpense: () => {
      logClick('OnClickEditExpense', TERTIARY, 'Edit', {
        initial_note: values.note,
        initial_txn_date: values.txn_date,
        initial_current_amount: values.current_amount,
      });
      // From here on the fields are a snapshot, and store updates no longer show in them until the
      // edit ends.
      setEdited(stored);
    },
    onCancelEdit: () => {
      logClick('OnClickCancelExpense', TERTIARY, 'Cancel', values);
      end();
    },
    onSaveEdit: () => {
      logClick('OnClickSaveExpense', PRIMARY, 'Save', values);
      setIsLoading(true);
      const onFailed = (error: unknown) => {
        captureSentryException(error, 'UpdateEditExpenseFailed', {
          expense_id: expense.id,
          ...values,
        });
        // What was typed stays for another try.
        setIsLoading(false);
        notifyError('Your changes could not be saved. Please try again.');
      };
      // The edit mode is not closed here but through end, so isLoading stays set until one of the
      // two callbacks runs.
      void dispatch(updateExpense([expense.id], values, end, onFailed));
    },
  };
};
