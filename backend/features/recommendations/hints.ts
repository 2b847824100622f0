/*
 * Derives hints about deductions from a user's expenses in one year. findHints drops the deposits,
 * hands the same list to four builders and adds the screen texts to what they return. Two of the
 * builders make up deductions with deductedLike and let mostSavingIn choose the offer that saves
 * most in taxes. Nothing is stored here: hints are computed anew on each call, and their fixed ids
 * let the preferences in index.ts find them again.
 */
import type { RecommendationRecord } from '../../../src/contract/records/recommendations';
import { unlinkedCardsOf } from '../../domain/cardBills';
import { deductedOf } from '../../domain/reviewedCosts';
import { TAX_RATE } from '../../domain/taxYear';
import {
  counts,
  groupBy,
  isDeposit,
  monthOfDay,
  newestFirst,
  transactionsOfYear,
} from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';
import { contentOf } from './contents';
import { deductedLike, mostSavingIn } from './savings';

/**
 * The seed in index.ts puts this hint off by its id, so both must use the same number.
 */
export const STUDENT_LOAN = 9;

/** Kinds of expenses that most freelancers have; missing ones are worth a hint. */
export const EXPECTED = [
  { id: 1, category: 'Phone', saving: 140, icon: 'smartphone' },
  { id: 2, category: 'Internet (WiFi)', saving: 120, icon: 'wifi' },
  { id: 3, category: 'Vehicle insurance', saving: 210, icon: 'shield-check' },
  { id: 4, category: 'Training & Education', saving: 90, icon: 'graduation-cap' },
  { id: 5, category: 'Medical & dental', saving: 160, icon: 'stethoscope' },
  { id: 6, category: 'Charitable contributions', saving: 70, icon: 'heart-handshake' },
  { id: 7, category: 'Vehicle rent/lease', saving: 260, icon: 'car' },
  { id: 8, category: 'Home & capital improvements', saving: 110, icon: 'hammer' },
  { id: STUDENT_LOAN, category: 'Student loan payment', saving: 150, icon: 'landmark' },
];

/**
 * The id is the key under which a user's preferences are kept, so it must stay the same between
 * calls. The icon is only a name, which index.ts turns into addresses.
 */
export type Hint = Pick<
  RecommendationRecord,
  'type' | 'approx_value' | 'expense_category' | 'merchant_name' | 'mask' | 'bg_color' | 'txn_ids'
> & { id: number; icon: string };

/**
 * The months with at least one expense, each once.
 */
const monthsOf = (transactions: Transaction[]) =>
  new Set(transactions.map(({ txn_date }) => monthOfDay(txn_date)));

const missingCategories = (list: Transaction[]): Hint[] => {
  // In the first month of a year most bills are still to come.
  if (monthsOf(list).size < 2) return [];
  // A subcategory counts as seen whatever the user decided about the expense, but an IRS category
  // only where the expense was deducted.
  const seen = new Set(
    list.flatMap((one) => [
      one.expense_sub_category,
      one.classification_status === 'DE' ? one.irs_category : null,
    ]),
  );
  return EXPECTED.filter(({ category }) => !seen.has(category)).map(
    ({ id, category, saving, icon }) => ({
      id,
      icon,
      type: 'missing_category',
      approx_value: saving,
      expense_category: category,
      bg_color: '#394790',
    }),
  );
};

type FindMostSaving = ReturnType<typeof mostSavingIn>;

/** What the user's own decisions make one wonder about. */
const doubtfulMerchants = (
  user: User,
  list: Transaction[],
  findMostSaving: FindMostSaving,
): Hint[] => {
  // Who deducts a part of what a merchant gets may have overlooked the rest.
  const mixed = [...groupBy(list.filter(counts), ({ merchant_name }) => merchant_name)].flatMap(
    ([merchant_name, group]) => {
      // DE marks deducted expenses and ND those kept out; one with another status falls into
      // neither group.
      const of = (status: string) => group.filter((one) => one.classification_status === status);
      const [deducted, kept] = [of('DE'), of('ND')];
      // The newest deduction is the model for the others: deductedLike copies its category and
      // interest share.
      const [example] = newestFirst(deducted);
      // Only a merchant with both kinds is of interest, and flatMap lets the empty array vanish.
      if (!example || kept.length === 0) return [];
      return {
        merchant_name,
        expense_category: group[0]!.expense_sub_category,
        deducted: { amount: deductedOf(deducted), txn_ids: deducted.map(({ id }) => id) },
        deductions: kept.map((expense) => deductedLike(user, example, expense)),
      };
    },
  );
  // Undefined if no offer would save anything; then no merchant is excluded below.
  const more = findMostSaving(mixed);
  // The merchant just suggested for more deductions must not be doubted for having too many. Of
  // the rest, the one with the largest deducted amount is taken.
  const [less] = mixed
    .filter((one) => one.merchant_name !== more?.merchant_name && one.deducted.amount > 0)
    .sort((a, b) => b.deducted.amount - a.deducted.amount);
  const hints: Hint[] = [];
  if (more) {
    const { merchant_name, expense_category, deductions, saving } = more;
    const txn_ids = deductions.map(({ id }) => id);
    const type = 'claim_more_deductions';
    const look = { icon: 'receipt', bg_color: '#2B6E46' };
    const about = { merchant_name, expense_category, txn_ids };
    // The ids 11, 12 and 13 belong to the kind of hint, not to the merchant, so a hint that was
    // put off stays so when another merchant takes its place. They lie between those of EXPECTED
    // and those of the cards.
    hints.push({ id: 11, type, approx_value: saving, ...about, ...look });
  }
  if (less) {
    const { merchant_name, expense_category, deducted } = less;
    // This is the deducted amount itself, not the tax on it as in the other hint: 400 dollars
    // deducted give 400.
    const approx_value = Math.round(deducted.amount);
    const type = 'claim_less_deductions';
    const look = { icon: 'shield-check', bg_color: '#92453A' };
    const about = { merchant_name, expense_category, txn_ids: deducted.txn_ids };
    hints.push({ id: 12, type, approx_value, ...about, ...look });
  }
  return hints;
};

/** A subscription that was paid until some time ago: perhaps from an account that is not linked. */
const missingBills = (user: User, list: Transaction[], findMostSaving: FindMostSaving): Hint[] => {
  const bills = groupBy(
    list.filter(({ details }) => details === 'Recurring payment'),
    ({ merchant_name }) => merchant_name,
  );
  // The bill of the latest month may still come.
  const months = [...monthsOf(list)].sort((a, b) => a - b).slice(0, -1);
  // If the expenses span four months and a bill was paid in the first and last, the second and
  // third each get an imagined payment. Only months in which the user had some expense are
  // considered, so a gap in the bank's records is not taken for missed bills.
  const bill = findMostSaving(
    [...bills.values()].flatMap((group) => {
      // One payment does not make a subscription, and without a deducted one there is no model to
      // copy.
      const [example] = newestFirst(group.filter((one) => one.classification_status === 'DE'));
      if (!example || group.length === 1) return [];
      // Counts every payment of the group, so a month whose bill was rejected is not missing.
      const paid = monthsOf(group);
      // Each imagined payment gets its own negative id, such as -3 for month 2. With the id of the
      // example, savingsIn would take the example out of the total and report too small a saving.
      const deductions = months
        .filter((month) => !paid.has(month))
        .map((month) => deductedLike(user, example, { ...example, id: -month - 1 }));
      return { example, deductions };
    }),
  );
  if (!bill) return [];
  const { merchant_name, expense_sub_category } = bill.example;
  return [
    {
      id: 13,
      icon: 'calendar-clock',
      type: 'missing_recurring_expenses',
      merchant_name,
      expense_category: expense_sub_category,
      approx_value: bill.saving,
      bg_color: '#61632C',
    },
  ];
};

/** A linked account pays the bills of a credit card that nobody has linked. */
const unlinkedCards = (user: User, list: Transaction[]): Hint[] =>
  unlinkedCardsOf(user, list)
    .map(({ mask, merchant_name, deductible }) => ({
      // Each card can be put off by itself; the other hints have smaller numbers.
      id: 10_000 + Number(mask),
      icon: 'credit-card',
      type: 'credit_card_payment',
      mask,
      merchant_name,
      approx_value: Math.round(deductible * TAX_RATE),
      bg_color: '#563A92',
    }))
    .filter(({ approx_value }) => approx_value > 0);

/** Where the user may find further deductions in a year, the most telling first. */
export const findHints = (user: User, year: number) => {
  const list = transactionsOfYear(user, year).filter((one) => !isDeposit(one));
  // Without any expense there are no hints at all, not even for the missing categories.
  if (list.length === 0) return [];
  // Made once for both builders below, because it totals the year's deductions up front.
  const findMostSaving = mostSavingIn(user, year);
  // The order is part of the result: index.ts adds up the savings of the first hints that are not
  // put off.
  return [
    ...doubtfulMerchants(user, list, findMostSaving),
    ...missingBills(user, list, findMostSaving),
    ...unlinkedCards(user, list),
    ...missingCategories(list),
  ].map((hint) => ({ ...hint, screen_content: contentOf(hint) }));
};
