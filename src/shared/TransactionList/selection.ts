import type { TransactionId } from '@/contract/records/transactions';
import { TRANSACTION_SELECT_MODES, type TransactionSelectMode } from './modes';
import type { Selection } from './types';

/** What a tap on a row, or on a merchant with all its rows, makes of the selection. */
export const select = (
  selection: Selection,
  ids: readonly TransactionId[],
  selectMode: TransactionSelectMode,
): Selection => {
  if (selectMode === TRANSACTION_SELECT_MODES.NONE) return selection;
  if (selectMode === TRANSACTION_SELECT_MODES.SINGLE) return new Set(ids);
  const isAnySelected = ids.some((id) => selection.has(id));
  if (isAnySelected) {
    const taken = new Set(ids);
    return new Set([...selection].filter((id) => !taken.has(id)));
  }
  return new Set([...selection, ...ids]);
};
