import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { KeyboardAwareView } from '.';
import { focusedField } from './focusedField';

jest.mock('./focusedField', () => ({ focusedField: jest.fn() }));

test.each([
  [false, 1],
  [true, 0],
])('with dontDismissKeyboard %s a tap beside the fields closes it %d times', (stays, times) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const onPressOutSide = jest.fn();
  render(<KeyboardAwareView dontDismissKeyboard={stays} onPressOutSide={onPressOutSide} />);
  const view = screen.getByTestId('keyboardAwareView');
  fireEvent(view, 'responderRelease', { target: 'background' });
  expect(dismiss).toHaveBeenCalledTimes(times);
  expect(onPressOutSide).toHaveBeenCalledTimes(1);

  jest.mocked(focusedField).mockReturnValueOnce('field' as never);
  fireEvent(view, 'responderRelease', { target: 'field' });
  expect(onPressOutSide).toHaveBeenCalledTimes(1);
});
