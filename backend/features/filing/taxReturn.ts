import type {
  TaxFilingStatusData,
  TaxReturnSummaryData,
} from '../../../src/contract/records/taxFiling';
import { filingPlaceOf } from '../../domain/filing';
import { federalTaxesOf, taxesOf } from '../../domain/incomeTax';
import { findState } from '../../domain/states';
import { HOME_ADDRESS } from '../../domain/taxQuestions';
import type { User } from '../../domain/types';
import { userState } from '../../domain/userState';
import { taxCaseOf, yearFiguresOf } from '../../domain/yearFigures';
import { fieldsOf, paidQuartersOf, statesOf } from '../../domain/yearIncome';

const REVIEW = 7;

const returnsOf = userState((): { taxReturns: Record<string, TaxReturnSummaryData> } => ({
  taxReturns: {},
}));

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
const writeReturn = (user: User, year: number): TaxReturnSummaryData => {
  const state = stateOf(user, year);
  const figures = yearFiguresOf(user, year, `${year + 1}-01-01`, { state });
  const { withheld, isItemized } = figures;
  const taxes = taxesOf(taxCaseOf(figures));
  const quarters = paidQuartersOf(user, year, state);
  const common = {
    agi: taxes.adjustedIncome,
    [isItemized ? 'itemized_deduction' : 'standard_deduction']: Math.round(figures.deduction),
  };
  const { income } = federalTaxesOf(taxes);
  const selfEmployment = taxes.selfEmployment + taxes.additionalMedicare;
  // The summary has no row for what the credit for children pays beyond the income tax.
  const paid = Math.round(withheld.federal + (quarters.federal ?? 0)) + taxes.childRefund;
  const ofState = findState(state);
  return {
    federal: {
      ...common,
      taxable_income: taxes.taxable,
      self_employment_tax: selfEmployment,
      income_tax: income,
      ...settled(income + selfEmployment, paid),
    },
    // Some states take no income tax, and want no return.
    ...(ofState &&
      ofState.percent > 0 && {
        [ofState.letters]: {
          ...common,
          taxable_income: taxes.taxableByState,
          income_tax: taxes.state,
          ...settled(taxes.state, Math.round(withheld.state + (quarters.state ?? 0))),
        },
      }),
  };
};

/** Once written it stays, whatever is changed in the app afterwards; empty until then. */
export const taxReturnOf = (user: User, year: number): TaxReturnSummaryData => {
  const place = filingPlaceOf(user, year);
  const isWritten = place === null || (place !== undefined && place[0] >= REVIEW);
  if (!isWritten) return {};
  const { taxReturns } = returnsOf(user);
  taxReturns[year] ??= writeReturn(user, year);
  return taxReturns[year];
};

const balance = ({ tax_due_amount, tax_refund_amount }: TaxReturnSummaryData[string] = {}) =>
  (tax_refund_amount ?? 0) - (tax_due_amount ?? 0);

/** What comes back, or with a minus what is due. */
export const balancesOf = (
  user: User,
  year: number,
): TaxFilingStatusData['file_tax_return_data'] => {
  const { federal, ...states } = taxReturnOf(user, year);
  if (!federal) return { federal_returns: null, state_returns: null };
  return {
    federal_returns: balance(federal),
    state_returns: Object.fromEntries(
      Object.entries(states).map(([letters, one]) => [letters, balance(one)]),
    ),
  };
};

export const isAnythingDue = (user: User, year: number) => {
  const { federal_returns, state_returns } = balancesOf(user, year);
  return [federal_returns, ...Object.values(state_returns ?? {})].some((one) => Number(one) < 0);
};
