import { settleShare } from '../../domain/deductedShares';
import { deductionSummary } from '../../domain/summaries';
import { TAX_RATE } from '../../domain/taxYear';
import type { Transaction, User } from '../../domain/types';

/** The expense as it would be if it were deducted for the same as another one. */
export const deductedLike = (
  user: User,
  { irs_category, l2, interest_pct }: Transaction,
  expense: Transaction,
): Transaction => {
  const deducted: Transaction = {
    ...expense,
    classification_status: 'DE',
    irs_category,
    l2,
    interest_pct,
    biz_usage_pct: null,
  };
  settleShare(user, deducted);
  return deducted;
};

/** The dollars that further deductions would save in taxes; each stands in for what it has been. */
export const savingsIn = (user: User, year: number) => {
  const deductedOf = (transactions: Transaction[]) =>
    deductionSummary({ ...user, transactions }, year).total_deductions;
  const before = deductedOf(user.transactions);
  return (deductions: Transaction[]) => {
    const ids = new Set(deductions.map(({ id }) => id));
    const others = user.transactions.filter(({ id }) => !ids.has(id));
    return Math.round((deductedOf([...others, ...deductions]) - before) * TAX_RATE);
  };
};
