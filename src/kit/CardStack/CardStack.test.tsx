/*
 * Tests CardStack through an owner that keeps the list of cards, as a screen would. Drags are
 * fired as gesture events, other moves go through the stack's ref, and the fake clock is moved by
 * hand to let waits and flights end. Most checks compare what onSwiped was told with the card that
 * is visible on top.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { type CardKey, CardStack, type CardStackHandle, type CardStackProps } from '.';

// queueMicrotask stays real, so work queued through it runs without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

const stack = createRef<CardStackHandle>();
/**
 * Shared by the tests, so each one that counts its calls clears it first.
 */
const onSwiped = jest.fn();
let setKeys: (keys: CardKey[]) => void;

/** An owner that removes a card once it is decided, unless it still has a question. */
const Owner = ({ asks, ...props }: Partial<CardStackProps> & { asks?: boolean }) => {
  const [keys, set] = useState<CardKey[]>([1, 2, 3, 4, 5]);
  // Hands the setter out during render, so a test can change the deck only after rendering Owner.
  setKeys = set;
  return (
    <GestureHandlerRootView>
      <CardStack
        ref={stack}
        cards={keys.map((key) => ({
          key,
          closed: key === 1 ? ['bottom'] : [],
          content: <Text>Card {key}</Text>,
        }))}
        onSwiped={(key, direction) => {
          onSwiped(key, direction);
          if (!asks) set((all) => all.filter((one) => one !== key));
        }}
        {...props}
      />
    </GestureHandlerRootView>
  );
};

/**
 * Plays a whole gesture, from its beginning through the halfway point and the full distance to the
 * release.
 */
const drag = (key: CardKey, translationX: number, translationY = 0) =>
  act(async () => {
    fireGestureHandler(getByGestureTestId(`card-${key}`), [
      { state: State.BEGAN, translationX: 0, translationY: 0 },
      { state: State.ACTIVE, translationX: translationX / 2, translationY: translationY / 2 },
      { translationX, translationY },
      { state: State.END, translationX, translationY },
    ]);
  });

const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));
/**
 * Hidden cards are skipped and getByText throws on two matches, so this also proves that just one
 * card is visible.
 */
const top = () => screen.getByText(/^Card/).children.join('');

test('a drag past the threshold is reported once, and the next card is there at once', async () => {
  onSwiped.mockClear();
  render(<Owner />);
  expect(top()).toBe('Card 1');
  // Neither drag counts: 20 is too short, and 300 downwards is closed for card 1.
  await drag(1, 20);
  await drag(1, 0, 300);
  expect(onSwiped).not.toHaveBeenCalled();

  await drag(1, 200);
  expect(onSwiped.mock.calls).toEqual([[1, 'right']]);
  expect(top()).toBe('Card 2');
  await drag(2, -200);
  expect(onSwiped).toHaveBeenLastCalledWith(2, 'left');
  // The owner still lists three cards and two have just left, so fewer than five means that not
  // all of them are rendered.
  expect(screen.getAllByText(/^Card/, { includeHiddenElements: true }).length).toBeLessThan(5);
  // Lets the flights land; the count staying at two shows that landing reports nothing more.
  await pass(1000);
  expect(onSwiped).toHaveBeenCalledTimes(2);
  expect(top()).toBe('Card 3');
});

test('a swipe by program is reported like a drag, and only for the card that was meant', async () => {
  onSwiped.mockClear();
  render(<Owner />);
  await act(async () => stack.current?.swipe('left', 1));
  // Card 1 is no longer on top, so the repeated call must not send card 2 away.
  await act(async () => stack.current?.swipe('left', 1));
  expect(onSwiped.mock.calls).toEqual([[1, 'left']]);
  expect(top()).toBe('Card 2');
});

test('a pressed card leaves soon, once, unless it is kept, and also when the stack goes first', async () => {
  onSwiped.mockClear();
  const { unmount } = render(<Owner />);
  // The second request comes while the first is pending and is dropped, so the card leaves to the
  // left.
  act(() => {
    stack.current?.swipeSoon('left', 1);
    stack.current?.swipeSoon('right', 1);
  });
  expect(onSwiped).not.toHaveBeenCalled();
  await pass(300);
  expect(onSwiped.mock.calls).toEqual([[1, 'left']]);
  act(() => stack.current?.swipeSoon('left', 2));
  // keep returns true while a departure is pending, and card 2 then stays.
  act(() => expect(stack.current?.keep()).toBe(true));
  await pass(300);
  expect(top()).toBe('Card 2');
  act(() => stack.current?.swipeSoon('right', 2));
  // Unmounting comes before the wait is over, yet the decision for card 2 must still be reported.
  unmount();
  await pass(300);
  expect(onSwiped.mock.calls).toEqual([
    [1, 'left'],
    [2, 'right'],
  ]);
});

test('a card whose decision is given up comes back, and so does one that is undone', async () => {
  onSwiped.mockClear();
  // With asks the owner leaves card 1 in its list after the swipe, which is what lets
  // goBackFromTop bring it back.
  render(<Owner asks />);
  await drag(1, 200);
  await pass(1000);
  expect(top()).toBe('Card 2');
  await act(async () => stack.current?.goBackFromTop());
  await pass(1000);
  expect(top()).toBe('Card 1');
  await drag(1, 200);
  expect(onSwiped).toHaveBeenCalledTimes(2);

  act(() => setKeys([2, 3]));
  await pass(1000);
  expect(top()).toBe('Card 2');
  // Undoing is simply the key returning to the list; the card is on top at once, with no time
  // passed.
  act(() => setKeys([1, 2, 3]));
  expect(top()).toBe('Card 1');
});

test('what a drag points to is told when it changes', async () => {
  const onDragMark = jest.fn();
  // The drag passes 100 and 200, both above 50, so the mark stays 'yes' and is told once.
  render(<Owner onDragMark={onDragMark} markOfDrag={(dx) => (dx > 50 ? 'yes' : undefined)} />);
  await drag(1, 200);
  expect(onDragMark.mock.calls).toEqual([['yes']]);
});
