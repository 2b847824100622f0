/*
 * Keeps tax profile answers by year and question id, together with the selectors that read them.
 * Single, batch and all-year saves pass through withSaved, which numbers each save and notes under
 * which number a question was last saved. A load brings along the save count from the moment it
 * began, and withLoaded uses it to leave out answers that a later save has overtaken. A year
 * enters loadedYears only through a load, and a load sets the status to succeeded once both app
 * years are in that list. Selectors fall back to shared constant records where a year or question
 * is absent.
 */
import { textOf } from '@/constants/helpers/answers';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { FIELD_ID, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR, createAppYearMap } from '@/constants/years';
import {
  SAVE_ALL_YEAR_TAX_PROFILE_DETAILS,
  SAVE_FILE_TAX_QUESTION,
  SAVE_FILE_TAX_QUESTION_BATCH,
  SAVE_FILE_TAX_QUESTION_FOR_BOTH_YEAR,
  SET_TAX_PROFILE_COMPLETE_PERCENTAGE,
  SET_TAX_PROFILE_FAILED,
  SET_TAX_PROFILE_LOADED,
  SET_TAX_PROFILE_PENDING,
  SET_TAX_PROFILE_RULES,
  SET_TAX_PROFILE_RULES_STATUS,
} from '../actionTypes';
import type { RootState } from '../rootState';

export type TaxProfileAnswer = {
  answer?: unknown;
  /** A guess that the year has overtaken since. */
  isEstimate?: boolean;
};
/** The answers of one year by question id. */
export type TaxProfileAnswerMap = Record<number, TaxProfileAnswer>;
export type TaxProfileYearState = { details: TaxProfileAnswerMap; completePercentage: number };
/**
 * Year states sit directly under their number, beside the named fields. A numeric index signature
 * binds numeric keys only, so the named fields may have other types.
 */
export type TaxProfileSliceState = {
  [appYear: number]: TaxProfileYearState;
  /** As the backend sent them, by question id. */
  rules: Record<string, unknown>;
  status: ReduxStatus;
  ruleStatus: ReduxStatus;
  /** Years whose answers have come from the backend. `status` also succeeds after a mere save. */
  loadedYears: readonly number[];
  /**
   * A load reads `count` when it begins and hands it back as `since`; the keys of `lastOf` have
   * the form year-questionId.
   */
  saves: SaveCount;
};

/** How many saves there were, and with which of them an answer was saved last. */
type SaveCount = { count: number; lastOf: Readonly<Record<string, number>> };

/**
 * Calls the factory once for each id, so two questions never share one array or object as their
 * blank.
 */
const unanswered = (questionIds: readonly number[], answer: () => unknown): TaxProfileAnswerMap =>
  Object.fromEntries(questionIds.map((id) => [id, { answer: answer() }]));

const emptyTexts = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, '']));

const emptyName = () => emptyTexts(FIELD_ID.FIRST_NAME, FIELD_ID.LAST_NAME);

const emptyAddress = () => ({
  ...emptyTexts(
    FIELD_ID.STREET_NUMBER,
    FIELD_ID.APARTMENT_NUMBER,
    FIELD_ID.CITY,
    FIELD_ID.ZIP_CODE,
  ),
  [FIELD_ID.STATE]: [],
});

const emptyDependent = () => ({
  ...emptyTexts(
    FIELD_ID.DEP_FIRST_NAME,
    FIELD_ID.DEP_LAST_NAME,
    FIELD_ID.DEP_SSN,
    FIELD_ID.DEP_RELATION,
  ),
  [FIELD_ID.DEP_BIRTHDATE]: null,
});

const TEXT_QUESTIONS = [
  Q.SSN,
  Q.FILING_STATUS,
  Q.SPOUSE_SSN,
  Q.SPOUSE_CLAIMED_DEPENDENT,
  Q.FREELANCE_INCOME,
  Q.DEDUCTION_OPTION,
  Q.WFH,
  Q.MEALS,
  Q.FREELANCE_TIME,
  Q.SPOUSE_FREELANCE_INCOME,
  Q.SPOUSE_W2_INCOME,
  Q.OTHER_SOURCE_INCOME,
  Q.FILED_TAX_EXTENSION,
  Q.W2_INCOME,
  Q.CAPITAL_GAINS_INCOME,
  Q.INTEREST_INCOME,
  Q.DIVIDENDS_INCOME,
  Q.GOV_BENEFITS_INCOME,
  Q.W2_WITHHELD,
  Q.SEPARATE_OFFICE,
  Q.ANNUAL_INCOME_RANGE,
  Q.SPOUSE_EMAIL,
  Q.BUSINESS_TYPE,
  Q.FEDERAL_W2_WITHHELD,
  Q.MEANWHILE_INTRO_SCREEN,
];

const LIST_QUESTIONS = [
  Q.EARNING_STATES,
  Q.INCOME_SOURCES,
  Q.ITEMIZE_DEDUCTION,
  Q.STANDARD_DEDUCTION,
  Q.WORK_TYPE,
  Q.PROFESSION,
  Q.TRAVEL,
  Q.PERSONAL_DEDUCTIONS,
  Q.HOME_OFFICE_TXNS,
  Q.INTENT,
  Q.OTHER_PERSONAL_DEDUCTIONS,
];

const NULL_QUESTIONS = [
  Q.PHONE_PCT,
  Q.INTERNET_PCT,
  Q.DEPENDENT,
  Q.FILED_TAXES,
  Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS,
  Q.CLAIM_DEPRECATION,
  Q.SPOUSE_DOB,
  Q.PHONE_NUMBER,
  Q.FEDERAL_TAX_PAID,
];

const STATE_KEYED_QUESTIONS = [Q.STATE_TAX, Q.STATE_W2_WITHHELD, Q.STATE_TAX_PAID];

/**
 * Builds a new object on every call. The groups are spread in order, so a question listed in two
 * of them would take the blank of the later one. Dependents start as a list with one blank person
 * in it, not as an empty list.
 */
const createYearState = (): TaxProfileYearState => ({
  completePercentage: 0,
  details: {
    ...unanswered(TEXT_QUESTIONS, () => ''),
    ...unanswered(LIST_QUESTIONS, () => []),
    ...unanswered(NULL_QUESTIONS, () => null),
    ...unanswered(STATE_KEYED_QUESTIONS, () => ({})),
    ...unanswered([Q.LEGAL_NAME, Q.SPOUSE_LEGAL_NAME], emptyName),
    ...unanswered([Q.HOME_ADDRESS, Q.BUSINESS_ADDRESS], emptyAddress),
    ...unanswered([Q.DEPENDENT_DETAILS], () => [emptyDependent()]),
    ...unanswered([Q.BUSINESS_DETAILS], () => ({
      [FIELD_ID.BUSINESS_NAME]: '',
      [FIELD_ID.BUSINESS_REGISTERED]: null,
      [FIELD_ID.EIN]: '',
    })),
    ...unanswered([Q.HOME_OFFICE_AREA], () => emptyTexts(FIELD_ID.HOME_AREA, FIELD_ID.OFFICE_AREA)),
    ...unanswered([Q.MILES], () => emptyTexts(FIELD_ID.TOTAL_MILES, FIELD_ID.BUSINESS_MILES)),
    ...unanswered([Q.FEDERAL_TAX], () =>
      emptyTexts(
        FIELD_ID.FIRST_QUARTER_TAX,
        FIELD_ID.SECOND_QUARTER_TAX,
        FIELD_ID.THIRD_QUARTER_TAX,
        FIELD_ID.FOURTH_QUARTER_TAX,
      ),
    ),
  },
});

/** What every year starts from. */
export const initialYearSpecificState = createYearState();

export const initialState: TaxProfileSliceState = {
  ...createAppYearMap(createYearState),
  rules: {},
  status: REDUX_STATUS.IDLE,
  ruleStatus: REDUX_STATUS.IDLE,
  loadedYears: [],
  saves: { count: 0, lastOf: {} },
};

type QuestionAnswer = { questionId: number; answer: unknown };

export type TaxProfileAction =
  | { type: typeof SET_TAX_PROFILE_PENDING }
  | { type: typeof SET_TAX_PROFILE_FAILED }
  | { type: typeof SAVE_FILE_TAX_QUESTION; payload: QuestionAnswer & { appYear: number } }
  | { type: typeof SAVE_FILE_TAX_QUESTION_FOR_BOTH_YEAR; payload: QuestionAnswer }
  | {
      type: typeof SAVE_FILE_TAX_QUESTION_BATCH;
      payload: { appYear: number; taxProfileAnswerBatch?: TaxProfileAnswerMap };
    }
  | {
      type: typeof SAVE_ALL_YEAR_TAX_PROFILE_DETAILS;
      payload: { allYeartaxProfileDetails?: Record<number, TaxProfileAnswerMap> };
    }
  | {
      type: typeof SET_TAX_PROFILE_LOADED;
      payload: {
        details: Record<number, TaxProfileAnswerMap>;
        /** The number of saves when the load began. */
        since: number;
      };
    }
  | {
      type: typeof SET_TAX_PROFILE_COMPLETE_PERCENTAGE;
      payload: { appYear: number; completePercentage: number };
    }
  | { type: typeof SET_TAX_PROFILE_RULES_STATUS; payload: ReduxStatus }
  | { type: typeof SET_TAX_PROFILE_RULES; payload: TaxProfileSliceState['rules'] };

/** Lays answers over those of a year: each replaces the whole entry of its question. */
const withAnswers = (
  state: TaxProfileSliceState,
  appYear: number,
  answers: TaxProfileAnswerMap | undefined,
): TaxProfileSliceState => {
  // A year that is not in the store starts without the blanks of createYearState; it then holds
  // just the answers given here.
  const year = state[appYear] ?? { completePercentage: 0, details: {} };
  // Spreading undefined answers adds nothing, but `details` is a new object even then, which
  // renews whatever is cached by its reference.
  return { ...state, [appYear]: { ...year, details: { ...year.details, ...answers } } };
};

/**
 * Counts one save however many answers it brings, and stamps each of its questions with the new
 * count. With the count at 4, a batch of questions 10 and 11 for 2023 leaves the count at 5 and
 * both `2023-10` and `2023-11` at 5. An absent batch still raises the count but stamps nothing.
 */
const withSaved = (
  state: TaxProfileSliceState,
  appYear: number,
  answers: TaxProfileAnswerMap = {},
): TaxProfileSliceState => {
  const count = state.saves.count + 1;
  const saved = Object.keys(answers).map((questionId) => [`${appYear}-${questionId}`, count]);
  const lastOf = { ...state.saves.lastOf, ...Object.fromEntries(saved) };
  return { ...withAnswers(state, appYear, answers), saves: { count, lastOf } };
};

/** What was saved while the answers were on their way is newer than they are. */
const withLoaded = (
  state: TaxProfileSliceState,
  appYear: number,
  { answers, since }: { answers: TaxProfileAnswerMap; since: number },
): TaxProfileSliceState => {
  // With `since` at 5, an answer last saved as number 5 or earlier was known before the load began
  // and gives way to the loaded one; one saved as number 6 stays as stored. A question never saved
  // counts as 0 and so takes the loaded answer.
  const current = Object.entries(answers).filter(
    ([questionId]) => (state.saves.lastOf[`${appYear}-${questionId}`] ?? 0) <= since,
  );
  const { loadedYears } = state;
  // The year counts as loaded even if every incoming answer was dropped. The list keeps its
  // reference when the year is already in it.
  return {
    ...withAnswers(state, appYear, Object.fromEntries(current)),
    loadedYears: loadedYears.includes(appYear) ? loadedYears : [...loadedYears, appYear],
  };
};

/**
 * Because withAnswers replaces whole entries, the old entry is spread in first to keep its other
 * fields. An answer given by the user is no longer an estimate, so that mark is cleared. Batches
 * skip this merge: their entries are stored just as they come.
 */
const withAnswer = (
  state: TaxProfileSliceState,
  appYear: number,
  { questionId, answer }: QuestionAnswer,
) =>
  withSaved(state, appYear, {
    [questionId]: { ...state[appYear]?.details?.[questionId], answer, isEstimate: undefined },
  });

export const taxProfile = (
  state = initialState,
  action: TaxProfileAction,
): TaxProfileSliceState => {
  switch (action.type) {
    // Pending and failed touch the status alone, so answers loaded earlier stay readable during a
    // reload or after it fails.
    case SET_TAX_PROFILE_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_TAX_PROFILE_FAILED:
      return { ...state, status: REDUX_STATUS.FAILED };
    case SAVE_FILE_TAX_QUESTION:
      return withAnswer(state, action.payload.appYear, action.payload);
    case SAVE_FILE_TAX_QUESTION_FOR_BOTH_YEAR:
      // Each year must build on the result of the one before, or the first year's answer would be
      // lost. This makes two saves, so a count of 3 becomes 5.
      return [APP_PREV_YEAR, APP_CURR_YEAR].reduce(
        (next, appYear) => withAnswer(next, appYear, action.payload),
        state,
      );
    case SAVE_FILE_TAX_QUESTION_BATCH: {
      const { appYear, taxProfileAnswerBatch } = action.payload;
      return withSaved(state, appYear, taxProfileAnswerBatch);
    }
    // Both years are saved in a chain, and the count rises by two even if one of them, or the
    // whole payload, has no details. Years missing from loadedYears stay missing.
    case SAVE_ALL_YEAR_TAX_PROFILE_DETAILS: {
      const details = action.payload.allYeartaxProfileDetails;
      const previous = withSaved(state, APP_PREV_YEAR, details?.[APP_PREV_YEAR]);
      const both = withSaved(previous, APP_CURR_YEAR, details?.[APP_CURR_YEAR]);
      return { ...both, status: REDUX_STATUS.SUCCEEDED };
    }
    case SET_TAX_PROFILE_LOADED: {
      const { details, since } = action.payload;
      // Object.entries yields the years as strings. They are turned into numbers because
      // `includes` compares strictly and would never match '2023' with 2023.
      const next = Object.entries(details).reduce(
        (before, [appYear, answers]) => withLoaded(before, Number(appYear), { answers, since }),
        state,
      );
      // The years may arrive in separate actions. The first one leaves the status as it was, and
      // the second completes it; after that, reloading a single year is enough for success.
      const isComplete = [APP_PREV_YEAR, APP_CURR_YEAR].every((year) =>
        next.loadedYears.includes(year),
      );
      return isComplete ? { ...next, status: REDUX_STATUS.SUCCEEDED } : next;
    }
    case SET_TAX_PROFILE_COMPLETE_PERCENTAGE: {
      const { appYear, completePercentage } = action.payload;
      // A year not yet in the store gets an entry with the percentage alone, so readers of
      // `details` have to allow for undefined.
      return { ...state, [appYear]: { ...state[appYear], completePercentage } };
    }
    case SET_TAX_PROFILE_RULES_STATUS:
      return { ...state, ruleStatus: action.payload };
    // Storing the rules also marks them as succeeded, so no separate status action has to follow.
    case SET_TAX_PROFILE_RULES:
      return { ...state, rules: action.payload, ruleStatus: REDUX_STATUS.SUCCEEDED };
    default:
      return state;
  }
};

type WithTaxProfile = Pick<RootState, 'taxProfile' | 'appYear'>;

/** One record for all, so that a reader is not redrawn for a question without an entry. */
const NO_ENTRY: TaxProfileAnswer = Object.freeze({});

/** Only what does not exist gives way to the fallback; a null stays. */
const orWhenAbsent = <T>(value: T | undefined, fallback: T): T =>
  value === undefined ? fallback : value;

export const selectTaxProfileRules = (state: WithTaxProfile) => state.taxProfile.rules;

/** Until then the store holds blanks, which nobody may edit and save. */
export const isTaxProfileLoaded = ({ taxProfile }: WithTaxProfile, appYear: number) =>
  taxProfile.loadedYears.includes(appYear);

/**
 * For an absent year this returns the shared blank record itself, not a copy, so callers must not
 * change it.
 */
export const getTaxProfileDetailsFromGivenYear = (
  year: number,
  state: WithTaxProfile,
): TaxProfileAnswerMap =>
  orWhenAbsent(state.taxProfile[year]?.details, initialYearSpecificState.details);

export const getTaxProfileQuestionDetailsFromGivenYear = (
  year: number,
  state: WithTaxProfile,
  questionId: number,
): TaxProfileAnswer => orWhenAbsent(state.taxProfile[year]?.details?.[questionId], NO_ENTRY);

export const getCurrentAppYearTaxProfileDetails = (state: WithTaxProfile) =>
  getTaxProfileDetailsFromGivenYear(state.appYear, state);

export const getCurrentAppYearTaxProfileCompletePercentage = (state: WithTaxProfile): number =>
  orWhenAbsent(state.taxProfile[state.appYear]?.completePercentage, 0);

export const getCurrentAppYearTaxProfileQuestionDetails = (
  state: WithTaxProfile,
  questionId: number,
) => getTaxProfileQuestionDetailsFromGivenYear(state.appYear, state, questionId);

/**
 * Gives undefined for a question without an entry, where the selector above gives the empty
 * record, so the caller can tell the two apart.
 */
export const getCurrentAppYearTaxProfileQuestionDetailsTemporary = (
  state: WithTaxProfile,
  questionId: number,
): TaxProfileAnswer | undefined => state.taxProfile[state.appYear]?.details?.[questionId];

/**
 * Reads the fixed previous year and not `state.appYear`, so the result does not depend on the year
 * being viewed.
 */
const answerOfPrevYear = (state: WithTaxProfile, questionId: number) =>
  state.taxProfile[APP_PREV_YEAR]?.details?.[questionId]?.answer;

/** Whether last year's return has been filed; with null as the fallback, unanswered can be told apart. */
export const getFiledTaxesAnswerForPrevYear = <T = boolean>(
  state: WithTaxProfile,
  fallback: T | boolean = false,
): T | boolean => {
  const answer = answerOfPrevYear(state, Q.FILED_TAXES);
  // Null, an empty text and an absent entry all lead to the fallback; a stored false is an answer
  // and is returned as such.
  return typeof answer === 'boolean' ? answer : fallback;
};

export const getFiledTaxExtensionAnswerForPrevYear = (state: WithTaxProfile): string =>
  textOf(answerOfPrevYear(state, Q.FILED_TAX_EXTENSION));

const POST_SIGN_UP_QUESTIONS = [
  Q.INTENT,
  Q.WORK_TYPE,
  Q.WFH,
  Q.TRAVEL,
  Q.MEALS,
  Q.PROFESSION,
  Q.ANNUAL_INCOME_RANGE,
];

/**
 * Every listed question gets a key, even if the year is absent; those without an entry share
 * NO_ENTRY.
 */
const pickPostSignUpAnswers = (details: TaxProfileAnswerMap | undefined): TaxProfileAnswerMap =>
  Object.fromEntries(POST_SIGN_UP_QUESTIONS.map((id) => [id, details?.[id] ?? NO_ENTRY]));

/**
 * A cache with a single slot, shared by all callers. Reading two years in turn rebuilds the record
 * each time.
 */
let lastDetails: TaxProfileAnswerMap | undefined;
let lastPostSignUpAnswers: TaxProfileAnswerMap | undefined;

/** The same record until an answer of the year changes. */
export const getCurrentAppYearPostSignUpQuestionsTaxProfileDetails = (
  state: WithTaxProfile,
): TaxProfileAnswerMap => {
  const details = state.taxProfile[state.appYear]?.details;
  // The first test is needed for the first call: if the year is absent, `details` equals the still
  // undefined `lastDetails`, and nothing would have been built yet. Details are compared by
  // reference, so a new percentage keeps the record, while a save to any question of the year
  // renews it.
  if (!lastPostSignUpAnswers || details !== lastDetails) {
    lastDetails = details;
    lastPostSignUpAnswers = pickPostSignUpAnswers(details);
  }
  return lastPostSignUpAnswers;
};
