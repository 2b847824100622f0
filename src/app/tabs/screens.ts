/*
 * Pairs the tab route with its navigator, checked by type.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import type { routes } from './routes';
import { TabBarScreenStack as tabBarScreens } from './TabBarScreenStack';

export const screens: ScreensOf<typeof routes> = { tabBarScreens };
