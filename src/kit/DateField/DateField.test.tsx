/*
 * Drives `DatePicker` through its buttons, with the platform's picker replaced by a bare view
 * whose props the tests read and call. `Form` keeps the date as a screen would, so a confirmed
 * date shows up in the field again.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DatePicker } from '.';

// Jest lifts this call above the imports, so the factory has to fetch its own modules.
jest.mock('@/platform/datePicker', () => {
  const { createElement } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    isDialog: false,
    PlatformDatePicker: (props: object) => createElement(View, { ...props, testID: 'wheel' }),
  };
});

const NOW = new Date('2024-03-05T10:00:00Z');
const setDate = jest.fn();

const Form = ({ datePickerProps }: { datePickerProps?: object }) => {
  const [date, change] = useState(NOW);
  // `mockReset` strips the implementation before each test, so every render sets it again. Without
  // it a confirmed date would be recorded but never shown.
  setDate.mockImplementation(change);
  return <DatePicker date={date} setDate={setDate} datePickerProps={datePickerProps} />;
};

const open = (datePickerProps?: object) =>
  render(
    <PortalProvider>
      <Form datePickerProps={datePickerProps} />
    </PortalProvider>,
  );
const press = (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  // Timers are fake here: what a press schedules runs only when time is moved on by hand.
  act(() => jest.advanceTimersByTime(600));
};
const wheel = () => screen.getByTestId('wheel').props;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  setDate.mockReset();
});

test('only a confirmed date reaches the owner, and the wheel starts at the date that is shown', () => {
  open();
  press('03 / 05 / 2024');
  expect(wheel().maximumDate.getTime()).toBeGreaterThanOrEqual(NOW.getTime());
  act(() => wheel().onPick(new Date('2024-02-01T10:00:00Z')));
  press('Cancel');
  expect(setDate).not.toHaveBeenCalled();

  // The date picked before Cancel must not survive: the wheel is back at 5 March, and OK hands
  // over that date, not 1 February.
  press('03 / 05 / 2024');
  expect(wheel().value).toEqual(NOW);
  press('OK');
  expect(setDate.mock.calls).toEqual([[NOW]]);

  press('03 / 05 / 2024');
  act(() => wheel().onPick(new Date('2024-02-01T10:00:00Z')));
  press('OK');
  screen.getByText('02 / 01 / 2024');
});

test('a form can lift the upper bound and set a lower one', () => {
  // `maximumDate` is passed as undefined on purpose: left out, as in the test above, it gets a
  // default bound.
  open({ maximumDate: undefined, minimumDate: NOW });
  press('03 / 05 / 2024');
  expect(wheel().minimumDate).toEqual(NOW);
  expect(wheel().maximumDate).toBeUndefined();
});

test('the platform picker alone draws nothing until it is asked for', () => {
  const time = (isVisible: boolean) => (
    <PortalProvider>
      <DatePicker
        isPlatformPicker
        isTime
        platformPickerProps={{ isVisible, value: NOW, onChange: setDate }}
      />
    </PortalProvider>
  );
  render(time(false));
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(time(true));
  expect(wheel().mode).toBe('time');
});
