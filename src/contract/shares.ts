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

/** The percentage that counts by the law or by the answers: 0 when nothing was for the business. */
export const knownShareOf = (expense: Purpose, answerTo: AnswerTo): number | undefined => {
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

/** What counts of a shared thing until somebody says how much of it is for the work, in percent. */
const ESTIMATED_SHARES: Record<SharedThing, number> = {
  phone: 60,
  internet: 60,
  vehicle: 40,
  home: 20,
};

export const estimatedShareOf = (expense: Purpose): number | undefined => {
  const thing = sharedThingOf(expense);
  return thing && ESTIMATED_SHARES[thing];
};

/** The percentage that counts of an expense on which nobody has set another. */
export const usualShareOf = (expense: Purpose, answerTo: AnswerTo): number | undefined =>
  knownShareOf(expense, answerTo) ?? estimatedShareOf(expense);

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

/**
 * As long as this stays the same, so does the share of an expense. One that was set by hand comes back
 * with it.
 */
export const purposeOf = (expense: Purpose): string | undefined =>
  expense.irs_category
    ? [expense.irs_category, sharedThingOf(expense)].filter(Boolean).join(', ')
    : undefined;

type Shares = Pick<ClassificationPatch, 'biz_usage_pct' | 'interest_pct'>;

/** Whether an expense has a category, or had one whose shares a rejection has left. */
export const hasBeenSorted = ({ irs_category, biz_usage_pct, interest_pct }: Purpose & Shares) =>
  Boolean(irs_category || biz_usage_pct || interest_pct);

/** What a new category or detail does to the shares of an expense; a rejection leaves them. */
export const sharesMovedBy = (
  change: ClassificationPatch,
  expense: Purpose & Shares,
  answerTo: AnswerTo,
): Shares => {
  const next = { ...expense, ...change };
  const purpose = purposeOf(next);
  if (!purpose || purpose === purposeOf(expense)) return {};
  const share = usualShareOf(next, answerTo);
  if (!hasBeenSorted(expense)) return share ? { biz_usage_pct: share } : {};
  return {
    biz_usage_pct: share || null,
    ...(!isLoanPayment(next.irs_category) && { interest_pct: null }),
  };
};
