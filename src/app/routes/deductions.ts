/*
 * Describes the medical, mortgage and deduction routes as plain data.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * Entries without a `screenView` leave it out independently of their options: `ExportData` has
 * options only, while `MedicalFlow` has neither. The deep link tests expect the name
 * `DeductionSummary`, so renaming it affects links too.
 */
export const deductionsRoutes: RouteRegistration[] = [
  { name: 'MedicalComplete', screenView: 'MedicalComplete' },
  { name: 'MedicalFlow' },
  { name: 'ExportData', options: commonNavigationScreenOptions },
  { name: 'L2FlowPreviousUsers', options: commonNavigationScreenOptions },
  { name: 'ModifyPercentage' },
  { name: 'Mortgage', screenView: 'Mortgage' },
  { name: 'EditMortgage', screenView: 'EditMortgage' },
  { name: 'EnterMortgageDetails', screenView: 'EnterMortgageDetails' },
  { name: 'ModifyExpenses', screenView: 'ModifyExpenses' },
  { name: 'EditMortgagePlaid', screenView: 'EditMortgagePlaid' },
  { name: 'StandardDeductionDetails', screenView: 'StandardDeductionDetails' },
  { name: 'DeductionSummary' },
];
