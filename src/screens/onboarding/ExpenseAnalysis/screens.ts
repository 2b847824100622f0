/*
 * Maps the route names of this flow to their components, typed against the route table, which is
 * imported as a type only.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AnalyzingExpensesFC as AnalyzingExpenses } from './AnalyzingExpenses';
import { ClassificationCompleteFC as ClassificationComplete } from './ClassificationComplete';
import { RtoNotificationRedirect } from './RtoNotificationRedirect';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  AnalyzingExpenses,
  ClassificationComplete,
  RtoNotificationRedirect,
};
