import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import type { TestSession } from '@/services/testing';
import { postTaxProfileBulkDetails } from './answerSaves';

/** For tests: saves answers of this year, by question, as another device of the user would. */
export const saveAnswers = (answers: Record<number, unknown>) =>
  postTaxProfileBulkDetails({
    appYear: APP_CURR_YEAR,
    newAnswerDetails: Object.entries(answers).map(([id, answer]) => ({
      question_id: Number(id),
      answer,
    })),
  });

/** For tests: what the backend keeps by now, by question. */
export const savedAnswers = async ({ get }: Pick<TestSession, 'get'>, year = APP_CURR_YEAR) => {
  const path = `/tax_engine/get_tax_profile_v2/?years=${year}`;
  const { [year]: answers } = await get<Record<number, TaxProfileQuestionAnswer[]>>(path);
  return new Map(answers.map(({ question_id, answer }) => [question_id, answer]));
};

/** With these the profile of the known user lacks nothing. */
export const REMAINING_ANSWERS = {
  [Q.SSN]: '123-45-6789',
  [Q.HOME_ADDRESS]: {
    number_and_street: '8 Pine Road',
    apartment_number: '',
    city: 'Salem',
    state: ['Oregon'],
    zip_code: '97301',
  },
  [Q.PHONE_NUMBER]: '5035550142',
  [Q.BUSINESS_DETAILS]: {
    business_name: 'Moreno Design',
    is_your_business_registered: false,
    EIN: '',
  },
  [Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS]: true,
  [Q.DEPENDENT]: false,
  [Q.HOME_OFFICE_AREA]: { home_area: 1000, office_area: 200 },
  [Q.MILES]: { total_miles: 900, business_miles: 300 },
  [Q.CLAIM_DEPRECATION]: false,
  [Q.FEDERAL_TAX_PAID]: false,
  [Q.STATE_TAX_PAID]: { Oregon: false },
};
