/*
 * Keeps a CPA's questions by year in three parallel records, plus the details of a call. The three
 * question actions share one payload shape and differ only in the field they fill, so one helper
 * serves them all. They are independent: storing one record doesn't update the other two.
 */
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import type { CpaCallData, CpaQueriesByType } from '@/contract/records/cpa';
import * as types from '../actionTypes';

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

export type QuestionsAction = {
  type:
    | typeof types.SET_CPA_CENTER_QUERIES
    | typeof types.SET_ACTION_REQUIRED_CPA_QUERIES
    | typeof types.SET_RESOLVED_CPA_QUERIES;
  payload: { year: number; list: CpaQueriesByType };
};

export type CpaCenterAction =
  QuestionsAction | { type: typeof types.SET_CPA_CALL_DETAILS; payload: CpaCallData };

/**
 * The call details are excluded because they aren't divided by year, which withYear requires.
 */
type QuestionsField = Exclude<keyof CpaCenterState, 'cpaCallData'>;

/**
 * Replaces one year in one field. With year 2022, that key gets the new list as a whole, while
 * other years and fields keep their references.
 */
const withYear = (
  state: CpaCenterState,
  field: QuestionsField,
  { year, list }: QuestionsAction['payload'],
) => ({
  ...state,
  [field]: { ...state[field], [year]: list },
});

export const cpaCenter = (
  state: CpaCenterState = initialState,
  action: CpaCenterAction,
): CpaCenterState => {
  switch (action.type) {
    case types.SET_CPA_CENTER_QUERIES:
      return withYear(state, 'cpaQueries', action.payload);
    case types.SET_ACTION_REQUIRED_CPA_QUERIES:
      return withYear(state, 'actionRequiredCpaQueries', action.payload);
    case types.SET_RESOLVED_CPA_QUERIES:
      return withYear(state, 'resolvedCpaQueries', action.payload);
    case types.SET_CPA_CALL_DETAILS:
      // Replaces the earlier details entirely, with no merging.
      return { ...state, cpaCallData: action.payload };
    default:
      return state;
  }
};
