/*
 * Wraps the backend's calls for questions to a CPA, their conversations and the scheduling of
 * calls. Each function fills in a path and a body or query and returns the http helper's promise,
 * with no state between calls.
 */
import type { Body, Query } from '@/contract/endpoints';

import { apiGet, apiPatch, apiPost, ofForm } from './http';

/**
 * The form id travels with the headers through ofForm, as in postCpaMessage, so the body stays as
 * the contract describes it.
 */
export const postUserCPAQuery = (query: Body<'POST /cpa_question/'>, formId?: string) =>
  apiPost('/cpa_question/', query, false, ofForm(formId));

export const getCPAQueries = (query?: Query<'GET /cpa_question/list_questions/'>) =>
  apiGet('/cpa_question/list_questions/', query);

export const listCpaQuestions = (app_years: number | string) =>
  apiGet('/cpa_question/list_questions_v4/', { app_years });

export const getQueryById = (questionId: number) => apiGet(['/cpa_question/:id/', questionId]);

/**
 * The id goes into the path and the change alone forms the body, so other fields of a question
 * passed here are not sent.
 */
export const updateCpaQueryState = (
  { id }: { id: number },
  change: Body<'PATCH /cpa_question/:id/update_v2/'>,
) => apiPatch(['/cpa_question/:id/update_v2/', id], change);

export const getCpaConversation = (query: Query<'GET /cpa_question/get_conversation_v2/'>) =>
  apiGet('/cpa_question/get_conversation_v2/', query);

export const postCpaMessage = (
  message: Body<'POST /cpa_question/save_message/'>,
  formId?: string,
) => apiPost('/cpa_question/save_message/', message, false, ofForm(formId));

export const postCpaCallAction = (action: Body<'POST /cpa_question/query_call_operations/'>) =>
  apiPost('/cpa_question/query_call_operations/', action);

export const getCalendlyEventDetails = () => apiGet('/onboarding_session/');

export const postCPACallInfo = (flow: string, year: number, phone: string) =>
  apiPost('/onboarding_session/call_scheduler_opened/', { flow, year, phone });

export const postCalendlyCallDetails = (call: Body<'POST /calendly/'>) =>
  apiPost('/calendly/', call);
