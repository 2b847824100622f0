/*
 * Shows the notice that sending missing statements will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const MissingExpenses = () => (
  <StepToCome promise="You will send missing statements here." />
);
