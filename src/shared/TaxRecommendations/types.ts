import type { FontWeight } from '@/constants/typography';
import type { RecommendationId, RecommendationRecord } from '@/contract/records/recommendations';

export const RECOMMENDATION_TYPES = {
  MISSING_CATEGORY: 'missing_category',
  MISSING_RECURRING_EXPENSES: 'missing_recurring_expenses',
  CLAIM_MORE_DEDUCTIONS: 'claim_more_deductions',
  CLAIM_LESS_DEDUCTIONS: 'claim_less_deductions',
  CREDIT_CARD_PMT: 'credit_card_payment',
  GUIDED_NAVIGATION: 'guided_navigation',
} as const;

/** The keys under which a shown recommendation carries its texts. */
export const RECOMMENDATION_VIEW_TYPE = { BANNER: 'BANNER', CARD: 'CARD' } as const;

export type TextSegment = { text: string; fontWeight: FontWeight };
export type BannerTexts = { header: TextSegment[]; subheader: TextSegment[] };
export type CardTexts = BannerTexts & { text: TextSegment[] };

export type ShownRecommendation = RecommendationRecord & { BANNER: BannerTexts; CARD: CardTexts };

/** What the screens get on which a recommendation is followed. */
export type RecommendationActionParams = {
  id: RecommendationId;
  /** Tells the recommendations that a card is leaving. */
  onDone: () => void;
};
