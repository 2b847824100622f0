import { format } from 'date-fns';
import { filingDatesOf } from '../../domain/filing';
import { dollars } from '../../domain/quarterlySteps';
import { nameOfState } from '../../domain/states';
import { DEDUCTION_METHOD } from '../../domain/taxQuestions';
import type { User } from '../../domain/types';
import { balancesOf, openBalancesOf } from './taxReturn';

const on = (time: number | undefined) => (time ? ` on ${format(time, 'MMM d, yyyy')}` : '');

const listOf = (names: string[]) => new Intl.ListFormat('en-US').format(names);

/** "Federal and Oregon returns filed on Apr 12, 2027. Refund: $356. Due: $120." */
const describeReturns = (user: User, year: number) => {
  const { federal_returns, state_returns } = balancesOf(user, year);
  const states = Object.entries(state_returns ?? {});
  const names = ['Federal', ...states.map(([letters]) => nameOfState(letters))];
  const balances = [federal_returns, ...states.map(([, one]) => one)].map(Number);
  const total = (sign: number) => balances.reduce((sum, one) => sum + Math.max(0, one * sign), 0);
  const amounts = [
    total(1) > 0 && `Refund: ${dollars(total(1))}.`,
    total(-1) > 0 && `Due: ${dollars(total(-1))}.`,
  ];
  return [
    `${listOf(names)} return${names.length > 1 ? 's' : ''} filed${on(filingDatesOf(user, year).filed)}.`,
    ...amounts.filter(Boolean),
  ].join(' ');
};

const namesOfSteps = (user: User, year: number): Record<number, string> => ({
  1: 'Deductions found',
  2: 'Tax profile completed',
  3: 'Tax profile reviewed',
  4:
    user.taxAnswers[year]?.[DEDUCTION_METHOD] === 'SCHEDULE_A'
      ? 'Itemized deductions chosen'
      : 'Standard deduction chosen',
  5: 'Documents uploaded',
  6: `${year} return prepared by your CPA team`,
  7: `Return signed${on(filingDatesOf(user, year).signed)}`,
  8: describeReturns(user, year),
});

const hasBalance = (user: User, year: number) => {
  const { isAnythingDue, isAnythingRefunded } = openBalancesOf(user, year);
  return isAnythingDue || isAnythingRefunded;
};

/** What is finished of a filing, by the numbers of its steps and their parts. */
export const namesOfFinished = (user: User, year: number) => ({
  steps: namesOfSteps(user, year),
  parts: {
    1: 'Accounts linked',
    7: 'Tax return reviewed',
    9: `Returns filed${on(filingDatesOf(user, year).filed)}`,
    11: hasBalance(user, year) ? 'Payment details added' : 'Nothing left to pay',
  },
});
