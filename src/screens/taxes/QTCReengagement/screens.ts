/*
 * Gives the declared route its navigator; the type ties the names to those in routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { QTCReengagementStack } from './QTCReengagementStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { QTCReengagement: QTCReengagementStack };
