import type { NavigationState, ParamListBase } from '@react-navigation/native';
import { trackScreenOpen } from '@/services/analytics/events';
import { type BackHandlerHolder, NoBackHardwareBtn } from './noBackHardwareBtn';
import { removeRoutesFromStack } from './removeRoutesFromStack';
import { commonNavigationPropsGenerator } from './stackScreens';

const mockHandlers = new Set<() => boolean>();
jest.mock('@/platform/hardwareBack', () => ({
  exitApp: jest.fn(),
  onHardwareBack: (handler: () => boolean) => {
    mockHandlers.add(handler);
    return () => mockHandlers.delete(handler);
  },
}));
jest.mock('@/services/analytics/events', () => ({ trackScreenOpen: jest.fn() }));

const pressBack = () => [...mockHandlers].some((handler) => handler());

test('a class-based screen has the back button while it is in front, and none once it is gone', () => {
  // Holds one listener for each event, which the test calls by hand. Unsubscribing leaves
  // undefined, so a later call through the optional chaining does nothing.
  const listeners: Record<string, (() => void) | undefined> = {};
  const addListener = (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {
      listeners[event] = undefined;
    };
  };
  const onBack = jest.fn();
  const holder: BackHandlerHolder = {};
  const screen = NoBackHardwareBtn({ addListener }, holder, false, onBack);
  // Creating the handler is not enough to catch a press; it takes the focus event.
  expect(pressBack()).toBe(false);
  listeners.focus?.();
  expect(pressBack()).toBe(true);
  listeners.blur?.();
  expect(pressBack()).toBe(false);
  listeners.focus?.();
  // Destroyed in front: no blur follows.
  screen.unsubscribeFocus();
  screen.unsubscribeBlur();
  expect(pressBack()).toBe(false);
  // Of the four presses only the second came while the screen was in front.
  expect(onBack).toHaveBeenCalledTimes(1);
});

// Each row gives the names to remove and the names that stay, with null where no action may be
// dispatched because the stack would be empty. Removing B takes out both of its routes, and an
// unknown name still dispatches the unchanged list.
test.each([
  [['B'], ['A', 'C']],
  [['B', 'C'], ['A']],
  [['X'], ['A', 'B', 'B', 'C']],
  [['A', 'B', 'C'], null],
])('without %j the stack holds %j', (removed, left) => {
  const routes = ['A', 'B', 'B', 'C'].map((name, index) => ({ name, key: `${index}` }));
  const state = { routes, index: 3 } as unknown as NavigationState<ParamListBase>;
  const dispatch = jest.fn();
  removeRoutesFromStack({ getState: () => state, dispatch }, removed);
  if (!left) return expect(dispatch).not.toHaveBeenCalled();
  const next = dispatch.mock.calls[0][0].payload;
  expect(next.routes.map(({ name }: { name: string }) => name)).toEqual(left);
  // The index must follow the shorter list: with A and C left it is 1, where the old 3 would point
  // past the end.
  expect(next.index).toBe(left.length - 1);
});

test('a screen of a list reports itself by its title, else by its name, unless it does it itself', () => {
  const focus = jest.fn();
  const component = () => null;
  // The four entries have no title, an empty one, a real one, and a focus listener of their own.
  for (const entry of [
    {},
    { firebaseAnalyticsTitle: '' },
    { firebaseAnalyticsTitle: 'T' },
    { focus },
  ])
    commonNavigationPropsGenerator({ name: 'N', component, ...entry }, 0).listeners.focus();
  // An empty title counts as none, so the name is reported twice. The fourth entry adds no report,
  // since its own listener runs instead.
  expect(jest.mocked(trackScreenOpen).mock.calls).toEqual([['N'], ['N'], ['T']]);
  expect(focus).toHaveBeenCalledTimes(1);
});
