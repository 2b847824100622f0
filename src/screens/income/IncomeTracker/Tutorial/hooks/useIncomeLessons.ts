/*
 * Keeps the state of the tutorial and hands out the callbacks that move it along. In a lesson
 * onSwipeStart, onSwiped and onOutcomeEnd follow one another, and the last lowers the index, from
 * 3 down to 0. Two refs, filled by the arrow and the card, let one call start or reset both hints.
 * Depending on the flow, a loader comes before the lessons and a closing text after them.
 */
import { useEffect, useRef, useState } from 'react';
import { SWIPE_LEARN_FLOW, type SwipeLearnFlow, TUTORIAL_TYPE } from '@/constants/classification';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { GO_TO_SECURELY_LINK_EXPENSES } from '@/flows/levels/events';
import { useStable } from '@/kit/hooks/useStable';
import { logTutorialEndEvent, logTutorialStartEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import type { HintLoop } from '@/shared/SwipeLesson/useHintLoop';
import { FIRST_LESSON, getDirectionFromIndex } from '../data/lessons';

const HINT_AGAIN_MS = 5000;

/** The course of the tutorial: which gesture is taught, and what lies over it meanwhile. */
export const useIncomeLessons = (routeFlow?: SwipeLearnFlow) => {
  const { send } = useLevelsSubscriber();
  // Fixed at mount, so a later change of the route's parameter does not switch a tutorial under
  // way.
  const [flow] = useState(routeFlow ?? SWIPE_LEARN_FLOW.POSSIBLE_CARDS);
  const isBeforeReview = flow === SWIPE_LEARN_FLOW.POSSIBLE_CARDS;

  const [index, setIndex] = useState(FIRST_LESSON);
  const [isStartShown, setIsStartShown] = useState(true);
  const [isLoading, setIsLoading] = useState(!isBeforeReview);
  const [isOutcomeShown, setIsOutcomeShown] = useState(false);
  /** Undefined until the closing text has had its turn; it has only one. */
  const [isClosing, setIsClosing] = useState<boolean>();

  const arrowLoopRef = useRef<HintLoop | null>(null);
  const cardLoopRef = useRef<HintLoop | null>(null);
  const hintTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Reads the ref at unmount and so clears whichever timer is pending by then.
  useEffect(() => () => clearTimeout(hintTimer.current), []);

  const startAnimation = () => {
    arrowLoopRef.current?.start();
    cardLoopRef.current?.start();
  };
  const stopAnimation = () => {
    clearTimeout(hintTimer.current);
    arrowLoopRef.current?.reset();
    cardLoopRef.current?.reset();
  };

  const actions = useStable({
    startAnimation,
    stopAnimation,
    startTutorial: () => setIsStartShown(false),
    playAgain: () => setIndex(FIRST_LESSON),
    onLoaded: () => {
      logTutorialStartEvent({ tutorial: TUTORIAL_TYPE.SWIPE });
      setIsLoading(false);
    },
    onSwipeStart: () => {
      // Clears the earlier timer too, so after several touches one is pending and the hints return
      // 5000 ms after the last touch.
      stopAnimation();
      hintTimer.current = setTimeout(startAnimation, HINT_AGAIN_MS);
    },
    onSwiped: () => {
      // Otherwise the timer set in onSwipeStart could start the hints during a later lesson.
      clearTimeout(hintTimer.current);
      setIsOutcomeShown(true);
    },
    onOutcomeEnd: () => {
      setIsOutcomeShown(false);
      setIndex(index - 1);
      // Here index is still the lesson just finished: 3 and 2 stop at this line, 1 goes on to
      // report the end.
      if (index > 1) return;
      logTutorialEndEvent({ tutorial: TUTORIAL_TYPE.SWIPE });
      webengageTrackEvent('IncomeSwipeDemocompleted', {});
      // After onClosed the value is false, not undefined, so a repeat through playAgain brings no
      // second closing text.
      if (!isBeforeReview && isClosing === undefined) setIsClosing(true);
    },
    onClosed: () => {
      setIsClosing(false);
      if (flow === SWIPE_LEARN_FLOW.UNLINKED_SCREEN) send(GO_TO_SECURELY_LINK_EXPENSES);
    },
  });

  return {
    ...actions,
    flow,
    index,
    swipeDirection: getDirectionFromIndex(index),
    isStartShown,
    isLoading,
    isOutcomeShown,
    isClosing: isClosing === true,
    arrowLoopRef,
    cardLoopRef,
  };
};
