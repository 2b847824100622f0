/*
 * Turns row specs into inputs ready to draw, along with the verdict on whether they can be saved.
 * Rows hidden by the rules are dropped first; the rest get value, handlers and styles by input
 * type. Three judgements are kept apart: highlighted means an answer is needed, wrong means it
 * cannot be saved as it is, and marked means the user has been shown the error. Marks live in the
 * editor under the row's id; the others are worked out anew on each call.
 */
import { formatEIN, formatSSN, getFormattedPhoneNumberUS } from '@/constants/helpers/formats';
import { taxProfileEditStyles } from '@/kit/Questions';
import { INPUT_TYPE, type InputType } from '@/kit/TextInputBox';
import { getInputFieldContainerStyle, getInputFieldTitleStyle } from '@/taxProfile/fieldStyles';
import { confirmsEstimates } from '@/taxProfile/missing';
import { isSameAnswer } from '@/taxProfile/sameAnswer';
import { getFieldHighlighted } from '@/taxProfile/sections';
import { getQuestionFieldVisibility } from '@/taxProfile/visibilityRules';
import type { EditorFieldSpec, EditorInput } from './types';
import type { TaxProfileEditScreenState } from './useTaxProfileEditScreen';

type Mask = (text: string) => string;

/**
 * Types without an entry are kept as typed.
 */
const MASKS: Partial<Record<InputType, Mask>> = {
  [INPUT_TYPE.SSN]: formatSSN,
  [INPUT_TYPE.EIN]: formatEIN,
  [INPUT_TYPE.PHONE_NUMBER]: getFormattedPhoneNumberUS,
};

/** The form in which a text is kept and checked. It may have been typed or stored in another. */
const maskOf = (row: EditorFieldSpec): Mask | undefined => {
  if (row.inputType !== 'textInput') return undefined;
  // Phones put a blank behind an address that they complete.
  if (row.keyboardType === 'email-address') return (text) => text.trim();
  return row.type && MASKS[row.type];
};

/** Fields that stand together. */
export type EditorForm = {
  fields: EditorInput[];
  /** A mandatory answer is missing, or one is marked as wrong: Save stays disabled. */
  isBlocking: boolean;
  /** Fields that cannot be saved as they are, marked or not. */
  wrong: string[];
};

/** The rows of a form that the rules show, ready for `InputQuestion`. */
export const getInputFields = <Values extends object>(
  editor: TaxProfileEditScreenState<Values>,
  rows: readonly EditorFieldSpec[],
): EditorForm => {
  const { taxProfileLocalState, appYear, errorFields, showLoader } = editor;
  // Field ids serve as keys into the values. The cast to never lets one value fit the differing
  // props of all input types.
  const values = editor.values as Record<string, never>;
  const edit = (fieldId: string, value: unknown) =>
    editor.edit({ [fieldId]: value } as Partial<Values>);

  const isHighlighted = ({ questionId, fieldId, uniqAnswerId }: EditorFieldSpec) =>
    getFieldHighlighted(
      taxProfileLocalState,
      editor.taxProfileFlow,
      editor.appFlow,
      { questionId, fieldId, uniqAnswerId },
      editor.optionalQuestions,
    );
  /** An older guess is marked until it is changed; it may also be saved as it is. */
  const isToConfirm = ({ questionId }: EditorFieldSpec) => {
    // The mark goes away as soon as the local answer differs from the estimate that is stored.
    const known = editor.taxProfile[questionId];
    return (
      confirmsEstimates(editor.appFlow) &&
      known?.isEstimate === true &&
      isSameAnswer(known.answer, taxProfileLocalState[questionId]?.answer)
    );
  };
  // Rows that share a field id, such as the quarters of several states, must bring their own id,
  // or their marks and refs would mix.
  const idOf = (row: EditorFieldSpec) => row.id ?? row.fieldId;

  /** An empty box passes. */
  const failsCheck = (row: EditorFieldSpec) => {
    // Nobody can correct a disabled box, so its text is not checked.
    if (row.inputType !== 'textInput' || row.disabled) return false;
    const check = editor.checks?.[row.fieldId];
    // A row with a nested value brings its displayValue; others are looked up by field id. Null
    // and undefined become '', but a stored 0 becomes '0' and is checked.
    const text = String(row.displayValue ?? values[row.fieldId] ?? '');
    // The check sees the masked text, so a value stored in another form is not refused for its
    // form alone.
    return check !== undefined && text !== '' && !check(maskOf(row)?.(text) ?? text);
  };
  const isWrong = (row: EditorFieldSpec) => row.isWrong || failsCheck(row);
  // Set when a box is left or when Save finds faults, so a half-typed text is not shown as an
  // error.
  const isMarked = (row: EditorFieldSpec) => errorFields[idOf(row)] === true;

  /** What each kind of input needs; the row has the last word. */
  const handlersOf = (row: EditorFieldSpec) => {
    const { fieldId } = row;
    const value = values[fieldId];
    const onSwitch = (_: string, chosen: boolean) => edit(fieldId, chosen);
    switch (row.inputType) {
      case 'textInput':
        return {
          displayValue: value,
          // The mask is applied at each keystroke, so the values already hold the masked text.
          onChangeText: (typed: string) => edit(fieldId, maskOf(row)?.(typed) ?? typed),
          // Leaving the box sets the mark if the text is wrong and clears it if it is right.
          onBlur: () => editor.setError(idOf(row), isWrong(row)),
          onSubmitEditing: editor.focusNextTextInput,
          blurOnSubmit: false,
          isError: isMarked(row) && isWrong(row),
          // A disabled row registers null in place of its input, so Return has nothing there to
          // focus.
          ref: (input: Parameters<typeof editor.registerInputRef>[1]) =>
            editor.registerInputRef(idOf(row), row.disabled ? null : input),
        };
      case 'multiChoice':
        return { answer: value, textProps: { numberOfLines: undefined } };
      case 'date':
        return { value, onChange: (date: string) => edit(fieldId, date) };
      case 'binaryRadio':
        return { value, onOptionPress: onSwitch };
      case 'switch':
        return { value, onChange: onSwitch };
      default:
        return {};
    }
  };

  const fieldOf = (row: EditorFieldSpec) => {
    // Takes out what the input itself has no use for. The remaining props are spread after the
    // handlers, which is how a quarter's own onChangeText replaces the one above.
    const { questionId, fieldId, uniqAnswerId, id, isWrong: _, ...input } = row;
    const marks = {
      isHighlighted: isHighlighted(row) || isToConfirm(row),
      isError: isMarked(row) && isWrong(row),
    };
    const boxStyle = 'inputContainerStyle' in row ? row.inputContainerStyle : undefined;
    const isChoice = row.inputType === 'multiChoice';
    return {
      ...handlersOf(row),
      ...input,
      id: idOf(row),
      disabled: showLoader || row.disabled,
      containerStyle: [{ marginBottom: 24 }, row.containerStyle],
      titleStyle: getInputFieldTitleStyle(
        [taxProfileEditStyles.inputOptionTitleStyle, row.titleStyle],
        { isHighlighted: marks.isHighlighted },
      ),
      inputContainerStyle: getInputFieldContainerStyle(
        [isChoice && taxProfileEditStyles.multiChoiceInputContainer, boxStyle],
        marks,
      ),
    } as EditorInput;
  };

  // A hidden row can neither block Save nor count as wrong.
  const shown = rows.filter((row) =>
    getQuestionFieldVisibility(
      editor.taxProfileRules[row.questionId],
      taxProfileLocalState,
      row,
      appYear,
    ),
  );
  // A text that fails its check but is not yet marked leaves Save enabled and is listed in wrong.
  // Pressing Save then makes EditorScreen show the errors instead of saving, and once marked, the
  // row blocks until its text passes. Estimates to confirm are highlighted but do not block.
  return {
    fields: shown.map(fieldOf),
    isBlocking: shown.some((row) => isHighlighted(row) || (isMarked(row) && failsCheck(row))),
    wrong: shown.filter(isWrong).map(idOf),
  };
};
