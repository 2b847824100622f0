/*
 * Asks one question with a single choice, whether to link another account first, and moves the
 * flow on after saving. The chosen position is the only local state; Next stays disabled until
 * there is one and while a write runs. The answer is turned into a boolean that goes into the log
 * and into the navigation event, which lets the flow pick the next step.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { ObjectiveQuestion } from '@/kit/Questions';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { notifySaved } from './data/notSaved';
import {
  FILE_TAX_NAV_HEADER_TEXT,
  FILE_TAX_STATUS,
  FILE_TAX_SUB_STATUS,
  LINK_ACCOUNT_OPTIONS,
  SCREEN_EVENT,
} from './data/vocabulary';
import { useFileTaxReturnContext } from './FileTaxReturnContext';
import type { StepProps } from './flow';
import { useStatusWrite } from './hooks/useStatusWrite';

/**
 * The chosen value is a position in this list, so the list shown and the one read in goOn have to
 * be the same.
 */
const OPTIONS = Object.values(LINK_ACCOUNT_OPTIONS);

/** Whatever account is missing, its deductions are too: people may link it first. */
export const FileTaxReturnLinkAccount = ({ navigation }: StepProps<'FileTaxReturnLinkAccount'>) => {
  const { appYear, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxReturnLinkAccount');
  const { isSaving, save } = useStatusWrite();
  const whenInFront = useWhenInFront();
  // -1 stands for no answer. Position 0 is a real answer, so a test for a choice has to compare
  // with -1 and not rely on truthiness.
  const [chosen, setChosen] = useState(-1);
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  useBackHandler(goBack);

  const goOn = async () => {
    // Compares the option itself and not its position, so reordering the options does not change
    // the meaning.
    const linkNewAccount = OPTIONS[chosen] === LINK_ACCOUNT_OPTIONS.LINK_ANOTHER;
    logClickEvent({
      text: 'Next',
      short_desc: 'TaxFilingLinkAccounts',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { Link_New_Account: linkNewAccount },
    });
    // The same status is written for either answer; the choice itself is not part of this request.
    const isSaved = await save({
      app_year: appYear,
      completed_return_status: FILE_TAX_STATUS.FIND_DEDUCTIONS,
      completed_return_sub_status: FILE_TAX_SUB_STATUS.LINK_ALL_ACCOUNTS,
    });
    // The event follows only a successful write, so the flow does not get ahead of what the
    // backend has stored. After a failed one the choice is kept and Next works again.
    if (isSaved)
      whenInFront(
        () => sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK, { linkNewAccount }),
        notifySaved,
      );
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      showLoader={isSaving}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goOn}
      primaryButtonDisabled={chosen === -1 || isSaving}
    >
      <ObjectiveQuestion
        isRadio
        imageSource={assetIndex.bankCards}
        containerStyle={styles.question}
        imageContainerStyle={styles.pictureArea}
        imageStyle={styles.picture}
        title="Make sure all accounts used for business are linked"
        subTitle="This will result in greater accuracy and maximum tax savings"
        options={OPTIONS}
        selectedOption={({ index }) => index === chosen}
        onOptionPress={({ index }) => setChosen(index)}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  question: { flex: 1 },
  pictureArea: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 120, height: 120, resizeMode: 'contain' },
});
