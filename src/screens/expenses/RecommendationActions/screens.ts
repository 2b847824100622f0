/*
 * Pairs every route name with its component. The shorthand keys must equal the names in routes,
 * which the type checks; routes is imported as a type, so it adds no import at run time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AddExpenseScreen } from './AddExpenseScreen';
import { LinkCreditCard } from './LinkCreditCard';
import { RecommendationEngineEntryPoint } from './RecommendationEngineEntryPoint';
import { ReviewedSuccessfully } from './ReviewedSuccessfully';
import { ReviewRecommendedExpenses } from './ReviewRecommendedExpenses';
import type { routes } from './routes';
import { SetReminderScreen } from './SetReminderScreen';

export const screens: ScreensOf<typeof routes> = {
  RecommendationEngineEntryPoint,
  ReviewRecommendedExpenses,
  ReviewedSuccessfully,
  LinkCreditCard,
  AddExpenseScreen,
  SetReminderScreen,
};
