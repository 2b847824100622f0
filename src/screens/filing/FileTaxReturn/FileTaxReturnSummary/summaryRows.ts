/*
 * Turns the summary reply into display rows, titles and analytics values. The table ROWS fixes the
 * order, wording and look of the rows, whatever order the reply has. For the analytics a refund
 * wins over an amount due: a federal refund of 250 becomes federal_taxes with +250, and without a
 * refund 90 due becomes -90.
 */
import type { TaxReturnSummaryCategory, TaxReturnSummaryData } from '@/contract/records/taxFiling';
import { themeColor } from '@/kit/theme';
import { US_STATE_LIST } from '@/shared/UsStates';

export type SummaryRow = { text: string; amount: number; color?: string; bold?: boolean };
type Amounts = TaxReturnSummaryData[string];
type Look = Omit<SummaryRow, 'amount'>;

const ROWS: readonly (Look & { category: TaxReturnSummaryCategory })[] = [
  { category: 'agi', text: 'Adjusted gross income' },
  { category: 'standard_deduction', text: 'Standard deduction' },
  { category: 'itemized_deduction', text: 'Itemized deductions' },
  { category: 'taxable_income', text: 'Taxable income' },
  { category: 'self_employment_tax', text: 'Self employment tax' },
  { category: 'income_tax', text: 'Income tax' },
  { category: 'income_tax_withheld', text: 'Income tax with-held' },
  { category: 'tax_due_amount', text: 'Amount due', color: themeColor.errorRed, bold: true },
  {
    category: 'tax_refund_amount',
    text: 'Amount refund',
    color: themeColor.successGreen,
    bold: true,
  },
];

/**
 * An amount of 0 still makes a row, while null or a missing category makes none; a plain
 * truthiness test would lose the zeros.
 */
export const getSummaryRows = (amounts: Amounts): SummaryRow[] =>
  ROWS.flatMap(({ category, ...look }) => {
    const amount = amounts[category];
    return amount === null || amount === undefined ? [] : [{ ...look, amount: Number(amount) }];
  });

/**
 * The abbreviation has to match the state list exactly; a place that is not found gets an empty
 * title.
 */
export const titleOfReturn = (place: string): string =>
  place === 'federal'
    ? place
    : (US_STATE_LIST.find(({ abbreviation }) => abbreviation === place)?.name ?? '');

/** What comes back or is due, as the analytics know it. */
export const getBalances = (summary: TaxReturnSummaryData): Record<string, string> =>
  Object.fromEntries(
    Object.entries(summary).map(([place, { tax_refund_amount, tax_due_amount }]) => [
      `${titleOfReturn(place)}_taxes`,
      Number(tax_refund_amount) ? `+${tax_refund_amount}` : `-${tax_due_amount ?? 0}`,
    ]),
  );
