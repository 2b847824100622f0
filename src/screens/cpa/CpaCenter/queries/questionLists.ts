import type { CpaQueriesByType } from '@/contract/records/cpa';
import type { RootState } from '@/store/rootState';

const NONE: CpaQueriesByType[string] = [];

/** A link may name any text as the type. */
const listOf = (lists: CpaQueriesByType | undefined, type: string) =>
  lists && Object.hasOwn(lists, type) ? lists[type] : NONE;

/** The selected year's questions of a type that wait for somebody. */
export const selectOpen = ({ appYear, cpaCenter }: RootState, type: string) =>
  listOf(cpaCenter.actionRequiredCpaQueries[appYear], type);

export const selectResolved = ({ appYear, cpaCenter }: RootState, type: string) =>
  listOf(cpaCenter.resolvedCpaQueries[appYear], type);
