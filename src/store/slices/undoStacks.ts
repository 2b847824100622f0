/*
 * Builds undo entries and prunes the two undo stacks when their records are gone or their change
 * was refused. The pruning functions return both stacks, and withStacks merges them into the state
 * only if one of them is a different array.
 */
import type { TransactionId, UndoStackEntry } from '@/contract/records/transactions';
import { removeWhere } from '../changes';
import type { TransactionsDataState } from './transactionsData';

type Stacks = Pick<TransactionsDataState, 'undoCardStack' | 'undoDepositCardStack'>;
type Records = Pick<
  TransactionsDataState,
  'allYearsExpenses' | 'allYearsParentExpenses' | 'allYearsDeposits'
>;

/**
 * A change numbered 0 is kept, as it is compared with undefined; a falsy own is left out.
 */
export const undoEntry = ({ ids, prevData, own, change }: UndoStackEntry): UndoStackEntry => ({
  ids,
  prevData,
  ...(own && { own }),
  ...(change !== undefined && { change }),
});

export const withStacks = <State extends Stacks>(state: State, stacks: Stacks): State =>
  state.undoCardStack === stacks.undoCardStack &&
  state.undoDepositCardStack === stacks.undoDepositCardStack
    ? state
    : { ...state, ...stacks };

/** An entry that names nothing any more goes. */
const keepIds = (stack: UndoStackEntry[], exists: (id: TransactionId) => boolean) =>
  stack.every(({ ids }) => ids.every(exists))
    ? stack
    : stack
        .map((entry) => ({ ...entry, ids: entry.ids.filter(exists) }))
        .filter(({ ids }) => ids.length > 0);

/** What was deleted, with its account for instance, cannot be taken back. */
export const withoutGone = ({ undoCardStack, undoDepositCardStack, ...all }: Stacks & Records) => {
  // Split expenses must be included, because they are missing from allYearsExpenses and their undo
  // entries would be lost.
  const expenses = new Set(
    [...Object.values(all.allYearsExpenses), ...Object.values(all.allYearsParentExpenses)]
      .flat()
      .map(({ id }) => id),
  );
  // All years are searched, as an entry does not have to concern the selected one.
  const deposits = Object.values(all.allYearsDeposits);
  return {
    undoCardStack: keepIds(undoCardStack, (id) => expenses.has(id)),
    undoDepositCardStack: keepIds(undoDepositCardStack, (id) =>
      deposits.some((ofYear) => Object.hasOwn(ofYear, id)),
    ),
  };
};

/** A refused change is taken back already. */
export const withoutRefused = (stacks: Stacks, refused: number): Stacks => {
  // Entries without a change number never match, so they stay.
  const isRefused = ({ change }: UndoStackEntry) => change === refused;
  return {
    undoCardStack: removeWhere(stacks.undoCardStack, isRefused),
    undoDepositCardStack: removeWhere(stacks.undoDepositCardStack, isRefused),
  };
};
