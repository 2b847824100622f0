/*
 * Hands its text to StepToCome, which supplies header and way back.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxProgressStatus = () => <StepToCome promise="x" />;
