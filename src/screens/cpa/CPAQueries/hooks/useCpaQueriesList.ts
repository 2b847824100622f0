/*
 * Joins the questions in the store with state of its own: the filter, the error flag and the
 * number of running requests. Status changes and messages pass through withProgress, which drives
 * the loader and raises the error. Loading the list or a conversation does not, so a failure there
 * is only given back as false. The group actions receive the same changeQuestionState and so share
 * its queue and its loader.
 */
import { useState } from 'react';
import { CPAQuestionStatus } from '@/constants/cpa';
import { createTurns } from '@/constants/helpers/turns';
import { useWhenInFront } from '@/kit/hooks';
import { useStable } from '@/kit/hooks/useStable';
import { notifyError } from '@/services/notices';
import { createMessenger } from '@/services/submissions/messenger';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { useYearExpenses } from '@/shared/WaitForTransactions';
import { useSelector } from '@/store/useSelector';
import { loadConversation, loadQuestions, postMessage, saveStatus } from '../data/questionActions';
import { messagesNow } from '../data/storedQuestions';
import { useGroupActions } from './useGroupActions';

const tellWhoHasLeft = () =>
  notifyError('Your CPA question could not be updated. Please try again.');

/** What the screens of the CPA questions share, for as long as one of them is open. */
export const useCpaQueriesList = () => {
  const { queriesData: queryList, conversationData } = useSelector((state) => state.cpaQueriesData);
  const allExpenses = useYearExpenses();
  const [filterState, setFilterState] = useState<string>(CPAQuestionStatus.ALL);
  const [fullLoader, setFullLoader] = useState(true);
  const [error, setError] = useState(false);
  // A number and not a flag, because requests can overlap: with two running, the first to end
  // leaves 1 and the loader stays.
  const [running, setRunning] = useState(0);
  const whenInFront = useWhenInFront();
  // Two changes of one question must not overtake each other.
  const [statusTurns] = useState(createTurns);
  const messenger = useSubmission(() => createMessenger(messagesNow));

  // The request has to give false instead of throwing; otherwise the count would not come down
  // again and the loader would stay.
  const withProgress = async (request: () => Promise<boolean>) => {
    setRunning((count) => count + 1);
    const isDone = await request();
    setRunning((count) => count - 1);
    if (!isDone) whenInFront(() => setError(true), tellWhoHasLeft);
    return isDone;
  };

  /** All give whether they succeeded. */
  const requests = useStable({
    fetchQuestions: async (type: string | null) => {
      const isDone = await loadQuestions(type);
      // Starts as true and goes down after the first load, successful or not; nothing here raises
      // it again.
      setFullLoader(false);
      return isDone;
    },
    fetchConversation: loadConversation,
    // There is one queue for all questions, so a change also waits for those of other questions.
    // The loader already counts it while it waits.
    changeQuestionState: (id: number, status: string, reopens?: boolean) =>
      withProgress(() => statusTurns.inTurn(() => saveStatus(id, status, reopens))),
    postUserMessage: (id: number, text: string, messageType: string) =>
      withProgress(() => postMessage(messenger, id, text, messageType)),
  });
  const groupActions = useStable(useGroupActions(requests.changeQuestionState));

  return {
    ...requests,
    ...groupActions,
    queryList,
    conversationData,
    /** Null until the year's expenses have come. */
    allExpenses,
    filterState,
    setFilterState,
    fullLoader,
    error,
    setError,
    progressLoader: running > 0,
  };
};
