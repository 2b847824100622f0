import { formatEIN, formatSSN } from '@/constants/helpers/formats';
import { taxProfileEditStyles } from '@/kit/Questions';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import { getInputFieldContainerStyle, getInputFieldTitleStyle } from '@/taxProfile/fieldStyles';
import { getFieldHighlighted } from '@/taxProfile/sections';
import { getQuestionFieldVisibility } from '@/taxProfile/visibilityRules';
import type { EditorFieldSpec, EditorInput } from './types';
import type { TaxProfileEditScreenState } from './useTaxProfileEditScreen';

/** These two show the text masked but report what was typed. */
const maskOf = (row: EditorFieldSpec): ((text: string) => string) | undefined => {
  if (row.inputType !== 'textInput') return undefined;
  if (row.type === INPUT_TYPE.SSN) return formatSSN;
  return row.type === INPUT_TYPE.EIN ? formatEIN : undefined;
};

/**
 * The rows of a form that the rules show, ready for `InputQuestion`. Save stays disabled while one of
 * them `isBlocking`: a mandatory answer is missing or wrong.
 */
export const getInputFields = <Values extends object>(
  editor: TaxProfileEditScreenState<Values>,
  rows: readonly EditorFieldSpec[],
): { fields: EditorInput[]; isBlocking: boolean } => {
  const { taxProfileLocalState, appYear, errorFields, showLoader } = editor;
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
  const idOf = (row: EditorFieldSpec) => row.id ?? row.fieldId;

  /** What each kind of input needs; the row has the last word. */
  const handlersOf = (row: EditorFieldSpec) => {
    const { fieldId } = row;
    const value = values[fieldId];
    const onSwitch = (_: string, chosen: boolean) => edit(fieldId, chosen);
    switch (row.inputType) {
      case 'textInput': {
        const mask = maskOf(row);
        return {
          displayValue: value,
          onChangeText: (text: string) => edit(fieldId, mask ? mask(text) : text),
          onBlur: () => editor.handleOnBlur(fieldId as never),
          onSubmitEditing: editor.focusNextTextInput,
          blurOnSubmit: false,
          isError: errorFields[idOf(row)] === true,
          ref: (input: Parameters<typeof editor.registerInputRef>[1]) =>
            editor.registerInputRef(idOf(row), row.disabled ? null : input),
        };
      }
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
    const { questionId, fieldId, uniqAnswerId, id, ...input } = row;
    const marks = { isHighlighted: isHighlighted(row), isError: errorFields[idOf(row)] === true };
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

  const shown = rows.filter((row) =>
    getQuestionFieldVisibility(
      editor.taxProfileRules[row.questionId],
      taxProfileLocalState,
      row,
      appYear,
    ),
  );
  return {
    fields: shown.map(fieldOf),
    isBlocking: shown.some((row) => isHighlighted(row) || errorFields[idOf(row)] === true),
  };
};
