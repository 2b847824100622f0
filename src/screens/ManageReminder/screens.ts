/*
 * Exports an empty screen map, typed by the routes beside it.
 */
import type { ScreensOf } from '@/common/navigation/types';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {};
