/*
 * Holds the questions to a CPA, their conversations, the unread count and the type chosen for the
 * next question. Questions and conversations are separate lists: a new message doesn't touch its
 * question, and a changed status doesn't touch the messages. Changes to a single record go through
 * replaceWhere with a predicate and an update that builds a new object, so stored records are not
 * mutated.
 */
import type { CpaConversation, CpaMessage, CpaQuery } from '@/contract/records/cpa';
import * as types from '../actionTypes';
import { replaceWhere } from '../changes';

export type CpaQueriesDataState = {
  queriesData: CpaQuery[];
  conversationData: CpaConversation[];
  newCPAUnreadQueries: number;
  /** What the next question will be about. */
  cpaQueryType: string | null;
};

export const initialState: CpaQueriesDataState = {
  queriesData: [],
  conversationData: [],
  newCPAUnreadQueries: 0,
  cpaQueryType: null,
};

/**
 * A known conversation keeps its place and its other fields, but its messages are replaced, not
 * merged. An unknown one is appended with id and messages only.
 */
const withConversation = (conversations: CpaConversation[], { id, messages }: CpaConversation) =>
  conversations.some((conversation) => conversation.id === id)
    ? replaceWhere(
        conversations,
        (conversation) => conversation.id === id,
        (conversation) => ({ ...conversation, messages }),
      )
    : [...conversations, { id, messages }];

export type CpaQueriesDataAction =
  | { type: typeof types.CPA_QUERIES_RECEIVED; payload: CpaQuery[] }
  | { type: typeof types.CPA_CONVERSATION_RECEIVED; payload: CpaConversation }
  | { type: typeof types.CPA_UPDATE_CONVERSATION; payload: { id: number; message: CpaMessage } }
  | { type: typeof types.CPA_UPDATE_QUERIES; payload: CpaQuery }
  | {
      type: typeof types.CPA_QUERY_STATE_CHANGE;
      payload: { question_id: number; question_state: string };
    }
  | { type: typeof types.CPA_UPDATE_REOPEN; payload: { _id: number; _state: boolean } }
  | { type: typeof types.SET_UNREAD_CPA_QUERIES_COUNT; count: number }
  | { type: typeof types.CPA_QUERY_TYPE; payload: string | null };

export const cpaQueriesData = (
  state: CpaQueriesDataState = initialState,
  action: CpaQueriesDataAction,
): CpaQueriesDataState => {
  switch (action.type) {
    case types.CPA_QUERIES_RECEIVED:
      // The deep copy separates the store from the received objects, so changing those later
      // doesn't alter the state.
      return { ...state, queriesData: structuredClone(action.payload) };
    case types.CPA_CONVERSATION_RECEIVED:
      return {
        ...state,
        conversationData: withConversation(state.conversationData, action.payload),
      };
    case types.CPA_UPDATE_CONVERSATION: {
      const { id, message } = action.payload;
      const conversationData = replaceWhere(
        state.conversationData,
        (conversation) => conversation.id === id,
        (conversation) => ({ ...conversation, messages: [...conversation.messages, message] }),
      );
      // An unchanged list means that no conversation has this id; the message is then dropped and
      // the same state returned, which spares readers an update.
      return conversationData === state.conversationData ? state : { ...state, conversationData };
    }
    case types.CPA_UPDATE_QUERIES:
      // Appends without comparing ids, so sending a question twice stores it twice.
      return { ...state, queriesData: [...state.queriesData, action.payload] };
    case types.CPA_QUERY_STATE_CHANGE: {
      const { question_id, question_state } = action.payload;
      const queriesData = replaceWhere(
        state.queriesData,
        (query) => query.id === question_id,
        (query) => ({ ...query, status: question_state }),
      );
      return { ...state, queriesData };
    }
    case types.CPA_UPDATE_REOPEN: {
      const { _id, _state } = action.payload;
      // Picks the first question with the id and then matches by identity. If two share id 5, only
      // the earlier one gets is_reopened.
      const first = state.queriesData.find((query) => query.id === _id);
      // An unknown id leaves the state object itself unchanged.
      if (!first) return state;
      const queriesData = replaceWhere(
        state.queriesData,
        (query) => query === first,
        (query) => ({ ...query, is_reopened: _state }),
      );
      return { ...state, queriesData };
    }
    case types.SET_UNREAD_CPA_QUERIES_COUNT:
      // The count is the new total, not an amount to add.
      return { ...state, newCPAUnreadQueries: action.count };
    case types.CPA_QUERY_TYPE:
      return { ...state, cpaQueryType: action.payload };
    default:
      return state;
  }
};
