export { getCardColor } from './cardColor';
export { GenerateBoldTextString } from './GenerateBoldTextString';
export { PreviewCardTemplate } from './PreviewCardTemplate';
export { RemovalReasonSheet } from './RemovalReasonSheet';
export { RemoveRecommendationDrawer } from './RemoveRecommendationDrawer';
export { TaxRecommendationPreview } from './TaxRecommendationPreview';
export {
  CARD_TEXT_ANIMATION_TIME,
  RECOMMENDATION_TYPES,
  RECOMMENDATION_VIEW_TYPE,
  type RecommendationActionParams,
  type ShownRecommendation,
  type TextSegment,
} from './types';
export { useCardHeight } from './useCardHeight';
export { useTaxRecommendations } from './useTaxRecommendations';
