/*
 * Shows a placeholder that promises the choice of a call time.
 */
import { ScreenToCome } from './components/ScreenToCome';

export const CpaCenterCalendly = () => (
  <ScreenToCome promise="You will choose a time for your call here." />
);
