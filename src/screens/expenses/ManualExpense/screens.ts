/*
 * Maps the route's name to its component, with the keys checked against routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AddManualExpense } from './AddManualExpense';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  'velmor.ManualExpense.AddManualExpense': AddManualExpense,
};
