/*
 * Finds the mandatory answers that a flow still lacks. For each section it takes the flow's
 * mandatory questions, spreads them into one candidate per instance and field, leaves out the
 * optional ones and keeps those that `isMissing` confirms. What remains is turned into the
 * question to be reported and freed of duplicates. Sections and entries keep the order of
 * `TP_SECTION_QUESTION_MAP`.
 */
import { APP_FLOWS } from '@/constants/routeNames';
import {
  FIELD_ID as F,
  type FieldId,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import {
  APP_FLOW_WISE_MANDATORY_QUESTIONS,
  getFieldHighlighted,
  getIsQuestionOptional,
  getOptionalTaxProfileQuestion,
  isLeftOut,
  type SectionQuestionDescriptor,
  TAX_PROFILE_FLOW,
  type TaxProfileSection,
  TP_SECTION_QUESTION_MAP,
  type YearFacts,
} from './sections';
import { getAnswerFromTaxProfileData, getQuestionFieldVisibility } from './visibilityRules';

export type MissingFieldEntry = {
  questionId: number;
  fieldId: FieldId;
  /** The state, where a question asks for each state. */
  uniqAnswerId?: string;
};
export type MissingSectionEntry = {
  section: TaxProfileSection;
  missingFields: MissingFieldEntry[];
};

/** Fields behind a yes/no question are reported as that question. */
export const getRelevantMissingQuestion = (entry: MissingFieldEntry): MissingFieldEntry => {
  // Kept for state taxes, so each state stays an entry of its own, but left out for dependents, so
  // that all of them fall together into one.
  const { uniqAnswerId } = entry;
  switch (entry.questionId) {
    case Q.DEPENDENT_DETAILS:
      return { questionId: Q.DEPENDENT, fieldId: F.DEPENDENT };
    case Q.FEDERAL_TAX:
      return { questionId: Q.FEDERAL_TAX_PAID, fieldId: F.FEDERAL_TAX_PAID };
    case Q.STATE_TAX:
      return { questionId: Q.STATE_TAX_PAID, fieldId: F.STATE_TAX_PAID, uniqAnswerId };
    case Q.STATE_W2_WITHHELD:
      return { ...entry, fieldId: F.STATE_MONTHLY_W2_WITHHELD };
    default:
      return entry;
  }
};

/**
 * The default makes an absent state and an undefined one give the same key.
 */
const keyOf = ({ questionId, fieldId, uniqAnswerId = '' }: MissingFieldEntry) =>
  `${questionId}-${fieldId}-${uniqAnswerId}`;

const withoutDuplicates = (entries: MissingFieldEntry[]): MissingFieldEntry[] => {
  const byKey = new Map<string, MissingFieldEntry>();
  // The first entry of a key stays, and a `Map` keeps the order of insertion.
  for (const entry of entries) if (!byKey.has(keyOf(entry))) byKey.set(keyOf(entry), entry);
  return [...byKey.values()];
};

/** Taxes go by what the year has really brought: older guesses are asked about once more. */
export const confirmsEstimates = (appFlow?: string) =>
  appFlow === APP_FLOWS.FileTaxReturn || appFlow === APP_FLOWS.QtcFlow;

/** The mandatory fields without an answer, section by section; none when the flow may go on. */
export const getMissingInformation = (
  answers: TaxProfileAnswerMap,
  rules: Readonly<Record<string, unknown>>,
  appFlow: string,
  facts?: YearFacts,
): MissingSectionEntry[] => {
  // A flow that is not in the table has nothing mandatory, so the result is empty.
  const mandatory = APP_FLOW_WISE_MANDATORY_QUESTIONS[appFlow] ?? {};

  const isToConfirm = ({ questionId }: MissingFieldEntry) =>
    confirmsEstimates(appFlow) && answers[questionId]?.isEstimate === true;
  // Being left out or hidden comes first: an estimate in a field that is not shown is not asked
  // about again.
  const isMissing = (entry: MissingFieldEntry) =>
    !isLeftOut(answers, entry) &&
    Boolean(getQuestionFieldVisibility(rules[entry.questionId], answers, entry)) &&
    (isToConfirm(entry) ||
      getFieldHighlighted(answers, TAX_PROFILE_FLOW.MISSING_INFORMATION, appFlow, entry));

  /** The instances of the answer to go through; one without an id is the answer itself. */
  const instancesOf = ({ questionId, hasMultipleAnswer }: SectionQuestionDescriptor) => {
    // Visibility comes as nothing, as true, or as a record by id: `{ Utah: true, Ohio: false }`
    // gives `['Utah']`.
    const shown = getQuestionFieldVisibility(rules[questionId], answers, { questionId });
    if (!shown) return [];
    if (shown !== true) return Object.keys(shown).filter((id) => shown[id]);
    // One undefined instance lets the fields be gone through once; an empty list would skip the
    // question.
    if (!hasMultipleAnswer) return [undefined];
    return Object.keys(getAnswerFromTaxProfileData(answers, { questionId }) ?? {});
  };

  const missingIn = (section: TaxProfileSection) => {
    const optional = getOptionalTaxProfileQuestion(answers, section, facts);
    const entries = TP_SECTION_QUESTION_MAP[section]
      .filter(({ questionId }) => mandatory[questionId])
      .flatMap((question) =>
        instancesOf(question).flatMap((uniqAnswerId) =>
          question.fieldIds
            .filter((fieldId) => !getIsQuestionOptional(optional, question.questionId, fieldId))
            .map((fieldId) => ({
              questionId: question.questionId,
              fieldId,
              ...(uniqAnswerId === undefined ? {} : { uniqAnswerId }),
            })),
        ),
      );
    // The filter has to come before the mapping, because rules and estimates are looked up under
    // the original question. Duplicates arise only through the mapping: two dependents with three
    // gaps each become one entry.
    return withoutDuplicates(entries.filter(isMissing).map(getRelevantMissingQuestion));
  };

  return (Object.keys(TP_SECTION_QUESTION_MAP) as TaxProfileSection[])
    .map((section) => ({ section, missingFields: missingIn(section) }))
    .filter(({ missingFields }) => missingFields.length > 0);
};
