/*
 * Runs the lesson as a small state machine. Each card goes from CARD_LOADER by a timer to
 * EXPENSE_CARD, by a swipe to POST_SWIPE, and when the message ends back to the loader with the
 * index one lower. The last card ends in COMPLETE before the review flow, and in isClosing for
 * other flows. Screens feed events in through the returned actions and draw from the returned
 * state; the hint animation is driven through a ref that they fill.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { SWIPE_LEARN_FLOW, type SwipeLearnFlow, TUTORIAL_TYPE } from '@/constants/classification';
import { useStable } from '@/kit/hooks/useStable';
import {
  logInfoEvent,
  logTutorialEndEvent,
  logTutorialStartEvent,
} from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import type { HintLoop } from '@/shared/SwipeLesson/useHintLoop';
import { markSwipeTutorialAsShown } from '@/store/slices/totalActions';
import { dispatch } from '@/store/storeRef';
import {
  FIRST_CARD_INDEX,
  getDirectionFromIndex,
  lastCardIndex,
  type SwipeDirection,
  SwipeLearnStage,
} from '../data/sampleCards';
import { JIGGLE_MS } from './useJiggle';

const FIRST_LOADER_MS = 2000;
const LOADER_MS = 1800;
const HINT_AGAIN_MS = 3000;
const ERROR_STAYS_MS = 2000;
const LAST_CARD_MS = 1500;

type Timer = ReturnType<typeof setTimeout>;

/** The course of the tutorial: which sample card is next, and what stands in its place meanwhile. */
export const useSwipeLearn = (routeFlow?: SwipeLearnFlow) => {
  // Only the first value counts: a route parameter that changes later does not switch the flow
  // midway.
  const [flow] = useState(routeFlow ?? SWIPE_LEARN_FLOW.POSSIBLE_CARDS);
  const isBeforeReview = flow === SWIPE_LEARN_FLOW.POSSIBLE_CARDS;
  const isUnsureVariant = useIsPossibleUnsureVariant();

  const [index, setIndex] = useState(FIRST_CARD_INDEX);
  const [stage, setStage] = useState<SwipeLearnStage>(SwipeLearnStage.CARD_LOADER);
  const [swipeError, showSwipeError] = useState<SwipeDirection>();
  const [isLoading, setIsLoading] = useState(!isBeforeReview);
  const [isClosing, setIsClosing] = useState(false);

  const swipeDirection = getDirectionFromIndex(index);
  const isLastCard = index === lastCardIndex(isUnsureVariant);

  // The first card waits 2000 ms and later ones 1800 ms. The cleanup stops an old timer from
  // moving a later stage on.
  useEffect(() => {
    if (stage !== SwipeLearnStage.CARD_LOADER) return;
    const wait = index === FIRST_CARD_INDEX ? FIRST_LOADER_MS : LOADER_MS;
    const timer = setTimeout(() => setStage(SwipeLearnStage.EXPENSE_CARD), wait);
    return () => clearTimeout(timer);
  }, [stage, index]);

  // Whoever comes back from where the closing text led finds the end of the tutorial, not its cover.
  useFocusEffect(useCallback(() => setIsClosing(false), []));

  const loopAnimationRef = useRef<HintLoop | null>(null);
  const hintTimer = useRef<Timer>(undefined);
  const errorTimer = useRef<Timer>(undefined);
  // Only the hint and error timers are cleared on leaving; the one for the last card runs on so
  // that completion is still recorded.
  useEffect(
    () => () => {
      clearTimeout(hintTimer.current);
      clearTimeout(errorTimer.current);
    },
    [],
  );

  const startAnimation = () => loopAnimationRef.current?.start();
  const stopAnimation = () => {
    // A waiting restart has to go first, or it would start the hint again after the reset.
    clearTimeout(hintTimer.current);
    loopAnimationRef.current?.reset();
  };

  // After card 4 the loader returns with index 3; after the last card the index jumps to 0,
  // whichever variant is on.
  const endMessage = () => {
    logInfoEvent({ short_desc: `swiped_${swipeDirection}OnClick`, screen: 'swipeLearn' });
    if (!isLastCard) setStage(SwipeLearnStage.CARD_LOADER);
    setIndex(isLastCard ? 0 : index - 1);
  };

  const actions = useStable({
    startAnimation,
    stopAnimation,
    onSwipeStart: () => {
      stopAnimation();
      // The hint comes back 3000 ms after the latest swipe began, unless the card is swiped away
      // before that.
      hintTimer.current = setTimeout(startAnimation, HINT_AGAIN_MS);
    },
    setSwipeError: (direction: SwipeDirection) => {
      // Without this, the timer of an earlier wrong swipe would cut the new error short.
      clearTimeout(errorTimer.current);
      showSwipeError(direction);
      // JIGGLE_MS is 200 + 5 × 100 = 700, so the error stays for 2700 ms.
      errorTimer.current = setTimeout(() => showSwipeError(undefined), JIGGLE_MS + ERROR_STAYS_MS);
    },
    onSwiped: () => {
      clearTimeout(hintTimer.current);
      setStage(SwipeLearnStage.POST_SWIPE);
    },
    // Whoever has swiped the last card has seen the tutorial, even if they leave before it says so.
    onLastCardSwiped: () => {
      setTimeout(() => {
        logTutorialEndEvent({ tutorial: TUTORIAL_TYPE.SWIPE });
        webengageTrackEvent('SwipeDemocompleted');
        dispatch(markSwipeTutorialAsShown());
        // Here endMessage sets the index to 0 and COMPLETE then sets the stage, so isFinished
        // holds on both counts.
        if (isBeforeReview) {
          endMessage();
          setStage(SwipeLearnStage.COMPLETE);
        } else setIsClosing(true);
      }, LAST_CARD_MS);
    },
    onPostSwipeAnimationEnds: endMessage,
    onLoaded: () => {
      logTutorialStartEvent({ tutorial: TUTORIAL_TYPE.SWIPE });
      setIsLoading(false);
    },
  });

  return {
    ...actions,
    flow,
    index,
    stage,
    swipeDirection,
    swipeError,
    isLoading,
    isClosing,
    isFinished: index === 0 || stage === SwipeLearnStage.COMPLETE,
    loopAnimationRef,
  };
};
