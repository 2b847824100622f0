/*
 * Shows the notice that the itemized deductions will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const ScheduleADeduction = () => (
  <StepToCome promise="You will see your itemized deductions here." />
);
