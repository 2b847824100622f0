import type { ScreensOf } from '@/kit/navigation/types';
import AllowNotifications from './AllowNotifications';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { AllowNotifications };
