/*
 * Shows the notice that questions to a CPA will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxAskCpaQuery = () => (
  <StepToCome promise="You will ask a CPA about your tax return here." />
);
