/*
 * Settles for each type of recommendation what its button says and which screen it opens. Several
 * types share an action, so the map leads from five types to three of them. The card reads the
 * title and the pile calls `open`, both through `getCardAction`, so they agree on what can be
 * followed.
 */
import type { AppNavigation } from '@/kit/navigation/types';
import {
  RECOMMENDATION_TYPES,
  type RecommendationActionParams,
  type ShownRecommendation,
} from '@/shared/TaxRecommendations';

type Action = {
  title: string;
  open: (
    navigation: Pick<AppNavigation, 'navigate'>,
    params: RecommendationActionParams,
    recommendation: ShownRecommendation,
  ) => void;
};

const addExpenses: Action = {
  title: 'Add expenses',
  // This screen gets the recommendation itself besides the id and `onDone`; the other two get only
  // those.
  open: ({ navigate }, params, recommendation) =>
    navigate('AddExpenseScreen', { ...params, recommendation }),
};
const reviewExpenses: Action = {
  title: 'Review expenses',
  open: ({ navigate }, params) => navigate('ReviewRecommendedExpenses', params),
};
const linkCreditCard: Action = {
  title: 'Link your credit card',
  open: ({ navigate }, params) => navigate('LinkCreditCard', params),
};

/**
 * The key type admits `undefined`, so a recommendation without a type can be looked up without a
 * check first.
 */
const ACTIONS = new Map<string | undefined, Action>([
  [RECOMMENDATION_TYPES.MISSING_CATEGORY, addExpenses],
  [RECOMMENDATION_TYPES.MISSING_RECURRING_EXPENSES, addExpenses],
  [RECOMMENDATION_TYPES.CLAIM_MORE_DEDUCTIONS, reviewExpenses],
  [RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS, reviewExpenses],
  [RECOMMENDATION_TYPES.CREDIT_CARD_PMT, linkCreditCard],
]);

/** How a recommendation is followed; nothing for those that the app knows no way for. */
export const getCardAction = (type?: string) => ACTIONS.get(type);
