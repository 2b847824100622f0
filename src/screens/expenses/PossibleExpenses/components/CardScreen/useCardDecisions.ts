/*
 * Turns what is asked of a card into a decision that can be undone. Requests enter through one
 * handler, which may first lead them through a question, the intro or the category chooser; the
 * paths that end in a decision meet in one function that classifies, records the undo, praises and
 * opens the notice. The moment read at the start travels along, so an answer given later is still
 * judged by the groups of that time. When a chooser or a question is dismissed, the card stack is
 * told to go back.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { CARD_SCREENS, CLASSIFICATION_STATUS, SWIPE_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId } from '@/contract/records/transactions';
import type { CardStackHandle } from '@/kit/CardStack';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent } from '@/services/analytics/events';
import { classifyExpense } from '@/services/transactions/changes';
import { getExpensesByIds } from '@/services/transactions/selectors';
import { popUndoStack, pushUndoStack } from '@/services/transactions/undo';
import { isPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { coversGroup, groupWith } from '../../data/cardActions';
import { backInPile, type CardActionRequest, isInPile } from './cardScreenState';
import type { CategoryCompletion } from './useCategoryCompletion';
import type { Moment } from './useMoments';
import type { ReviewModeState } from './useReviewMode';
import type { ReviewOverlays } from './useReviewOverlays';
import type { ReviewPile } from './useReviewPile';

type Screen = {
  pile: ReviewPile;
  mode: ReviewModeState;
  overlays: ReviewOverlays;
  completion: CategoryCompletion;
  latest: RefObject<Moment>;
  swiperRef: RefObject<CardStackHandle | null>;
  /** The undo of the screen around the cards, where it has one. */
  undoAround?: () => void;
};

/**
 * The count is set to 1 when the intro opens, not when it closes, so leaving the app in between
 * does not bring it up again.
 */
const isFirstDeduction = () => getState().persistedUserData.deductionIntroScreenCount === 0;

/** What a swipe or a button of a card does, and how it is taken back. */
export const useCardDecisions = ({ pile, mode, overlays, completion, ...screen }: Screen) => {
  const { doors } = overlays;
  const { latest, swiperRef, undoAround } = screen;
  const navigation = useAppNavigation();
  const isSingle = mode.screen === CARD_SCREENS.SingleCardList;
  const isCard = isSingle || mode.screen === CARD_SCREENS.GroupedCardList;

  /** The group that the open chooser was asked about. */
  const groupOfChooser = useRef<TransactionId[]>([]);
  /** One at a time, these need no chooser: they took the category of another one of their group. */
  const idsWithCategory = useRef<TransactionId[]>([]);

  // By default the records are read on entry, before anything is dispatched, so the undo entry
  // holds the expenses as they were. The classification is not awaited: undo, praise and notice
  // follow at once, and a refusal shows up later.
  const decide = (
    { ids, action, ActionType, queryId }: CardActionRequest,
    moment: Moment,
    records = getExpensesByIds(getState(), ids),
  ) => {
    const { currentScreen, bucket } = pile;
    const { _interface } = mode;
    void dispatch(
      classifyExpense({ expenseIds: ids, action, screen: currentScreen, _interface, ActionType }),
    );
    const prevData = { ...backInPile(bucket), queryId: queryId ?? undefined };
    dispatch(pushUndoStack(ids, prevData, { records }));
    if (isCard) completion.actions.praiseAfterLastGroup(moment, ids);
    // Decided one at a time, a group is left once the decision covers it; until then the single
    // cards stay.
    if (isSingle && coversGroup(ids, groupWith(moment.groups, ids))) mode.switches.returnToGroups();
    doors.openSnackbar(ids);
  };

  const introduceDeductions = (request: CardActionRequest, moment: Moment) => {
    dispatch(savePersistedData(PERSIST_REDUX_PATHS.deductionIntroScreenCount, 1));
    const accepted = groupWith(moment.groups, request.ids)?.filter(({ id }) =>
      request.ids.includes(id),
    );
    // Adds up just the expenses that were asked for: from a group of 10, 20 and 30 with the first
    // two accepted, the intro shows 30. Without a group the amount is 0.
    const amount = accepted?.reduce((sum, { current_amount }) => sum + current_amount, 0) ?? 0;
    doors.openDeductionIntro(amount, () => accept(request, moment));
  };

  /** A deduction needs an IRS category. */
  const accept = (request: CardActionRequest, moment: Moment) => {
    const { ids } = request;
    // The chooser is skipped for single cards whose ids were remembered and whose records already
    // carry a category. In a group of three where the first choice is applied to all, the other
    // two are decided straight away.
    const hasCategory =
      isSingle &&
      ids.every((id) => idsWithCategory.current.includes(id)) &&
      getExpensesByIds(getState(), ids).every(({ irs_category }) => irs_category);
    if (!isCard || hasCategory) {
      decide(request, moment);
      return;
    }
    // Read before the chooser opens, so that undo returns to the state before anything is chosen
    // there.
    const records = getExpensesByIds(getState(), ids);
    // Remembers the whole group and not just the ids asked about, because the choice may be
    // applied to the rest of it.
    groupOfChooser.current = groupWith(moment.groups, ids)?.map(({ id }) => id) ?? ids;
    doors.openTaxonomy({
      expenseIds: ids,
      screen: mode.screen,
      onBackPress: () => swiperRef.current?.goBackFromTop(),
      onDone: () => decide(request, moment, records),
    });
  };

  // Nothing is decided yet. The decision comes as a second request with showCpaQuestion set to
  // false, which the handler passes to moveAsked.
  const askCPA = (ids: TransactionId[]) => {
    if (isPossibleUnsureVariant())
      logClickEvent({
        short_desc: 'PossibleCardUnsureClicked',
        type: CLICK_EVENT_TYPE.IMAGE,
        text: 'Unsure',
      });
    doors.openCPAQuestion(ids);
  };

  /** By the time a question has arrived, its expenses may have been decided. */
  const moveAsked = (request: CardActionRequest, moment: Moment) => {
    // Of three expenses asked about, one decided in the meantime is dropped and the other two move
    // on. If none is left, no undo entry is written either.
    const ids = getExpensesByIds(getState(), request.ids)
      .filter((expense) => expense.classification_status === CLASSIFICATION_STATUS.POSSIBLE)
      .map(({ id }) => id);
    if (ids.length > 0) decide({ ...request, ids }, moment);
  };

  /** Decides what was pressed a moment ago. If that opens a question, it comes first. */
  const stayForQuestion = useEffectEvent((event: { preventDefault: () => void }) => {
    // An expense still in the pile after hurrying was not decided, so leaving is stopped. Without
    // a pending card there is no key, and the user leaves as usual.
    const key = swiperRef.current?.hurry();
    if (
      key !== undefined &&
      getExpensesByIds(getState(), [Number(key)]).some(isInPile(pile.bucket))
    )
      event.preventDefault();
  });
  // addListener returns its own unsubscribe function, which the effect passes on as its cleanup.
  useEffect(() => navigation.addListener('beforeRemove', stayForQuestion), [navigation]);

  return useStable({
    handleActionFromCard: (request: CardActionRequest) => {
      const { ids, action, showCpaQuestion = true, isDeductionIntroOpen = false } = request;
      // Read once, before any dialog opens; by the time the user answers, the ref may point to a
      // later moment.
      const moment = latest.current;
      if (action === SWIPE_ACTIONS.cpa && showCpaQuestion) askCPA(ids);
      else if (action === SWIPE_ACTIONS.cpa) moveAsked(request, moment);
      else if (action !== SWIPE_ACTIONS.accept) decide(request, moment);
      else if (isFirstDeduction() && !isDeductionIntroOpen) introduceDeductions(request, moment);
      else accept(request, moment);
    },
    // If the stack can still keep the card, the undo ends there and the recorded decisions stay
    // untouched. Otherwise the praise and the notice close first, as they speak of the decision
    // being taken back, and then one undo runs: that of the surrounding screen if given, else the
    // stored one.
    handleCardUndo: () => {
      // What was pressed a moment ago is the latest decision.
      if (swiperRef.current?.keep()) return;
      completion.actions.closeCategoryCompletionDetails();
      doors.closeSnackbar();
      if (undoAround) undoAround();
      else void dispatch(popUndoStack(pile.currentScreen, mode._interface));
      // Forgetting the ids makes the next accept ask for a category again.
      idsWithCategory.current = [];
    },
    setSingleCardListTaxnomoyApplicableForAll: (applies: boolean) => {
      idsWithCategory.current = applies ? groupOfChooser.current : [];
    },
    // Closing alone leaves the card where it is; only a dismissed question sends it back.
    closeCPAQuestion: (isDismissed = false) => {
      doors.closeCPAQuestion();
      if (isDismissed) swiperRef.current?.goBackFromTop();
    },
  });
};
