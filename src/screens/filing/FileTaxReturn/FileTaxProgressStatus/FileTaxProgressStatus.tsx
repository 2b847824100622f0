/*
 * Shows how far the filing has come and offers the button that resumes it. Each time the screen
 * gains focus it fetches the flow data into the filing context, and what is drawn is read from
 * there. The ids of the pending status and its part choose the button's title, decide on the
 * upload item and go with the event that lets the flow pick the next step. A failed fetch replaces
 * the screen with an error overlay whose only way is back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { commonStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { FILE_TAX_NAV_HEADER_TEXT, SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { getExtensionInfo, getPrimaryButtonTitle, isUploadPending } from './statusTexts';
import { TaxFilingProgress } from './TaxFilingProgress';
import { UploadDocActionItem } from './UploadDocActionItem';

/** How far the filing is, and the way on. */
export const FileTaxProgressStatus = ({ navigation }: StepProps<'FileTaxProgressStatus'>) => {
  const filing = useFileTaxReturnContext();
  const { appYear, fileTaxProgressStatusData, fetchAndSaveFileTaxFlowData } = filing;
  const sendFilingEvent = filing.useFileTaxNavigation(navigation, 'FileTaxProgressStatus');
  const [showError, setShowError] = useState(false);
  // The header, the back handler and the error overlay share this, so leaving goes through the
  // filing flow whichever way is used.
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  useBackHandler(goBack);

  // The effect runs again when its callback changes. Without useCallback every render would start
  // a fetch, whose result renders the screen again, and so on without end. This also relies on the
  // fetch function keeping its identity between renders.
  useFocusEffect(
    useCallback(() => {
      // What fails after another step has come to the front is asked for anew on the way back.
      let isInFront = true;
      // Both outcomes are handled in one call, so the promise leaves no rejection behind. A
      // success also takes away the error of an earlier attempt.
      fetchAndSaveFileTaxFlowData().then(
        () => isInFront && setShowError(false),
        (error) => {
          if (isInFront) setShowError(true);
          // Reported even if the user has moved on, while the overlay is shown only when the
          // screen is still in front.
          captureSentryException(error, 'TaxFilingDataError');
        },
      );
      // Runs on losing focus as well as on unmounting. Each focus has its own flag, so a late
      // answer to an earlier visit cannot change what a later one shows.
      return () => {
        isInFront = false;
      };
    }, [fetchAndSaveFileTaxFlowData]),
  );

  // There may be no pending data before the first answer, in which case both ids below become null
  // and the texts have to cope with that.
  const { status, sub_status_data } = filing.pendingStatusData ?? {};
  const part = sub_status_data?.in_progress_sub_status;
  const pendingStatus = status?.id ?? null;
  const pendingSubStatus = part?.id ?? null;
  const extension = getExtensionInfo(filing.extensionData.status);

  const resume = () => {
    logClickEvent({
      short_desc: 'TaxFilingStatusContinue',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Continue',
      extraParams: { Status: status?.display_name ?? '', SubStatus: part?.display_name ?? '' },
    });
    // The flow gets the ids, whereas the click event above carries the display names, with an
    // empty string for a missing one.
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK, { pendingStatus, pendingSubStatus });
  };

  // Has to stay below the hooks, since an early return above one of them would change their order
  // between renders.
  if (showError)
    return (
      <CompStatusOverlay2
        isVisible
        overlayType={OVERLAY_TYPE.ERROR}
        screen="FileTaxProgressStatus"
        buttonTitle="Go Back"
        onButtonPress={goBack}
        onBack={goBack}
      />
    );
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      onBackPress={goBack}
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={getPrimaryButtonTitle(pendingStatus, pendingSubStatus)}
      primaryButtonOnPress={resume}
    >
      <View style={styles.content}>
        <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
          {`${appYear} Tax filing status`}
        </Text>
        {extension ? (
          <View style={[commonStyles.card, styles.extension]}>
            <Icon type={extension.icon} color={themeColor.white} />
            <Text style={styles.extensionText}>{extension.text}</Text>
          </View>
        ) : null}
        {isUploadPending(pendingStatus, pendingSubStatus) ? (
          <UploadDocActionItem navigation={navigation} />
        ) : null}
        {fileTaxProgressStatusData.length > 0 ? (
          <TaxFilingProgress statusDetails={fileTaxProgressStatusData} />
        ) : null}
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 16 },
  extension: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  extensionText: { flex: 1 },
});
