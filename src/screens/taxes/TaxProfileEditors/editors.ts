/*
 * Ties each editor key to the section of the tax profile that it edits and to the component that
 * does so. The components come from the folders beside this one and take the same
 * SectionEditorProps, so a caller can render whichever it looks up in the same way. A new section
 * needs an entry here.
 */
import type { ComponentType } from 'react';
import type { SectionEditorProps } from '@/shared/TaxProfile';
import type { TaxProfileSection } from '@/taxProfile/sections';
import { EditExpenseAndDeductionDetails } from './BusinessExpenses';
import { EditTaxFilingDetails } from './FilingDetails';
import { EditIncomeDetails } from './Income';
import { EditPersonalDetails } from './Personal';
import { EditPersonalDeductionDetails } from './PersonalDeductions';
import { EditProfessionalDetails } from './Professional';
import { EditTaxPaymentDetails } from './TaxPayments';

/**
 * Used with satisfies below: a wrong section or component fails to compile, while the exact keys
 * stay known to the type checker.
 */
type SectionEditor = { section: TaxProfileSection; Editor: ComponentType<SectionEditorProps> };

/** Each flow of the tax profile has a route for each of them, whose name ends like the key. */
export const editors = {
  EditPersonalDetails: { section: 'BASIC_DETAILS', Editor: EditPersonalDetails },
  EditProfessionalDetails: { section: 'PROFESSION', Editor: EditProfessionalDetails },
  EditTaxFilingDetails: { section: 'TAX_FILING_INFO', Editor: EditTaxFilingDetails },
  EditIncomeDetails: { section: 'INCOME', Editor: EditIncomeDetails },
  EditExpenseAndDeductionDetails: {
    section: 'EXPENSES_DEDUCTIONS',
    Editor: EditExpenseAndDeductionDetails,
  },
  EditPersonalDeductionDetails: {
    section: 'PERS_EXP_DEDUCTION',
    Editor: EditPersonalDeductionDetails,
  },
  EditTaxPaymentDetails: { section: 'TAX_PAYMENTS', Editor: EditTaxPaymentDetails },
} satisfies Record<string, SectionEditor>;
