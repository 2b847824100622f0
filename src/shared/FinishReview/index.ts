export { ExpenseToReview } from './ExpenseToReview';
export { FinishReview, type FinishReviewProps } from './FinishReview';
export type { ReviewFlow } from './flowTexts';
