import { type Earnings, earningsOf, profitOf } from './earnings';
import type { TaxCase } from './incomeTax';
import { type Amounts, dollars } from './quarterlySteps';
import { deductionSummary } from './summaries';
import { DEDUCTION_METHOD } from './taxQuestions';
import type { User } from './types';
import { withheldOf } from './yearIncome';

/** A whole year as a tax return tells it. */
export type YearFigures = Earnings &
  Pick<TaxCase, 'deduction' | 'state'> & {
    isItemized: boolean;
    withheld: Amounts;
  };

export const taxCaseOf = (figures: YearFigures): TaxCase => ({
  ...figures,
  profit: profitOf(figures),
});

type Choice = {
  state: string;
  /** The standard deduction or the itemized ones; otherwise what was answered, or what gives more. */
  method?: unknown;
  /** Business deductions for the whole year, in place of the reviewed ones. */
  entered?: number;
};

/** `day` tells how much of the year is over. */
export const yearFiguresOf = (
  user: User,
  year: number,
  day: string,
  choice: Choice,
): YearFigures => {
  const { state, entered, method = user.taxAnswers[year]?.[DEDUCTION_METHOD] } = choice;
  const earnings = earningsOf(user, year, day, entered);
  const summary = deductionSummary(user, year);
  const gifts = summary.charity_cap;
  const standard = summary.standard_deductions + gifts;
  const isItemized = method ? method === 'SCHEDULE_A' : summary.sch_a_deductions > standard;
  const withGifts = `The standard deduction includes ${dollars(gifts)} of gifts.`;
  return {
    ...earnings,
    state,
    isItemized,
    deduction: isItemized ? summary.sch_a_deductions : standard,
    withheld: withheldOf(user, year, state),
    notes: [...earnings.notes, ...(gifts > 0 && !isItemized ? [withGifts] : [])],
  };
};
