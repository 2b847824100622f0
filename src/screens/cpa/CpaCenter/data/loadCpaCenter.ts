/*
 * Fetches the questions of both years and the booked call, and links the call to its question
 * before storing it.
 */
import { CALL_STATUS } from '@/constants/cpa';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { CpaCallData, CpaQuery } from '@/contract/records/cpa';
import { getCpaCenterQueries, setCpaCallDetails } from '@/services/actions/cpaQuestions';
import { getCalendlyEventDetails, listCpaQuestions } from '@/services/api/cpa';
import { dispatch } from '@/store/storeRef';

/**
 * Stamps each question with the year it was asked for, which `withQuestion` later copies to the
 * call.
 */
const loadQuestions = async (app_year: number) => {
  const { data } = await listCpaQuestions(app_year);
  return data.map((question) => ({ ...question, app_year }));
};

/**
 * A call without a matching scheduled question is returned unchanged.
 */
const withQuestion = (call: CpaCallData, questions: CpaQuery[]): CpaCallData => {
  const question = questions.find(
    ({ call_status, calendly_event_uuid }) =>
      call_status === CALL_STATUS.CALL_SCHEDULED &&
      calendly_event_uuid === call.calendly_event_uuid,
  );
  if (!question) return call;
  const { type, id, app_year } = question;
  return { ...call, queryType: type, queryId: id ?? undefined, app_year };
};

/** Loads both years' questions and the booked call; a failure leaves what is stored. */
export const loadCpaCenter = async () => {
  // Results keep the order of the years. If either request fails, neither list is stored.
  const [previous, current] = await Promise.all([APP_PREV_YEAR, APP_CURR_YEAR].map(loadQuestions));
  dispatch(getCpaCenterQueries(APP_PREV_YEAR, previous!));
  dispatch(getCpaCenterQueries(APP_CURR_YEAR, current!));
  // Only the first call counts, and an empty list clears the stored one.
  const [call] = (await getCalendlyEventDetails()).data;
  dispatch(setCpaCallDetails(call ? withQuestion(call, [...previous!, ...current!]) : {}));
};
