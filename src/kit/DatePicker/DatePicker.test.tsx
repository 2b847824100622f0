import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CustomDatePicker, DatePicker } from '.';

// The spread makes a plain object, so `onPlatform` can assign `isIOS` on it.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device') }));
jest.mock('@/platform/datePicker', () => {
  // Jest lifts `jest.mock` above the imports, so the factory has to fetch its own modules.
  const { createElement } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    PlatformDatePicker: (props: object) => createElement(View, { ...props, testID: 'platform' }),
  };
});

const onPlatform = (isIOS: boolean) => {
  jest.requireMock('@/platform/device').isIOS = isIOS;
  jest.requireMock('@/platform/datePicker').isDialog = !isIOS;
};

beforeEach(() => {
  // The 31st shows whether a day picked in a shorter month is carried over rightly, and the odd
  // minutes and seconds show what is rounded or kept.
  jest.useFakeTimers({ now: new Date('2024-01-31T10:13:20') });
  onPlatform(true);
});

const inApp = (element: ReactElement) => <PortalProvider>{element}</PortalProvider>;
const platform = () => screen.getByTestId('platform').props;
const spin = (date: string) => act(() => platform().onPick(new Date(date)));
const press = (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  act(() => jest.advanceTimersByTime(600));
};

// A missing text and one that is no date both lead to the placeholder.
test.each([
  ['2021-02-22', undefined, 'Feb 22, 2021 (Monday)'],
  ['2021-02-22T09:30:00', 'yyyy-MM-dd', '2021-02-22'],
  [undefined, undefined, 'Eg: Feb 22, 2021 (Monday)'],
  ['soon', undefined, 'Eg: Feb 22, 2021 (Monday)'],
])('%j in the pattern %j is shown as %j', (value, displayFormat, shown) => {
  render(inApp(<DatePicker value={value} displayFormat={displayFormat} />));
  expect(screen.getByText(shown)).toBeTruthy();
});

test('a disabled field does not open', () => {
  render(inApp(<DatePicker value="2021-02-22" disabled />));
  press(/Feb 22/);
  expect(screen.queryByTestId('platform')).toBeNull();
});

test('spinning reports nothing until OK, and Cancel reports the date of before', () => {
  const onChange = jest.fn();
  const field = (value: string) => inApp(<DatePicker value={value} onChange={onChange} />);
  render(field('2021-02-22'));
  press(/Feb 22/);
  spin('2024-03-05T00:00');
  expect(onChange).not.toHaveBeenCalled();
  press('Cancel');
  // On iOS a cancel hands back the given date, so the owner hears its own value again.
  expect(onChange.mock.calls).toEqual([['2021-02-22']]);

  press(/Feb 22/);
  // The draft outlives the closing: the sheet opens on the day spun before Cancel, as the owner's
  // value has not changed since.
  expect(platform().value).toEqual(new Date('2024-03-05T00:00'));
  press('OK');
  expect(onChange).toHaveBeenLastCalledWith('2024-03-05');

  // The date was changed elsewhere: opening and agreeing must not bring the old one back.
  screen.rerender(field('2022-07-01'));
  press(/Jul 01/);
  press('OK');
  expect(onChange).toHaveBeenLastCalledWith('2022-07-01');
});

// Minute 13 is 2.6 steps of five, rounded to 3, so 15. Minute 58 becomes 60 and moves the hour on,
// and before midnight the day too.
test.each([
  ['2024-01-31T10:13:20', '2024-01-31T10:15:20'],
  ['2024-01-31T10:58:00', '2024-01-31T11:00:00'],
  ['2024-01-31T23:58:00', '2024-02-01T00:00:00'],
])('without a date the picker starts near the present: %s at %s', (now, start) => {
  jest.setSystemTime(new Date(now));
  render(inApp(<CustomDatePicker isVisible mode="time" onChange={jest.fn()} />));
  expect(platform().value).toEqual(new Date(start));
});

// A date takes its time from the clock, a time takes its day from it, and a datetime is passed on
// untouched.
test.each([
  ['date', '2024-02-15T00:00:00', '2024-02-15T10:13:20'],
  ['time', '2019-05-05T18:45:00', '2024-01-31T18:45:00'],
  ['datetime', '2024-02-15T18:45:00', '2024-02-15T18:45:00'],
] as const)('the %s dialog turns %s into %s', (mode, picked, result) => {
  onPlatform(false);
  const onChange = jest.fn();
  render(inApp(<CustomDatePicker isVisible mode={mode} onChange={onChange} />));
  spin(picked);
  expect(onChange.mock.calls).toEqual([[new Date(result), true]]);
});

test('a dismissed dialog reports no date and is gone', () => {
  onPlatform(false);
  const onChange = jest.fn();
  render(inApp(<DatePicker value="2021-02-22" onChange={onChange} />));
  press(/Feb 22/);
  act(() => platform().onDismiss());
  // The dialog reports undefined when dismissed, which the field does not pass on.
  expect(onChange).not.toHaveBeenCalled();
  expect(screen.queryByTestId('platform')).toBeNull();
});
