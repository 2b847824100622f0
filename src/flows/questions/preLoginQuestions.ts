/*
 * Tells which questions may have been answered before the sign-up, depending on the pre-signup
 * bucket of the user.
 */
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';

const { INTENT, WFH, TRAVEL, MEALS, PERSONAL_DEDUCTIONS, WORK_TYPE, PROFESSION } =
  TAX_PROFILE_QUESTIONS;

export const PRE_LOGIN_ONBOARDING_QUESTIONS: readonly number[] = [
  WFH,
  TRAVEL,
  MEALS,
  PERSONAL_DEDUCTIONS,
  WORK_TYPE,
  PROFESSION,
  TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE,
];

type QuestionsOfBucket = { preLoginOnboardingQuestionLevel: readonly number[] };
/**
 * The intent question goes in front of the seven others, which makes eight ids.
 */
const all = { preLoginOnboardingQuestionLevel: [INTENT, ...PRE_LOGIN_ONBOARDING_QUESTIONS] };

/** What may have been answered before the sign-up, by pre-signup bucket. */
export const onboardingQuestionUtilMap: Readonly<Record<number, QuestionsOfBucket | undefined>> = {
  [PRE_SIGNUP_BUCKETS.ONB_REVAMP]: all,
  [PRE_SIGNUP_BUCKETS.K]: { preLoginOnboardingQuestionLevel: PRE_LOGIN_ONBOARDING_QUESTIONS },
  [PRE_SIGNUP_BUCKETS.L]: all,
  [PRE_SIGNUP_BUCKETS.M]: { preLoginOnboardingQuestionLevel: [] },
};

/**
 * The fallback applies only to a bucket without an entry, which gets the seven questions without
 * the intent. Bucket M keeps its empty list, because ?? replaces null and undefined but not [].
 */
export const getPreLoginOnboardingQuestionLevel = (bucketId: number): readonly number[] =>
  onboardingQuestionUtilMap[bucketId]?.preLoginOnboardingQuestionLevel ??
  PRE_LOGIN_ONBOARDING_QUESTIONS;
