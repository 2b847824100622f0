/*
 * Pairs the paths of the transaction endpoints, and two of the categorizer's, with their contract
 * types and hands them to the shared HTTP helpers. The helpers' promises go back as they are, so
 * failures are the caller's to handle.
 */
import { APP_PREV_YEAR } from '@/constants/years';
import type { Body, Query } from '@/contract/endpoints';

import { apiDelete, apiGet, apiPatch, apiPost, ofForm } from './http';

export const getTransactions = (query: Query<'GET /transaction/list_v2/'>) =>
  apiGet('/transaction/list_v2/', query);

/**
 * `deductions_too` is missing from the parameter type because it is set here. The spread comes
 * after it, so a value that got past the types would replace `true`.
 */
export const getPossibleToShow = (
  query: Omit<Query<'GET /transaction/possible_to_show/'>, 'deductions_too'>,
) => apiGet('/transaction/possible_to_show/', { deductions_too: true, ...query });

export const getPendingTransactionsSummary = (
  query: Query<'GET /transaction/get_txn_total_summary/'>,
) => apiGet('/transaction/get_txn_total_summary/', query);

export const getItemisedAndPersonalDeduction = (
  query: Query<'GET /transaction/schedule_wise_deduction_summary/'>,
) => apiGet('/transaction/schedule_wise_deduction_summary/', query);

export const bulkEditExpense = (update: Body<'PATCH /transaction/bulk_partial_update/'>) =>
  apiPatch('/transaction/bulk_partial_update/', update);

/**
 * The `false` keeps the default handling of authorization and is there to reach the fourth
 * argument, which ties the request to a form.
 */
export const postManualRentExpense = (
  transaction: Body<'POST /transaction/manual_expense/'>,
  formId?: string,
) => apiPost('/transaction/manual_expense/', transaction, false, ofForm(formId));

export const postCreateSplitExpenses = (
  split: Body<'POST /transaction/create_split_expenses/'>,
  formId?: string,
) => apiPost('/transaction/create_split_expenses/', split, false, ofForm(formId));

/**
 * Sends a DELETE with a body, despite the name.
 */
export const postDiscardSplitExpenses = (split: Body<'DELETE /transaction/discard_split/'>) =>
  apiDelete('/transaction/discard_split/', split);

export const getShouldTransactionsUpdate = () => apiGet('/transaction/last_updated_at/');

export const sendEmailRequestCsv = (request?: Body<'POST /transaction/send_email_request_csv/'>) =>
  apiPost('/transaction/send_email_request_csv/', request);

/**
 * The default holds for `undefined` too.
 */
export const postIngoreMissingExpenses = (year: number = APP_PREV_YEAR) =>
  apiPost('/transaction/ignore_missing_expenses/', { year });

export const getSharableStories = () => apiGet('/transaction/get_sharable_stories_v2/');

export const getCategoryTaxonomy = () => apiGet('/categorizer/category_taxonomy_v2/');
