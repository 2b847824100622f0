/*
 * Turns a transaction id into the plain values that RowView draws. The row is looked up among the
 * context's expenses, and the context's optional getters supply the titles. A context change
 * renders this component again in spite of memo, but RowView is skipped if its values are equal,
 * which is why the callbacks and the extra icon are memoized.
 */
import { memo, useCallback, useMemo } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId } from '@/contract/records/transactions';
import { logClickEvent } from '@/services/analytics/events';
import { useTransactionListContext } from './context';
import { RowView } from './RowView';
import { rowsById } from './rowIndex';
import { getTransactionIconName } from './transactionIcon';

type Props = { id: TransactionId };

/** One transaction of the list, which knows its rows by id. */
export const SingleTransactionItem = memo(function SingleTransactionItem({ id }: Props) {
  const list = useTransactionListContext();
  const { customIcon, currentScreen, openDetailScreen, handleSelectTransaction } = list;
  const row = rowsById(list.expenses).get(id);

  // The handler takes a list of ids, so a single row passes a list of one.
  const onSelect = useCallback(() => handleSelectTransaction([id]), [handleSelectTransaction, id]);
  const onOpen = useCallback(() => {
    // The hooks run even when the id has no row, so the callback has to check for itself.
    if (!row) return;
    if (currentScreen === 'CategoryDeduction') {
      logClickEvent({
        short_desc: 'info_icon',
        type: CLICK_EVENT_TYPE.IMAGE,
        text: '',
        screen: 'CategoryL2',
      });
    }
    openDetailScreen(row);
  }, [row, currentScreen, openDetailScreen]);
  // Keeps the same element until the row or customIcon changes.
  const extraIcon = useMemo(() => row && customIcon?.(row), [row, customIcon]);

  // An id that is not among the expenses draws nothing. This return must stay below the hooks,
  // whose order has to be the same in every render.
  if (!row) return null;
  return (
    <RowView
      leftTitle={list.getLeftTitle?.(row)}
      leftSubtitle={list.getLeftSubtitle?.(row)}
      rightTitle={list.getRightTitle?.(row)}
      rightSubtitle={list.getRightSubtitle?.(row)}
      selectMode={list.selectMode}
      isSelected={list.selectedTransactionsIds.has(id)}
      icon={list.isIconNeeded ? getTransactionIconName(row) : undefined}
      extraIcon={extraIcon}
      hasInformation={list.canGoToDetail}
      isInGroup={list.isGrouped}
      isTaxonomy={list.isTaxonomy}
      onSelect={onSelect}
      onOpen={onOpen}
      onLongPress={list.onLongPress}
    />
  );
});
