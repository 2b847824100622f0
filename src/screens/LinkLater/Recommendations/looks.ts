import type { LinkLaterRecommendation } from '@/contract/records/recommendations';

export const RECOMMENDATION_TYPES = {
  MISSING_CATEGORY: 'missing_category',
  CLAIM_LESS_DEDUCTIONS: 'claim_less_deductions',
} as const;

/** What of a card depends on its type alone. */
export const CARD_LOOKS = {
  [RECOMMENDATION_TYPES.MISSING_CATEGORY]: {
    color: '#394790',
    oval: 'OvalBlue',
    button: 'Add expenses',
  },
  [RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS]: {
    color: '#92453A',
    oval: 'OvalBrown',
    button: 'Review expenses',
  },
} as const;

/** The backend may send types that this version cannot draw. */
export const isDrawable = ({ type }: LinkLaterRecommendation) => Object.hasOwn(CARD_LOOKS, type);

export const getBackgroundColorFromCardType = (type: LinkLaterRecommendation['type']): string => {
  if (!Object.hasOwn(CARD_LOOKS, type)) throw new Error('Unhandled recommendation card type');
  return CARD_LOOKS[type].color;
};
