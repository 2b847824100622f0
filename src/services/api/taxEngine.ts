/*
 * Covers the tax calls of the backend: profile questions, calculations, payment, filing and
 * documents to sign. Most functions only tie a path to its typed query or body and return the
 * whole response. A few do more: saving profile answers logs a failure before passing it on, and
 * two readers reshape the data while keeping status and headers.
 */
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { Body, Query } from '@/contract/endpoints';
import { logDebugEvent } from '@/services/analytics/events';

import { withAllAmounts } from './finTrackerAmounts';
import { type ApiError, apiGet, apiPatch, apiPost } from './http';

export const getTaxProfile = (query: Query<'GET /tax_engine/get_tax_profile_v2/'>) =>
  apiGet('/tax_engine/get_tax_profile_v2/', query);

/** Says which question could not be saved, never what was answered. */
const reportingFailure = async <T>(call: Promise<T>, short_desc: string, about: object) => {
  // The await must stay inside the try: returning the bare promise would let a rejection pass by
  // the catch.
  try {
    return await call;
  } catch (error) {
    // `request` is missing when the call failed before anything was sent, for example for want of
    // a token; the error is then logged as undefined.
    logDebugEvent({
      short_desc,
      extraParams: { ...about, error: (error as ApiError).request?.responseText },
    });
    // Thrown again so that the caller still learns that nothing was confirmed as saved.
    throw error;
  }
};

/**
 * Only the years and the question's id are handed on for the log, not the whole answer.
 */
export const postTaxProfileQuestion = (
  answer: Body<'POST /tax_engine/save_tax_profile_question_v2/'>,
) =>
  reportingFailure(
    apiPost('/tax_engine/save_tax_profile_question_v2/', answer),
    'tax_profile_save_api_failure',
    { years: answer.years, question_id: answer.question_id },
  );

export const postTaxProfileBulkQuestion = (
  answers: Body<'POST /tax_engine/save_tax_profile_question_bulk/'>,
) =>
  reportingFailure(
    apiPost('/tax_engine/save_tax_profile_question_bulk/', answers),
    'tax_profile_save_bulk_api_failure',
    { years: answers.years },
  );

export const getTaxProfileRules = () => apiGet('/tax_engine/get_tax_profile_dependency_rules/');

export const getTaxProfileCompletionDetails = (
  query: Query<'GET /tax_engine/get_tax_profile_completion_details/'>,
) => apiGet('/tax_engine/get_tax_profile_completion_details/', query);

/**
 * Each year becomes a `years` parameter of its own in the query string.
 */
export const getTaxEngineStaticData = (years: number[]) =>
  apiGet('/tax_engine/get_static_data/', { years });

export const getQuarterlyTaxInfo = (query: Query<'GET /tax_engine/calc_income_tax_v3/'>) =>
  apiGet('/tax_engine/calc_income_tax_v3/', query);

export const getQtcUsingLastYear = (
  lastYear: Body<'POST /tax_engine/calc_qt_using_prev_year_tax/'>,
) => apiPost('/tax_engine/calc_qt_using_prev_year_tax/', lastYear);

/**
 * The `true` sends the request without authorization, so it works with no token and a logout does
 * not stop it.
 */
export const getQtcReengagementResult = (
  figures: Body<'POST /tax_engine/website/calculate_tax/'>,
) => apiPost('/tax_engine/website/calculate_tax/', figures, true);

export const getSetAsideResult = (variant: string) =>
  apiGet('/tax_engine/set_aside_result/', { variant });

/**
 * The amounts pass through `withAllAmounts` after the shape check, so callers get its result and
 * not the bare reply.
 */
export const getFinancialTrackerDetails = async (year: number) => {
  const reply = await apiGet('/tax_engine/fin_tracker_details/', { year });
  return { ...reply, data: withAllAmounts(reply.data) };
};

export const getTaxReturnSummary = (app_year: number) =>
  apiGet('/tax_engine/get_tax_return_summary/', { app_year });

export const getTaxPaymentInfo = (year: number) =>
  apiGet('/tax_engine/get_tax_payment_info/', { year });

export const patchTaxPaymentMethod = (
  method: Body<'PATCH /tax_engine/tax_filing/update_tax_payment_details/'>,
) => apiPatch('/tax_engine/tax_filing/update_tax_payment_details/', method);

/**
 * Sent as a PATCH despite the name, so no form id is added by itself.
 */
export const postTaxExtensionStatus = (
  extension: Body<'PATCH /tax_engine/tax_filing/update_tax_extension_status/'>,
) => apiPatch('/tax_engine/tax_filing/update_tax_extension_status/', extension);

export const postBankAccountDetails = (details: Body<'POST /tax_engine/bank_acc_details/'>) =>
  apiPost('/tax_engine/bank_acc_details/', details);

/**
 * The backend answers with a list, of which callers get the first entry; an empty list gives
 * undefined data.
 */
export const getBankAccountDetails = async () => {
  const response = await apiGet('/tax_engine/bank_acc_details/');
  return { ...response, data: response.data.at(0) };
};

/**
 * Both `getCpaReportStatus()` and `getCpaReportStatus({})` ask for `APP_CURR_YEAR`.
 */
export const getCpaReportStatus = ({ year = APP_CURR_YEAR }: { year?: number } = {}) =>
  apiGet('/tax_engine/cpa_report/get_report_details/', { year });

export const postTaxReportRequest = (request: Body<'POST /tax_engine/request_tax_report/'>) =>
  apiPost('/tax_engine/request_tax_report/', request);

/**
 * A GET, so what is asked for travels in the query string and no form id goes with it.
 */
export const submitExportData = (query: Query<'GET /tax_engine/export_data/'>) =>
  apiGet('/tax_engine/export_data/', query);

export const getTaxFilingData = (
  query: Query<'GET /tax_engine/tax_filing_status/get_tax_filing_data_v2/'>,
) => apiGet('/tax_engine/tax_filing_status/get_tax_filing_data_v2/', query);

export const getTaxFilingInitiated = (
  query: Query<'GET /tax_engine/tax_filing_status/get_tax_filing_initiated/'>,
) => apiGet('/tax_engine/tax_filing_status/get_tax_filing_initiated/', query);

export const updateTaxFilingStatus = (
  status: Body<'PATCH /tax_engine/tax_filing_status/update_or_create_v2/'>,
) => apiPatch('/tax_engine/tax_filing_status/update_or_create_v2/', status);

export const getReviewEsignDocEmail = () =>
  apiGet('/tax_engine/tax_filing_status/send_link_email/');

/**
 * Falls back to the previous year's constant, unlike the report status above, which takes the
 * current one.
 */
export const getReviewEsignDocs = (year: number = APP_PREV_YEAR) =>
  apiGet('/tax_docs/tag/returns_esign_docs_v2/', { year });

export const updateReviewEsignDocStatus = (
  status: Body<'PATCH /tax_docs/info/review_esign_docs_update/'>,
) => apiPatch('/tax_docs/info/review_esign_docs_update/', status);

export const postEsignTaxDocsStatus = (app_year: number) =>
  apiPost('/tax_docs/sign_now/esign_doc_signing_status_v2/', { app_year });
