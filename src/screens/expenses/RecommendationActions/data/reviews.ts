import { CLASSIFICATION_STATUS, SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import type { TransactionRecord } from '@/contract/records/transactions';
import { RECOMMENDATION_TYPES } from '@/shared/TaxRecommendations';

export type Answer = 'Yes' | 'No';

type ReviewKind = {
  /** How the expenses are classified that the recommendation doubts. */
  doubted: string;
  /** Marks them the other way. */
  action: SwipeAction;
  /** The answer after which people choose expenses; the other one ends the review. */
  answerToSelect: Answer;
  isGrouped: boolean;
  /** What marked expenses become, in the words of the backend. */
  marked: string;
};

const { DEDUCTION, NON_DEDUCTION } = CLASSIFICATION_STATUS;

const KINDS = new Map<string | undefined, ReviewKind>([
  [
    RECOMMENDATION_TYPES.CLAIM_MORE_DEDUCTIONS,
    {
      doubted: NON_DEDUCTION,
      action: SWIPE_ACTIONS.accept,
      answerToSelect: 'Yes',
      isGrouped: true,
      marked: 'D',
    },
  ],
  [
    RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS,
    {
      doubted: DEDUCTION,
      action: SWIPE_ACTIONS.reject,
      answerToSelect: 'No',
      isGrouped: false,
      marked: 'ND',
    },
  ],
]);

export type Review = { recommendation: RecommendationRecord; kind: ReviewKind };

/** Nothing for a recommendation that has no expenses to review. */
export const reviewOf = (recommendation?: RecommendationRecord): Review | undefined => {
  const kind = KINDS.get(recommendation?.type);
  return recommendation && kind ? { recommendation, kind } : undefined;
};

/** The expenses behind the recommendation, in its order, that are still classified as doubted. */
export const expensesToReview = (
  { recommendation, kind }: Review,
  expenses: readonly TransactionRecord[],
) => {
  const ids = new Set(recommendation.txn_ids);
  const found = new Map(expenses.filter(({ id }) => ids.has(id)).map((one) => [one.id, one]));
  return [...ids]
    .flatMap((id) => found.get(id) ?? [])
    .filter(({ classification_status }) => classification_status === kind.doubted);
};

/** The misspelling is what the backend's reports look for. */
export const reasonOf = ({ marked }: ReviewKind, hasChanged: boolean) =>
  `Review Complete ${hasChanged ? 'after marking atleast one' : 'without marking any'} ${marked}`;
