/*
 * Connects one transaction id to its row: it finds the record in the list context, turns it into
 * plain values and callbacks, and gives these to RowView. A change in the context runs this
 * component again, but RowView behind its memo is drawn again only if some value differs. That is
 * why the actions and the extra icon are memoized and the callbacks go through useStable.
 */
import { format, parseISO } from 'date-fns';
import { memo, useMemo } from 'react';
import { EXPENSE_ACTION_TYPES, type SwipeAction } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { logClickEvent } from '@/services/analytics/events';
import { useTransactionListContext } from './context';
import { RowView } from './RowView';
import { rowsById } from './rowIndex';
import { getSwipeActions } from './swipeActions';
import { getTransactionIconName, getTransactionKind } from './transactionIcon';
import type { TransactionListValue } from './useTransactionList';

type Props = {
  id: TransactionId;
  /** The row stands under its merchant, whose name it does not repeat. */
  isInGroup?: boolean;
};

/**
 * A date and an amount, without subtitles, so that RowTexts keeps to one line. The date reads like
 * "Mar 05, 2024".
 */
const textsInGroup = (row: TransactionRecord, list: TransactionListValue) => ({
  leftTitle: format(parseISO(row.txn_date), 'MMM dd, yyyy'),
  rightTitle: CurrencyNumberFormatWithOrWithoutDec(list.getGroupExpenseAmount(row)),
});

/**
 * The list's getters are optional. A missing one gives undefined, and RowTexts then leaves that
 * subtitle or amount out.
 */
const textsOf = (row: TransactionRecord, list: TransactionListValue) => ({
  leftTitle: list.getLeftTitle?.(row),
  leftSubtitle: list.getLeftSubtitle?.(row),
  rightTitle: list.getRightTitle?.(row),
  rightSubtitle: list.getRightSubtitle?.(row),
});

/**
 * Shared by all rows without actions; a new empty array at each drawing would get past RowView's
 * memo.
 */
const NO_ACTIONS: SwipeAction[] = [];

/** One transaction of the list, which knows its rows by id. */
export const SingleTransactionItem = memo(function SingleTransactionItem(props: Props) {
  const { id, isInGroup = false } = props;
  const list = useTransactionListContext();
  const { customIcon, isIncome } = list;
  // Undefined once the id is no longer in the list, so what follows has to allow for a missing
  // row.
  const row = rowsById(list.expenses).get(id);
  const status = row?.classification_status;
  const swipeActions = useMemo(
    () =>
      status && !list.disableRowSwipe
        ? getSwipeActions({ classification_status: status }, isIncome)
        : NO_ACTIONS,
    [status, isIncome, list.disableRowSwipe],
  );
  // Made anew when the record or customIcon changes, so customIcon should keep its identity
  // between drawings.
  const extraIcon = useMemo(() => row && customIcon?.(row), [row, customIcon]);
  const operations = useStable({
    onSelect: () => list.handleSelectTransaction([id]),
    // On the CategoryDeduction screen the press is logged first, under the screen name CategoryL2,
    // and the details open in either case.
    onOpen: () => {
      if (!row) return;
      if (list.currentScreen === 'CategoryDeduction') {
        logClickEvent({
          short_desc: 'info_icon',
          type: CLICK_EVENT_TYPE.IMAGE,
          text: '',
          screen: 'CategoryL2',
        });
      }
      list.openDetailScreen(row);
    },
    // Passes a list of one id, the same form in which a merchant's row passes its whole group. The
    // promise is not awaited here.
    onSwipeAction: (action: SwipeAction) => {
      void list.handleAction({
        expenseIds: [id],
        action,
        actionType: EXPENSE_ACTION_TYPES.swipe,
      });
    },
  });

  // Comes after the hooks, whose order must not depend on whether the row exists.
  if (!row) return null;
  return (
    <RowView
      id={id}
      {...(isInGroup ? textsInGroup(row, list) : textsOf(row, list))}
      {...operations}
      selectMode={list.selectMode}
      isSelected={list.selectedTransactionsIds.has(id)}
      icon={list.isIconNeeded ? getTransactionIconName(row) : undefined}
      extraIcon={extraIcon}
      kind={list.isIconNeeded ? getTransactionKind(row) : list.getCustomIconText?.(row)}
      hasInformation={list.canGoToDetail}
      isInGroup={isInGroup}
      isTaxonomy={list.isTaxonomy}
      isIncome={isIncome}
      isExiting={row.isExiting ?? false}
      exitOffset={list.translateXAnimate}
      swipeActions={swipeActions}
      onLongPress={list.onLongPress}
    />
  );
});
