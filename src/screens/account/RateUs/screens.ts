/*
 * Ties the two rating route names to their components; the routes themselves are imported as a
 * type alone.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AppRateAndFeedback } from './AppRateAndFeedback';
import { RateFiveStarThanking } from './RateFiveStarThanking';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { AppRateAndFeedback, RateFiveStarThanking };
