import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { QTC_FEEDBACK_TIMEOUT } from '@/constants/quarterlyTax';
import { useBackHandler } from '@/kit/hooks';
import { isAttentionHeld } from '@/kit/Layers';
import { getState } from '@/store/storeRef';
import { FEEDBACK_TYPE, type FeedbackDrawer } from './feedback';

/** How long the question waits for each look whether somebody is still busy. */
const NEXT_TRY = 2000;

const isShown = () => getState().qtcFlow.qtcFeedbackShownOnce;

/** Asks once how people like the calculator: after a while, or when they are about to leave. */
export const useFeedbackPrompt = (leave: () => void) => {
  const drawer = useRef<FeedbackDrawer>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const startTimer = useCallback(() => {
    if (isShown()) return;
    clearTimeout(timer.current);
    const ask = () => {
      if (isShown()) return;
      if (isAttentionHeld()) timer.current = setTimeout(ask, NEXT_TRY);
      else drawer.current?.open(FEEDBACK_TYPE.DEFAULT);
    };
    timer.current = setTimeout(ask, QTC_FEEDBACK_TIMEOUT);
  }, []);
  useFocusEffect(startTimer);
  useEffect(() => () => clearTimeout(timer.current), []);

  const goBack = () => {
    if (isShown()) leave();
    else drawer.current?.open(FEEDBACK_TYPE.BACK_PRESS);
  };
  useBackHandler(goBack);
  return { drawer, goBack, startTimer };
};
