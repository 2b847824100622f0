/*
 * Checks each amount in all five money styles at once, then typed text, labels in thousands and a
 * date. Seen side by side, the rows show how rounding, the sign and dropped zero cents work
 * together.
 */
import * as money from './money';

// 99.999 rounds up to 100.00, whose zero cents the last two styles drop. -0.001 rounds to nothing
// and must lose its minus.
test.each([
  // amount, two decimals, none, none without sign, two or none without sign, two or none
  [1234.5, '$1,234.50', '$1,235', '1,235', '1,234.50', '$1,234.50'],
  [1234, '$1,234.00', '$1,234', '1,234', '1,234', '$1,234'],
  [0, '$0.00', '$0', '0', '0', '$0'],
  [-1234.5, '-$1,234.50', '-$1,235', '-1,235', '-1,234.50', '-$1,234.50'],
  [0.005, '$0.01', '$0', '0', '0.01', '$0.01'],
  [99.999, '$100.00', '$100', '100', '100', '$100'],
  [-0.001, '$0.00', '$0', '0', '0', '$0'],
])('%d in the five money styles', (amount, ...expected) => {
  expect([
    money.CurrencyNumberFormat(amount),
    money.CurrencyNumberFormatNoDec(amount),
    money.CurrencyNumberFormatNoDecNoSym(amount),
    money.CurrencyNumberFormatNoSym(amount),
    money.CurrencyNumberFormatWithOrWithoutDec(amount),
  ]).toEqual(expected);
});

// Without a leading number the parser gives NaN, but the field falls back to 0.
test.each([
  ['', 0, ''],
  ['12.50', 12.5, 12.5],
  ['7kg', 7, 7],
  ['abc', Number.NaN, 0],
  ['-', Number.NaN, 0],
])('typed %j reads as %d, and as %j in a number field', (typed, parsed, processed) => {
  expect(money.parseAmountTextToFloat(typed)).toBe(parsed);
  expect(money.numberInputProcessor(typed)).toBe(processed);
});

test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1K'],
  [2500, '2500'],
  [-3000, '-3K'],
  [1000000, '1000K'],
])('%d is labelled %s', (amount, label) => {
  expect(money.roundOfToThousand(amount)).toBe(label);
});

test('a date is shown with its English month', () => {
  // Noon in UTC is still the 5th locally for offsets from -12 to just below +12 hours.
  expect(money.getFormattedDate(Date.UTC(2024, 2, 5, 12))).toBe('05 Mar 2024');
});
