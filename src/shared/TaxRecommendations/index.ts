export { getBackgroundColorFromCardType, getCardColor } from './cardColor';
export { GenerateBoldTextString } from './GenerateBoldTextString';
export { NoRecommendations } from './NoRecommendations';
export { PreviewCardTemplate } from './PreviewCardTemplate';
export { RemovalReasonSheet } from './RemovalReasonSheet';
export { RemoveRecommendationDrawer } from './RemoveRecommendationDrawer';
export { TaxRecommendationPreview } from './TaxRecommendationPreview';
export {
  RECOMMENDATION_TYPES,
  RECOMMENDATION_VIEW_TYPE,
  type RecommendationActionParams,
  type ShownRecommendation,
  type TextSegment,
} from './types';
export { useCardEntrance } from './useCardEntrance';
export { useCardHeight } from './useCardHeight';
export { useTaxRecommendations } from './useTaxRecommendations';
