/*
 * Shows a placeholder for the conversation about a single question.
 */
import { ScreenToCome } from './components/ScreenToCome';

export const CpaCenterResponse = () => (
  <ScreenToCome promise="You will write with your CPA about a question here." />
);
