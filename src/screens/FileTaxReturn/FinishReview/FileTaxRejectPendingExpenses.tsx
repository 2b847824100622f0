/*
 * Shows the notice that rejecting unclaimed expenses will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxRejectPendingExpenses = () => (
  <StepToCome promise="You will reject the expenses here that you don't claim." />
);
