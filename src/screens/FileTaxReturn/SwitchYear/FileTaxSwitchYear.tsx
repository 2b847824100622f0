/*
 * Shows the notice that the choice of year will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxSwitchYear = () => (
  <StepToCome promise="You will select the year of your return here." />
);
