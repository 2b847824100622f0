/*
 * Pairs both home office screens with their route names; the type ties the keys to the routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { DeductionExpenseList } from './DeductionExpenseList';
import type { routes } from './routes';
import { SelectExpensesForHome } from './SelectExpensesForHome';

export const screens: ScreensOf<typeof routes> = { DeductionExpenseList, SelectExpensesForHome };
