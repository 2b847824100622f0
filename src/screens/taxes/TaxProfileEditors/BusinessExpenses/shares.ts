/*
 * Works out which percentage of the home and of the miles is for business, and the message when
 * that is too much.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { getPercentageValue } from '@/taxProfile/helpers';
import { getQuestionFieldVisibility } from '@/taxProfile/visibilityRules';
import type { ExpensesEditor } from './settings';

/** The part of a home or of the miles that is for business; wrong when it exceeds the whole. */
export type Share = { percentage: number; error?: string };

/**
 * Where no percentage can be worked out, it counts as 0. 303 of 300 miles is 101% and gives the
 * message, exactly 100% doesn't; for a hidden field there is no error, but the percentage is still
 * given.
 */
const shareOf = (part: unknown, whole: unknown, isShown: boolean, message: string): Share => {
  const percentage = getPercentageValue(part, whole) || 0;
  return { percentage, error: isShown && percentage > 100 ? message : undefined };
};

export const getShares = (editor: ExpensesEditor) => {
  const { values, taxProfileRules, taxProfileLocalState, appYear } = editor;
  // Without a fieldId the rule is asked about the question as a whole, as for the home areas.
  const isShown = (questionId: number, fieldId?: string) =>
    !!getQuestionFieldVisibility(
      taxProfileRules[questionId],
      taxProfileLocalState,
      { questionId, fieldId },
      appYear,
    );
  return {
    home: shareOf(
      values.office_area,
      values.home_area,
      isShown(Q.HOME_OFFICE_AREA),
      'Home office sq. ft. can’t be more than 100%',
    ),
    miles: shareOf(
      values.business_miles,
      values.total_miles,
      isShown(Q.MILES, F.BUSINESS_MILES),
      'Business miles can’t be more than 100% of the total miles driven.',
    ),
  };
};
