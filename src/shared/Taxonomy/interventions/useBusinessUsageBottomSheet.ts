/*
 * Decides whether a category calls for the business share of a phone or internet connection, and
 * ties that question to its entry in the tax profile. Asking, saving and putting off are left to
 * the shared profile question hook.
 */
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { getState } from '@/store/storeRef';
import { asksForSharedUse, getSharedUseType } from './interventionRules';
import { BUSINESS_USAGE_TYPES, TXN_CLASSIFICATION_INTERVENTION_TYPE } from './interventionTypes';
import { amountOf, answerTo } from './profileAnswers';
import type { InterventionHost } from './useInterventionPage';
import { useProfileQuestion } from './useProfileQuestion';

const { PHONE_PCT, INTERNET_PCT } = TAX_PROFILE_QUESTIONS;

/** How much of the phone or the internet connection is business. */
export const useBusinessUsageBottomSheet = (host: InterventionHost) => {
  const question = useProfileQuestion(
    host,
    TXN_CLASSIFICATION_INTERVENTION_TYPE.BUSINESS_PERCENT_USAGE,
  );
  // Follows the category asked about last, so it means something only once a question has been
  // shown.
  const type = getSharedUseType(question.irsCategory);
  // Everything but the phone falls to the internet question, also before anything was asked.
  const questionId = type === BUSINESS_USAGE_TYPES.PHONE ? PHONE_PCT : INTERNET_PCT;
  return {
    type,
    getAnswered: () => amountOf(answerTo(questionId)),
    showBusinessUsageIntervention: async ({ irsCategory }: { irsCategory: string }) => {
      // Read when Confirm is pressed, not at render, so a question settled a moment ago is not
      // asked again.
      const { blacklistedBusinessInterventions } = getState().persistedUserData;
      return asksForSharedUse(irsCategory, blacklistedBusinessInterventions)
        ? question.ask({ irsCategory })
        : false;
    },
    onSaveBusinessUsage: (percent: number) =>
      question.save({
        questionId,
        answer: percent,
        type,
        logged: { percent, businessInterventionType: type },
      }),
    onAddBusinessUsageLater: () => question.putOff(type),
  };
};
