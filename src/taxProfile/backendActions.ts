/*
 * Carries tax profile answers and rules between the backend and the store. Loads of answers go
 * through loadYears, which turns the rows of the reply into maps by question and tells the store
 * which saves are newer than the request. Answers saved for one year are stored through
 * storeSavedAnswers, which refreshes the transactions when an answer that decides shares has
 * changed. The status in the store shows how a full load or a load of the rules went.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { APP_CURR_YEAR, APP_PREV_YEAR, type AppYearMap } from '@/constants/years';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import { SHARE_QUESTIONS } from '@/contract/shares';
import { setCurrentYear } from '@/services/actions/session';
import { endYearLook } from '@/services/actions/yearLook';
import { captureSentryException } from '@/services/analytics/sinks';
import { getTaxProfile, getTaxProfileRules } from '@/services/api/taxEngine';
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
  getTaxProfileQuestionDetailsFromGivenYear,
  type TaxProfileAnswerMap,
} from '@/store/slices/taxProfile';
import type { Action, Thunk } from '@/store/storeRef';

export type StoredAnswer = { questionId: number; answer: unknown };

export const setTaxProfilePending = (): Action => ({ type: SET_TAX_PROFILE_PENDING });
export const setTaxProfileFailed = (): Action => ({ type: SET_TAX_PROFILE_FAILED });

/**
 * A plain action that changes the store alone. Wrapped in storeSavedAnswers, it also brings the
 * transactions up to date.
 */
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

/**
 * When a question comes twice, the later row wins, and saveChangedAnswers relies on this by
 * putting the backend's rows last. isEstimate is set only when true, so a settled answer has no
 * such key.
 */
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
export const storeSavedAnswers =
  (action: Action, appYear: number): Thunk<void> =>
  (dispatch, getState) => {
    // Compared as text, since an equal answer may be stored as a new object. The state is read on
    // each call, so the same function serves before and after the dispatch.
    const answersToShares = () =>
      JSON.stringify(
        SHARE_QUESTIONS.map((id) =>
          getTaxProfileQuestionDetailsFromGivenYear(appYear, getState(), id),
        ),
      );
    // Has to be read before the action is dispatched; afterwards there would be no difference to
    // see.
    const before = answersToShares();
    dispatch(action);
    // Not awaited: the answers are stored when this returns, while the transactions may still be
    // loading.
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

/**
 * The details are what this load brought, with an empty map for a year without answers. The store
 * may hold newer ones that were saved during the load.
 */
export type TaxProfileLoaded = (
  details: AppYearMap<TaxProfileAnswerMap>,
  /** Whether last year's return is filed already. */
  filedTaxes: boolean,
) => void;

const loadYears =
  (years: number[]): Thunk<Promise<AppYearMap<TaxProfileAnswerMap>>> =>
  async (dispatch, getState) => {
    // Noted before the request is sent. Read after the reply, the count would include answers
    // saved in between, and the older loaded ones would replace them.
    const since = getState().taxProfile.saves.count;
    const { data } = await getTaxProfile({ years });
    // Built from the requested years and not from the reply, so a year that the reply lacks is
    // still there, as an empty map.
    const details = Object.fromEntries(
      years.map((year) => [year, transformApiDataToTaxProfileData(data[year] ?? [])]),
    );
    dispatch({ type: SET_TAX_PROFILE_LOADED, payload: { details, since } });
    return details;
  };

/**
 * Returns nothing to wait for; a caller learns of success through onLoaded, which is not called
 * when the load fails.
 */
export const fetchTaxProfileDetails =
  (onLoaded?: TaxProfileLoaded): Thunk<void> =>
  (dispatch, getState) => {
    const fetchAndStore = async () => {
      dispatch(setTaxProfilePending());
      let details: AppYearMap<TaxProfileAnswerMap>;
      try {
        // The one step whose failure counts as a failed load, hence the narrow try.
        details = await dispatch(loadYears([APP_PREV_YEAR, APP_CURR_YEAR]));
      } catch {
        dispatch(setTaxProfileFailed());
        return;
      }
      // It may not have been saved when they came back.
      if (getState().appYear === APP_CURR_YEAR) void dispatch(endYearLook());
      // Who has filed last year's return works on this year's.
      const filedTaxes = getFiledTaxesAnswerForPrevYear(getState());
      // Read from the store and set before onLoaded runs, so the callback already finds the app in
      // the right year.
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
    // Sets neither the pending nor the failed status, so the caller has to handle a rejection.
    await dispatch(loadYears([appYear]));
  };

const setTaxProfileRulesStatus = (status: ReduxStatus): Action => ({
  type: SET_TAX_PROFILE_RULES_STATUS,
  payload: status,
});

/**
 * Requests the rules unless they are there or on their way. A failure is reported and kept as the
 * status and does not reject, so whoever awaits this has to look at ruleStatus.
 */
export const fetchTaxProfileRulesIfNeeded =
  (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { ruleStatus } = getState().taxProfile;
    if (ruleStatus !== REDUX_STATUS.IDLE && ruleStatus !== REDUX_STATUS.FAILED) return;
    // Set before the first await, so that a second call in the same moment returns above and does
    // not request again.
    dispatch(setTaxProfileRulesStatus(REDUX_STATUS.PENDING));
    try {
      const { data } = await getTaxProfileRules();
      dispatch({ type: SET_TAX_PROFILE_RULES, payload: data });
    } catch (error) {
      captureSentryException(error, 'FetchTaxProfileRulesFailed');
      dispatch(setTaxProfileRulesStatus(REDUX_STATUS.FAILED));
    }
  };
