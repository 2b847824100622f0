/*
 * Feeds the ids of all expenses to VirtualRows, where each item finds its own record by id, with a
 * first suggestion on top when the list asks for one.
 */
import type { TransactionId } from '@/contract/records/transactions';
import { useTransactionListContext } from './context';
import { FirstSuggestion } from './FirstSuggestion';
import { SingleTransactionItem } from './SingleTransactionItem';
import { useSameList } from './useSameList';
import { VirtualRows } from './VirtualRows';

/**
 * Defined outside the component, so that it is the same function at each drawing.
 */
const renderRow = ({ item }: { item: TransactionId }) => <SingleTransactionItem id={item} />;

/** Every transaction by itself. */
export const SingleTransactionList = () => {
  const { expenses, showSuggestion } = useTransactionListContext();
  const ids = useSameList(expenses.map(({ id }) => id));
  return (
    <VirtualRows
      entries={ids}
      keyOf={String}
      renderEntry={renderRow}
      header={showSuggestion ? <FirstSuggestion row={expenses[0]} /> : undefined}
    />
  );
};
