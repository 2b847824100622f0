import { EARNINGS_SHARE, type TaxCase, taxesOf } from './incomeTax';
import {
  type Amounts,
  boxOf,
  dollars,
  minus,
  plus,
  type QuarterlyEstimate,
  quarterOf,
  step,
} from './quarterlySteps';
import { findState } from './states';
import { tablesOf, tableYearOf } from './taxTables';

export type YearFigures = Omit<TaxCase, 'profit'> & {
  freelanceIncome: number;
  /** For the whole year. */
  businessDeductions: number;
  isItemized: boolean;
  withheld: Amounts;
  /** How the deductions were found, if there is something to tell. */
  notes: string[];
};

const SMALLEST_FEDERAL_TAX = 1000;

/** From the figures of a whole year. */
export const estimateFromThisYear = (figures: YearFigures): QuarterlyEstimate => {
  const { year, wages = 0, otherIncome = 0, isItemized, withheld } = figures;
  const [freelance, business] = [figures.freelanceIncome, figures.businessDeductions].map(
    Math.round,
  );
  const profit = freelance! - business!;
  const taxes = taxesOf({ ...figures, profit });
  const federalTax = taxes.income + taxes.selfEmployment;
  const left = {
    federal: Math.max(federalTax - Math.round(withheld.federal), 0),
    state: Math.max(taxes.state - Math.round(withheld.state), 0),
  };
  const isTooSmall = left.federal < SMALLEST_FEDERAL_TAX;
  const { due, last } = quarterOf({ ...left, federal: isTooSmall ? 0 : left.federal }, true, [
    isTooSmall &&
      `Of less than ${dollars(SMALLEST_FEDERAL_TAX)} in federal taxes a year, nothing is due before you file.`,
    'The four payments of a year are equal.',
  ]);
  const earnings = profit * EARNINGS_SHARE + wages;
  const { wageBase } = tablesOf(year);
  const isOverpaid = withheld.federal > federalTax || withheld.state > taxes.state;
  const percent = findState(figures.state)?.percent ?? 0;
  return {
    federal_quarterly_tax: due.federal,
    state_quarterly_tax: due.state,
    tax_breakdown: [
      step(
        `Your taxable income in ${year}`,
        [
          plus('1099 income', freelance!),
          plus('W-2 income', Math.round(wages)),
          plus('Other income', Math.round(otherIncome)),
          minus('Business deductions', business!),
          minus('Half of the self-employment tax', taxes.halfOfSelfEmployment),
          minus(
            isItemized ? 'Itemized deductions' : 'Standard deduction',
            Math.round(figures.deduction),
          ),
        ],
        ['Taxable income', taxes.taxable],
        [...figures.notes, taxes.taxable === 0 && 'Taxable income is never less than $0.'],
      ),
      {
        ...step(
          `Your taxes for ${year}`,
          [
            plus('Federal income tax', taxes.income),
            plus('Self-employment tax', taxes.selfEmployment),
            plus('State income tax', taxes.state),
            minus('Federal taxes withheld', Math.round(withheld.federal)),
            minus('State taxes withheld', Math.round(withheld.state)),
          ],
          ['Left to pay', left.federal + left.state],
          [
            `The income tax follows the federal brackets of ${tableYearOf(year)} for your filing status.`,
            taxes.selfEmployment > 0 &&
              `The self-employment tax is 15.3% of 92.35% of your profit of ${dollars(profit)}.`,
            earnings > wageBase &&
              `Above ${dollars(wageBase)} of wages and earnings it is 2.9% instead.`,
            isOverpaid &&
              'What is withheld beyond the one tax comes back after you file; it lowers no other.',
            percent > 0 && `State taxes* are estimated at ${percent}% of your taxable income.`,
            tableYearOf(year) !== year &&
              `The figures for ${year} are not published yet, so those of ${tableYearOf(year)} are used.`,
            'Left out: tax credits, the deduction for qualified business income, the lower rates for capital gains, the additional Medicare tax, your home office and business miles.',
          ],
        ),
        result_box: boxOf(left, percent > 0),
      },
      last,
    ],
  };
};
