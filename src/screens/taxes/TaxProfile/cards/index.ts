import type { ComponentType } from 'react';
import type { TaxProfileSection } from '@/taxProfile/sections';
import { ExpensesAndDeductionDetails } from './ExpensesAndDeductionDetails';
import { IncomeDetails } from './IncomeDetails';
import { PersonalDetails } from './PersonalDetails';
import { PersonalExpenseAndDeductionDetails } from './PersonalExpenseAndDeductionDetails';
import { ProfessionalDetails } from './ProfessionalDetails';
import type { SectionCardProps } from './SectionCard';
import { TaxFilingDetails } from './TaxFilingDetails';
import { TaxPaymentsDetails } from './TaxPaymentsDetails';

export type { SectionCardProps, SectionEditTarget } from './SectionCard';

/** In the order in which they are shown. */
export const sectionCards: Readonly<Record<TaxProfileSection, ComponentType<SectionCardProps>>> = {
  BASIC_DETAILS: PersonalDetails,
  PROFESSION: ProfessionalDetails,
  TAX_FILING_INFO: TaxFilingDetails,
  INCOME: IncomeDetails,
  EXPENSES_DEDUCTIONS: ExpensesAndDeductionDetails,
  PERS_EXP_DEDUCTION: PersonalExpenseAndDeductionDetails,
  TAX_PAYMENTS: TaxPaymentsDetails,
};
