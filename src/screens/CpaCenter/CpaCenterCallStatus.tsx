/*
 * Shows a placeholder where the booked call is to appear.
 */
import { ScreenToCome } from './components/ScreenToCome';

export const CpaCenterCallStatus = () => (
  <ScreenToCome promise="Your call with a CPA will be shown here." />
);
