/*
 * Shows the notice that entry of a bank account will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxAccountDetails = () => (
  <StepToCome promise="You will enter your bank account here." />
);
