/*
 * Lays out the form for work type, profession, office, business and address. The shared hook holds
 * the edited values and the saved profile, and the row builders turn them into two groups of input
 * fields. Rows with a picker set the visible overlay, and the pickers write their result back
 * through the same editor object. Save hands everything to the hook, together with whether the
 * professions have changed.
 */
import { View } from 'react-native';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { InputQuestion, taxProfileEditStyles } from '@/kit/Questions';
import { logInfoEvent } from '@/services/analytics/events';
import { choicesOf } from '@/taxProfile/answerForms';
import { OVERLAY, type TaxProfileOverlay } from '@/taxProfile/editorTexts';
import { hasSameEntries } from '@/taxProfile/sameAnswer';
import { type EditorProps, EditorScreen, getInputFields, useTaxProfileEditScreen } from '../shared';
import { getBusinessAddressFields } from './businessAddress';
import { CHOICES, getBusinessFields, getOfficeText } from './fields';
import { ProfessionalPickers } from './pickers';
import { SETTINGS } from './settings';

export const EditProfessionalDetails = (props: EditorProps) => {
  const editor = useTaxProfileEditScreen(props, SETTINGS);
  // The values are what the form currently holds, while taxProfile is what was saved; comparing
  // the two tells whether the professions differ.
  const { values, taxProfile, setCurrentVisibleOverlay } = editor;

  // Returns a handler instead of acting at once, so it can be given to a row directly. The opening
  // is logged only where a screen name is passed.
  const open = (overlay: TaxProfileOverlay, screen?: string) => () => {
    if (screen) logInfoEvent({ short_desc: 'screen_view', screen });
    setCurrentVisibleOverlay(overlay);
  };

  // The office is stored as a code such as yes_lease, so its row gets the matching text as answer
  // in place of the raw value.
  const work = getInputFields(editor, [
    { ...CHOICES.workType, editField: open(OVERLAY.WORK_TYPE, 'type_of_work') },
    { ...CHOICES.profession, editField: open(OVERLAY.PROFESSION, 'profession') },
    {
      ...CHOICES.separateOffice,
      answer: getOfficeText(values.separate_office),
      editField: open(OVERLAY.SEPARATE_OFFICE),
    },
    ...getBusinessFields(values.home_address_as_business_address),
  ]);
  // Built apart from the first group because it has its own heading, which is left out together
  // with the divider when no address field is to be shown.
  const address = getInputFields(
    editor,
    getBusinessAddressFields(editor, open(OVERLAY.RESIDENTIAL_STATE)),
  );
  // Other professions bring other deductions.
  const mayReanalyse = !hasSameEntries(
    values[F.PROFESSION],
    choicesOf(taxProfile[Q.PROFESSION]?.answer),
  );
  // The comparison is made anew at each render, so adding a profession and removing it again
  // brings Save back to the plain case without a question.
  return (
    <EditorScreen
      editor={editor}
      forms={[work, address]}
      onSave={() => editor.handleOnPressSave(mayReanalyse)}
      overlays={<ProfessionalPickers editor={editor} />}
    >
      <InputQuestion
        title="Professional details"
        containerStyle={taxProfileEditStyles.block}
        inputFieldProps={work.fields}
      />
      {address.fields.length > 0 ? (
        <>
          <View style={taxProfileEditStyles.thickHorizontalLine} />
          <InputQuestion
            title="Registered business address"
            questionTitleTextStyle={taxProfileEditStyles.blockTitle}
            containerStyle={taxProfileEditStyles.block}
            inputFieldProps={address.fields}
          />
        </>
      ) : null}
    </EditorScreen>
  );
};
