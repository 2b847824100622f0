/*
 * Maps the placeholder route's name to its component, imported directly here.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { ComingSoon } from './ComingSoon';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ComingSoon };
