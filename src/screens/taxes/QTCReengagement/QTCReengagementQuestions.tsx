/*
 * Shows the questions in a pager with progress and step buttons beneath. The hook holds the
 * answers, the position and the moves between questions; this screen picks the slide for each id
 * the pager asks for and hands it the answers and the function that saves them. The order of the
 * questions comes from carouselData, not from the map of components.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { Pager } from '@/kit/Pager';
import { BottomNavigationContainer } from '@/kit/StepControls';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { DeductionsSlide } from './components/DeductionsSlide';
import { FilingStatusSlide } from './components/FilingStatusSlide';
import { IncomeSlide } from './components/IncomeSlide';
import { StateSlide } from './components/StateSlide';
import { carouselData, type SlideProps, type StepId } from './data/answers';
import { useQTCReengagementQuestions } from './hooks/useQTCReengagementQuestions';

/**
 * Typed over StepId, so a new step without a slide does not compile. The W2 amount and the
 * estimated deductions have no entry, because the income and deductions slides ask for them as
 * well.
 */
const QUESTION_ID_TO_COMPONENT_MAP: Record<StepId, ComponentType<SlideProps>> = {
  [Q.FILING_STATUS]: FilingStatusSlide,
  [Q.EARNING_STATES]: StateSlide,
  [Q.FREELANCE_INCOME]: IncomeSlide,
  [Q.DEDUCTION_KNOWN]: DeductionsSlide,
};

export const QTCReengagementQuestions = () => {
  const { allAnswers, saveAnswer, currentIndex, ...steps } = useQTCReengagementQuestions();
  // The slides get the whole set of answers, since two of them read a second answer beside their
  // own.
  const renderPage = (id: StepId) => {
    const Slide = QUESTION_ID_TO_COMPONENT_MAP[id];
    return <Slide allAnswers={allAnswers} saveAnswer={saveAnswer} />;
  };
  // The header and the footer have separate back handlers. The footer's is disabled at index 0,
  // where there is no earlier question, while the header's remains in use there.
  return (
    <VelmorScreen
      useNewBackground
      hasExplicitStatusBar
      withBack
      withoutLogo
      middleTitle="Estimate quarterly taxes"
      onBackPress={steps.goToPrevScreen}
      containerStyle={questionStyles.edgeToEdge}
    >
      <Pager items={carouselData} index={currentIndex} keyOf={(id) => id} renderPage={renderPage} />
      <View style={questionStyles.footer}>
        <BottomNavigationContainer
          numberOfProgressBar={carouselData.length}
          currentIndex={currentIndex}
          onBack={steps.goToPreviousQuestion}
          onNext={steps.goToNextQuestion}
          disableBack={currentIndex === 0}
          disableNext={steps.isPrimaryButtonDisabled}
        />
      </View>
    </VelmorScreen>
  );
};

/**
 * The screen gives up its side margin so that slides can use the full width; the footer sets the
 * margin again for itself.
 */
const questionStyles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: 0 },
  footer: { paddingHorizontal: MARGIN_SIDE, paddingVertical: 16 },
});
