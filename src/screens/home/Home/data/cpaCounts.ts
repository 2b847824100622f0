import { CPAQuestionStatus, CPAQuestionType } from '@/constants/cpa';
import {
  getCpaCenterQueries,
  needsAction,
  setUnreadCPAQueriesCount,
} from '@/services/actions/cpaQuestions';
import { logInfoEvent } from '@/services/analytics/events';
import { getCPAQueries, listCpaQuestions } from '@/services/api/cpa';
import type { Thunk } from '@/store/storeRef';

const UNREAD: readonly string[] = [CPAQuestionStatus.UNREAD, CPAQuestionStatus.RESOLVED_N_UNREAD];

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
      return undefined;
    }
  };

export const fetchUnreadCpaAnswers =
  (app_year: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const { data } = await getCPAQueries({ app_year });
      if (app_year !== getState().appYear) return;
      // Those about expenses: only they stand in the list to which the home leads.
      const unread = data.filter(
        ({ status, type }) => UNREAD.includes(status) && type === CPAQuestionType.TXN_RELATED,
      );
      dispatch(setUnreadCPAQueriesCount(unread.length));
    } catch {
      // The count of before stays.
    }
  };
