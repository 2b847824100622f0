/*
 * Reads answers of unknown type into forms with known fields. Single values go through textOf,
 * amountOf and yesOrNoOf; the readers of quarters, addresses and dependents narrow the answer with
 * fieldsOf first and then read field by field, so null gives a form with blank fields. The form
 * types are derived from these readers and change along with them.
 */
import { FIELD_ID as F } from '@/constants/taxProfileVocabulary';

// Null reads as unanswered. What was stored in another form is kept: an editor saves all that it
// read, and must not save a blank.

export const textOf = (answer: unknown): string =>
  typeof answer === 'string' || typeof answer === 'number' ? String(answer) : '';

/**
 * A lone value becomes a list of one: 'Ohio' gives ['Ohio'], and null gives []. An array is handed
 * back itself, not a copy.
 */
export const choicesOf = (answer: unknown): string[] => {
  if (Array.isArray(answer)) return answer;
  return textOf(answer) === '' ? [] : [textOf(answer)];
};

/** An amount as it was stored; the empty text is unanswered. */
export type Amount = number | string;
export type YesOrNo = boolean | null;
export type Fields = Readonly<Record<string, unknown>>;

/**
 * Keeps 0 apart from unanswered: 0 stays 0, null gives the empty text.
 */
export const amountOf = (answer: unknown): Amount =>
  typeof answer === 'number' || typeof answer === 'string' ? answer : '';

/**
 * False is an answer, so null has to stand for none.
 */
export const yesOrNoOf = (answer: unknown): YesOrNo =>
  typeof answer === 'boolean' ? answer : null;

const NO_FIELDS: Fields = {};

/**
 * Arrays are objects to typeof as well; let through, their indexes would pass for field names.
 */
export const fieldsOf = (answer: unknown): Fields =>
  typeof answer === 'object' && answer !== null && !Array.isArray(answer)
    ? (answer as Fields)
    : NO_FIELDS;

/** By state. */
export const eachOf = <T>(answer: unknown, read: (answer: unknown) => T): Record<string, T> =>
  Object.fromEntries(Object.entries(fieldsOf(answer)).map(([state, one]) => [state, read(one)]));

/**
 * The spread comes first, so that other stored fields survive and the four amounts read here
 * replace the raw ones.
 */
export const quartersOf = (answer: unknown) => {
  const quarters = fieldsOf(answer);
  return {
    ...(quarters as object),
    [F.FIRST_QUARTER_TAX]: amountOf(quarters[F.FIRST_QUARTER_TAX]),
    [F.SECOND_QUARTER_TAX]: amountOf(quarters[F.SECOND_QUARTER_TAX]),
    [F.THIRD_QUARTER_TAX]: amountOf(quarters[F.THIRD_QUARTER_TAX]),
    [F.FOURTH_QUARTER_TAX]: amountOf(quarters[F.FOURTH_QUARTER_TAX]),
  };
};
export type QuarterTaxes = ReturnType<typeof quartersOf>;

/**
 * The state is a list holding one choice, so a plain 'Ohio' is read as ['Ohio'].
 */
export const addressOf = (answer: unknown) => {
  const address = fieldsOf(answer);
  return {
    [F.STREET_NUMBER]: textOf(address[F.STREET_NUMBER]),
    [F.APARTMENT_NUMBER]: textOf(address[F.APARTMENT_NUMBER]),
    [F.CITY]: textOf(address[F.CITY]),
    [F.STATE]: choicesOf(address[F.STATE]),
    [F.ZIP_CODE]: textOf(address[F.ZIP_CODE]),
  };
};
export type Address = ReturnType<typeof addressOf>;

/**
 * Further stored fields are carried along by the spread. A missing birthdate is null, unlike the
 * texts, which are empty.
 */
export const dependentOf = (answer: unknown) => {
  const dependent = fieldsOf(answer);
  return {
    ...(dependent as object),
    [F.DEP_FIRST_NAME]: textOf(dependent[F.DEP_FIRST_NAME]),
    [F.DEP_LAST_NAME]: textOf(dependent[F.DEP_LAST_NAME]),
    [F.DEP_SSN]: textOf(dependent[F.DEP_SSN]),
    [F.DEP_RELATION]: textOf(dependent[F.DEP_RELATION]),
    [F.DEP_BIRTHDATE]: textOf(dependent[F.DEP_BIRTHDATE]) || null,
  };
};
export type Dependent = ReturnType<typeof dependentOf>;
