import { apiGet, apiPost } from './http';

export const updateDeviceInfo = (info: object) => apiPost('/device/', info);

export const appLog = (entry: object) => apiPost('/app_log/', entry);

export const getAppVersionData = () => apiGet('/app_version/get_app_version_data/', {}, true);

export const sumbitUserRatingAndFeedback = (feedback: object) =>
  apiPost('/feedback/save_user_feedback/', feedback);
