/*
 * Tests the field inside a small form that stores each reported amount and passes it back as
 * `value`, since that round trip is where typed text could get lost.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CurrencyInput } from './CurrencyInput';

const reports = jest.fn();
/**
 * Set anew on each render, so a test can change the amount as the form would.
 */
let setFromOutside: (amount: number | undefined) => void;

const Form = ({ start }: { start?: number }) => {
  const [amount, setAmount] = useState(start);
  setFromOutside = setAmount;
  return (
    <CurrencyInput
      label="Amount"
      value={amount}
      onChange={(next) => {
        reports(next);
        setAmount(next);
      }}
    />
  );
};

const field = () => screen.getByLabelText('Amount');

beforeEach(() => reports.mockClear());

test.each([
  [10000, '10,000'],
  [1.234, '1.23'],
  [0, '0'],
  [undefined, ''],
])('starts with %s as "%s" and reports nothing', (start, text) => {
  render(<Form start={start} />);
  expect(field()).toHaveProp('value', text);
  expect(reports).not.toHaveBeenCalled();
});

test('the amount that comes back from the form leaves the typed cents alone', () => {
  render(<Form />);
  for (const typed of ['1', '1.', '1.0', '1.05']) {
    fireEvent.changeText(field(), typed);
    expect(field()).toHaveProp('value', typed);
  }
  // Four texts make three reports: a text can be taken without an amount to tell.
  expect(reports.mock.calls).toEqual([[1], [1], [1.05]]);
});

test('an amount set by the form is shown, and none empties the field', () => {
  render(<Form start={5} />);
  act(() => setFromOutside(1234.5));
  expect(field()).toHaveProp('value', '1,234.50');
  act(() => setFromOutside(undefined));
  expect(field()).toHaveProp('value', '');
  // Emptying reports 0, and when that 0 comes back it is known already, so the field stays empty.
  expect(reports.mock.calls).toEqual([[1234.5], [0]]);
});
