/*
 * Pairs the journey's route with its component, checked against routes at compile time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { MyTaxJourney } from './MyTaxJourney';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { MyTaxJourney };
