import { hasSpouseWages, LEFT_OUT, SPOUSE_WAGES } from './assumptions';
import { creditNotes } from './creditNotes';
import { businessIncomeRange, EARNINGS_SHARE, federalTaxesOf, taxesOf } from './incomeTax';
import { boxOf, dollars, minus, plus, type QuarterlyEstimate, step } from './quarterlySteps';
import { estimateOf, type Payments } from './quarterPayment';
import { findState } from './states';
import { tablesOf, tableYearOf } from './taxTables';
import { taxCaseOf, type YearFigures } from './yearFigures';

const SMALLEST_FEDERAL_TAX = 1000;

type Taxes = ReturnType<typeof taxesOf>;

const businessIncomeNotes = ({ year, status }: YearFigures, profit: number, taxes: Taxes) => {
  const { start, end } = businessIncomeRange(year, status);
  return [
    taxes.businessIncome > 0 &&
      'The deduction for qualified business income is 20% of your profit less half of the self-employment tax, but at most 20% of what would be taxed without it.',
    profit > 0 &&
      taxes.taxableByState > start &&
      `Above a taxable income of ${dollars(start)}, the deduction for qualified business income shrinks, down to ${dollars(tablesOf(year).leastForBusiness)} at ${dollars(end)}.`,
  ];
};

const incomeStep = (figures: YearFigures, profit: number, taxes: Taxes) => {
  const { business } = figures;
  return step(
    `Your taxable income in ${figures.year}`,
    [
      plus('1099 income', Math.round(figures.freelanceIncome)),
      plus('W-2 income', Math.round(figures.wages ?? 0)),
      plus('Other income', Math.round(figures.otherIncome ?? 0)),
      minus('Business deductions', Math.round(business.deductions)),
      minus('Home office', Math.round(business.homeOffice)),
      minus('Business miles', Math.round(business.miles)),
      minus('Half of the self-employment tax', taxes.halfOfSelfEmployment),
      minus('Student loan interest', taxes.studentLoan),
      minus(
        figures.isItemized ? 'Itemized deductions' : 'Standard deduction',
        Math.round(figures.deduction),
      ),
      minus('Qualified business income deduction', taxes.businessIncome),
    ],
    ['Taxable income', taxes.taxable],
    [
      ...figures.notes,
      (figures.studentLoanInterest ?? 0) > taxes.studentLoan + 1 &&
        'Of student loan interest, at most $2,500 a year counts, and less with a high income.',
      ...businessIncomeNotes(figures, profit, taxes),
      taxes.taxable === 0 && 'Taxable income is never less than $0.',
    ],
  );
};

const selfEmploymentNotes = (figures: YearFigures, profit: number, { selfEmployment }: Taxes) => {
  if (selfEmployment === 0) return [];
  const isOfSpouse = hasSpouseWages(figures);
  const { wageBase } = tablesOf(figures.year);
  return [
    `The self-employment tax is 15.3% of 92.35% of your profit of ${dollars(profit)}.`,
    isOfSpouse && SPOUSE_WAGES,
    profit * EARNINGS_SHARE + (isOfSpouse ? 0 : (figures.wages ?? 0)) > wageBase &&
      `Above ${dollars(wageBase)} of wages and earnings it is 2.9% instead.`,
  ];
};

/** From the figures of a whole year. */
export const estimateFromThisYear = (
  figures: YearFigures,
  payments?: Payments,
): QuarterlyEstimate => {
  const { year, withheld } = figures;
  const one = taxCaseOf(figures);
  const taxes = taxesOf(one);
  const { income, selfEmployment } = federalTaxesOf(taxes);
  const federalTax = income + selfEmployment;
  const left = {
    federal: Math.max(federalTax - Math.round(withheld.federal), 0),
    state: Math.max(taxes.state - Math.round(withheld.state), 0),
  };
  const isTooSmall = left.federal < SMALLEST_FEDERAL_TAX;
  const isOverpaid = withheld.federal > federalTax || withheld.state > taxes.state;
  const percent = findState(figures.state)?.percent ?? 0;
  return estimateOf(
    [
      incomeStep(figures, one.profit, taxes),
      {
        ...step(
          `Your taxes for ${year}`,
          [
            plus('Federal income tax', taxes.income),
            plus('Self-employment tax', taxes.selfEmployment),
            plus('Additional Medicare tax', taxes.additionalMedicare),
            plus('State income tax', taxes.state),
            minus('Credits for dependents', taxes.childCredit + taxes.childRefund),
            minus('Federal taxes withheld', Math.round(withheld.federal)),
            minus('State taxes withheld', Math.round(withheld.state)),
          ],
          ['To pay in quarters', left.federal + left.state],
          [
            `The income tax follows the federal brackets of ${tableYearOf(year)} for your filing status.`,
            ...selfEmploymentNotes(figures, one.profit, taxes),
            ...creditNotes(one, taxes),
            isOverpaid &&
              'What is withheld or credited beyond the one tax comes back after you file; it lowers no other.',
            percent > 0 &&
              `State taxes* are estimated at ${percent}% of your taxable income${taxes.businessIncome > 0 ? ' before the deduction for qualified business income' : ''}.`,
            tableYearOf(year) !== year &&
              `The calculator does not know the figures for ${year} yet, so those of ${tableYearOf(year)} are used.`,
            LEFT_OUT,
          ],
        ),
        result_box: boxOf(left, percent > 0),
      },
    ],
    {
      federal: isTooSmall ? 0 : left.federal,
      state: left.state,
      year,
      isApproximate: true,
      note:
        isTooSmall &&
        `Of less than ${dollars(SMALLEST_FEDERAL_TAX)} in federal taxes a year, nothing is due before you file.`,
    },
    payments,
  );
};
