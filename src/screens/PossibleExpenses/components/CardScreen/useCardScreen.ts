/*
 * Holds the state of one review visit and the actions that move it on. A decision from a card or a
 * list passes the steps it needs, such as the CPA question, the deduction intro or the choice of a
 * category, and then is classified, put on the undo stack and announced in the snackbar. The
 * groups come from the props, so the next card appears when the parent passes new ones. Callbacks
 * that finish later work with a moment, the groups and category as they stood when the decision
 * began. When no groups and no overlays are left, the hook reports the end.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { CardStackHandle } from '@/common/CardStack';
import { isPossibleUnsureVariant } from '@/common/hooks/experimentFlags';
import { useStable } from '@/common/hooks/useStable';
import { useToast } from '@/common/ToastBar';
import { themeColor } from '@/common/theme';
import {
  BUCKET,
  CARD_SCREENS,
  CLASSIFICATION_STATUS,
  EXPENSE_ACTION_INTERFACES,
  EXPENSE_LOG_ACTIONS,
  SWIPE_ACTIONS,
  TXN_STATE,
} from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, logExpenseActionEvent, logInfoEvent } from '@/services/analytics/events';
import { classifyExpense } from '@/services/transactions/changes';
import { popUndoStack, pushUndoStack } from '@/services/transactions/undo';
import type { RootState } from '@/store/rootState';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/shell/persistedUserData';
import type { Dispatch } from '@/store/storeRef';
import type { TransactionId, TransactionRecord } from '@/store/types/transactions';
import { type CardAction, coversGroup, sharesExpense } from '../../data/cardActions';
import type { SoundBand } from '../../data/completion';
import { groupingOf, type ReviewGroup } from '../../data/reviewQueue';
import {
  type CardActionRequest,
  type CardScreenProps,
  closedIntro,
  closedQuestion,
  closedSnackbar,
  closedTaxonomy,
  countClassifiedByAlgorithm,
  type ListAction,
  NO_EXPENSES,
  NO_IDS,
  NONE,
  type ReviewMode,
  undecidedByBucket,
} from './cardScreenState';
import { type Moment, useMoments } from './useMoments';
import { initialCategoryCompletionState, useShowCardDoneScreen } from './useShowCardDoneScreen';

export const useCardScreen = (props: CardScreenProps) => {
  const { groupedPossibleExpenses: groups, bucket, currentScreen, showUndo = true } = props;
  const { possibleToShowLcCategory = '', learningCategoryArr = NONE } = props;
  const { possibleExpensesObject = NO_IDS, handleComplete } = props;

  const dispatch = useDispatch() as unknown as Dispatch;
  const navigation = useNavigation<{ navigate: (name: string, params?: object) => void }>();
  const { showToast } = useToast();
  // Lets a cancelled step bring back the card that was already swiped away.
  const swiperRef = useRef<CardStackHandle>(null);

  const txnsTotalSummary = useSelector((state: RootState) => state.txnsTotalSummary.data);
  // The fallback is a shared constant. A new empty array on each call would look like a change to
  // useSelector and draw the screen again after unrelated store updates.
  const allExpenses = useSelector(
    ({ transactionsData, appYear }: RootState) =>
      transactionsData.allYearsExpenses[appYear] ?? NO_EXPENSES,
  );
  const undoCardStack = useSelector((state: RootState) => state.transactionsData.undoCardStack);
  const grouping = useSelector(({ possibleTxnsData, appYear }: RootState) =>
    groupingOf(possibleTxnsData.possibleToShow[appYear]),
  );
  const txnCategories = useSelector(
    (state: RootState) => state.categoryTaxonomy.expense_txn_categories,
  );
  const deductionIntroScreenCount = useSelector(
    (state: RootState) => state.persistedUserData.deductionIntroScreenCount,
  );

  const [screen, setScreen] = useState<ReviewMode>(CARD_SCREENS.GroupedCardList);
  const [cpaQuestionDetails, setCpaQuestionDetails] = useState(closedQuestion);
  const [taxonomyState, setTaxonomyState] = useState(closedTaxonomy);
  const [deductionIntroDetails, setDeductionIntroDetails] = useState(closedIntro);
  const [snackbarDetails, setSnackbarDetails] = useState(closedSnackbar);
  const [showHeaderTaxTip, setShowHeaderTaxTip] = useState(false);
  const [soundAtCateogryCompletion, setSoundAtCateogryCompletion] = useState<
    Record<SoundBand, boolean>
  >({ 25: false, 50: false, 75: false, 100: false });
  /** The group whose expenses all take the category that was chosen for one of them. */
  const categoryAppliesTo = useRef<TransactionId[]>([]);

  const firstGroup: ReviewGroup | undefined = groups[0];
  const topExpense = firstGroup?.[0];
  const cardCategory = topExpense?.txn_category ?? '';
  // hasOwn keeps a category name such as "constructor" from finding something on the object's
  // prototype. The last part turns the false of an unknown category into undefined, so users see a
  // card or nothing.
  const learningCard =
    (Object.hasOwn(txnCategories, cardCategory) && txnCategories[cardCategory].learning_card) ||
    undefined;

  // Names the kind of card for the logs and for classifyExpense. A group of one counts as a single
  // card, a group of three as a group card, and so does an empty pile; the other modes have no
  // name.
  const interfaceOfMode = () => {
    if (screen !== CARD_SCREENS.GroupedCardList) return undefined;
    return firstGroup?.length === 1
      ? EXPENSE_ACTION_INTERFACES.SingleCard
      : EXPENSE_ACTION_INTERFACES.GroupCard;
  };
  const _interface = interfaceOfMode();

  const { categoryCompletionDetails, setCategoryCompletionDetails } = useShowCardDoneScreen({
    possibleToShowLcCategory,
    learningCategoryArr,
    allExpenses,
    grouping,
    possibleExpensesObject,
    undoCount: undoCardStack.length,
    algorithmClassifiedExpenseCount: countClassifiedByAlgorithm(allExpenses),
  });

  const { latest, momentOf } = useMoments(groups, possibleToShowLcCategory);

  // Changes the flag alone and keeps the ids, because the notice still shows their count while it
  // fades out.
  const closeSnackbar = () => setSnackbarDetails((details) => ({ ...details, open: false }));
  const openSnackbar = (expenseIds: TransactionId[]) =>
    setSnackbarDetails({ open: true, expenseIds });
  const closeCategoryCompletionDetails = () =>
    setCategoryCompletionDetails(initialCategoryCompletionState);

  // Opens the page of a finished category when the decision covers the last group of a normal
  // pile. With two groups left, or in the later or CPA pile, nothing opens. The moment has to hold
  // the groups from before the decision, since afterwards the group may be gone from the props.
  const requestCompletion = (moment: Moment, ids: TransactionId[]) => {
    const isLastGroup = moment.groups.length === 1 && coversGroup(ids, moment.groups[0]);
    if (isLastGroup && bucket === BUCKET.NORMAL && moment.category)
      setCategoryCompletionDetails({ open: true, title: moment.category });
  };

  // What an undo gives back to the expenses: still possible, ready, and in the pile they were
  // taken from.
  const backInPile = {
    classification_status: CLASSIFICATION_STATUS.POSSIBLE,
    state: TXN_STATE.READY,
    bucket,
  };

  // Runs a decision through its gates in order: the CPA question, the deduction intro, the
  // category. A gate that opens an overlay returns early, and the overlay's callback continues
  // later, with the same moment for the intro and the category.
  const act = (request: CardActionRequest, moment: Moment) => {
    const { ids, action, showCpaQuestion = true, ActionType, queryId } = request;
    if (action === SWIPE_ACTIONS.cpa && showCpaQuestion) {
      if (isPossibleUnsureVariant())
        logClickEvent({
          short_desc: 'PossibleCardUnsureClicked',
          type: CLICK_EVENT_TYPE.IMAGE,
          text: 'Unsure',
        });
      setCpaQuestionDetails({ open: true, ids });
      return;
    }

    const isAccept = action === SWIPE_ACTIONS.accept;
    // The intro comes at the first accept, while the stored count is 0. The count is written at
    // opening, not at closing, so leaving the intro does not bring it up again.
    if (isAccept && deductionIntroScreenCount === 0 && !request.isDeductionIntroOpen) {
      dispatch(savePersistedData(PERSIST_REDUX_PATHS.deductionIntroScreenCount, 1));
      // Sums the accepted expenses of the top group: 12.50 and 30.00 give 42.50. Ids outside that
      // group add nothing, and without a group the amount is 0.
      const accepted = moment.groups[0]?.filter(({ id }) => ids.includes(id)) ?? [];
      setDeductionIntroDetails({
        open: true,
        amount: accepted.reduce((sum, { current_amount }) => sum + current_amount, 0),
        // The flag is needed because this act still sees the old count of 0 from its own render
        // and would otherwise open the intro again without end.
        onDone: () => act({ ...request, isDeductionIntroOpen: true }, moment),
      });
      return;
    }

    const isSingle = screen === CARD_SCREENS.SingleCardList;
    const isCard = isSingle || screen === CARD_SCREENS.GroupedCardList;
    // Does not wait for the classification: the undo entry, the completion page and the notice
    // follow at once. In the single-card list, the decision that covers the whole group also
    // returns to the grouped cards.
    const finish = () => {
      void dispatch(
        classifyExpense({ expenseIds: ids, action, screen: currentScreen, _interface, ActionType }),
      );
      dispatch(pushUndoStack(ids, { ...backInPile, queryId: queryId ?? undefined }));
      if (isCard) requestCompletion(moment, ids);
      if (isSingle && coversGroup(ids, moment.groups[0])) setScreen(CARD_SCREENS.GroupedCardList);
      openSnackbar(ids);
    };

    // The ref is compared with the group on top because finishing a group does not clear it. On a
    // match the category is already chosen, and the accept skips the question.
    const hasCategory = isSingle && sharesExpense(categoryAppliesTo.current, moment.groups[0]);
    if (!isAccept || !isCard || hasCategory) {
      finish();
      return;
    }
    // Reached by an accept on a card that has no category chosen for its group yet. Going back
    // returns the swiped card to the stack; done classifies it.
    setTaxonomyState({
      open: true,
      expenseIds: ids,
      screen,
      defaultUserSelectedCategory: undefined,
      close: () => setTaxonomyState(closedTaxonomy),
      onBackPress: () => swiperRef.current?.goBackFromTop(),
      onDone: finish,
    });
  };

  // Reads the moment at the time of the call, so a card that kept this callback does not work with
  // the groups of an older render.
  const handleActionFromCard = (request: CardActionRequest) => act(request, latest.current);

  // Adds the undo entry and the message for expenses that were classified elsewhere, and so does
  // not classify them again. A split also records an empty child list for the undo and gets a
  // toast instead of the snackbar.
  const postClassificationAction = ({ actionType, txns }: ListAction) => {
    const ids = txns.map(({ id }) => id);
    if (actionType !== SWIPE_ACTIONS.split) {
      dispatch(pushUndoStack(ids, backInPile));
      openSnackbar(ids);
      return;
    }
    dispatch(pushUndoStack(ids, { child_expense_ids: [], ...backInPile }));
    showToast({
      message: `Your expense was split into ${txns[0]?.child_expense_ids?.length ?? 0} expenses`,
      icon: 'TICK_FILLED',
      iconColor: themeColor.velmorGreen,
    });
  };

  // An unfinished list stays open with its undo entry and notice. A finished one also goes back to
  // the grouped cards, where the completion page may open.
  const postActionFromSingleMerchantListView = (done: ListAction) => {
    done.onDone?.();
    if (done.complete) {
      const ids = done.txns.map(({ id }) => id);
      requestCompletion(momentOf(ids), ids);
      setScreen(CARD_SCREENS.GroupedCardList);
    }
    postClassificationAction(done);
  };

  // The category is looked up before onDone, which could change the pile. The list's own complete
  // flag decides here, because the list spans many groups and requestCompletion accepts just a
  // last one.
  const postMultipleMerchant = (done: ListAction) => {
    const { category } = momentOf(done.txns.map(({ id }) => id));
    done.onDone?.();
    if (done.complete && bucket === BUCKET.NORMAL) {
      if (category) setCategoryCompletionDetails({ open: true, title: category });
      setScreen(CARD_SCREENS.GroupedCardList);
    }
    postClassificationAction(done);
  };

  // Sends a CPA choice to the question, asks for a category on accept, and carries out other
  // actions at once. The question continues through handleActionFromCard, not through finish.
  const classifyFromList = (txns: TransactionRecord[], action: CardAction, complete: boolean) => {
    const ids = txns.map(({ id }) => id);
    if (action === SWIPE_ACTIONS.cpa) {
      setCpaQuestionDetails({ open: true, ids });
      return;
    }
    const finish = () => {
      void dispatch(classifyExpense({ expenseIds: ids, action, screen: currentScreen }));
      postMultipleMerchant({ txns, actionType: action, complete });
    };
    if (action !== SWIPE_ACTIONS.accept) {
      finish();
      return;
    }
    // No back handler of its own, unlike the one in act: there is no swiped card to bring back
    // from a list.
    setTaxonomyState({
      ...closedTaxonomy,
      open: true,
      expenseIds: ids,
      screen: CARD_SCREENS.GroupedCardList,
      close: () => setTaxonomyState(closedTaxonomy),
      onDone: finish,
    });
  };

  const postActionFromSingleExpenseDetail = (done: {
    action: string;
    expenses: TransactionRecord[];
  }) => {
    const ids = done.expenses.map(({ id }) => id);
    // Taken before the follow-up actions, so the completion check sees the pile as it was.
    const moment = momentOf(ids);
    postClassificationAction({ actionType: done.action, txns: done.expenses });
    requestCompletion(moment, ids);
  };

  // Closes the page and the notice that speak of the undone decision, then lets the parent's
  // handler replace the usual undo. The chosen category is forgotten too, so the next accept in
  // the single-card list asks again.
  const handleCardUndo = () => {
    if (categoryCompletionDetails.open) closeCategoryCompletionDetails();
    if (snackbarDetails.open) closeSnackbar();
    if (props.handleCardUndo) props.handleCardUndo();
    else void dispatch(popUndoStack(currentScreen, _interface));
    categoryAppliesTo.current = [];
  };

  const logOnFirstGroup = (action: string, surface?: string) =>
    logExpenseActionEvent({
      action,
      screen: currentScreen,
      expenseIds: firstGroup?.map(({ id }) => id) ?? [],
      _interface: surface,
    });

  // Stability matters beyond speed: closeSnackbar is an effect dependency of
  // ListViewHeaderSnackbar, where a new identity on each render would restart the timer.
  const actions = useStable({
    handleActionFromCard,
    handleCardUndo,
    postMultipleMerchant,
    postActionFromSingleMerchantListView,
    postActionFromSingleExpenseDetail,
    onSingleMerchantListViewComplete: openSnackbar,
    closeSnackbar,
    closeCategoryCompletionDetails,
    closeDeductionIntro: () => setDeductionIntroDetails(closedIntro),
    // A dismissed question leaves the decision unmade, so the card returns to the stack. After an
    // answer the flag stays false and the card remains gone.
    closeCPAQuestion: (isDismissed = false) => {
      setCpaQuestionDetails(closedQuestion);
      if (isDismissed) swiperRef.current?.goBackFromTop();
    },
    // Remembers the ids of the group on top at this moment; false clears them, so the next card
    // asks for its category.
    setSingleCardListTaxnomoyApplicableForAll: (applies: boolean) => {
      categoryAppliesTo.current = applies ? (firstGroup?.map(({ id }) => id) ?? []) : [];
    },
    onTaxTipPress: () => {
      logOnFirstGroup(EXPENSE_LOG_ACTIONS.TipBulbIcon, _interface);
      setShowHeaderTaxTip(true);
    },
    onTaxTipClose: () => setShowHeaderTaxTip(false),
    openListView: () => {
      logOnFirstGroup(EXPENSE_LOG_ACTIONS.ExpenseList, _interface);
      setScreen(CARD_SCREENS.SingleMerchantListView);
    },
    openMultipleMerchantView: () => {
      logOnFirstGroup(EXPENSE_LOG_ACTIONS.MerchantList);
      logInfoEvent({
        short_desc: 'expense_list_view',
        platformsInfo: { uxcam: true, firebase: false },
      });
      setScreen(CARD_SCREENS.MultipleMerchantListView);
    },
    openSingleCardList: () => setScreen(CARD_SCREENS.SingleCardList),
    openGroupCardList: () => {
      logOnFirstGroup(EXPENSE_LOG_ACTIONS.GroupMerchantList, _interface);
      setScreen(CARD_SCREENS.GroupedCardList);
    },
    logExpenseAction: (action: string, expenseIds: TransactionId[]) =>
      logExpenseActionEvent({
        action,
        screen: currentScreen,
        expenseIds,
        _interface,
        fromPossibleCards: true,
      }),
    classifyFromList,
    openExpenseDetail: (params: object) => navigation.navigate('ExpenseDetail', params),
  });

  // Holds back both the end of the review and the sheet for buggy expenses. The snackbar is not
  // counted, so a notice does not delay the end.
  const isOverlayUp =
    showHeaderTaxTip ||
    deductionIntroDetails.open ||
    taxonomyState.open ||
    cpaQuestionDetails.open ||
    categoryCompletionDetails.open;

  // The last decision may leave nothing to show and open no pop-up: then the review ends by itself.
  const isAtEnd = groups.length === 0 && !isOverlayUp;
  // Renewed on each render, so the timer calls the newest handler while the effect depends on
  // isAtEnd alone. With the handler as a dependency, a new function could start the end a second
  // time.
  const complete = useRef(handleComplete);
  complete.current = handleComplete;
  useEffect(() => {
    if (!isAtEnd) return;
    // The call waits for the next tick, and the cleanup cancels it if an overlay opens, new groups
    // arrive or the screen unmounts first.
    const timer = setTimeout(() => complete.current?.(), 0);
    return () => clearTimeout(timer);
  }, [isAtEnd]);

  return {
    ...actions,
    /** The same object for the whole visit: cards that read it are not drawn again. */
    cardActions: actions,
    screen,
    bucket,
    currentScreen,
    _interface,
    groupedPossibleExpenses: groups,
    possibleExpenses: undecidedByBucket(allExpenses)[bucket],
    allExpenses,
    undoCardStack,
    showUndo,
    backIcon: props.backIcon,
    onBackPress: props.onBackPress,
    swiperRef,
    currentMerchantName: topExpense?.merchant_name ?? '',
    taxonomyState,
    cpaQuestionDetails,
    snackbarDetails,
    deductionIntroDetails,
    showHeaderTaxTip,
    categoryCompletionDetails,
    learningCategoryArr,
    handleComplete,
    soundAtCateogryCompletion,
    setSoundAtCateogryCompletion,
    possibleToShowLcCategory,
    learningCardCategory: learningCard?.name,
    cardDetails: learningCard,
    isOverlayUp,
    isBuggyExpensesBottomSheetVisible:
      !isOverlayUp && (txnsTotalSummary[0]?.buggy_txns_count ?? 0) > 0,
    txnsTotalSummary,
  };
};

/**
 * Derived from the hook, so a field added to its result reaches the type without a second edit.
 */
export type CardScreenValue = ReturnType<typeof useCardScreen>;
