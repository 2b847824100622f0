/*
 * Shows the tax questions one at a time in a panel that rises from the bottom edge, below a line
 * saying that expenses are being fetched. The hook supplies the current question, the saved
 * answers and the moves between questions; PAGES turns the question id into the component to draw.
 * Each change of question slides a new page in from the side that fits the direction, while the
 * footer with its progress bar stays put. A failure covers everything with an overlay until it is
 * dismissed.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { SlideInLeft, SlideInRight } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ColoredStatusBar } from '@/common/ColoredStatusBar';
import { CompStatusOverlay2 } from '@/common/StatusOverlay';
import { BottomNavigationContainer } from '@/common/StepControls';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { OVERLAY_TYPE } from '@/constants/classification';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { PAGES } from './pages';
import { useCombinedTaxInfoQuestionsRevamp } from './useCombinedTaxInfoQuestionsRevamp';

/**
 * Windows lower than this give the panel a larger share of their height.
 */
const SMALL_WINDOW_BELOW = 800;

/** Whether the page shown now lies before the one shown last. */
const useIsGoingBack = (index: number) => {
  // A ref is used because the direction must be known in the very render that brings the new
  // index; state set in an effect would come after the page had begun to slide in.
  const places = useRef({ last: index, current: index });
  // Moves on only when the index changes. Going from 2 to 1 stores last 2 and current 1, which
  // means back, and further renders at 1 keep that result. On the first render both are equal,
  // which counts as forward.
  if (places.current.current !== index) {
    places.current = { last: places.current.current, current: index };
  }
  return places.current.current < places.current.last;
};

/** Asks a few tax questions while the expenses are being fetched. */
export const CombinedTaxInfoQuestionsRevamp = () => {
  const flow = useCombinedTaxInfoQuestionsRevamp();
  // While the loader shows, both buttons are disabled, so no second step can start during the
  // first. Back is also disabled on the first question and when the index is below 0.
  const { currentQuestionId, currentIndex, showLoader } = flow;
  const { height } = useWindowDimensions();
  // A window 700 high gets a panel of 665, one of exactly 800 gets 624. The caption is placed 80
  // above the panel's top edge by the same figure.
  const panelHeight = height * (height < SMALL_WINDOW_BELOW ? 0.95 : 0.78);
  const isGoingBack = useIsGoingBack(currentIndex);
  const isIntro = currentQuestionId === TAX_PROFILE_QUESTIONS.MEANWHILE_INTRO_SCREEN;
  // An id without a page, or an index below 0, yields an empty filler that keeps the footer at the
  // bottom. The id is also the key of the animated view: a new question mounts afresh, which
  // starts the slide and resets the page's own state.
  const Page = PAGES[currentQuestionId];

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
          {Page && currentIndex >= 0 ? (
            <Animated.View
              key={currentQuestionId}
              entering={(isGoingBack ? SlideInLeft : SlideInRight).duration(300)}
              style={styles.page}
            >
              <ScrollView
                bounces={false}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={[styles.content, isIntro && styles.centred]}
              >
                <Page
                  savedAnswer={flow.onboardingAnswerLocal[currentQuestionId]?.answer}
                  saveAnswerToLocal={flow.saveAnswerToLocal}
                  filedTaxExtensionAnswer={flow.filedTaxExtensionAnswer}
                  showSubtitle={flow.showIncomeSourceSubtitle}
                  currentQuestionId={currentQuestionId}
                />
              </ScrollView>
            </Animated.View>
          ) : (
            <View style={styles.page} />
          )}
          <View style={styles.footer}>
            <BottomNavigationContainer
              numberOfProgressBar={flow.carouselData.length}
              currentIndex={currentIndex}
              onBack={flow.goToPreviousQuestion}
              onNext={flow.goToNextQuestion}
              disableBack={currentIndex < 1 || showLoader}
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
      />
    </SafeAreaView>
  );
};

/**
 * The content grows to the full height of the scroll view; without that the intro could not be
 * centred, and longer pages can still scroll.
 */
const styles = StyleSheet.create({
  footer: { paddingHorizontal: 18, paddingTop: 12, paddingBottom: 16 },
  area: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: themeColor.offBlack },
  caption: { position: 'absolute', left: 16, right: 16, lineHeight: 22 },
  panel: {
    maxHeight: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: themeColor.black70,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: themeColor.onbRevampBgColor,
  },
  page: { flex: 1 },
  content: { flexGrow: 1, marginHorizontal: 18, paddingTop: 48, paddingBottom: 16 },
  centred: { justifyContent: 'center' },
});
