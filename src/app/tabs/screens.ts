import type { ScreensOf } from '@/kit/navigation/types';
import type { routes } from './routes';
import tabBarScreens from './TabBarScreenStack';

export const screens: ScreensOf<typeof routes> = { tabBarScreens };
