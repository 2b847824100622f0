/*
 * Renders the shared StepToCome frame, whose back button leaves the step.
 */
import { StepToCome } from './components/StepToCome';

export const FileTaxBusinessDeduction = () => <StepToCome promise="x" />;
