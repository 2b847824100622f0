/*
 * Chooses the list of transactions to show for the app's year and hands it that year's rows from
 * the store. Until transactions have arrived once, a waiting view takes its place. After that the
 * type in the route params decides: "all" and "deposit" lead to the list that holds deposits,
 * anything else to the expense list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ALL_TRANSACTION_TYPE, type AllTransactionType } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useWhileFocused } from '@/kit/hooks/useWhileFocused';
import { haveTransactionsArrived } from '@/services/transactions/selectors';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import type { RootState } from '@/store/rootState';
import { AllTransactionsNew } from './all/AllTransactionsNew';
import { AllTransactionsComp, type ExpenseListOptions } from './expenses/AllTransactionsComp';

export type TransactionListParams = ExpenseListOptions & {
  type?: AllTransactionType;
  screen?: string;
};

/**
 * Shared fallbacks keep their identity, so a year without data does not look changed whenever the
 * selector runs.
 */
const NO_EXPENSES: TransactionRecord[] = [];
const NO_DEPOSITS = {};
const { all, deposit } = ALL_TRANSACTION_TYPE;

const selectYear = (state: RootState) => {
  const { appYear, transactionsData, plaidAccountInfo } = state;
  return {
    hasArrived: haveTransactionsArrived(state),
    year: appYear,
    expenses: transactionsData.allYearsExpenses[appYear] ?? NO_EXPENSES,
    deposits: transactionsData.allYearsDeposits[appYear] ?? NO_DEPOSITS,
    accounts: plaidAccountInfo.plaidAccounts,
  };
};

/** Every list of transactions: the year's expenses, its deposits, or both. */
export const AllTransactionWrapper = ({ route }: { route: { params?: TransactionListParams } }) => {
  // Read at the first render only; params that change later have no effect.
  const [{ type, screen, ...options }] = useState(route.params ?? {});
  const isFocused = useIsFocused();
  const { year, expenses, deposits, ...state } = useWhileFocused(selectYear, isFocused);
  const [isReady, setIsReady] = useState(state.hasArrived);
  // Goes from false to true only, so a later load cannot cover a list already in use.
  if (state.hasArrived && !isReady) setIsReady(true);

  if (!isReady) return <WaitForTransactions isFocused={isFocused} screen={screen} />;
  if (type === all || type === deposit)
    return <AllTransactionsNew {...{ type, screen, year, expenses, deposits }} />;
  // The year as key remounts the list, so no search or selection is carried into another year.
  return (
    <AllTransactionsComp
      key={year}
      {...options}
      {...{ screen, year }}
      transactionData={expenses}
      accounts={state.accounts}
    />
  );
};
