/*
 * Pins down how readTypedAmount and readGivenAmount turn text or a number into a pair of shown
 * text and amount. The first also gets the text shown before and optional bounds, and answers
 * undefined to refuse a change. The typing helper feeds each accepted text into the next key, so a
 * row of the tables is a chain, not a set of separate cases.
 */
import { readGivenAmount, readTypedAmount } from './amountText';

/** Types key by key, as a person does, and tells after each key what is seen and reported. */
const typing = (keys: string, bounds = {}, start = '') => {
  let shown = start;
  return [...keys].map((key) => {
    // The sign < stands for the backspace key.
    const typed = key === '<' ? shown.slice(0, -1) : shown + key;
    const entry = readTypedAmount(typed, shown, bounds);
    // A refused key leaves the text as it was, so "1..2" still ends as 1.2.
    shown = entry?.text ?? shown;
    return entry ? [entry.text, entry.amount] : 'refused';
  });
};

// A point typed after "1" reports no amount, as the number is still 1, while the same "1." reached
// by deleting the 5 of "1.5" reports 1. Commas are set anew each time: a 5 typed after "1,234"
// gives "12,345".
test.each([
  [
    '1.05',
    [
      ['1', 1],
      ['1.', undefined],
      ['1.0', 1],
      ['1.05', 1.05],
    ],
  ],
  [
    '20.05',
    [
      ['2', 2],
      ['20', 20],
      ['20.', undefined],
      ['20.0', 20],
      ['20.05', 20.05],
    ],
  ],
  [
    '9.00',
    [
      ['9', 9],
      ['9.', undefined],
      ['9.0', 9],
      ['9.00', 9],
    ],
  ],
  ['1.234', [['1', 1], ['1.', undefined], ['1.2', 1.2], ['1.23', 1.23], 'refused']],
  [
    '12345',
    [
      ['1', 1],
      ['12', 12],
      ['123', 123],
      ['1,234', 1234],
      ['12,345', 12345],
    ],
  ],
  [
    '1.5<<<',
    [
      ['1', 1],
      ['1.', undefined],
      ['1.5', 1.5],
      ['1.', 1],
      ['1', 1],
      ['', 0],
    ],
  ],
  ['1..2', [['1', 1], ['1.', undefined], 'refused', ['1.2', 1.2]]],
  [
    '-0.5',
    [
      ['-', undefined],
      ['-0', 0],
      ['-0.', undefined],
      ['-0.5', -0.5],
    ],
  ],
  [
    '.5',
    [
      ['0.', 0],
      ['0.5', 0.5],
    ],
  ],
  [
    '-.5',
    [
      ['-', undefined],
      ['-0.', 0],
      ['-0.5', -0.5],
    ],
  ],
  [
    '007',
    [
      ['0', 0],
      ['0', 0],
      ['7', 7],
    ],
  ],
  ['1e5x', [['1', 1], 'refused', ['15', 15], 'refused']],
])('typing %s shows and reports the same amount all the way', (keys, expected) => {
  expect(typing(keys)).toEqual(expected);
});

// Bounds are applied while typing: with a maximum of 40 the 0 that would make 50 is refused.
// Emptied text counts as 0, so the last digit can be deleted with a minimum of 0 but not of 1.
test.each([
  ['-5', { minValue: 0 }, '', ['refused', ['5', 5]]],
  ['50', { maxValue: 40 }, '', [['5', 5], 'refused']],
  ['<', { minValue: 1 }, '5', ['refused']],
  ['<', { minValue: 0 }, '5', [['', 0]]],
])('typing %s within %j after "%s"', (keys, bounds, start, expected) => {
  expect(typing(keys, bounds, start)).toEqual(expected);
});

test('a pasted amount loses only its dollar sign, commas and blanks', () => {
  expect(readTypedAmount(' $ 1,234,567.80 ', '')).toEqual({
    text: '1,234,567.80',
    amount: 1234567.8,
  });
  // Text with any other letter is refused whole, not stripped down to its digits.
  expect(readTypedAmount('12x', '3')).toBeUndefined();
});

// Zero and undefined both give an empty text with the amount 0, and further decimals are cut to
// two. NaN gives no entry at all.
test.each([
  [10000, { text: '10,000', amount: 10000 }],
  [33.333333, { text: '33.33', amount: 33.33 }],
  [0, { text: '', amount: 0 }],
  [undefined, { text: '', amount: 0 }],
  [Number.NaN, undefined],
])('the amount %s set from outside', (given, expected) => {
  expect(readGivenAmount(given)).toEqual(expected);
});
