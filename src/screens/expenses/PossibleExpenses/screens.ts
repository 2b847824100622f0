/*
 * Pairs each route name with the component that draws it. `routes` is imported as a type alone, so
 * this module does not load the table that imports it.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { BusinessDeductionSummary } from './complete/BusinessDeductionSummary';
import { ItemizedScreen } from './complete/ItemizedScreen';
import { StandardDeduction } from './complete/StandardDeduction';
import { Later } from './Later';
import LaterCardScreen from './LaterCardScreen';
import PossibleCards from './PossibleCont';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  PossibleCards,
  LaterScreen: Later,
  LaterCardScreen,
  BusinessDeductionSummary,
  StandardDeduction,
  ItemizedScreen,
};
