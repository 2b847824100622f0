/*
 * Reports to the analytics services what was answered when an onboarding question is left with
 * Next. preSignUpQuestionsOnNextEvents picks the report by question id and brings the unknown
 * answer into the shape that report expects. The larger reports have functions of their own, which
 * screens can also call directly, as the classic work type question does. Work type and income
 * stay silent outside onboarding; the others do not look at the flow.
 */
import { APPSFLYER_EVENT_NAMES, FIREBASE_OTHER_EVENTS } from '@/constants/events';
import { listOf, textOf } from '@/constants/helpers/answers';
import { APP_FLOWS } from '@/constants/routeNames';
import {
  ANNUAL_INCOME_RANGE_ANSWER,
  MEALS_ANSWER,
  TAX_PROFILE_QUESTIONS,
  TRAVEL_ANSWER,
  WFH_ANSWER,
  WORK_TYPE_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';
import { logHighPriorityEvent } from '@/services/analytics/events';
import {
  amplitudeSetUserProperty,
  appsflyerLogEvent,
  webengageTrackEvent,
} from '@/services/analytics/sinks';
import {
  isOnboarding,
  logClick,
  PRIMARY,
  questionNewWorkTypeFBEvent,
  setUserAttribute,
  trackPress,
} from './analytics';

export { questionNewWorkTypeFBEvent } from './analytics';

// What leaving an onboarding question with Next reports.

type Button = { primaryButtonTitle: string };
type Flow = { appFlow?: string };

const {
  AF_FREELANCER_YES,
  AF_FREELANCER_NO,
  AF_INCOME_LESS_THAN_25K,
  AF_INCOME_25k_TO_50K,
  AF_INCOME_50K_TO_75K,
  AF_INCOME_MORE_THAN_75K,
  AF_INCOME_50K_PLUS,
  AF_WFH_YES,
  AF_WFH_NO,
  AF_TRAVEL_YES,
  AF_TRAVEL_NO,
  AF_BUSINESS_MEALS_YES,
  AF_BUSINESS_MEALS_NO,
} = APPSFLYER_EVENT_NAMES;

/**
 * The event carries no values, so the answer has to show in the choice of the event name.
 */
const attribute = (eventName: string) => appsflyerLogEvent({ eventName, eventValues: {} });

/**
 * The list is sent as one JSON text: ['a', 'b'] becomes '["a","b"]'.
 */
export const intentOnNextEvent = ({
  currentOptions,
  primaryButtonTitle,
}: Button & { currentOptions: readonly string[] }) =>
  logClick('OQIntentClickCTA', primaryButtonTitle, PRIMARY, {
    answer: JSON.stringify(currentOptions),
  });

/**
 * The answer is prepared first so that a single text from older storage is understood too. One
 * matching type is enough: ['Salaried employee', 'Business owner'] gives true, ['Salaried
 * employee'] gives false.
 */
const worksForThemselves = (workTypes: unknown) =>
  prepareWorkTypeAnswer(workTypes).some(
    (type) => type === WORK_TYPE_ANSWER.SELF_EMPLOYED || type === WORK_TYPE_ANSWER.BUSINESS_OWNER,
  );

/**
 * The yes or no name goes to Firebase, AppsFlyer and WebEngage alike, and the Facebook event
 * follows only a yes. For ['Salaried employee'] the name is NoInFreelancerQuestion. The order of
 * the calls is checked in events.test.ts, so moving one of them breaks its rows.
 */
export const questionNewWorkTypeOnNextEvent = ({
  currentOptions: answer,
  primaryButtonTitle,
  totalDeductionsCount: deductionCategories,
  appFlow,
}: Button & Flow & { currentOptions: readonly string[]; totalDeductionsCount: number }) => {
  if (!isOnboarding(appFlow)) return;
  const isForThemselves = worksForThemselves(answer);
  const name = isForThemselves ? AF_FREELANCER_YES : AF_FREELANCER_NO;
  logHighPriorityEvent({ firebaseEventName: name, appsflyerEventName: name });
  if (isForThemselves) questionNewWorkTypeFBEvent(answer);
  webengageTrackEvent(name, { deductionCategories });
  logClick('OQWorkType', primaryButtonTitle, PRIMARY, { answer });
  trackPress('OQWorkType', { answer, deductionCategories });
  setUserAttribute('WorkType', answer);
};

/**
 * Has no flow check, so a caller that must stay silent outside onboarding has to decide that
 * itself. The click and the press event carry the same two values under differently written keys,
 * and both spellings are part of what is sent.
 */
export const questionProfessionOnNextEvent = ({
  primaryButtonTitle,
  answer,
}: Button & { answer: readonly string[] }) => {
  const name = 'OQProfessionFinalList';
  const countOfSelectedProfessions = answer.length;
  logClick(name, primaryButtonTitle, PRIMARY, { answer, countOfSelectedProfessions });
  trackPress(name, { Answer: answer, CountOfSelectedProfessions: countOfSelectedProfessions });
  setUserAttribute('Profession', answer);
};

/**
 * Comes on top of the event for the exact range, not in place of it.
 */
const triggerIncome50KPlusEvents = (answer: string) =>
  logHighPriorityEvent({
    firebaseEventName: FIREBASE_OTHER_EVENTS.INCOME_50K_PLUS,
    appsflyerEventName: AF_INCOME_50K_PLUS,
    extraParams: { answer },
    firebaseExplicit: true,
  });

/**
 * The click and the Amplitude property go out for each answer, and the AppsFlyer event then
 * depends on the range.
 */
export const annualIncomeRangeOnNextEvent = ({
  currentOption: answer,
  primaryButtonTitle,
  appFlow,
}: Button & Flow & { currentOption: string }) => {
  if (!isOnboarding(appFlow)) return;
  logClick('AnnualIncomeRangeOnClickNext', primaryButtonTitle, PRIMARY, { answer });
  amplitudeSetUserProperty('AnnualIncomeRange', answer);
  const { LESS_THAN_25K, FROM_25K_TO_50K, FROM_50K_TO_75K } = ANNUAL_INCOME_RANGE_ANSWER;
  // The two ranges below 50K return here, which keeps them away from the 50K event at the end.
  if (answer === LESS_THAN_25K.value) return attribute(AF_INCOME_LESS_THAN_25K);
  if (answer === FROM_25K_TO_50K.value) return attribute(AF_INCOME_25k_TO_50K);
  // Whatever is left after the three named ranges counts as more than 75K, so a new range below
  // 50K needs its own return above this line. '50K_75K' sends Income50kTo75K first and
  // IncomeMorethan50K after it.
  attribute(answer === FROM_50K_TO_75K.value ? AF_INCOME_50K_TO_75K : AF_INCOME_MORE_THAN_75K);
  triggerIncome50KPlusEvents(answer);
};

type Next = Flow & {
  questionId: number;
  answer: unknown;
  buttonTitle: string;
  totalDeductionsCount: number;
};

/**
 * A question id without a case sends nothing, which is how personal deductions pass through
 * silently. The default flow matters for work type and income, the two cases that receive appFlow.
 */
export const preSignUpQuestionsOnNextEvents = ({
  questionId,
  answer,
  buttonTitle: primaryButtonTitle,
  totalDeductionsCount,
  appFlow = APP_FLOWS.OnboardingQuestions,
}: Next) => {
  switch (questionId) {
    case TAX_PROFILE_QUESTIONS.INTENT:
      return intentOnNextEvent({ currentOptions: listOf(answer), primaryButtonTitle });
    case TAX_PROFILE_QUESTIONS.WORK_TYPE:
      return questionNewWorkTypeOnNextEvent({
        currentOptions: listOf(answer),
        primaryButtonTitle,
        totalDeductionsCount,
        appFlow,
      });
    case TAX_PROFILE_QUESTIONS.PROFESSION:
      return questionProfessionOnNextEvent({ primaryButtonTitle, answer: listOf(answer) });
    case TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE:
      return annualIncomeRangeOnNextEvent({
        currentOption: textOf(answer),
        primaryButtonTitle,
        appFlow,
      });
    case TAX_PROFILE_QUESTIONS.WFH:
      // Only the exact YES value counts as a yes; a missing answer is reported as a no.
      return attribute(answer === WFH_ANSWER.YES ? AF_WFH_YES : AF_WFH_NO);
    case TAX_PROFILE_QUESTIONS.TRAVEL:
      return attribute(
        listOf(answer).includes(TRAVEL_ANSWER.NO_I_DONT) ? AF_TRAVEL_NO : AF_TRAVEL_YES,
      );
    case TAX_PROFILE_QUESTIONS.MEALS:
      // 'Never' is the one answer reported as a no; any other frequency is a yes.
      return attribute(
        answer === MEALS_ANSWER.NEVER ? AF_BUSINESS_MEALS_NO : AF_BUSINESS_MEALS_YES,
      );
  }
};
