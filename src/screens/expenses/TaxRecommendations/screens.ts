/*
 * Pairs the route name with its component, checked against the type of routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { RecommendationEngine } from './RecommendationEngine';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { RecommendationEngine };
