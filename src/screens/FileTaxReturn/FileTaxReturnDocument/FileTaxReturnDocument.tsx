/*
 * Shows the notice that reading the tax return will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxReturnDocument = () => (
  <StepToCome promise="You will read your tax return here." />
);
