/*
 * Maps the route name to its component, with the keys checked against the routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AccountDetails } from './AccountDetails';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { AccountDetails };
