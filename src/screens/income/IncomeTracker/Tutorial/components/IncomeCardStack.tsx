/*
 * Runs one lesson: a single sample card that can be dragged or sent off by its button, with a glow
 * at the edge it should reach. The swipe direction selects the sample, which supplies the texts,
 * the accepted action and the way out. Drag and button both end in the stack's swipe callback, and
 * the parent hears of it only once the flight is over.
 */
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { withTiming } from 'react-native-reanimated';
import { CardStack, type CardStackHandle, type StackDirection } from '@/kit/CardStack';
import { useIsSideways } from '@/kit/hooks';
import { isIOS } from '@/platform/device';
import { logInfoEvent } from '@/services/analytics/events';
import { type CardHintProps, useCardHint } from '@/shared/SwipeLesson/useCardHint';
import type { IncomeAction } from '../../PossibleIncome/data/incomeActions';
import { getSwipeCardDetails, type SwipeDirection } from '../data/lessons';
import { EdgeShadow } from './EdgeShadow';
import { IncomeCard } from './IncomeCard';

/**
 * Used for the stack's animation and for the delay before reporting, which must stay equal, or the
 * outcome would appear too early or too late.
 */
const SWIPE_OUT_MS = 500;
const CARD_HEIGHT = 460;
/** Of the window, so that the card fits under its instruction. */
const LARGEST_SHARE = { upright: 0.65, sideways: 0.5 };
/**
 * The open direction is filtered out of this list and the other three are closed to drags.
 */
const ALL: StackDirection[] = ['left', 'right', 'top', 'bottom'];

type Props = CardHintProps & {
  index: number;
  swipeDirection: SwipeDirection;
  /** While something lies over the card. */
  isPaused: boolean;
  /**
   * Called as a drag starts; a press on a button does not go through it.
   */
  onSwipeStart: () => void;
  onSwiped: () => void;
};

/** One sample deposit, which can leave in one direction only. */
export const IncomeCardStack = (props: Props) => {
  const { index, swipeDirection, isPaused, onSwipeStart, onSwiped } = props;
  // Distances scale with the window: a drag counts after a sixth of the width or a tenth of the
  // height, so 65 points across and 80 down in a window of 390 by 800.
  const { width, height } = useWindowDimensions();
  const share = useIsSideways() ? LARGEST_SHARE.sideways : LARGEST_SHARE.upright;
  // Upright, a window 800 high would allow 520, so the cap of 460 applies; one 600 high gives 390.
  // Sideways, 600 gives 300.
  const cardHeight = Math.min(CARD_HEIGHT, height * share);
  const sample = getSwipeCardDetails(swipeDirection);
  const { hint, hinting, fullShadow, lightEdge } = useCardHint(sample, props);
  const stack = useRef<CardStackHandle>(null);

  // A worklet, so it can follow the finger on the UI thread without waiting for JavaScript. It
  // only lights the edge, and returning undefined means it reports no mark for the drag.
  const markOfDrag = useCallback(
    (dx: number, dy: number) => {
      'worklet';
      lightEdge(dx, dy);
      return undefined;
    },
    [lightEdge],
  );

  const flight = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Clears a pending report on unmount, so leaving in mid-flight neither moves the lessons on nor
  // logs a swipe.
  useEffect(() => () => clearTimeout(flight.current), []);
  const handleSwiped = () => {
    flight.current = setTimeout(() => {
      // The parent is told first and the event logged after it, so a swipe is recorded only when
      // its flight has run to the end.
      onSwiped();
      logInfoEvent({ short_desc: sample.event });
    }, SWIPE_OUT_MS);
  };
  const performSwipe = (action: IncomeAction) => {
    // The buttons are all present on the card, but only the one being taught works. This is the
    // counterpart of the closed directions for drags.
    if (action !== sample.action) return;
    if (isIOS) fullShadow.value = 1;
    // Goes through the stack so that a press flies out like a drag and arrives at the same
    // `handleSwiped`.
    stack.current?.swipe(sample.leavesTo);
  };

  return (
    <>
      <CardStack
        ref={stack}
        style={[styles.stack, { height: cardHeight }]}
        cards={[
          {
            key: index,
            closed: ALL.filter((direction) => direction !== sample.leavesTo),
            horizontalThreshold: width / 6,
            verticalThreshold: height / 10,
            content: (
              <Animated.View style={hinting}>
                <IncomeCard
                  height={cardHeight}
                  merchantName={sample.merchantName}
                  totalAmount={sample.totalAmount}
                  performSwipe={performSwipe}
                />
              </Animated.View>
            ),
          },
        ]}
        duration={SWIPE_OUT_MS}
        isPaused={isPaused}
        markOfDrag={markOfDrag}
        onDragStart={onSwipeStart}
        onDragEnd={() => {
          fullShadow.value = withTiming(0);
        }}
        onSwiped={handleSwiped}
      />
      <EdgeShadow swipeDirection={swipeDirection} fullOpacity={fullShadow} shadowOpacity={hint} />
    </>
  );
};

const styles = StyleSheet.create({
  stack: { width: '90%', alignSelf: 'center' },
});
