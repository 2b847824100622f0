/*
 * Runs the review of one recommendation from its first question to its removal. The expenses still
 * in doubt are recomputed from the store's year list, so marking one shrinks the items. An answer,
 * a call of complete or an empty list leads to finish, which removes the recommendation and opens
 * the success screen. Two refs carry facts between renders without causing any: whether an action
 * was reported and whether the review is over.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useStable } from '@/kit/hooks/useStable';
import { goBack } from '@/kit/NavBar/goBack';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { removeRecommendation } from '@/services/transactions/recommendations';
import type { ListAction } from '@/shared/TransactionList';
import { useYearExpenses } from '@/shared/WaitForTransactions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { type Answer, expensesToReview, type Review, reasonOf } from '../data/reviews';

/**
 * Wording for the analytics log; an action without an entry is logged with an empty text.
 */
const ACTION_TEXTS: Partial<Record<SwipeAction, string>> = {
  [SWIPE_ACTIONS.accept]: 'Mark as Deduction',
  [SWIPE_ACTIONS.reject]: 'Mark as Non-Deduction',
  [SWIPE_ACTIONS.editCategory]: 'Edit Category',
};

/** A review ends once: by an answer, by the user's word, or when nothing is left to decide. */
export const useExpenseReview = (review: Review) => {
  const { recommendation, kind } = review;
  const navigation = useAppNavigation();
  const expenses = useYearExpenses();
  const items = useMemo(() => expenses && expensesToReview(review, expenses), [review, expenses]);
  const appYear = useSelector((state) => state.appYear);
  // The year at mount, kept to notice that the user has switched to another one.
  const [ownYear] = useState(appYear);
  const [isSelecting, setIsSelecting] = useState(false);
  const hasReported = useRef(false);
  const isDone = useRef(false);

  const left = items?.length;
  const atFirst = useRef(left);
  // Keeps the first known count: it stays undefined while the expenses load and is then set once.
  // With 5 at first and 4 left, hasChanged is true even before the list reports.
  atFirst.current ??= left;
  // The list reports an action once it is saved; that fewer expenses are left shows sooner.
  const hasChanged = () => hasReported.current || (left ?? 0) < (atFirst.current ?? 0);

  const log = (short_desc: string, text: string) =>
    logClickEvent({
      short_desc,
      text,
      type: CLICK_EVENT_TYPE.TERTIARY,
      screen: recommendation.type,
    });
  const finish = (remove_reason: string) => {
    // Set before the dispatch and the navigation, because the list may become empty or the screen
    // regain focus afterwards, and complete must then do nothing.
    isDone.current = true;
    const preference = { mark_as_reviewed: true, can_show: false, remove_reason } as const;
    void dispatch(removeRecommendation(recommendation.id, true, preference));
    navigation.navigate('ReviewedSuccessfully');
  };
  const operations = useStable({
    complete: () => {
      if (isDone.current) return;
      log(hasChanged() ? 'changes_made' : 'no_changes_made', 'review complete');
      finish(reasonOf(kind, hasChanged()));
    },
    answer: (answer: Answer) => {
      // For a kind whose answerToSelect is 'Yes', 'Yes' opens the selection and 'No' ends the
      // review with 'No' as the reason; for the other kind it is reversed.
      if (answer === kind.answerToSelect) setIsSelecting(true);
      else if (!isDone.current) finish(answer);
    },
    onAction: ({ txns, actionType }: ListAction) => {
      hasReported.current = true;
      log(txns.map(({ id }) => id).join(', '), ACTION_TEXTS[actionType] ?? '');
    },
  });

  const { complete } = operations;
  useFocusEffect(
    useCallback(() => {
      // Another year has other expenses: that none are left there says nothing.
      if (appYear !== ownYear) goBack(navigation);
      else if (left === 0) complete();
    }, [appYear, ownYear, left, complete, navigation]),
  );
  return { ...operations, items, isSelecting };
};
