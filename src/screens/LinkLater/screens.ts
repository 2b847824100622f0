/*
 * Maps the LinkLater route to its stack, checked against the routes' types.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { LinkLaterStack } from './LinkLaterStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { LinkLater: LinkLaterStack };
