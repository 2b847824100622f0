import { FREELANCE_INCOME, MILES, W2_INCOME } from './taxQuestions';
import { staticTaxData } from './taxYear';
import { toDay } from './transactions';
import type { User } from './types';
import { userState } from './userState';

/** Income for the whole year and miles until today: as long as the year runs, nobody knows them. */
const GUESSES = [FREELANCE_INCOME, MILES, W2_INCOME];

const daysOf = userState((): { toldDays: Record<string, Record<string, string>> } => ({
  toldDays: {},
}));

/** Also who confirms an answer as it is tells it anew. */
export const noteTold = (user: User, [year, id]: [number, number], now: number) => {
  if (!GUESSES.includes(id)) return;
  const { toldDays } = daysOf(user);
  toldDays[year] = { ...toldDays[year], [id]: toDay(now) };
};

/** The day on which a guess was told, or nothing if that was not noted. */
export const toldDayOf = (user: User, year: number, id: number): string | undefined =>
  daysOf(user).toldDays[year]?.[id];

/** Whether a quarterly deadline, or the year itself, has ended since a guess was told. */
export const isOutdatedGuess = (user: User, [year, id]: [number, number], now: number) => {
  if (!GUESSES.includes(id)) return false;
  const end = `${year}-12-31`;
  const told = toldDayOf(user, year, id) ?? `${year}-01-01`;
  const deadlines = staticTaxData(year).qtc_data.quarters_data.map((quarter) =>
    // The last one lies in January, when the whole year is known.
    quarter.payment_deadline < end ? quarter.payment_deadline : end,
  );
  return deadlines.some((day) => told <= day && day < toDay(now));
};
