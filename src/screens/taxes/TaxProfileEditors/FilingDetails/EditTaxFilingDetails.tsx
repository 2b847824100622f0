/*
 * Edits the filing status, the spouse and the dependents of one tax year. The shared editor hook
 * reads the values, and the forms built from them go to EditorScreen, one for the main questions
 * and one for each dependent. Which dependent is open is kept here, above the list, because newer
 * answers from elsewhere can move that person to another position.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { validateEmail, validateSSN } from '@/constants/helpers/formats';
import {
  FIELD_ID as F,
  FILING_STATUS_ANSWER,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { InputQuestion, taxProfileEditStyles } from '@/kit/Questions';
import { logClickEvent } from '@/services/analytics/events';
import { SelectFilingStatusOverlay } from '@/shared/SelectFilingStatusOverlay';
import { OVERLAY } from '@/taxProfile/editorTexts';
import { getValidEmptyAnswer } from '@/taxProfile/helpers';
import { getFilingDetails } from '@/taxProfile/views';
import { getQuestionFieldVisibility } from '@/taxProfile/visibilityRules';
import {
  DependentDetails,
  type FilingValues,
  getDependentInputs,
  getNewPlace,
} from '../Dependents';
import {
  type EditorProps,
  EditorScreen,
  getInputFields,
  type SectionSettings,
  useTaxProfileEditScreen,
} from '../shared';
import { FILING_STATUS, HAS_DEPENDENTS, SPOUSE } from './fields';

const SETTINGS: SectionSettings<FilingValues> = {
  section: 'TAX_FILING_INFO',
  read: getFilingDetails,
  // Both spouse names travel as one answer. The question about having dependents is left out while
  // it is null, so an untouched question is not sent as answered.
  toAnswers: (values) => [
    { question_id: Q.FILING_STATUS, answer: values[F.FILING_STATUS] },
    {
      question_id: Q.SPOUSE_LEGAL_NAME,
      answer: { [F.FIRST_NAME]: values[F.FIRST_NAME], [F.LAST_NAME]: values[F.LAST_NAME] },
    },
    { question_id: Q.SPOUSE_EMAIL, answer: values[F.SPOUSE_EMAIL] },
    { question_id: Q.SPOUSE_SSN, answer: values[F.SPOUSE_SSN] },
    { question_id: Q.SPOUSE_DOB, answer: getValidEmptyAnswer(values[F.SPOUSE_DOB]) },
    { question_id: Q.DEPENDENT_DETAILS, answer: values.dependentDetails },
    ...(values[F.DEPENDENT] === null
      ? []
      : [{ question_id: Q.DEPENDENT, answer: values[F.DEPENDENT] }]),
  ],
  checks: {
    [F.SPOUSE_SSN]: validateSSN,
    [F.SPOUSE_EMAIL]: validateEmail,
    [F.DEP_SSN]: validateSSN,
  },
};

/** Who files like this supports somebody. */
const WITH_DEPENDENTS: readonly string[] = [
  FILING_STATUS_ANSWER.HEAD_OF_HOUSEHOLD,
  FILING_STATUS_ANSWER.QUALIFYING_WIDOWER,
];

export const EditTaxFilingDetails = (props: EditorProps) => {
  // The first dependent starts open. With an empty list this points at a place where nobody stands
  // yet.
  const [openDependent, setOpenDependent] = useState<number | null>(0);
  // Only the change of this count matters: as the key of the dependents' block it makes React
  // mount that block anew.
  const [moves, setMoves] = useState(0);
  // If Ben is open at 1 in Ann, Ben, Cleo and the newer list is Ben, Cleo, Dora, the open position
  // becomes 0 and the block is mounted anew. An unchanged position returns early, so a text box in
  // use is not torn down for nothing.
  const followOpenDependent = (newer: FilingValues, before: FilingValues) => {
    const place = getNewPlace(openDependent, before.dependentDetails, newer.dependentDetails);
    if (place === openDependent) return;
    setOpenDependent(place);
    setMoves(moves + 1);
  };
  // The callback is created on each render, so it compares against the position that was open in
  // that render.
  const editor = useTaxProfileEditScreen(props, { ...SETTINGS, onNewer: followOpenDependent });
  const { values, edit } = editor;

  // Such a status also answers the question about dependents with yes. Changing to another status
  // later does not take that back, because only the status is edited then.
  const setFilingStatus = (filing_status: string) =>
    edit({ filing_status, ...(WITH_DEPENDENTS.includes(filing_status) && { dependent: true }) });
  const setHasDependents = (_: string, dependent: boolean) => {
    logClickEvent({
      short_desc: 'tax_profile_dependents',
      text: HAS_DEPENDENTS.title,
      type: CLICK_EVENT_TYPE.OPTION,
    });
    edit({ dependent });
  };

  const form = getInputFields(editor, [
    { ...FILING_STATUS, editField: () => editor.setCurrentVisibleOverlay(OVERLAY.FILING_STATUS) },
    ...SPOUSE,
    { ...HAS_DEPENDENTS, onOptionPress: setHasDependents },
  ]);
  // Judged on the editor's local state, so the block appears as soon as an answer calls for it,
  // before the page is saved.
  const showsDependents = getQuestionFieldVisibility(
    editor.taxProfileRules[Q.DEPENDENT_DETAILS],
    editor.taxProfileLocalState,
    { questionId: Q.DEPENDENT_DETAILS },
    props.appYear,
  );
  // Forms are built for folded dependents too, since a gap in one of them can keep Save disabled.
  // Each carries a way to unfold itself.
  const dependents = values.dependentDetails.map((_, position) => ({
    ...getDependentInputs(editor, position),
    open: () => setOpenDependent(position),
  }));
  return (
    <EditorScreen
      editor={editor}
      forms={[form, ...dependents]}
      overlays={
        <SelectFilingStatusOverlay
          isOpen={editor.currentVisibleOverlay === OVERLAY.FILING_STATUS}
          isSingleSelect
          middleText={FILING_STATUS.title}
          savedAnswer={values[F.FILING_STATUS]}
          saveAnswer={setFilingStatus}
          onClose={editor.setNoOverlay}
          screen={`${props.appFlow ?? ''}_EditTaxFilingDetails`}
        />
      }
    >
      <InputQuestion
        title="Tax filing Information"
        containerStyle={taxProfileEditStyles.block}
        inputFieldProps={form.fields}
      />
      {showsDependents ? (
        <>
          <View style={taxProfileEditStyles.thickHorizontalLine} />
          <DependentDetails
            // A text box that is in use must not go on with the next person.
            key={moves}
            editor={editor}
            openPosition={openDependent}
            setOpenPosition={setOpenDependent}
          />
        </>
      ) : null}
    </EditorScreen>
  );
};
