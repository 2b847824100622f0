/*
 * Checks how DatePicker turns its text value into shown text and a picked date back into text. The
 * calendar itself is replaced by a component that draws nothing, so the tests read its props
 * through picker() and call its onChange as a user's choice would.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CustomDatePicker } from '../DatePicker/CustomDatePicker';
import { DatePicker, type DatePickerProps } from './DatePicker';

// Both export names give the same function, so the lookup by type in picker() finds the element
// whichever way DatePicker imports it.
jest.mock('../DatePicker/CustomDatePicker', () => {
  const Picker = () => null;
  return { __esModule: true, default: Picker, CustomDatePicker: Picker };
});

const picker = () => screen.UNSAFE_getByType(CustomDatePicker).props;

test.each<[DatePickerProps, string]>([
  [{ value: '2021-02-22' }, 'Feb 22, 2021 (Monday)'],
  [{ value: '2021-02-22', displayFormat: 'dd MMM' }, '22 Feb'],
  [{ value: '2021-02-31' }, 'Eg: Feb 22, 2021 (Monday)'],
  [{ value: 'soon', placeholder: 'When?' }, 'When?'],
  [{}, 'Eg: Feb 22, 2021 (Monday)'],
])('%j shows "%s"', (props, shown) => {
  render(<DatePicker {...props} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('a picked date is reported in its format, a dismissal not at all', () => {
  const onChange = jest.fn();
  render(<DatePicker onChange={onChange} value="2021-02-22" />);
  const end = (date?: Date) => {
    fireEvent.press(screen.getByRole('button'));
    act(() => picker().onChange(date));
    expect(picker().isVisible).toBe(false);
  };
  end(undefined);
  expect(onChange).not.toHaveBeenCalled();
  // Date counts months from 0, so 2 is March. One minute before midnight, local time, must still
  // give that same day.
  end(new Date(2024, 2, 5, 23, 59));
  expect(onChange.mock.calls).toEqual([['2024-03-05']]);
});

test('a disabled field opens nothing', () => {
  render(<DatePicker disabled />);
  fireEvent.press(screen.getByRole('button'));
  expect(picker().isVisible).toBe(false);
});
