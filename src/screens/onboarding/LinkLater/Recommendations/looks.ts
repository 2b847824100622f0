import type { LinkLaterRecommendation } from '@/contract/records/recommendations';
import { RECOMMENDATION_TYPES } from '@/shared/TaxRecommendations';

/** What of a card depends on its type alone, besides the colour. */
export const CARD_LOOKS = {
  [RECOMMENDATION_TYPES.MISSING_CATEGORY]: { oval: 'OvalBlue', button: 'Add expenses' },
  [RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS]: { oval: 'OvalBrown', button: 'Review expenses' },
} as const;

/** The backend may send types that this version cannot draw. */
export const isDrawable = ({ type }: LinkLaterRecommendation) => Object.hasOwn(CARD_LOOKS, type);
