/*
 * Shows the notice that the total of deductions will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxTotalDeduction = () => (
  <StepToCome promise="You will see all that you deduct here." />
);
