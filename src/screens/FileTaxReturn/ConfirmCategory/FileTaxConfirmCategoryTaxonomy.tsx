/*
 * Shows the notice that categories for deductions will come here.
 */
import { StepToCome } from '../components/StepToCome';

export const FileTaxConfirmCategoryTaxonomy = () => (
  <StepToCome promise="You will give your deductions their categories here." />
);
