/*
 * Shows the notice that confirmation of the signature will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxEsignSuccess = () => (
  <StepToCome promise="You will see here that your tax return is signed." />
);
