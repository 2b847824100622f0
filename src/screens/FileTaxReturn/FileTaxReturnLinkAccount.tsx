/*
 * Leaves layout and back navigation to StepToCome and passes only text.
 */
import { StepToCome } from './components/StepToCome';

export const FileTaxReturnLinkAccount = () => <StepToCome promise="x" />;
