/*
 * Wraps the calls about the installed app: device details, log entries, version data and user
 * feedback.
 */
import type { Body } from '@/contract/endpoints';

import { apiGet, apiPost } from './http';

export const updateDeviceInfo = (info: Body<'POST /device/'>) => apiPost('/device/', info);

export const appLog = (entry: Body<'POST /app_log/'>) => apiPost('/app_log/', entry);

/**
 * The last argument lets this call go out without a token, so it works before sign-in.
 */
export const getAppVersionData = () =>
  apiGet('/app_version/get_app_version_data/', undefined, true);

export const sumbitUserRatingAndFeedback = (feedback: Body<'POST /feedback/save_user_feedback/'>) =>
  apiPost('/feedback/save_user_feedback/', feedback);
