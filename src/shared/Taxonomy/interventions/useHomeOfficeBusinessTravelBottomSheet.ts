import { FIELD_ID, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { getCurrentAppYearTaxProfileQuestionDetailsTemporary } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';
import { asksForTravelOrHome, getTravelOrHomeType } from './interventionRules';
import { BUSINESS_USAGE_TYPES, TXN_CLASSIFICATION_INTERVENTION_TYPE } from './interventionTypes';
import type { InterventionHost } from './useInterventionPage';
import { useProfileQuestion } from './useProfileQuestion';

const { TRAVEL, WFH, MILES, HOME_OFFICE_AREA } = TAX_PROFILE_QUESTIONS;
const { TOTAL_MILES, BUSINESS_MILES, HOME_AREA, OFFICE_AREA } = FIELD_ID;

const answerTo = (questionId: number) =>
  getCurrentAppYearTaxProfileQuestionDetailsTemporary(getState(), questionId)?.answer;

/** How many miles, or how much of the home, are for work. */
export const useHomeOfficeBusinessTravelBottomSheet = (host: InterventionHost) => {
  const question = useProfileQuestion(
    host,
    TXN_CLASSIFICATION_INTERVENTION_TYPE.HOME_OFFICE_BUSINESS_TRAVEL,
  );
  const businessUsageType = getTravelOrHomeType(question.irsCategory);
  return {
    businessUsageType,
    showHomeOfficeBusinessTravelBottomSheet: async (choice: {
      irsCategory: string;
      l2: string;
    }) => {
      const { blacklistedBusinessInterventions } = getState().persistedUserData;
      const answers = { travel: answerTo(TRAVEL), worksFromHome: answerTo(WFH) };
      return asksForTravelOrHome(choice, answers, blacklistedBusinessInterventions)
        ? question.ask(choice)
        : false;
    },
    onSaveHomeOfficeBusinessTravel: (total: number | '', forBusiness: number | '') =>
      question.save({
        ...(businessUsageType === BUSINESS_USAGE_TYPES.BUSINESS_TRAVEL
          ? { questionId: MILES, answer: { [TOTAL_MILES]: total, [BUSINESS_MILES]: forBusiness } }
          : {
              questionId: HOME_OFFICE_AREA,
              answer: { [HOME_AREA]: total, [OFFICE_AREA]: forBusiness },
            }),
        type: businessUsageType,
        logged: { total, forBusiness, businessUsageType },
      }),
    onAddLaterToTaxProfile: () => question.putOff(businessUsageType),
  };
};
