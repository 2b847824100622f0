/*
 * Shows the notice that signing the tax return will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxEsignReturn = () => (
  <StepToCome promise="You will sign your tax return here." />
);
