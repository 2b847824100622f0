/*
 * Checks a text box whose type decides how input is cleaned, reported and shown. Form keeps the
 * value as a screen would, so a test sees the whole round: the typed text, the value that is
 * reported, and what the field shows after the new render. The formatters and caretIn are plain
 * functions and are also tested without a box.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import {
  getFormattedAmount,
  getFormattedNumber,
  INPUT_TYPE,
  type InputType,
  TextInputBox,
  type TextInputBoxProps,
} from '.';
import { caretIn, TYPED_BY_HAND } from './keepCaret';

/**
 * Passed to caretIn as its last argument: MASK in the cases with hyphens, AMOUNT in those with
 * commas and points.
 */
const { MASK, AMOUNT } = TYPED_BY_HAND;

/**
 * Stores what the box reports and hands it back as value. The placeholder comes after the spread
 * props, so field() finds the box whatever a test passes.
 */
const Form = ({
  start,
  onReport,
  ...props
}: TextInputBoxProps & {
  start?: string | number;
  onReport?: (value: unknown) => void;
}) => {
  const [value, setValue] = useState<string | number | undefined>(start);
  return (
    <TextInputBox
      {...props}
      placeholder="field"
      value={value}
      onChangeText={(next: string | number) => {
        onReport?.(next);
        setValue(next);
      }}
    />
  );
};
/**
 * Searches anew at each call, so that a test reads the props of the latest render.
 */
const field = () => screen.getByPlaceholderText('field');

// Both group the thousands, but only the amount stops at two decimals. A second point ends the
// number, so "1.2.3" gives 1.2, while a letter empties the whole.
test.each([
  ['1234567.891', '1,234,567.89', '1,234,567.891'],
  ['1,234', '1,234', '1,234'],
  ['0012.5', '12.5', '12.5'],
  ['.', '0.', '0.'],
  ['.5', '0.5', '0.5'],
  ['1.2.3', '1.2', '1.2'],
  ['12.', '12.', '12.'],
  ['-1234.5', '-1,234.5', '-1,234.5'],
  ['abc', '', ''],
  ['12.a', '', ''],
  ['', '', ''],
])('%j is shown as the amount %j and as the number %j', (text, amount, number) => {
  expect(getFormattedAmount(text)).toBe(amount);
  expect(getFormattedNumber(text)).toBe(number);
});

// Reported and shown values may differ. NUMBER reports 1 for "1." and 1.5 for "1.50", yet the
// field must go on showing the typed form, or no decimal could be entered. CURRENCY reports a
// string, which can hold "1234." as it is. SSN and EIN report without adding hyphens, ZIP and
// PHONE_NUMBER with their separators.
test.each<[InputType, string, string | number, string]>([
  ['CURRENCY', '1,234.', '1234.', '1,234.'],
  ['CURRENCY', '1.05', '1.05', '1.05'],
  ['CURRENCY', '1.239', '1.23', '1.23'],
  ['CURRENCY', '', '', ''],
  ['CURRENCY', 'abc', '', ''],
  ['NUMBER', '1,2345', 12345, '12,345'],
  ['NUMBER', '0', 0, '0'],
  ['NUMBER', '', '', ''],
  ['NUMBER', '1.', 1, '1.'],
  ['NUMBER', '1.50', 1.5, '1.50'],
  ['TEXT', 'Ann, 5', 'Ann, 5', 'Ann, 5'],
  ['SSN', '123456789', '123456789', '123-45-6789'],
  ['SSN', '1234', '1234', '123-4'],
  ['SSN', '123-', '123-', '123'],
  ['EIN', '123456789', '123456789', '12-3456789'],
  ['ZIP', '1345-6789', '13456-789', '13456-789'],
  ['ZIP', '123456789', '12345-6789', '12345-6789'],
  ['PHONE_NUMBER', '5551234567', '(555) 123-4567', '(555) 123-4567'],
  ['PHONE_NUMBER', '(555) ', '(555', '(555'],
])(
  'a %s field in which %j is typed reports %j and then shows %j',
  (type, typed, reported, shown) => {
    const onReport = jest.fn();
    render(<Form type={type} start="1" onReport={onReport} />);
    fireEvent.changeText(field(), typed);
    // Comparing the list of all calls also shows that one change is reported exactly once.
    expect(onReport.mock.calls).toEqual([[reported]]);
    expect(field().props.value).toBe(shown);
  },
);

// What surrounds the value is dropped before its length counts: "+1 (202) 555-0143" has eleven
// digits and still fits, as the leading 1 goes.
test.each<[InputType, string, string]>([
  ['CURRENCY', ' $1,234.50 USD', '1,234.50'],
  ['NUMBER', '1,250 sq ft', '1,250'],
  ['SSN', ' 123 - 45 - 6789 ', '123-45-6789'],
  ['EIN', 'EIN: 12-3456789', '12-3456789'],
  ['ZIP', 'OR 97301-1234', '97301-1234'],
  ['PHONE_NUMBER', '+1 (202) 555-0143', '(202) 555-0143'],
])('a %s field takes the pasted %j as %j', (type, pasted, shown) => {
  render(<Form type={type} start="" />);
  fireEvent.changeText(field(), pasted);
  expect(field().props.value).toBe(shown);
  // Otherwise the field itself would cut it before.
  expect(field().props.maxLength).toBeUndefined();
});

// Input that is too long is refused as a whole and the old text stays, because cutting it would
// silently make another number of it. In the row with a maxLength of 11, the shown "1,234,567.8"
// fills it exactly and one more decimal is refused.
test.each<[InputType, string, string, number | undefined]>([
  ['CURRENCY', '12,345,678', '12,345,6789', undefined],
  ['CURRENCY', '12,345,678', '123456789.50', undefined],
  ['CURRENCY', '1,234,567.8', '1,234,567.89', 11],
  ['CURRENCY', '1,234', '05/12/2026', undefined],
  ['NUMBER', '1,234', '12345678901234567890', undefined],
  ['NUMBER', '', '12345678901234567890', undefined],
  ['SSN', '123-45-6789', '1293-45-6789', undefined],
  ['EIN', '12-3456789', '12-34567890', undefined],
  ['ZIP', '97301-1234', '97301-12345', undefined],
  ['PHONE_NUMBER', '(202) 555-0143', '(202) 555-01432', undefined],
])('a %s field with %j refuses %j and cuts nothing off', (type, shown, typed, maxLength) => {
  // The commas are taken out first, so the box has to put them back itself.
  render(<Form type={type} start={shown.replaceAll(',', '')} maxLength={maxLength} />);
  fireEvent.changeText(field(), typed);
  expect(field().props.value).toBe(shown);
});

// A value that comes from the caller is cut where typing would be refused: 123456789 shows as
// 12,345,678. The number 0 must not be taken for an empty field.
test.each<[InputType, string | number | undefined, string]>([
  ['CURRENCY', '123456789', '12,345,678'],
  ['CURRENCY', 1234.5, '1,234.5'],
  ['CURRENCY', '12.345', '12.34'],
  ['CURRENCY', '1,234,567', '1,234,567'],
  ['CURRENCY', undefined, ''],
  ['NUMBER', 0, '0'],
  ['SSN', undefined, ''],
])('a %s field given %j shows %j', (type, value, shown) => {
  render(<Form type={type} start={value} />);
  expect(field().props.value).toBe(shown);
});

test.each<[InputType, string | undefined]>([
  ['CURRENCY', 'decimal-pad'],
  ['NUMBER', 'number-pad'],
  ['TEXT', undefined],
  ['SSN', 'number-pad'],
  ['EIN', 'number-pad'],
  ['ZIP', 'number-pad'],
  ['PHONE_NUMBER', 'number-pad'],
])('a %s field opens the keyboard %j unless told otherwise', (type, keyboardType) => {
  render(<Form type={type} />);
  expect(field().props.keyboardType).toBe(keyboardType);
  screen.rerender(<Form type={type} keyboardType="default" />);
  expect(field().props.keyboardType).toBe('default');
});

test('the border tells focus and error apart, and the error wins', () => {
  const border = () => {
    // The border sits two parents above the field that is found, so another nesting of the box has
    // to be followed here.
    const box = field().parent?.parent;
    return StyleSheet.flatten(box?.props.style).borderColor;
  };
  const onFocus = jest.fn();
  render(<Form onFocus={onFocus} />);
  expect(border()).toBe('#333333');
  fireEvent(field(), 'focus');
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(border()).toBe('#A5A5A5');
  // The field still has the focus at this point, which is what proves that the error wins.
  screen.rerender(<Form isError errorMessage="Too short" />);
  expect(border()).toBe('#FF4B4B');
  expect(screen.getByText('Too short')).toBeTruthy();
  // The message stays in the props without isError, and must then not be shown.
  screen.rerender(<Form errorMessage="Too short" />);
  fireEvent(field(), 'blur');
  expect(border()).toBe('#333333');
  expect(screen.queryByText('Too short')).toBeNull();
});

// Without a limit the number grows to 1.5. With 0 decimals the point is still shown but the 5 is
// refused, and leaving the field turns "1." into "1".
test.each([
  [undefined, ['1', '1.', '1.5'], 1.5, '1.5'],
  [0, ['1', '1.', '1.'], 1, '1'],
])('with %s decimals, a number typed as 1.5 goes through %j', (maxDecimals, seen, number, left) => {
  const onReport = jest.fn();
  render(<Form type="NUMBER" maxDecimals={maxDecimals} onReport={onReport} />);
  // Each key is added to what the field shows at that moment, so a wrong step would carry on into
  // the next.
  const steps = ['1', '.', '5'].map((key) => {
    fireEvent.changeText(field(), field().props.value + key);
    return field().props.value;
  });
  expect(steps).toEqual(seen);
  expect(onReport).toHaveBeenLastCalledWith(number);
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe(left);
});

// "|" is the caret.
test.each([
  ['a digit in the middle', MASK, '1239|-45', '123-945', '123-9|45'],
  ['a digit before the hyphen', MASK, '1234|', '123-4', '123-4|'],
  ['a hyphen taken away', MASK, '123|45', '123-45', '123|-45'],
  ['a digit taken away', MASK, '13|-45-6789', '134-56-789', '13|4-56-789'],
  ['a digit more than there is room for', MASK, '1293|-45-6789', '129-34-5678', '129-3|4-5678'],
  ['thousands', AMOUNT, '19|,234', '19,234', '19|,234'],
  ['a comma that moves', AMOUNT, '1,92|34', '19,234', '19,2|34'],
  ['a decimal too many', AMOUNT, '1.9|23', '1.92', '1.9|2'],
  ['the same, refused', AMOUNT, '1.9|23', '1.23', '1.|23'],
  ['a point at the start', AMOUNT, '.|5', '0.5', '0.|5'],
  ['a zero that is dropped', AMOUNT, '|05', '5', '|5'],
  ['a letter', AMOUNT, '1x|2', '12', '1|2'],
])('the caret keeps its place after %s', (_case, kept, typed, shown, expected) => {
  // The position of the bar equals the caret's index once the bar is removed. In "1239|-45" that
  // is 4, with four digits before it; in "123-945" the fourth digit ends at 5, which gives
  // "123-9|45".
  const caret = caretIn(shown, typed.replace('|', ''), typed.indexOf('|'), kept);
  expect(`${shown.slice(0, caret)}|${shown.slice(caret)}`).toBe(expected);
});

// Also covers the ref, which has to reach something that can take the focus, and the placeholder
// that stands when none is given.
test('a disabled box cannot be edited unless the caller says so', () => {
  const ref = createRef<TextInput>();
  render(<TextInputBox ref={ref} disabled type={INPUT_TYPE.TEXT} />);
  const box = () => screen.getByPlaceholderText('Place_holder');
  expect(box().props.editable).toBe(false);
  expect(typeof ref.current?.focus).toBe('function');
  // An explicit editable outweighs disabled.
  screen.rerender(<TextInputBox disabled editable />);
  expect(box().props.editable).toBe(true);
});
