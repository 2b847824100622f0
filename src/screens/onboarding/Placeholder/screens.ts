/*
 * Pairs the route with its component, typed against the route list.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ComingSoon } from './ComingSoon';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ComingSoon };
