/*
 * Runs the recommendation screen inside the app and checks it through visible texts, logged events
 * and the store. The cases cover the intro, linking a bank, removing cards, the empty state and
 * failed fetches. `openCards` adds helpers for the card in front to what `openMode` returns, and
 * `receive` puts a list straight into the store. Each test starts with forgotten calls and a faked
 * clock, and ends with a logout.
 */
import { act, screen } from '@testing-library/react-native';
import type { LinkLaterRecommendation } from '@/contract/records/recommendations';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls } from '@/platform/recorder';
import { LINK_LATER_RECOMMENDATIONS_RECEIVED, USER_LOGOUT } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';
import { fetchLinkLaterRecommendations } from '../data/recommendations';
import { eventsOf, openMode } from '../testing';

const LIST = '/recomm_engine/link_later/get_recommendations';

const openCards = async (firstItem?: number, options?: Parameters<typeof openMode>[1]) => {
  const app = await openMode({ screen: 'RecommendationEngine', params: { firstItem } }, options);
  return {
    ...app,
    /** Of the card in front, and how many there are. */
    inFront: () => {
      // Reads the last logged card view, so it tells which card the app reported last. Before the
      // first such event both values are undefined.
      const { card_position, total_cards } = eventsOf('link_later_rec_card_viewed').at(-1) ?? {};
      return [card_position, total_cards];
    },
    /** Removes the card in front, for a reason. */
    remove: async (reason: string) => {
      await app.press('Remove this recommendation');
      await app.press(reason, 'radio');
      await app.press('Submit');
    },
  };
};

/**
 * Bypasses the fetch. The cast lets a test send entries that lack fields or have a type the app
 * does not know.
 */
const receive = (...recommendations: object[]) =>
  act(() =>
    dispatch({
      type: LINK_LATER_RECOMMENDATIONS_RECEIVED,
      recommendationsData: { recommendations: recommendations as LinkLaterRecommendation[] },
    }),
  );

beforeEach(() => {
  // The delay before a removed card is dropped runs on the faked clock. These three stay real so
  // that asynchronous work relying on them is not held up.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  forgetRecordedCalls();
});
afterEach(() => {
  // Uses act because a mounted screen may render again on the change, and `void` keeps the
  // callback from returning a value to it.
  act(() => void dispatch({ type: USER_LOGOUT }));
  jest.useRealTimers();
});

test('the cards are explained once, and again when asked for; their buttons lead to a bank', async () => {
  const { press, route, wait } = await openCards();
  await press('Next');
  await wait(600);
  await press('Done');
  expect(screen.queryByText('Tax Recommendations?')).toBeNull();
  expect(eventsOf('llv2_second_card')).toHaveLength(1);
  await press('What are tax recommendations?');
  await press('Close');
  expect(screen.queryByText('Tax Recommendations?')).toBeNull();

  await press('Add expenses');
  await press('Not now');
  expect(eventsOf('LLv2_link_account_drawer_close')).toHaveLength(1);
  await wait(600);
  await press('Add expenses');
  await press('Connect statements');
  expect(route()?.name).toBe('ConnectStatementsIntro');
});

test('a removed card moves out before the one before it takes its place, and stays away', async () => {
  const { inFront, press, remove, wait } = await openCards(3);
  await press('Close');
  expect(inFront()).toEqual([3, 4]);
  await remove('Not useful to me');
  // A card is dropped 750 ms after its removal (300 + 450), so at 700 the last logged view is
  // still the old one. The next 100 pass the limit.
  await wait(700);
  expect(inFront()).toEqual([3, 4]);
  await wait(100);
  expect(inFront()[0]).toBe(2);
  const removed = () => screen.queryByText('Is this correct?', { includeHiddenElements: true });
  expect(removed()).toBeNull();

  // Fetches the list anew to check that the removed card does not return with it.
  await act(async () => dispatch(fetchLinkLaterRecommendations()));
  expect(removed()).toBeNull();
  screen.getByText('$210');
});

test('without a card that can be drawn there is an empty state, also once the last one left', async () => {
  const { press, remove, wait } = await openCards();
  await press('Close');
  // Takes a stored card without its type as the template for the entries below.
  const [{ type: _, ...card }] = getState().linkAccountLater.recommendationsData.recommendations!;
  receive({ ...card, id: 90, type: 'crypto_losses' });
  screen.getByText('No tax recommendations');

  // Of these two only the second can be drawn, so its removal empties the screen although the
  // store still holds the other.
  receive(
    { ...card, id: 90, type: 'crypto_losses' },
    { ...card, id: 91, type: 'missing_category' },
  );
  await remove('Other');
  // The last card is still moving out, so the empty state must wait.
  expect(screen.queryByText('No tax recommendations')).toBeNull();
  await wait(750);
  screen.getByText('No tax recommendations');
});

test('a list that cannot be had leaves the one that is there', async () => {
  // Position 99 is beyond the list and opens the last card.
  const { failing, answeredByPage, press, pressBack, route } = await openCards(99);
  await press('Close');
  expectReports('linkLaterFetchRecomm_ER');
  const before = getState().linkAccountLater;
  for (const disturbed of [failing, answeredByPage]) {
    disturbed.add(LIST);
    const onError = jest.fn();
    await act(async () => dispatch(fetchLinkLaterRecommendations(undefined, onError)));
    expect(onError).toHaveBeenCalledTimes(1);
    disturbed.clear();
  }
  // Compares by identity: a failed fetch must not even replace the state with an equal copy.
  expect(getState().linkAccountLater).toBe(before);
  screen.getByText('Is this correct?');
  // Opened by its route, the screen has nothing below.
  await pressBack();
  expect(route()?.name).toBe('Home');
});
