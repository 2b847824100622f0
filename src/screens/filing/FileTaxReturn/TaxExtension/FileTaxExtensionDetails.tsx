/*
 * Collects the personal details and the home address, and requests the extension with them.
 * useDetailsForm holds the fields and checks them, and this screen adds the authorization, the
 * overlay for the state and the order of the requests. On Continue the form is checked, the
 * changed answers are saved, and then the extension is requested; success leads to the last step.
 * The button needs a ready form and the authorization, and is locked while a request runs.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { useWhenInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { InputQuestion, taxProfileEditStyles } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges, VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { TaxProfileGate } from '@/shared/TaxProfile';
import { SelectStateBottomOverlay } from '@/shared/UsStates';
import { dispatch } from '@/store/storeRef';
import { getChangedAnswers, saveChangedAnswers } from '@/taxProfile/answerSaves';
import { FILE_TAX_NAV_HEADER_TEXT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { logExtensionClick } from './extension';
import { useDetailsForm } from './useDetailsForm';
import { notifyRequested, requestExtension, useExtensionRequest } from './useExtensionRequest';

const SCREEN = 'FileTaxExtensionDetails';
const AUTHORIZATION =
  'I have verified my details and authorize Velmor to file a tax extension on my behalf.';

const ExtensionDetails = ({ navigation }: StepProps<'FileTaxExtensionDetails'>) => {
  const whenInFront = useWhenInFront();
  const { appYear } = useFileTaxReturnContext();
  const { isSaving, send } = useExtensionRequest();
  // Kept on this screen only and not among the saved answers, so it has to be given anew whenever
  // the screen is mounted.
  const [isAuthorized, setIsAuthorized] = useState(false);
  const [showsStates, setShowsStates] = useState(false);
  // Handed to the form, whose field for the state opens the overlay rather than taking typed text.
  const openStates = () => {
    logInfoEvent({ short_desc: 'preselected_state' });
    setShowsStates(true);
  };
  const form = useDetailsForm({ isSaving, openStates });

  // The overlay returns a list even though a single state can be chosen, for example ['Arizona'],
  // and the form keeps it as a list.
  const chooseState = (state: string[]) => {
    form.setState(state);
    logClickEvent({
      short_desc: 'tax_profile_state_of_residence',
      text: 'Done',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { state },
    });
  };
  const save = () => {
    // A form that does not pass is neither logged nor sent. A Social Security number such as
    // 000456789 stops here with its message.
    if (!form.check()) return;
    logExtensionClick('PRIMARY', 'Continue', SCREEN);
    // The same object serves the comparison and the save, so both start from the same known
    // answers and the same year.
    const known = { appYear, known: form.known };
    // Worked out before the request starts, so what is typed later cannot alter what is being
    // saved.
    const changed = getChangedAnswers(form.getAnswers(), known);
    const request = async () => {
      // With nothing changed the save is skipped and the extension is requested directly. If the
      // save fails, the await throws and the extension is not requested.
      if (changed.length > 0) await dispatch(saveChangedAnswers(changed, known));
      // Only now: the accountants ask for it with these details.
      await requestExtension();
    };
    return send(request(), () => {
      // Runs after the save and the request both succeeded. The second function is the notice that
      // can take the place of the navigation.
      whenInFront(() => navigation.navigate('FileTaxExtensionSuccess'), notifyRequested);
    });
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      showLoader={isSaving}
      stickyfooter={
        <CheckBoxWithTitle
          isCheckboxMultiline
          title={AUTHORIZATION}
          checked={isAuthorized}
          disabled={isSaving}
          onPress={() => {
            // Logged when the box is ticked and when the tick is removed; the text sent is the
            // same in both cases.
            logExtensionClick('CHECKBOX', AUTHORIZATION, SCREEN);
            setIsAuthorized(!isAuthorized);
          }}
          textStyle={styles.authorization}
          containerStyle={styles.checkBox}
        />
      }
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonDisabled={!form.isReady || !isAuthorized || isSaving}
      primaryButtonOnPress={save}
    >
      <KeyboardAwareView style={scrollsToEdges} contentContainerStyle={styles.form}>
        <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
          Confirm your details to file a tax extension
        </Text>
        <Text center color={themeColor.silver} style={styles.subTitle}>
          A tax extension helps you avoid late fees from the IRS
        </Text>
        <InputQuestion containerStyle={taxProfileEditStyles.block} inputFieldProps={form.person} />
        <View style={taxProfileEditStyles.thickHorizontalLine} />
        <InputQuestion
          title="Home address"
          questionTitleTextStyle={taxProfileEditStyles.blockTitle}
          containerStyle={taxProfileEditStyles.block}
          inputFieldProps={form.home}
        />
      </KeyboardAwareView>
      <SelectStateBottomOverlay
        isOpen={showsStates}
        isSingleSelect
        middleText="State of residence"
        savedAnswer={form.state}
        onPressPrimaryButton={chooseState}
        onClose={() => setShowsStates(false)}
      />
    </VelmorScreen>
  );
};

/**
 * The gate wraps the form from outside, so the hooks of ExtensionDetails belong to a component of
 * their own and run only when the gate renders it.
 */
export const FileTaxExtensionDetails = (props: StepProps<'FileTaxExtensionDetails'>) => (
  <TaxProfileGate navigation={props.navigation} middleTitle={FILE_TAX_NAV_HEADER_TEXT}>
    <ExtensionDetails {...props} />
  </TaxProfileGate>
);

const styles = StyleSheet.create({
  form: { paddingVertical: 16 },
  subTitle: { marginTop: 8 },
  checkBox: { marginTop: 8 },
  authorization: { marginVertical: 0, fontSize: 13, lineHeight: 20 },
});
