/*
 * Checks the rules that turn the listed cards into what the home shows: merging with those on the
 * screen, leaving out closed ones and filling the places. Cards are made from ids and written out
 * as one string, which keeps a case to one line.
 */
import type { ActionCardRecord } from '@/contract/records/actionCards';
import {
  filterCancelledActionCard,
  filterRecommendedActionCard,
  getActionSlotProps,
} from './displayedCards';

/**
 * The title defaults to the id, so a title such as 'new' proves that the fresh record was taken.
 */
const card = (id: number, h1 = `${id}`): ActionCardRecord => ({ id, type: 'secondary', h1 });
const list = (...ids: number[]): ActionCardRecord => ({
  id: 100,
  type: 'secondary_multiple_list',
  card_list: ids.map((id) => card(id)),
});

/**
 * Calls itself for a list and puts the result in brackets, as in '1 done, [2 done]'.
 */
const written = (cards: readonly ActionCardRecord[]): string =>
  cards
    .map(({ h1, card_list, completionStatus }) =>
      card_list ? `[${written(card_list)}]` : `${h1}${completionStatus ? ' done' : ''}`,
    )
    .join(', ');

test.each([
  ['the first cards are taken as they come', [], [card(1), list(2, 3)], [], '1, [2, 3]'],
  ['a new card waits', [card(1), card(2)], [card(2, 'new'), card(3)], [], '1 done, new'],
  ['an empty answer completes all', [card(1), list(2)], [], [], '1 done, [2 done]'],
  ['a card may move into a list', [card(1)], [list(1, 2)], [], '1'],
  ['closed cards stay away', [], [card(1), list(2), list(3, 1)], [1, 2], '[3]'],
])('%s', (_what, displayed, fresh, cancelled, expected) => {
  expect(written(filterRecommendedActionCard(displayed, fresh, cancelled))).toBe(expected);
});

test('a list without cards takes no place, and later cards wait', () => {
  // The empty list is dropped before places are given out, so 1 and 2 fill both; of four places
  // the last stays empty.
  const cards = filterCancelledActionCard([list(), card(1), card(2), card(3)], []);
  expect(getActionSlotProps(cards, 2).map(({ actionCard }) => actionCard?.id)).toEqual([1, 2]);
  expect(getActionSlotProps(cards, 4)[3]).toEqual({ actionCard: undefined });
});
