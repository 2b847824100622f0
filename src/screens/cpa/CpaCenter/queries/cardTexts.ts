/*
 * Chooses the title and subtitle of a question's card in a list. Quarterly tax questions show
 * their own text; for the others a table is asked by sub-type, and what it does not know falls
 * back to a general title with the question's text. The wording partly matches the action cards
 * but is kept apart from it.
 */
import {
  CPAQuestionsSubType,
  CPAQuestionType,
  getDocType,
  getTrucatedFilename,
} from '@/constants/cpa';
import { type LookupTable, lookupTable } from '@/constants/lookupTable';
import type { CpaQuery } from '@/contract/records/cpa';

const LONGEST_NAME = 35;

type Texts = { title: string; subtitle: string };
/**
 * Gets the shortened file name ready, and the whole question for the texts that need more than
 * that.
 */
type Describe = (file: string, question: Omit<CpaQuery, 'type'>) => Texts;

const { WRONG_DOC, DOC_NOT_CLEAR, INFO_MISMATCH, ADDITIONAL_DOC, INCOMPLETE_DOC } =
  CPAQuestionsSubType;

const requests: LookupTable<Describe> = lookupTable({
  [WRONG_DOC]: (file) => ({
    title: 'Valid document needed',
    subtitle: `${file} is not a valid document.`,
  }),
  [DOC_NOT_CLEAR]: (file) => ({
    title: 'High-quality document needed',
    subtitle: `Your ${file} document is not readable`,
  }),
  [INFO_MISMATCH]: (file) => ({
    title: 'Correction needed',
    subtitle: `Tax profile info is not matching with ${file}`,
  }),
  // Names the kind of document and not a file, as there may be none yet; the year goes along
  // because the wording can depend on it.
  [ADDITIONAL_DOC]: (_, { extra_data, app_year }) => ({
    title: 'Additional documents needed',
    subtitle: getDocType(extra_data?.doc_type, app_year),
  }),
  [INCOMPLETE_DOC]: (file) => ({
    title: 'Incomplete doc uploaded',
    subtitle: `Our CPA needs the complete version of ${file}`,
  }),
  [CPAQuestionsSubType.GENERAL]: () => ({
    title: 'Additional information needed',
    subtitle: 'The CPA team needs a few more details to complete your tax return.',
  }),
  [CPAQuestionsSubType.TAX_RETURN_REVIEW]: (_, { query = '' }) => ({
    title: 'Tax return review',
    subtitle: query,
  }),
});

/** What a question's card says in the list of the given type. */
export const getCardTexts = (type: string, question: Omit<CpaQuery, 'type'>): Texts => {
  const { query = '', sub_type = '', extra_data } = question;
  // Comes before the table, so a sub-type has no influence on quarterly questions.
  if (type === CPAQuestionType.QTC) return { title: 'Quarterly tax question', subtitle: query };
  const file = getTrucatedFilename(extra_data?.file_name, LONGEST_NAME);
  // In the tax filing list, INFO_MISMATCH gives "Correction needed" with the file name; an
  // unlisted sub-type gives "Tax question" with the query, or an empty subtitle without one.
  return requests[sub_type]?.(file, question) ?? { title: 'Tax question', subtitle: query };
};
