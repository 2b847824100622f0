import type { FieldId } from '@/constants/taxProfileVocabulary';
import { getQuestionFieldVisibility } from '@/taxProfile/visibilityRules';
import type { SectionCardProps } from './SectionCard';

/** Whether a question applies to this person; with an instance, for that state. */
export const isAsked = (
  { taxProfile, taxProfileRules }: Pick<SectionCardProps, 'taxProfile' | 'taxProfileRules'>,
  questionId: number,
  fieldId?: FieldId,
  uniqAnswerId?: string,
): boolean =>
  Boolean(
    getQuestionFieldVisibility(taxProfileRules[questionId], taxProfile, {
      questionId,
      fieldId,
      uniqAnswerId,
    }),
  );
