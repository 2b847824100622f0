import { apiGet, apiPatch, apiPost } from './http';

type Id = number | string;

export const postUserCPAQuery = (query: object) => apiPost('/cpa_question/', query);

export const getCPAQueries = (params?: object) => apiGet('/cpa_question/list_questions/', params);

export const listCpaQuestions = (appYears: number | string) =>
  apiGet(`/cpa_question/list_questions_v4/?app_years=${appYears}`);

export const getQueryById = (questionId: Id) => apiGet(`/cpa_question/${questionId}/`);

export const updateCpaQueryState = ({ id }: { id: Id }, change: object) =>
  apiPatch(`/cpa_question/${id}/update_v2/`, change);

export const getCpaConversation = (params?: object) =>
  apiGet('/cpa_question/get_conversation_v2/', params);

export const postCpaMessage = (message: object) => apiPost('/cpa_question/save_message/', message);

export const postCpaCallAction = (action: object) =>
  apiPost('/cpa_question/query_call_operations/', action);

export const getCalendlyEventDetails = () => apiGet('/onboarding_session/');

export const postCPACallInfo = (flow: string, year: number, phone: string) =>
  apiPost('/onboarding_session/call_scheduler_opened/', { flow, year, phone });

export const postCalendlyCallDetails = (call: object) => apiPost('/calendly/', call);
