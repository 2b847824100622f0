/*
 * Feeds the card review screen: it turns the selected year's expenses and their grouping into a
 * queue of groups, and decides whether the cards or the closing screen are shown. A decision
 * changes the store, and the queue is derived from it again; the screen, however, is state of its
 * own and changes only at set moments. These are a new year or notified expense, the end of the
 * review, and cards that come back. Undo and completion read the queue of the current render and
 * start the fetches that follow from it.
 */
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_CURR_YEAR } from '@/constants/years';
import type {
  TransactionId,
  TransactionRecord,
  UndoStackEntry,
} from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import type { IconType } from '@/kit/Icon';
import type { AppNavigation } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { useEffectEvent } from '@/platform/effectEvent';
import { onHardwareBack } from '@/platform/hardwareBack';
import { setCurrentYear } from '@/services/actions/session';
import {
  logGenericEvent,
  logInfoEvent,
  logPossibleCompleteEvent,
} from '@/services/analytics/events';
import { amplitudeSetUserProperty, captureSentryException } from '@/services/analytics/sinks';
import { postReachedPossibleComplete } from '@/services/api/users';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { fetchRecommendations } from '@/services/transactions/recommendations';
import { popUndoStack } from '@/services/transactions/undo';
import { keepUnchangedGroups } from '@/shared/SwipeCard/keepUnchangedGroups';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import {
  buildReviewQueue,
  deductionsTotal,
  groupingOf,
  isInAnyGroup,
  notificationIdOf,
  type ReviewGroup,
  remainingExpenses,
} from '../data/reviewQueue';

export const SCREENS = { CardScreen: 'CardScreen', AllReviewed: 'AllReviewed' } as const;

export type PossibleCardsParams = {
  showHomeBtn?: boolean;
  notificationTxnId?: number | string;
  /**
   * When given, it takes the place of the closing screen at the end of the review.
   */
  onDoneReview?: () => void;
};

export type ReviewNavigation = Pick<
  AppNavigation,
  'isFocused' | 'canGoBack' | 'goBack' | 'navigate' | 'reset'
>;

export type PossibleCardsProps = {
  navigation: ReviewNavigation;
  route: { params?: PossibleCardsParams };
};

/**
 * One shared empty list, because a new one on each render would count as a change for the memos
 * below.
 */
const NO_EXPENSES: TransactionRecord[] = [];
const NO_GROUPS: ReviewGroup[] = [];

/** Leaves the screen, unless something else lies over it. True: the press was used. */
export const leaveReview = (navigation: ReviewNavigation): boolean => {
  if (!navigation.isFocused()) return false;
  // With nothing to go back to, for example when the screen is the first in the stack, the way out
  // leads home.
  if (navigation.canGoBack()) navigation.goBack();
  else goBackToHome(navigation);
  return true;
};

export const usePossibleCards = ({ navigation, route }: PossibleCardsProps) => {
  const { params } = route;
  const appYear = useSelector((state) => state.appYear);
  const { allYearsExpenses, allYearsParentExpenses, undoCardStack, itemizedData } = useSelector(
    (state) => state.transactionsData,
  );
  const possibleToShow = useSelector((state) => state.possibleTxnsData.possibleToShow[appYear]);
  const expenses = allYearsExpenses[appYear] ?? NO_EXPENSES;
  const grouping = groupingOf(possibleToShow);

  const [notificationId, setNotificationId] = useState<TransactionId>();
  const [splitUndoExpense, setSplitUndoExpense] = useState<TransactionRecord>();

  const possibleExpensesObject = remainingExpenses(expenses);
  // The groups of the last committed render, against which the next queue is compared so that
  // untouched groups stay the same arrays.
  const shownGroups = useRef(NO_GROUPS);
  const queue = useMemo(() => {
    const next = buildReviewQueue(possibleExpensesObject, grouping, notificationId);
    return { ...next, groups: keepUnchangedGroups(shownGroups.current, next.groups) };
  }, [possibleExpensesObject, grouping, notificationId]);
  // Written after the commit, not during the render, so a render that is thrown away leaves the
  // comparison as it was.
  useEffect(() => {
    shownGroups.current = queue.groups;
  }, [queue]);

  const possibleExpenses = useMemo(
    () => Object.values(possibleExpensesObject),
    [possibleExpensesObject],
  );
  // The same key order in which buildReviewQueue goes through the categories.
  const learningCategoryArr = useMemo(() => Object.keys(grouping ?? {}), [grouping]);
  const [screen, setScreen] = useState<keyof typeof SCREENS>(
    queue.groups.length === 0 ? SCREENS.AllReviewed : SCREENS.CardScreen,
  );
  /** Cards may come yet: those that an undo brings back, or that a bank delivers late. */
  const [isReturning, setIsReturning] = useState(queue.groups.length === 0);

  // Keeps the number from the first render, so the event tells how many expenses the review opened
  // with.
  const firstCount = useRef(possibleExpenses.length);
  useEffect(() => {
    logInfoEvent({
      short_desc: 'possible_expenses_count',
      extraParams: { expense_count: firstCount.current },
    });
  }, []);

  useEffect(() => {
    const id = notificationIdOf(params?.notificationTxnId);
    // A missing or unusable id changes neither the year nor the queue.
    if (id === undefined) return;
    // The notified expense is looked up among those of the selected year, so the year is switched
    // along with the id. Once that expense is decided, the lookup finds nothing and the queue goes
    // on in its usual order.
    dispatch(setCurrentYear(APP_CURR_YEAR));
    logGenericEvent('NOTIFICATION', { ACTION: 'OPEN' });
    setNotificationId(id);
  }, [params]);

  // Read from the store at the time of the call, as the stack may have changed since the last
  // render.
  const latestDecision = () => getState().transactionsData.undoCardStack.at(-1);
  const undo = () => {
    // Taken before popUndoStack is dispatched, because its ids are needed afterwards.
    const entry = latestDecision();
    if (!entry) return;
    void dispatch(popUndoStack('PossibleCards'));
    // Lets the layout effect below return to the cards as soon as there are any.
    setIsReturning(true);
    // An order that was asked for before the undo leaves these expenses out.
    const isOrderOnItsWay = getState().possibleTxnsData.status === REDUX_STATUS.PENDING;
    // The usual queue holds only expenses that a group lists; one outside the grouping would stay
    // hidden until a new order is fetched.
    if (isOrderOnItsWay || entry.ids.some((id) => !isInAnyGroup(grouping, id)))
      dispatch(fetchPossibleTxns());
  };

  // A split shows as an entry with a single id whose earlier data had child expenses. It is looked
  // up among the parents of the selected year, so one from another year is not found.
  const findSplit = (entry?: UndoStackEntry) =>
    entry?.ids.length === 1 && entry.prevData.child_expense_ids !== undefined
      ? allYearsParentExpenses[appYear]?.find(({ id }) => id === entry.ids[0])
      : undefined;

  const { groups } = queue;
  const hasCards = groups.length > 0;
  const chooseScreen = useEffectEvent(() => {
    setScreen(hasCards ? SCREENS.CardScreen : SCREENS.AllReviewed);
  });
  // hasCards is left out of the dependencies on purpose: deciding the last card does not switch
  // the screen here, that is left to handlePossibleComplete.
  useEffect(() => chooseScreen(), [appYear, notificationId]);

  // They may first have to be grouped by the backend.
  useLayoutEffect(() => {
    // Runs before the paint, so returning cards do not first flash the closing screen. Clearing
    // the flag makes this happen once for each return.
    if (!isReturning || !hasCards) return;
    setScreen(SCREENS.CardScreen);
    setIsReturning(false);
  }, [isReturning, hasCards]);

  const actions = useStable({
    onBackPress: () => leaveReview(navigation),
    onCloseSplitExpenseBottomSheet: () => setSplitUndoExpense(undefined),
    handleCardUndo: ({
      hasUserConfirmedSplitUndo,
    }: {
      hasUserConfirmedSplitUndo?: boolean;
    } = {}) => {
      // Four cases: a split not yet confirmed opens the sheet, a confirmed split is undone, a
      // plain decision is undone at once, and a confirmation without a split only reloads the
      // transactions.
      const split = findSplit(latestDecision());
      if (split && !hasUserConfirmedSplitUndo) setSplitUndoExpense(split);
      else if (!split && hasUserConfirmedSplitUndo)
        // The sheet was closed while the split was being deleted, and another card decided since.
        dispatch(fetchTransactions());
      else undo();
    },
    handlePossibleComplete: async () => {
      // Does nothing while cards are left, so a call that comes too early does not end the review.
      if (groups.length > 0) return;
      if (params?.onDoneReview) params.onDoneReview();
      else setScreen(SCREENS.AllReviewed);
      logInfoEvent({ short_desc: 'BucketComplete', extraParams: { currentBucket: 'PS' } });
      logPossibleCompleteEvent({
        total_deduction: deductionsTotal(expenses),
        platformsInfo: { uxcam: true },
      });
      // The screen has already changed by now, so a failed request is only reported and does not
      // hold the user up.
      try {
        const { data } = await postReachedPossibleComplete();
        // A count of zero or none leaves the user property as it was.
        if (data?.possible_complete_count)
          amplitudeSetUserProperty('possibleCompleteCount', data.possible_complete_count);
        // Reached only when the request went through; after a failure no recommendations are
        // fetched.
        void dispatch(fetchRecommendations());
      } catch (error) {
        captureSentryException(error, 'postReachedPossibleComplete');
      }
    },
  });

  useEffect(() => onHardwareBack(actions.onBackPress), [actions]);

  const canGoBack = useCanGoBack();
  // Undefined means that no icon is prescribed; the home icon is set on request or when there is
  // nothing to go back to.
  const backIcon: IconType | undefined = params?.showHomeBtn || !canGoBack ? 'HOME' : undefined;

  return {
    ...actions,
    screen,
    sortedGroupedPossibleExpenses: groups,
    possibleToShowLcCategory: queue.category,
    possibleExpenses,
    possibleExpensesObject,
    learningCategoryArr,
    undoCardStack,
    deduction: itemizedData[appYear],
    appYear,
    backIcon,
    splitUndoExpense,
  };
};
