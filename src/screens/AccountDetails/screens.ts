/*
 * Pairs the route's name with its component, typed against `routes`.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { AccountDetails } from './AccountDetails';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { AccountDetails };
