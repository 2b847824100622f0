import type { Data } from './types';

const HIDDEN = '[hidden]';

/** Names of values that tell who somebody is, what they own or what they wrote. */
const PRIVATE =
  /name|merchant|mail|phone|address|street|city|zip|ssn|birth|marital|spouse|token|secret|password|otp|authorization|cookie|account_?num|routing|amount|balance|income|earning|deduct|expense|saving|refund|salary|wage|price|total|tax|text|query|note|comment|answer|body|serialized/i;
/** Names that contain one of those and are needed to understand a report. */
const HARMLESS =
  /^(event|error|screen|route)_?[Nn]ame$|^tax_?[Yy]ear$|^(?!tax_?[Ii]d).*(_id|Id|_status|Status)s?$/;
/** Where the recording of a session can be watched, by those who may. */
const RECORDING = 'session_url';

const PRIVATE_TEXTS: [RegExp, string][] = [
  [/([\w/])\?[\w%.~[\]-]+=[^\s"']*/g, '$1'],
  [/[^\s"'<>@:=/]+@[^\s"'<>@]+\.[a-z]+/gi, HIDDEN],
  [/\bBearer\s+[^\s"']+/gi, HIDDEN],
  [/\b(?=(?:[\w-]*\d){3})[\w-]{32,}(\.[\w-]+)*/g, HIDDEN],
  [/[$€]\s?\d[\d,.]*/g, HIDDEN],
  [/(^|[^\d.])\d[\d,]*\.\d\d(?![\d.])/g, `$1${HIDDEN}`],
  [/\+?\d[\d\s().-]{7,}\d/g, HIDDEN],
];

/** A text without addresses, phone numbers, amounts, keys and what a link was asked for. */
export const hideInText = (text: string): string =>
  PRIVATE_TEXTS.reduce((left, [pattern, instead]) => left.replace(pattern, instead), text);

/** A record written as text is cleaned like a record; a cut-off one cannot be. */
const hideInRecord = (text: string, depth: number): string => {
  try {
    return JSON.stringify(hideIn(JSON.parse(text), depth));
  } catch {
    return HIDDEN;
  }
};

const hideIn = (value: unknown, depth: number): unknown => {
  if (typeof value === 'string')
    return /^\s*[[{]/.test(value) ? hideInRecord(value, depth) : hideInText(value);
  // Whole numbers count something or name a record; sums of money have cents.
  if (typeof value === 'number') return Number.isInteger(value) ? value : HIDDEN;
  if (typeof value !== 'object' || value === null) return value;
  if (depth === 0) return HIDDEN;
  if (Array.isArray(value)) return value.map((item) => hideIn(item, depth - 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, content]) => {
      if (name === RECORDING) return [name, content];
      const isPrivate = PRIVATE.test(name) && !HARMLESS.test(name);
      return [name, isPrivate ? HIDDEN : hideIn(content, depth - 1)];
    }),
  );
};

/** What accompanies a report, without anything that belongs to the person. */
export const withoutPersonalData = (data: Data): Data => hideIn(data, 10) as Data;
