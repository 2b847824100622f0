/*
 * Decides when the home presents the tracker. Scroll and touch events feed a timer, and once the
 * list rests after passing its middle, the prompt is asked for if the user qualifies. Closing the
 * sheet stores a flag that rules out further openings.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStable } from '@/kit/hooks/useStable';
import {
  useIsFinancialTrackerSetupDone,
  useIsUserUsingExpenseFeature,
} from '@/shared/hooks/financialTracker';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { usePrompt } from '../hooks/usePrompt';

const { isFTInterventionShown: SHOWN } = PERSIST_REDUX_PATHS;

/**
 * Compares the middle of the visible part with the middle of the content. With a height of 700 in
 * 3000, an offset of 1100 gives 1450 against 1500 and is too little, while 1200 gives 1550 and is
 * enough.
 */
const isHalfwayDown = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height / 2 > contentSize.height / 2;

const REST_MS = 300;

/** Calls `onRest` when the list has come to rest and no finger holds it. */
const useScrollRest = (onRest: () => void) => {
  // The handlers below are rebuilt when `rest` changes, and a rebuild would forget a finger that
  // is still down.
  const { rest } = useStable({ rest: onRest });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useMemo(() => {
    let isHeld = false;
    // Each call starts the count afresh, so only 300 ms without an event count as rest. While the
    // list is held, the old timer is cleared and none is started.
    const wait = () => {
      clearTimeout(timer.current);
      if (!isHeld) timer.current = setTimeout(rest, REST_MS);
    };
    const holdWhen = (held: boolean) => () => {
      isHeld = held;
      wait();
    };
    const [hold, release] = [holdWhen(true), holdWhen(false)];
    return {
      noteScroll: wait,
      // A phone takes the touch away from the page as soon as the finger drags, a browser does not.
      touches: {
        onScrollBeginDrag: hold,
        onScrollEndDrag: release,
        onTouchStart: hold,
        onTouchEnd: release,
        onTouchCancel: release,
      },
    };
  }, [rest]);
};

/** Opens the tracker's introduction, once, after the home has been scrolled halfway down. */
export const useFinancialTrackerIntervention = (isFocused: boolean) => {
  // It goes down while the tracker opens over the home.
  const [isContinued, setIsContinued] = useState(false);
  // Without `isContinued` the prompt would lose its permission as soon as the tracker takes the
  // focus from the home.
  const { isOpen, ask, close } = usePrompt(isFocused || isContinued);
  const isUserUsingExpenseFeature = useIsUserUsingExpenseFeature();
  const isSetupDone = useIsFinancialTrackerSetupDone();
  const isShown = useSelector(({ persistedUserData }) => persistedUserData[SHOWN]);
  const mayOpen = isUserUsingExpenseFeature && !isSetupDone && !isShown;

  const hasReached = useRef(false);
  const { noteScroll, touches } = useScrollRest(() => {
    if (mayOpen && isFocused && hasReached.current) ask();
    hasReached.current = false;
  });
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // Once reached, the middle stays reached until the next rest, even if the list is scrolled
      // back up before then. Each rest clears it, whether or not the prompt was asked for.
      hasReached.current ||= isHalfwayDown(nativeEvent);
      noteScroll();
    },
    [noteScroll],
  );
  const onCloseFTIntervention = useCallback(() => {
    dispatch(savePersistedData(SHOWN, true));
    setIsContinued(false);
    close();
  }, [close]);
  return {
    scrollProps: useMemo(() => ({ ...touches, onScroll }), [touches, onScroll]),
    isFTInterventionVisible: isOpen,
    onContinue: useCallback(() => setIsContinued(true), []),
    onCloseFTIntervention,
  };
};
