import { hasOwnReturn } from '../../domain/filing';
import {
  EARNING_STATES,
  FILED_TAXES,
  QUARTERS,
  STATE_PAID,
  STATE_PAYMENTS,
  STATE_WITHHELD,
} from '../../domain/taxQuestions';
import type { User } from '../../domain/types';

export type Answers = Record<string, unknown>;
type ByState = Record<string, unknown>;

const NO_QUARTERS = Object.fromEntries(QUARTERS.map((quarter) => [quarter, '']));

const UNANSWERED: Record<number, unknown> = {
  [STATE_PAYMENTS]: NO_QUARTERS,
  [STATE_WITHHELD]: '',
  [STATE_PAID]: null,
};

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const byState = (answer: unknown): ByState => (isRecord(answer) ? answer : {});

/** The questions that are asked for each state in which somebody earns. */
const perStateAnswers = (answers: Answers): Answers => {
  const states = answers[EARNING_STATES];
  if (!Array.isArray(states)) return {};
  return Object.fromEntries(
    Object.entries(UNANSWERED).map(([id, unanswered]) => {
      const given = byState(answers[id]);
      return [id, Object.fromEntries(states.map((state) => [state, given[state] ?? unanswered]))];
    }),
  );
};

/** All answers of a year, also those that follow from others. */
export const answersOf = (user: User, year: number): Answers => {
  const answers = user.taxAnswers[year] ?? {};
  const filed = hasOwnReturn(user, year) && { [FILED_TAXES]: true };
  return { ...answers, ...perStateAnswers(answers), ...filed };
};

/** What is stored when an answer arrives: a state that is left out may come back. */
export const withAnswer = (answers: Answers, id: string, answer: unknown): Answers => ({
  ...answers,
  [id]: id in UNANSWERED ? { ...byState(answers[id]), ...byState(answer) } : answer,
});

/** What the app has to learn after these questions were answered. */
export const followingFrom = (user: User, year: number, questionIds: readonly string[]) =>
  questionIds.includes(String(EARNING_STATES)) ? perStateAnswers(user.taxAnswers[year] ?? {}) : {};
