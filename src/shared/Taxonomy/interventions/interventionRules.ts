/*
 * Decides which follow-up question a chosen category calls for and does the sums for the answers.
 * The functions are pure: the settled marks, profile answers and payments come in as arguments. A
 * usage type links the parts, since it names both the question and the mark that stops it from
 * being asked again. The mortgage check stands apart and judges a merchant's payments by their
 * monthly average.
 */
import { EXPENSE_CATEGORIES_V3 as C } from '@/constants/categories';
import { listOf } from '@/constants/helpers/answers';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import { TRAVEL_ANSWER, WFH_ANSWER } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { isVehicleCost } from '../suggestionRules';
import { BUSINESS_USAGE_TYPES, type BusinessUsageType } from './interventionTypes';

/**
 * Only the presence of a key counts, so a question is reopened by removing its key.
 */
type Marked = Readonly<Record<string, true>>;

/**
 * Whatever is not the phone counts as internet, so check the category first, as asksForSharedUse
 * does.
 */
export const getSharedUseType = (irsCategory: string): BusinessUsageType =>
  irsCategory === C.Phone ? BUSINESS_USAGE_TYPES.PHONE : BUSINESS_USAGE_TYPES.INTERNET;

export const asksForSharedUse = (irsCategory: string, settled: Marked): boolean =>
  (irsCategory === C.Phone || irsCategory === C.Internet) &&
  !Object.hasOwn(settled, getSharedUseType(irsCategory));

/**
 * The same fallback applies here: a category that is no vehicle cost maps to the home office, even
 * one that never leads to a question.
 */
export const getTravelOrHomeType = (irsCategory: string): BusinessUsageType =>
  isVehicleCost(irsCategory)
    ? BUSINESS_USAGE_TYPES.BUSINESS_TRAVEL
    : BUSINESS_USAGE_TYPES.HOME_OFFICE;

const HOME = 'Home';
/** They may be for a home or for an office. */
const HOME_OR_OFFICE_COSTS: string[] = [C.HomeImprovement, C.Rent, C.Utilities, C.HomeInsurance];
const MORTGAGE_COSTS: string[] = [C.Mortgage, C.MortgageInsurance];

export const asksForTravelOrHome = (
  { irsCategory, l2 }: { irsCategory: string; l2: string },
  answers: { travel: unknown; worksFromHome: unknown },
  settled: Marked,
): boolean => {
  // Checked first, so a settled type is not asked about again whatever the profile says.
  if (Object.hasOwn(settled, getTravelOrHomeType(irsCategory))) return false;
  if (isVehicleCost(irsCategory))
    return listOf(answers.travel).includes(TRAVEL_ANSWER.PERSONAL_VEHICLE);
  // Mortgage costs count as home costs by themselves; the others need the second-level choice
  // 'Home'. Rent with 'Office' therefore asks nothing.
  const isOfHome =
    MORTGAGE_COSTS.includes(irsCategory) ||
    (HOME_OR_OFFICE_COSTS.includes(irsCategory) && l2 === HOME);
  return isOfHome && answers.worksFromHome === WFH_ANSWER.YES;
};

const TXN_CATEGORY = { Loan: 'Loan', Mortgage: 'Mortgage', Transfer: 'Transfer' };
/** Whoever pays less a month hardly pays off a house. */
const USUAL_MONTHLY_PAYMENT = 800;
/**
 * Date months start at 0.
 */
const DECEMBER = 11;

type Payments = {
  merchantName: string;
  txnCategory?: string | null;
  /** Of the selected year. */
  expenses: readonly TransactionRecord[];
  appYear: number;
  now?: Date;
};

/**
 * Averages over the months from the first matching payment to the last month that counts,
 * including months without a payment.
 */
const getMonthlyAverage = (payments: Payments): number => {
  const { merchantName, txnCategory, expenses, appYear, now = new Date() } = payments;
  // A past year is counted to its end, the current one up to the present month.
  const lastMonth = appYear < now.getFullYear() ? DECEMBER : now.getMonth();
  const alike = expenses.filter(
    ({ merchant_name, txn_category }) =>
      merchant_name === merchantName && txn_category === txnCategory,
  );
  const sum = alike.reduce((total, { current_amount }) => total + current_amount, 0);
  // Starting from lastMonth keeps the divisor at 1 or more. Without matching payments the result
  // is 0 / 1 = 0, and a payment dated after the present month cannot make the span zero or
  // negative.
  const firstMonth = alike.reduce((first, { txn_date }) => {
    const month = getDateFromYYYYMMDD(txn_date).getMonth();
    return Math.min(month, first);
  }, lastMonth);
  // Both ends count: from March (2) to May (4) the divisor is 4 + 1 - 2 = 3.
  return sum / (lastMonth + 1 - firstMonth);
};

/** Whether payments do not look like those for a mortgage. */
export const isMortgageDoubtful = (payments: Payments): boolean => {
  // A bank category of mortgage settles the matter without looking at amounts. Loans and transfers
  // are judged by their average, where exactly 800 is enough; the rest, a missing category
  // included, is doubtful.
  switch (payments.txnCategory) {
    case TXN_CATEGORY.Mortgage:
      return false;
    case TXN_CATEGORY.Loan:
    case TXN_CATEGORY.Transfer:
      return getMonthlyAverage(payments) < USUAL_MONTHLY_PAYMENT;
    default:
      return true;
  }
};

/** The empty text after the user has emptied the field. */
export type Typed = number | '';

/**
 * A total of 0 or empty text gives 0, which avoids a division by zero. Otherwise the share is
 * rounded to whole percent and not capped at 100.
 */
export const getShare = (total: Typed, forBusiness: Typed): number =>
  Number(total) === 0 ? 0 : Math.round((Number(forBusiness) / Number(total)) * 100);

/** Work cannot take more than there is. */
export const isPartOf = (total: Typed, forBusiness: Typed): boolean =>
  Number(forBusiness) >= 0 && Number(forBusiness) <= Number(total);
