import { WFH_ANSWER } from '../constants/taxProfileVocabulary/answers';
import { FIELD_ID as F } from '../constants/taxProfileVocabulary/fields';
import { TAX_PROFILE_QUESTIONS as Q } from '../constants/taxProfileVocabulary/questions';
import type { ClassificationPatch, TransactionRecord } from './records/transactions';

// How much of an expense counts. The app shows it at once, and the backend comes to the same.

type Amounts = Pick<TransactionRecord, 'current_amount' | 'biz_usage_pct' | 'interest_pct'>;
type Purpose = Pick<TransactionRecord, 'irs_category' | 'l2'>;

/** What the tax profile of the expense's year says. */
export type AnswerTo = (questionId: number) => unknown;

/** The part of the amount that counts, rounded to cents; a percentage of 0 counts as not set. */
export const calcTaxDeductibleAmount = (record: Amounts): number => {
  const cents =
    (record.current_amount * (record.biz_usage_pct || 100) * (record.interest_pct || 100)) / 100;
  return Math.floor(cents + 0.5) / 100;
};

export type SharedThing = 'phone' | 'internet' | 'vehicle' | 'home';

const THING_OF_CATEGORY = new Map<string, SharedThing>([
  ['Phone', 'phone'],
  ['Internet (WiFi)', 'internet'],
  ['Gas & vehicle services', 'vehicle'],
  ['Vehicle insurance', 'vehicle'],
  ['Vehicle rent/lease', 'vehicle'],
  ['Vehicle purchase', 'vehicle'],
]);
const OF_HOME_OR_OFFICE = new Set([
  'Rent',
  'Utilities',
  'Home & capital improvements',
  'Home & office insurance',
]);
const OF_OWN_HOME = new Set(['Mortgage payment', 'Mortgage insurance']);

/** What an expense was for that business and private life have in common. */
export const sharedThingOf = ({ irs_category, l2 }: Purpose): SharedThing | undefined => {
  const category = irs_category ?? '';
  const isOfHome =
    (OF_HOME_OR_OFFICE.has(category) && l2 === 'Home') ||
    (OF_OWN_HOME.has(category) && l2 !== 'Office');
  return isOfHome ? 'home' : THING_OF_CATEGORY.get(category);
};

export type SharedThings = ReadonlySet<SharedThing>;

/** Of what deductions there are whose share the tax profile should know. */
export const sharedThingsIn = (deductions: readonly Purpose[]): SharedThings =>
  new Set(deductions.flatMap((deduction) => sharedThingOf(deduction) ?? []));

/**
 * In percent. What nobody has set counts in full, unless the answers leave nothing of it for the
 * business: then the backend sends no deductible amount.
 */
export const businessShareOf = (
  expense: Purpose & Partial<Pick<TransactionRecord, 'biz_usage_pct' | 'tax_deductible_amount'>>,
): number => {
  const isPrivate = expense.tax_deductible_amount === 0 && sharedThingOf(expense) !== undefined;
  return expense.biz_usage_pct || (isPrivate ? 0 : 100);
};

const numberOf = (answer: unknown) =>
  typeof answer === 'number' || (typeof answer === 'string' && answer.trim() !== '')
    ? Number(answer)
    : Number.NaN;

const shareIn = (answer: unknown, part: string, whole: string): number | undefined => {
  if (typeof answer !== 'object' || answer === null) return undefined;
  const fields = answer as Record<string, unknown>;
  const [forBusiness, total] = [numberOf(fields[part]), numberOf(fields[whole])];
  if (!(total > 0) || !(forBusiness >= 0)) return undefined;
  // However small, it is not nothing.
  const least = forBusiness > 0 ? 1 : 0;
  return Math.min(Math.max(Math.round((forBusiness / total) * 100), least), 100);
};

const percentageIn = (answer: unknown) => {
  const percentage = numberOf(answer);
  return percentage > 0 ? Math.min(percentage, 100) : undefined;
};

/** Of business meals the law leaves half. */
const MEALS_SHARE = 50;
export const isMeal = ({ irs_category }: Purpose) => irs_category === 'Food & beverage';

/**
 * The percentage that counts of an expense on which nobody has set another, by the law or by the
 * answers: 0 when nothing was for the business.
 */
export const usualShareOf = (expense: Purpose, answerTo: AnswerTo): number | undefined => {
  if (isMeal(expense)) return MEALS_SHARE;
  switch (sharedThingOf(expense)) {
    case 'phone':
      return percentageIn(answerTo(Q.PHONE_PCT));
    case 'internet':
      return percentageIn(answerTo(Q.INTERNET_PCT));
    case 'vehicle':
      return shareIn(answerTo(Q.MILES), F.BUSINESS_MILES, F.TOTAL_MILES);
    case 'home':
      // The areas of somebody who no longer works at home stay stored.
      return answerTo(Q.WFH) === WFH_ANSWER.NO
        ? 0
        : shareIn(answerTo(Q.HOME_OFFICE_AREA), F.OFFICE_AREA, F.HOME_AREA);
    default:
      return undefined;
  }
};

/** The questions by whose answers shares go. */
export const SHARE_QUESTIONS: readonly number[] = [
  Q.WFH,
  Q.HOME_OFFICE_AREA,
  Q.PHONE_PCT,
  Q.INTERNET_PCT,
  Q.MILES,
];

const LOANS = new Set([
  'Mortgage payment',
  'Vehicle loan payment',
  'Other loan payment',
  'Student loan payment',
]);

/** Whether only the interest of a payment counts. */
export const isLoanPayment = (category: string | null | undefined) => LOANS.has(category ?? '');

type Shares = Pick<ClassificationPatch, 'biz_usage_pct' | 'interest_pct'>;

type Changed = {
  /** As it is before the change; a rejection in between does not count. */
  expense: Purpose & Shares;
  /** Whether somebody has set the business share of this expense by hand. */
  isOwnShare: boolean;
};

/**
 * What a new category or detail does to the shares of an expense. Those of one category mean nothing
 * to another; a first category, and the same one again, leave them.
 */
export const sharesMovedBy = (
  change: ClassificationPatch,
  { expense, isOwnShare }: Changed,
  answerTo: AnswerTo,
): Shares => {
  const { irs_category: category } = expense;
  const next = { ...expense, ...change };
  const isReplaced = Boolean(category && change.irs_category && change.irs_category !== category);
  const isForOtherThing =
    Boolean(category && change.l2) && sharedThingOf(next) !== sharedThingOf(expense);
  const share = usualShareOf(next, answerTo);
  const moved: Shares = {};
  if (isReplaced || !isOwnShare) {
    if (share !== undefined) moved.biz_usage_pct = share || null;
    else if (isReplaced || isForOtherThing) moved.biz_usage_pct = null;
  }
  if (isReplaced && !isLoanPayment(change.irs_category)) moved.interest_pct = null;
  return moved;
};
