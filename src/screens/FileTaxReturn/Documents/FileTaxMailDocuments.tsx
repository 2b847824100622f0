/*
 * Shows the notice that the list of needed documents will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxMailDocuments = () => (
  <StepToCome promise="You will see here which documents are needed." />
);
