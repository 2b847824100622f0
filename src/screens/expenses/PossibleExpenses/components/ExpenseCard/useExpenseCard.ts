/*
 * Turns a card's inputs into its total, its disabled flag and the handlers its buttons call.
 * Decisions leave through performSwipe, while the detail is opened through review. Some handlers
 * first compare the chosen action with the recommended one and log a match. Nothing is stored
 * between renders, so each handler works on the inputs of the render that made it.
 */
import type { Bucket } from '@/constants/classification';
import { EXPENSE_LOG_ACTIONS, SWIPE_ACTIONS } from '@/constants/classification';
import {
  HETEROGENEOUS_MERCHANT,
  RECOMMENDED_ACTION,
  SKU_MERCHANT,
} from '@/constants/helpers/recommendations';
import { getRecommendedAction } from '@/constants/helpers/recommendedAction';
import type { SealType } from '@/constants/helpers/seal';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { logInfoEvent } from '@/services/analytics/events';
import { getExpenseTxnDisplayCategory } from '@/services/transactions/categories';
import type { CardAction } from '../../data/cardActions';
import type { DetailAction, ListAction } from '../CardScreen/cardScreenState';

/** What a card asks of the screen around it; the same object for the life of the screen. */
type CardReview = {
  logExpenseAction: (action: string, expenseIds: TransactionId[]) => void;
  openListView: () => void;
  openExpenseDetail: (params: ExpenseDetailParams) => void;
  postActionFromSingleMerchantListView: (done: ListAction) => void;
  onSingleMerchantListViewComplete: (ids: TransactionId[]) => void;
  postActionFromSingleExpenseDetail: (done: DetailAction) => void;
  hideHelpButtonToolTip: () => void;
};

/** What the expense detail is opened with from a card. */
export type ExpenseDetailParams = {
  navBarText: string;
  expenseIds: TransactionId[];
  fromPossibleCards: true;
  showTransactionsTab: boolean;
  showSuggestion: boolean;
  openListView: CardReview['openListView'];
  postActionFromSingleMerchantListView: CardReview['postActionFromSingleMerchantListView'];
  onSingleMerchantListViewComplete: CardReview['onSingleMerchantListViewComplete'];
  /**
   * Filled from review.postActionFromSingleExpenseDetail, under a shorter key.
   */
  postAction: CardReview['postActionFromSingleExpenseDetail'];
};

export type ExpenseCardInputs = {
  /**
   * Needs at least one record: the first supplies the merchant and category for the whole card.
   */
  allExpenses: TransactionRecord[];
  isGrouped: boolean;
  allTogether: boolean;
  totalExpenses: number;
  /**
   * Counts from zero; Chips adds one for display.
   */
  currentExpenseIdx?: number;
  sealType?: SealType;
  bucket: Bucket;
  review: CardReview;
  performSwipe: (action: CardAction) => void;
  handleSingleCardView: () => void;
  handleAllTogether: () => void;
};

/**
 * Looks at own keys only, so a merchant called "constructor" is not mistaken for a listed one
 * through the object's prototype.
 */
export const isListed = (table: object, name: string) => Object.hasOwn(table, name);

export const useExpenseCard = (card: ExpenseCardInputs) => {
  const { allExpenses, allTogether, performSwipe, review } = card;
  const [first] = allExpenses;
  const expenseIds = allExpenses.map(({ id }) => id);

  // Logs only when the action taken equals the recommendation for this merchant, category and
  // number of expenses. The third argument is fixed at 1 here, where GroupedCardHeader passes a
  // count of merchants.
  const logIfRecommended = (action: string) => {
    const isMixed = isListed(HETEROGENEOUS_MERCHANT, first.merchant_name);
    const { recommendation } = getRecommendedAction(
      getExpenseTxnDisplayCategory(first.txn_category) ?? '',
      allExpenses.length,
      1,
      isMixed,
      isListed(SKU_MERCHANT, first.merchant_name),
    );
    if (recommendation !== action) return;
    logInfoEvent({
      short_desc: 'recd_action_taken',
      extraParams: {
        top_txn_id: first.id,
        count_of_expenses: allExpenses.length,
        merchant: first.merchant_name,
        type: isMixed ? 'heterogenous' : first.txn_category,
        recd_action: recommendation,
      },
    });
  };

  // The sum starts at 0, so amounts of 12.5 and 7.5 give 20. The flag is true for three expenses
  // not yet taken together and false for a single one.
  return {
    totalAmount: allExpenses.reduce((sum, { current_amount }) => sum + current_amount, 0),
    isButtonDisabled: allExpenses.length > 1 && !allTogether,
    // The choice is checked for logging on an ungrouped card too, but only a grouped one has a
    // single view to switch to.
    handleOneAtATime: () => {
      logIfRecommended(RECOMMENDED_ACTION.ONE_AT_A_TIME);
      if (card.isGrouped) card.handleSingleCardView();
    },
    handleReject: () => {
      logIfRecommended(RECOMMENDED_ACTION.REJECT);
      performSwipe(SWIPE_ACTIONS.reject);
    },
    handleLater: () => {
      logIfRecommended(RECOMMENDED_ACTION.LATER);
      performSwipe(SWIPE_ACTIONS.later);
    },
    // Performs the same swipe as handleUnsure, but hides the help tooltip first.
    handleCpa: () => {
      review.hideHelpButtonToolTip();
      performSwipe(SWIPE_ACTIONS.cpa);
    },
    handleUnsure: () => performSwipe(SWIPE_ACTIONS.cpa),
    handleAccept: () => performSwipe(SWIPE_ACTIONS.accept),
    // The first flag also selects which action is logged. The title follows the number of expenses
    // and not isGrouped, so a group of one opens as "Possible".
    handleExpenseDetail: (showTransactionsTab = false, showSuggestion = false) => {
      review.logExpenseAction(
        showTransactionsTab ? EXPENSE_LOG_ACTIONS.ExpenseList : EXPENSE_LOG_ACTIONS.ClickDetails,
        expenseIds,
      );
      review.openExpenseDetail({
        navBarText: allExpenses.length > 1 ? 'Group Card' : 'Possible',
        expenseIds,
        openListView: review.openListView,
        fromPossibleCards: true,
        showTransactionsTab,
        postActionFromSingleMerchantListView: review.postActionFromSingleMerchantListView,
        onSingleMerchantListViewComplete: review.onSingleMerchantListViewComplete,
        postAction: review.postActionFromSingleExpenseDetail,
        showSuggestion,
      });
    },
  };
};
