/*
 * Gives each route name its component, in a module of its own so that `load` can import it late.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ReviewSplitExpense } from './ReviewSplitExpense';
import type { routes } from './routes';
import { SplitExpense } from './SplitExpense';
import { SplitExpenseDetail } from './SplitExpenseDetail';

export const screens: ScreensOf<typeof routes> = {
  SplitExpense,
  ReviewSplitExpense,
  SplitExpenseDetail,
};
