/*
 * Puts one sample card in a stack that lets it go in a single direction. During a drag the
 * position is turned into a seal, which is kept until the release and compared there with the
 * expected one. Buttons and arrow keys are checked before the stack is told to swipe. Wrong
 * attempts meet in refuse and successful ones in handleSwiped, which reports to the lesson once
 * the card has flown out.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { withTiming } from 'react-native-reanimated';
import { SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { getSealType, type SealType } from '@/constants/helpers/seal';
import { CardStack, type CardStackHandle, type StackDirection } from '@/kit/CardStack';
import { isIOS } from '@/platform/device';
import { logInfoEvent } from '@/services/analytics/events';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import { type CardHintProps, useCardHint } from '@/shared/SwipeLesson/useCardHint';
import {
  closedDirectionsFor,
  getSwipeCardDetails,
  lastCardIndex,
  STACK_DIRECTION,
  type SwipeDirection,
} from '../data/sampleCards';
import { useCardHeight } from '../hooks/useCardHeight';
import { useJiggle } from '../hooks/useJiggle';
import { EdgeShadow } from './EdgeShadow';
import { ExpenseCard } from './ExpenseCard';

/**
 * Also the delay before a swipe is reported, so the lesson does not replace the card while it is
 * still flying.
 */
const SWIPE_OUT_MS = 300;
const SEAL_STAYS_MS = 500;

/**
 * The stack speaks of top and bottom where the lesson says up and down; STACK_DIRECTION translates
 * from the lesson to the stack.
 */
const SWIPE_NAMES: Record<StackDirection, string> = {
  right: 'SwipeRight',
  left: 'SwipeLeft',
  top: 'SwipeTop',
  bottom: 'SwipeBottom',
};

type Props = CardHintProps & {
  index: number;
  swipeDirection: SwipeDirection;
  /** While something lies over the card. */
  isPaused: boolean;
  onSwipeStart: () => void;
  onSwiped: () => void;
  onLastCardSwiped: () => void;
  setSwipeError: (direction: SwipeDirection) => void;
};

/** One sample card, which hints at the only way it can go. */
export const ExpenseCardStack = (props: Props) => {
  const { index, swipeDirection } = props;
  const { width, height } = useWindowDimensions();
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const expected = getSwipeCardDetails(swipeDirection);
  const { hint, hinting, fullShadow, lightEdge } = useCardHint(expected, props);
  const swing = useJiggle();
  const cardHeight = useCardHeight();

  const [sealType, setSealType] = useState<SealType>();
  // The end of a drag can come before the screen was drawn with the seal it led to.
  const seal = useRef<SealType>(undefined);
  const sealTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const showSeal = (next?: SealType) => {
    seal.current = next;
    setSealType(next);
  };
  // Without this the seal's timer could still fire after the card has been replaced.
  useEffect(() => () => clearTimeout(sealTimer.current), []);

  // Runs on the UI thread during the drag, so it must not touch React state. The seal it returns
  // comes back through onDragMark, where showSeal can store it.
  const markOfDrag = useCallback(
    (dx: number, dy: number) => {
      'worklet';
      lightEdge(dx, dy);
      return getSealType(dx, dy);
    },
    [lightEdge],
  );

  // Shared by wrong drags, buttons and keys. The message is given the expected direction, so it
  // tells the user what to do rather than what went wrong.
  const refuse = (reason: string) => {
    logInfoEvent({ short_desc: reason, screen: 'swipeLearn' });
    props.onSwipeStart();
    props.setSwipeError(swipeDirection);
    swing.jiggle();
  };

  const handleDragStart = () => {
    // A timer left from the drag before would wipe the new seal: let go, start again after 300 ms,
    // and the old timer would fire 200 ms into the new drag.
    clearTimeout(sealTimer.current);
    showSeal();
    props.onSwipeStart();
  };
  const handleDragEnd = () => {
    // Compares the seal, not the distance. A short drag the right way passes here and the card
    // simply returns; one that earned no seal is refused like one to the wrong side.
    if (seal.current !== expected.sealType) refuse('wrongSwipe');
    fullShadow.value = withTiming(0, { duration: SWIPE_OUT_MS });
    // The timer calls showSeal without an argument, which clears the seal.
    sealTimer.current = setTimeout(showSeal, SEAL_STAYS_MS);
  };

  const handleSwiped = (direction: StackDirection) => {
    // Not cancelled when the screen goes: the last card counts once it is on its way.
    setTimeout(() => {
      props.onSwiped();
      logInfoEvent({ short_desc: SWIPE_NAMES[direction] });
      // Indexes count down, so the last card is 2 with Unsure and 1 without it. The swipe itself
      // is reported first, then the end of the lesson.
      if (index === lastCardIndex(isUnsureVariant)) props.onLastCardSwiped();
    }, SWIPE_OUT_MS);
  };

  const stack = useRef<CardStackHandle>(null);
  const performSwipe = (action: SwipeAction) => {
    // Unsure takes the place of Ask CPA on the card that goes up, and that card expects the CPA
    // seal, so the two count as the same answer.
    const meant = action === SWIPE_ACTIONS.unsure ? SWIPE_ACTIONS.cpa : action;
    if (meant !== expected.sealType) {
      refuse('wrongSwipeOnClick');
      return;
    }
    logInfoEvent({ short_desc: `swiped_${swipeDirection}OnClick`, screen: 'swipeLearn' });
    // A press has no drag that could light the edge, so the glow is set to full here.
    if (isIOS) fullShadow.value = 1;
    stack.current?.swipe(STACK_DIRECTION[swipeDirection]);
  };

  // The jiggle moves the outer box and the hint the view inside the card, so the two animations do
  // not overwrite each other's styles. The glow lies outside both and stays still. The distance
  // needed follows the window: at 360 by 800 it is 60 sideways and 80 upright.
  return (
    <>
      <Animated.View style={[stackStyles.box, { height: cardHeight }, swing.style]}>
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
            if (direction === STACK_DIRECTION[swipeDirection]) stack.current?.swipe(direction);
            else refuse('wrongSwipe');
          }}
        />
      </Animated.View>
      <EdgeShadow swipeDirection={swipeDirection} fullOpacity={fullShadow} shadowOpacity={hint} />
    </>
  );
};

const stackStyles = StyleSheet.create({
  box: { width: '100%' },
  stack: { flex: 1, width: '90%', alignSelf: 'center' },
});
