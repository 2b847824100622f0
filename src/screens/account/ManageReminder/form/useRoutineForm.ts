import { useEffect, useReducer, useRef } from 'react';
import type { ExpenseReminderForm } from '@/services/reviewRoutine/routine';
import {
  type FormAction,
  type FormField,
  manageReminderExpenseHabitFormReducer as reduceForm,
} from '../data/form';

type State = {
  form: ExpenseReminderForm;
  /** The form as it was when the sheet opened, which closing it brings back. */
  before: ExpenseReminderForm;
  /** Stays named after it has closed: it is still seen while it slides away. */
  sheet: FormField;
  isOpen: boolean;
};

type Action =
  | { type: 'open'; sheet: FormField }
  | { type: 'cancel' }
  /** With `isLast` the sheet has done its work. */
  | { type: 'change'; change: FormAction; isLast: boolean };

const reduce = (state: State, action: Action): State => {
  switch (action.type) {
    case 'open':
      return { ...state, before: state.form, sheet: action.sheet, isOpen: true };
    case 'cancel':
      return {
        ...state,
        form: reduceForm(state.form, { type: 'RESET', payload: state.before }),
        isOpen: false,
      };
    case 'change':
      return {
        ...state,
        form: reduceForm(state.form, action.change),
        isOpen: state.isOpen && !action.isLast,
      };
  }
};

/** One sheet must have slid away before the next comes. */
const NEXT_SHEET_MS = 500;

/** A routine in the making, and the sheet that asks for one of its parts. */
export const useRoutineForm = (initial: ExpenseReminderForm) => {
  const [state, dispatch] = useReducer(reduce, {
    form: initial,
    before: initial,
    sheet: 'after',
    isOpen: false,
  });
  const isEdit = useRef(initial.after !== '').current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stay = () => clearTimeout(timer.current);
  useEffect(() => () => clearTimeout(timer.current), []);

  const open = (sheet: FormField) => dispatch({ type: 'open', sheet });
  return {
    ...state,
    isEdit,
    open,
    cancel: () => dispatch({ type: 'cancel' }),
    /** For a change that the open sheet may still take back. */
    preview: (change: FormAction) => dispatch({ type: 'change', change, isLast: false }),
    /** Takes over what a sheet asked for; a new routine goes on to the next question by itself. */
    confirm: (change: FormAction, next?: FormField) => {
      dispatch({ type: 'change', change, isLast: true });
      stay();
      if (next && !isEdit) timer.current = setTimeout(() => open(next), NEXT_SHEET_MS);
    },
    /** No further question comes by itself. */
    stay,
  };
};

export type RoutineForm = ReturnType<typeof useRoutineForm>;
