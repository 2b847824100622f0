/*
 * Runs modifyParamValue over a table of inputs and compares the result twice, once for its entries
 * and once for the order of its keys.
 */
import { modifyParamValue } from './params';

const key45 = 'k'.repeat(45);
const text = (length: number) => 'v'.repeat(length);
const absent = 'value is null or undefined. Please correct this';

// The list in the last case becomes 105 characters of JSON, so a cut at 100 leaves its two opening
// signs and 98 letters.
test.each([
  ['texts up to the limit', { a: text(100), b: 0 }, { a: text(100), b: 0 }],
  ['absent values', { a: null, b: undefined }, { a: absent, b: absent }],
  ['flags', { yes: true, no: false }, { yes: 'true', no: 'false' }],
  ['no record', 'text', {}],
  [
    'a long key',
    { [key45]: 7 },
    { WARNINGlongKey1: `Shorten the key ${key45}`, [key45.slice(0, 40)]: 7 },
  ],
  [
    'long values, counted apart from keys',
    { a: text(101), b: [text(101)] },
    {
      WARNINGlongValue1: 'Shorten the value for key: a',
      a: text(100),
      WARNINGlongValue2: 'Shorten the value for key: b. Change the "value\'s" type to string',
      b: `["${text(98)}`,
    },
  ],
])('%s', (_, given, expected) => {
  const result = modifyParamValue(given);
  expect(result).toEqual(expected);
  expect(Object.keys(result)).toEqual(Object.keys(expected));
});
