import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { APP_CURR_YEAR, APP_PREV_YEAR, type AppYearMap } from '@/constants/years';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import { SHARE_QUESTIONS } from '@/contract/shares';
import { setCurrentYear } from '@/services/actions/session';
import { endYearLook } from '@/services/actions/yearLook';
import { captureSentryException } from '@/services/analytics/sinks';
import { isAnswerLost } from '@/services/api/lostConnection';
import {
  getTaxProfile,
  getTaxProfileRules,
  postTaxProfileBulkQuestion,
  postTaxProfileQuestion,
} from '@/services/api/taxEngine';
import { refreshTransactions } from '@/services/transactions/loads';
import {
  SAVE_ALL_YEAR_TAX_PROFILE_DETAILS,
  SAVE_FILE_TAX_QUESTION,
  SAVE_FILE_TAX_QUESTION_BATCH,
  SAVE_FILE_TAX_QUESTION_FOR_BOTH_YEAR,
  SET_TAX_PROFILE_COMPLETE_PERCENTAGE,
  SET_TAX_PROFILE_FAILED,
  SET_TAX_PROFILE_LOADED,
  SET_TAX_PROFILE_PENDING,
  SET_TAX_PROFILE_RULES,
  SET_TAX_PROFILE_RULES_STATUS,
} from '@/store/actionTypes';
import {
  getFiledTaxesAnswerForPrevYear,
  getTaxProfileDetailsFromGivenYear,
  getTaxProfileQuestionDetailsFromGivenYear,
  type TaxProfileAnswerMap,
} from '@/store/slices/taxProfile';
import type { Action, Thunk } from '@/store/storeRef';
import { hasParts, withChanges } from './answerChanges';
import { isSameAnswer } from './sameAnswer';
import {
  forgetUnansweredSaves,
  isSaveUnanswered,
  noteUnansweredSaves,
  withArrivedSaves,
} from './unansweredSaves';

type StoredAnswer = { questionId: number; answer: unknown };

export const setTaxProfilePending = (): Action => ({ type: SET_TAX_PROFILE_PENDING });
export const setTaxProfileFailed = (): Action => ({ type: SET_TAX_PROFILE_FAILED });

export const saveTaxProfileAnswerToStore = (
  { questionId, answer }: StoredAnswer,
  appYear: number,
): Action => ({ type: SAVE_FILE_TAX_QUESTION, payload: { questionId, answer, appYear } });

export const saveTaxProfileQuestionByIdForBothYears = ({
  questionId,
  answer,
}: StoredAnswer): Action => ({
  type: SAVE_FILE_TAX_QUESTION_FOR_BOTH_YEAR,
  payload: { questionId, answer },
});

export const saveTaxProfileCompletePercentage = (
  completePercentage: number,
  appYear: number,
): Action => ({
  type: SET_TAX_PROFILE_COMPLETE_PERCENTAGE,
  payload: { completePercentage, appYear },
});

export const setAllYearsTaxProfileDetailsToStore = (
  allYeartaxProfileDetails: AppYearMap<TaxProfileAnswerMap>,
): Action => ({
  type: SAVE_ALL_YEAR_TAX_PROFILE_DETAILS,
  payload: { allYeartaxProfileDetails },
});

export const transformApiDataToTaxProfileData = (
  answers: TaxProfileQuestionAnswer[],
): TaxProfileAnswerMap =>
  Object.fromEntries(
    answers
      .filter(({ question_id }) => question_id !== undefined && question_id !== null)
      .map(({ question_id, answer, is_estimate }) => [
        question_id,
        { answer, ...(is_estimate && { isEstimate: true }) },
      ]),
  );

/** The backend gives expenses other shares after some answers, and sends them with the next lists. */
const storeSavedAnswers =
  (action: Action, appYear: number): Thunk<void> =>
  (dispatch, getState) => {
    const answersToShares = () =>
      JSON.stringify(
        SHARE_QUESTIONS.map((id) =>
          getTaxProfileQuestionDetailsFromGivenYear(appYear, getState(), id),
        ),
      );
    const before = answersToShares();
    dispatch(action);
    if (answersToShares() !== before) void dispatch(refreshTransactions());
  };

export const setTaxProfileBatchAnswerToStore = (
  answers: TaxProfileQuestionAnswer[],
  appYear: number,
): Thunk<void> => {
  const taxProfileAnswerBatch = transformApiDataToTaxProfileData(answers);
  return (dispatch) => {
    const payload = { taxProfileAnswerBatch, appYear };
    dispatch(storeSavedAnswers({ type: SAVE_FILE_TAX_QUESTION_BATCH, payload }, appYear));
  };
};

export const setTaxProfileBatchAnswerToStoreForBothYears = (
  answers: TaxProfileQuestionAnswer[],
): Thunk<void> => {
  const details = transformApiDataToTaxProfileData(answers);
  return (dispatch) => {
    dispatch(
      setAllYearsTaxProfileDetailsToStore({ [APP_PREV_YEAR]: details, [APP_CURR_YEAR]: details }),
    );
  };
};

export type TaxProfileLoaded = (
  details: AppYearMap<TaxProfileAnswerMap>,
  /** Whether last year's return is filed already. */
  filedTaxes: boolean,
) => void;

const loadYears =
  (years: number[]): Thunk<Promise<AppYearMap<TaxProfileAnswerMap>>> =>
  async (dispatch, getState) => {
    const since = getState().taxProfile.saves.count;
    const { data } = await getTaxProfile({ years });
    const details = Object.fromEntries(
      years.map((year) => [year, transformApiDataToTaxProfileData(data[year] ?? [])]),
    );
    dispatch({ type: SET_TAX_PROFILE_LOADED, payload: { details, since } });
    return details;
  };

export const fetchTaxProfileDetails =
  (onLoaded?: TaxProfileLoaded): Thunk<void> =>
  (dispatch, getState) => {
    const fetchAndStore = async () => {
      dispatch(setTaxProfilePending());
      let details: AppYearMap<TaxProfileAnswerMap>;
      try {
        details = await dispatch(loadYears([APP_PREV_YEAR, APP_CURR_YEAR]));
      } catch {
        dispatch(setTaxProfileFailed());
        return;
      }
      // It may not have been saved when they came back.
      if (getState().appYear === APP_CURR_YEAR) void dispatch(endYearLook());
      // Who has filed last year's return works on this year's.
      const filedTaxes = getFiledTaxesAnswerForPrevYear(getState());
      if (filedTaxes) dispatch(setCurrentYear(APP_CURR_YEAR));
      try {
        onLoaded?.(details, filedTaxes);
      } catch (error) {
        // The profile is there: what the caller does with it does not make the load fail.
        captureSentryException(error, 'TaxProfileLoadedCallbackFailed');
      }
    };
    void fetchAndStore();
  };

/** Loads one year anew; rejects when that fails, and the answers stay as they were. */
export const reloadTaxProfileOfYear =
  (appYear: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(loadYears([appYear]));
  };

const setTaxProfileRulesStatus = (status: ReduxStatus): Action => ({
  type: SET_TAX_PROFILE_RULES_STATUS,
  payload: status,
});

export const fetchTaxProfileRulesIfNeeded =
  (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { ruleStatus } = getState().taxProfile;
    if (ruleStatus !== REDUX_STATUS.IDLE && ruleStatus !== REDUX_STATUS.FAILED) return;
    dispatch(setTaxProfileRulesStatus(REDUX_STATUS.PENDING));
    try {
      const { data } = await getTaxProfileRules();
      dispatch({ type: SET_TAX_PROFILE_RULES, payload: data });
    } catch (error) {
      captureSentryException(error, 'FetchTaxProfileRulesFailed');
      dispatch(setTaxProfileRulesStatus(REDUX_STATUS.FAILED));
    }
  };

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
    const answers = changed.map(({ question_id, answer }) => ({
      question_id,
      answer: withChanges(newest[question_id]?.answer, answer, base[question_id]?.answer),
    }));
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
