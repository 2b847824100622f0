/*
 * Shows the expenses a search has found and responds to what is done with them. Scrolling decides
 * whether the add button is offered, and selecting hides it. Decisions from the detail screen are
 * confirmed by a toast, and so are splits, whose toast also offers an undo. That undo only stores
 * the parent expense, which opens a sheet; the sheet's callback then empties the child ids. Search
 * result and selection mode come from the parent component.
 */
import { memo, type Ref, useContext, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { StyleSheet, View } from 'react-native';
import {
  EXPENSE_ACTION_TYPES,
  EXPENSE_LOG_ACTIONS,
  SELECT_ALL_LABELS,
  SWIPE_ACTIONS,
} from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import { ABOUT_DECISION, TOAST_INFO } from '@/constants/toasts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { TabBarScrollContext } from '@/kit/navigation/TabBarScrollContext';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { getExpenseIRSCategoryName } from '@/services/transactions/categories';
import { updateExpense } from '@/services/transactions/changes';
import { SplitExpenseUndoBottomSheet } from '@/shared/SplitParts';
import {
  type ActionIcons,
  getLeftSubtitle,
  getLeftTitle,
  getRightTitle,
  type ListAction,
  type RowText,
  TRANSACTION_SELECT_MODES,
  type TransactionListRef,
  TransactionListWithContext,
  type TransactionSelectMode,
} from '@/shared/TransactionList';
import { dispatch } from '@/store/storeRef';
import { AddExpense } from './AddExpense';

/**
 * The component is memoised, so a parent that builds new arrays or callbacks at each render makes
 * the whole list render again.
 */
type Props = {
  searchResult: readonly TransactionRecord[];
  selectMode: TransactionSelectMode;
  actionIcons: ActionIcons;
  onLongPressAction: () => void;
  disableRowSwipe: boolean;
  disableEditInDetailView: boolean;
};

/**
 * Uses another lookup than the list with deposits, and adds no "Unknown" of its own.
 */
const getRightSubtitle: RowText = ({ irs_category }) => getExpenseIRSCategoryName(irs_category);

const currentScreen = SCREENS.expenseTab;
/**
 * Shared by the toasts from here and the list's own snackbar, so that both keep the same distance
 * from the bottom.
 */
const bottomOffset = 66;
/** A finger that rests on the list still moves it by this much. */
const UNSTEADINESS = 3;

/** The found expenses, with a way to add more. */
export const AllTransactionList = memo(function AllTransactionList(props: Props) {
  // May be missing, in which case the list gets no outside ref.
  const scrollRefs = useContext(TabBarScrollContext);
  const { showToast } = useToast();
  const [isAddingOffered, setIsAddingOffered] = useState(true);
  // Being set is what opens the undo sheet, and closing the sheet clears it.
  const [splitExpense, setSplitExpense] = useState<TransactionRecord>();
  // A ref, since it changes with each scroll event and must not cause a render.
  const lastOffset = useRef(0);

  // Undoes nothing yet: the child ids are emptied only when the sheet calls handleCardUndo.
  const undoSplit = (parent: TransactionRecord) => {
    logExpenseActionEvent({
      action: EXPENSE_LOG_ACTIONS.Undo,
      screen: currentScreen,
      expenseIds: [parent.id],
      ActionType: EXPENSE_ACTION_TYPES.toast,
    });
    setSplitExpense(parent);
  };

  const handlers = useStable({
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      // Measured from the last event, not from where the finger began. From 100 to 110 the travel
      // is 10 and the button goes; from 110 to 108 it is -2 and nothing changes; from 108 to 100
      // it is -8 and the button returns.
      const travel = y - lastOffset.current;
      lastOffset.current = y;
      if (Math.abs(travel) > UNSTEADINESS) setIsAddingOffered(travel < 0);
    },
    /** What is done in the list itself, the list tells. */
    postActionFromListView: ({ txns, actionType, isExpenseDetail }: ListAction) => {
      // Comes before the check of isExpenseDetail, so a split is told wherever it was made.
      if (actionType === SWIPE_ACTIONS.split) {
        // Only the first record is read: it has to be the parent with its child ids already filled
        // in, or the message would say 0.
        const [parent] = txns;
        showToast({
          message: `Your expense was split into ${parent.child_expense_ids?.length ?? 0} expenses`,
          icon: 'TICK_FILLED',
          iconColor: themeColor.velmorGreen,
          bottomOffset,
          actionText: 'UNDO',
          // Keeps the parent as it was when the toast appeared.
          actionPressHandler: () => undoSplit(parent),
        });
        return;
      }
      // The keys of TOAST_INFO are in lower case; an action without an entry there shows no toast.
      const info = isExpenseDetail ? TOAST_INFO[actionType.toLowerCase()] : undefined;
      if (!info) return;
      const { message, iconType, iconColor } = info;
      showToast({
        message,
        icon: iconType,
        iconColor: iconColor && themeColor[iconColor],
        about: ABOUT_DECISION,
        bottomOffset,
      });
    },
  });

  return (
    <View style={listStyles.area}>
      {/* It comes before the rows: nobody has to go through all of them to get there. */}
      <AddExpense
        isVisible={isAddingOffered && props.selectMode === TRANSACTION_SELECT_MODES.NONE}
      />
      <View style={listStyles.list}>
        <TransactionListWithContext
          items={props.searchResult}
          selectMode={props.selectMode}
          selectAllLabel={SELECT_ALL_LABELS.EXPORT_DATA}
          getLeftTitle={getLeftTitle}
          getLeftSubtitle={getLeftSubtitle}
          getRightTitle={getRightTitle}
          getRightSubtitle={getRightSubtitle}
          onLongPressAction={props.onLongPressAction}
          actionIcons={props.actionIcons}
          currentScreen={currentScreen}
          snackbarBottomMargin={bottomOffset}
          isIconNeeded
          disableRowSwipe={props.disableRowSwipe}
          disableEditInDetailView={props.disableEditInDetailView}
          listViewRef={scrollRefs?.expenseTabScrollRef as Ref<TransactionListRef> | undefined}
          {...handlers}
        />
      </View>
      {splitExpense ? (
        <SplitExpenseUndoBottomSheet
          expense={splitExpense}
          onClose={() => setSplitExpense(undefined)}
          handleCardUndo={() =>
            dispatch(updateExpense([splitExpense.id], { child_expense_ids: [] }))
          }
        />
      ) : null}
    </View>
  );
});

/**
 * The area reaches out over the screen's side margins, so the add button is placed from the outer
 * edge; the list takes the margins back for its rows.
 */
const listStyles = StyleSheet.create({
  area: { flex: 1, marginHorizontal: -MARGIN_SIDE },
  list: { flex: 1, marginHorizontal: MARGIN_SIDE },
});
