/*
 * Holds the fixed values of sign-up and onboarding: experiment buckets, the routes that count as
 * levels, login and user kinds, question ids and filing statuses. The level tables build on each
 * other: literal lists come first, then the exported lists, then the names drawn from them, so a
 * route added to a literal list reaches the derived ones by itself. Levels before the login are
 * kept apart and are found by pre-sign-up bucket number.
 */
import { type LookupTable, lookupTable } from './lookupTable';

// Each table lists the values one experiment can have. Values that no flow uses any more stay, so
// that a saved bucket can be recognised and moved.
export const ONB_BUCKET_ID = {
  OFF: 0,
  ONB_REVAMP: 6,
  BANK_SEARCH: 11,
  NO_INTENT: 14,
} as const;

/**
 * Letters keep step with the numbers, except that 6 is `ONB_REVAMP` where F would stand: E is 5
 * and G is 7.
 */
export const PRE_SIGNUP_BUCKETS = {
  A: 1,
  B: 2,
  C: 3,
  D: 4,
  E: 5,
  ONB_REVAMP: 6,
  G: 7,
  H: 8,
  I: 9,
  J: 10,
  K: 11,
  L: 12,
  M: 13,
} as const;

/**
 * A shared name can have another number in another table: `ONB_REVAMP` is 4 here, 6 for
 * pre-sign-up and 3 in `GTS_BUCKET_ID`. Compare a bucket only with the table of its own
 * experiment.
 */
export const POST_PLAID_BUCKETS = {
  A: 1,
  B: 2,
  C: 3,
  ONB_REVAMP: 4,
} as const;

export const PLAID_DROP_OFF_BUCKETS = {
  A: 1,
  B: 2,
  C: 3,
} as const;

export const GTS_BUCKET_ID = {
  NONE: 0,
  BEFORE_PAYMENT: 1,
  ANALYSIS_HOOK: 2,
  ONB_REVAMP: 3,
  ACTIVATION_DROPPED_OF_USERS: 4,
} as const;

export const CONNECT_STATEMENT_BUCKET_ID = {
  ONLY_PLAID: 1,
  PLAID_AND_EMAIL: 2,
  MANUAL_EXPENSE: 3,
  LINK_LATER: 4,
  LINK_LATER_V2: 5,
  ONB_REVAMP: 6,
  ACTIVATION_BEFORE_LINKING: 7,
  BANK_SEARCH: 8,
  ACCOUNT_LINK_REPEAT_USER: 9,
  GIGMOOR_AFFILIATE: 10,
  SIGN_UP_AS_FIRST_SCREEN: 11,
} as const;

export const REFER_AND_EARN_BUCKET_ID = {
  OFF: 0,
  ON: 1,
} as const;

/**
 * The first entry is 0, a real choice and not an absent one, so a truthiness test would take
 * `REDIRECT_TO_WEB_COPIES_FRIENDS` for no bucket at all. Test for undefined or compare with the
 * constant.
 */
export const REFER_AND_EARN_EXPERIMENT_BUCKET_ID = {
  REDIRECT_TO_WEB_COPIES_FRIENDS: 0,
  REDIRECT_TO_APP_COPIES_FRIENDS: 1,
  REDIRECT_TO_WEB_COPIES_SOLO: 2,
  REDIRECT_TO_APP_COPIES_SOLO: 3,
} as const;

export const ASK_AI_SWITCH = {
  HIDDEN: 0,
  SHOW_ASK_AI_OPTION: 1,
} as const;

export const CPA_REPORT = {
  HIDDEN: 0,
  VISIBLE: 1,
} as const;

/**
 * Here too 0 names a real choice, `SCHEDULE_CALL`, rather than "off".
 */
export const CPA_REVIEW_EXPENSES_BUCKET_ID = {
  SCHEDULE_CALL: 0,
  EXPENSE_REPORT_EMAIL: 1,
} as const;

export const POSSIBLE_FLOW_BUCKET = {
  WITH_LATER_AND_CPA: 0,
  WITH_UNSURE: 1,
} as const;

export const TAX_CALCULATOR_TOOLS_BUCKET = {
  OFF: 0,
  ON: 1,
} as const;

export const DEPRECATED_BUCKET_ID = {
  I: 9,
  J: 10,
  N: 14,
  O: 15,
  P: 16,
  Q: 17,
} as const;

/** A route that counts as a reached level of the onboarding. */
export type LevelRouteEntry = {
  name: string;
  /** Whether a waiting update may restart the app while this route shows. */
  codepushAllowRestart: boolean;
};

/**
 * Keeps order and duplicates, so a name has the same index as its route, and a route listed twice
 * gives its name twice.
 */
const namesOf = (routes: readonly LevelRouteEntry[]) => routes.map(({ name }) => name);

/**
 * `as const` keeps the names as literal types, which `LevelName` is made of, while `satisfies`
 * checks the shape of each entry. Annotating the list with the type instead would widen every name
 * to `string`.
 */
const repeatingLevels = [
  { name: 'AnalyzingExpenses', codepushAllowRestart: false },
  { name: 'TaxInfoQuestions', codepushAllowRestart: true },
  { name: 'FetchingExpenses', codepushAllowRestart: false },
  { name: 'LinkMoreAccounts', codepushAllowRestart: true },
  { name: 'SelectAccount', codepushAllowRestart: false },
  { name: 'ConnectStatementsIntro', codepushAllowRestart: true },
] as const satisfies readonly LevelRouteEntry[];

const sequentialLevels = [
  { name: 'tabBarScreens', codepushAllowRestart: true },
  { name: 'PossibleCards', codepushAllowRestart: false },
  { name: 'JourneySetup', codepushAllowRestart: true },
  { name: 'ClassificationComplete', codepushAllowRestart: true },
  { name: 'LinkLater', codepushAllowRestart: true },
  { name: 'EmailSent', codepushAllowRestart: true },
  { name: 'UploadStatements', codepushAllowRestart: false },
  { name: 'PostSignUpQuestions', codepushAllowRestart: true },
  { name: 'EnterName', codepushAllowRestart: true },
] as const satisfies readonly LevelRouteEntry[];

/**
 * Covers the two lists above. `Login`, `OnboardingQuestions` and `Welcome` are not part of it,
 * because levels before the login are plain strings.
 */
export type LevelName = (typeof repeatingLevels | typeof sequentialLevels)[number]['name'];

/** Levels that are recorded again when the user comes back to them. */
export const REPEATING_LEVEL_ROUTES: readonly LevelRouteEntry[] = repeatingLevels;
/** Levels that are recorded once. */
export const SEQUENTIAL_LEVEL_ROUTES: readonly LevelRouteEntry[] = sequentialLevels;

export const REPEATING_LEVEL_ROUTE_NAMES = namesOf(REPEATING_LEVEL_ROUTES);
export const SEQUENTIAL_LEVEL_ROUTE_NAMES = namesOf(SEQUENTIAL_LEVEL_ROUTES);
/**
 * The nine sequential routes come before the six repeating ones, so `AnalyzingExpenses` has index
 * 9. No route stands in both lists, hence each name occurs once.
 */
export const COMBINED_LEVEL_ROUTES = [...SEQUENTIAL_LEVEL_ROUTES, ...REPEATING_LEVEL_ROUTES];
export const COMBINED_LEVEL_ROUTE_NAMES = namesOf(COMBINED_LEVEL_ROUTES);

/**
 * Fixes the restart flag to true, so a route before the login that must not be interrupted cannot
 * be built with this helper.
 */
const preLoginLevel = (name: string): LevelRouteEntry => ({ name, codepushAllowRestart: true });

/**
 * Serves two buckets, `ONB_REVAMP` (6) and `K` (11), so a change here reaches both.
 */
const PRE_LOGIN_LEVELS_ONB_REVAMP = ['Login', 'OnboardingQuestions', 'Welcome'].map(preLoginLevel);
/**
 * Leaves out `OnboardingQuestions`: bucket 12 has two levels before the login where bucket 11 has
 * three.
 */
export const PRE_LOGIN_LEVELS_L = ['Login', 'Welcome'].map(preLoginLevel);
const PRE_LOGIN_LEVELS_M = ['Welcome'].map(preLoginLevel);

/** Levels before the login, by pre-sign-up bucket. A bucket without an entry has none. */
export const PRE_LOGIN_INFO_ACC_TO_BUCKET: Readonly<
  Record<number, { levelsArray: readonly string[] } | undefined>
> = {
  [PRE_SIGNUP_BUCKETS.ONB_REVAMP]: { levelsArray: namesOf(PRE_LOGIN_LEVELS_ONB_REVAMP) },
  [PRE_SIGNUP_BUCKETS.K]: { levelsArray: namesOf(PRE_LOGIN_LEVELS_ONB_REVAMP) },
  [PRE_SIGNUP_BUCKETS.L]: { levelsArray: namesOf(PRE_LOGIN_LEVELS_L) },
  [PRE_SIGNUP_BUCKETS.M]: { levelsArray: namesOf(PRE_LOGIN_LEVELS_M) },
};

/** May name a route more than once. */
export const COMBINED_PRE_LOGIN_LEVELS = [
  ...PRE_LOGIN_LEVELS_ONB_REVAMP,
  ...PRE_LOGIN_LEVELS_L,
  ...PRE_LOGIN_LEVELS_M,
];
/**
 * Holds six names, with `Welcome` three times and `Login` twice. That suits a membership test, but
 * its length is not the number of distinct levels.
 */
export const COMBINED_PRE_LOGIN_LEVELS_NAMES = namesOf(COMBINED_PRE_LOGIN_LEVELS);

/** A user whose last level is one of these goes on at "ClassificationComplete". */
export const DEPRECATED_LEVELS: readonly string[] = [
  'ClassificationInProgress',
  'ExpenseGlimpse',
  'AIAutomatedWork',
  'IncomeAndExpenseIntervention',
  'GTSStatusComplete',
];

/** With fewer expenses than this, onboarding takes the path for users with few expenses. */
export const RTO_LESS_TXNS_LIMIT = 50;

export const LOGIN_PROVIDER = {
  APPLE: 'APPLE',
  GMAIL: 'GMAIL',
  EMAIL: 'EMAIL',
  APPLE_EMAIL: 'APPLE_EMAIL',
  OTP: 'OTP',
} as const;
export type LoginProvider = (typeof LOGIN_PROVIDER)[keyof typeof LOGIN_PROVIDER];

/**
 * These values are lower case, those of `LOGIN_PROVIDER` upper case: `apple` and `APPLE` never
 * compare equal, so the two sets cannot stand in for each other.
 */
export const LOGIN_METHOD = {
  GOOGLE: 'google',
  APPLE: 'apple',
  EMAIL: 'email',
  PHONE: 'phone',
} as const;
export type LoginMethod = (typeof LOGIN_METHOD)[keyof typeof LOGIN_METHOD];

/** DUMMY is signed in, but has no e-mail address yet. */
export const USER_TYPE = {
  NONE: 'none',
  DUMMY: 'dummy',
  REAL: 'real',
} as const;
/**
 * Union of the values, not of the keys: `'dummy'` fits, `'DUMMY'` does not.
 */
export type UserType = (typeof USER_TYPE)[keyof typeof USER_TYPE];

export const USER_AUTHENTICATION_FLOWS = {
  PRE_SIGNUP: 'PRE_SIGNUP',
  LANDING_LOGIN: 'LANDING_LOGIN',
} as const;
export type UserAuthenticationFlow =
  (typeof USER_AUTHENTICATION_FLOWS)[keyof typeof USER_AUTHENTICATION_FLOWS];

/**
 * The three `AUTOMATE_TAXES_` entries repeat the first three names behind that prefix. They are
 * values of their own, so a comparison with `CALC_1099` does not cover `AUTOMATE_TAXES_CALC_1099`.
 */
export const WEB_SIGNUP_FLOW = {
  CALC_1099: 'CALC_1099',
  QUARTERLY_TAX_CALCULATOR: 'QUARTERLY_TAX_CALCULATOR',
  SELF_EMPLOYMENT_TAX_CALCULATOR: 'SELF_EMPLOYMENT_TAX_CALCULATOR',
  ULTIMATE_TAX_GUIDE: 'ULTIMATE_TAX_GUIDE',
  MEMBERSHIP_CLAIM_IN_APP: 'MEMBERSHIP_CLAIM_IN_APP',
  MEMBERSHIP_OPEN_APP: 'MEMBERSHIP_OPEN_APP',
  AUTOMATE_TAXES_CALC_1099: 'AUTOMATE_TAXES_CALC_1099',
  AUTOMATE_TAXES_QUARTERLY_TAX_CALCULATOR: 'AUTOMATE_TAXES_QUARTERLY_TAX_CALCULATOR',
  AUTOMATE_TAXES_SELF_EMPLOYMENT_TAX_CALCULATOR: 'AUTOMATE_TAXES_SELF_EMPLOYMENT_TAX_CALCULATOR',
  TAX_FILING_FLOW_15_OCT: 'TAX_FILING_FLOW_15_OCT',
} as const;

export const campaignWebApp1099 = 'webapp:1099';

/** Ids under which the older onboarding answers are stored. */
export const ONBOARDING_QUESTION = {
  WFH: 1,
  TRAVEL: 2,
  MEALS: 3,
  PROFESSION: 4,
  HOME_OFFICE_AREA: 5,
  HOME_OFFICE_TXNS: 6,
  MILES: 7,
  PHONE_PCT: 8,
  INTERNET_PCT: 9,
  PHONE_INTERNET_PCT: 10,
  WORK_TYPE: 11,
  W2_WORK: 12,
  PERSONAL_DEDUCTIONS: 13,
  FREELANCE_TIME: 14,
  TAX_FILING_STATUS: 15,
  INCOME_SOURCES: 16,
  W2_INCOME: 17,
  FREELANCE_INCOME: 18,
  STATE_SELECTION: 19,
  SPOUSE_FREELANCE_INCOME: 20,
  SPOUSE_W2_INCOME: 21,
  FILED_TAXES: 22,
  DEDUCTION_QUESTION_FOR_CPA: 23,
  INTENT: 24,
  CPA_ADVICE_V2: 25,
  OTHER_INCOME: 26,
  FILED_TAX_EXTENSION: 27,
  QTC_LAST_YEAR_TAX_FILING_STATUS: 29,
  QTC_LAST_YEAR_TAX_AMOUNT: 30,
  QTC_LAST_YEAR_AGI: 31,
  QTC_SPOUSE_LAST_YEAR_TAX_AMOUNT: 32,
} as const;

export const CPA_ADVICE_V2_QUESTION = 'What help would you need from CPAs?';

export const DEPRECATED_USER_WORK_TYPE = {
  BOTH: 'Both Freelance and W2 employee',
  FREELANCE_ONLY: 'Freelance only',
  W2_ONLY: 'W2 employee only',
} as const;

export const filingStatus: LookupTable<string> = lookupTable({
  head_of_household: 'Head of household',
  single: 'Single',
  married_filing_jointly: 'Married filing jointly',
  married_filing_separately: 'Married filing separately',
  qualifying_widower: 'Qualifying widower',
});
