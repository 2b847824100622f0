/*
 * Sends the requests that concern the user: sign-in, profile, support, habits and the screens
 * visited. The calls pass typed bodies and queries to the shared HTTP helpers and return their
 * responses unchanged. `sessionTokenOf` takes the token out of a response's headers, and
 * `updateUserDetails` can send such a token itself while none is stored.
 */
import type { Body, Query } from '@/contract/endpoints';
import { logDebugEvent } from '@/services/analytics/events';
import type { Id } from './contractTypes';

import { type ApiResponse, apiDelete, apiGet, apiPatch, apiPost } from './http';

/**
 * The `true` sends the request without authorization, as there is no session yet.
 */
export const authenticateUser = (user: Body<'POST /users/'>) => apiPost('/users/', user, true);

/**
 * Authorization is left out unless the caller passes `false`, for instance to check a further
 * address of somebody who is already signed in.
 */
export const sendOtp = (receiver: Body<'POST /users/send_otp/'>, withoutAuthorization = true) =>
  apiPost('/users/send_otp/', receiver, withoutAuthorization);

export const verifyOtp = (attempt: Body<'POST /users/verify_otp/'>, withoutAuthorization = true) =>
  apiPost('/users/verify_otp/', attempt, withoutAuthorization);

/** The session that a sign-in has begun. */
export const sessionTokenOf = ({ headers }: Pick<ApiResponse, 'headers'>): string => {
  // The name has to be in lower case here. A missing header and a list of values both end in the
  // error below, so callers get a string or an exception.
  const { authorization } = headers;
  if (typeof authorization !== 'string') throw new Error('The sign-in brought no session');
  return authorization;
};

export const getProfile = () => apiGet('/users/');

/** Right after sign-in with Apple the new token is not stored yet, so it can be given here. */
export const updateUserDetails = (
  details: Body<'PATCH /users/:id/'>,
  userId: Id,
  token?: string | null,
) =>
  apiPatch(['/users/:id/', userId], details, Boolean(token), token ? { authorization: token } : {});

/**
 * The path is a pair: the template, which is also the key of the contract type, and the id that
 * belongs in place of `:id`.
 */
export const postLeaveReason = (userId: Id, reason: Body<'POST /users/:id/save_leave_reason/'>) =>
  apiPost(['/users/:id/save_leave_reason/', userId], reason);

export const deleteUserAccount = (userId: Id) =>
  apiDelete(['/users/:id/delete_user_data/', userId], {});

export const getCalendlyCallLink = (call_type: string) =>
  apiGet('/users/get_calendly_link/', { call_type });

export const getCpaScheduleCalendlyLink = () =>
  apiGet('/users/get_cpa_review_expenses_calendly_link/');

export const postSlackMessage = (slack_channel: string, message: string) =>
  apiPost('/users/send_slack_message/', { slack_channel, message });

/**
 * Takes its body wrapped in `data` and sends only what is inside.
 */
export const postAskAI = ({ data }: { data: Body<'POST /users/ask_ai/'> }) =>
  apiPost('/users/ask_ai/', data);

export const postHelpPopUpQueries = (request: Body<'POST /users/create_support_request/'>) =>
  apiPost('/users/create_support_request/', request);

export const getCustomHabits = () => apiGet('/users/reminder_habits/');

export const addCustomHabit = (habit: Body<'POST /users/add_new_habit/'>) =>
  apiPost('/users/add_new_habit/', habit);

export const getReferralLink = () => apiGet('/users/get_referral_link/');

export const postReachedPossibleComplete = () => apiPost('/users/reached_possible_complete/', {});

export const getDynamicWebFlow = (query: Query<'GET /users/flow/dynamic_web_flow/'>) =>
  apiGet('/users/flow/dynamic_web_flow/', query);

export const getPostPossibleFlow = (query: Query<'GET /users/flow/post_possible_flow/'>) =>
  apiGet('/users/flow/post_possible_flow/', query);

export const postScreenVisited = (visit: Body<'POST /users/flow/screen_visited/'>) =>
  apiPost('/users/flow/screen_visited/', visit);

export const getUserVisitedScreens = () => apiGet('/users/flow/get_screens_visited/');

/**
 * The buckets are `unknown`, so the compiler does not check their shape here.
 */
export const updateExperimentBuckets = (experiment_buckets: unknown) =>
  apiPatch('/users/update_experiment_buckets/', { experiment_buckets });

/**
 * Hands on the response and logs it on the way. When the request rejects, nothing is logged and
 * the caller gets the error.
 */
export const getHistoricalTxnsStatus = async (
  query?: Query<'GET /users/historical_txns_status/'>,
) => {
  const response = await apiGet('/users/historical_txns_status/', query);
  const { status, data } = response;
  // The counts are read only from a 200, since another status may come with a body that lacks
  // them. They are logged as text: a total of 12 becomes "12", and an absent field stays
  // `undefined`.
  const counts =
    status === 200
      ? {
          totalExpenses: JSON.stringify(data.total_expenses),
          uniqueMerchants: JSON.stringify(data.unique_merchants),
          dataPointsExamined: JSON.stringify(data.data_points_examined),
          possibleCards: JSON.stringify(data.possible_cards),
          sumOfExpenses: JSON.stringify(data.sum_of_expenses),
        }
      : {};
  logDebugEvent({
    short_desc: 'HistoricalTxnsStatusAPIResp',
    extraParams: { status, response: JSON.stringify(data), ...counts },
  });
  return response;
};
