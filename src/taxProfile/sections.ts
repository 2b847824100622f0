/*
 * Holds which questions and fields make up each section of the tax profile, which of them a flow
 * demands, and the checks that tell whether one is still missing. A field is marked when the flow
 * demands its question, it is not optional for the year, and it has no answer. Callers first get
 * the optional map for a section and then pass it on with each target. Nothing is kept between
 * calls, but the tax payments also depend on today's date.
 */
import { withoutBlankPeople } from '@/constants/helpers/answers';
import { isEmpty } from '@/constants/helpers/attribution';
import { getOverdueQuarters } from '@/constants/helpers/taxDeadlines';
import { APP_FLOWS } from '@/constants/routeNames';
import {
  FIELD_ID as F,
  type FieldId,
  noIncomeTaxStates,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import type { SharedThings } from '@/contract/shares';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import type { AnswerTarget } from './ruleTypes';
import { getAnswerFromTaxProfileData } from './visibilityRules';

export const TAX_PROFILE_SECTIONS = {
  BASIC_DETAILS: 'BASIC_DETAILS',
  PROFESSION: 'PROFESSION',
  TAX_FILING_INFO: 'TAX_FILING_INFO',
  INCOME: 'INCOME',
  EXPENSES_DEDUCTIONS: 'EXPENSES_DEDUCTIONS',
  TAX_PAYMENTS: 'TAX_PAYMENTS',
  PERS_EXP_DEDUCTION: 'PERS_EXP_DEDUCTION',
} as const;
/**
 * Keys and values are spelled alike, so the key type fits the values too; a renamed value would
 * break that.
 */
export type TaxProfileSection = keyof typeof TAX_PROFILE_SECTIONS;

/** How a section editor was opened. */
export const TAX_PROFILE_FLOW = {
  TAX_PROFILE_DETAILS: 'TAX_PROFILE_DETAILS',
  MISSING_INFORMATION: 'MISSING_INFORMATION',
  REVIEW_TAX_PROFILE: 'REVIEW_TAX_PROFILE',
} as const;
export type TaxProfileFlow = keyof typeof TAX_PROFILE_FLOW;

export const TAX_PROFILE_SCREENS = {
  TAX_PROFILE_DETAILS: 'TAX_PROFILE_DETAILS',
  MISSING_INFORMATION: 'MISSING_INFORMATION',
} as const;

/**
 * For a question with several fields the answer is a record keyed by these field ids, and each
 * field is checked by itself.
 */
export type SectionQuestionDescriptor = {
  questionId: number;
  fieldIds: readonly FieldId[];
  /** The answer holds one instance for each dependent or state. */
  hasMultipleAnswer?: boolean;
};

const ask = (questionId: number, ...fieldIds: FieldId[]): SectionQuestionDescriptor => ({
  questionId,
  fieldIds,
});
/**
 * With the flag set, callers have to name an instance in uniqAnswerId: a position for dependents,
 * a state for the taxes.
 */
const askForEach = (questionId: number, ...fieldIds: FieldId[]): SectionQuestionDescriptor => ({
  questionId,
  fieldIds,
  hasMultipleAnswer: true,
});

const ADDRESS = [F.STREET_NUMBER, F.APARTMENT_NUMBER, F.CITY, F.STATE, F.ZIP_CODE];
/**
 * The order is fixed: positions are matched with the list from getOverdueQuarters, so moving an
 * entry would excuse the wrong quarter.
 */
const QUARTERS = [
  F.FIRST_QUARTER_TAX,
  F.SECOND_QUARTER_TAX,
  F.THIRD_QUARTER_TAX,
  F.FOURTH_QUARTER_TAX,
];

/** Missing fields are listed in this order. */
export const TP_SECTION_QUESTION_MAP: Readonly<
  Record<TaxProfileSection, readonly SectionQuestionDescriptor[]>
> = {
  BASIC_DETAILS: [
    ask(Q.LEGAL_NAME, F.FIRST_NAME, F.LAST_NAME),
    ask(Q.SSN, F.SSN),
    ask(Q.HOME_ADDRESS, ...ADDRESS),
    ask(Q.PHONE_NUMBER, F.PHONE_NUMBER),
  ],
  PROFESSION: [
    ask(Q.WORK_TYPE, F.WORK_TYPE),
    ask(Q.PROFESSION, F.PROFESSION),
    ask(Q.SEPARATE_OFFICE, F.SEPARATE_OFFICE),
    ask(Q.BUSINESS_DETAILS, F.BUSINESS_NAME, F.BUSINESS_REGISTERED, F.EIN),
    ask(Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS, F.HOME_ADDRESS_AS_BUSINESS_ADDRESS),
    ask(Q.BUSINESS_ADDRESS, ...ADDRESS),
  ],
  TAX_FILING_INFO: [
    ask(Q.FILING_STATUS, F.FILING_STATUS),
    ask(Q.SPOUSE_LEGAL_NAME, F.FIRST_NAME, F.LAST_NAME),
    ask(Q.SPOUSE_SSN, F.SPOUSE_SSN),
    ask(Q.SPOUSE_EMAIL, F.SPOUSE_EMAIL),
    ask(Q.SPOUSE_DOB, F.SPOUSE_DOB),
    ask(Q.DEPENDENT, F.DEPENDENT),
    askForEach(
      Q.DEPENDENT_DETAILS,
      F.DEP_FIRST_NAME,
      F.DEP_LAST_NAME,
      F.DEP_SSN,
      F.DEP_BIRTHDATE,
      F.DEP_RELATION,
    ),
  ],
  INCOME: [
    ask(Q.EARNING_STATES, F.EARNING_STATE),
    ask(Q.INCOME_SOURCES, F.INCOME_SOURCES),
    ask(Q.FREELANCE_INCOME, F.FREELANCE_INCOME),
    ask(Q.W2_INCOME, F.W2_INCOME),
    ask(Q.CAPITAL_GAINS_INCOME, F.CAPITAL_GAINS_INCOME),
    ask(Q.INTEREST_INCOME, F.INTEREST_INCOME),
    ask(Q.DIVIDENDS_INCOME, F.DIVIDENDS_INCOME),
    ask(Q.GOV_BENEFITS_INCOME, F.GOV_BENEFITS_INCOME),
    ask(Q.OTHER_SOURCE_INCOME, F.OTHER_SOURCE_INCOME),
  ],
  EXPENSES_DEDUCTIONS: [
    ask(Q.WFH, F.WFH),
    ask(Q.HOME_OFFICE_AREA, F.HOME_AREA, F.OFFICE_AREA),
    ask(Q.PHONE_PCT, F.PHONE_PERCENTAGE),
    ask(Q.INTERNET_PCT, F.INTERNET_PERCENTAGE),
    ask(Q.TRAVEL, F.TRAVEL),
    ask(Q.MILES, F.BUSINESS_MILES, F.TOTAL_MILES),
    ask(Q.CLAIM_DEPRECATION, F.CLAIM_DEPRECATION),
  ],
  PERS_EXP_DEDUCTION: [],
  TAX_PAYMENTS: [
    ask(Q.FEDERAL_TAX_PAID, F.FEDERAL_TAX_PAID),
    ask(Q.FEDERAL_TAX, ...QUARTERS),
    askForEach(Q.STATE_TAX_PAID, F.STATE_TAX_PAID),
    askForEach(Q.STATE_TAX, ...QUARTERS),
    ask(Q.FEDERAL_W2_WITHHELD, F.FEDERAL_MONTHLY_W2_WITHHELD),
    askForEach(Q.STATE_W2_WITHHELD, F.STATE_MONTHLY_W2_WITHHELD),
  ],
};

type QuestionSet = Readonly<Record<number, true | undefined>>;
/**
 * Ids become keys, so a repeated id does no harm, and an id that is not listed reads as undefined.
 */
const setOf = (...questionIds: number[]): QuestionSet =>
  Object.fromEntries(questionIds.map((id) => [id, true]));

/**
 * Spread into the set of each flow below, so an addition here makes the question mandatory in all
 * three.
 */
const IN_EVERY_FLOW = [
  Q.FILING_STATUS,
  Q.EARNING_STATES,
  Q.INCOME_SOURCES,
  Q.FREELANCE_INCOME,
  Q.W2_INCOME,
  Q.WFH,
  Q.HOME_OFFICE_AREA,
  Q.PHONE_PCT,
  Q.INTERNET_PCT,
  Q.TRAVEL,
  Q.MILES,
];
const FOR_THE_RETURN = [
  ...IN_EVERY_FLOW,
  Q.LEGAL_NAME,
  Q.SSN,
  Q.HOME_ADDRESS,
  Q.PHONE_NUMBER,
  Q.WORK_TYPE,
  Q.PROFESSION,
  Q.SEPARATE_OFFICE,
  Q.SPOUSE_LEGAL_NAME,
  Q.SPOUSE_SSN,
  Q.DEPENDENT_DETAILS,
  Q.FEDERAL_TAX_PAID,
  Q.FEDERAL_TAX,
  Q.STATE_TAX_PAID,
  Q.STATE_TAX,
  Q.MEALS,
];

/**
 * A flow without an entry demands nothing, so no field is marked in it.
 */
export const APP_FLOW_WISE_MANDATORY_QUESTIONS: Readonly<Record<string, QuestionSet | undefined>> =
  {
    [APP_FLOWS.FileTaxReturn]: setOf(
      ...FOR_THE_RETURN,
      Q.BUSINESS_DETAILS,
      Q.BUSINESS_ADDRESS,
      Q.SPOUSE_EMAIL,
      Q.SPOUSE_DOB,
      Q.DEPENDENT,
      Q.CLAIM_DEPRECATION,
    ),
    [APP_FLOWS.ExportData]: setOf(...FOR_THE_RETURN, Q.PERSONAL_DEDUCTIONS),
    [APP_FLOWS.QtcFlow]: setOf(...IN_EVERY_FLOW, Q.FEDERAL_W2_WITHHELD, Q.STATE_W2_WITHHELD),
  };

/** A whole question, or some of its fields, may stay empty. */
export type OptionalQuestionMap = Readonly<
  Record<number, true | Readonly<Record<string, true | undefined>> | undefined>
>;

/** What besides the answers of a year decides which of them may be missing. */
export type YearFacts = {
  appYear?: number;
  /** The shares on which the year's deductions depend. */
  deducted?: SharedThings;
};

/**
 * Without known shares nothing counts as deducted, which makes the phone and internet percentages
 * optional.
 */
const NO_THINGS: SharedThings = new Set();

/**
 * Gives true for a question that may stay empty as a whole, or a map of just the fields that may.
 * Only exceptions are listed; what is absent from the result is required.
 */
export const getOptionalTaxProfileQuestion = (
  answers: TaxProfileAnswerMap,
  section: TaxProfileSection,
  { appYear = APP_CURR_YEAR, deducted = NO_THINGS }: YearFacts = {},
): OptionalQuestionMap => {
  const apartment = { [F.APARTMENT_NUMBER]: true } as const;
  switch (section) {
    case 'BASIC_DETAILS':
      return { [Q.HOME_ADDRESS]: apartment };
    case 'PROFESSION': {
      const questionId = Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS;
      // Compared with true, so a question not yet answered counts as no and the business address
      // stays required.
      const worksAtHome = getAnswerFromTaxProfileData(answers, { questionId }) === true;
      const isRegistered =
        getAnswerFromTaxProfileData(answers, {
          questionId: Q.BUSINESS_DETAILS,
          fieldId: F.BUSINESS_REGISTERED,
        }) === true;
      return {
        [Q.BUSINESS_ADDRESS]: worksAtHome || apartment,
        // Who works under their own name has no other.
        ...(!isRegistered && { [Q.BUSINESS_DETAILS]: { [F.BUSINESS_NAME]: true } }),
      };
    }
    case 'EXPENSES_DEDUCTIONS':
      return {
        ...(!deducted.has('phone') && { [Q.PHONE_PCT]: true }),
        ...(!deducted.has('internet') && { [Q.INTERNET_PCT]: true }),
      };
    case 'TAX_PAYMENTS': {
      // Quarters that are not overdue yet may stay empty. If only the first two are overdue, the
      // third and fourth become optional, for the federal tax and each state alike. The result can
      // change from one day to the next with the same answers.
      const isOverdue = getOverdueQuarters(appYear, new Date());
      const ahead = QUARTERS.filter((_, index) => !isOverdue[index]);
      const quarters = Object.fromEntries(ahead.map((fieldId) => [fieldId, true] as const));
      return { [Q.FEDERAL_TAX]: quarters, [Q.STATE_TAX]: quarters };
    }
    // The remaining sections excuse nothing here.
    default:
      return {};
  }
};

export const getIsQuestionOptional = (
  optional: OptionalQuestionMap,
  questionId: number,
  fieldId?: string | null,
): boolean => {
  const entry = optional[questionId];
  // Without a field id only a fully optional question passes: an address whose flat number may be
  // missing is still required as a whole.
  return entry === true || (!!fieldId && entry?.[fieldId] === true);
};

/**
 * Taken from the section map, so a question that gains a second field there is checked by field
 * without a change here.
 */
const questionsWithFields = new Set(
  Object.values(TP_SECTION_QUESTION_MAP)
    .flat()
    .filter(({ fieldIds }) => fieldIds.length > 1)
    .map(({ questionId }) => questionId),
);

const isFieldEmpty = (answers: TaxProfileAnswerMap, target: AnswerTarget): boolean => {
  // Leaving out only the field keeps the instance id, so for a dependent the record read below is
  // that one person's.
  const { fieldId, ...whole } = target;
  if (fieldId && questionsWithFields.has(Number(target.questionId))) {
    // The record itself would pass for the answer to a field that it lacks.
    const record: unknown = getAnswerFromTaxProfileData(answers, whole);
    const isRecord = typeof record === 'object' && record !== null;
    // An address with only a street has no key for the zip code, which makes the zip code empty. A
    // key with a blank value goes on to isEmpty instead.
    if (isRecord && !Object.hasOwn(record, fieldId)) return true;
  }
  return isEmpty(getAnswerFromTaxProfileData(answers, target));
};

/** Nothing is asked of a dependent without any details beside others, nor of a state without income tax. */
export const isLeftOut = (
  answers: TaxProfileAnswerMap,
  { questionId, uniqAnswerId }: AnswerTarget,
): boolean => {
  // Every other question is taken as one about a state. Without an instance id the text is
  // "undefined", which is no state, so nothing is left out.
  if (Number(questionId) !== Q.DEPENDENT_DETAILS)
    return noIncomeTaxStates.includes(String(uniqAnswerId));
  const people: unknown = answers[Q.DEPENDENT_DETAILS]?.answer;
  const entered = withoutBlankPeople(people);
  // The lookup compares by identity, so withoutBlankPeople has to hand back the same objects and
  // not copies. While there is no list of people, nobody is left out.
  return (
    Array.isArray(people) &&
    Array.isArray(entered) &&
    !entered.includes(people[Number(uniqAnswerId)])
  );
};

const PAYMENTS: readonly number[] = [Q.FEDERAL_TAX, Q.STATE_TAX];

export const isUnanswered = (answers: TaxProfileAnswerMap, target: AnswerTarget): boolean => {
  // For payments the target's own field is ignored and all four quarters are checked: with 500 in
  // the first and nothing in the others, none of them is unanswered. Other questions check just
  // the field they were asked about.
  if (isLeftOut(answers, target)) return false;
  // Who has entered one payment made none in the quarters that are left empty.
  const fields = PAYMENTS.includes(Number(target.questionId)) ? QUARTERS : [target.fieldId];
  return fields.every((fieldId) => isFieldEmpty(answers, { ...target, fieldId }));
};

/** Whether an editor marks a field as still to be filled in. */
export const getFieldHighlighted = (
  answers: TaxProfileAnswerMap,
  mode: TaxProfileFlow,
  appFlow: string | undefined,
  target: AnswerTarget & { questionId: number },
  optional: OptionalQuestionMap = {},
): boolean =>
  mode !== TAX_PROFILE_FLOW.TAX_PROFILE_DETAILS &&
  APP_FLOW_WISE_MANDATORY_QUESTIONS[appFlow ?? '']?.[target.questionId] === true &&
  !getIsQuestionOptional(optional, target.questionId, target.fieldId) &&
  isUnanswered(answers, target);
