/*
 * Reads the year's expenses and both stored id lists from the store and has getHomeOffice combine
 * them, again only when one of the three changes.
 */
import { useMemo } from 'react';
import type { TransactionRecord } from '@/contract/records/transactions';
import { PERSIST_REDUX_PATHS } from '@/store/slices/persistedUserData';
import { useSelector } from '@/store/useSelector';
import { getHomeOffice } from '../data/homeOffice';

const { userSelectedHomeOfficeIdsPath, finalUserListSelectedIdsPath } = PERSIST_REDUX_PATHS;
/**
 * Shared constants instead of a fresh array in each selector: a new reference on every call would
 * look like a change and defeat the memo below.
 */
const NO_EXPENSES: TransactionRecord[] = [];
const NO_IDS: number[] = [];

/** The selected year's expenses, as far as they matter for the home office. */
export const useHomeOfficeLists = () => {
  const expenses = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsExpenses[appYear] ?? NO_EXPENSES,
  );
  const addedIds = useSelector(
    ({ persistedUserData, appYear }) =>
      persistedUserData[userSelectedHomeOfficeIdsPath][appYear] ?? NO_IDS,
  );
  const tickedIds = useSelector(
    ({ persistedUserData, appYear }) =>
      persistedUserData[finalUserListSelectedIdsPath][appYear] ?? NO_IDS,
  );
  return useMemo(
    () => getHomeOffice(expenses, addedIds, tickedIds),
    [expenses, addedIds, tickedIds],
  );
};
