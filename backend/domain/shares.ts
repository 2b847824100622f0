import type { AverageShares } from '../../src/contract/records/summaries';
import { DEDUCTION_CATEGORIES } from './taxonomy/deductions';
import type { Transaction } from './types';

type Share = { field: keyof AverageShares; name: string };

const INTEREST: Share = { field: 'avg_interest_pct', name: 'loan interest portion' };
const HOME: Share = { field: 'avg_home_pct', name: 'business use of your home' };
const VEHICLE: Share = { field: 'avg_vehicle_pct', name: 'business use of your vehicle' };

const OF_CATEGORY: Record<string, Share> = {
  Phone: { field: 'avg_phone_pct', name: 'business use of your phone' },
  'Internet (WiFi)': { field: 'avg_internet_pct', name: 'business use of your internet' },
};

/** What the business share of an expense is a share of. */
const shareOf = (category: string): Share | undefined => {
  const entry = DEDUCTION_CATEGORIES[category];
  if (entry?.l2?.includes('Home')) return HOME;
  return OF_CATEGORY[category] ?? (/vehicle/i.test(category) ? VEHICLE : undefined);
};

/** A percentage that nobody has set counts in full. */
const average = (list: Transaction[], field: 'biz_usage_pct' | 'interest_pct') =>
  Math.round(list.reduce((sum, item) => sum + (item[field] || 100), 0) / list.length);

/** How the deduction of these expenses comes about, where it is less than what was spent. */
export const explainShares = (
  category: string,
  list: Transaction[],
): AverageShares & { formula: string | null } => {
  const used = [
    { share: shareOf(category), percent: average(list, 'biz_usage_pct') },
    { share: INTEREST, percent: average(list, 'interest_pct') },
  ].flatMap(({ share, percent }) => (share && percent < 100 ? { ...share, percent } : []));
  if (list.length === 0 || used.length === 0) return { formula: null };
  return {
    formula: `Total deductions = expenses × ${used.map(({ name }) => name).join(' × ')}`,
    ...Object.fromEntries(used.map(({ field, percent }) => [field, percent])),
  };
};
