import type {
  TaxFilingStatusData,
  TaxReturnSummaryData,
} from '../../../src/contract/records/taxFiling';
import { filingPlaceOf } from '../../domain/filing';
import { filingStatusOf, toFilingStatus } from '../../domain/filingStatus';
import { taxesOf } from '../../domain/incomeTax';
import { findState } from '../../domain/states';
import { deductionSummary } from '../../domain/summaries';
import { DEDUCTION_METHOD, EARNING_STATES, HOME_ADDRESS } from '../../domain/taxQuestions';
import { counts, sum, transactionsOfYear } from '../../domain/transactions';
import type { User } from '../../domain/types';
import { userState } from '../../domain/userState';

const REVIEW = 7;

/** Payments of the year's quarters are whole hundreds. */
const QUARTERLY_STEP = 400;

const { ceil, floor, abs } = Math;

const returnsOf = userState((): { taxReturns: Record<string, TaxReturnSummaryData> } => ({
  taxReturns: {},
}));

const stateOf = (user: User, year: number): string => {
  const answers = user.taxAnswers[year] ?? {};
  const { state } = (answers[HOME_ADDRESS] ?? {}) as { state?: unknown };
  const [name] = [state ?? [], answers[EARNING_STATES] ?? []].flat(2);
  return String(name ?? '');
};

const settled = (tax: number, paid: number) => ({
  income_tax_withheld: paid,
  ...(tax > paid ? { tax_due_amount: tax - paid } : { tax_refund_amount: paid - tax }),
});

/** The return as the accountants write it, from the year's transactions and answers. */
const writeReturn = (user: User, year: number): TaxReturnSummaryData => {
  const income = sum(
    transactionsOfYear(user, year)
      .filter(counts)
      .filter(({ classification_status }) => classification_status === 'IN'),
    ({ current_amount }) => abs(current_amount),
  );
  const deductions = deductionSummary(user, year);
  const isItemized = user.taxAnswers[year]?.[DEDUCTION_METHOD] === 'SCHEDULE_A';
  const deduction = isItemized
    ? deductions.sch_a_deductions
    : deductions.standard_deductions + deductions.charity_cap;
  const profit = income - deductions.business_deductions;
  const state = stateOf(user, year);
  const taxes = taxesOf({
    year,
    status: toFilingStatus(filingStatusOf(user, year)),
    profit,
    deduction,
    state,
  });
  const common = {
    agi: Math.round(profit) - taxes.halfOfSelfEmployment,
    [isItemized ? 'itemized_deduction' : 'standard_deduction']: deduction,
    taxable_income: taxes.taxable,
  };
  const federal = taxes.income + taxes.selfEmployment;
  const ofState = findState(state);
  return {
    federal: {
      ...common,
      self_employment_tax: taxes.selfEmployment,
      income_tax: taxes.income,
      ...settled(federal, ceil(federal / QUARTERLY_STEP) * QUARTERLY_STEP),
    },
    ...(ofState && {
      [ofState.letters]: {
        ...common,
        income_tax: taxes.state,
        ...settled(taxes.state, floor(taxes.state / QUARTERLY_STEP) * QUARTERLY_STEP),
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
