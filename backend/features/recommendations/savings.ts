import { settleShare } from '../../domain/deductedShares';
import { deductedOf } from '../../domain/reviewedCosts';
import { deductionSummary } from '../../domain/summaries';
import { TAX_RATE } from '../../domain/taxYear';
import { isDeposit, transactionsOfYear } from '../../domain/transactions';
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
const savingsIn = (user: User, year: number) => {
  const totalOf = (transactions: Transaction[]) =>
    deductionSummary({ ...user, transactions }, year).total_deductions;
  // The others, often thousands, change nothing.
  const relevant = transactionsOfYear(user, year).filter(
    (one) => isDeposit(one) || one.classification_status === 'DE',
  );
  const before = totalOf(relevant);
  return (deductions: Transaction[]) => {
    const ids = new Set(deductions.map(({ id }) => id));
    const others = relevant.filter(({ id }) => !ids.has(id));
    return Math.round((totalOf([...others, ...deductions]) - before) * TAX_RATE);
  };
};

/** Finds the offer whose deductions save most; none where nothing is saved. */
export const mostSavingIn = (user: User, year: number) => {
  const savedBy = savingsIn(user, year);
  return <Offer extends { deductions: Transaction[] }>(offers: Offer[]) => {
    const ranked = offers
      .map((offer) => ({ offer, most: deductedOf(offer.deductions) * TAX_RATE }))
      .sort((a, b) => b.most - a.most);
    let best: (Offer & { saving: number }) | undefined;
    for (const { offer, most } of ranked) {
      // Limits may take some of it away, but add nothing.
      if (best && best.saving >= most) break;
      const saving = savedBy(offer.deductions);
      if (saving > (best?.saving ?? 0)) best = { ...offer, saving };
    }
    return best;
  };
};
