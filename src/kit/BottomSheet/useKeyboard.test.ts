/*
 * Checks the lift of `useKeyboard` through the life of one hook: shown, hidden, left to the kit,
 * without a focused field, and made inactive. `Keyboard.addListener` is replaced so that the test
 * sends the events itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent } from 'react-native';
import { focusedField } from '../KeyboardView/focusedField';
import { useKeyboard } from './useKeyboard';

jest.mock('../KeyboardView/focusedField', () => ({ focusedField: jest.fn(() => ({})) }));

/**
 * Keyed by event name, so removal can be seen in the size.
 */
const listeners = new Map<string, (event: KeyboardEvent) => void>();
beforeEach(() => {
  listeners.clear();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener);
    return { remove: () => listeners.delete(name) } as never;
  });
});

/**
 * A duration of 0 leaves no time to animate, so the value is set at once and can be read.
 */
const show = (height: number) =>
  act(() =>
    listeners.get('keyboardWillShow')?.({
      duration: 0,
      endCoordinates: { height },
    } as KeyboardEvent),
  );
const hide = () => act(() => listeners.get('keyboardWillHide')?.({} as KeyboardEvent));

test('the lift follows the keyboard of a focused field', () => {
  const { result, rerender } = renderHook(useKeyboard, { initialProps: { isActive: true } });
  const lift = () => result.current.translateAnim.value * result.current.positionToTranslate;
  expect(result.current.positionToTranslate).toBe(410);
  show(336);
  expect(lift()).toBe(336);
  hide();
  expect(lift()).toBe(0);

  result.current.isKeyboardHandled.current = true;
  show(300);
  expect(lift()).toBe(0);
  result.current.isKeyboardHandled.current = false;

  // Holds for one call; the next show finds a field again.
  jest.mocked(focusedField).mockReturnValueOnce(undefined as never);
  show(300);
  expect(lift()).toBe(0);

  show(300);
  rerender({ isActive: false });
  expect(lift()).toBe(0);
  expect(listeners.size).toBe(0);
});
