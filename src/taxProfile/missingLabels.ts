/*
 * Gives each missing field a readable name and each section the route of its editor in the missing
 * information flow. A name is found in two steps, first by `questionId` and then by `fieldId`,
 * because the same field can be called differently: `FIRST_NAME` has one label for the user and
 * another for the spouse. The labels are templates; whoever shows one has to put the entry's
 * `uniqAnswerId` in place of "{STATE}". The section of an entry then leads to the route.
 */
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import {
  FIELD_ID as F,
  type FieldId,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import type { TaxProfileSection } from './sections';

/**
 * Partial, because a question has labels for its own fields only. A lookup can give undefined, and
 * a forgotten label is not a compile error.
 */
type Labels = Partial<Record<FieldId, string>>;

/**
 * Shared by the home address and the business address, so a new wording here changes both. To word
 * them differently, give one of them its own object.
 */
const ADDRESS: Labels = {
  [F.STREET_NUMBER]: 'Number and street',
  [F.APARTMENT_NUMBER]: 'Apartment/unit number',
  [F.CITY]: 'City',
  [F.STATE]: 'State of residence',
  [F.ZIP_CODE]: 'Zip code',
};

/**
 * Shared by the federal and the state quarters, and without "{STATE}", so these labels do not tell
 * which state is meant. `getRelevantMissingQuestion` turns entries of both questions into
 * `FEDERAL_TAX_PAID` or `STATE_TAX_PAID`, so what comes out of `getMissingInformation` is named by
 * the labels of those: an empty quarter for Utah reads "Estimated Utah taxes" once the state is
 * filled in.
 */
const QUARTERS: Labels = {
  [F.FIRST_QUARTER_TAX]: 'tax paid for 1st quarter',
  [F.SECOND_QUARTER_TAX]: 'tax paid for 2nd quarter',
  [F.THIRD_QUARTER_TAX]: 'tax paid for 3rd quarter',
  [F.FOURTH_QUARTER_TAX]: 'tax paid for 4th quarter',
};

/** What a missing field is called, by question; "{STATE}" stands for the state of the entry. */
export const TP_MISSING_FIELD_NAME: Readonly<Record<number, Labels | undefined>> = {
  [Q.LEGAL_NAME]: {
    [F.FIRST_NAME]: "First name and middle initial (as it appears on last year's tax)",
    [F.LAST_NAME]: 'Last name',
  },
  [Q.SSN]: { [F.SSN]: 'Social Security number' },
  [Q.HOME_ADDRESS]: ADDRESS,
  [Q.PHONE_NUMBER]: { [F.PHONE_NUMBER]: 'Phone number' },

  [Q.WORK_TYPE]: { [F.WORK_TYPE]: 'Your work' },
  [Q.PROFESSION]: { [F.PROFESSION]: 'Your freelance profession' },
  [Q.SEPARATE_OFFICE]: { [F.SEPARATE_OFFICE]: 'Separate office' },
  [Q.BUSINESS_DETAILS]: {
    [F.BUSINESS_NAME]: 'Business name',
    [F.BUSINESS_REGISTERED]: 'Is your business registered?',
    [F.EIN]: 'Please provide your EIN',
  },
  [Q.BUSINESS_ADDRESS]: ADDRESS,

  [Q.FILING_STATUS]: { [F.FILING_STATUS]: 'Filing status' },
  [Q.SPOUSE_LEGAL_NAME]: {
    [F.FIRST_NAME]: 'Spouse first name',
    [F.LAST_NAME]: 'Spouse last name',
  },
  [Q.SPOUSE_SSN]: { [F.SPOUSE_SSN]: 'Spouse social security number' },
  [Q.SPOUSE_EMAIL]: { [F.SPOUSE_EMAIL]: 'Spouse e-mail address' },
  [Q.SPOUSE_DOB]: { [F.SPOUSE_DOB]: 'Spouse date of birth' },
  [Q.DEPENDENT]: { [F.DEPENDENT]: 'Dependents details' },

  [Q.EARNING_STATES]: { [F.EARNING_STATE]: 'Earning State(s)' },
  [Q.INCOME_SOURCES]: { [F.INCOME_SOURCES]: 'Combined income sources' },
  [Q.FREELANCE_INCOME]: { [F.FREELANCE_INCOME]: '1099 income' },
  [Q.W2_INCOME]: { [F.W2_INCOME]: 'W2 income' },
  [Q.CAPITAL_GAINS_INCOME]: { [F.CAPITAL_GAINS_INCOME]: 'Capital gains income' },
  [Q.INTEREST_INCOME]: { [F.INTEREST_INCOME]: 'Income from interest' },
  [Q.DIVIDENDS_INCOME]: { [F.DIVIDENDS_INCOME]: 'Income from dividends' },
  [Q.GOV_BENEFITS_INCOME]: { [F.GOV_BENEFITS_INCOME]: 'Income from govt. benefits' },
  [Q.OTHER_SOURCE_INCOME]: { [F.OTHER_SOURCE_INCOME]: 'Income from other sources' },

  [Q.WFH]: { [F.WFH]: 'Do you work from home?' },
  [Q.HOME_OFFICE_AREA]: {
    [F.HOME_AREA]: 'Enter sq. ft. of your home',
    [F.OFFICE_AREA]: 'Enter sq. ft. of your home office',
  },
  [Q.PHONE_PCT]: { [F.PHONE_PERCENTAGE]: 'Phone business usage' },
  [Q.INTERNET_PCT]: { [F.INTERNET_PERCENTAGE]: 'Internet business usage' },
  [Q.TRAVEL]: { [F.TRAVEL]: 'Business travel' },
  [Q.MILES]: {
    [F.TOTAL_MILES]: 'Personal vehicle business usage',
    [F.BUSINESS_MILES]: 'Business miles driven',
  },
  [Q.MEALS]: { [F.MEAL]: 'Select meal frequency' },
  [Q.CLAIM_DEPRECATION]: { [F.CLAIM_DEPRECATION]: 'Depreciation' },

  [Q.FEDERAL_TAX_PAID]: { [F.FEDERAL_TAX_PAID]: 'Estimated federal taxes' },
  [Q.FEDERAL_TAX]: QUARTERS,
  [Q.STATE_TAX_PAID]: { [F.STATE_TAX_PAID]: 'Estimated {STATE} taxes' },
  [Q.STATE_TAX]: QUARTERS,
  [Q.FEDERAL_W2_WITHHELD]: { [F.FEDERAL_MONTHLY_W2_WITHHELD]: 'Federal w2 with-holdings' },
  [Q.STATE_W2_WITHHELD]: { [F.STATE_MONTHLY_W2_WITHHELD]: '{STATE} w2 with-holdings' },
};

/**
 * The map below is checked with `satisfies` against all sections, so a new section without an
 * editor route fails to compile, while each route keeps its own type instead of widening to
 * string.
 */
const routes = APP_ROUTE_NAMES.MissingInformation;

/** The editors in the flow that asks for missing answers. */
export const MISSING_SECTION_ROUTE_MAP = {
  BASIC_DETAILS: routes.MissingEditPersonalDetails,
  PROFESSION: routes.MissingEditProfessionalDetails,
  INCOME: routes.MissingEditIncomeDetails,
  TAX_FILING_INFO: routes.MissingEditTaxFilingDetails,
  TAX_PAYMENTS: routes.MissingEditTaxPaymentDetails,
  EXPENSES_DEDUCTIONS: routes.MissingEditExpenseAndDeductionDetails,
  PERS_EXP_DEDUCTION: routes.MissingEditPersonalDeductionDetails,
} as const satisfies Record<TaxProfileSection, string>;
