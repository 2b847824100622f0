import { logDebugEvent } from '@/services/analytics/events';

import { apiDelete, apiGet, apiPatch, apiPost } from './http';

type Id = number | string;

export const authenticateUser = (user: object) => apiPost('/users/', user, true);

export const sendOtp = (receiver: object, withoutAuthorization = true) =>
  apiPost('/users/send_otp/', receiver, withoutAuthorization);

export const verifyOtp = (attempt: object, withoutAuthorization = true) =>
  apiPost('/users/verify_otp/', attempt, withoutAuthorization);

export const getProfile = (params?: object) => apiGet('/users/', params);

/** Right after sign-in with Apple the new token is not stored yet, so it can be given here. */
export const updateUserDetails = (details: object, userId: Id, token?: string | null) =>
  apiPatch(`/users/${userId}/`, details, Boolean(token), token ? { authorization: token } : {});

export const postLeaveReason = (userId: Id, reason: object) =>
  apiPost(`/users/${userId}/save_leave_reason/`, reason);

export const deleteUserAccount = (userId: Id) =>
  apiDelete(`/users/${userId}/delete_user_data/`, {});

export const getCalendlyCallLink = (call_type: string) =>
  apiGet('/users/get_calendly_link/', { call_type });

export const getCpaScheduleCalendlyLink = () =>
  apiGet('/users/get_cpa_review_expenses_calendly_link/');

export const postSlackMessage = (slack_channel: string, message: string) =>
  apiPost('/users/send_slack_message/', { slack_channel, message });

export const postAskAI = ({ data }: { data: object }) => apiPost('/users/ask_ai/', data);

export const postHelpPopUpQueries = (request: object) =>
  apiPost('/users/create_support_request/', request);

export const getCustomHabits = () => apiGet('/users/reminder_habits/');

export const addCustomHabit = (habit: object) => apiPost('/users/add_new_habit/', habit);

export const getReferralLink = () => apiGet('/users/get_referral_link/');

export const postReachedPossibleComplete = () => apiPost('/users/reached_possible_complete/', {});

export const getDynamicWebFlow = (params?: object) =>
  apiGet('/users/flow/dynamic_web_flow/', params);

export const getPostPossibleFlow = (params?: object) =>
  apiGet('/users/flow/post_possible_flow/', params);

export const postScreenVisited = (visit: object) => apiPost('/users/flow/screen_visited/', visit);

export const getUserVisitedScreens = () => apiGet('/users/flow/get_screens_visited/');

export const updateExperimentBuckets = (experiment_buckets: unknown) =>
  apiPatch('/users/update_experiment_buckets/', { experiment_buckets });

/** By year: what the analysis of the user's history has found so far. */
export type HistoricalTxnsStatus = Record<
  | 'total_expenses'
  | 'unique_merchants'
  | 'data_points_examined'
  | 'possible_cards'
  | 'rent_txns_count'
  | 'sum_of_expenses',
  Record<string, number>
>;

export const getHistoricalTxnsStatus = async (params?: object) => {
  const response = await apiGet('/users/historical_txns_status/', params);
  const { status, data } = response;
  const counts =
    status === 200
      ? {
          totalExpenses: JSON.stringify(data?.total_expenses),
          uniqueMerchants: JSON.stringify(data?.unique_merchants),
          dataPointsExamined: JSON.stringify(data?.data_points_examined),
          possibleCards: JSON.stringify(data?.possible_cards),
          sumOfExpenses: JSON.stringify(data?.sum_of_expenses),
        }
      : {};
  logDebugEvent({
    short_desc: 'HistoricalTxnsStatusAPIResp',
    extraParams: { status, response: JSON.stringify(data), ...counts },
  });
  return response;
};
