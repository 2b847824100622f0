/*
 * Shows the notice that finishing the expense review will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxFinishReview = () => (
  <StepToCome promise="You will finish the review of your expenses here." />
);
