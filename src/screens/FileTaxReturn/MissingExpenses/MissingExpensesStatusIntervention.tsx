/*
 * Shows the notice that the arrival of statements will appear here.
 */
import { StepToCome } from '../components/StepToCome';

export const MissingExpensesStatusIntervention = () => (
  <StepToCome promise="You will see here whether your statements have arrived." />
);
