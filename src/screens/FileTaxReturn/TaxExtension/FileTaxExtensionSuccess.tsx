/*
 * Shows the notice that confirmation of the extension will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxExtensionSuccess = () => (
  <StepToCome promise="You will see here that your extension is on its way." />
);
