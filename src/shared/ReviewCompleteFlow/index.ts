export { hasHomeButton, readPostPossibleFlow } from './postPossibleFlow';
export { useReviewCompleteFlow } from './useReviewCompleteFlow';
