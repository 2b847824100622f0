/*
 * Gives each route its component; the type makes a missing route an error at compile time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { EditIncomeIrsCategory } from './EditIncomeIrsCategory';
import { EditIncomeTransactionCategory } from './EditIncomeTransactionCategory';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  EditIncomeIrsCategory,
  EditIncomeTransactionCategory,
};
