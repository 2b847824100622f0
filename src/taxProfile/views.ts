/*
 * Reads the stored answers, which are kept by question, into one record per section, keyed by
 * field. Every reader looks its answers up with optional chaining and passes them to a form
 * function, which settles the shape, so a missing question and a null answer read alike. Two
 * sections need more than answers: business expenses combine them with transactions and the
 * deduction summary, personal deductions with ready-made rows. No state is kept here, and the
 * results depend on the arguments alone.
 */
import { EXPENSE_CATEGORIES_V3 as CATEGORY } from '@/constants/categories';
import {
  FIELD_ID as F,
  itemizedDeductions,
  TAX_PROFILE_QUESTIONS as Q,
  WFH_ANSWER,
} from '@/constants/taxProfileVocabulary';
import type { ItemizedDeductionRow, ItemizedDeductionSummary } from '@/contract/records/summaries';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import {
  addressOf,
  amountOf,
  choicesOf,
  dependentOf,
  eachOf,
  fieldsOf,
  quartersOf,
  textOf,
  yesOrNoOf,
} from './answerForms';
import { deductibleShareText, getTotalAndDeductionAmountForSchCCategory } from './categoryAmounts';
import { EMPTY_VALUE_MSG } from './editorTexts';

// Each section as one flat record, by field. Those who show one keep the order of its keys.

const nameOf = (answer: unknown) => ({
  [F.FIRST_NAME]: textOf(fieldsOf(answer)[F.FIRST_NAME]),
  [F.LAST_NAME]: textOf(fieldsOf(answer)[F.LAST_NAME]),
});

/**
 * The name and the address are spread in, so their fields sit beside the others at the place where
 * the spread stands. Moving a spread moves those fields for whoever shows the section.
 */
export const getPersonalDetails = (answers: TaxProfileAnswerMap) => ({
  ...nameOf(answers[Q.LEGAL_NAME]?.answer),
  [F.SSN]: textOf(answers[Q.SSN]?.answer),
  [F.PHONE_NUMBER]: textOf(answers[Q.PHONE_NUMBER]?.answer),
  ...addressOf(answers[Q.HOME_ADDRESS]?.answer),
});

/**
 * Both addresses come from addressOf and so share their field names. Only the business address is
 * spread into the record; the home address stays nested under homeAddress, since a second spread
 * would overwrite the first.
 */
export const getProfessionalDetails = (answers: TaxProfileAnswerMap) => {
  // One answer holds the name, the registration and the EIN, so it is opened once and its fields
  // are read separately.
  const business = fieldsOf(answers[Q.BUSINESS_DETAILS]?.answer);
  return {
    [F.WORK_TYPE]: choicesOf(answers[Q.WORK_TYPE]?.answer),
    [F.PROFESSION]: choicesOf(answers[Q.PROFESSION]?.answer),
    [F.BUSINESS_NAME]: textOf(business[F.BUSINESS_NAME]),
    [F.BUSINESS_REGISTERED]: yesOrNoOf(business[F.BUSINESS_REGISTERED]),
    [F.EIN]: textOf(business[F.EIN]),
    [F.SEPARATE_OFFICE]: textOf(answers[Q.SEPARATE_OFFICE]?.answer),
    [F.HOME_ADDRESS_AS_BUSINESS_ADDRESS]: yesOrNoOf(
      answers[Q.HOME_ADDRESS_AS_BUSINESS_ADDRESS]?.answer,
    ),
    ...addressOf(answers[Q.BUSINESS_ADDRESS]?.answer),
    homeAddress: addressOf(answers[Q.HOME_ADDRESS]?.answer),
  };
};

/**
 * The name here is that of the spouse, under the same field keys that getPersonalDetails uses for
 * the user. Merging the two records would let one name replace the other.
 */
export const getFilingDetails = (answers: TaxProfileAnswerMap) => {
  // Anything but a list, including no answer, gives an empty list, so callers can go through
  // dependentDetails without a check.
  const dependents: unknown = answers[Q.DEPENDENT_DETAILS]?.answer;
  return {
    [F.FILING_STATUS]: textOf(answers[Q.FILING_STATUS]?.answer),
    ...nameOf(answers[Q.SPOUSE_LEGAL_NAME]?.answer),
    [F.SPOUSE_SSN]: textOf(answers[Q.SPOUSE_SSN]?.answer),
    [F.DEPENDENT]: yesOrNoOf(answers[Q.DEPENDENT]?.answer),
    dependentDetails: Array.isArray(dependents) ? dependents.map(dependentOf) : [],
    [F.SPOUSE_EMAIL]: textOf(answers[Q.SPOUSE_EMAIL]?.answer),
    [F.SPOUSE_DOB]: textOf(answers[Q.SPOUSE_DOB]?.answer) || null,
  };
};

/**
 * The filing status is no income but comes along under a plain key, unlike in getFilingDetails,
 * where its key is the field id.
 */
export const getIncomeDetails = (answers: TaxProfileAnswerMap) => ({
  [F.EARNING_STATE]: choicesOf(answers[Q.EARNING_STATES]?.answer),
  [F.INCOME_SOURCES]: choicesOf(answers[Q.INCOME_SOURCES]?.answer),
  [F.FREELANCE_INCOME]: amountOf(answers[Q.FREELANCE_INCOME]?.answer),
  [F.W2_INCOME]: amountOf(answers[Q.W2_INCOME]?.answer),
  [F.CAPITAL_GAINS_INCOME]: amountOf(answers[Q.CAPITAL_GAINS_INCOME]?.answer),
  [F.INTEREST_INCOME]: amountOf(answers[Q.INTEREST_INCOME]?.answer),
  [F.DIVIDENDS_INCOME]: amountOf(answers[Q.DIVIDENDS_INCOME]?.answer),
  [F.GOV_BENEFITS_INCOME]: amountOf(answers[Q.GOV_BENEFITS_INCOME]?.answer),
  [F.OTHER_SOURCE_INCOME]: amountOf(answers[Q.OTHER_SOURCE_INCOME]?.answer),
  filingStatus: textOf(answers[Q.FILING_STATUS]?.answer),
});

/** Unanswered stays so: read as "No", the next save would answer it. */
const worksFromHome = (answer: unknown) => {
  // Three outcomes: empty text gives null, the exact YES text gives true, and other text, such as
  // "No", gives false.
  const text = textOf(answer);
  return text === '' ? null : text === WFH_ANSWER.YES;
};

/**
 * The transactions and the summary are optional and serve only the phone, internet and loan
 * amounts; the remaining fields come from the answers.
 */
export const getExpenseAndDeductionDetails = (
  answers: TaxProfileAnswerMap,
  allExpenses?: readonly TransactionRecord[],
  deductionData?: ItemizedDeductionSummary,
) => {
  // Binds the transactions and the summary, so that each use names only its category. The result
  // is a pair of total and deduction: the loans keep it as it is, while phone and internet turn it
  // into text, such as "$120 (~40% on overall)" for 120 out of 300.
  const amountsOf = (category: string) =>
    getTotalAndDeductionAmountForSchCCategory({ allExpenses, deductionData, category });
  const area = fieldsOf(answers[Q.HOME_OFFICE_AREA]?.answer);
  const miles = fieldsOf(answers[Q.MILES]?.answer);
  return {
    [F.WFH]: worksFromHome(answers[Q.WFH]?.answer),
    [F.TRAVEL]: choicesOf(answers[Q.TRAVEL]?.answer),
    [F.PHONE_PERCENTAGE]: deductibleShareText(
      amountsOf(CATEGORY.Phone),
      EMPTY_VALUE_MSG[F.PHONE_PERCENTAGE],
    ),
    [F.INTERNET_PERCENTAGE]: deductibleShareText(
      amountsOf(CATEGORY.Internet),
      EMPTY_VALUE_MSG[F.INTERNET_PERCENTAGE],
    ),
    [F.MORTGAGE_INTEREST]: amountsOf(CATEGORY.Mortgage),
    [F.VEHICLE_LOAN_INTEREST]: amountsOf(CATEGORY.VehicleLoan),
    [F.OTHER_LOAN_INTEREST]: amountsOf(CATEGORY.OtherLoan),
    [F.MEAL]: textOf(answers[Q.MEALS]?.answer),
    [F.HOME_AREA]: amountOf(area[F.HOME_AREA]),
    [F.OFFICE_AREA]: amountOf(area[F.OFFICE_AREA]),
    [F.TOTAL_MILES]: amountOf(miles[F.TOTAL_MILES]),
    [F.BUSINESS_MILES]: amountOf(miles[F.BUSINESS_MILES]),
    [F.CLAIM_DEPRECATION]: yesOrNoOf(answers[Q.CLAIM_DEPRECATION]?.answer),
  };
};

/**
 * The undefined in the type makes callers reckon with a category that has no row.
 */
type RowsByName = Readonly<Record<string, ItemizedDeductionRow | undefined>>;

/**
 * Rows are handed on untouched. A category without a row still has its key, with undefined as the
 * value, so the order of the keys does not depend on which rows exist.
 */
export const getPersonalExpenseAndDeductionDetails = (
  answers: TaxProfileAnswerMap,
  schARows: RowsByName,
) => {
  const { MEDICAL_AND_DENTAL, CHARITABLE_CONTRIBUTION, MORTGAGE_INTEREST } = itemizedDeductions;
  return {
    [F.SCHEDULE_A_DEDUCTIONS]: choicesOf(answers[Q.ITEMIZE_DEDUCTION]?.answer),
    [MEDICAL_AND_DENTAL]: schARows[MEDICAL_AND_DENTAL],
    [CHARITABLE_CONTRIBUTION]: schARows[CHARITABLE_CONTRIBUTION],
    [F.OTHER_PERSONAL_DEDUCTIONS]: choicesOf(answers[Q.OTHER_PERSONAL_DEDUCTIONS]?.answer),
    [MORTGAGE_INTEREST]: schARows[MORTGAGE_INTEREST],
  };
};

/**
 * Federal tax is one set of quarters, whereas the state answers hold an entry for each state, as
 * in { Oregon: false }. For those, eachOf is given the reader that suits a single entry. A federal
 * answer with only a first quarter of 0 reads as 0 and three empty texts.
 */
export const getTaxPaymentsDetails = (answers: TaxProfileAnswerMap) => ({
  federalTax: quartersOf(answers[Q.FEDERAL_TAX]?.answer),
  stateTax: eachOf(answers[Q.STATE_TAX]?.answer, quartersOf),
  [F.FEDERAL_MONTHLY_W2_WITHHELD]: amountOf(answers[Q.FEDERAL_W2_WITHHELD]?.answer),
  stateW2WithHeld: eachOf(answers[Q.STATE_W2_WITHHELD]?.answer, amountOf),
  [F.STATE_TAX_PAID]: eachOf(answers[Q.STATE_TAX_PAID]?.answer, yesOrNoOf),
  [F.FEDERAL_TAX_PAID]: yesOrNoOf(answers[Q.FEDERAL_TAX_PAID]?.answer),
});
