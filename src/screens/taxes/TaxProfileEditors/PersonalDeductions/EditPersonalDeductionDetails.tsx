/*
 * Edits personal expenses and deductions: two multiple choices with amount fields between them.
 * The choices are values of the shared editor, while the amount fields come from a hook of their
 * own and only join the list of inputs here. Confirming a picker changes the values, closes it and
 * fetches the itemized deduction anew through useDeductionPreview. That hook also supplies onSaved
 * for the shared save and a refreshing flag that shows the loader.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { InputQuestion } from '@/kit/Questions';
import { logClickEvent } from '@/services/analytics/events';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { choicesOf } from '@/taxProfile/answerForms';
import { OVERLAY } from '@/taxProfile/editorTexts';
import { getOptionIndices, getOptionTitles } from '../OptionPicker';
import {
  type EditorFieldSpec,
  type EditorProps,
  EditorScreen,
  EditTaxProfileScreenOverlay,
  getInputFields,
  type SectionSettings,
  useTaxProfileEditScreen,
} from '../shared';
import {
  OTHER_ROWS,
  SCHEDULE_A_ROWS,
  SelectOtherPersonalADeductions,
  SelectScheduleADeductions,
} from './pickers';
import { SCREEN, useAmountFields } from './useAmountFields';
import { useDeductionPreview } from './useDeductionPreview';

const readChoices = (answers: TaxProfileAnswerMap) => {
  // Tested for truth below: a missing answer becomes null, while [] is truthy and goes through
  // choicesOf.
  const others = answers[Q.OTHER_PERSONAL_DEDUCTIONS]?.answer;
  return {
    [F.SCHEDULE_A_DEDUCTIONS]: choicesOf(answers[Q.ITEMIZE_DEDUCTION]?.answer),
    // An empty list is an answer too.
    [F.OTHER_PERSONAL_DEDUCTIONS]: others ? choicesOf(others) : null,
  };
};

const SETTINGS: SectionSettings<ReturnType<typeof readChoices>> = {
  section: 'PERS_EXP_DEDUCTION',
  read: readChoices,
  // A question without an answer is left out, so saving the section does not answer it by
  // accident. With others null one entry is returned, with [] two.
  toAnswers: ({ schedule_a_deductions, other_personal_deductions: others }) => [
    { question_id: Q.ITEMIZE_DEDUCTION, answer: schedule_a_deductions },
    ...(others ? [{ question_id: Q.OTHER_PERSONAL_DEDUCTIONS, answer: others }] : []),
  ],
};

const logEdit = (short_desc: string) =>
  logClickEvent({ short_desc, type: CLICK_EVENT_TYPE.IMAGE, screen: SCREEN });

export const EditPersonalDeductionDetails = (props: EditorProps) => {
  // Has to run before the edit hook, which takes its onSaved.
  const { isRefreshing, fetchItemizedDeduction, onSaved } = useDeductionPreview(props.appYear);
  const form = useTaxProfileEditScreen(props, { ...SETTINGS, onSaved });
  // Combines both reasons for a loader. Code below must use editor and not form, or a running
  // refresh would not show.
  const editor = { ...form, showLoader: form.showLoader || isRefreshing };
  const { values, currentVisibleOverlay, setCurrentVisibleOverlay, setNoOverlay } = editor;
  const { schedule_a_deductions, other_personal_deductions } = values;

  // Shared end of both pickers; changes holds only the list that was just confirmed.
  const choose = (changes: Partial<typeof values>) => {
    editor.edit(changes);
    setNoOverlay();
    // The constant schedule_a_deductions still has the value of this render, so a new list must
    // come from changes. The fallback serves the other picker, which leaves Schedule A alone;
    // since ?? replaces only null and undefined, an empty new list is used as it is. The call is
    // not awaited, so the picker closes at once.
    void fetchItemizedDeduction(changes.schedule_a_deductions ?? schedule_a_deductions);
  };
  const setPersonalExpenseSourceAnswer = (indices: number[]) =>
    choose({ schedule_a_deductions: getOptionTitles(SCHEDULE_A_ROWS, indices) });
  const setOtherPersonalExpenseSourceAnswer = (indices: number[]) =>
    choose({ other_personal_deductions: getOptionTitles(OTHER_ROWS, indices) });

  const scheduleA: EditorFieldSpec = {
    questionId: Q.ITEMIZE_DEDUCTION,
    fieldId: F.SCHEDULE_A_DEDUCTIONS,
    inputType: 'multiChoice',
    title: 'Schedule A (Itemized) deductions',
    placeholder: 'Select that apply',
    editField: () => {
      setCurrentVisibleOverlay(OVERLAY.SCHEDULE_A_DEDUCTIONS);
      logEdit('edit_scha');
    },
  };
  // The dash as placeholder marks a question without an answer; an empty list gets the usual
  // prompt.
  const others: EditorFieldSpec = {
    questionId: Q.OTHER_PERSONAL_DEDUCTIONS,
    fieldId: F.OTHER_PERSONAL_DEDUCTIONS,
    inputType: 'multiChoice',
    title: 'Other personal deduction',
    placeholder: other_personal_deductions ? 'Select that apply' : '-',
    editField: () => {
      setCurrentVisibleOverlay(OVERLAY.OTHER_P_DEDUCTIONS);
      logEdit('edit_otherpersded');
    },
  };
  const amounts = useAmountFields(props.appYear);
  // The order of this list puts the amounts right below the Schedule A choice and the other
  // deductions last.
  const { fields } = getInputFields(editor, [scheduleA, ...amounts, others]);

  // Given to EditorScreen as onSave, so that the press is logged before the shared save starts.
  const save = () => {
    logClickEvent({
      short_desc: 'save',
      text: 'Save',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: SCREEN,
    });
    editor.handleOnPressSave();
  };
  return (
    <EditorScreen
      editor={editor}
      onSave={save}
      overlays={
        <>
          <EditTaxProfileScreenOverlay
            isOpen={currentVisibleOverlay === OVERLAY.SCHEDULE_A_DEDUCTIONS}
            onClose={setNoOverlay}
          >
            <SelectScheduleADeductions
              savedAnswerIndices={getOptionIndices(SCHEDULE_A_ROWS, schedule_a_deductions)}
              saveAnswer={setPersonalExpenseSourceAnswer}
            />
          </EditTaxProfileScreenOverlay>
          <EditTaxProfileScreenOverlay
            isOpen={currentVisibleOverlay === OVERLAY.OTHER_P_DEDUCTIONS}
            onClose={setNoOverlay}
          >
            <SelectOtherPersonalADeductions
              savedAnswerIndices={getOptionIndices(OTHER_ROWS, other_personal_deductions ?? [])}
              saveAnswer={setOtherPersonalExpenseSourceAnswer}
            />
          </EditTaxProfileScreenOverlay>
        </>
      }
    >
      <InputQuestion title="Personal expenses & deductions" inputFieldProps={fields} />
    </EditorScreen>
  );
};
