/**
 * Lists the answers a user can choose from in the tax profile. Most questions hold a bare text
 * that is itself the answer, while the last three pair a text with a separate value. `as const`
 * keeps each string as its own literal type; it does not freeze the objects at run time.
 */
export const INTENT_ANSWER = {
  FINDING_EVERY_DEDUCTION: 'Finding every deduction',
  FILING_TAXES_EFFORTLESSLY: 'Filing taxes effortlessly',
  ESTIMATE_QUATERLY_TAXES: 'Estimate & pay quarterly taxes',
} as const;

export const WORK_TYPE_ANSWER = {
  SELF_EMPLOYED: 'Self employed',
  SALARIED_EMPLOYED: 'Salaried employee',
  BUSINESS_OWNER: 'Business owner',
} as const;

/**
 * 'No' is a non-empty string and therefore truthy, so compare it and don't test it.
 */
export const WFH_ANSWER = {
  YES: 'Yes',
  NO: 'No',
} as const;

export const TRAVEL_ANSWER = {
  PERSONAL_VEHICLE: 'Personal vehicle',
  PUBLIC_TRANSPORT: 'Public Transport',
  FLIGHTS: 'Flights',
  NO_I_DONT: "I don't",
} as const;

/**
 * The brackets are part of the value; a comparison needs the whole text.
 */
export const MEALS_ANSWER = {
  MOSTLY: 'Mostly (>5/month)',
  SOMETIMES: 'Sometimes (2-4/month)',
  RARELY: 'Rarely (Once in a month)',
  NEVER: 'Never',
} as const;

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

/**
 * Singular and plural matter: 'Gambling loss' would not match.
 */
export const SCHEDULE_A_DEDUCTIONS_ANSWER = {
  CASUALTY_AND_THEFT: 'Casualty and theft loss',
  GAMBLING_LOSS: 'Gambling losses',
} as const;

/**
 * Key and text go separate ways in TRAINING_EDUCATION, which holds 'Education Expenses'.
 */
export const OTHER_PERSONAL_DEDUCTIONS_ANSWER = {
  CHILDCARE: 'Childcare',
  STUDENT_LOAN: 'Student Loan',
  TRAINING_EDUCATION: 'Education Expenses',
} as const;

export const FREELANCE_TIME_ANSWER = {
  LESS_THAN_A_YEAR: 'Less than a year',
  ONE_TO_TWO_YEARS: '1 to 2 years',
  TWO_TO_THREE_YEARS: '2 to 3 years',
  MORE_THAN_THREE_YEARS: 'More than 3 years',
} as const;

/**
 * The keys are used as spelled here, MARRIED_FILING_SEPARAELY included; the value has the usual
 * spelling.
 */
export const FILING_STATUS_ANSWER = {
  SINGLE: 'Single',
  MARRIED_FILING_JOINTLY: 'Married filing jointly',
  MARRIED_FILING_SEPARAELY: 'Married filing separately',
  HEAD_OF_HOUSEHOLD: 'Head of household',
  QUALIFYING_WIDOWER: 'Qualifying widower',
} as const;

export const INCOME_SOURCES_ANSWER = {
  FREELANCING: 'Freelancing',
  W2_INCOME: 'W2 income',
  CAPITAL_GAINS: 'Capital gains',
  INCOME_FROM_INTEREST: 'Income from interest',
  INCOME_FROM_DIVIDENDS: 'Income from dividends',
  GOVT_BENEFITS: 'Government benefits',
  INCOME_FROM_OTHER_SOURCES: 'Income from other sources',
} as const;

export const FILED_TAX_EXTENSION_ANSWER = {
  YES: 'Yes',
  NO: 'No',
} as const;

// Here the text is shown and the value stored.
export const SEPARATE_OFFICE_ANSWER = {
  YES_I_RENT_AN_OFFICE: { text: 'Yes, I rent/lease an office', value: 'yes_lease' },
  YES_I_OWN_AN_OFFICE: { text: 'Yes, I own an office', value: 'yes_own' },
  NO: { text: 'No', value: 'no' },
} as const;
export type SeparateOfficeAnswer =
  (typeof SEPARATE_OFFICE_ANSWER)[keyof typeof SEPARATE_OFFICE_ANSWER]['value'];

/**
 * A stored '50K_75K' belongs to the key FROM_50K_TO_75K, so find its text by `value`, not by key.
 */
export const ANNUAL_INCOME_RANGE_ANSWER = {
  LESS_THAN_25K: { text: 'Less than $25K', value: 'LESS_THAN_25K' },
  FROM_25K_TO_50K: { text: '$25K - $50K', value: '25K_50K' },
  FROM_50K_TO_75K: { text: '$50K - $75K', value: '50K_75K' },
  MORE_THAN_75K: { text: 'More than $75K', value: 'MORE_THAN_75K' },
} as const;

/**
 * `text` can be reworded freely; changing `value` would no longer match answers already stored.
 */
export const BUSINESS_TYPE_OPTIONS = {
  SOLE_PROPRIETORSHIP: { text: 'Sole Proprietorship', value: 'sole_proprietorship' },
  S_CORP: { text: 'S-Corp', value: 's_corp' },
  C_CORP: { text: 'C-Corp', value: 'c_corp' },
  LLC: { text: 'LLC', value: 'llc' },
  PARTNERSHIP: { text: 'Partnership', value: 'partnership' },
} as const;
