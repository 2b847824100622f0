/*
 * Holds the tables that link levels, routes, questions and jump events, and decides where a user
 * enters the flow. The start is found in two steps: reached levels are reduced to one name, then
 * that name is looked up among the states where the machine can start. The choice also depends on
 * the store, which supplies the bucket, the levels reached before the login and whether a session
 * has ended.
 */
import {
  COMBINED_LEVEL_ROUTE_NAMES,
  COMBINED_PRE_LOGIN_LEVELS_NAMES,
  DEPRECATED_LEVELS,
  PRE_LOGIN_INFO_ACC_TO_BUCKET,
  PRE_SIGNUP_BUCKETS,
  REPEATING_LEVEL_ROUTE_NAMES,
  SEQUENTIAL_LEVEL_ROUTE_NAMES,
} from '@/constants/buckets';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { captureSentryException } from '@/services/analytics/sinks';
import { getState } from '@/store/storeRef';

import type { JumpEvent, LevelStateRoute } from './types';

/**
 * For the levels built here the state and the route share one name.
 */
const sameName = (name: string): LevelStateRoute => ({ machineState: name, navigationPath: name });

/** Where the machine can start. */
export const LEVELS_ROUTES_OBJECT: Readonly<Record<string, LevelStateRoute | undefined>> =
  Object.fromEntries(
    [...COMBINED_LEVEL_ROUTE_NAMES, ...new Set(COMBINED_PRE_LOGIN_LEVELS_NAMES)].map((name) => [
      name,
      sameName(name),
    ]),
  );

/** From these there is no way back, so each replaces the whole stack. */
export const NAVIGATION_RESET_LEVELS: readonly LevelStateRoute[] = [
  'EnterName',
  'LinkLater',
  'ClassificationComplete',
  'tabBarScreens',
  'JourneySetup',
  'PossibleCards',
].map(sameName);

/** Onboarding ends here: from now on screens navigate without the machine. */
export const FINAL_LEVELS: readonly string[] = ['JourneySetup', 'tabBarScreens', 'PossibleCards'];

const { OnboardingQuestions, TaxInfoQuestions } = APP_ROUTE_NAMES;

/** The screen of a question inside the question stacks. */
export const QUESTION_ID_ROUTE_MAP: Readonly<Record<number, string | undefined>> = {
  [TAX_PROFILE_QUESTIONS.WORK_TYPE]: OnboardingQuestions.QuestionNewWorkType,
  [TAX_PROFILE_QUESTIONS.WFH]: OnboardingQuestions.WorkFromHome,
  [TAX_PROFILE_QUESTIONS.TRAVEL]: OnboardingQuestions.BusinessTravel,
  [TAX_PROFILE_QUESTIONS.MEALS]: OnboardingQuestions.BusinessMeals,
  [TAX_PROFILE_QUESTIONS.PERSONAL_DEDUCTIONS]: OnboardingQuestions.QuestionPersonalDeductions,
  [TAX_PROFILE_QUESTIONS.PROFESSION]: OnboardingQuestions.QuestionProfession,
  [TAX_PROFILE_QUESTIONS.INTENT]: OnboardingQuestions.IntentQuestion,
  [TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE]: OnboardingQuestions.AnnualIncomeRange,
  [TAX_PROFILE_QUESTIONS.FREELANCE_TIME]: TaxInfoQuestions.FreelanceTime,
  [TAX_PROFILE_QUESTIONS.FILING_STATUS]: TaxInfoQuestions.TaxInfoFilingStatus,
  [TAX_PROFILE_QUESTIONS.SEPARATE_OFFICE]: TaxInfoQuestions.SeparateOffice,
  [TAX_PROFILE_QUESTIONS.INCOME_SOURCES]: TaxInfoQuestions.IncomeSources,
  [TAX_PROFILE_QUESTIONS.W2_INCOME]: TaxInfoQuestions.W2Income,
  [TAX_PROFILE_QUESTIONS.FREELANCE_INCOME]: TaxInfoQuestions.FreelanceIncome,
  [TAX_PROFILE_QUESTIONS.FILED_TAXES]: TaxInfoQuestions.FiledTaxes,
  [TAX_PROFILE_QUESTIONS.EARNING_STATES]: TaxInfoQuestions.StateSelectionFC,
};

/** The event that takes a returning user to a level. */
export const LEVELS_TO_LOGIN_STATE_ACTIONS: Readonly<Record<string, JumpEvent>> =
  Object.fromEntries(
    COMBINED_LEVEL_ROUTE_NAMES.map((name) => [name, `JUMP_TO_${name}`.toUpperCase() as JumpEvent]),
  );

const { ONB_REVAMP, K, L, M } = PRE_SIGNUP_BUCKETS;
/**
 * The buckets for which the welcome screen serves as the fallback start.
 */
const BUCKETS_WITH_WELCOME: readonly number[] = [ONB_REVAMP, K, L, M];

/**
 * Reads the bucket from the store and takes no argument, so the store has to hold the right bucket
 * before a start is computed.
 */
export const getNextScreenAccToBucket = (): string | undefined =>
  BUCKETS_WITH_WELCOME.includes(getState().bucketInfo.preSignupBucketId) ? 'Welcome' : undefined;

type Reached = { levelsReached?: readonly string[] | '' | null };

/** The level at which a user goes on. */
export function getInitialRouteName(reached: Reached & { isUserLoggedIn: true }): string;
/**
 * Without a certain login the result may be undefined, namely when no level matches and the bucket
 * has no welcome screen. The overload above can promise a string because its fallback is
 * EnterName.
 */
export function getInitialRouteName(
  reached: Reached & { isUserLoggedIn?: boolean },
): string | undefined;
export function getInitialRouteName({
  levelsReached,
  isUserLoggedIn = false,
}: Reached & { isUserLoggedIn?: boolean }): string | undefined {
  // Turns an empty string, null and undefined alike into an empty list.
  const levels = levelsReached || [];
  const last = levels.at(-1);
  // Only the last level is tested. A user who stopped at ExpenseGlimpse goes on at
  // ClassificationComplete, whatever came before.
  if (last !== undefined && DEPRECATED_LEVELS.includes(last)) return 'ClassificationComplete';
  // A repeating level is resumed only if it was the last one; further back in the list it has no
  // effect.
  if (last !== undefined && REPEATING_LEVEL_ROUTE_NAMES.includes(last)) return last;
  // The first name in the constant list that the user has reached wins, so that list has to run
  // from the furthest level to the earliest. After EnterName, PostSignUpQuestions and
  // ConnectStatementsIntro the result is ConnectStatementsIntro.
  return (
    SEQUENTIAL_LEVEL_ROUTE_NAMES.find((name) => levels.includes(name)) ??
    (isUserLoggedIn ? 'EnterName' : getNextScreenAccToBucket())
  );
}

/** Where the machine starts, and with which route the app opens. */
export const getInitialStateForMachine = (
  preSignupBucketId: number,
  levelsReached: readonly string[] | '' | null | undefined,
  userType: string,
): LevelStateRoute => {
  // For these users levelsReached is ignored and the stored levels from before the login count: a
  // dummy user with EnterName in levelsReached still starts at OnboardingQuestions if that was
  // stored.
  if (userType !== 'real') {
    // Has to come before the stored levels are looked at, or somebody whose session ended would be
    // led back into the onboarding.
    if (getState().app.hasSessionEnded) return sameName('LandingLogin');
    const reached = getState().levelsReached.preLoginLevels ?? [];
    const ofBucket = PRE_LOGIN_INFO_ACC_TO_BUCKET[preSignupBucketId]?.levelsArray ?? [];
    // The order of the bucket's own list decides, not the order of visits: with Welcome and Login
    // both stored, bucket 12 starts at Login. A bucket without a list matches nothing and takes
    // the fallback.
    const name = ofBucket.find((level) => reached.includes(level)) ?? getNextScreenAccToBucket();
    return LEVELS_ROUTES_OBJECT[name ?? 'Welcome'] ?? sameName('Welcome');
  }
  // Also covers the empty string, whose length is 0.
  if (!levelsReached?.length) return sameName('LandingLogin');

  // The login flag is left out, so unknown levels fall back to the bucket's welcome screen. With
  // only an unheard level, bucket 6 gives Welcome, while bucket 3 gives undefined.
  const initialRouteName = getInitialRouteName({ levelsReached });
  const route = initialRouteName && LEVELS_ROUTES_OBJECT[initialRouteName];
  if (route) return route;
  // Reached when there is no name at all or when the name is not a possible start. The report
  // carries the input, and the user still gets a valid state.
  captureSentryException(
    new Error(`The machine cannot start at the level ${initialRouteName}`),
    'getInitialStateForMachine1',
    { initialRouteName, preSignupBucketId, levelsReached },
  );
  return sameName('EnterName');
};
