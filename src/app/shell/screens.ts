/*
 * Pairs the error route with its component, checked by type.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ErrorScreen } from './ErrorScreen';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ErrorScreen };
