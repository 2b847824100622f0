import type { AxiosRequestConfig } from 'axios';
import { VelmorConfig } from '@/constants/buildConfig';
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

const noteLook = (year: number) => savePersistedData(PATH, year);
const isLooking = () => getState().persistedUserData[PATH] === APP_PREV_YEAR;

const storeFiledAnswer = (answer: boolean): Action => ({
  type: SAVE_FILE_TAX_QUESTION,
  payload: { questionId, answer, appYear: APP_PREV_YEAR },
});

export const saveFiledAnswer =
  (answer: boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    await postTaxProfileQuestion({ question_id: questionId, answer, years: [APP_PREV_YEAR] });
    dispatch(storeFiledAnswer(answer));
  };

export const beginYearLook = () => noteLook(APP_PREV_YEAR);

/** Last year's return counts as filed again, unless something was done there since. */
export const endYearLook = (): Thunk<Promise<void>> => async (dispatch) => {
  if (!isLooking()) return;
  if (isChangeOpen(APP_PREV_YEAR)) {
    dispatch(noteLook(0));
    return;
  }
  dispatch(storeFiledAnswer(true));
  try {
    await dispatch(saveFiledAnswer(true));
    dispatch(noteLook(0));
  } catch {
    // The next load of the tax profile tries again.
  }
};

/** By these somebody decides, answers or begins something. */
const WORK: readonly EndpointName[] = [
  'PATCH /transaction/bulk_partial_update/',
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
  return WORK.some((name) => name === request.replace(/\/\d+\//, '/:id/'));
};

/** Notices what is more than a look. */
export const watchYearLook = () => {
  const { request } = httpClient.interceptors;
  const watch = request.use((config) => {
    if (isLooking() && getState().appYear === APP_PREV_YEAR && isWork(config))
      dispatch(noteLook(0));
    return config;
  });
  return () => request.eject(watch);
};
