import type { ActionCardRecord } from '@/contract/records/actionCards';
import { ACTION_CARD_TYPE } from '../../data/actionCardRules';

type Cards = readonly ActionCardRecord[];

export const isMultipleCard = ({ type }: ActionCardRecord) =>
  type === ACTION_CARD_TYPE.SECONDARY_MULTIPLE;

/** The cards themselves, also those that stand together in one. */
export const singleCards = (cards: Cards): ActionCardRecord[] =>
  cards.flatMap((card) => (isMultipleCard(card) ? (card.card_list ?? []) : [card]));

const mapSingleCards = (cards: Cards, change: (card: ActionCardRecord) => ActionCardRecord) =>
  cards.map((card) =>
    isMultipleCard(card) ? { ...card, card_list: card.card_list?.map(change) } : change(card),
  );

const asOpen = (card: ActionCardRecord) => ({ ...card, completionStatus: false });

/** Without the cards that the user has closed. */
export const filterCancelledActionCard = (
  cards: Cards,
  cancelled: readonly number[],
): ActionCardRecord[] => {
  const isShown = ({ id }: ActionCardRecord) => !cancelled.includes(id);
  return cards.flatMap((card) => {
    if (!isMultipleCard(card)) return isShown(card) ? [card] : [];
    const card_list = card.card_list?.filter(isShown) ?? [];
    return card_list.length > 0 ? [{ ...card, card_list }] : [];
  });
};

/** What stands on the screen anew: all that the backend lists. */
export const takeActionCards = (fresh: Cards, cancelled: readonly number[]) =>
  filterCancelledActionCard(mapSingleCards(fresh, asOpen), cancelled);

/** Cards on the screen stay in their places; those no longer listed count as completed. */
export const filterRecommendedActionCard = (
  displayed: Cards,
  fresh: Cards,
  cancelled: readonly number[],
): ActionCardRecord[] => {
  if (displayed.length === 0) return takeActionCards(fresh, cancelled);
  const listed = new Map(singleCards(fresh).map((card) => [card.id, card]));
  const renewed = mapSingleCards(displayed, (card) => {
    const newer = listed.get(card.id);
    return newer ? asOpen(newer) : { ...card, completionStatus: true };
  });
  return filterCancelledActionCard(renewed, cancelled);
};

export type ActionSlot = { actionCard?: ActionCardRecord };

/** The first cards fill the places of the home; later ones wait until a place is free. */
export const getActionSlotProps = (cards: Cards, slotsCount: number): ActionSlot[] =>
  Array.from({ length: slotsCount }, (_, place) => ({ actionCard: cards[place] }));
