// Each question has its own form of answer, and what was stored long ago may have another.

export const textOf = (answer: unknown): string => (typeof answer === 'string' ? answer : '');

export const listOf = (answer: unknown): string[] => (Array.isArray(answer) ? answer : []);

/** One field of an answer that was given in several. */
export const fieldOf = (answer: unknown, field: string): string =>
  typeof answer === 'object' && answer !== null
    ? textOf((answer as Record<string, unknown>)[field])
    : '';

/** Blank and missing are the same, also where all parts are. No and 0 are answers. */
export const isBlank = (answer: unknown): boolean => {
  if (answer === undefined || answer === null) return true;
  if (typeof answer === 'object') return Object.values(answer).every(isBlank);
  return typeof answer === 'string' && answer.trim() === '';
};

/**
 * Without those of whom nothing was entered: one more form was opened by mistake. A single one stays,
 * as its details are still to come.
 */
export const withoutBlankPeople = (people: unknown): unknown => {
  if (!Array.isArray(people)) return people;
  const entered = people.filter((one) => !isBlank(one));
  return entered.length > 0 ? entered : people.slice(0, 1);
};
