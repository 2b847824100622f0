/*
 * Picks the background colour of a recommendation card. A colour on the record wins, then the one
 * listed for its type, then a neutral dark one.
 */
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { themeColor } from '@/kit/theme';
import { RECOMMENDATION_TYPES } from './types';

/**
 * The key type admits undefined so that a record without a type can be looked up; it finds no
 * entry.
 */
const COLORS = new Map<string | undefined, string>([
  [RECOMMENDATION_TYPES.MISSING_CATEGORY, '#394790'],
  [RECOMMENDATION_TYPES.MISSING_RECURRING_EXPENSES, '#61632C'],
  [RECOMMENDATION_TYPES.CLAIM_MORE_DEDUCTIONS, '#2B6E46'],
  [RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS, '#92453A'],
  [RECOMMENDATION_TYPES.CREDIT_CARD_PMT, '#563A92'],
]);

/**
 * Throws for a type without an entry, guided_navigation among them. getCardColor asks the map
 * first and so never runs into this.
 */
export const getBackgroundColorFromCardType = (type?: string) => {
  const color = COLORS.get(type);
  if (!color) throw new Error('Unhandled recommendation card type');
  return color;
};

/** The backend chooses the colour; the type's own one stands in for it. */
export const getCardColor = ({ bg_color, type }: RecommendationRecord) => {
  if (bg_color) return bg_color;
  return COLORS.has(type) ? getBackgroundColorFromCardType(type) : themeColor.black90;
};
