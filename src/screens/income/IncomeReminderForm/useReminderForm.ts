/*
 * Holds the values of the reminder form and saves them in one of two ways. An existing reminder is
 * merged and handed to the caller, and the form closes at once. A new one is sent first, and the
 * caller gets the record that comes back.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getDateFromYYYYMMDD, getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { notify, notifyError } from '@/services/notices';
import { submitReminder } from '@/services/submissions/kinds';
import { useSubmission } from '@/shared/hooks/useSubmission';

export const useReminderForm = ({
  navigation,
  route,
}: ScreenProps<'IncomeRemindersSetup' | 'IncomeRemindersEdit'>) => {
  const [params] = useState(route.params ?? {});
  const { reminder, updateReminder, addReminder, reloadReminders } = params;
  const [payer, setPayer] = useState(reminder?.amount_received_from ?? '');
  const [amount, setAmount] = useState(reminder?.amount_to_receive);
  const [date, setDate] = useState(() =>
    reminder ? getDateFromYYYYMMDD(reminder.expected_date) : new Date(),
  );
  // A reminder already overdue keeps its date: one for March 1, opened on March 10, allows March 1
  // onward. A new one starts from the moment of opening.
  const [earliestDate] = useState(() => new Date(Math.min(date.getTime(), Date.now())));
  const whenInFront = useWhenInFront();
  const submission = useSubmission(() => submitReminder(reloadReminders));
  const [isSaving, setIsSaving] = useState(false);

  const onBackPress = () => {
    logClickEvent({
      short_desc: reminder ? 'edit_income_reminder_back' : 'income_reminder_setup_back',
      type: CLICK_EVENT_TYPE.BACK,
      text: '',
    });
    goBack(navigation);
  };
  useBackHandler(onBackPress);

  const save = async () => {
    // `canSave` requires an amount, so the 0 is just a fallback for the type.
    const fields = {
      amount_received_from: payer,
      amount_to_receive: amount ?? 0,
      expected_date: getFormattedDateTimeValue(date, 'yyyy-MM-dd'),
    };
    // Disables the button through `canSave`, so a second tap cannot send the reminder twice.
    setIsSaving(true);
    if (reminder) {
      updateReminder?.(reminder.id, { ...reminder, ...fields });
      goBack(navigation);
      return;
    }
    try {
      const added = await submission.send(fields);
      // The user may have left during the request; going back then would close some other screen,
      // so a notice is given instead.
      whenInFront(
        () => goBack(navigation),
        () => notify({ message: 'Your reminder was added.' }),
      );
      addReminder?.(added);
    } catch (error) {
      captureSentryException(error, 'createIncomeReminder');
      // Reset on failure alone. After a success the button stays disabled until the form has
      // closed.
      setIsSaving(false);
      notifyError(submission.explain('The reminder could not be saved. Please try again.'));
    }
  };

  return {
    isEdit: reminder !== undefined,
    payer,
    // A payer cannot begin with spaces.
    setPayer: (text: string) => setPayer(payer ? text : text.trim()),
    amount,
    setAmount,
    date,
    setDate,
    earliestDate,
    isSaving,
    canSave: !isSaving && payer !== '' && Boolean(amount),
    save,
    onBackPress,
  };
};
