import { FILING_STATUS_ANSWER } from './taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from './years';

/** The user's choice between the standard deduction and the itemized one. */
export const DEDUCTION_OPTIONS = {
  STANDARDIZE: 'STANDARDIZE',
  SCHEDULE_A: 'SCHEDULE_A',
} as const;
export type DeductionOption = (typeof DEDUCTION_OPTIONS)[keyof typeof DEDUCTION_OPTIONS];

export const QTC_NAV_HEADER_TEXT = 'Quarterly taxes';

/** The three ways to estimate: last year's taxes, the reviewed expenses, amounts typed in. */
export const QTC_FLOW_TYPE = {
  LAST_YEAR_TAX: 'LAST_YEAR_TAX',
  REVIEW_EXPENSE: 'REVIEW_EXPENSE',
  MANUAL_DEDUCTION: 'MANUAL_DEDUCTION',
} as const;
export type QtcFlowType = (typeof QTC_FLOW_TYPE)[keyof typeof QTC_FLOW_TYPE];

/** Milliseconds on the result screen before it asks for feedback. */
export const QTC_FEEDBACK_TIMEOUT = 15000;

export const QTC_SUPPORTED_YEARS = [APP_PREV_YEAR, APP_CURR_YEAR];

export const LastYearQuestionLabel = {
  CurrentTaxFilingStatus: 'CurrentTaxFilingStatus',
  LastYearTaxFilingStatus: 'LastYearTaxFilingStatus',
} as const;

/** For payments on the taxes of a year. */
export const lastYearQuestionDetail = (year: number) => ({
  [LastYearQuestionLabel.CurrentTaxFilingStatus]: {
    question: `What's your ${year} tax filing status?`,
    options: Object.values(FILING_STATUS_ANSWER),
  },
  [LastYearQuestionLabel.LastYearTaxFilingStatus]: {
    question: `What was your tax filing status in ${year - 1}?`,
    options: Object.values(FILING_STATUS_ANSWER),
  },
});

/** Whether the user knows last year's adjusted gross income. */
export const AGI_OPTION = { YES: 'Yes, I do', NO: 'No, I don’t' } as const;

export const AGI_BUCKET = { MORE: 'MORE', LESS: 'LESS' } as const;

/** From this income on, last year's taxes have to be exceeded by a tenth. */
export const AGI_BRACKET_OPTION = {
  LESS_BRACKET: { text: 'Less than $150,000', value: AGI_BUCKET.LESS },
  MORE_BRACKET: { text: 'More than or equal to $150,000', value: AGI_BUCKET.MORE },
} as const;

/** For those who are married and file separately this year. */
export const AGI_SEPARATE_BRACKET_OPTION = {
  LESS_BRACKET: { text: 'Less than $75,000', value: AGI_BUCKET.LESS },
  MORE_BRACKET: { text: 'More than or equal to $75,000', value: AGI_BUCKET.MORE },
} as const;

/** Ids of the steps of the estimate from last year's taxes, under which its answers are kept. */
export const LAST_YEAR_TAXES_QUESTIONS = {
  CURRENT_YEAR_TAX_FILING: 1,
  LAST_YEAR_TAX_FILING: 2,
  LAST_YEAR_TAX_AMOUNT: 3,
  SPOUSE_LAST_YEAR_TAX_AMOUNT: 4,
  LAST_YEAR_AGI_OPTION: 5,
  LAST_YEAR_AGI_AMOUNT: 6,
} as const;

export const QTC_MANUAL_ENTRY_CATEGORIES = {
  OFFICE_SUPPLIES: 'OFFICE_SUPPLIES',
  FLIGHTS: 'FLIGHTS',
  HOTELS_N_LODGING: 'HOTELS_N_LODGING',
  MORTGAGE: 'MORTGAGE',
  CLOTHING_N_ACCESSORIES: 'CLOTHING_N_ACCESSORIES',
  TAXI: 'TAXI',
  RENT: 'RENT',
  INSURANCE: 'INSURANCE',
  PERSONAL_CARE: 'PERSONAL_CARE',
  OTHER: 'OTHER',
} as const;
export type QtcManualEntryCategory = keyof typeof QTC_MANUAL_ENTRY_CATEGORIES;

export const categoryItemData: Record<QtcManualEntryCategory, string> = {
  OFFICE_SUPPLIES: 'Office & business supplies',
  FLIGHTS: 'Flights',
  HOTELS_N_LODGING: 'Hotels & lodging',
  MORTGAGE: 'Mortgage',
  CLOTHING_N_ACCESSORIES: 'Clothing & accessories',
  TAXI: 'Taxi',
  RENT: 'Rent',
  INSURANCE: 'Insurance',
  PERSONAL_CARE: 'Personal Care',
  OTHER: 'Other categories',
};
