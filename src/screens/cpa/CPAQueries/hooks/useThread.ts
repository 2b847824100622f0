/*
 * Fetches the question list and the conversation side by side, and lets the screen read both from
 * the shared context instead of from the requests. When a link's question is missing from a list
 * that did load, the year is switched and the list fetched once more. The cleanup lowers a flag
 * that is looked at after the awaits, so a run for an earlier id neither ends the loading state
 * nor changes a question.
 */
import { useEffect, useState } from 'react';
import { CPAQuestionStatus } from '@/constants/cpa';
import { setCpaQueryType } from '@/services/actions/cpaQuestions';
import { dispatch, getState } from '@/store/storeRef';
import { useCpaQueries } from '../CpaQueriesListContext';
import { findQuestion, isUnread } from '../data/questions';
import { questionNow } from '../data/storedQuestions';
import { useQuestionYear } from './useQuestionYear';

const { RESOLVED, RESOLVED_N_UNREAD, PENDING_ACTION } = CPAQuestionStatus;

/** Loads a question with its conversation, and marks the answer as read once it is there. */
export const useThread = (id: number | undefined, isFromLink: boolean) => {
  const { queryList, conversationData, ...requests } = useCpaQueries();
  const { fetchQuestions, fetchConversation, changeQuestionState } = requests;
  const { selectYearOf } = useQuestionYear();
  const [isLoading, setIsLoading] = useState(id !== undefined);

  useEffect(() => {
    if (id === undefined) return;
    let isOpen = true;
    const load = async () => {
      // A link may lead to a question of any type, and of the other year.
      if (isFromLink) dispatch(setCpaQueryType(null));
      const { cpaQueryType } = getState().cpaQueriesData;
      const [hasQuestions, hasConversation] = await Promise.all([
        fetchQuestions(cpaQueryType),
        fetchConversation(id),
      ]);
      if (!isOpen) return;
      const isElsewhere = isFromLink && hasQuestions && !questionNow(id);
      if (isElsewhere && (await selectYearOf(id))) await fetchQuestions(null);
      if (!isOpen) return;
      setIsLoading(false);
      // Read from the store again, because queryList in this closure still dates from before the
      // requests.
      const question = questionNow(id);
      // If the conversation failed to load, the answer was not shown and therefore stays unread.
      if (!hasConversation || !question || !isUnread(question)) return;
      const isResolved = question.status === RESOLVED_N_UNREAD;
      void changeQuestionState(id, isResolved ? RESOLVED : PENDING_ACTION);
    };
    void load();
    return () => {
      isOpen = false;
    };
  }, [id, isFromLink, fetchQuestions, fetchConversation, changeQuestionState, selectYearOf]);

  return {
    isLoading,
    question: findQuestion(queryList, id),
    messages: conversationData.find((conversation) => conversation.id === id)?.messages,
  };
};
