/*
 * Reads recommendations and action cards and writes back a preference or a log entry. Each call
 * goes through the contract calls with the default authorization, so it fails without a token.
 */
import type { Body, Query } from '@/contract/endpoints';
import type { RecommendationId } from '@/contract/records/recommendations';

import { apiGet, apiPatch, apiPost } from './http';

export const getRecommendations = (query: Query<'GET /recomm_engine/get_recommendations/'>) =>
  apiGet('/recomm_engine/get_recommendations/', query);

export const getLinkLaterRecommendations = (
  query: Query<'GET /recomm_engine/link_later/get_recommendations/'>,
) => apiGet('/recomm_engine/link_later/get_recommendations/', query);

/**
 * The id goes into the path, encoded, and only the preference is sent as the body.
 */
export const updateRecommendation = (
  recommendationId: RecommendationId,
  preference: Body<'PATCH /recomm_engine/:id/update_user_preference/'>,
) => apiPatch(['/recomm_engine/:id/update_user_preference/', recommendationId], preference);

export const getRecommendedActionCards = (query: Query<'GET /action_center/action_cards/'>) =>
  apiGet('/action_center/action_cards/', query);

/**
 * `[2022, 2023]` is sent as `years=2022&years=2023`; an empty list sends no `years` at all.
 */
export const getActionWidget = (years: number[]) =>
  apiGet('/action_center/action_widgets/', { years });

export const postLogActionWidget = (entry: Body<'POST /action_center/create_action_widget_log/'>) =>
  apiPost('/action_center/create_action_widget_log/', entry);
