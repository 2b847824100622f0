import { APP_PREV_YEAR } from '@/constants/years';

import { apiDelete, apiGet, apiPatch, apiPost } from './http';

type Id = number | string;

export const getTransactions = (params?: object) => apiGet('/transaction/list_v2/', { ...params });

export const getPossibleToShow = (params?: object) =>
  apiGet('/transaction/possible_to_show/', { deductions_too: true, ...params });

export const getPendingTransactionsSummary = (params?: object) =>
  apiGet('/transaction/get_txn_total_summary/', { ...params });

export const getItemisedAndPersonalDeduction = (params?: object) =>
  apiGet('/transaction/schedule_wise_deduction_summary/', params);

export const bulkEditExpense = (update: object) =>
  apiPatch('/transaction/bulk_partial_update/', update);

export const postManualRentExpense = (transaction: object) =>
  apiPost('/transaction/manual_expense/', transaction);

export const postCreateSplitExpenses = (split: object) =>
  apiPost('/transaction/create_split_expenses/', split);

export const postDiscardSplitExpenses = (split: object) =>
  apiDelete('/transaction/discard_split/', split);

export const getShouldTransactionsUpdate = () => apiGet('/transaction/last_updated_at/');

export const sendEmailRequestCsv = (request?: object) =>
  apiPost('/transaction/send_email_request_csv/', request);

export const postIngoreMissingExpenses = (year: number = APP_PREV_YEAR) =>
  apiPost('/transaction/ignore_missing_expenses/', { year });

export const getSharableStories = () => apiGet('/transaction/get_sharable_stories_v2/');

export const getCategoryTaxonomy = (params?: object) =>
  apiGet('/categorizer/category_taxonomy_v2/', params);
