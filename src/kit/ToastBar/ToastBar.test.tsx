/*
 * Runs the whole path of a toast, from useToast or a notice through the provider and the queue to
 * the drawn bar. Fake timers stand still until a test moves them, so the order and length of each
 * turn can be checked to the millisecond. Each test starts with a fresh provider; some then
 * rerender it with other children, which leaves the bar and its toast in place.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ABOUT_DECISION } from '@/constants/toasts';
import { notifyError, withdrawUndo } from '@/services/notices';
import { PrimaryButton } from '../Buttons';
import { NoticeFloor, useHeldLowerEdge } from '../Layers';
import { ToastBarProvider, type ToastOptions, useToast } from '.';

/**
 * Taken from the last render of Caller, and still callable after the tree has gone.
 */
let showToast: (options: ToastOptions) => void;
const Caller = () => {
  showToast = useToast().showToast;
  return null;
};

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * The provider hands toasts over in a timeout of 0, so they reach the bar only once the clock is
 * moved. Toasts given together arrive in their order.
 */
const ask = (...toasts: ToastOptions[]) => {
  for (const toast of toasts) showToast(toast);
  pass(0);
};
const shown = () => screen.queryAllByText(/^(one|two|three)$/).map((text) => text.props.children);

/**
 * Fading in, standing and fading out.
 */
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

test('a newer toast takes the place of the one that shows, for its whole time', () => {
  ask({ message: 'one' }, { message: 'two' });
  expect(shown()).toEqual(['two']);
  pass(2000);
  // The clock starts again here: "three" lasts its full 4600 ms, although "two" had used up 2000
  // of its own.
  ask({ message: 'three' });
  expect(shown()).toEqual(['three']);
  pass(WHOLE_TURN - 1);
  expect(shown()).toEqual(['three']);
  pass(1);
  expect(shown()).toEqual([]);
});

test('the way back from a decision stays, unless the newer toast is about a decision too', () => {
  const undo = jest.fn();
  const decided = (message: string) => ({
    message,
    actionText: 'UNDO',
    actionPressHandler: () => undo(message),
  });
  // "three" has to wait behind the UNDO, and goes on waiting when "two" replaces "one".
  ask(decided('one'), { message: 'three' });
  expect(shown()).toEqual(['one']);
  ask(decided('two'));
  expect(shown()).toEqual(['two']);
  fireEvent.press(screen.getByRole('button', { name: 'UNDO' }));
  expect(undo.mock.calls).toEqual([['two']]);
  // The press starts the fade; the waiting toast is drawn when that ends.
  pass(300);
  expect(shown()).toEqual(['three']);

  ask(decided('one'), { message: 'two', about: ABOUT_DECISION });
  expect(shown()).toEqual(['two']);
  // "two" offers no way back itself, so it gives way at once.
  ask(decided('one'));
  act(withdrawUndo);
  pass(300);
  expect(shown()).toEqual([]);
});

test('what has to be read comes before a newer toast', () => {
  ask({ message: 'one', isLasting: true }, { message: 'two' });
  expect(shown()).toEqual(['one']);
  // The waiting toast is drawn in the same step that removes the first, so there is no gap to wait
  // for.
  pass(WHOLE_TURN);
  expect(shown()).toEqual(['two']);
});

test('what failed is forgotten once the same button has succeeded', async () => {
  // Taken from the front: the first press fails, the second succeeds.
  const answers = [false, true];
  screen.rerender(
    <ToastBarProvider>
      <PrimaryButton
        title="Send"
        onPress={async () => {
          if (!answers.shift()) notifyError('one');
        }}
      />
    </ToastBarProvider>,
  );
  // The async act also waits for the promise of onPress, and with it for the notice.
  const send = () => act(async () => fireEvent.press(screen.getByText('Send')));
  await send();
  pass(600);
  expect(shown()).toEqual(['one']);
  await send();
  pass(300);
  expect(shown()).toEqual([]);
});

const LowerEdge = () => {
  useHeldLowerEdge();
  return null;
};

test('it stands clear of the buttons at the lower edge', () => {
  const place = () => StyleSheet.flatten(screen.UNSAFE_getByType(Animated.View).props.style);
  ask({ message: 'one' });
  expect(place()).toMatchObject({ bottom: 97 });
  // Past the 300 ms in which the place settles, so this checks a toast that already stands.
  pass(1000);
  screen.rerender(
    <ToastBarProvider>
      <LowerEdge />
    </ToastBarProvider>,
  );
  // 58 less the 12 that the animation adds, with no inset at the top.
  expect(place()).toMatchObject({ top: 46 });
});

test('it stands on the buttons below a list, whose heading stays in sight', () => {
  const { height } = Dimensions.get('window');
  // Puts the upper edge of the buttons 120 above the bottom of the window. With 8 more the floor
  // is 128, which beats the usual 97.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((done) => done(0, height - 120, 390, 90));
  ask({ message: 'one' });
  pass(1000);
  screen.rerender(
    <ToastBarProvider>
      <NoticeFloor>
        <Text testID="buttons" />
      </NoticeFloor>
    </ToastBarProvider>,
  );
  fireEvent(screen.getByTestId('buttons'), 'layout');
  const strip = screen.UNSAFE_getByType(Animated.View);
  expect(StyleSheet.flatten(strip.props.style)).toMatchObject({ bottom: 128 });
});

test('a toast asked for after the bar has gone is dropped', () => {
  // Unmounting empties the provider's ref, so the late call finds no bar.
  screen.unmount();
  expect(() => ask({ message: 'one' })).not.toThrow();
});
