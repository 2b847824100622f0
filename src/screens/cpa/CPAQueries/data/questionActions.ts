/*
 * Loads and changes CPA questions at the backend and brings the store into line with the replies.
 * The requests run through one wrapper that reports a failure and turns it into false, so callers
 * test the result instead of catching. The store is written inside the wrapped function after the
 * reply has come, so a refused request leaves it as it was.
 */
import { SUPPORTED_YEARS } from '@/constants/years';
import type { CpaMessage } from '@/contract/records/cpa';
import {
  cpaQueryStateChange,
  cpaQueryUpdateReopen,
  setCpaConversation,
  setCpaQueriesData,
  setUnreadCPAQueriesCount,
  updateCpaConversation,
} from '@/services/actions/cpaQuestions';
import { captureSentryException } from '@/services/analytics/sinks';
import {
  getCPAQueries,
  getCpaConversation,
  getQueryById,
  updateCpaQueryState,
} from '@/services/api/cpa';
import type { Messenger } from '@/services/submissions/messenger';
import { getName } from '@/services/userName';
import { dispatch, getState } from '@/store/storeRef';
import { isUnread, setFilteredListAccToCpaType } from './questions';

/** Runs a request; gives whether it succeeded, and reports it when not. */
const succeeds = async (errorName: string, request: () => Promise<void>, extras?: object) => {
  // An error thrown while the reply is being processed, by a dispatch for instance, counts as a
  // failure too.
  try {
    await request();
    return true;
  } catch (error) {
    captureSentryException(error, errorName, { ...extras });
    return false;
  }
};

/** The selected year's questions of one type, or all. */
export const loadQuestions = (type: string | null) =>
  succeeds('fetchQueryER', async () => {
    const { data } = await getCPAQueries({ app_year: getState().appYear });
    const questions = setFilteredListAccToCpaType(data, type);
    // Counted after the choice of type, and including resolved questions with an unread answer.
    dispatch(setUnreadCPAQueriesCount(questions.filter(isUnread).length));
    // Compared with the store, which the app has changed since the last reply.
    const { queriesData } = getState().cpaQueriesData;
    // An equal reply is not dispatched, so the store keeps its present array and nobody has to
    // render again. The comparison is by text: the same questions in another order count as a
    // change.
    if (JSON.stringify(queriesData) !== JSON.stringify(questions))
      dispatch(setCpaQueriesData(questions));
  });

/** The supported year that a question belongs to, if the backend knows it. */
export const findYearOf = async (id: number): Promise<number | undefined> => {
  // Set from inside the request, because the wrapper gives only success or failure. It stays
  // undefined when the request fails and when the year is not a supported one.
  let year: number | undefined;
  await succeeds('fetchQueryER', async () => {
    const { data } = await getQueryById(id);
    year = SUPPORTED_YEARS.find((supported) => supported === data.app_year);
  });
  return year;
};

export const loadConversation = (id: number) =>
  succeeds(
    'fetchConversationER',
    async () => {
      const { data: messages } = await getCpaConversation({ cpa_question_id: id });
      dispatch(setCpaConversation({ id, messages }));
    },
    { id },
  );

/** The store follows once the backend has accepted it. */
export const saveStatus = (id: number, status: string, reopens = false) =>
  succeeds(
    'faultOnQuestionStateChange',
    async () => {
      // An ordinary change leaves is_reopened out instead of sending false, so it does not ask to
      // take back an earlier reopening.
      const change = { status, ...(reopens && { is_reopened: true as const }) };
      const { data } = await updateCpaQueryState({ id }, change);
      dispatch(cpaQueryStateChange({ question_id: id, question_state: status }));
      if (reopens) dispatch(cpaQueryUpdateReopen({ _id: id, _state: true }));
      // Where the reply brings the thread along, it replaces the stored messages and no second
      // request is needed.
      if (data?.updated_thread) dispatch(setCpaConversation({ id, messages: data.updated_thread }));
    },
    { id, status },
  );

export const postMessage = (messenger: Messenger, id: number, text: string, type: string) =>
  succeeds(
    'faultOnPostMessage',
    async () => {
      // Made before sending, so the time is that of submitting and not of the reply. The author's
      // name serves the store only and is not part of what is sent.
      const message: CpaMessage = {
        message: text,
        created_at: new Date().toISOString(),
        author_name: getName(getState()).firstName,
        author_type: 'END_USER',
        type,
      };
      const content = {
        message: text,
        cpa_question_id: id,
        author_type: 'END_USER',
        type,
      } as const;
      await messenger.submissionOf(content).send(content);
      // Added only after sending has succeeded, so a failed message does not show up in the
      // conversation.
      dispatch(updateCpaConversation({ id, message }));
    },
    { id },
  );
