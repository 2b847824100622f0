/*
 * Ties the route name LinkLater to the stack that draws it.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { LinkLaterStack } from './LinkLaterStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { LinkLater: LinkLaterStack };
