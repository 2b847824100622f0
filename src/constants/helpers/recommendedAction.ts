/*
 * Picks how a group of expenses is to be worked through, together with the copy to show for it.
 * The merchant flags are looked at first, then the category; where size matters, bySize turns the
 * number of expenses into one of three actions. Without a matching rule the result is an empty
 * object, so callers must allow for both fields being undefined.
 */
import {
  AI_TIP_CATEGORY,
  RECOMMENDATION_COPIES,
  RECOMMENDED_ACTION,
  type RecommendationCopy,
  type RecommendedAction,
} from './recommendations';

const ACTION_ORDER: readonly string[] = [
  RECOMMENDED_ACTION.LATER,
  RECOMMENDED_ACTION.MERCHANT_LIST_VIEW,
  RECOMMENDED_ACTION.CATEGORY_LIST_VIEW,
  RECOMMENDED_ACTION.ONE_AT_A_TIME,
  RECOMMENDED_ACTION.REJECT,
];

/**
 * The position in ACTION_ORDER, from 0 for LATER to 4 for REJECT; an action that is not in the
 * list gives -1.
 */
export const getNextAction = (action: string): number => ACTION_ORDER.indexOf(action);

/**
 * Both fields are set or both are missing, so a check of one settles the other.
 */
export type RecommendedActionResult =
  | { recommendation: RecommendedAction; copies: RecommendationCopy }
  | { recommendation?: undefined; copies?: undefined };

const ONE_AT_A_TIME_UP_TO = 15;
const LIST_VIEW_UP_TO = 30;

type CopiesBySize = { few: RecommendationCopy; some: RecommendationCopy; many: RecommendationCopy };

/**
 * The limits are inclusive: 15 gives `few`, 16 to 30 `some`, 31 `many`. NaN fails both comparisons
 * and ends as LATER.
 */
const bySize = (count: number, { few, some, many }: CopiesBySize): RecommendedActionResult => {
  if (count <= ONE_AT_A_TIME_UP_TO)
    return { recommendation: RECOMMENDED_ACTION.ONE_AT_A_TIME, copies: few };
  if (count <= LIST_VIEW_UP_TO)
    return { recommendation: RECOMMENDED_ACTION.CATEGORY_LIST_VIEW, copies: some };
  return { recommendation: RECOMMENDED_ACTION.LATER, copies: many };
};

const copies = RECOMMENDATION_COPIES;

export const getRecommendedAction = (
  category: string,
  count: number,
  merchantCount: number,
  isHeterogeneousMerchant: boolean,
  isSkuMerchant: boolean,
): RecommendedActionResult => {
  // Comes before the category, so an ATM withdrawal at a mixed merchant gets the merchant's
  // copies.
  if (isHeterogeneousMerchant) {
    // Has to precede bySize, which would answer LATER for 31 expenses.
    if (isSkuMerchant && count > LIST_VIEW_UP_TO)
      return {
        recommendation: RECOMMENDED_ACTION.CATEGORY_LIST_VIEW,
        copies: copies.HETEROGENEOUS_MERCHANT_LIST_VIEW,
      };
    return bySize(count, {
      few: copies.HETEROGENEOUS_MERCHANT_ONE_AT_A_TIME,
      some: copies.HETEROGENEOUS_MERCHANT_LIST_VIEW,
      many: copies.HETEROGENEOUS_MERCHANT_LATER,
    });
  }
  switch (category) {
    case AI_TIP_CATEGORY.ATM:
      return bySize(count, {
        few: copies.ATM_ONE_AT_A_TIME,
        some: copies.ATM_LIST_VIEW,
        many: copies.ATM_LATER,
      });
    case AI_TIP_CATEGORY.TRANSFERS:
      return bySize(count, {
        few: copies.TRANSFERS_ONE_AT_A_TIME,
        some: copies.TRANSFERS_LIST_VIEW,
        many: copies.TRANSFERS_LATER,
      });
    case AI_TIP_CATEGORY.Meal:
    case AI_TIP_CATEGORY.Meal_FB:
    case AI_TIP_CATEGORY.Meal_FD:
    case AI_TIP_CATEGORY.Business_Meal:
      // Meals ignore the number of expenses; only the number of merchants decides.
      return {
        recommendation:
          merchantCount > 1
            ? RECOMMENDED_ACTION.CATEGORY_LIST_VIEW
            : RECOMMENDED_ACTION.MERCHANT_LIST_VIEW,
        copies: copies.MEALS_LIST_VIEW,
      };
    case AI_TIP_CATEGORY.CREDIT_CARD:
      return {
        recommendation: RECOMMENDED_ACTION.REJECT,
        copies: count > 1 ? copies.CC_REJECT_PLURAL : copies.CC_REJECT_SINGULAR,
      };
    default:
      return {};
  }
};
