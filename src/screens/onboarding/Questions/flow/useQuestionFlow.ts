/*
 * Builds the state that both question flows share: the answer on screen, the deduction counter,
 * and a sheet and an offset per question. A local change wins over the stored answer. The count is
 * written to the store and read back from it, and a new value starts the glow again. Sheets and
 * offsets follow the full QUESTIONS list, while the progress bar follows the list the caller
 * passes.
 */
import { createRef, useEffect, useRef, useState } from 'react';
import {
  Easing,
  makeMutable,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import {
  type AnswerMap,
  calculateDeductionCategoryCountExperimentP,
} from '@/flows/questions/deductionCategories';
import { useEffectEvent } from '@/platform/effectEvent';
import { hasOnlyW2Income } from '@/services/actions/workType';
import { saveDeductionCategoriesCount } from '@/store/slices/initialOnboardingQuestions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { LOTTIE_INITIAL_POSITION } from './motion';
import type { QuestionSheet } from './types';

/** Every question that a flow may ask, in order. Each has its sheet, whatever the bucket asks. */
export const QUESTIONS: readonly number[] = [
  Q.INTENT,
  Q.WORK_TYPE,
  Q.WFH,
  Q.TRAVEL,
  Q.MEALS,
  Q.PROFESSION,
  Q.ANNUAL_INCOME_RANGE,
];

/**
 * Zero and false count as answers, so a "no" stored as false still enables the button.
 */
const isEmpty = (answer: unknown) =>
  answer === undefined ||
  answer === null ||
  answer === '' ||
  (Array.isArray(answer) && answer.length === 0);

const step = { duration: 600, easing: Easing.inOut(Easing.quad) };

type Flow = {
  currentQuestionId: number;
  storedAnswers: AnswerMap;
  /** What the user is asked, in order. */
  questions: readonly number[];
};

/** What both flows share: the answers on screen, the counter and the moving parts. */
export const useQuestionFlow = ({ currentQuestionId, storedAnswers, questions }: Flow) => {
  const totalDeductionsCount = useSelector(
    (state) => state.initialOnboardingQuestions.deductionCategoriesCount,
  );
  // Only what was changed here, since the stored answers may arrive after the first question.
  const [changedAnswers, setChangedAnswers] = useState<AnswerMap>({});
  const bottomSheetRefs = useRef(QUESTIONS.map(() => createRef<QuestionSheet>()));
  // Hooks may not be called in a loop, so makeMutable creates the values, once, in the state
  // initializer.
  const [lottieTranslateXRefs] = useState(() =>
    QUESTIONS.map(() => makeMutable(LOTTIE_INITIAL_POSITION)),
  );

  const backGroundGlow = useSharedValue(0);
  useEffect(() => {
    // Waits 360 ms, rises for 600 and falls for 600, so one glow lasts 1560 ms. It also plays on
    // mount.
    backGroundGlow.value = withSequence(withDelay(360, withTiming(1, step)), withTiming(0, step));
  }, [backGroundGlow, totalDeductionsCount]);

  // Lays this one answer over the stored ones, so it counts before it is saved. Other local
  // changes are not included.
  const calculateCategoryCount = (questionId: number, answer: unknown) => {
    const answers = { ...storedAnswers, [questionId]: { answer } };
    dispatch(saveDeductionCategoriesCount(calculateDeductionCategoryCountExperimentP(answers)));
  };
  // The fallback looks at the wrapper object, not at the answer in it, so a local change to null
  // still hides the stored answer.
  const currentLocalAnswer = (changedAnswers[currentQuestionId] ?? storedAnswers[currentQuestionId])
    ?.answer;
  // As an effect event it reads the latest question and answer, yet only new stored answers make
  // the effect below run again.
  const countCategories = useEffectEvent(() =>
    calculateCategoryCount(currentQuestionId, currentLocalAnswer),
  );
  useEffect(() => countCategories(), [storedAnswers]);

  return {
    currentQuestionId,
    getStoredAnswer: (questionId: number) => storedAnswers[questionId]?.answer,
    currentLocalAnswer,
    saveAnswerToLocal: (questionId: number, changed: unknown) =>
      setChangedAnswers((answers) => ({ ...answers, [questionId]: { answer: changed } })),
    calculateCategoryCount,
    totalDeductionsCount,
    getQuestionIndex: (questionId: number) => QUESTIONS.indexOf(questionId),
    // Without the intent, work type is 0 here but 1 in getQuestionIndex. Either gives -1 for an id
    // not in its list.
    getProgressBarQuestionIndex: (questionId: number) => questions.indexOf(questionId),
    noOfProgressBars: questions.length,
    isPrimaryButtonDisabled: isEmpty(currentLocalAnswer),
    isOnlyW2: hasOnlyW2Income(true),
    bottomSheetRefs,
    lottieTranslateXRefs,
    backGroundGlow,
  };
};
