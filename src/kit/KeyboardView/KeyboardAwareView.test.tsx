/*
 * Plays taps on the view by firing the responder events directly, with a separate target for the
 * beginning and the end.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { KeyboardAwareView } from '.';

test.each([
  [false, 1],
  [true, 0],
])('with dontDismissKeyboard %s a tap beside the fields closes it %d times', (stays, times) => {
  // The spy may still hold calls from the case before, so they are cleared.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const onPressOutSide = jest.fn();
  render(<KeyboardAwareView dontDismissKeyboard={stays} onPressOutSide={onPressOutSide} />);
  const view = screen.getByTestId('keyboardAwareView');
  const tap = (begin: object, end: object) => {
    fireEvent(view, 'responderGrant', { target: begin });
    fireEvent(view, 'responderRelease', { target: end });
  };
  // The view asks its target through matches, so these two objects are all it needs.
  const field = { matches: () => true };
  const background = { matches: () => false };
  tap(background, background);
  expect(dismiss).toHaveBeenCalledTimes(times);
  expect(onPressOutSide).toHaveBeenCalledTimes(1);

  // The field has moved away from under the finger.
  tap(field, background);
  // Unchanged counts show that the second tap did nothing.
  expect(dismiss).toHaveBeenCalledTimes(times);
  expect(onPressOutSide).toHaveBeenCalledTimes(1);
});
