import { type BusinessCosts, businessCostsOf, carryOn } from './businessCosts';
import { filingStatusOf, toFilingStatus } from './filingStatus';
import type { TaxCase } from './incomeTax';
import { type Amounts, dollars } from './quarterlySteps';
import { deductionSummary } from './summaries';
import { DEDUCTION_METHOD } from './taxQuestions';
import type { User } from './types';
import { incomeOf, withheldOf } from './yearIncome';

/** A whole year as a tax return tells it. */
export type YearFigures = Omit<TaxCase, 'profit'> & {
  freelanceIncome: number;
  business: BusinessCosts;
  isItemized: boolean;
  withheld: Amounts;
  /** What was assumed, if there is something to tell. */
  notes: string[];
};

export const taxCaseOf = ({ freelanceIncome, business, ...figures }: YearFigures): TaxCase => {
  const { deductions, homeOffice, miles } = business;
  const costs = [deductions, homeOffice, miles].map(Math.round);
  return {
    ...figures,
    profit: costs.reduce((left, cost) => left - cost, Math.round(freelanceIncome)),
  };
};

/** People know what they expect of a year; once it is over, more may have come in. */
const freelanceIncomeOf = (
  { freelanceAnswer: answer, freelanceDeposits: deposits }: ReturnType<typeof incomeOf>,
  { begun, toYear }: ReturnType<typeof carryOn>,
): [number, ...string[]] => {
  const isOver = begun === 12;
  if (answer > 0 && (!isOver || deposits <= answer)) return [answer];
  if (answer > 0)
    return [
      deposits,
      `Your deposits come to ${dollars(deposits)} of 1099 income, more than the ${dollars(answer)} of your tax profile, so they count.`,
    ];
  const income = toYear(deposits);
  if (isOver || deposits === 0) return [income];
  return [
    income,
    `Your 1099 income of ${dollars(deposits)} so far counts as that of ${begun} months, and so comes to ${dollars(income)} a year.`,
  ];
};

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
  const income = incomeOf(user, year);
  const [freelanceIncome, ...incomeNotes] = freelanceIncomeOf(income, carryOn(year, day));
  const business = businessCostsOf(user, year, day, entered);

  const summary = deductionSummary(user, year);
  const gifts = summary.charity_cap;
  const standard = summary.standard_deductions + gifts;
  const isItemized = method ? method === 'SCHEDULE_A' : summary.sch_a_deductions > standard;
  return {
    year,
    state,
    status: toFilingStatus(filingStatusOf(user, year)),
    freelanceIncome,
    business,
    wages: income.wages,
    otherIncome: income.otherIncome,
    isItemized,
    deduction: isItemized ? summary.sch_a_deductions : standard,
    withheld: withheldOf(user, year, state),
    notes: [
      ...incomeNotes,
      ...(income.otherDeposits > 0
        ? [
            `Other income includes ${dollars(income.otherDeposits)} of interest, dividends or rent among your deposits.`,
          ]
        : []),
      ...business.notes,
      ...(gifts > 0 && !isItemized
        ? [`The standard deduction includes ${dollars(gifts)} of gifts.`]
        : []),
    ],
  };
};
