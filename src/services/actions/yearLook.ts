import type { AxiosRequestConfig } from 'axios';
import { VelmorConfig } from '@/constants/buildConfig';
import { createTurns } from '@/constants/helpers/turns';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_PREV_YEAR } from '@/constants/years';
import type { EndpointName } from '@/contract/endpoints';
import { httpClient } from '@/services/api/http';
import { postTaxProfileQuestion } from '@/services/api/taxEngine';
import { isChangeOpen } from '@/services/transactions/changeJournal';
import { SAVE_FILE_TAX_QUESTION } from '@/store/actionTypes';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { type Action, dispatch, getState, type Thunk } from '@/store/storeRef';

// While last year is selected, its return must not count as filed. Whoever has only looked at that
// year has filed it all the same.

const { FILED_TAXES: questionId } = TAX_PROFILE_QUESTIONS;
const PATH = PERSIST_REDUX_PATHS.lookedAtYear;

/** It outlives the session, and others may sign in first. */
const lookOfUser = () => `${getState().profile.id} ${APP_PREV_YEAR}`;
const noteLook = () => savePersistedData(PATH, lookOfUser());
const forgetLook = () => savePersistedData(PATH, '');
const isLooking = () => getState().persistedUserData[PATH] === lookOfUser();

const storeFiledAnswer = (answer: boolean): Action => ({
  type: SAVE_FILE_TAX_QUESTION,
  payload: { questionId, answer, appYear: APP_PREV_YEAR },
});

const saveFiledAnswer =
  (answer: boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    await postTaxProfileQuestion({ question_id: questionId, answer, years: [APP_PREV_YEAR] });
    dispatch(storeFiledAnswer(answer));
  };

// An answer must not overtake the one before it.
const { inTurn } = createTurns();
let switches = 0;

/** `select` turns to last year and tells whether it has; else its return counts as filed again. */
export const beginYearLook =
  (select: () => Promise<boolean>): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    switches += 1;
    try {
      return await inTurn(async () => {
        // Noted first, since the answer may be saved although the connection breaks off.
        dispatch(noteLook());
        await dispatch(saveFiledAnswer(false));
        return select();
      });
    } finally {
      switches -= 1;
      if (getState().appYear !== APP_PREV_YEAR) void dispatch(endYearLook());
    }
  };

/** Last year's return counts as filed again, unless something was done there since. */
export const endYearLook = (): Thunk<Promise<void>> => async (dispatch) => {
  if (!isLooking() || switches > 0) return;
  if (isChangeOpen(APP_PREV_YEAR)) {
    dispatch(forgetLook());
    return;
  }
  dispatch(storeFiledAnswer(true));
  try {
    await inTurn(() => dispatch(saveFiledAnswer(true)));
    dispatch(forgetLook());
  } catch {
    // The next load of the tax profile tries again.
  }
};

const DECISION: EndpointName = 'PATCH /transaction/bulk_partial_update/';
/** By these, too, somebody answers or begins something. */
const WORK: readonly EndpointName[] = [
  'POST /transaction/create_split_expenses/',
  'DELETE /transaction/discard_split/',
  'POST /transaction/manual_expense/',
  'POST /tax_engine/save_tax_profile_question_v2/',
  'POST /tax_engine/save_tax_profile_question_bulk/',
  'PATCH /tax_engine/tax_filing_status/update_or_create_v2/',
  'PATCH /tax_engine/tax_filing/update_tax_extension_status/',
  'POST /mortgages/',
  'PATCH /mortgages/:id/',
  'POST /cpa_question/',
  'POST /cpa_question/save_message/',
];

const isWork = ({ method = '', url = '' }: AxiosRequestConfig) => {
  const request = `${method.toUpperCase()} ${url.replace(VelmorConfig.apiBasePath, '')}`;
  // What was decided about this year may only now be on its way.
  if (request === DECISION) return isChangeOpen(APP_PREV_YEAR);
  return WORK.some((name) => name === request.replace(/\/\d+\//, '/:id/'));
};

/** Notices what is more than a look. */
export const watchYearLook = () => {
  const { request } = httpClient.interceptors;
  const watch = request.use((config) => {
    const isThere = getState().appYear === APP_PREV_YEAR && switches === 0;
    if (isLooking() && isThere && isWork(config)) dispatch(forgetLook());
    return config;
  });
  return () => request.eject(watch);
};
