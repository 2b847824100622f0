/*
 * Renders StepToCome, so the step has no state or logic itself.
 */
import { StepToCome } from './components/StepToCome';

export const FileTaxReturnIntro = () => <StepToCome promise="x" />;
