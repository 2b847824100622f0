import type { TaxReturnSummaryData } from '../../../src/contract/records/taxFiling';
import { federalTaxesOf, taxesOf } from '../../domain/incomeTax';
import { findState } from '../../domain/states';
import { HOME_ADDRESS } from '../../domain/taxQuestions';
import { sum } from '../../domain/transactions';
import type { User } from '../../domain/types';
import { taxCaseOf, yearFiguresOf } from '../../domain/yearFigures';
import { amountOf, fieldsOf, paidQuartersOf, statesOf } from '../../domain/yearIncome';
import { detailsOf, type ReturnDetails } from './returnDetails';

export type WrittenReturn = {
  summary: TaxReturnSummaryData;
  details: Record<string, ReturnDetails>;
};

/** Where somebody earns, as in the estimates: there they pay ahead. Otherwise where they live. */
const stateOf = (user: User, year: number): string => {
  const { state } = fieldsOf(user.taxAnswers[year]?.[HOME_ADDRESS]);
  const [name] = [statesOf(user, year), state ?? []].flat(2);
  return String(name ?? '');
};

const settled = (tax: number, paid: number) => ({
  income_tax_withheld: paid,
  ...(tax > paid ? { tax_due_amount: tax - paid } : { tax_refund_amount: paid - tax }),
});

/** The return as the accountants write it, from the year's transactions and answers. */
export const writeReturn = (user: User, year: number): WrittenReturn => {
  const state = stateOf(user, year);
  const figures = yearFiguresOf(user, year, `${year + 1}-01-01`, { state });
  const { withheld, isItemized } = figures;
  const taxes = taxesOf(taxCaseOf(figures));
  const quarters = paidQuartersOf(user, year, state);
  const paid = {
    federal: sum(quarters.federal, amountOf),
    state: sum(quarters.state, amountOf),
  };
  const common = {
    agi: taxes.adjustedIncome,
    [isItemized ? 'itemized_deduction' : 'standard_deduction']: Math.round(figures.deduction),
  };
  const { income } = federalTaxesOf(taxes);
  const selfEmployment = taxes.selfEmployment + taxes.additionalMedicare;
  const ofState = findState(state);
  const summary = {
    federal: {
      ...common,
      taxable_income: taxes.taxable,
      self_employment_tax: selfEmployment,
      income_tax: income,
      // No row of its own tells what the credit for children pays beyond the income tax.
      ...settled(
        income + selfEmployment,
        Math.round(withheld.federal + paid.federal) + taxes.childRefund,
      ),
    },
    // Some states take no income tax, and want no return.
    ...(ofState &&
      ofState.percent > 0 && {
        [ofState.letters]: {
          ...common,
          taxable_income: taxes.taxableByState,
          income_tax: taxes.state,
          ...settled(taxes.state, Math.round(withheld.state + paid.state)),
        },
      }),
  };
  return { summary, details: detailsOf({ figures, taxes, states: statesOf(user, year), paid }) };
};
