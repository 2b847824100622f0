/*
 * Words the two sheets that follow an answer on an active card: one asks whether the income came
 * on time, the other whether to go on reminding. Both leave layout, logging and closing to
 * ReminderSheet and only tie its two choices to the operations handed in.
 */
import type { IncomeReminder } from '@/contract/records/reminders';
import type { ReminderChanges } from '../hooks/useIncomeReminders';
import { ReminderSheet } from './ReminderSheet';

type SheetProps = { id: IncomeReminder['id']; close: () => void };

type ReceivedProps = SheetProps & {
  updateReminder: (id: IncomeReminder['id'], changes: ReminderChanges) => void;
};

/**
 * Both choices set a status other than ACTIVE, so either one makes the card slide out and the
 * reminder appear in the received tab. Closing the sheet without a choice changes nothing.
 */
export const ReceivedBottomSheet = ({ id, close, updateReminder }: ReceivedProps) => (
  <ReminderSheet
    name="happy_to_hear_drawer"
    title="We’re happy to hear that!"
    question="Did you receive your income on time?"
    primary={{
      title: 'Yes',
      shortDesc: 'happy_to_hear_yes',
      onPress: () => updateReminder(id, { status: 'RECEIVED_ON_TIME' }),
    }}
    secondary={{
      title: 'No',
      shortDesc: 'happy_to_hear_no',
      onPress: () => updateReminder(id, { status: 'RECEIVED_LATE' }),
    }}
    close={close}
  />
);

type NotReceivedProps = SheetProps & {
  onEdit: () => void;
  deleteReminder: (id: IncomeReminder['id']) => void;
};

/**
 * Neither choice marks the reminder as received: the first leads to the form with the reminder
 * still in the list, the second removes it.
 */
export const NotReceivedBottomSheet = ({ id, close, onEdit, deleteReminder }: NotReceivedProps) => (
  <ReminderSheet
    name="sorry_to_hear_drawer"
    title="Sorry to hear that"
    question="Do you want us to send another reminder later?"
    primary={{
      title: 'Yes, edit the reminder',
      shortDesc: 'sorry_to_hear_yes',
      onPress: onEdit,
    }}
    secondary={{
      title: 'No, remove reminder',
      shortDesc: 'sorry_to_hear_no',
      onPress: () => deleteReminder(id),
    }}
    close={close}
  />
);
