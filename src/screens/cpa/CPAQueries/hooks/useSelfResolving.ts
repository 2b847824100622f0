import { useEffect } from 'react';
import { CPAQuestionStatus } from '@/constants/cpa';
import type { TransactionRecord } from '@/contract/records/transactions';
import { allChangesAnswered } from '@/services/transactions/saveTurns';
import { useCpaQueries } from '../CpaQueriesListContext';
import { isReadyToResolve, type StoredQuestion } from '../data/questions';
import { groupNow, questionNow } from '../data/storedQuestions';

/** A question is closed once all of its expenses are decided, and the decisions saved. */
export const useSelfResolving = (question: StoredQuestion, group: readonly TransactionRecord[]) => {
  const { changeQuestionState } = useCpaQueries();
  const { id, status } = question;
  const isReady = isReadyToResolve(question, group);
  useEffect(() => {
    if (!isReady) return;
    const resolve = async () => {
      await allChangesAnswered();
      // What the backend refused is undecided again.
      const current = questionNow(id);
      if (current && isReadyToResolve(current, groupNow(id)))
        await changeQuestionState(id, CPAQuestionStatus.RESOLVED);
    };
    void resolve();
  }, [isReady, status, id, changeQuestionState]);
};
