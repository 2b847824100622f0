/*
 * Logs that a card was viewed or followed. Both events take their details from `describe`, so the
 * same card appears under the same fields in each and the two can be compared.
 */
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';

/**
 * `position` is the index in the carousel and starts at 0: the last of 5 cards has position 4 and
 * total 5.
 */
type CardPlace = { position: number; total: number };

const describe = (recommendation: RecommendationRecord, { position, total }: CardPlace) => ({
  card_identifier: recommendation.id,
  card_position: position,
  total_cards: total,
  card_category: recommendation.type,
  category_name: recommendation.merchant_name,
});

export const logCardViewed = (recommendation: RecommendationRecord, place: CardPlace) =>
  logInfoEvent({
    short_desc: 'rec_card_viewed',
    extraParams: describe(recommendation, place),
  });

export const logCardFollowed = (recommendation: RecommendationRecord, place: CardPlace) =>
  logClickEvent({
    short_desc: 'recommendations_action_taken',
    text: '',
    screen: '',
    type: '',
    extraParams: describe(recommendation, place),
    platformsInfo: { uxcam: true },
  });
