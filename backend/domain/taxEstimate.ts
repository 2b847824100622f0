import { filingStatusOf, toFilingStatus } from './filingStatus';
import { taxesOf } from './incomeTax';
import { HOME_ADDRESS } from './taxQuestions';
import type { User } from './types';

const stateOf = (user: User, year: number): string => {
  const address = user.taxAnswers[year]?.[HOME_ADDRESS] as { state?: unknown } | undefined;
  return String([address?.state ?? []].flat()[0] ?? '');
};

/** What somebody owes who lives on this alone. */
export const estimateTax = (
  user: User,
  year: number,
  { profit, otherDeductions }: { profit: number; otherDeductions: number },
) => {
  const state = stateOf(user, year);
  const taxes = taxesOf({
    year,
    status: toFilingStatus(filingStatusOf(user, year)),
    profit,
    deduction: otherDeductions,
    state,
  });
  return {
    amounts: {
      federal_income_tax: taxes.income,
      se_tax: taxes.selfEmployment,
      state_tax: taxes.state,
      total_tax: taxes.income + taxes.selfEmployment + taxes.state,
    },
    state_tax_case: state ? 'STATE' : 'NO_STATE',
  };
};
