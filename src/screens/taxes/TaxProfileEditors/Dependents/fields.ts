/*
 * Builds the inputs of one dependent and keeps the errors of the Social Security numbers in line
 * with the list. Inputs and errors are tied to a dependent by position alone, through ids made of
 * field and index, so a deletion has to shift the errors too. Each edit passes on a new list in
 * which one entry was replaced.
 */
import { formatSSN } from '@/constants/helpers/formats';
import {
  FIELD_ID as F,
  type FieldId,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import type { getFilingDetails } from '@/taxProfile/views';
import { type EditorFieldSpec, getInputFields, type TaxProfileEditScreenState } from '../shared';

export type FilingValues = ReturnType<typeof getFilingDetails>;
export type FilingEditor = TaxProfileEditScreenState<FilingValues>;
type Errors = FilingEditor['errorFields'];

/**
 * Without the position, the same field of two dependents would share one id, and with it one
 * error.
 */
const idOf = (fieldId: FieldId, position: number) => `${fieldId}-${position}`;

/** The errors of those who follow a deleted dependent move up with them. */
export const withoutErrorOf = (errors: Errors, deleted: number, count: number): Errors => {
  // A position without an entry counts as having no error, which also covers the one just behind
  // the end.
  const errorAt = (position: number) => errors[idOf(F.DEP_SSN, position)] ?? false;
  // With three dependents and position 0 deleted, positions 0, 1 and 2 take the errors of 1, 2 and
  // 3. Nobody stands at 3, so position 2 is cleared.
  const moved = Array.from({ length: count - deleted }, (_, step) => deleted + step);
  return {
    ...errors,
    ...Object.fromEntries(
      moved.map((position) => [idOf(F.DEP_SSN, position), errorAt(position + 1)]),
    ),
  };
};

/** The form of one dependent. Those that are folded away may keep Save disabled as well. */
export const getDependentInputs = (
  editor: FilingEditor,
  position: number,
  chooseRelationship?: () => void,
) => {
  const { dependentDetails } = editor.values;
  // The position must lie within the list; the rows below read from this entry without a check.
  const dependent = dependentDetails[position]!;
  const ssnId = idOf(F.DEP_SSN, position);

  const change = (fieldId: FieldId, value: string) =>
    editor.edit({
      dependentDetails: dependentDetails.map((one, index) =>
        index === position ? { ...one, [fieldId]: value } : one,
      ),
    });
  const place = (fieldId: FieldId) => ({
    questionId: Q.DEPENDENT_DETAILS,
    fieldId,
    uniqAnswerId: String(position),
    id: idOf(fieldId, position),
  });
  const textBox = (
    fieldId: typeof F.DEP_FIRST_NAME | typeof F.DEP_LAST_NAME | typeof F.DEP_SSN,
  ) => ({
    ...place(fieldId),
    inputType: 'textInput' as const,
    displayValue: dependent[fieldId],
    onChangeText: (text: string) => change(fieldId, text),
    // Among the few boxes of a dependent Return leads on everywhere.
    onSubmitEditing: (id: string) => editor.focusNextTextInput(id, true),
  });

  const rows: EditorFieldSpec[] = [
    {
      ...textBox(F.DEP_FIRST_NAME),
      title: 'First name and middle initial',
      placeholder: 'Ex: Robin C.',
    },
    { ...textBox(F.DEP_LAST_NAME), title: 'Last name', placeholder: 'Ex: Miller' },
    {
      ...textBox(F.DEP_SSN),
      title: 'Social Security number',
      placeholder: 'Ex: 123-45-6789',
      type: INPUT_TYPE.SSN,
      keyboardType: 'default',
      errorMessage: 'Please enter the correct SSN',
      // Replaces the handler from textBox. The text is formatted before it is stored, and the
      // error goes as soon as somebody types, so a half-corrected number is not marked until the
      // next check.
      onChangeText: (text: string) => {
        change(F.DEP_SSN, formatSSN(text));
        editor.setError(ssnId, false);
      },
    },
    {
      ...place(F.DEP_RELATION),
      inputType: 'multiChoice',
      title: 'Relationship to you',
      placeholder: 'Ex: Daughter',
      answer: dependent[F.DEP_RELATION],
      editField: chooseRelationship,
    },
    {
      ...place(F.DEP_BIRTHDATE),
      inputType: 'date',
      title: 'Date of birth',
      placeholder: 'Select',
      displayFormat: 'yyyy-MM-dd',
      value: dependent[F.DEP_BIRTHDATE],
      onChange: (date: string) => change(F.DEP_BIRTHDATE, date),
    },
  ];
  return getInputFields(editor, rows);
};
