/*
 * Tests who gets a press of the hardware back button, and what the previous state is at each
 * drawing. The platform module is replaced by a plain list of handlers, which a simulated press
 * walks through. A small component calls the hook inside a navigation context whose focus each
 * test decides. No route is provided, so only the hardware subscription is exercised here, not the
 * handlers kept by route.
 */
import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { exitApp } from '@/platform/hardwareBack';
import { useBackHandler, usePreviousState } from '.';

/**
 * Jest lifts the mock factory above the imports and lets it refer to outside variables only if
 * their names begin with "mock".
 */
const mockHandlers: (() => boolean)[] = [];
jest.mock('@/platform/hardwareBack', () => ({
  exitApp: jest.fn(),
  onHardwareBack: (handler: () => boolean) => {
    mockHandlers.push(handler);
    return () => mockHandlers.splice(mockHandlers.indexOf(handler), 1);
  },
}));

/**
 * Asks the newest handler first and stops at the first that returns true. The copy is needed
 * because reverse would turn the shared list itself around.
 */
const press = () => [...mockHandlers].reverse().some((handler) => handler());

type Handler = Parameters<typeof useBackHandler>[0];
type Props = { isFocused?: boolean; handler?: Handler; exits?: boolean };
const Listener = ({ handler, exits }: Props) => {
  useBackHandler(handler, exits);
  return null;
};
const Screen = ({ isFocused = true, ...props }: Props) => {
  const navigation = { isFocused: () => isFocused };
  type Navigation = ComponentProps<typeof NavigationContext.Provider>['value'];
  return (
    <NavigationContext.Provider value={navigation as Navigation}>
      <Listener {...props} />
    </NavigationContext.Provider>
  );
};

// Only an explicit false passes the press on; undefined counts as handled. The last row sets exits
// as well, to show that the focus is checked before the app could be closed.
test.each<[string, Props, boolean]>([
  ['without a handler swallows the press', {}, true],
  ['whose handler returns nothing has handled it', { handler: () => {} }, true],
  ['whose handler returns false leaves it to the navigator', { handler: () => false }, false],
  ['without the focus leaves it to others', { isFocused: false, exits: true }, false],
])('a screen %s', (_, props, isHandled) => {
  render(<Screen {...props} />);
  expect(press()).toBe(isHandled);
  expect(exitApp).not.toHaveBeenCalled();
});

test('the newest handler runs, and none after the screen has gone', () => {
  const calls: string[] = [];
  const view = render(<Screen handler={() => void calls.push('old')} />);
  view.rerender(<Screen handler={() => void calls.push('new')} />);
  press();
  // Unmounting takes the handler off the list, so the second press finds nobody and "new" is
  // recorded just once.
  view.unmount();
  expect(press()).toBe(false);
  expect(calls).toEqual(['new']);
});

const seen: (string | undefined)[] = [];
const Form = ({ value }: { value: string }) => {
  // Read while drawing, before the effect stores the current value, so each entry lags one drawing
  // behind and the first is undefined.
  seen.push(usePreviousState(value));
  return null;
};

test('the previous state is that of the drawing before', () => {
  const view = render(<Form value="a" />);
  view.rerender(<Form value="b" />);
  view.rerender(<Form value="c" />);
  expect(seen).toEqual([undefined, 'a', 'b']);
});
