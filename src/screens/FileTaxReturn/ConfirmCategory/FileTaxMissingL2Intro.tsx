/*
 * Shows the notice that details of deductions will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxMissingL2Intro = () => (
  <StepToCome promise="You will add the details of your deductions here." />
);
