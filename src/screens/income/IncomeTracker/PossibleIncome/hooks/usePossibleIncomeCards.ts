/*
 * Runs the review of one pile, from the queue on display to the follow-up of each decision. A card
 * decision is sent to the store and put on the undo stack, then leads either to the question about
 * its category or straight to the snackbar. Decisions from a list arrive here only for that
 * follow-up. State that belongs to the merchant on top is reset during render when another
 * merchant comes up, and all views read the result through the context.
 */
import { useRef, useState } from 'react';
import {
  BUCKET,
  CARD_SCREENS,
  CLASSIFICATION_STATUS,
  EXPENSE_ACTION_INTERFACES,
  type ExpenseActionType,
  SWIPE_ACTIONS,
  type SwipeAction,
  TXN_STATE,
} from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId } from '@/contract/records/transactions';
import type { CardStackHandle } from '@/kit/CardStack';
import { useBackHandler } from '@/kit/hooks';
import { useStable } from '@/kit/hooks/useStable';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { logClickEvent } from '@/services/analytics/events';
import { classifyDeposit } from '@/services/transactions/changes';
import {
  popUndoStackDeposit,
  pushUndoStackDeposit,
  takeBackDeposits,
} from '@/services/transactions/undo';
import type { ListAction } from '@/shared/TransactionList';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { IncomeAction } from '../data/incomeActions';
import { isPendingIn } from '../data/incomeQueue';
import { useIncomeQueue } from './useIncomeQueue';
import { useIncomeViews } from './useIncomeViews';

const { GroupedCardList, SingleCardList, IncomeList, SingleMerchantListView } = CARD_SCREENS;

const NO_IDS: TransactionId[] = [];
/**
 * `isPutOff` remembers that the deposits went to the later pile, which the check for taken-back
 * deposits needs.
 */
const closedSnackbar = { open: false, depositIds: NO_IDS, isPutOff: false };
const closedTaxonomy = { open: false, depositIds: NO_IDS, screen: '' };

type CardDecision = { ids: TransactionId[]; action: IncomeAction; ActionType: ExpenseActionType };

/** The review of one pile of deposits: what is on top, what was decided, and the way back. */
export const usePossibleIncomeCards = ({
  navigation,
  route,
}: ScreenProps<'PossibleIncomeCards'>) => {
  const bucket = route.params?.bucket ?? BUCKET.NORMAL;
  const { view, allTogether, switches, startAnew } = useIncomeViews();
  const [snackbarDetails, setSnackbarDetails] = useState(closedSnackbar);
  const [taxonomyState, setTaxonomyState] = useState(closedTaxonomy);
  /** All deposits of this merchant have their category. */
  const [categorisedMerchant, setCategorisedMerchant] = useState<string>();
  const undoDepositCardStack = useSelector((state) => state.transactionsData.undoDepositCardStack);
  const swiperRef = useRef<CardStackHandle>(null);

  // No row moves under the question about its category.
  const isList = view === IncomeList || view === SingleMerchantListView;
  // Only lists are held while the question is open; the cards move on.
  const { allDeposits, queue } = useIncomeQueue(bucket, isList && taxonomyState.open);
  // Waits for the question about the last deposit, which would otherwise give way to the final
  // screen.
  const isReviewed = queue.sorted.length === 0 && !taxonomyState.open;

  // Undefined once the pile is empty; a group itself holds at least one deposit.
  const merchant = queue.groups[0]?.[0].merchant_name;
  const [shownMerchant, setShownMerchant] = useState(merchant);
  // Setting state during render makes React render again before anything shows, so the new
  // merchant never appears with the old choices. Storing the name first ends the loop. An empty
  // pile keeps the last name, so a deposit of the same merchant that comes back does not count as
  // a change.
  if (merchant !== undefined && merchant !== shownMerchant) {
    setShownMerchant(merchant);
    setCategorisedMerchant(undefined);
    startAnew();
  }
  // What the backend refuses afterwards comes back as a card.
  if (isReviewed && view !== GroupedCardList) startAnew();

  const isPending = isPendingIn(bucket);
  // True when a deposit the snackbar speaks of is pending again in this pile, as after an undo or
  // a refusal. One such deposit is enough to close it. Ids not among the year's deposits are
  // passed over.
  const isTakenBack =
    !snackbarDetails.isPutOff &&
    snackbarDetails.depositIds.some((id) => allDeposits[id] && isPending(allDeposits[id]));
  if (isTakenBack) setSnackbarDetails(closedSnackbar);

  const merchantOf = ([id]: TransactionId[]) => allDeposits[id]?.merchant_name;
  // What an undone deposit gets back. It includes the bucket of this review, so one decided in the
  // later pile returns there.
  const backInPile = {
    classification_status: CLASSIFICATION_STATUS.POSSIBLE_INCOME,
    state: TXN_STATE.READY,
    bucket,
  };
  const openSnackbar = (depositIds: TransactionId[], action: SwipeAction) =>
    setSnackbarDetails({
      open: true,
      depositIds,
      isPutOff: action === SWIPE_ACTIONS.skipLaterIncome,
    });
  const openTaxonomy = (depositIds: TransactionId[]) =>
    setTaxonomyState({ open: true, depositIds, screen: view });

  const actions = useStable({
    handleActionFromCard: ({ ids, action, ActionType }: CardDecision) => {
      // If the category was applied to all deposits of 'Studio', the next accepted one from
      // 'Studio' skips the question and gets the snackbar. Rejecting and putting off never ask.
      const needsCategory =
        action === SWIPE_ACTIONS.acceptIncome && merchantOf(ids) !== categorisedMerchant;
      const { SingleCard, GroupCard } = EXPENSE_ACTION_INTERFACES;
      const _interface = view === SingleCardList ? SingleCard : GroupCard;
      const origin = { screen: 'deposit_card_view', _interface, ActionType };
      void dispatch(classifyDeposit({ depositIds: ids, action, ...origin }));
      // Keeps the whole group as one entry, together with the state to return to.
      dispatch(pushUndoStackDeposit(ids, backInPile));
      if (needsCategory) openTaxonomy(ids);
      else openSnackbar(ids, action);
    },
    // Sends no classification itself and adds nothing to the undo stack of the cards. Accepting
    // from a list asks for the category whatever was applied to the merchant before.
    postActionFromListView: ({ txns, actionType }: ListAction) => {
      const ids = txns.map(({ id }) => id);
      if (actionType === SWIPE_ACTIONS.acceptIncome) openTaxonomy(ids);
      else openSnackbar(ids, actionType);
    },
    handleCardUndo: () => {
      // What was pressed a moment ago is the latest decision, also for the undo below.
      if (swiperRef.current?.keep()) return;
      // Question and snackbar belong to the decision being undone, so both close before the stack
      // gives up its last entry.
      setTaxonomyState(closedTaxonomy);
      setSnackbarDetails(closedSnackbar);
      void dispatch(popUndoStackDeposit());
    },
    // Takes back exactly the deposits the snackbar names, whereas the undo of the cards takes the
    // top of the stack.
    handleSnackbarUndo: () => {
      if (swiperRef.current?.keep()) return;
      dispatch(takeBackDeposits(snackbarDetails.depositIds, backInPile));
      setSnackbarDetails(closedSnackbar);
    },
    closeSnackbar: () => setSnackbarDetails(closedSnackbar),
    closeTaxonomy: () => setTaxonomyState(closedTaxonomy),
    onTaxonomyDone: () => openSnackbar(taxonomyState.depositIds, SWIPE_ACTIONS.acceptIncome),
    // Looks up the merchant from the deposits in question, as the card on top may already be
    // another one.
    setSingleCardListTaxnomoyApplicableForAll: (applies: boolean) =>
      setCategorisedMerchant(applies ? merchantOf(taxonomyState.depositIds) : undefined),
    // From either list the first press returns to the cards, and the next one leaves the screen.
    // An empty pile leaves without being logged.
    onBackPress: () => {
      if (!isReviewed)
        logClickEvent({
          short_desc: view === IncomeList ? 'back_incomelist_view' : 'back_incomecard_view',
          type: CLICK_EVENT_TYPE.BACK,
          text: '',
          screen: 'depositcardview',
        });
      if (isList) switches.openGroupCardView();
      else goBack(navigation, 'PossibleIncomeCards');
    },
  });
  useBackHandler(actions.onBackPress);

  // With nothing left to decide, the final screen takes precedence over whichever view was open.
  return {
    ...actions,
    ...switches,
    bucket,
    allDeposits,
    screen: isReviewed ? CARD_SCREENS.AllReviewed : view,
    sortedPossibleDeposits: queue.sorted,
    groupedPossibleDeposits: queue.groups,
    undoDepositCardStack,
    allTogether,
    snackbarDetails,
    taxonomyState,
    swiperRef,
  };
};
