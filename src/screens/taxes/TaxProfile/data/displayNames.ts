/*
 * Turns section codes and missing-field entries into the words shown for them, giving an empty
 * string where there is no name.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { MissingFieldEntry } from '@/taxProfile/missing';
import { TP_MISSING_FIELD_NAME } from '@/taxProfile/missingLabels';
import type { TaxProfileSection } from '@/taxProfile/sections';

/**
 * PERS_EXP_DEDUCTION has no entry, so its name comes out empty.
 */
const SECTION_NAMES: Partial<Record<TaxProfileSection, string>> = {
  BASIC_DETAILS: 'Your details',
  PROFESSION: 'Professional information',
  INCOME: 'Income details',
  TAX_FILING_INFO: 'Tax filing information',
  EXPENSES_DEDUCTIONS: 'Business expenses & deductions',
  TAX_PAYMENTS: 'Tax payments',
};

export const getSectionDisplayName = (section: TaxProfileSection) => SECTION_NAMES[section] ?? '';

const ASKED_PER_STATE: readonly number[] = [Q.STATE_W2_WITHHELD, Q.STATE_TAX_PAID];

export const getFieldDisplayName = (entry: MissingFieldEntry) => {
  const { questionId, fieldId, uniqAnswerId = '' } = entry;
  const name = TP_MISSING_FIELD_NAME[questionId]?.[fieldId] ?? '';
  // With uniqAnswerId 'CA', '{STATE}' becomes 'CA', the first occurrence only; without an id it is
  // just removed.
  return ASKED_PER_STATE.includes(questionId) ? name.replace('{STATE}', uniqAnswerId) : name;
};
