import { countActionCards } from '@/constants/helpers/attribution';

const PENDING_ACTION_CARDS = [1, 2, 6, 11];

/** What stands beside a tax year in which something is left to do. */
export const getPendingActionTag = (
  cards: Parameters<typeof countActionCards>[0],
): string | undefined => {
  const count = countActionCards(cards, PENDING_ACTION_CARDS);
  return count ? `${count} PENDING ACTION${count === 1 ? '' : 'S'}` : undefined;
};
