/*
 * Serves all three routes with the same component. The type-only import keeps the route table out
 * of this module at run time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { AllTransactionWrapper } from './AllTransactionWrapper';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  AllTransactions: AllTransactionWrapper,
  AllDeposits: AllTransactionWrapper,
  SingleSelectTransaction: AllTransactionWrapper,
};
