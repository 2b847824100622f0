import type { TransactionRecord } from '@/contract/records/transactions';
import type { Selection } from './types';

type Rows = readonly TransactionRecord[];

/** The list follows its items with a delay: rows that left them slide out first. */
export type ShownRows = {
  items: Rows;
  /** What is drawn; rows that are leaving are marked. */
  expenses: Rows;
  isExiting: boolean;
};

export const showAll = (items: Rows): ShownRows => ({ items, expenses: items, isExiting: false });

/** Screens derive their items anew at each drawing, mostly with the same result. */
export const areSameRows = (one: Rows, other: Rows) =>
  one === other || (one.length === other.length && one.every((row, index) => row === other[index]));

export const followItems = (shown: ShownRows, items: Rows): ShownRows => {
  if (items.length >= shown.expenses.length) return showAll(items);
  const itemOf = new Map(items.map((item) => [item.id, item]));
  const leave = (row: TransactionRecord) => (row.isExiting ? row : { ...row, isExiting: true });
  const expenses = shown.expenses.map((row) => itemOf.get(row.id) ?? leave(row));
  return { items, expenses, isExiting: true };
};

export const NOTHING_SELECTED: Selection = new Set();

/** What can no longer be seen must not be part of the next action. */
const keepListed = (selection: Selection, items: Rows): Selection => {
  if (selection.size === 0) return selection;
  const listed = new Set(items.map(({ id }) => id));
  const kept = [...selection].filter((id) => listed.has(id));
  return kept.length === selection.size ? selection : new Set(kept);
};

export const selectionAfter = (selection: Selection, shown: ShownRows, items: Rows): Selection => {
  const isOtherCount =
    items.length !== shown.items.length && items.length !== shown.expenses.length;
  return isOtherCount ? NOTHING_SELECTED : keepListed(selection, items);
};
