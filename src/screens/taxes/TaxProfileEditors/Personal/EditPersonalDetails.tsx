/*
 * Edits the name, SSN, phone number and home address of a person. The editor holds them as one
 * flat set of values, which SETTINGS splits into four answers for saving, with checks for three of
 * the fields. Two forms are built over that same editor, so one Save covers both blocks of the
 * page. The state is chosen in an overlay and comes back through editor.edit like any other
 * change.
 */
import { View } from 'react-native';
import {
  isPhoneNumberInSupportedFormatUS,
  validateSSN,
  validateZipcode,
} from '@/constants/helpers/formats';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { InputQuestion, taxProfileEditStyles } from '@/kit/Questions';
import { logInfoEvent } from '@/services/analytics/events';
import { getAddressFields } from '@/shared/TaxProfile';
import { SelectStateBottomOverlay } from '@/shared/UsStates';
import { OVERLAY } from '@/taxProfile/editorTexts';
import { getValidEmptyAnswer } from '@/taxProfile/helpers';
import { getPersonalDetails } from '@/taxProfile/views';
import {
  type EditorProps,
  EditorScreen,
  getInputFields,
  logDone,
  type SectionSettings,
  useTaxProfileEditScreen,
} from '../shared';
import { PERSON } from './fields';

const SETTINGS: SectionSettings<ReturnType<typeof getPersonalDetails>> = {
  section: 'BASIC_DETAILS',
  read: getPersonalDetails,
  // The rest pattern collects whatever is not named before it into the address. A new field in
  // getPersonalDetails therefore ends up in the home address unless it is named here and given an
  // answer of its own.
  toAnswers: ({ first_name_and_middle_initial, last_name, ssn, phone_number, ...address }) => [
    { question_id: Q.LEGAL_NAME, answer: { first_name_and_middle_initial, last_name } },
    { question_id: Q.SSN, answer: ssn },
    { question_id: Q.PHONE_NUMBER, answer: getValidEmptyAnswer(phone_number) },
    { question_id: Q.HOME_ADDRESS, answer: address },
  ],
  checks: {
    [F.SSN]: validateSSN,
    [F.ZIP_CODE]: validateZipcode,
    [F.PHONE_NUMBER]: isPhoneNumberInSupportedFormatUS,
  },
};

export const EditPersonalDetails = (props: EditorProps) => {
  const editor = useTaxProfileEditScreen(props, SETTINGS);

  const openStates = () => {
    logInfoEvent({ short_desc: 'preselected_state' });
    editor.setCurrentVisibleOverlay(OVERLAY.RESIDENTIAL_STATE);
  };
  // The state is kept as a list although only one can be chosen: Arizona is stored as ['Arizona'].
  const handleOverlayPrimaryPress = (state: string[]) => {
    editor.edit({ state });
    logDone('tax_profile_state_of_residence');
  };

  const person = getInputFields(editor, PERSON);
  // These specs come from a shared builder, which takes the callback that opens the state overlay.
  const home = getInputFields(
    editor,
    getAddressFields(Q.HOME_ADDRESS, { streetPlaceholder: 'Enter here', editState: openStates }),
  );
  return (
    <EditorScreen
      editor={editor}
      forms={[person, home]}
      overlays={
        <SelectStateBottomOverlay
          isOpen={editor.currentVisibleOverlay === OVERLAY.RESIDENTIAL_STATE}
          isSingleSelect
          middleText="State of residence"
          savedAnswer={editor.values.state}
          onPressPrimaryButton={handleOverlayPrimaryPress}
          onClose={editor.setNoOverlay}
        />
      }
    >
      <InputQuestion
        title="Your details"
        containerStyle={taxProfileEditStyles.block}
        inputFieldProps={person.fields}
      />
      <View style={taxProfileEditStyles.thickHorizontalLine} />
      <InputQuestion
        title="Home address"
        questionTitleTextStyle={taxProfileEditStyles.blockTitle}
        containerStyle={taxProfileEditStyles.block}
        inputFieldProps={home.fields}
      />
    </EditorScreen>
  );
};
