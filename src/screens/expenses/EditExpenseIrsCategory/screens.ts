/*
 * Pairs the route's name with its component; the type ties its keys to the routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import EditExpenseIrsCategory from './EditExpenseIrsCategory';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = { EditExpenseIrsCategory };
