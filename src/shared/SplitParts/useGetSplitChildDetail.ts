import { useState } from 'react';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { getExpensesByIds } from '@/services/transactions/selectors';
import { getState } from '@/store/storeRef';

/** The expense itself, or the id of one that was split or may be. */
export type SplitLookup =
  | { expense: TransactionRecord; transactionId?: undefined }
  | { expense?: undefined; transactionId: TransactionId };

export type SplitDetail = {
  /** None when there is no such expense in the year. */
  expense?: TransactionRecord;
  /** Parts that are gone are left out. */
  childExpenses?: TransactionRecord[];
  hasBeenSplit: boolean;
};

const getSplitDetail = ({ expense: given, transactionId }: SplitLookup): SplitDetail => {
  const state = getState();
  const [whole] = transactionId === undefined ? [] : getExpensesByIds(state, [transactionId]);
  const parents = state.transactionsData.allYearsParentExpenses[state.appYear] ?? [];
  const expense = given ?? whole ?? parents.find(({ id }) => id === transactionId);
  const partIds = expense?.child_expense_ids;
  return {
    expense,
    childExpenses: partIds ? getExpensesByIds(state, partIds) : undefined,
    hasBeenSplit: !whole,
  };
};

/** A split with its parts as they are when the screen opens: they do not change under the eyes. */
export const useGetSplitChildDetail = (lookup: SplitLookup): SplitDetail =>
  useState(() => getSplitDetail(lookup))[0];
