import { apiGet, apiPatch, apiPost } from './http';

/** Replies with `count` and `recommendations`. */
export const getRecommendations = (params?: object) =>
  apiGet('/recomm_engine/get_recommendations/', params);

export const getLinkLaterRecommendations = (params?: object) =>
  apiGet('/recomm_engine/link_later/get_recommendations/', params);

export const updateRecommendation = (recommendationId: number | string, preference: object) =>
  apiPatch(`/recomm_engine/${recommendationId}/update_user_preference/`, preference);

export const getRecommendedActionCards = (params?: object) =>
  apiGet('/action_center/action_cards/', params);

export const getActionWidget = (years: number[]) =>
  apiGet(
    '/action_center/action_widgets/',
    years.map((year) => ['years', year]),
  );

export const postLogActionWidget = (entry: object) =>
  apiPost('/action_center/create_action_widget_log/', entry);
