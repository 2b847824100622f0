/*
 * Shows one sample card that may leave in a single direction, and tells the tutorial through
 * callbacks how the user handled it. A drag passes through `markOfDrag`, which picks the seal,
 * then `handleDragEnd`, which judges it; a button on the card goes through `performSwipe`, and an
 * arrow key is compared with the direction directly. Wrong attempts from all three end in
 * `refuse`, while a card that has gone reaches `handleSwiped`. The hint loop and the edge shadow
 * share one animated value, and the loop stops while the app is not active.
 */
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { CardStack, type CardStackHandle, type StackDirection } from '@/common/CardStack';
import { useIsPossibleUnsureVariant } from '@/common/hooks/experimentFlags';
import { SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { getSealType, type SealType } from '@/constants/helpers/swipe';
import { currentAppState, subscribeToAppState } from '@/platform/appState';
import { isIOS } from '@/platform/device';
import { logInfoEvent } from '@/services/analytics/events';
import {
  CARD_HEIGHT,
  closedDirectionsFor,
  getSwipeCardDetails,
  lastCardIndex,
  STACK_DIRECTION,
  type SwipeDirection,
} from '../data/sampleCards';
import { type HintLoop, useHintLoop } from '../hooks/useHintLoop';
import { useJiggle } from '../hooks/useJiggle';
import { EdgeShadow } from './EdgeShadow';
import { ExpenseCard } from './ExpenseCard';

/**
 * Serves as the card's flight time, the fading time of the shadow and the delay before a swipe is
 * counted, so a change here moves all three together.
 */
const SWIPE_OUT_MS = 300;
const SEAL_STAYS_MS = 500;
/**
 * A window taller than this asks for 150 points of travel before the full shadow shows, others for
 * 60.
 */
const TALL_WINDOW = 800;

const SWIPE_NAMES: Record<StackDirection, string> = {
  right: 'SwipeRight',
  left: 'SwipeLeft',
  top: 'SwipeTop',
  bottom: 'SwipeBottom',
};

type Props = {
  /**
   * Also the key of the card, and compared with `lastCardIndex` to find out whether the tutorial's
   * cards are done.
   */
  index: number;
  swipeDirection: SwipeDirection;
  initialDelay: number;
  animationDuration: number;
  animationDelay: number;
  /** Receives what starts and stops the hint. */
  loopAnimationRef: RefObject<HintLoop | null>;
  /** While something lies over the card. */
  isPaused: boolean;
  /**
   * Together with `stopAnimation` a dependency of the app state effect: a new function on each
   * render would subscribe anew each time.
   */
  startAnimation: () => void;
  stopAnimation: () => void;
  /**
   * Called at the start of a drag, but also on a press on the card and on a refused attempt.
   */
  onSwipeStart: () => void;
  onSwiped: () => void;
  onLastCardSwiped: () => void;
  setSwipeError: (direction: SwipeDirection) => void;
};

/** One sample card, which hints at the only way it can go. */
export const ExpenseCardStack = (props: Props) => {
  const { index, swipeDirection, loopAnimationRef, startAnimation, stopAnimation } = props;
  const { width, height } = useWindowDimensions();
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const expected = getSwipeCardDetails(swipeDirection);
  const { rotation, translationAxis, translateTo } = expected;

  const hint = useHintLoop(loopAnimationRef, props);
  // The hint value scales both movements: at 0 the card rests, at 0.5 it has gone half of
  // `translateTo` and turned by half of `rotation`.
  const hinting = useAnimatedStyle(() => {
    const offset = hint.value * translateTo;
    return {
      transform: [
        translationAxis === 'horizontal' ? { translateX: offset } : { translateY: offset },
        { rotate: `${hint.value * rotation}deg` },
      ],
    };
  });
  const swing = useJiggle();

  useEffect(() => {
    // Remembers the last state so that only a real change counts: going from active to inactive
    // and then to background stops the animation once, not twice.
    let isActive = currentAppState() === 'active';
    return subscribeToAppState((state) => {
      const wasActive = isActive;
      isActive = state === 'active';
      if (isActive && !wasActive) startAnimation();
      if (!isActive && wasActive) stopAnimation();
    });
  }, [startAnimation, stopAnimation]);

  const [sealType, setSealType] = useState<SealType>();
  // The end of a drag can come before the screen was drawn with the seal it led to.
  const seal = useRef<SealType>(undefined);
  const sealTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Keeps the ref and the state in step: the ref is for judging the drag, the state for drawing
  // the card. Without an argument it removes the seal.
  const showSeal = (next?: SealType) => {
    seal.current = next;
    setSealType(next);
  };
  // A seal still waiting to be removed must not set state after the card is gone.
  useEffect(() => () => clearTimeout(sealTimer.current), []);

  const fullShadow = useSharedValue(0);
  const edge = height > TALL_WINDOW ? 150 : 60;
  // Runs on the UI thread for the movement of a drag, hence the 'worklet' mark, and returns the
  // seal for it.
  const markOfDrag = useCallback(
    (dx: number, dy: number) => {
      'worklet';
      if (isIOS) {
        const travel = translationAxis === 'horizontal' ? dx : dy;
        // The sign turns travel in the right direction positive. With `translateTo` below zero and
        // an edge of 60, a `dx` of -70 gives 70 and the full shadow, while a `dx` of 70 gives -70
        // and none.
        fullShadow.value = travel * Math.sign(translateTo) >= edge ? 1 : 0;
      }
      return getSealType(dx, dy);
    },
    [edge, fullShadow, translateTo, translationAxis],
  );

  // The one answer to every wrong attempt: it logs the reason, reports a touch and the error to
  // the parent, and shakes the card.
  const refuse = (reason: string) => {
    logInfoEvent({ short_desc: reason, screen: 'swipeLearn' });
    props.onSwipeStart();
    props.setSwipeError(swipeDirection);
    swing.jiggle();
  };

  const handleDragStart = () => {
    // The timer of the previous drag could otherwise fire during this one and wipe its seal.
    clearTimeout(sealTimer.current);
    showSeal();
    props.onSwipeStart();
  };
  const handleDragEnd = () => {
    if (seal.current !== expected.sealType) refuse('wrongSwipe');
    fullShadow.value = withTiming(0, { duration: SWIPE_OUT_MS });
    // The timer calls `showSeal` without an argument, which removes the seal half a second after
    // the finger lifts.
    sealTimer.current = setTimeout(showSeal, SEAL_STAYS_MS);
  };

  const handleSwiped = (direction: StackDirection) => {
    // Not cancelled when the screen goes: the last card counts once it is on its way.
    setTimeout(() => {
      // The parent hears of the swipe first, and of the last card only after that.
      props.onSwiped();
      logInfoEvent({ short_desc: SWIPE_NAMES[direction] });
      if (index === lastCardIndex(isUnsureVariant)) props.onLastCardSwiped();
    }, SWIPE_OUT_MS);
  };

  const stack = useRef<CardStackHandle>(null);
  const performSwipe = (action: SwipeAction) => {
    // Unsure is accepted wherever the CPA answer is expected, since the sample cards are compared
    // by seal and both count as the same here.
    const meant = action === SWIPE_ACTIONS.unsure ? SWIPE_ACTIONS.cpa : action;
    if (meant !== expected.sealType) {
      refuse('wrongSwipeOnClick');
      return;
    }
    logInfoEvent({ short_desc: `swiped_${swipeDirection}OnClick`, screen: 'swipeLearn' });
    // Raises at once the shadow that a drag raises in `markOfDrag` after enough travel.
    if (isIOS) fullShadow.value = 1;
    stack.current?.swipe(STACK_DIRECTION[swipeDirection]);
  };

  return (
    <>
      <Animated.View style={[stackStyles.box, swing.style]}>
        <CardStack
          ref={stack}
          style={stackStyles.stack}
          cards={[
            {
              key: index,
              closed: closedDirectionsFor(swipeDirection),
              horizontalThreshold: width / 6,
              verticalThreshold: height / 10,
              content: (
                <Animated.View style={hinting}>
                  <ExpenseCard
                    merchantName={expected.merchantName}
                    totalAmount={expected.totalAmount}
                    sealType={sealType}
                    onCardPress={props.onSwipeStart}
                    performSwipe={performSwipe}
                  />
                </Animated.View>
              ),
            },
          ]}
          duration={SWIPE_OUT_MS}
          isPaused={props.isPaused}
          markOfDrag={markOfDrag}
          onDragStart={handleDragStart}
          onDragMark={(mark) => showSeal(mark as SealType)}
          onDragEnd={handleDragEnd}
          onSwiped={(_, direction) => handleSwiped(direction)}
          onArrowKey={(direction) => {
            // The right arrow key for this card sends it off by the same handle as a button does;
            // another one counts as a wrong swipe.
            if (direction === STACK_DIRECTION[swipeDirection]) stack.current?.swipe(direction);
            else refuse('wrongSwipe');
          }}
        />
      </Animated.View>
      <EdgeShadow swipeDirection={swipeDirection} fullOpacity={fullShadow} shadowOpacity={hint} />
    </>
  );
};

/**
 * The fixed height belongs to the box, since the stack inside only fills what its parent gives it.
 */
const stackStyles = StyleSheet.create({
  box: { width: '100%', height: CARD_HEIGHT },
  stack: { flex: 1, width: '90%', alignSelf: 'center' },
});
