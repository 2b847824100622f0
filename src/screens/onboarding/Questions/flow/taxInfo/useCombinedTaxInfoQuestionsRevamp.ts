/*
 * Drives the tax question screen: it keeps the answers being edited, saves on Next and tells the
 * levels machine where to go. Edits go into a local copy, and the copy goes to the save. NEXT is
 * sent only if that save succeeds and the user has taken no other step meanwhile. The question
 * shown comes from the store, so this hook asks for a move but never sets the question itself.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { textOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { NEXT, PREV } from '@/flows/levels/events';
import { useFirstPress } from '@/flows/questions/useFirstPress';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { logInfoEvent } from '@/services/analytics/events';
import { notifyError } from '@/services/notices';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useSteps } from '../useSteps';
import {
  getCarouselData,
  getTaxInfoAnswers,
  isAnswered,
  isMarriedFilingJointly,
  saveAnswerToStoreAndBackend,
  taxInfoQuestionsOnNextEvents,
} from './answers';

const flow = 'CombinedTaxInfo';

export const useCombinedTaxInfoQuestionsRevamp = () => {
  const whenInFront = useWhenInFront();
  const { send } = useLevelsSubscriber();
  const isFocused = useIsFocused();
  const currentQuestionId = useSelector(
    (state) => state.taxInfoRTOnboardingQuestions.currentQuestionId,
  );
  const takeStep = useSteps();
  // Worked out once per mount, so the order and the length of the flow hold still while the user
  // is in it.
  const [carouselData] = useState(getCarouselData);
  // Read once without subscribing, so a profile that changes in the store later does not overwrite
  // what was chosen here.
  const [onboardingAnswerLocal, setAnswers] = useState(() => getTaxInfoAnswers(getState()));
  const [showLoader, setShowLoader] = useState(false);
  const [showError, setShowError] = useState(false);

  const currentIndex = carouselData.indexOf(currentQuestionId);
  // The date may have taken the question away since the user left.
  const isGone = isFocused && currentIndex < 0;
  useEffect(() => {
    if (isGone) send(NEXT);
  }, [isGone, send]);

  // After the last answer the loader stays until the next screen has taken over.
  useFocusEffect(useCallback(() => () => setShowLoader(false), []));

  const saveAnswerToLocal = (questionId: number, answer: unknown) => {
    if (questionId === Q.MEANWHILE_INTRO_SCREEN) return;
    // Marking the return as filed resets the extension answer in the same update, so the two never
    // stand side by side in a contradictory state.
    const clearsExtension = questionId === Q.FILED_TAXES && answer === true;
    setAnswers((answers) => ({
      ...answers,
      [questionId]: { answer },
      ...(clearsExtension ? { [Q.FILED_TAX_EXTENSION]: { answer: '' } } : {}),
    }));
  };

  const goToNextQuestion = async () => {
    // The intro has nothing to save, so it leaves before a step is taken or the loader shown.
    if (currentQuestionId === Q.MEANWHILE_INTRO_SCREEN) {
      logInfoEvent({ short_desc: 'MeanwhileIntroScreenNext' });
      send(NEXT);
      return;
    }
    const answer = onboardingAnswerLocal[currentQuestionId]?.answer;
    // Taken before the await, so that a back press during the save outdates this step.
    const isLastStep = takeStep();
    setShowLoader(true);
    logInfoEvent({
      short_desc: 'TaxInfoQuestionsNext',
      extraParams: { currentQuestionId, answer: JSON.stringify(answer), flow },
    });
    taxInfoQuestionsOnNextEvents({ questionId: currentQuestionId, answer });
    try {
      await saveAnswerToStoreAndBackend(currentQuestionId, onboardingAnswerLocal);
    } catch {
      // Someone who has moved on gets only a notice; the loader and the error dialog belong to the
      // question still open.
      if (!isLastStep()) return notifyError('Your answer could not be saved. Please try again.');
      setShowLoader(false);
      setShowError(true);
      return;
    }
    whenInFront(() => {
      // Who has gone back a question meanwhile is not led on.
      if (!isLastStep()) return;
      // With questions [a, b, c], a and b drop the loader here, while c keeps it.
      if (currentQuestionId !== carouselData.at(-1)) setShowLoader(false);
      send(NEXT);
    });
  };

  const goBack = () => {
    // The returned check is not needed: the call only outdates a save still running.
    takeStep();
    setShowLoader(false);
    logInfoEvent({ short_desc: 'TaxInfoQuestionsPrev', extraParams: { currentQuestionId, flow } });
    send(PREV);
  };
  useBackHandler(() => {
    goBack();
    return true;
  });

  return {
    onboardingAnswerLocal,
    currentQuestionId,
    currentIndex,
    carouselData,
    saveAnswerToLocal,
    goToNextQuestion,
    goToPreviousQuestion: useFirstPress(goBack, 800),
    isPrimaryButtonDisabled: !isAnswered(currentQuestionId, onboardingAnswerLocal),
    showLoader,
    showError,
    onDismissError: () => setShowError(false),
    filedTaxExtensionAnswer: textOf(onboardingAnswerLocal[Q.FILED_TAX_EXTENSION]?.answer),
    showIncomeSourceSubtitle: isMarriedFilingJointly(onboardingAnswerLocal),
  };
};
