import { apiGet, apiPost } from './http';

export const postLevel = (level: string, allowDuplicate?: unknown) =>
  apiPost('/levels_completed/', { level, allow_duplicate: Boolean(allowDuplicate) });

export const getLevels = () => apiGet('/levels_completed/get_levels/');

export const getUserOnboardingQuestion = (params?: object) =>
  apiGet('/onboarding_question/', params);
