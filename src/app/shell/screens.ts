import type { ScreensOf } from '@/common/navigation/types';
import ErrorScreen from './ErrorScreen';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ErrorScreen };
