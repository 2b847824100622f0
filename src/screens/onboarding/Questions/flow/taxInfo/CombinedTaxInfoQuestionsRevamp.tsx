/*
 * Shows the tax questions one at a time in a panel at the bottom of the screen, with back and next
 * controls under them. The hook supplies the flow's state: the list of question ids, the current
 * index, the local answers and the loader and error flags. A page hands its answer to
 * saveAnswerToLocal, and the hook's values return as page props and as the state of the buttons.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { ColoredStatusBar } from '@/kit/ColoredStatusBar';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { BottomNavigationContainer } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Pager } from './Pager';
import { PAGES } from './pages';
import { useCombinedTaxInfoQuestionsRevamp } from './useCombinedTaxInfoQuestionsRevamp';

/**
 * The comparison with this height is strict, so a window of exactly 800 already gets the smaller
 * share.
 */
const SMALL_WINDOW_BELOW = 800;

/** Asks a few tax questions while the expenses are being fetched. */
export const CombinedTaxInfoQuestionsRevamp = () => {
  const flow = useCombinedTaxInfoQuestionsRevamp();
  const { carouselData, currentQuestionId, currentIndex, showLoader } = flow;
  const { height } = useWindowDimensions();
  // A window 700 high gives a panel of 665, one 1000 high a panel of 780. The height follows the
  // window, so it is worked out again when the window's size changes.
  const panelHeight = height * (height < SMALL_WINDOW_BELOW ? 0.95 : 0.78);
  // The pager also asks for the page that is sliding out, so the question is looked up by the
  // given index and not taken from currentQuestionId. An id without an entry in PAGES renders
  // nothing.
  const renderPage = (index: number) => {
    const questionId = carouselData[index];
    const Page = PAGES[questionId];
    return Page ? (
      <Page
        savedAnswer={flow.onboardingAnswerLocal[questionId]?.answer}
        saveAnswerToLocal={flow.saveAnswerToLocal}
        filedTaxExtensionAnswer={flow.filedTaxExtensionAnswer}
        showSubtitle={flow.showIncomeSourceSubtitle}
        currentQuestionId={currentQuestionId}
      />
    ) : null;
  };

  // Next is blocked by either flag, while Back depends on the index alone and stays usable during
  // loading. That is how a user can return and change an answer whose save is still running.
  return (
    <SafeAreaView style={styles.area}>
      <ColoredStatusBar backgroundColor={themeColor.offBlack} />
      <View style={styles.backdrop}>
        <Text
          center
          color={themeColor.silver}
          style={[styles.caption, { bottom: panelHeight + 80 }]}
        >
          A.I. is fetching your expenses...
        </Text>
        <View style={[styles.panel, { height: panelHeight }]}>
          <Pager
            index={currentIndex}
            isCentred={(index) =>
              carouselData[index] === TAX_PROFILE_QUESTIONS.MEANWHILE_INTRO_SCREEN
            }
            renderPage={renderPage}
          />
          <View style={styles.footer}>
            <BottomNavigationContainer
              numberOfProgressBar={carouselData.length}
              currentIndex={currentIndex}
              onBack={flow.goToPreviousQuestion}
              onNext={flow.goToNextQuestion}
              disableBack={currentIndex < 1}
              disableNext={flow.isPrimaryButtonDisabled || showLoader}
              isLoading={showLoader}
            />
          </View>
        </View>
      </View>
      <CompStatusOverlay2
        overlayType={OVERLAY_TYPE.ERROR}
        isVisible={flow.showError}
        buttonTitle="Go back"
        screen="CombinedTaxInfoQuestion"
        onButtonPress={flow.onDismissError}
        onBack={flow.onDismissError}
      />
    </SafeAreaView>
  );
};

/**
 * The panel's height comes from the whole window, but its parent lies inside the safe area, so
 * maxHeight keeps it from growing past that parent.
 */
const styles = StyleSheet.create({
  footer: { paddingHorizontal: 18, paddingTop: 12, paddingBottom: BUTTON_TO_EDGE },
  area: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: themeColor.offBlack },
  caption: { position: 'absolute', left: 16, right: 16, lineHeight: 22 },
  panel: {
    maxHeight: '100%',
    overflow: 'hidden',
    // The pages are as wide as the window; so is what the border leaves.
    marginHorizontal: -1,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: themeColor.black70,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: themeColor.onbRevampBgColor,
  },
});
