/*
 * Shows a placeholder for the list of what the CPA needs.
 */
import { ScreenToCome } from './components/ScreenToCome';

export const CpaCenterQueries = () => (
  <ScreenToCome promise="What your CPA needs from you will be listed here." />
);
