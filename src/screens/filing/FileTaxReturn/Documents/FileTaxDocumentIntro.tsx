/*
 * Introduces the document upload and opens it over this same screen. The button first logs the
 * click, then either turns to the extension offer, if its window is open, or mounts the web
 * overlay. While the overlay is shown, the addresses it reports come back to followPage, which
 * reads a signal from them and leaves for the progress status or the invitation of friends. A
 * loading overlay covers the screen until it is known whether the extension is on offer.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { DocUploadWebOverlay, getUploadSignal } from '@/shared/DocUploadWebOverlay';
import { navigateToTaxProgressScreen } from '../data/navigateToTaxProgressScreen';
import { FILE_TAX_NAV_HEADER_TEXT, SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { useExtensionWindow } from './useExtensionWindow';

/**
 * One press is logged as three events, each with a description of its own; they go out before the
 * branch, so a press that leads to the extension offer is logged as an upload too.
 */
const logUpload = () => {
  const type = CLICK_EVENT_TYPE.PRIMARY;
  logClickEvent({ short_desc: 'TaxFilingProfileComplete', text: 'Required documents', type });
  logClickEvent({
    short_desc: 'TODU_landing',
    text: 'Continue with mobile',
    type: 'option',
    screen: 'TODU_mweb',
  });
  logClickEvent({
    short_desc: 'doc_upload',
    text: 'Upload documents',
    type,
    platformsInfo: { uxcam: true },
  });
};

/** Leads to the page on which the accountants get their documents. */
export const FileTaxDocumentIntro = ({ navigation }: StepProps<'FileTaxDocumentIntro'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxDocumentIntro');
  const extension = useExtensionWindow();
  const [isUploading, setIsUploading] = useState(false);
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  useBackHandler(goBack);
  // Runs on each focus, so coming back from a later screen counts as another view. The callback
  // must stay the same between renders, or the event would be logged again with each one while the
  // screen is in front.
  useFocusEffect(
    useCallback(() => {
      logInfoEvent({ short_desc: 'screen_view', screen: 'doc_upload_setup_screen' });
    }, []),
  );

  // An open extension window takes precedence: the user goes to that offer and the upload page is
  // not mounted.
  const upload = () => {
    logUpload();
    if (extension.isOpen) navigation.navigate('FileTaxExtensionIntro');
    else setIsUploading(true);
  };
  // Gets the addresses the page moves to. One that carries none of the three signals changes
  // nothing, so ordinary moves within the page leave the overlay up.
  const followPage = (url: string) => {
    const signal = getUploadSignal(url);
    if (signal === 'submit' || signal === 'close') {
      // Takes the overlay down before leaving; this screen may stay mounted beneath the next one,
      // and the page would still lie over it on the way back.
      setIsUploading(false);
      navigateToTaxProgressScreen(navigation);
    } else if (signal === 'referral') {
      // The invitation belongs to no filing step, so it is reached with goTo instead of a filing
      // event.
      setIsUploading(false);
      goTo(navigation, 'ReferAndEarnInvite');
    }
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      screen="FileTaxDocumentIntro"
      onBackPress={goBack}
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      overlayProps={{ isVisible: extension.isLoading, overlayType: OVERLAY_TYPE.LOADING }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Upload documents"
      primaryButtonOnPress={upload}
    >
      <View style={styles.content}>
        <Image accessible={false} source={assetIndex.appreciate} style={styles.picture} />
        <Text center>You are almost there!</Text>
        <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
          Next, securely upload your tax documents.
        </Text>
        <Text center color={themeColor.silver}>
          The CPA team will analyze them and prepare your tax return.
        </Text>
      </View>
      {isUploading ? <DocUploadWebOverlay navigationURLListener={followPage} /> : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { flexShrink: 1, width: 160, height: 160, resizeMode: 'contain' },
});
