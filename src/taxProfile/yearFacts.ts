/*
 * Gathers the facts about a year that come from its expenses: the shared things among those
 * classified as deductions, computed through a memo on the year's expense list.
 */
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { sharedThingsIn } from '@/contract/shares';
import { oncePer } from '@/services/transactions/memo';
import type { RootState } from '@/store/rootState';
import type { YearFacts } from './sections';

/**
 * One constant list, so that years without expenses give the memo the same argument each time.
 */
const NONE: TransactionRecord[] = [];

const thingsOf = oncePer((expenses: TransactionRecord[]) =>
  sharedThingsIn(
    expenses.filter(
      ({ classification_status }) => classification_status === CLASSIFICATION_STATUS.DEDUCTION,
    ),
  ),
);

/** The shares on which a year's deductions depend; the same record until an expense changes. */
export const getDeductedThings = ({ transactionsData }: RootState, appYear: number) =>
  thingsOf(transactionsData.allYearsExpenses[appYear] ?? NONE);

/**
 * The outer record is new on each call; only deducted keeps its identity.
 */
export const getYearFacts = (state: RootState, appYear: number): YearFacts => ({
  appYear,
  deducted: getDeductedThings(state, appYear),
});
