/*
 * Holds the yes-or-no conditions on which onboarding branches, along with two lookups of the
 * current question. Apart from the notification prompt, which works on its arguments, and the
 * checks of season or bucket id, they read the store at the moment of the call, so an answer can
 * change after a dispatch. Several build on each other: the swipe tutorial and the possible cards
 * share one test for cards and exclude one another.
 */
import { differenceInHours, parseISO } from 'date-fns';

import { CONNECT_STATEMENT_BUCKET_ID, PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { NOTIF_STATUS } from '@/constants/environment';
import { inInterval1, inInterval2 } from '@/constants/helpers/season';
import {
  getQuestionIdFromMachineState,
  TAX_PROFILE_QUESTIONS,
} from '@/constants/taxProfileVocabulary';
import { DAY_INACTIVITY_TIMER_HOURS } from '@/constants/years';
import { isIOS } from '@/platform/device';
import { getState } from '@/store/storeRef';

import { hasOnlyW2Income } from './workType';

const MOST_CUSTOM_PROMPTS = 2;

/** At most twice, the second time a day after the first. */
export const canShowAllowNotifications = (
  shownCount: number,
  lastShownAt: string | null | undefined,
  permission: number,
): boolean => {
  if (permission === NOTIF_STATUS.AUTHORIZED) return false;
  if (shownCount === 0) return true;
  if (shownCount >= MOST_CUSTOM_PROMPTS) return false;
  // One showing without a recorded time does not block the second.
  if (!lastShownAt) return true;
  // Only whole hours count, and an unreadable time gives NaN, which compares as false: no prompt.
  return differenceInHours(new Date(), parseISO(lastShownAt)) >= DAY_INACTIVITY_TIMER_HOURS;
};

export const isOnboardingComplete = (): boolean => getState().levelsReached.isOnboardingComplete;

/**
 * Numbers, booleans and null are no answers here, so 0 or true leaves a question open. A list
 * counts by its keys: [1] is an answer, [] is not.
 */
const isAnswered = (answer: unknown): boolean => {
  if (typeof answer === 'string') return answer !== '';
  return typeof answer === 'object' && answer !== null && Object.keys(answer).length > 0;
};

type Answers = Record<number, { answer?: unknown } | undefined>;

/**
 * The default is evaluated on each call, so it sees the current store.
 */
export const shouldShowGivenPostSignUpQuestion = (
  questionId: number,
  answers: Answers = getState().preSignUpQuestions,
): boolean => !isAnswered(answers[questionId]?.answer);

/**
 * An empty list gives false, as nothing in it is open.
 */
export const isAnyPostSignUpQuestionNotPreAnswered = (machineStates: string[]): boolean =>
  machineStates.some((name) =>
    shouldShowGivenPostSignUpQuestion(getQuestionIdFromMachineState(name)),
  );

export const shouldShowW2LessSuitedInPostSignUpQuestion = (): boolean =>
  shouldShowGivenPostSignUpQuestion(TAX_PROFILE_QUESTIONS.WORK_TYPE) && hasOnlyW2Income();

export const shouldShowDynamicWebFlow = (): boolean => {
  const { data } = getState().dynamicWebFlow;
  return Boolean(data) && Object.keys(data).length > 0;
};

/** Who has seen what a bank is good for, and still links none, looks around without one. */
export const hasSeenHowItWorks = (): boolean => getState().persistedUserData.hasSeenHowItWorks;

export const shouldShowSecondaryEmailScreen = (): boolean => false;

/**
 * A missing list, a missing year and a zero all mean no cards for the selected year.
 */
const hasPossibleCards = () => {
  const { appYear, historicalTransactions } = getState();
  return Boolean(historicalTransactions.possible_cards?.[appYear]);
};

export const shouldShowSwipeTutorial = (): boolean =>
  getState().total.showSwipeTutorial && !isOnboardingComplete() && hasPossibleCards();

/**
 * With cards and onboarding unfinished, exactly one of the two applies: the tutorial while
 * showSwipeTutorial is set, the cards afterwards. Once onboarding is complete, neither does.
 */
export const shouldShowPossibleCards = (): boolean =>
  hasPossibleCards() && !isOnboardingComplete() && !shouldShowSwipeTutorial();

export const shouldShowPreviousYearTaxQuestion = (): boolean => inInterval1() || inInterval2();

export const shouldShowExtensionBottomSheet = (): boolean => inInterval2();

export const isWebviewPreSignupExperiment = (preSignupBucketId?: number | null): boolean =>
  preSignupBucketId === PRE_SIGNUP_BUCKETS.L;

export const isSignUpAsFirstScreenConnectStatementExperiment = (): boolean =>
  getState().bucketInfo.connectStatementBucketId ===
  CONNECT_STATEMENT_BUCKET_ID.SIGN_UP_AS_FIRST_SCREEN;

export const isSignUpAsFirstScreenConnectStatementExperimentAndroid = (): boolean =>
  isSignUpAsFirstScreenConnectStatementExperiment() && !isIOS;

export const getInitialOnboardingQuestionId = (): number =>
  getState().initialOnboardingQuestions.currentQuestionId;

export const getTaxInfoQuestionId = (): number =>
  getState().taxInfoRTOnboardingQuestions.currentQuestionId;
