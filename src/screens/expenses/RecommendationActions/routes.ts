/*
 * Declares the screens of this feature with their parameter types and the names under which their
 * views are logged. The components come through load, whose dynamic import defers their code until
 * it is called.
 */
import { route } from '@/kit/navigation/route';
import type { RecommendationActionParams, ShownRecommendation } from '@/shared/TaxRecommendations';

/**
 * The recommendation itself is optional here, so a screen must cope with having just the id and
 * onDone.
 */
type AddExpenseParams = RecommendationActionParams & { recommendation?: ShownRecommendation };

export const routes = {
  RecommendationEngineEntryPoint: route({ screenView: 'RecEnginePossibleFlow' }),
  ReviewRecommendedExpenses: route<RecommendationActionParams>({
    screenView: 'ReviewRecommendedExpenses',
  }),
  ReviewedSuccessfully: route({ screenView: 'ReviewedSuccessfully' }),
  LinkCreditCard: route<RecommendationActionParams>({ screenView: 'LinkCreditCard' }),
  AddExpenseScreen: route<AddExpenseParams>({ screenView: 'AddExpenseScreen' }),
  SetReminderScreen: route({ screenView: 'SetReminderScreen' }),
};

export const load = () => import('./screens');
