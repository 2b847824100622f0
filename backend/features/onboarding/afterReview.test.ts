/*
 * Asks again and again for the step after a review, as one known user with a clock that the test
 * moves, and checks what each request yields. The order of the calls matters, because each answer
 * uses up an offer or leaves it for the next.
 */
import type { Reply } from '../../../src/contract/endpoints';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

/**
 * As long as the longest month, so adding it ends in a later one: 2 September becomes 3 October.
 */
const MONTH = 31 * 24 * 3_600_000;

test('a review ends with an invitation, a question, news on taxes once a month, or a picture', async () => {
  let now = Date.parse('2026-09-02T12:00:00Z');
  const { signIn } = startBackend({ scenario: 'returning', now: () => now });
  const { get, send } = await signIn(KNOWN_USER);
  const next = async (year = 2026) => {
    const path = `/users/flow/post_possible_flow/?app_year=${year}&version=3`;
    const { flow_enum, deeplink } = await get<Reply<'GET /users/flow/post_possible_flow/'>>(path);
    // Recorded after the request, so the first call still gets the invitation and the later ones
    // do not.
    await send('POST', '/users/flow/screen_visited/', { screen_name: 'REVIEW_COMPLETE' });
    return `${flow_enum} ${deeplink}`;
  };
  await send('POST', '/users/reached_possible_complete/', {});
  expect(await next()).toBe('REFER_EARN_WELCOME /REFER_EARN_POSSIBLE_COMPLETE');
  expect(await next()).toBe('CPA_REVIEW_EXPENSES /EXPENSE_CLASSIFICATION_FEEDBACK');
  // A past year gets no news on taxes and leaves that of September for the next call.
  expect(await next(2025)).toBe('IMAGE_REWARD /IMAGE_REWARD');
  expect(await next()).toBe('SET_ASIDE_RESULT /SET_ASIDE_RESULT');
  expect(await next()).toBe('IMAGE_REWARD /IMAGE_REWARD');
  now += MONTH;
  expect(await next()).toBe('SET_ASIDE_RESULT /SET_ASIDE_RESULT');
});
