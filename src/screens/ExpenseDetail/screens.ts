/*
 * Binds the route name to its component, checked against routes.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { ExpenseDetail } from './ExpenseDetail';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { ExpenseDetail };
