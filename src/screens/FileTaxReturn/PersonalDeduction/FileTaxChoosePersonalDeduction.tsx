/*
 * Shows the notice that the choice of deduction method will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxChoosePersonalDeduction = () => (
  <StepToCome promise="You will choose your deduction method here." />
);
