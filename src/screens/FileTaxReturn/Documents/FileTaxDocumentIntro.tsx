/*
 * Shows the notice that the upload of documents will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxDocumentIntro = () => (
  <StepToCome promise="You will upload your documents here." />
);
