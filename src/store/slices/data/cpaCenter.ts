/*
 * Keeps CPA questions in three maps by tax year, with the call details beside them. A question
 * action carries a year and its content, and one helper puts that content in the map chosen by the
 * action type.
 */
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import * as types from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';
import type { CpaCallData, CpaQueriesByType } from '@/store/types/cpa';

export type CpaCenterState = {
  /** An empty list until the year's questions are loaded, from then on a record by type. */
  cpaQueries: AppYearMap<CpaQueriesByType | never[]>;
  /** Types without such questions are absent, here and below. */
  actionRequiredCpaQueries: AppYearMap<CpaQueriesByType>;
  resolvedCpaQueries: AppYearMap<CpaQueriesByType>;
  cpaCallData: CpaCallData;
};

export const initialState: CpaCenterState = {
  cpaQueries: createAppYearMap(() => []),
  actionRequiredCpaQueries: createAppYearMap(() => ({})),
  resolvedCpaQueries: createAppYearMap(() => ({})),
  cpaCallData: {},
};

/**
 * Leaves out cpaCallData, which is not kept by year, so the compiler refuses it as a target of
 * withYear.
 */
type QuestionsField = Exclude<keyof CpaCenterState, 'cpaCallData'>;

/**
 * With the field 'cpaQueries' and the year 2023, only entry 2023 of that map is replaced, and
 * replaced whole; the other years and maps keep their references.
 */
const withYear = (state: CpaCenterState, field: QuestionsField, action: Action) => ({
  ...state,
  [field]: { ...state[field], [action.payload.year]: action.payload.list },
});

export const cpaCenter = (state: CpaCenterState = initialState, action: Action): CpaCenterState => {
  switch (action.type) {
    case types.SET_CPA_CENTER_QUERIES:
      return withYear(state, 'cpaQueries', action);
    case types.SET_ACTION_REQUIRED_CPA_QUERIES:
      return withYear(state, 'actionRequiredCpaQueries', action);
    case types.SET_RESOLVED_CPA_QUERIES:
      return withYear(state, 'resolvedCpaQueries', action);
    case types.SET_CPA_CALL_DETAILS:
      return { ...state, cpaCallData: action.payload };
    default:
      return state;
  }
};
