/*
 * Checks the tooltip in two steps: first the plain sums that place its card, then the component on
 * a screen. There a small navigation object plays the screen's focus, and measureInWindow answers
 * at once with a fixed place. The analytics spy and onClose record what the component reports.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import * as analytics from '@/services/analytics/events';
import { ToolTip } from '.';
import { isSamePlace, placeCard } from './place';

const card = { width: 200, height: 100 };

// The window is 390 wide. Centred on the anchor, the card's left is 180 + 15 - 100 = 95. At 350
// that would be 265, held back to 390 - 200 - 16 = 174; at 10 it would be -75, raised to 16.
test.each([
  ['in the middle', 180, 95],
  ['near the right edge', 350, 174],
  ['near the left edge', 10, 16],
])('a card over an anchor %s', (_, x, left) => {
  const anchor = { x, y: 400, width: 30, height: 30 };
  expect(placeCard(anchor, card, 390)).toEqual({ top: 300, left });
});

// 10.2 and 10.9 both lie on point 10, so such a shift is ignored. With nothing measured yet, any
// place is new.
test('an anchor has moved when it stands on other whole points', () => {
  const known = { x: 10.2, y: 20, width: 30, height: 40 };
  expect(isSamePlace(known, { ...known, x: 10.9 })).toBe(true);
  expect(isSamePlace(known, { ...known, x: 11 })).toBe(false);
  expect(isSamePlace(undefined, known)).toBe(false);
});

describe('on a screen', () => {
  // Kept whatever the event is called, so a test can tell them all at once.
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const onClose = jest.fn();
  const log = jest.spyOn(analytics, 'logInfoEvent');

  const hint = (isVisible: boolean) => (
    <NavigationContext.Provider value={navigation as never}>
      <ToolTip isVisible={isVisible} onClose={onClose} title="Swipe" description="to the right">
        <View testID="anchor" />
      </ToolTip>
    </NavigationContext.Provider>
  );

  beforeEach(() => {
    jest.useFakeTimers();
    isFocused = true;
    onClose.mockClear();
    log.mockReset();
    jest
      .spyOn(View.prototype as never, 'measureInWindow')
      .mockImplementation(((done: (...place: number[]) => void) => done(10, 300, 40, 20)) as never);
  });
  afterEach(() => jest.useRealTimers());

  test('it shows once the anchor is measured, and is logged at each opening', () => {
    render(hint(true));
    expect(screen.queryByText('to the right')).toBeNull();
    act(() => jest.advanceTimersByTime(200));
    // getByText throws when nothing is found, so this line is a check by itself.
    screen.getByText('to the right', { includeHiddenElements: true });
    fireEvent.press(screen.getByLabelText('Close'));
    // Pressing only reports; the caller then hides the tooltip through isVisible.
    expect(onClose).toHaveBeenCalledTimes(1);

    screen.rerender(hint(false));
    expect(screen.queryByText('to the right')).toBeNull();
    screen.rerender(hint(true));
    // One entry for each opening, none for the rerender that hid it.
    expect(log.mock.calls).toEqual(
      Array(2).fill([
        { short_desc: 'tooltip', extraParams: { title: 'Swipe', description: 'to the right' } },
      ]),
    );
  });

  test('it closes when the person leaves the screen', () => {
    render(hint(true));
    act(() => jest.advanceTimersByTime(200));
    // Set before the listeners run, as one that asks isFocused must already get the new answer.
    isFocused = false;
    act(() => {
      for (const listener of listeners) listener();
    });
    expect(onClose).toHaveBeenCalledTimes(1);
    // isVisible is still true here, so the tooltip has to go without waiting for its caller.
    // Hidden elements are searched too, which proves it is gone and not just out of sight.
    expect(screen.queryByText('to the right', { includeHiddenElements: true })).toBeNull();
  });
});
