import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { logDebugEvent } from '@/services/analytics/events';

import { type ApiError, apiGet, apiPatch, apiPost } from './http';

export const getTaxProfile = (params?: object) => apiGet('/tax_engine/get_tax_profile_v2/', params);

/** Says which question could not be saved, never what was answered. */
const reportingFailure = async <T>(call: Promise<T>, short_desc: string, about: object) => {
  try {
    return await call;
  } catch (error) {
    logDebugEvent({
      short_desc,
      extraParams: { ...about, error: (error as ApiError).request?.responseText },
    });
    throw error;
  }
};

export const postTaxProfileQuestion = (answer: {
  question_id: number | string;
  answer: unknown;
  years: unknown[];
}) =>
  reportingFailure(
    apiPost('/tax_engine/save_tax_profile_question_v2/', answer),
    'tax_profile_save_api_failure',
    { years: answer.years, question_id: answer.question_id },
  );

export const postTaxProfileBulkQuestion = (answers: {
  years: unknown[];
  questions_data: object[];
}) =>
  reportingFailure(
    apiPost('/tax_engine/save_tax_profile_question_bulk/', answers),
    'tax_profile_save_bulk_api_failure',
    { years: answers.years },
  );

export const getTaxProfileRules = () => apiGet('/tax_engine/get_tax_profile_dependency_rules/');

export const getTaxProfileCompletionDetails = (params?: object) =>
  apiGet('/tax_engine/get_tax_profile_completion_details/', params);

export const getTaxEngineStaticData = (years: number[]) =>
  apiGet(
    '/tax_engine/get_static_data/',
    years.map((year) => ['years', year]),
  );

export const getQuarterlyTaxInfo = (params?: object) =>
  apiGet('/tax_engine/calc_income_tax_v3/', params);

export const getQtcUsingLastYear = (lastYear: object) =>
  apiPost('/tax_engine/calc_qt_using_prev_year_tax/', lastYear);

export const getQtcReengagementResult = (figures: object) =>
  apiPost('/tax_engine/website/calculate_tax/', figures, true);

export const getSetAsideResult = (variant: string) =>
  apiGet('/tax_engine/set_aside_result/', { variant });

export const getFinancialTrackerDetails = (year: number) =>
  apiGet('/tax_engine/fin_tracker_details/', { year });

export const getTaxReturnSummary = (app_year: number) =>
  apiGet('/tax_engine/get_tax_return_summary/', { app_year });

export const getTaxPaymentInfo = (year: number) =>
  apiGet('/tax_engine/get_tax_payment_info/', { year });

export const patchTaxPaymentMethod = (method: object) =>
  apiPatch('/tax_engine/tax_filing/update_tax_payment_details/', method);

export const postTaxExtensionStatus = (extension: object) =>
  apiPatch('/tax_engine/tax_filing/update_tax_extension_status/', extension);

export const postBankAccountDetails = (details: object) =>
  apiPost('/tax_engine/bank_acc_details/', details);

export const getBankAccountDetails = async () => {
  const response = await apiGet('/tax_engine/bank_acc_details/');
  response.data = response.data?.[0];
  return response;
};

export const getCpaReportStatus = ({ year = APP_CURR_YEAR }: { year?: number } = {}) =>
  apiGet('/tax_engine/cpa_report/get_report_details/', { year });

export const postTaxReportRequest = (request: object) =>
  apiPost('/tax_engine/request_tax_report/', request);

export const submitExportData = (params?: object) => apiGet('/tax_engine/export_data/', params);

export const getTaxFilingData = (params?: object) =>
  apiGet('/tax_engine/tax_filing_status/get_tax_filing_data_v2/', params);

export const getTaxFilingInitiated = (params?: object) =>
  apiGet('/tax_engine/tax_filing_status/get_tax_filing_initiated/', params);

export const updateTaxFilingStatus = (status: object) =>
  apiPatch('/tax_engine/tax_filing_status/update_or_create_v2/', status);

export const getReviewEsignDocEmail = () =>
  apiGet('/tax_engine/tax_filing_status/send_link_email/');

export const getReviewEsignDocs = (year: number = APP_PREV_YEAR) =>
  apiGet('/tax_docs/tag/returns_esign_docs_v2/', { year });

export const updateReviewEsignDocStatus = (status: object) =>
  apiPatch('/tax_docs/info/review_esign_docs_update/', status);

export const postEsignTaxDocsStatus = (app_year: number) =>
  apiPost('/tax_docs/sign_now/esign_doc_signing_status_v2/', { app_year });
