/*
 * Keeps the values of the reminder form and the one function that changes them. An action named
 * after a field writes that field alone, while the two resets replace the whole form. An empty
 * string or an undefined time means that nothing is chosen yet.
 */
import type { ExpenseReminderForm } from '@/services/reviewRoutine/routine';

export const manageReminderExpenseHabitFormInitialState: ExpenseReminderForm = {
  frequency: 'WEEKLY',
  after: '',
  on: '',
  around: undefined,
};

/** What stands in a field that is still empty. */
export const manageReminderExpenseHabitFallbackTexts = {
  after: 'Select reminder habit',
  on: 'Select date',
  around: 'Select time',
};

/** A field, and at the same time the sheet that edits it. */
export type FormField = keyof ExpenseReminderForm;

/**
 * Ties each field to its own payload type, so a Date passes for 'around' but not for 'on'.
 */
type FieldAction = {
  [Field in FormField]: { type: Field; payload: ExpenseReminderForm[Field] };
}[FormField];

export type FormAction =
  | FieldAction
  | { type: 'RESET'; payload?: ExpenseReminderForm }
  | { type: 'RESET-ALL-EXCLUDING-reminderReview' };

export const manageReminderExpenseHabitFormReducer = (
  form: ExpenseReminderForm,
  action: FormAction,
): ExpenseReminderForm => {
  switch (action.type) {
    case 'RESET':
      return action.payload ?? manageReminderExpenseHabitFormInitialState;
    case 'RESET-ALL-EXCLUDING-reminderReview':
      return { ...manageReminderExpenseHabitFormInitialState, frequency: form.frequency };
    default:
      // The action type is itself the key: type 'on' with payload 'MONDAY' changes only form.on.
      return { ...form, [action.type]: action.payload };
  }
};
