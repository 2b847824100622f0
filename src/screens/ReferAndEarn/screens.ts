/*
 * Maps the route name to its component, type-checked against the folder's routes.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { ReferAndEarnInvite } from './ReferAndEarnInvite';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ReferAndEarnInvite };
