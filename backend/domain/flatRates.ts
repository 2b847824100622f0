import { parseISO } from 'date-fns';
import { formatDeadline } from '../../src/constants/helpers/taxDeadlines';
import { toldDayOf } from './guesses';
import { carryOn, type Pace } from './pace';
import { dollars } from './quarterlySteps';
import { MILES, TRAVEL, WORKS_AT_HOME } from './taxQuestions';
import { tablesOf } from './taxTables';
import type { User } from './types';
import { amountOf, fieldsOf, listOf } from './yearIncome';

const AREAS = 24;

/** Dollars for a square foot of office at home, and how many of them count. */
const OFFICE = { rate: 5, largest: 300 };

/** Home or car: its flat rate, or nothing where its share of the real costs is more. */
export type FlatRate = {
  amount: number;
  /** The real costs that do not count. */
  replaced: number;
  note?: string;
};

const largerOf = (
  rate: { flat: number; real: number },
  { flat, real }: { flat: string; real: string },
): FlatRate => {
  if (rate.flat === 0) return { amount: 0, replaced: 0 };
  return rate.flat > rate.real
    ? { amount: rate.flat, replaced: rate.real, note: flat }
    : { amount: 0, replaced: 0, note: real };
};

const instead = (real: number, costs: string) =>
  real > 0 ? ` in place of ${dollars(real)} of ${costs}` : '';

const NO_LOSS =
  'Your home office counts only up to the profit that you make without it, as it cannot bring a loss.';

/** `profit` is what the business makes without the home office. */
export const homeOfficeRate = (
  user: User,
  year: number,
  { real, profit }: { real: number; profit: number },
): FlatRate => {
  const answers = user.taxAnswers[year] ?? {};
  const answered = answers[WORKS_AT_HOME] === 'Yes' ? fieldsOf(answers[AREAS]).office_area : 0;
  const area = Math.min(amountOf(answered), OFFICE.largest);
  const rate = largerOf(
    { flat: area * OFFICE.rate, real },
    {
      flat: `${area} sq. ft. of your home office count with $${OFFICE.rate} each${instead(real, 'rent, utilities and the like')}.`,
      real: `Your home office counts with its share of rent, utilities and the like, as that is more than $${OFFICE.rate} a square foot.`,
    },
  );
  const excess = (rate.amount || real) - profit;
  if (excess <= 0) return rate;
  return rate.amount > 0
    ? { ...rate, amount: profit, note: NO_LOSS }
    : { amount: 0, replaced: excess, note: NO_LOSS };
};

/** `pace` is that of today, for miles of which nobody knows when they were told. */
export const mileageRate = (
  user: User,
  year: number,
  { real, pace }: { real: number; pace: Pace },
): FlatRate => {
  const answers = user.taxAnswers[year] ?? {};
  const isDriving = listOf(answers[TRAVEL]).includes('Personal vehicle');
  const soFar = isDriving ? amountOf(fieldsOf(answers[MILES]).business_miles) : 0;
  const told = toldDayOf(user, year, MILES);
  const miles = Math.round((told ? carryOn(year, told) : pace).toYear(soFar));
  const until = told ? `by ${formatDeadline(parseISO(told))}` : 'so far';
  const { mile } = tablesOf(year);
  const [begun, whole] = [soFar, miles].map((count) => count.toLocaleString('en-US'));
  return largerOf(
    { flat: Math.round((miles * mile) / 100), real },
    {
      flat: `Your ${begun} business miles${miles === soFar ? '' : ` ${until} come to ${whole} in the whole year, and`} count with ${mile}¢ each${instead(real, 'gas, repairs and the like')}.`,
      real: `Your car counts with its share of gas, repairs and the like, as that is more than ${mile}¢ a mile.`,
    },
  );
};
