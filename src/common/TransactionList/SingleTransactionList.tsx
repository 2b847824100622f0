/*
 * Draws the context's expenses one by one in a virtual list, handing each row nothing but its
 * transaction id.
 */
import type { TransactionId } from '@/contract/records/transactions';
import { useTransactionListContext } from './context';
import { SingleTransactionItem } from './SingleTransactionItem';
import { useSameList } from './useSameList';
import { VirtualRows } from './VirtualRows';

/**
 * Stands outside the component so that every render passes the same function.
 */
const renderRow = ({ item }: { item: TransactionId }) => <SingleTransactionItem id={item} />;

/** Every transaction by itself. */
export const SingleTransactionList = () => {
  const { expenses } = useTransactionListContext();
  const ids = useSameList(expenses.map(({ id }) => id));
  return <VirtualRows entries={ids} keyOf={String} renderEntry={renderRow} />;
};
