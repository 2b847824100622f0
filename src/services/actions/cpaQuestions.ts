import { actionRequiredStatus, CPAQuestionStatus, CPAQuestionType } from '@/constants/cpa';
import type {
  CpaCallData,
  CpaConversation,
  CpaMessage,
  CpaQueriesByType,
  CpaQuery,
} from '@/contract/records/cpa';
import {
  CPA_CONVERSATION_RECEIVED,
  CPA_QUERIES_RECEIVED,
  CPA_QUERY_STATE_CHANGE,
  CPA_QUERY_TYPE,
  CPA_UPDATE_CONVERSATION,
  CPA_UPDATE_QUERIES,
  CPA_UPDATE_REOPEN,
  SET_ACTION_REQUIRED_CPA_QUERIES,
  SET_CPA_CALL_DETAILS,
  SET_CPA_CENTER_QUERIES,
  SET_RESOLVED_CPA_QUERIES,
  SET_UNREAD_CPA_QUERIES_COUNT,
} from '@/store/actionTypes';
import type { QuestionsAction } from '@/store/slices/cpaCenter';
import type { Action, Thunk } from '@/store/storeRef';

// The questions of the CPA questions flow

export const setCpaQueriesData = (questions: CpaQuery[]): Action => ({
  type: CPA_QUERIES_RECEIVED,
  payload: questions,
});

/** Adds one question to those that are stored. */
export const updateCpaQueries = (question: CpaQuery): Action => ({
  type: CPA_UPDATE_QUERIES,
  payload: question,
});

export const cpaQueryStateChange = (change: {
  question_id: number;
  question_state: string;
}): Action => ({ type: CPA_QUERY_STATE_CHANGE, payload: change });

export const cpaQueryUpdateReopen = (change: { _id: number; _state: boolean }): Action => ({
  type: CPA_UPDATE_REOPEN,
  payload: change,
});

export const setCpaConversation = (conversation: CpaConversation): Action => ({
  type: CPA_CONVERSATION_RECEIVED,
  payload: conversation,
});

/** Adds one message to a stored conversation. */
export const updateCpaConversation = (addition: { id: number; message: CpaMessage }): Action => ({
  type: CPA_UPDATE_CONVERSATION,
  payload: addition,
});

/** Which questions the flow shows; null for all. */
export const setCpaQueryType = (type: string | null): Action => ({
  type: CPA_QUERY_TYPE,
  payload: type,
});

export const setUnreadCPAQueriesCount = (count: number): Action => ({
  type: SET_UNREAD_CPA_QUERIES_COUNT,
  count,
});

// The questions of the CPA centre, by year and type

const KNOWN_TYPES: readonly string[] = Object.values(CPAQuestionType);

const isResolved = ({ status }: CpaQuery) => status === CPAQuestionStatus.RESOLVED;

/** Whether the question waits for the user or for an answer. */
export const needsAction = ({ status }: Pick<CpaQuery, 'status'>) =>
  actionRequiredStatus.includes(status);

const byType = (questions: CpaQuery[]): CpaQueriesByType => {
  const lists: CpaQueriesByType = {};
  for (const { type, ...question } of questions) {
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
    const keep = (type: QuestionsAction['type'], kept: CpaQuery[]) =>
      dispatch({ type, payload: { year, list: byType(kept) } });
    keep(SET_CPA_CENTER_QUERIES, questions);
    keep(SET_ACTION_REQUIRED_CPA_QUERIES, questions.filter(needsAction));
    keep(SET_RESOLVED_CPA_QUERIES, questions.filter(isResolved));
  };

/** Keeps the booked call; a record without fields means that there is none. */
export const setCpaCallDetails = (call: CpaCallData): Action => ({
  type: SET_CPA_CALL_DETAILS,
  payload: call,
});
