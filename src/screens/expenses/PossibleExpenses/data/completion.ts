import { getFinalPercentage } from '@/constants/helpers/reviewProgress';
import type { ExpensesById, Grouping } from './reviewQueue';

/** Learning category to the number of its expenses that were undecided at the count. */
export type CategoryCounts = Record<string, number>;

export type CompletionDetails = {
  open: boolean;
  title: string;
  prevPercentageCompleted: number;
  newPercentageCompleted: number;
  /** The category named by the pop-up before this one. */
  lastCategoryShown?: string;
};

export const initialCategoryCompletionState: CompletionDetails = {
  open: false,
  title: '',
  prevPercentageCompleted: 0,
  newPercentageCompleted: 0,
};

export const getAllPossibleCategoriesCount = (
  categories: readonly string[],
  grouping: Grouping,
  possibleExpenses: ExpensesById,
): CategoryCounts =>
  Object.fromEntries(
    categories.map((category) => {
      const ids = grouping?.[category]?.flat() ?? [];
      return [category, ids.filter((id) => possibleExpenses[id]).length];
    }),
  );

/** Not a number when a category was never counted. */
export const getRemainingPossibleCards = (
  categories: readonly string[],
  counts: CategoryCounts,
  category?: string,
): number => {
  const position = category === undefined ? -1 : categories.indexOf(category);
  return categories
    .slice(position + 1)
    .reduce((sum, later) => sum + (Object.hasOwn(counts, later) ? counts[later] : Number.NaN), 0);
};

const LEAST_RISE = 8;
const COMPLETE = 100;

export type Progress = { previous: number; current: number; isWorthShowing: boolean };

/** How far the review has come with this category finished; nothing without any expense. */
export const progressAfter = (review: {
  categories: readonly string[];
  counts: CategoryCounts;
  finished: string;
  lastShown?: string;
  total: number;
}): Progress | undefined => {
  const { categories, counts, total } = review;
  if (total <= 0) return undefined;
  const percentageAfter = (category?: string) =>
    getFinalPercentage({ total, number: getRemainingPossibleCards(categories, counts, category) });
  const current = percentageAfter(review.finished);
  const previous = percentageAfter(review.lastShown);
  const isSmallRise = current - previous <= LEAST_RISE;
  return { previous, current, isWorthShowing: !isSmallRise || current === COMPLETE };
};

/** The categories finished since the last pop-up. */
export const namesOfFinished = (
  categories: readonly string[],
  finished: string,
  lastShown?: string,
): string => {
  const from = lastShown === undefined ? 0 : categories.lastIndexOf(lastShown) + 1;
  const to = categories.indexOf(finished, from);
  const names = categories.slice(from, to < 0 ? undefined : to + 1);
  return names.map((name) => name || 'Others').join(', ');
};

export type SoundBand = 25 | 50 | 75 | 100;

export const soundBandOf = (percentage: number): SoundBand | undefined =>
  ([100, 75, 50, 25] as const).find((band) => percentage >= band);

/** What the last pop-up named must lie before the category under review. */
export const keepBehind = (
  categories: readonly string[],
  lastShown: string | undefined,
  current: string | undefined,
): string | undefined => {
  const position = current === undefined ? -1 : categories.indexOf(current);
  if (position < 0) return lastShown;
  const isBehind = lastShown === undefined || categories.indexOf(lastShown) < position;
  return isBehind ? lastShown : categories[position - 1];
};
