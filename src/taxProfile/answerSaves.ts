import { withoutBlankPeople } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import { isAnswerLost } from '@/services/api/lostConnection';
import { postTaxProfileBulkQuestion, postTaxProfileQuestion } from '@/services/api/taxEngine';
import {
  getTaxProfileDetailsFromGivenYear,
  type TaxProfileAnswerMap,
} from '@/store/slices/taxProfile';
import type { Thunk } from '@/store/storeRef';
import { hasParts, withChanges } from './answerChanges';
import {
  reloadTaxProfileOfYear,
  type StoredAnswer,
  saveTaxProfileAnswerToStore,
  setTaxProfileBatchAnswerToStore,
  storeSavedAnswers,
} from './backendActions';
import { isSameAnswer } from './sameAnswer';
import {
  forgetUnansweredSaves,
  isSaveUnanswered,
  noteUnansweredSaves,
  withArrivedSaves,
} from './unansweredSaves';

type KnownAnswers = {
  appYear: number;
  known: TaxProfileAnswerMap;
  /** Whether saved guesses at the year hold from now on, also as they are. */
  confirmsEstimates?: boolean;
};

/** Those answers that there is a reason to save. */
export const getChangedAnswers = (
  answers: readonly TaxProfileQuestionAnswer[],
  { appYear, known, confirmsEstimates = false }: KnownAnswers,
) =>
  answers.filter(({ question_id, answer }) => {
    const before = known[question_id];
    return (
      (confirmsEstimates && before?.isEstimate) ||
      !isSameAnswer(answer, before?.answer) ||
      isSaveUnanswered(appYear, question_id, known)
    );
  });

/**
 * Lays what has been changed over the newest answers: another device may have changed other parts.
 * Gives the answers as they were sent, and the reply.
 */
const saveOverNewest =
  <Reply>(
    changed: readonly TaxProfileQuestionAnswer[],
    { appYear, known }: KnownAnswers,
    post: (answers: TaxProfileQuestionAnswer[]) => Promise<Reply>,
  ): Thunk<Promise<{ answers: TaxProfileQuestionAnswer[]; reply: Reply }>> =>
  async (dispatch, getState) => {
    // Laid over older ones it would take away what others have added since.
    if (changed.some(({ answer }) => hasParts(answer)))
      await dispatch(reloadTaxProfileOfYear(appYear));
    const newest = getTaxProfileDetailsFromGivenYear(appYear, getState());
    const base = withArrivedSaves(appYear, known, newest);
    const answers = changed.map(({ question_id, answer }) => {
      const merged = withChanges(newest[question_id]?.answer, answer, base[question_id]?.answer);
      const isPeople = question_id === Q.DEPENDENT_DETAILS;
      return { question_id, answer: isPeople ? withoutBlankPeople(merged) : merged };
    });
    try {
      const reply = await post(answers);
      forgetUnansweredSaves(appYear, answers);
      return { answers, reply };
    } catch (error) {
      if (isAnswerLost(error)) {
        noteUnansweredSaves(appYear, answers, newest);
        // Should they have arrived, the person sees them now and not some day.
        dispatch(reloadTaxProfileOfYear(appYear)).catch(() => {});
      }
      throw error;
    }
  };

/** Saves what has been changed, and gives the status of the reply. */
export const saveChangedAnswers =
  (changed: readonly TaxProfileQuestionAnswer[], known: KnownAnswers): Thunk<Promise<number>> =>
  async (dispatch) => {
    const { appYear } = known;
    const { answers, reply } = await dispatch(
      saveOverNewest(changed, known, (newAnswerDetails) =>
        postTaxProfileBulkDetails({ appYear, newAnswerDetails }),
      ),
    );
    // What the backend derived stands last and wins.
    dispatch(setTaxProfileBatchAnswerToStore([...answers, ...(reply.data ?? [])], appYear));
    return reply.status;
  };

/** The store learns the answer only once the backend has accepted it. */
export const saveTaxProfileQuestion =
  ({ questionId, answer, appYear }: StoredAnswer & { appYear: number }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const known = { appYear, known: getTaxProfileDetailsFromGivenYear(appYear, getState()) };
    const { answers } = await dispatch(
      saveOverNewest([{ question_id: questionId, answer }], known, ([saved]) =>
        postTaxProfileQuestion({ ...saved, years: [appYear] }),
      ),
    );
    const action = saveTaxProfileAnswerToStore({ questionId, answer: answers[0]?.answer }, appYear);
    dispatch(storeSavedAnswers(action, appYear));
  };

export const postTaxProfileBulkDetails = ({
  appYear,
  newAnswerDetails,
}: {
  appYear: number;
  newAnswerDetails: TaxProfileQuestionAnswer[];
}) => postTaxProfileBulkQuestion({ years: [appYear], questions_data: newAnswerDetails });
