/*
 * Decides whether a section's card is shown, by looking for one field that is required, visible
 * and unanswered. The search stops at the first such field.
 */
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import {
  getIsQuestionOptional,
  getOptionalTaxProfileQuestion,
  isUnanswered,
  type TaxProfileSection,
  TP_SECTION_QUESTION_MAP,
  type YearFacts,
} from './sections';
import { getAnswerFromTaxProfileData, getQuestionFieldVisibility } from './visibilityRules';

/** Whether a section lacks an answer, needed by a flow or not: a card then asks for it. */
export const getShowSectionCard = (
  answers: TaxProfileAnswerMap,
  rules: Readonly<Record<string, unknown>>,
  section: TaxProfileSection,
  facts?: YearFacts,
): boolean => {
  const optional = getOptionalTaxProfileQuestion(answers, section, facts);
  return TP_SECTION_QUESTION_MAP[section].some(({ questionId, fieldIds, hasMultipleAnswer }) => {
    // A question asked for each dependent or state is checked per key of its answer; without an
    // answer there are no keys, so it never calls for a card. Other questions get one pass without
    // an instance id.
    const instances = hasMultipleAnswer
      ? Object.keys(getAnswerFromTaxProfileData(answers, { questionId }) ?? {})
      : [undefined];
    return instances.some((uniqAnswerId) =>
      fieldIds.some((fieldId) => {
        const target = { questionId, fieldId, uniqAnswerId };
        return (
          !getIsQuestionOptional(optional, questionId, fieldId) &&
          Boolean(getQuestionFieldVisibility(rules[questionId], answers, target)) &&
          isUnanswered(answers, target)
        );
      }),
    );
  });
};
