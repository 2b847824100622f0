import { hasSpouseWages, LEFT_OUT, SPOUSE_WAGES } from '../../domain/assumptions';
import { creditNotes } from '../../domain/creditNotes';
import type { taxesOf } from '../../domain/incomeTax';
import { type Amounts, dollars } from '../../domain/quarterlySteps';
import { findState } from '../../domain/states';
import { taxCaseOf, type YearFigures } from '../../domain/yearFigures';

/** What stands in a return beside the rows of its summary. */
export type ReturnDetails = { amounts: Record<string, number>; assumptions: string[] };

type Given = {
  figures: YearFigures;
  taxes: ReturnType<typeof taxesOf>;
  /** All that the person earns in. */
  states: string[];
  /** In the quarters of the year. */
  paid: Amounts;
};

const placeNotes = (state: string, [, ...others]: string[]) =>
  others.length > 0
    ? [`All income counts as earned in ${state}, and none in ${others.join(' or ')}.`]
    : [];

const paymentNotes = (paid: number) =>
  paid > 0 ? [`What is withheld includes ${dollars(paid)} that you paid in quarters.`] : [];

const federalNotes = ({ figures, taxes, states, paid }: Given) => [
  ...placeNotes(figures.state, states),
  ...figures.notes,
  hasSpouseWages(figures) && SPOUSE_WAGES,
  taxes.additionalMedicare > 0 &&
    `The self-employment tax includes ${dollars(taxes.additionalMedicare)} of additional Medicare tax.`,
  ...creditNotes(taxCaseOf(figures), taxes),
  ...paymentNotes(paid.federal),
  taxes.childRefund > 0 &&
    `What is withheld includes ${dollars(taxes.childRefund)} of the child tax credit, which the income tax was too low for.`,
  LEFT_OUT,
];

/** By the same names as the summary. */
export const detailsOf = (given: Given): Record<string, ReturnDetails> => {
  const { figures, taxes, states, paid } = given;
  const state = findState(figures.state);
  const { businessIncome, childCredit, income } = taxes;
  return {
    federal: {
      amounts: {
        business_income_deduction: businessIncome,
        ...(childCredit > 0 && { tax_before_credits: income, dependents_credit: childCredit }),
      },
      assumptions: federalNotes(given).filter((note) => note !== false),
    },
    ...(state && {
      [state.letters]: {
        amounts: {},
        assumptions: [
          ...placeNotes(figures.state, states),
          `State taxes are estimated at ${state.percent}% of the taxable income. The state’s own brackets, deductions and credits are left out.`,
          ...paymentNotes(paid.state),
        ],
      },
    }),
  };
};
