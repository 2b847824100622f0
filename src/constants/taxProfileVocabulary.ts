/*
 * Fixes the words and numbers in which a tax profile is expressed: question ids, field keys,
 * answer texts and status codes, and translates between question ids and the states of the
 * onboarding machine. The union types are derived from the constant objects, so a new entry widens
 * its type by itself. When the module loads, one table of states is turned into two lookups, one
 * for each direction. Both getters answer unknown input with a default question instead of
 * failing, so callers cannot tell a miss from a real hit.
 */
import { ONBOARDING_QUESTION } from './buckets';
import { type LookupTable, lookupTable } from './lookupTable';
import { APP_CURR_YEAR } from './years';

/** The ids above 100000 name steps of a question carousel, not stored questions. */
export const TAX_PROFILE_QUESTIONS = {
  LEGAL_NAME: 1,
  SSN: 2,
  HOME_ADDRESS: 3,
  FILING_STATUS: 5,
  SPOUSE_LEGAL_NAME: 6,
  SPOUSE_SSN: 7,
  SPOUSE_CLAIMED_DEPENDENT: 8,
  DEPENDENT_DETAILS: 9,
  EARNING_STATES: 10,
  INCOME_SOURCES: 11,
  FREELANCE_INCOME: 13,
  DEDUCTION_OPTION: 15,
  ITEMIZE_DEDUCTION: 16,
  STANDARD_DEDUCTION: 17,
  BUSINESS_DETAILS: 20,
  WORK_TYPE: 21,
  PROFESSION: 22,
  WFH: 23,
  HOME_OFFICE_AREA: 24,
  PHONE_PCT: 25,
  INTERNET_PCT: 26,
  TRAVEL: 27,
  MILES: 28,
  MEALS: 29,
  PERSONAL_DEDUCTIONS: 30,
  FEDERAL_TAX: 31,
  STATE_TAX: 32,
  DEPENDENT: 33,
  HOME_OFFICE_TXNS: 34,
  FREELANCE_TIME: 36,
  SPOUSE_FREELANCE_INCOME: 37,
  SPOUSE_W2_INCOME: 38,
  FILED_TAXES: 39,
  INTENT: 40,
  OTHER_SOURCE_INCOME: 41,
  FILED_TAX_EXTENSION: 42,
  W2_INCOME: 44,
  CAPITAL_GAINS_INCOME: 45,
  INTEREST_INCOME: 46,
  DIVIDENDS_INCOME: 47,
  GOV_BENEFITS_INCOME: 48,
  W2_WORK: 49,
  DEDUCTION_QUESTION_FOR_CPA: 50,
  CPA_ADVICE_V2: 51,
  SCHEDULE_A_DEDUCTIONS: 52,
  W2_WITHHELD: 53,
  SEPARATE_OFFICE: 54,
  OTHER_PERSONAL_DEDUCTIONS: 55,
  HOME_ADDRESS_AS_BUSINESS_ADDRESS: 56,
  BUSINESS_ADDRESS: 57,
  ANNUAL_INCOME_RANGE: 58,
  CLAIM_DEPRECATION: 59,
  SPOUSE_EMAIL: 60,
  SPOUSE_DOB: 61,
  PHONE_NUMBER: 62,
  BUSINESS_TYPE: 63,
  FEDERAL_W2_WITHHELD: 64,
  STATE_W2_WITHHELD: 65,
  FEDERAL_TAX_PAID: 66,
  STATE_TAX_PAID: 67,
  MEANWHILE_INTRO_SCREEN: 100004,
  ESTIMATED_DEDUCTION: 100006,
  DEDUCTION_KNOWN: 100007,
} as const;
/**
 * A union of the listed numbers, not of their names. Numbers left out of the sequence, such as 4
 * or 12, are rejected by the compiler, so a plain `number` has to be narrowed first.
 */
export type TaxProfileQuestionId =
  (typeof TAX_PROFILE_QUESTIONS)[keyof typeof TAX_PROFILE_QUESTIONS];

/** Keys of the fields inside an answer, and of the rows that show them. */
export const FIELD_ID = {
  FIRST_NAME: 'first_name_and_middle_initial',
  LAST_NAME: 'last_name',
  STREET_NUMBER: 'number_and_street',
  APARTMENT_NUMBER: 'apartment_number',
  CITY: 'city',
  STATE: 'state',
  ZIP_CODE: 'zip_code',
  DEP_FIRST_NAME: 'dependent_first_name',
  DEP_LAST_NAME: 'dependent_last_name',
  DEP_BIRTHDATE: 'dependent_birthdate',
  DEP_SSN: 'dependent_social_security_number',
  DEP_RELATION: 'relationship_to_you',
  BUSINESS_NAME: 'business_name',
  BUSINESS_REGISTERED: 'is_your_business_registered',
  EIN: 'EIN',
  HOME_AREA: 'home_area',
  OFFICE_AREA: 'office_area',
  TOTAL_MILES: 'total_miles',
  BUSINESS_MILES: 'business_miles',
  FIRST_QUARTER_TAX: 'first_quarter_tax',
  SECOND_QUARTER_TAX: 'second_quarter_tax',
  THIRD_QUARTER_TAX: 'third_quarter_tax',
  FOURTH_QUARTER_TAX: 'fourth_quarter_tax',
  SSN: 'ssn',
  FILING_STATUS: 'filing_status',
  SPOUSE_SSN: 'spouse_ssn',
  DEPENDENT: 'dependent',
  WORK_TYPE: 'work_type',
  PROFESSION: 'profession',
  WFH: 'wfh',
  TRAVEL: 'travel',
  PHONE_PERCENTAGE: 'phone_percentage',
  INTERNET_PERCENTAGE: 'internet_percentage',
  MEAL: 'meal',
  EARNING_STATE: 'earning_state',
  INCOME_SOURCES: 'income_sources',
  FREELANCE_INCOME: 'freelance_income',
  W2_INCOME: 'w2_income',
  CAPITAL_GAINS_INCOME: 'capital_gains_income',
  INTEREST_INCOME: 'interest_income',
  DIVIDENDS_INCOME: 'dividends_income',
  GOV_BENEFITS_INCOME: 'government_benefits_income',
  OTHER_SOURCE_INCOME: 'other_sources_income',
  FEDERAL_MONTHLY_W2_WITHHELD: 'federal_monthly_w2_withheld',
  STATE_MONTHLY_W2_WITHHELD: 'state_monthly_w2_withheld',
  SEPARATE_OFFICE: 'separate_office',
  HOME_ADDRESS_AS_BUSINESS_ADDRESS: 'home_address_as_business_address',
  CLAIM_DEPRECATION: 'claim_deprecation',
  SPOUSE_EMAIL: 'spouse_email',
  PHONE_NUMBER: 'phone_number',
  SPOUSE_DOB: 'spouse_dob',
  FEDERAL_TAX_PAID: 'federal_tax_paid',
  STATE_TAX_PAID: 'state_tax_paid',
  SCHEDULE_A_DEDUCTIONS: 'schedule_a_deductions',
  OTHER_PERSONAL_DEDUCTIONS: 'other_personal_deductions',
  FEDERAL_TAX: 'federal_tax',
  STATE_TAX: 'state_tax',
  MORTGAGE_INTEREST: 'mortgage_interest',
  VEHICLE_LOAN_INTEREST: 'vehicle_loan_interest',
  OTHER_LOAN_INTEREST: 'other_loan_interest',
  GAMBLING_LOSS: 'Gambling loss',
  CASUALTY_AND_THEFT: 'casualty and theft loss',
  PERSONAL_DEDUCTION: 'personal_deductions',
  SPOUSE_FREELANCE_INCOME: 'spouse_freelance_income',
  SPOUSE_W2_INCOME: 'spouse_w2_income',
  BUSINESS_TYPE: 'business_type',
  MEDICAL_AND_DENTAL: 'medical_and_dental',
  CHARITABLE_CONTRIBUTIONS: 'charitable_contributions',
  STATE_AND_LOCAL_TAX: 'state_and_local_tax',
  REAL_ESTATE_TAX: 'real_estate_tax',
  PERSONAL_PROPERTY_TAX: 'personal_property_tax',
} as const;
/**
 * Made of the values, so 'last_name' is a FieldId and 'LAST_NAME' is not. The values don't follow
 * one pattern ('EIN', 'Gambling loss'), so take them from FIELD_ID instead of deriving them from
 * the key.
 */
export type FieldId = (typeof FIELD_ID)[keyof typeof FIELD_ID];

/**
 * The wording itself is the answer; there is no separate value as in SEPARATE_OFFICE_ANSWER.
 * Rewording an entry therefore also changes what comparisons match, and answers kept under the old
 * text would no longer be equal to it.
 */
export const INTENT_ANSWER = {
  FINDING_EVERY_DEDUCTION: 'Finding every deduction',
  FILING_TAXES_EFFORTLESSLY: 'Filing taxes effortlessly',
  ESTIMATE_QUATERLY_TAXES: 'Estimate & pay quarterly taxes',
} as const;
/**
 * Follows the texts above, so a literal with the old wording stops compiling once an entry is
 * reworded.
 */
export type IntentAnswer = (typeof INTENT_ANSWER)[keyof typeof INTENT_ANSWER];

/**
 * Values and keys don't match word for word: SALARIED_EMPLOYED stands for 'Salaried employee'.
 * Compare with the constant, not with a text built from the key.
 */
export const WORK_TYPE_ANSWER = {
  SELF_EMPLOYED: 'Self employed',
  SALARIED_EMPLOYED: 'Salaried employee',
  BUSINESS_OWNER: 'Business owner',
} as const;
export type WorkTypeAnswer = (typeof WORK_TYPE_ANSWER)[keyof typeof WORK_TYPE_ANSWER];

/**
 * Strings, not booleans: 'No' is truthy, so an answer has to be compared with WFH_ANSWER.YES or
 * WFH_ANSWER.NO and not tested by itself.
 */
export const WFH_ANSWER = {
  YES: 'Yes',
  NO: 'No',
} as const;
export type WfhAnswer = (typeof WFH_ANSWER)[keyof typeof WFH_ANSWER];

/**
 * NO_I_DONT holds a straight apostrophe; a text with a typographic one, as AGI_OPTION.NO in
 * quarterlyTax.ts has, would not be equal to it.
 */
export const TRAVEL_ANSWER = {
  PERSONAL_VEHICLE: 'Personal vehicle',
  PUBLIC_TRANSPORT: 'Public Transport',
  FLIGHTS: 'Flights',
  NO_I_DONT: "I don't",
} as const;
export type TravelAnswer = (typeof TRAVEL_ANSWER)[keyof typeof TRAVEL_ANSWER];

/**
 * The frequency in brackets belongs to the value, so 'Rarely' alone does not match
 * MEALS_ANSWER.RARELY.
 */
export const MEALS_ANSWER = {
  MOSTLY: 'Mostly (>5/month)',
  SOMETIMES: 'Sometimes (2-4/month)',
  RARELY: 'Rarely (Once in a month)',
  NEVER: 'Never',
} as const;
export type MealsAnswer = (typeof MEALS_ANSWER)[keyof typeof MEALS_ANSWER];

/**
 * Capitals count: 'Charitable Contributions' here and 'Charitable contributions' in
 * itemizedDeductions are different strings. NONE_OF_THE_ABOVE is an ordinary member of the type;
 * nothing here keeps it from standing beside other answers.
 */
export const PERSONAL_DEDUCTIONS_ANSWER = {
  RENT: 'Rent',
  UTILITIES: 'Utilities',
  MEDICAL: 'Medical',
  CHARITABLE_CONTRIBUTIONS: 'Charitable Contributions',
  EDUCATION_EXPENSES: 'Education Expenses',
  STUDENT_LOAN: 'Student Loan',
  CHILDCARE: 'Childcare',
  MORTGAGE: 'Mortgage',
  NONE_OF_THE_ABOVE: 'None of the above',
} as const;
export type PersonalDeductionsAnswer =
  (typeof PERSONAL_DEDUCTIONS_ANSWER)[keyof typeof PERSONAL_DEDUCTIONS_ANSWER];

/**
 * These are answer texts, not field keys: 'Gambling losses' here differs from
 * FIELD_ID.GAMBLING_LOSS, which is 'Gambling loss', so one cannot be used to look up the other.
 */
export const SCHEDULE_A_DEDUCTIONS_ANSWER = {
  CASUALTY_AND_THEFT: 'Casualty and theft loss',
  GAMBLING_LOSS: 'Gambling losses',
} as const;
export type ScheduleADeductionsAnswer =
  (typeof SCHEDULE_A_DEDUCTIONS_ANSWER)[keyof typeof SCHEDULE_A_DEDUCTIONS_ANSWER];

/**
 * TRAINING_EDUCATION carries the same text as PERSONAL_DEDUCTIONS_ANSWER.EDUCATION_EXPENSES,
 * although the keys differ.
 */
export const OTHER_PERSONAL_DEDUCTIONS_ANSWER = {
  CHILDCARE: 'Childcare',
  STUDENT_LOAN: 'Student Loan',
  TRAINING_EDUCATION: 'Education Expenses',
} as const;
/**
 * Each of these texts also occurs in PERSONAL_DEDUCTIONS_ANSWER, so the compiler accepts this type
 * wherever a PersonalDeductionsAnswer is expected, but not the other way round.
 */
export type OtherPersonalDeductionsAnswer =
  (typeof OTHER_PERSONAL_DEDUCTIONS_ANSWER)[keyof typeof OTHER_PERSONAL_DEDUCTIONS_ANSWER];

/**
 * The spans are plain text without a number to compare, so code that needs "at least two years"
 * has to name the entries that qualify.
 */
export const FREELANCE_TIME_ANSWER = {
  LESS_THAN_A_YEAR: 'Less than a year',
  ONE_TO_TWO_YEARS: '1 to 2 years',
  TWO_TO_THREE_YEARS: '2 to 3 years',
  MORE_THAN_THREE_YEARS: 'More than 3 years',
} as const;
export type FreelanceTimeAnswer =
  (typeof FREELANCE_TIME_ANSWER)[keyof typeof FREELANCE_TIME_ANSWER];

/**
 * `lastYearQuestionDetail` in quarterlyTax.ts offers Object.values of this object for both of its
 * questions, so a new entry appears there as an option and the order here is the order of the
 * options.
 */
export const FILING_STATUS_ANSWER = {
  SINGLE: 'Single',
  MARRIED_FILING_JOINTLY: 'Married filing jointly',
  MARRIED_FILING_SEPARAELY: 'Married filing separately',
  HEAD_OF_HOUSEHOLD: 'Head of household',
  QUALIFYING_WIDOWER: 'Qualifying widower',
} as const;
export type FilingStatusAnswer = (typeof FILING_STATUS_ANSWER)[keyof typeof FILING_STATUS_ANSWER];

/**
 * 'W2 income' is the text of an answer; the field key for the amount is FIELD_ID.W2_INCOME,
 * 'w2_income'.
 */
export const INCOME_SOURCES_ANSWER = {
  FREELANCING: 'Freelancing',
  W2_INCOME: 'W2 income',
  CAPITAL_GAINS: 'Capital gains',
  INCOME_FROM_INTEREST: 'Income from interest',
  INCOME_FROM_DIVIDENDS: 'Income from dividends',
  GOVT_BENEFITS: 'Government benefits',
  INCOME_FROM_OTHER_SOURCES: 'Income from other sources',
} as const;
export type IncomeSourcesAnswer =
  (typeof INCOME_SOURCES_ANSWER)[keyof typeof INCOME_SOURCES_ANSWER];

export const FILED_TAX_EXTENSION_ANSWER = {
  YES: 'Yes',
  NO: 'No',
} as const;
/**
 * The same union as WfhAnswer, 'Yes' | 'No'. Types are compared by structure, so the compiler does
 * not notice when an answer to one question is passed for the other.
 */
export type FiledTaxExtensionAnswer =
  (typeof FILED_TAX_EXTENSION_ANSWER)[keyof typeof FILED_TAX_EXTENSION_ANSWER];

// Here the text is shown and the value stored.
export const SEPARATE_OFFICE_ANSWER = {
  YES_I_RENT_AN_OFFICE: { text: 'Yes, I rent/lease an office', value: 'yes_lease' },
  YES_I_OWN_AN_OFFICE: { text: 'Yes, I own an office', value: 'yes_own' },
  NO: { text: 'No', value: 'no' },
} as const;
/**
 * The trailing ['value'] picks the stored half: 'yes_lease' | 'yes_own' | 'no'. The shown text
 * 'No' is not assignable.
 */
export type SeparateOfficeAnswer =
  (typeof SEPARATE_OFFICE_ANSWER)[keyof typeof SEPARATE_OFFICE_ANSWER]['value'];

/**
 * Key and value differ for the middle ranges: FROM_25K_TO_50K stores '25K_50K'. To get the text
 * for a stored answer, search the entries by `value`; using the answer as a key would find only
 * the first and the last range.
 */
export const ANNUAL_INCOME_RANGE_ANSWER = {
  LESS_THAN_25K: { text: 'Less than $25K', value: 'LESS_THAN_25K' },
  FROM_25K_TO_50K: { text: '$25K - $50K', value: '25K_50K' },
  FROM_50K_TO_75K: { text: '$50K - $75K', value: '50K_75K' },
  MORE_THAN_75K: { text: 'More than $75K', value: 'MORE_THAN_75K' },
} as const;
export type AnnualIncomeRangeAnswer =
  (typeof ANNUAL_INCOME_RANGE_ANSWER)[keyof typeof ANNUAL_INCOME_RANGE_ANSWER]['value'];

/**
 * The stored values are the keys in lower case, so a stored 's_corp' does not work as a key of
 * this object.
 */
export const BUSINESS_TYPE_OPTIONS = {
  SOLE_PROPRIETORSHIP: { text: 'Sole Proprietorship', value: 'sole_proprietorship' },
  S_CORP: { text: 'S-Corp', value: 's_corp' },
  C_CORP: { text: 'C-Corp', value: 'c_corp' },
  LLC: { text: 'LLC', value: 'llc' },
  PARTNERSHIP: { text: 'Partnership', value: 'partnership' },
} as const;
export type BusinessTypeOptions =
  (typeof BUSINESS_TYPE_OPTIONS)[keyof typeof BUSINESS_TYPE_OPTIONS]['value'];

/** Review lists of expenses. */
export const BUCKET_ID = {
  PS: 'PS',
  DE: 'DE',
  ND: 'ND',
} as const;
/**
 * Keys and values are equal here, so a BucketId can also serve as a key of BUCKET_ID.
 */
export type BucketId = (typeof BUCKET_ID)[keyof typeof BUCKET_ID];

/**
 * Kept apart from the version of the completion percentage below, so that either can be raised
 * without the other, although both are 2 now.
 */
export const TAX_PROFILE_VERSION = 2;
export const TAX_PROFILE_COMPLETION_PCT_VERSION = 2;
export const TAX_PROFILE_COMPLETION_REQUIRED_FIELDS = {
  COMPLETION_PERCENTAGE: 'completion_percentage',
  MISSING_FIELDS: 'missing_fields_data',
} as const;

/**
 * Labels for people. For the keys of the matching fields see FIELD_ID, where for example 'Medical
 * & dental' is 'medical_and_dental'.
 */
export const itemizedDeductions = {
  CHARITABLE_CONTRIBUTION: 'Charitable contributions',
  MEDICAL_AND_DENTAL: 'Medical & dental',
  MORTGAGE_INTEREST: 'Home mortgage interest',
  STATE_AND_LOCAL_PERSONAL_PROPERTY_TAX: 'State and local personal property tax',
  STATE_AND_LOCAL_REAL_ESTATE_TAX: 'State and local real estate tax',
  STATE_AND_LOCAL_INCOME_TAX: 'State and local income tax',
} as const;

/**
 * Unlike the labels above, these values are snake_case keys, so they must not be reworded for the
 * screen.
 */
export const itemizedDeductionsKeys = {
  SCH_A_DEDUCTIONS: 'sch_a_deductions',
  STANDARD_DEDUCTIONS: 'standard_deductions',
  TOTAL_DEDUCTIONS: 'total_deductions',
  BUSINESS_DEDUCTIONS: 'business_deductions',
} as const;

export const EXPENSE_PCT_TYPE = {
  BIZ_USAGE_PCT: 'BIZ_USAGE_PCT',
  INTEREST_PCT: 'INTEREST_PCT',
} as const;
export type ExpensePctType = (typeof EXPENSE_PCT_TYPE)[keyof typeof EXPENSE_PCT_TYPE];

/** 18 April of the current year, as yyyyMMdd. */
export const TAX_FILING_END_DATE = `${APP_CURR_YEAR}0418`;

export const TAX_EXTENSION_STATUS = {
  REQUEST: 'REQUEST',
  AWAITING_DETAILS: 'AWAITING_DETAILS',
  FILED: 'FILED',
} as const;
export type TaxExtensionStatus = (typeof TAX_EXTENSION_STATUS)[keyof typeof TAX_EXTENSION_STATUS];

/**
 * Typed as plain strings so that `includes` accepts any state name; with `as const` it would take
 * only the listed ones. The comparison is exact: 'Texas' is found, 'TX' or 'texas' is not.
 */
export const noIncomeTaxStates: readonly string[] = [
  'Alaska',
  'Florida',
  'South Dakota',
  'Nevada',
  'Texas',
  'Washington',
  'Wyoming',
  'New Hampshire',
  'Tennessee',
];

/**
 * The constant and the type below share one name, which TypeScript permits because values and
 * types are kept apart. A single import serves for both `StatementStatus.PARSED` and a parameter
 * of type `StatementStatus`.
 */
export const StatementStatus = {
  UPLOADING: 'UPLOADING',
  UPLOADED: 'UPLOADED',
  SUBMITTED: 'SUBMITTED',
  PARSED: 'PARSED',
  ERROR: 'ERROR',
} as const;
export type StatementStatus = (typeof StatementStatus)[keyof typeof StatementStatus];

/**
 * Says why, where StatementStatus.ERROR says only that something is wrong. The constant shares its
 * name with its type as well.
 */
export const StatementErrorCode = {
  DUPLICATE_FILENAME: 'DUPLICATE_FILENAME',
  EXCEEDED_MAX_FILE_LIMIT: 'EXCEEDED_MAX_FILE_LIMIT',
  WRONG_FILE_FORMAT: 'WRONG_FILE_FORMAT',
  UPLOAD_FAILURE: 'UPLOAD_FAILURE',
  EXTRACTION_FAILED: 'EXTRACTION_FAILED',
  NO_TXNS_FOUND: 'NO_TXNS_FOUND',
  MORE_THAN_2_YEARS_IN_PDF: 'MORE_THAN_2_YEARS_IN_PDF',
  GENERIC_ERROR: 'GENERIC_ERROR',
} as const;
export type StatementErrorCode = (typeof StatementErrorCode)[keyof typeof StatementErrorCode];

/** Ids of the older onboarding questions to those that replaced them. Some have no successor. */
export const onboardingQuestionIdToTaxProfileQuestionIdMap: Readonly<
  Record<number, TaxProfileQuestionId | undefined>
> = {
  [ONBOARDING_QUESTION.WFH]: TAX_PROFILE_QUESTIONS.WFH,
  [ONBOARDING_QUESTION.TRAVEL]: TAX_PROFILE_QUESTIONS.TRAVEL,
  [ONBOARDING_QUESTION.MEALS]: TAX_PROFILE_QUESTIONS.MEALS,
  [ONBOARDING_QUESTION.PROFESSION]: TAX_PROFILE_QUESTIONS.PROFESSION,
  [ONBOARDING_QUESTION.HOME_OFFICE_AREA]: TAX_PROFILE_QUESTIONS.HOME_OFFICE_AREA,
  [ONBOARDING_QUESTION.MILES]: TAX_PROFILE_QUESTIONS.MILES,
  [ONBOARDING_QUESTION.PHONE_PCT]: TAX_PROFILE_QUESTIONS.PHONE_PCT,
  [ONBOARDING_QUESTION.INTERNET_PCT]: TAX_PROFILE_QUESTIONS.INTERNET_PCT,
  [ONBOARDING_QUESTION.WORK_TYPE]: TAX_PROFILE_QUESTIONS.WORK_TYPE,
  [ONBOARDING_QUESTION.W2_WORK]: TAX_PROFILE_QUESTIONS.W2_WORK,
  [ONBOARDING_QUESTION.PERSONAL_DEDUCTIONS]: TAX_PROFILE_QUESTIONS.PERSONAL_DEDUCTIONS,
  [ONBOARDING_QUESTION.FREELANCE_TIME]: TAX_PROFILE_QUESTIONS.FREELANCE_TIME,
  [ONBOARDING_QUESTION.TAX_FILING_STATUS]: TAX_PROFILE_QUESTIONS.FILING_STATUS,
  [ONBOARDING_QUESTION.INCOME_SOURCES]: TAX_PROFILE_QUESTIONS.INCOME_SOURCES,
  [ONBOARDING_QUESTION.W2_INCOME]: TAX_PROFILE_QUESTIONS.W2_INCOME,
  [ONBOARDING_QUESTION.FREELANCE_INCOME]: TAX_PROFILE_QUESTIONS.FREELANCE_INCOME,
  [ONBOARDING_QUESTION.STATE_SELECTION]: TAX_PROFILE_QUESTIONS.EARNING_STATES,
  [ONBOARDING_QUESTION.FILED_TAXES]: TAX_PROFILE_QUESTIONS.FILED_TAXES,
  [ONBOARDING_QUESTION.DEDUCTION_QUESTION_FOR_CPA]:
    TAX_PROFILE_QUESTIONS.DEDUCTION_QUESTION_FOR_CPA,
  [ONBOARDING_QUESTION.INTENT]: TAX_PROFILE_QUESTIONS.INTENT,
  [ONBOARDING_QUESTION.CPA_ADVICE_V2]: TAX_PROFILE_QUESTIONS.CPA_ADVICE_V2,
  [ONBOARDING_QUESTION.OTHER_INCOME]: TAX_PROFILE_QUESTIONS.OTHER_SOURCE_INCOME,
  [ONBOARDING_QUESTION.FILED_TAX_EXTENSION]: TAX_PROFILE_QUESTIONS.FILED_TAX_EXTENSION,
};

/**
 * The single source of both lookups below. Each id may occur only once, or the way back from id to
 * state would lose an entry. Names needn't agree: STATE_SELECTION asks the question
 * EARNING_STATES, id 10.
 */
const questionIdOfMachineState = {
  WFH: TAX_PROFILE_QUESTIONS.WFH,
  TRAVEL: TAX_PROFILE_QUESTIONS.TRAVEL,
  MEALS: TAX_PROFILE_QUESTIONS.MEALS,
  PERSONAL_DEDUCTIONS: TAX_PROFILE_QUESTIONS.PERSONAL_DEDUCTIONS,
  WORK_TYPE: TAX_PROFILE_QUESTIONS.WORK_TYPE,
  PROFESSION: TAX_PROFILE_QUESTIONS.PROFESSION,
  INTENT: TAX_PROFILE_QUESTIONS.INTENT,
  ANNUAL_INCOME_RANGE: TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE,
  FREELANCE_TIME: TAX_PROFILE_QUESTIONS.FREELANCE_TIME,
  FILING_STATUS: TAX_PROFILE_QUESTIONS.FILING_STATUS,
  SEPARATE_OFFICE: TAX_PROFILE_QUESTIONS.SEPARATE_OFFICE,
  FILED_TAXES: TAX_PROFILE_QUESTIONS.FILED_TAXES,
  INCOME_SOURCES: TAX_PROFILE_QUESTIONS.INCOME_SOURCES,
  FREELANCE_INCOME: TAX_PROFILE_QUESTIONS.FREELANCE_INCOME,
  W2_INCOME: TAX_PROFILE_QUESTIONS.W2_INCOME,
  STATE_SELECTION: TAX_PROFILE_QUESTIONS.EARNING_STATES,
  MEANWHILE_INTRO_SCREEN: TAX_PROFILE_QUESTIONS.MEANWHILE_INTRO_SCREEN,
} as const;
/**
 * Taken from the table's keys, so a state added there is known to the type and to both lookups at
 * once.
 */
export type QuestionMachineState = keyof typeof questionIdOfMachineState;

/**
 * Swaps each pair: ['TRAVEL', 27] becomes 27 to 'TRAVEL'. A Map keeps the ids as numbers, whereas
 * keys of an object would turn into strings. Object.entries gives the keys as plain `string`,
 * hence the cast. Were an id listed twice, the later state would win.
 */
const machineStateOfQuestionId = new Map<number, QuestionMachineState>(
  Object.entries(questionIdOfMachineState).map(([state, id]) => [
    id,
    state as QuestionMachineState,
  ]),
);
/**
 * Without a prototype, a state such as 'constructor' gives undefined, not an inherited function,
 * and so reaches the default in `getQuestionIdFromMachineState`.
 */
const questionIdLookup: LookupTable<TaxProfileQuestionId> = lookupTable(questionIdOfMachineState);

/** The state in which the onboarding machine asks a question. */
export const getMachineStateFromQuestionId = (questionId: number): QuestionMachineState =>
  machineStateOfQuestionId.get(questionId) ?? 'WFH';

/**
 * 'MEALS' gives 29; an unknown state gives PROFESSION, 22. The opposite direction falls back to
 * 'WFH' instead, so a round trip is exact only for ids in the table: 999 gives 'WFH' and then 23.
 */
export const getQuestionIdFromMachineState = (state: string): TaxProfileQuestionId =>
  questionIdLookup[state] ?? TAX_PROFILE_QUESTIONS.PROFESSION;

/**
 * A second name for the same function; importers may use either, so a rename has to keep both
 * exports.
 */
export { getQuestionIdFromMachineState as getQueIdFromMachineStateString };
