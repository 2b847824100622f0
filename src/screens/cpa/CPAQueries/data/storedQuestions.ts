/*
 * Reads a question, its expenses and its messages straight from the store, for code that runs on
 * after a wait.
 */
import { getState } from '@/store/storeRef';
import { findQuestion, getGroupExpenses } from './questions';

/** As it is now, not when a function was made. */
export const questionNow = (id: number) => findQuestion(getState().cpaQueriesData.queriesData, id);

export const groupNow = (id: number) => {
  // The group comes from the year selected at the moment of the call.
  const { transactionsData, appYear } = getState();
  return getGroupExpenses(transactionsData.allYearsExpenses[appYear], questionNow(id));
};

/**
 * Undefined as long as no conversation is stored for the question.
 */
export const messagesNow = (id: number) =>
  getState().cpaQueriesData.conversationData.find((one) => one.id === id)?.messages;
