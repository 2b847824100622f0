import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ToastBarProvider, type ToastOptions, useToast } from '.';

let showToast: (options: ToastOptions) => void;
const Caller = () => {
  showToast = useToast().showToast;
  return null;
};

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const ask = (...toasts: ToastOptions[]) => {
  for (const toast of toasts) showToast(toast);
  pass(0);
};
const shown = () => screen.queryAllByText(/^(one|two|three)$/).map((text) => text.props.children);

const WHOLE_TURN = 300 + 4000 + 300;

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <ToastBarProvider>
      <Caller />
    </ToastBarProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test('toasts come one after another, each for its whole turn', () => {
  ask({ message: 'one' }, { message: 'two' }, { message: 'three' });
  for (const message of ['one', 'two', 'three']) {
    expect(shown()).toEqual([message]);
    pass(WHOLE_TURN - 1);
    expect(shown()).toEqual([message]);
    pass(1);
  }
  expect(shown()).toEqual([]);
});

test('the action brings the next toast at once, which does not inherit the time left', () => {
  const undo = jest.fn();
  const first = { message: 'one', actionText: 'UNDO', actionPressHandler: undo };
  ask(first, { message: 'two' }, { message: 'three' });
  pass(4000);
  fireEvent.press(screen.getByRole('button', { name: 'UNDO' }));
  expect(undo).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['two']);
  pass(WHOLE_TURN - 1);
  expect(shown()).toEqual(['two']);
  pass(1);
  expect(shown()).toEqual(['three']);
});

test('the action of the last toast ends it', () => {
  ask({ message: 'one', actionText: 'UNDO' });
  pass(1000);
  fireEvent.press(screen.getByRole('button', { name: 'UNDO' }));
  pass(300);
  expect(shown()).toEqual([]);
});

test('a toast asked for after the bar has gone is dropped', () => {
  screen.unmount();
  expect(() => ask({ message: 'one' })).not.toThrow();
});
