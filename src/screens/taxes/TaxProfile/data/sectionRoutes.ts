import type { TaxProfileSection } from '@/taxProfile/sections';
import type { ReviewTaxProfileScreens, TaxProfileScreens } from '../flow';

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

/** The same, among the screens of the review. */
export const REVIEW_TAX_PROFILE_ROUTE_MAP = {
  BASIC_DETAILS: 'ReviewEditPersonalDetails',
  PROFESSION: 'ReviewEditProfessionalDetails',
  INCOME: 'ReviewEditIncomeDetails',
  TAX_FILING_INFO: 'ReviewEditTaxFilingDetails',
  TAX_PAYMENTS: 'ReviewEditTaxPaymentDetails',
  EXPENSES_DEDUCTIONS: 'ReviewEditExpenseAndDeductionDetails',
  PERS_EXP_DEDUCTION: 'ReviewEditPersonalDeductionDetails',
} as const satisfies Record<TaxProfileSection, keyof ReviewTaxProfileScreens>;
