/*
 * Pairs each declared route with its component, checked by type.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AllowNotificationsFC as AllowNotifications } from './AllowNotifications';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { AllowNotifications };
