/*
 * Shows the prepared return as a PDF and ties together reading, asking and signing. One hook loads
 * the link to the document, another prepares the signing, and a third runs the messages and gets
 * the signing function so that it can call it after a confirmation. The status in the shared
 * review data decides whether reading is reported and where the main button leads. A missing link
 * or a broken PDF ends in one error overlay.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { PdfDocument } from '@/kit/PdfDocument';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { updateReviewEsignDocStatus } from '@/services/api/taxEngine';
import { selectReviewEsignPinchAnimationSeenOnce } from '@/store/selectors/user';
import { useSelector } from '@/store/useSelector';
import { navigateToTaxProgressScreen } from '../data/navigateToTaxProgressScreen';
import { SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { MessageSheet } from './MessageSheet';
import { PinchHint } from './PinchHint';
import { QuestionsBar } from './QuestionsBar';
import { ReviewOnComputer } from './ReviewOnComputer';
import { useProceedToEsign } from './useProceedToEsign';
import { useReviewData } from './useReviewData';
import { useReviewMessages } from './useReviewMessages';

/** People read the prepared return here, ask about it, and go on to sign it. */
export const FileTaxReturnDocument = ({ navigation }: StepProps<'ReviewAndEsignViewDoc'>) => {
  const { appYear, reviewEsignData, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'ReviewAndEsignViewDoc');
  const { docLink, reload } = useReviewData();
  // Must come before the messages, which take over its proceed function.
  const { isPreparing, proceed } = useProceedToEsign({ navigation, sendFilingEvent, reload });
  const messages = useReviewMessages(navigation, proceed);
  const [hasPdfFailed, setHasPdfFailed] = useState(false);
  const [isRead, setIsRead] = useState(false);
  const isHintSeen = useSelector(selectReviewEsignPinchAnimationSeenOnce);
  // The link has three states: undefined while it loads, null when loading failed, and otherwise
  // the address. A PDF that cannot be shown counts as the same failure.
  const hasFailed = docLink === null || hasPdfFailed;

  // Serves the header button and the back handler alike, so each way back is logged before the
  // flow hears of it.
  const goBack = () => {
    logClickEvent({
      short_desc: 'pdfreviewscreen_back',
      type: CLICK_EVENT_TYPE.BACK,
      text: 'IMAGE',
    });
    sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  };
  useBackHandler(goBack);

  const onPdfLoadComplete = async () => {
    // Only a return that is still waiting to be read is reported as viewed; a later status such as
    // 'ACCEPTED' is not set back by opening the document again.
    if (reviewEsignData.status === 'READY_TO_REVIEW') {
      const status = 'VIEW_RETURNS';
      // A failed update is reported and swallowed here, so it neither disturbs the reading nor
      // keeps the line after it from running.
      await updateReviewEsignDocStatus({ year: appYear, status }).catch((error) =>
        captureSentryException(error, `ReviewDocStatusUpdateFailed-${status}`),
      );
    }
    // Set after the update has ended either way. The pinch hint depends on it and so does not
    // appear over a document that is still loading.
    setIsRead(true);
  };

  const handlePrimaryButtonPress = () => {
    // An accepted return needs no second signature, so the button leads to the progress screen.
    if (reviewEsignData.status === 'ACCEPTED') return navigateToTaxProgressScreen(navigation);
    // With open questions the person has to confirm first, and the messages hook then carries on
    // with proceed. Without any, signing starts at once.
    return messages.hasOpenQuestions ? messages.confirmProceeding() : proceed();
  };
  return (
    <VelmorScreen
      screen="FileTaxReturnDocument"
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle="Review tax return"
      containerStyle={styles.content}
      showLoader={isPreparing || messages.isSendingLink}
      overlayProps={{
        isVisible: docLink === undefined || hasFailed,
        overlayType: hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        // The error overlay offers no second try on this screen; its button leaves for the
        // progress screen.
        onButtonPress: () => navigateToTaxProgressScreen(navigation),
      }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Proceed to e-sign"
      primaryButtonOnPress={handlePrimaryButtonPress}
      primaryButtonDisabled={isPreparing}
    >
      <View style={styles.document}>
        {docLink && !hasPdfFailed ? (
          <PdfDocument
            url={docLink}
            name="tax return"
            failure="FailedToLoadPDF"
            onLoad={onPdfLoadComplete}
            onFailed={() => setHasPdfFailed(true)}
          />
        ) : null}
        {messages.isBannerShown ? <ReviewOnComputer onPress={messages.sendLink} /> : null}
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Ask a CPA about your return"
          style={styles.ask}
          onPress={messages.ask}
        >
          <Icon type="ASK_CPA" color={themeColor.black} />
        </Touchable>
      </View>
      {reviewEsignData.total_queries ? (
        <QuestionsBar counts={reviewEsignData} onPress={messages.openQuestions} />
      ) : null}
      {isRead && !isHintSeen ? <PinchHint /> : null}
      <MessageSheet {...messages.sheet} />
    </VelmorScreen>
  );
};

/**
 * The document area clips its content and takes the free height, and the round button is placed
 * against its lower right corner, so it stays above the questions bar.
 */
const styles = StyleSheet.create({
  content: { marginHorizontal: 0, marginBottom: 12 },
  document: { flex: 1, overflow: 'hidden' },
  ask: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.velmorGreen,
  },
});
