/*
 * Turns the tax summary of a year into a PDF, with one page for each place in it, federal or
 * state. The figures of a place are merged with the amounts from its details and then picked out
 * in a fixed order under readable labels. The assumptions of that return follow as small bulleted
 * notes. Places come in the order in which the summary holds them.
 */
import type { TaxReturnSummaryData } from '../../src/contract/records/taxFiling';
import { nameOfState } from '../domain/states';
import type { ReturnDetails } from '../features/filing/returnDetails';
import { writePdf } from './pdf';

const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/**
 * The order here is the order on the page, and a figure whose key is missing here is not printed.
 */
const ROWS = {
  agi: 'Adjusted gross income',
  standard_deduction: 'Standard deduction',
  itemized_deduction: 'Itemized deductions',
  business_income_deduction: 'Deduction for business income',
  taxable_income: 'Taxable income',
  tax_before_credits: 'Income tax before credits',
  dependents_credit: 'Credits for dependents',
  income_tax: 'Income tax',
  self_employment_tax: 'Self-employment tax',
  income_tax_withheld: 'Income tax withheld',
  tax_due_amount: 'Amount due',
  tax_refund_amount: 'Amount refunded',
};

const NOTE = { size: 10, height: 15 };

/** One page for each return. */
export const returnPdf = (
  name: string,
  year: number,
  summary: TaxReturnSummaryData,
  details: Record<string, ReturnDetails>,
) =>
  writePdf(
    Object.entries(summary).map(([place, figures]) => {
      // Returns that were written earlier have no details.
      const { amounts = {}, assumptions = [] } = details[place] ?? {};
      // Where both have the same key, the amount from the details wins because it is spread last.
      const all: Record<string, number | null> = { ...figures, ...amounts };
      return [
        {
          text: `${year} ${place === 'federal' ? 'U.S.' : nameOfState(place)} individual income tax return`,
          size: 18,
        },
        { text: `Prepared for ${name}` },
        { text: '' },
        ...Object.entries(ROWS).flatMap(([key, text]) => {
          // A null or absent figure drops its whole row, while 0 is a number and is printed as
          // $0.00.
          const amount = all[key];
          return typeof amount === 'number' ? [{ text, right: dollars.format(amount) }] : [];
        }),
        ...(assumptions.length > 0 ? [{ text: '' }, { text: 'What this return assumes' }] : []),
        ...assumptions.map((text) => ({ ...NOTE, text, bullet: true })),
      ];
    }),
  );
