/*
 * Drives the review step that stands before a flow. It derives the rows from the expenses it is
 * given, opens the screen for a chosen bucket, and calls onDone once the screen is focused with no
 * rows left. Skipping either goes to the caller's onSkip or opens a prompt, from which the user
 * goes on or returns to the review. Callbacks that may run later read the store again instead of
 * relying on the rendered rows.
 */
import { CommonActions, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { BUCKET, type Bucket } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { getExpenseStats } from '@/services/transactions/selectors';
import { dispatch, getState } from '@/store/storeRef';
import { flowTexts, type ReviewFlow } from './flowTexts';
import { getReviewBucketData, type ReviewBucketRow } from './reviewBuckets';

export type FinishReviewOptions = {
  currentFlow: ReviewFlow;
  /** Nothing is left to review: the flow goes on. */
  onDone: () => void;
  /** Takes the place of the prompt. */
  onSkip?: () => void;
  /** The user goes on although the prompt advised against it. */
  onSkipPrompt?: () => void;
};

/** What is left now, not when a function was handed to another screen. */
const rowsNow = () => {
  const { transactionsData, appYear } = getState();
  return getReviewBucketData(getExpenseStats(transactionsData.allYearsExpenses[appYear]));
};

export const useFinishReview = (
  options: FinishReviewOptions,
  expenses: readonly TransactionRecord[] | null,
) => {
  const { currentFlow } = options;
  const navigation = useAppNavigation();
  const { name: ownRoute } = useRoute();
  const isFocused = useIsFocused();
  const [isPromptOpen, setIsPromptOpen] = useState(false);
  const rows = expenses ? getReviewBucketData(getExpenseStats(expenses)) : [];
  // Null expenses also give no rows, so they are told apart here; otherwise the flow would go on
  // before there was anything to judge.
  const isDone = expenses !== null && rows.length === 0;

  // Runs on mount and again if the flow changes, so the way back is offered as soon as the review
  // starts, for the year then set in the store.
  useEffect(() => {
    dispatch(flowTexts[currentFlow].setShowResumePopUpValue(true, getState().appYear));
  }, [currentFlow]);

  // Handed to PossibleCards as a parameter and called from there. If other buckets still hold
  // expenses, it returns to the route this hook runs in: pop goes back to the existing screen
  // instead of adding one, and merge keeps its parameters.
  const onDoneReview = () => {
    if (rowsNow().length === 0) options.onDone();
    else
      navigation.dispatch(CommonActions.navigate(ownRoute, undefined, { merge: true, pop: true }));
  };
  // Uses actions, which is declared further down. That works because a bucket is opened only after
  // the render has finished.
  const openBucket = (bucket: Bucket) => {
    if (bucket === BUCKET.NORMAL)
      navigation.navigate('PossibleCards', { onDoneReview: actions.onDoneReview });
    else if (bucket === BUCKET.LATER) navigation.navigate('LaterScreen');
    else
      navigation.navigate('CPAQueries', { screen: 'CPAQueries', params: { type: 'TXN_RELATED' } });
  };

  const actions = useStable({
    onDone: () => options.onDone(),
    onDoneReview,
    handlePressReviewBucket: ({ title, bucket, count }: ReviewBucketRow) => {
      logClickEvent({
        short_desc: `FinishReview${title}`,
        text: title,
        type: CLICK_EVENT_TYPE.CARD,
        extraParams: { appFlow: currentFlow, pending: count },
      });
      openBucket(bucket);
    },
    pressSkip: () => {
      // A caller with its own onSkip replaces both the click event and the prompt.
      if (options.onSkip) {
        options.onSkip();
        return;
      }
      logClickEvent({
        short_desc: 'Skip',
        text: 'Skip',
        type: CLICK_EVENT_TYPE.TEXT,
        extraParams: { interface: `${currentFlow}:FinishReview` },
      });
      setIsPromptOpen(true);
    },
    closePrompt: () => setIsPromptOpen(false),
    skipAnyway: () => {
      setIsPromptOpen(false);
      options.onSkipPrompt?.();
    },
    gotoReviewExpenses: () => {
      setIsPromptOpen(false);
      // Takes the first bucket that still holds something: with Possible at 0, CPA at 2 and Later
      // at 1, the CPA screen opens.
      const [first] = rowsNow();
      if (first) openBucket(first.bucket);
      else options.onDone();
    },
  });

  // Waits for focus, so that the flow does not go on from underneath another screen on which the
  // last expense was decided.
  useEffect(() => {
    if (isFocused && isDone) actions.onDone();
  }, [isFocused, isDone, actions]);

  return { ...actions, rows, isFocused, isPromptOpen };
};
