import {
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { shieldPlace } from '../Layers';
import { unselectable } from '../styles/unselectable';
import { type CardKey, type GoneCard, type StackDirection, settleGone } from './deck';
import { StackCardView, type StackEvents } from './StackCardView';
import { useArrowKeys } from './useArrowKeys';
import { useNoClickAfterDrag } from './useNoClickAfterDrag';

export type { CardKey, StackDirection } from './deck';

export type StackCard = {
  key: CardKey;
  content: ReactNode;
  /** A drag in these directions ends where it began. Swipes by program do not ask. */
  closed?: readonly StackDirection[];
  /** In points; by default a share of the window. */
  horizontalThreshold?: number;
  verticalThreshold?: number;
};

export type CardStackHandle = {
  /** Sends the top card away as a drag would; with a key only while that card is on top. */
  swipe: (direction: StackDirection, key?: CardKey) => void;
  /**
   * For a button on the card, which is seen to be pressed before the card leaves. It leaves earlier
   * when the stack goes away: what was pressed counts.
   */
  swipeSoon: (direction: StackDirection, key: CardKey) => void;
  /** Sends a card away at once that was to leave soon, and gives its key. */
  hurry: () => CardKey | undefined;
  /** Keeps a card that was to leave soon. False: there is none. */
  keep: () => boolean;
  /** Brings the last swiped card back, as long as it is still among the cards. */
  goBackFromTop: () => void;
};

export type CardStackProps = {
  ref?: Ref<CardStackHandle>;
  /** The first one is on top. */
  cards: readonly StackCard[];
  /** Once for every card that leaves, at the moment of its release. */
  onSwiped: (key: CardKey, direction: StackDirection) => void;
  onDragStart?: () => void;
  onDragEnd?: () => void;
  /** A worklet that names what a drag points to so far. */
  markOfDrag?: (dx: number, dy: number) => string | undefined;
  /** Called when the name of the drag changes, not for every move. */
  onDragMark?: (mark: string) => void;
  /** By default an arrow key sends the card away where that is open. */
  onArrowKey?: (direction: StackDirection) => void;
  /** While something lies over the cards. */
  isPaused?: boolean;
  /** The cards stand in the middle of the stack's height, not at its top. */
  isCentred?: boolean;
  /** Milliseconds in which a swiped card leaves the screen. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

const HORIZONTAL_SHARE = 0.16;
const VERTICAL_SHARE = 0.1;
/** In a low window the same share would be a slip of the thumb. */
const LEAST_VERTICAL = 64;
const NONE: readonly StackDirection[] = [];
const GONE_CARDS_DRAWN = 2;
const SOON_MS = 200;

type Pressed = { key: CardKey; direction: StackDirection; timer: ReturnType<typeof setTimeout> };

/** Cards over one another. The owner keeps the deck; the stack moves the cards. */
export const CardStack = (props: CardStackProps) => {
  const { ref, cards, markOfDrag, isPaused = false, duration = 200, style } = props;
  const { width, height } = useWindowDimensions();

  const [gone, setGone] = useState<GoneCard<StackCard>[]>([]);
  const settled = settleGone(gone, cards);
  if (settled !== gone) setGone(settled);

  const isGone = (key: CardKey) => settled.some(({ card }) => card.key === key);
  const [top, second] = cards.filter(({ key }) => !isGone(key)).slice(0, 2);
  // The card underneath is drawn when there is time for it: a decision never waits for it.
  const readyKey = useDeferredValue(second?.key, undefined);
  const next = second?.key === readyKey ? second : undefined;

  const now = { ...props, top };
  const latest = useRef(now);
  const reported = useRef(new Set<CardKey>());
  const leftTowards = useRef(new Map<CardKey, StackDirection>());
  useLayoutEffect(() => {
    latest.current = now;
    reported.current = new Set(settled.map(({ card }) => card.key));
  });

  // The next card has its buttons where the last one had them.
  const topKey = top?.key;
  useEffect(() => {
    if (topKey !== undefined) shieldPlace();
  }, [topKey]);

  const view = useRef<View>(null);
  const noteDrag = useNoClickAfterDrag(view);

  const events = useMemo<StackEvents>(
    () => ({
      leave: (key, direction) => {
        const card = latest.current.cards.find((candidate) => candidate.key === key);
        if (!card || reported.current.has(key)) return;
        reported.current.add(key);
        leftTowards.current.set(key, direction);
        setGone((list) => [...list, { card, direction, isFlying: true, isTaken: false }]);
        latest.current.onSwiped(key, direction);
      },
      land: (key) =>
        setGone((list) =>
          list.map((entry) => (entry.card.key === key ? { ...entry, isFlying: false } : entry)),
        ),
      dragStart: () => {
        noteDrag();
        latest.current.onDragStart?.();
      },
      dragMark: (mark) => latest.current.onDragMark?.(mark),
      dragEnd: () => latest.current.onDragEnd?.(),
    }),
    [noteDrag],
  );

  const topCard = useRef<((direction: StackDirection) => void) | null>(null);
  const pressed = useRef<Pressed>(undefined);
  const handle = useMemo<CardStackHandle>(
    () => ({
      swipe: (direction, key) => {
        if (key === undefined || key === latest.current.top?.key) topCard.current?.(direction);
      },
      swipeSoon: (direction, key) => {
        if (pressed.current?.key === key) return;
        handle.hurry();
        pressed.current = { key, direction, timer: setTimeout(handle.hurry, SOON_MS) };
      },
      keep: () => {
        const isKept = pressed.current !== undefined;
        clearTimeout(pressed.current?.timer);
        pressed.current = undefined;
        return isKept;
      },
      hurry: () => {
        if (!pressed.current) return undefined;
        const { key, direction } = pressed.current;
        handle.keep();
        const { top: topNow, cards: cardsNow, onSwiped } = latest.current;
        if (key === topNow?.key) topCard.current?.(direction);
        // Another card has come on top meanwhile.
        else if (cardsNow.some((card) => card.key === key) && !reported.current.has(key))
          onSwiped(key, direction);
        return key;
      },
      goBackFromTop: () =>
        setGone((list) => {
          const last = list.findLast(({ isTaken }) => !isTaken);
          return last ? list.filter((entry) => entry !== last) : list;
        }),
    }),
    [],
  );
  useImperativeHandle(ref, () => handle, [handle]);
  useLayoutEffect(() => () => void handle.hurry(), [handle]);

  const swipeByKey = (direction: StackDirection) => {
    if (!top?.closed?.includes(direction)) handle.swipe(direction);
  };
  useArrowKeys(props.onArrowKey ?? swipeByKey, !isPaused && top !== undefined);

  const mover = useSharedValue<CardKey | null>(null);
  const travel = useSharedValue(0);
  const drag = useMemo(() => ({ mover, travel }), [mover, travel]);

  // Nothing stands behind a question about the card that was just swiped.
  const isHeld = isPaused && settled.some(({ isTaken }) => !isTaken);
  const drawn = [
    ...(next && !isHeld ? [{ card: next, role: 'next' as const }] : []),
    ...(top ? [{ card: top, role: isHeld ? ('next' as const) : ('top' as const) }] : []),
    // One that has landed is not drawn: if it comes back, it comes from where it went.
    ...settled
      .filter(({ isFlying }) => isFlying)
      .slice(-GONE_CARDS_DRAWN)
      .map(({ card }) => ({
        card: cards.find(({ key }) => key === card.key) ?? card,
        role: 'gone' as const,
      })),
  ];

  return (
    <View ref={view} style={[style, unselectable]}>
      {drawn.map(({ card, role }) => (
        <StackCardView
          key={card.key}
          cardKey={card.key}
          content={card.content}
          role={role}
          aboveKey={role === 'next' && !isHeld ? top?.key : undefined}
          closed={card.closed ?? NONE}
          horizontalLimit={card.horizontalThreshold ?? width * HORIZONTAL_SHARE}
          verticalLimit={
            card.verticalThreshold ?? Math.max(height * VERTICAL_SHARE, LEAST_VERTICAL)
          }
          duration={duration}
          isDraggable={!isPaused}
          isCentred={props.isCentred ?? false}
          drag={drag}
          events={events}
          markOfDrag={markOfDrag}
          cameFrom={leftTowards.current.get(card.key)}
          topCard={topCard}
        />
      ))}
    </View>
  );
};
