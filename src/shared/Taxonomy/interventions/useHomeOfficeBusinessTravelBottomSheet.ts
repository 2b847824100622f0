/*
 * Asks how many miles, or how much of the home, are for work, when the chosen category and the tax
 * profile call for it. One pair of amounts, a total and its business part, serves both questions;
 * the category asked about last decides which profile entry the pair is read from and saved to.
 */
import { FIELD_ID, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { getState } from '@/store/storeRef';
import { asksForTravelOrHome, getTravelOrHomeType, type Typed } from './interventionRules';
import { BUSINESS_USAGE_TYPES, TXN_CLASSIFICATION_INTERVENTION_TYPE } from './interventionTypes';
import { answerTo, fieldAmountOf } from './profileAnswers';
import type { InterventionHost } from './useInterventionPage';
import { useProfileQuestion } from './useProfileQuestion';

const { TRAVEL, WFH, MILES, HOME_OFFICE_AREA } = TAX_PROFILE_QUESTIONS;
const { TOTAL_MILES, BUSINESS_MILES, HOME_AREA, OFFICE_AREA } = FIELD_ID;

/**
 * Both entries have the same shape, so the code below need not tell miles from area.
 */
const MILES_DRIVEN = { questionId: MILES, total: TOTAL_MILES, forBusiness: BUSINESS_MILES };
const AREA = { questionId: HOME_OFFICE_AREA, total: HOME_AREA, forBusiness: OFFICE_AREA };

/** How many miles, or how much of the home, are for work. */
export const useHomeOfficeBusinessTravelBottomSheet = (host: InterventionHost) => {
  const question = useProfileQuestion(
    host,
    TXN_CLASSIFICATION_INTERVENTION_TYPE.HOME_OFFICE_BUSINESS_TRAVEL,
  );
  const businessUsageType = getTravelOrHomeType(question.irsCategory);
  // Anything but travel is treated as area, also before the first question.
  const asked = businessUsageType === BUSINESS_USAGE_TYPES.BUSINESS_TRAVEL ? MILES_DRIVEN : AREA;
  return {
    businessUsageType,
    // A field without an answer gives 0, so the page can begin with numbers in any case.
    getAnswered: () => {
      const answer = answerTo(asked.questionId);
      return {
        total: fieldAmountOf(answer, asked.total),
        forBusiness: fieldAmountOf(answer, asked.forBusiness),
      };
    },
    showHomeOfficeBusinessTravelBottomSheet: async (choice: {
      irsCategory: string;
      l2: string;
    }) => {
      const { blacklistedBusinessInterventions } = getState().persistedUserData;
      // Whether to ask depends on how the person travels and whether they work from home, so both
      // answers are read afresh for each choice.
      const answers = { travel: answerTo(TRAVEL), worksFromHome: answerTo(WFH) };
      return asksForTravelOrHome(choice, answers, blacklistedBusinessInterventions)
        ? question.ask(choice)
        : false;
    },
    // The field names become the keys: 1200 and 300 for the home are saved as { home_area: 1200,
    // office_area: 300 }.
    onSaveHomeOfficeBusinessTravel: (total: Typed, forBusiness: Typed) =>
      question.save({
        questionId: asked.questionId,
        answer: { [asked.total]: total, [asked.forBusiness]: forBusiness },
        type: businessUsageType,
        logged: { total, forBusiness, businessUsageType },
      }),
    onAddLaterToTaxProfile: () => question.putOff(businessUsageType),
  };
};
