import { StepToCome } from '../components/StepToCome';

export const StandardDeductions = () => (
  <StepToCome promise="You will see your standard deduction here." />
);
