/*
 * Sorts a year's CPA questions into lists by type, stores three views of them, and keeps a
 * separate count of unread answers. fetchCpaCenterCount loads the questions, passes them to
 * getCpaCenterQueries for the store and returns how many need action. fetchUnreadCpaAnswers makes
 * its own request and sets only the unread count. Neither fetch rejects when its request fails.
 */
import { actionRequiredStatus, CPAQuestionStatus, CPAQuestionType } from '@/constants/cpa';
import type { CpaQueriesByType, CpaQuery } from '@/contract/records/cpa';
import { logInfoEvent } from '@/services/analytics/events';
import { getCPAQueries, listCpaQuestions } from '@/services/api/cpa';
import {
  SET_ACTION_REQUIRED_CPA_QUERIES,
  SET_CPA_CENTER_QUERIES,
  SET_RESOLVED_CPA_QUERIES,
  SET_UNREAD_CPA_QUERIES_COUNT,
} from '@/store/actionTypes';
import type { QuestionsAction } from '@/store/slices/data/cpaCenter';
import type { Action, Thunk } from '@/store/storeRef';

const KNOWN_TYPES: readonly string[] = Object.values(CPAQuestionType);
const UNREAD: readonly string[] = [CPAQuestionStatus.UNREAD, CPAQuestionStatus.RESOLVED_N_UNREAD];

const needsAction = ({ status }: { status: string }) => actionRequiredStatus.includes(status);
const isResolved = ({ status }: { status: string }) => status === CPAQuestionStatus.RESOLVED;

const byType = (questions: CpaQuery[]): CpaQueriesByType => {
  const lists: CpaQueriesByType = {};
  for (const { type, ...question } of questions) {
    // A question without a type, or with one that CPAQuestionType does not list, is left out of
    // the lists. The type is taken off the kept questions because the key of their list already
    // tells it.
    if (!type || !KNOWN_TYPES.includes(type)) continue;
    lists[type] ??= [];
    lists[type].push(question);
  }
  return lists;
};

/** Keeps the year's questions for the CPA centre. */
export const getCpaCenterQueries =
  (year: number, questions: CpaQuery[]): Thunk<void> =>
  (dispatch) => {
    // The three lists overlap, since the first holds the questions of each status. A filter that
    // finds nothing still dispatches, with an empty object as its list.
    const keep = (type: QuestionsAction['type'], kept: CpaQuery[]) =>
      dispatch({ type, payload: { year, list: byType(kept) } });
    keep(SET_CPA_CENTER_QUERIES, questions);
    keep(SET_ACTION_REQUIRED_CPA_QUERIES, questions.filter(needsAction));
    keep(SET_RESOLVED_CPA_QUERIES, questions.filter(isResolved));
  };

/** How many questions wait for the user; nothing after a failure. */
export const fetchCpaCenterCount =
  (year: number): Thunk<Promise<number | undefined>> =>
  async (dispatch) => {
    try {
      const { data: questions } = await listCpaQuestions(year);
      const count = questions.filter(needsAction).length;
      dispatch(getCpaCenterQueries(year, questions));
      logInfoEvent({
        short_desc: 'screen_view',
        screen: 'homescreen',
        extraParams: { cpa_queries: count },
      });
      return count;
    } catch {
      // Differs from 0, which means that the questions came and none needs action.
      return undefined;
    }
  };

export const setUnreadCPAQueriesCount = (count: number): Action => ({
  type: SET_UNREAD_CPA_QUERIES_COUNT,
  count,
});

export const fetchUnreadCpaAnswers =
  (app_year: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const { data } = await getCPAQueries({ app_year });
      // The user may change the year while the request runs; an answer for the year left behind
      // must not set the count of the new one.
      if (app_year !== getState().appYear) return;
      const unread = data.filter(
        ({ status, type }) => UNREAD.includes(status) && type !== CPAQuestionType.TAX_FILING,
      );
      dispatch(setUnreadCPAQueriesCount(unread.length));
    } catch {
      // The count of before stays.
    }
  };
