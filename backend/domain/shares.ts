import type { AverageShares } from '../../src/contract/records/summaries';
import { businessShareOf } from '../../src/contract/shares';
import { DEDUCTION_CATEGORIES } from './taxonomy/deductions';
import { cents } from './transactions';
import type { Transaction } from './types';

type Share = { field?: keyof AverageShares; name: string };

const INTEREST: Share = { field: 'avg_interest_pct', name: 'loan interest portion' };
const HOME: Share = { field: 'avg_home_pct', name: 'business use of your home' };
const VEHICLE: Share = { field: 'avg_vehicle_pct', name: 'business use of your vehicle' };
const ANYTHING: Share = { name: 'business use' };

const OF_CATEGORY: Record<string, Share> = {
  Phone: { field: 'avg_phone_pct', name: 'business use of your phone' },
  'Internet (WiFi)': { field: 'avg_internet_pct', name: 'business use of your internet' },
  'Food & beverage': { name: 'deductible part of business meals' },
};

/** What the business share of an expense is a share of. */
const shareOf = (category: string): Share => {
  const entry = DEDUCTION_CATEGORIES[category];
  if (entry?.l2?.includes('Home')) return HOME;
  return OF_CATEGORY[category] ?? (/vehicle/i.test(category) ? VEHICLE : ANYTHING);
};

/** By amount, so that the total times the shares is what is deducted. */
const averagesOf = (list: Transaction[]) => {
  let total = 0;
  let business = 0;
  let interest = 0;
  for (const expense of list) {
    const part = expense.current_amount * businessShareOf(expense);
    total += expense.current_amount;
    business += part;
    interest += part * (expense.interest_pct || 100);
  }
  return {
    business: total === 0 ? 100 : cents(business / total),
    interest: business === 0 ? 100 : cents(interest / business),
  };
};

/** How the deduction of these expenses comes about, where it is less than what was spent. */
export const explainShares = (
  category: string,
  list: Transaction[],
): AverageShares & { formula: string | null } => {
  const { business, interest } = averagesOf(list);
  const used = [
    { ...shareOf(category), percent: business },
    { ...INTEREST, percent: interest },
  ].filter(({ percent }) => percent < 100);
  if (used.length === 0) return { formula: null };
  // Only a share with a field of its own, and above 0, is also listed below the formula.
  const names = used.map(({ field, name, percent }) =>
    field && percent > 0 ? name : `${name} (${percent}%)`,
  );
  return {
    formula: `Total deductions = expenses × ${names.join(' × ')}`,
    ...Object.fromEntries(used.flatMap(({ field, percent }) => (field ? [[field, percent]] : []))),
  };
};
