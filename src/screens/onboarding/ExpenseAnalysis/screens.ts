import type { ScreensOf } from '@/kit/navigation/types';
import AnalyzingExpenses from './AnalyzingExpenses';
import ClassificationComplete from './ClassificationComplete';
import RtoNotificationRedirect from './RtoNotificationRedirect';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  AnalyzingExpenses,
  ClassificationComplete,
  RtoNotificationRedirect,
};
