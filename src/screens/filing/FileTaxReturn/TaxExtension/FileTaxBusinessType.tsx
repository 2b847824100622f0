/*
 * Asks for the type of business and either requests the extension at once or leads to the details
 * first. On Continue the answer is posted, then, for all but a sole proprietor, the extension is
 * requested. Only when all of that succeeded is the answer put in the store and the next step
 * opened. useExtensionRequest carries the request and the saving state, which locks the options
 * and the button meanwhile.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUSINESS_TYPE_OPTIONS, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { useWhenInFront } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { postTaxProfileQuestion } from '@/services/api/taxEngine';
import { TaxProfileGate } from '@/shared/TaxProfile';
import { dispatch } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { notifySaved } from '../data/notSaved';
import { FILE_TAX_NAV_HEADER_TEXT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { logExtensionClick, SOLE_PROPRIETOR, useBusinessType } from './extension';
import { notifyRequested, requestExtension, useExtensionRequest } from './useExtensionRequest';

const OPTIONS = Object.values(BUSINESS_TYPE_OPTIONS);

const BusinessType = ({ navigation }: StepProps<'FileTaxBusinessType'>) => {
  const whenInFront = useWhenInFront();
  const { appYear } = useFileTaxReturnContext();
  const saved = useBusinessType();
  // The saved answer is looked up among the options, so a value that is not offered leaves nothing
  // chosen and Continue disabled. It is read on the first render only; later changes in the store
  // do not move the choice.
  const [chosen, setChosen] = useState(OPTIONS.find(({ value }) => value === saved)?.value);
  const { isSaving, send } = useExtensionRequest();

  const save = () => {
    logExtensionClick('PRIMARY', 'Continue', 'FileTaxProgressStatus');
    // Decides three things below: whether the extension is requested now, which step follows and
    // which notice is given.
    const isSole = chosen === SOLE_PROPRIETOR;
    const questionId = TAX_PROFILE_QUESTIONS.BUSINESS_TYPE;
    // The order matters: if posting the answer fails, the await throws and no extension is
    // requested. If the request for the extension fails, the whole fails too, and another press
    // posts the answer again.
    const request = async () => {
      await postTaxProfileQuestion({ question_id: questionId, answer: chosen, years: [appYear] });
      // Of a sole proprietor the extension needs more details first.
      if (!isSole) await requestExtension();
    };
    return send(request(), () => {
      // Waits for the whole request. For a company whose extension was refused, the store
      // therefore keeps its earlier answer.
      dispatch(saveTaxProfileAnswerToStore({ questionId, answer: chosen }, appYear));
      // Gets two alternatives, the next step and a notice. A sole proprietor's notice speaks only
      // of the saved answer, as no extension has been requested at that point.
      whenInFront(
        () => navigation.navigate(isSole ? 'FileTaxExtensionDetails' : 'FileTaxExtensionSuccess'),
        isSole ? notifySaved : notifyRequested,
      );
    });
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      showLoader={isSaving}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonDisabled={!chosen || isSaving}
      primaryButtonOnPress={save}
    >
      <Text fontSize={24} fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
        Tax filing status
      </Text>
      <View role="radiogroup" aria-label="Tax filing status">
        {OPTIONS.map(({ text, value }) => (
          <CheckBoxWithTitle
            key={value}
            isRadio
            title={text}
            checked={value === chosen}
            disabled={isSaving}
            onPress={() => {
              // Logged on each press, also on the option that is already chosen.
              logExtensionClick('RADIO', text, 'FileTaxBusinessType');
              setChosen(value);
            }}
          />
        ))}
      </View>
    </VelmorScreen>
  );
};

/**
 * The gate stands outside because BusinessType takes the saved answer into its state when it
 * mounts.
 */
export const FileTaxBusinessType = (props: StepProps<'FileTaxBusinessType'>) => (
  <TaxProfileGate navigation={props.navigation} middleTitle={FILE_TAX_NAV_HEADER_TEXT}>
    <BusinessType {...props} />
  </TaxProfileGate>
);

const styles = StyleSheet.create({ title: { marginVertical: 24 } });
