/*
 * Shows the notice that the summary of the return will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxReturnSummary = () => (
  <StepToCome promise="You will see the summary of your tax return here." />
);
