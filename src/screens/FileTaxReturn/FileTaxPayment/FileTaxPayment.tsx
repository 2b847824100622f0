/*
 * Shows the notice that the choice of payment will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxPayment = () => (
  <StepToCome promise="You will choose how to pay your taxes here." />
);
