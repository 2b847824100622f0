/*
 * Shows the notice that the request for more time will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxExtensionIntro = () => (
  <StepToCome promise="You will ask for more time here." />
);
