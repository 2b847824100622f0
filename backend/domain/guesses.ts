import { isBlank } from '../../src/constants/helpers/answers';
import {
  FEDERAL_PAID,
  FEDERAL_PAYMENTS,
  FREELANCE_INCOME,
  MILES,
  STATE_PAID,
  STATE_PAYMENTS,
  W2_INCOME,
} from './taxQuestions';
import { staticTaxData } from './taxYear';
import { toDay } from './transactions';
import type { User } from './types';
import { userState } from './userState';

/** Income for the whole year and miles until today: as long as the year runs, nobody knows them. */
const GUESSES = [FREELANCE_INCOME, MILES, W2_INCOME];
/** What was paid until today. */
const PAYMENTS = [FEDERAL_PAID, FEDERAL_PAYMENTS, STATE_PAID, STATE_PAYMENTS];

const daysOf = userState((): { toldDays: Record<string, Record<string, string>> } => ({
  toldDays: {},
}));

/** Also who confirms an answer as it is tells it anew. */
export const noteTold = (user: User, [year, id]: [number, number], now: number) => {
  if (![...GUESSES, ...PAYMENTS].includes(id)) return;
  const { toldDays } = daysOf(user);
  toldDays[year] = { ...toldDays[year], [id]: toDay(now) };
};

/** The day on which a guess was told, or nothing if that was not noted. */
export const toldDayOf = (user: User, year: number, id: number): string | undefined =>
  daysOf(user).toldDays[year]?.[id];

/** Until when an answer may change with the year. */
const endsOf = (year: number, id: number): string[] => {
  const deadlines = staticTaxData(year).qtc_data.quarters_data.map((one) => one.payment_deadline);
  if (PAYMENTS.includes(id)) return deadlines;
  // The last deadline lies in January, when the whole year is known.
  return GUESSES.includes(id) ? [...deadlines.slice(0, -1), `${year}-12-31`] : [];
};

/** Whether a quarterly deadline, or the year itself, has ended since a guess was told. */
export const isOutdatedGuess = (user: User, [year, id]: [number, number], now: number) => {
  if (isBlank(user.taxAnswers[year]?.[id])) return false;
  const told = toldDayOf(user, year, id) ?? `${year}-01-01`;
  return endsOf(year, id).some((day) => told <= day && day < toDay(now));
};
