import { isBlank } from '../../src/constants/helpers/answers';
import type { Dependents } from './childCredit';
import { DEPENDENTS } from './taxQuestions';
import type { User } from './types';
import { fieldsOf, listOf } from './yearIncome';

const HAS_DEPENDENTS = 33;
const GROWN_UP = 17;

/** The age at the end of the year; `NaN` without a birthday. */
const ageIn = (year: number, dependent: unknown) =>
  year - Number.parseInt(String(fieldsOf(dependent).dependent_birthdate), 10);

/** Whoever is born after the year does not count yet. */
export const dependentsOf = (user: User, year: number): Dependents => {
  const answers = user.taxAnswers[year] ?? {};
  const listed = answers[HAS_DEPENDENTS] === true ? listOf(answers[DEPENDENTS]) : [];
  const ages = listed.filter((one) => !isBlank(one)).map((one) => ageIn(year, one));
  const children = ages.filter((age) => age >= 0 && age < GROWN_UP).length;
  const unborn = ages.filter((age) => age < 0).length;
  return { children, others: ages.length - children - unborn };
};
