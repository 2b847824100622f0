import type { RecommendationRecord } from '../../../src/contract/records/recommendations';
import { counts, groupBy, isDeposit, sum, transactionsOfYear } from '../../domain/transactions';
import type { Transaction, User } from '../../domain/types';

/** Kinds of expenses that most freelancers have; missing ones are worth a hint. */
export const EXPECTED = [
  { id: 1, category: 'Phone', saving: 140, icon: 'smartphone' },
  { id: 2, category: 'Internet (WiFi)', saving: 120, icon: 'wifi' },
  { id: 3, category: 'Vehicle insurance', saving: 210, icon: 'shield-check' },
  { id: 4, category: 'Training & Education', saving: 90, icon: 'graduation-cap' },
  { id: 5, category: 'Medical & dental', saving: 160, icon: 'stethoscope' },
  { id: 6, category: 'Charitable contributions', saving: 70, icon: 'heart-handshake' },
];

export type Hint = Pick<
  RecommendationRecord,
  'type' | 'approx_value' | 'expense_category' | 'merchant_name' | 'bg_color'
> & { id: number; icon: string };

/** What a deducted dollar saves in taxes, about. */
const TAX_RATE = 0.25;

const missingCategories = (list: Transaction[]): Hint[] => {
  const seen = new Set(list.map(({ expense_sub_category }) => expense_sub_category));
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

/** What the user's own decisions make one wonder about. */
const doubtfulMerchants = (list: Transaction[]): Hint[] => {
  const merchants = [...groupBy(list.filter(counts), ({ merchant_name }) => merchant_name)].map(
    ([merchant_name, group]) => {
      const spent = (status: string) =>
        sum(
          group.filter(({ classification_status }) => classification_status === status),
          ({ current_amount }) => current_amount,
        );
      const expense_category = group[0]!.expense_sub_category;
      return { merchant_name, expense_category, deducted: spent('DE'), kept: spent('ND') };
    },
  );
  // Who deducts a part of what a merchant gets may have overlooked the rest.
  const mixed = merchants
    .filter(({ deducted, kept }) => deducted > 0 && kept > 0)
    .sort((a, b) => b.kept - a.kept);
  const [more] = mixed;
  const [less] = mixed.filter((one) => one !== more).sort((a, b) => b.deducted - a.deducted);
  const hints: Hint[] = [];
  if (more) {
    const { merchant_name, expense_category, kept } = more;
    const approx_value = Math.ceil(kept * TAX_RATE);
    const type = 'claim_more_deductions';
    const look = { icon: 'receipt', bg_color: '#3A925D' };
    hints.push({ id: 11, type, merchant_name, expense_category, approx_value, ...look });
  }
  if (less) {
    const { merchant_name, expense_category, deducted } = less;
    const approx_value = Math.round(deducted);
    const type = 'claim_less_deductions';
    const look = { icon: 'shield-check', bg_color: '#92453A' };
    hints.push({ id: 12, type, merchant_name, expense_category, approx_value, ...look });
  }
  return hints;
};

/** A subscription that was paid until some time ago: perhaps from an account that is not linked. */
const missingBills = (list: Transaction[]): Hint[] => {
  const year = groupBy(
    list.filter(({ details }) => details === 'Recurring payment'),
    ({ merchant_name }) => merchant_name,
  );
  const [bill] = [...year.values()]
    .filter((group) => group.length > 1 && group.some((one) => one.classification_status === 'DE'))
    .sort((a, b) => a.length - b.length);
  if (!bill) return [];
  const { merchant_name, expense_sub_category, current_amount } = bill[0]!;
  return [
    {
      id: 13,
      icon: 'calendar-clock',
      type: 'missing_recurring_expenses',
      merchant_name,
      expense_category: expense_sub_category,
      approx_value: Math.ceil(current_amount * 2 * TAX_RATE),
      bg_color: '#707233',
    },
  ];
};

/** Where the user may find further deductions in a year, the most telling first. */
export const findHints = (user: User, year: number): Hint[] => {
  const list = transactionsOfYear(user, year).filter((one) => !isDeposit(one));
  if (list.length === 0) return [];
  return [...doubtfulMerchants(list), ...missingBills(list), ...missingCategories(list)];
};
