/*
 * Describes the recommendation and transaction review routes as plain data.
 */
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * The two `ReviewTransactions` routes differ in their initial `classificationStatus`, DE for
 * deductions and ND for non-deductions. Swapping the codes would start each with the other's
 * status. `RecommendationEngine` is the one entry with `isRecorded`.
 */
export const recommendationsRoutes: RouteRegistration[] = [
  { name: 'RecommendationEngine', screenView: 'view_recommendations', isRecorded: true },
  { name: 'ReviewRecommendedExpenses', screenView: 'ReviewRecommendedExpenses' },
  { name: 'ReviewedSuccessfully', screenView: 'ReviewedSuccessfully' },
  { name: 'LinkCreditCard', screenView: 'LinkCreditCard' },
  { name: 'AddExpenseScreen', screenView: 'AddExpenseScreen' },
  { name: 'SetReminderScreen', screenView: 'SetReminderScreen' },
  {
    name: 'ReviewTransactionsDeductions',
    screenView: 'ReviewTransactionsDeductions',
    initialParams: { classificationStatus: 'DE' },
  },
  {
    name: 'ReviewTransactionsNonDeductions',
    screenView: 'ReviewTransactionsNonDeductions',
    initialParams: { classificationStatus: 'ND' },
  },
  { name: 'BucketComplete', screenView: 'BucketCompleteScreen' },
  { name: 'RecommendationEngineEntryPoint', screenView: 'RecEnginePossibleFlow' },
];
