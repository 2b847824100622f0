/*
 * Runs the short questionnaire: it keeps the answers and the index of the current step, and
 * decides where each button leads. Next walks through carouselData; after the last step it opens
 * the result with the figures, or the outro for those who want help with their deductions. Back
 * goes one step down, and from the first step to the intro.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent } from '@/services/analytics/events';
import {
  carouselData,
  DEDUCTION_KNOWN_ANSWER,
  NO_ANSWERS,
  type SlideProps,
  toFigures,
} from '../data/answers';
import type { QTCReengagementScreens } from '../flow';

const PRESS_REST_MS = 800;

/** Drops what follows within a moment of the press before, by whichever button. */
const useSinglePresses = () => {
  // Minus infinity lets the very first press through, whatever the clock says.
  const last = useRef(Number.NEGATIVE_INFINITY);
  return (act: () => void) => {
    const now = Date.now();
    const isFirst = now - last.current >= PRESS_REST_MS;
    // Dropped presses count too: of presses at 0, 500 and 1000 ms only the first acts, as 1000 -
    // 500 is below 800.
    last.current = now;
    if (isFirst) act();
  };
};

export const useQTCReengagementQuestions = () => {
  const navigation = useAppNavigation<QTCReengagementScreens>();
  const { params } = useRoute<RouteProp<QTCReengagementScreens, 'QTCReengagementQuestions'>>();
  const [allAnswers, setAllAnswers] = useState(NO_ANSWERS);
  const [currentIndex, setCurrentIndex] = useState(0);
  const press = useSinglePresses();
  const reInitialize = params?.reInitialize;
  // While the screen stays mounted, the index would otherwise remain at the step where it was
  // left.
  useEffect(() => setCurrentIndex(0), [reInitialize]);

  const questionId = carouselData[currentIndex];
  const logClick = (short_desc: string, type: keyof typeof CLICK_EVENT_TYPE, text: string) =>
    logClickEvent({ short_desc, type, text, extraParams: { questionId } });

  const goToNextQuestion = () =>
    press(() => {
      const isLast = currentIndex === carouselData.length - 1;
      const short_desc = `QTCReengagementQuestionsNext${isLast ? '' : 'Ques'}`;
      logClick(short_desc, CLICK_EVENT_TYPE.PRIMARY, 'Next');
      if (!isLast) return setCurrentIndex(currentIndex + 1);
      if (allAnswers[Q.DEDUCTION_KNOWN] === DEDUCTION_KNOWN_ANSWER.HELP_FIND_DEDUCTION.value)
        return navigation.navigate('QTCReengagementOutro');
      navigation.navigate('QTCReengagementResult', toFigures(allAnswers));
    });
  // Needs an index above 0; at the first step the back handler leaves for the intro instead.
  const goToPreviousQuestion = () =>
    press(() => {
      logClick('QTCReengagementQuestionsPrevQues', CLICK_EVENT_TYPE.TERTIARY, 'Back');
      setCurrentIndex(currentIndex - 1);
    });
  const goToPrevScreen = () => {
    logClick('QTCReengagementQuestionsBack', CLICK_EVENT_TYPE.BACK, '');
    // With `pop` the intro already in the stack is returned to, rather than a second one put on
    // top.
    navigation.navigate('QTCReengagementIntro', undefined, { pop: true });
  };
  useBackHandler(() => {
    if (currentIndex === 0) goToPrevScreen();
    else goToPreviousQuestion();
  });

  const saveAnswer: SlideProps['saveAnswer'] = (id, value) =>
    setAllAnswers((others) => ({ ...others, [id]: value }));
  // The primary button goes by length, so '', [] and null each keep it disabled.
  return {
    allAnswers,
    saveAnswer,
    currentIndex,
    isPrimaryButtonDisabled: !allAnswers[questionId]?.length,
    goToNextQuestion,
    goToPreviousQuestion,
    goToPrevScreen,
  };
};
