/*
 * Draws the waiting screen from the state that useAnalyzingExpenses returns: a title, an
 * animation, a progress bar, and either an error overlay or a sheet about slow banks when the hook
 * asks for them. The bar receives the polling flags and the callbacks that continue it or lead on,
 * so the hook and the bar together decide when the screen ends. This component only adds the
 * condition of focus and the choice of when the waiting note appears.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { ColoredStatusBar } from '@/kit/ColoredStatusBar';
import { useBackHandler } from '@/kit/hooks';
import { CompStatusOverlay } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { AnalyzingProgressBar } from './components/AnalyzingProgressBar';
import { WebhookDelayOverlayRevamp } from './components/WebhookDelayOverlay';
import { useAnalyzingExpenses } from './hooks/useAnalyzingExpenses';

/**
 * Shown only during onboarding, when loadingFinishCount is exactly 1 and canMoveFwd is still
 * false. With a count of 0, or once canMoveFwd turns true, its place stays empty. The polite live
 * region lets a screen reader announce it without interrupting.
 */
const WaitNote = () => (
  <Text center color={themeColor.silver} style={styles.note} accessibilityLiveRegion="polite">
    {'Sometimes it may take\nup to '}
    <Text fontWeight="SemiBold">10</Text>
    {' minutes.\nWe will notify you once complete.'}
  </Text>
);

/** Where the user waits while the backend classifies the expenses. */
export const AnalyzingExpensesRevamp = () => {
  // Called once, here, and handed down in parts, so the bar, the overlay and the sheet all follow
  // the same analysis.
  const analysis = useAnalyzingExpenses();
  const { overlay, isOnboardingComplete, loadingFinishCount, canMoveFwd } = analysis;
  // A stack keeps this screen mounted beneath the one opened over it. Without this flag the
  // overlay and the sheet could appear over that other screen; with it they hide, and return with
  // the focus if the hook still wants them.
  const isFocused = useIsFocused();
  useBackHandler();
  return (
    <VelmorScreen useNewBackground withoutHeader scrollableChildren wrapperStyles={styles.content}>
      <ColoredStatusBar backgroundColor={themeColor.onbRevampBgColor} />
      <CompStatusOverlay
        overlayType={overlay.overlayType}
        isVisible={overlay.visible && isFocused}
        buttonTitle="Go Back"
        onButtonPress={() => analysis.dismissOverlay(OVERLAY_TYPE.ERROR)}
        screen={APP_ROUTE_NAMES.Levels.AnalyzingExpenses}
      />
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        {'A.I. is analyzing your\nexpenses'}
      </Text>
      <Animation source={animationIndex.analysisRevamp} style={styles.animation} />
      <AnalyzingProgressBar
        continuePolling={analysis.continuePolling}
        firstTrySuccessful={analysis.firstTrySuccessful}
        loadingFinishCount={loadingFinishCount}
        canMoveFwd={canMoveFwd}
        pseudoStoppingPoint={analysis.pseudoStoppingPoint}
        goToNextScreen={analysis.nextScreenToDisplay}
        continueNextProgress={analysis.continueNextProgress}
        showBottomPercentage
      />
      <View style={styles.noteArea}>
        {!isOnboardingComplete && loadingFinishCount === 1 && !canMoveFwd ? <WaitNote /> : null}
      </View>
      {/* The sheet lies above all screens, so it must not outlast the sight of its own. */}
      {analysis.showWebhookPopUp && isFocused ? (
        <WebhookDelayOverlayRevamp
          isVisible
          isUserBlocked={analysis.isUserBlockedOnOverlay}
          isUploadStatementsView={analysis.isUploadStatementsView}
          plaidInstitutions={analysis.plaidInstitutions}
          uploadedStatements={analysis.uploadedStatements}
          onPlaid={analysis.goToPlaidLink}
          onContinue={analysis.handleOnContinue}
          onWait={analysis.handleOnWait}
        />
      ) : null}
    </VelmorScreen>
  );
};

export const AnalyzingExpensesFC = () => <AnalyzingExpensesRevamp />;

const styles = StyleSheet.create({
  content: { justifyContent: 'center', paddingVertical: 24 },
  animation: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 320,
    aspectRatio: 1,
    marginVertical: 8,
  },
  // Holds the note's place, so that nothing jumps when it comes.
  noteArea: { minHeight: 72, marginTop: 24 },
  note: { lineHeight: 24 },
});
