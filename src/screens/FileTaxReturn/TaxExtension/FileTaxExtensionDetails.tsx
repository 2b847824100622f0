/*
 * Shows the notice that the data for an extension will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxExtensionDetails = () => (
  <StepToCome promise="You will enter what an extension needs here." />
);
