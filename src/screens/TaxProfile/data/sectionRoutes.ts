import type { TaxProfileSection } from '@/taxProfile/sections';
import type { TaxProfileScreens } from '../flow';

/** The editor of each section, among the screens of the tax profile. */
export const TAX_PROFILE_SECTION_ROUTE_MAP = {
  BASIC_DETAILS: 'TaxProfileEditPersonalDetails',
  PROFESSION: 'TaxProfileEditProfessionalDetails',
  INCOME: 'TaxProfileEditIncomeDetails',
  TAX_FILING_INFO: 'TaxProfileEditTaxFilingDetails',
  TAX_PAYMENTS: 'TaxProfileEditTaxPaymentDetails',
  EXPENSES_DEDUCTIONS: 'TaxProfileEditExpenseAndDeductionDetails',
  PERS_EXP_DEDUCTION: 'TaxProfileEditPersonalDeductionDetails',
} as const satisfies Record<TaxProfileSection, keyof TaxProfileScreens>;
