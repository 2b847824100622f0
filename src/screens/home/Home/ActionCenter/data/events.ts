/*
 * Builds and sends the analytics events about action cards: seen, completed, closed, pressed, and
 * which ones stand on the home. Events about a single card share one description of its texts and
 * place, while a row is told by the names of its cards.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { isMultipleCard, singleCards } from './displayedCards';

/** The place on the home from top to bottom, and that within a row of cards, counted from 1. */
export type CardPosition = { vertical: number; horizontal: number };

const placeOf = ({ vertical, horizontal }: CardPosition) => ({
  vertical_position: vertical,
  horizontal_position: horizontal,
});

const describe = ({ name, h1, h2 }: ActionCardRecord, position: CardPosition) => ({
  name,
  cardDescription: h1,
  subText: h2,
  ...placeOf(position),
});

/**
 * Gives one name for a plain card and several for a list, since singleCards unpacks the latter.
 */
const namesIn = (card: ActionCardRecord) => singleCards([card]).map(({ name }) => name);

/**
 * A list with the cards a and b is logged under the name 'a, b', without title or subtext.
 */
export const logActionCardViewEvent = (card: ActionCardRecord, position: CardPosition) =>
  logInfoEvent({
    short_desc: 'ActionCardViewed',
    extraParams: isMultipleCard(card)
      ? { name: namesIn(card).join(', '), ...placeOf(position) }
      : describe(card, position),
  });

export const logActionCardCompleteEvent = (card: ActionCardRecord, position: CardPosition) =>
  logInfoEvent({ short_desc: 'ActionCardCompleted', extraParams: describe(card, position) });

export const logActionCardCloseEvent = (card: ActionCardRecord, position: CardPosition) =>
  logClickEvent({
    short_desc: 'ActionCardClosed',
    text: '',
    type: CLICK_EVENT_TYPE.IMAGE,
    extraParams: describe(card, position),
  });

/**
 * Carries the full text of the button, even where the button itself shows only the first 16
 * characters.
 */
export const logActionCardButtonPressEvent = (card: ActionCardRecord, position: CardPosition) =>
  logClickEvent({
    short_desc: 'ActionCardClicked',
    text: card.button?.text ?? '',
    type: CLICK_EVENT_TYPE.PRIMARY,
    extraParams: describe(card, position),
  });

/** Tells which cards stand on the home. */
export const logActionCenterAllCardsEvent = (cards: readonly ActionCardRecord[]) => {
  // The keys are places counted from 1: card a above a list of b and c becomes
  // {"1":"a","2":["b","c"]}.
  const names = cards.map((card, place) => [
    place + 1,
    isMultipleCard(card) ? namesIn(card) : card.name,
  ]);
  // A list counts as one card here, so that example has a countOfCards of 2.
  logInfoEvent({
    short_desc: 'AllActionCardsList',
    extraParams: {
      cardList: JSON.stringify(Object.fromEntries(names)),
      countOfCards: cards.length,
    },
    platformsInfo: { webengage: false },
  });
};
