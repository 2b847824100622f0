/*
 * Flattens the parameters of an event into texts and numbers. The entries are walked once in their
 * own order: the name is cut first, then an absent value gets a fixed text, a number passes
 * unchanged, and the rest goes through textOf where needed and is cut too.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';

const LONGEST_KEY = 40;
const LONGEST_VALUE = 100;
const ABSENT_VALUE = 'value is null or undefined. Please correct this';

const textOf = (value: unknown): string => {
  if (value === false) return 'false';
  return getNonSensitiveErrStringForLogging(value) ?? 'undefined error';
};

/**
 * Cuts names and values to what the services take. What was cut is named in the event itself, in
 * front of the entry concerned.
 */
export const modifyParamValue = (params: unknown): Record<string, string | number> => {
  const result: Record<string, string | number> = {};
  // A list counts as no record here, so it gives an empty result just as plain text does.
  if (typeof params !== 'object' || params === null || Array.isArray(params)) return result;
  let longKeys = 0;
  let longValues = 0;
  for (const [key, value] of Object.entries(params)) {
    const sentKey = key.slice(0, LONGEST_KEY);
    if (key.length > LONGEST_KEY) {
      longKeys += 1;
      // Written before the entry itself, because an object keeps its text keys in the order of
      // insertion.
      result[`WARNINGlongKey${longKeys}`] = `Shorten the key ${key}`;
    }
    if (value === null || value === undefined) {
      result[sentKey] = ABSENT_VALUE;
    } else if (typeof value === 'number') {
      result[sentKey] = value;
    } else {
      const isText = typeof value === 'string';
      const text = isText ? value : textOf(value);
      if (text.length > LONGEST_VALUE) {
        longValues += 1;
        const advice = isText ? '' : `. Change the "value's" type to string`;
        result[`WARNINGlongValue${longValues}`] = `Shorten the value for key: ${key}${advice}`;
      }
      result[sentKey] = text.slice(0, LONGEST_VALUE);
    }
  }
  return result;
};
