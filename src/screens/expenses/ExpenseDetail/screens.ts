/*
 * Maps the route name to its component; the routes reach it through a dynamic import.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ExpenseDetail } from './ExpenseDetail';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ExpenseDetail };
