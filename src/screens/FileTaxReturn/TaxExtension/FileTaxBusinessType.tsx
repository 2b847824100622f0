/*
 * Shows the notice that the choice of business type will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxBusinessType = () => (
  <StepToCome promise="You will choose your type of business here." />
);
