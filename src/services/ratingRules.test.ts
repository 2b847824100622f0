/*
 * Checks when the app may ask for a rating and when a store review counts as requested. The
 * store's review module is replaced by `mockStore`, whose fields the tests change, while the Redux
 * store is the real one.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import {
  canTriggerAction,
  canTriggerAppRatingFlow,
  showInAppReviewModalIfAvailable,
} from './ratingRules';
import '@/store';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names start with `mock`. The factory reads it inside functions, thus after it has been set.
 */
const mockStore = { isAvailable: true, request: jest.fn(async () => {}) };
jest.mock('@/platform/storeReview', () => ({
  isStoreReviewAvailable: async () => mockStore.isAvailable,
  requestStoreReview: () => mockStore.request(),
}));

const DAY = 86_400_000;
// A frozen clock keeps the distance exact to the millisecond.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Exactly 90 days round up to 90, which is not more than 90; one millisecond more rounds up to 91.
test.each([
  ['never', null, true],
  ['90 days ago', -90 * DAY, false],
  ['a moment more than 90 days ago', -90 * DAY - 1, true],
  ['far in the future', 100 * DAY, true],
])('the app asks again only after 90 days; last rated %s', (_, distance, may) => {
  const date = distance === null ? null : new Date(Date.now() + distance);
  expect(canTriggerAction(date, 90)).toBe(may);
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.lastRatingDatePath, date?.toISOString() ?? null));
  expect(canTriggerAppRatingFlow()).toBe(may);
});

test('only a review that has run counts as asked for', async () => {
  expectReports('InAppReviewNotAvailable', 'InAppReviewRequestFailure');
  const onSuccess = jest.fn();
  mockStore.isAvailable = false;
  await showInAppReviewModalIfAvailable(onSuccess);
  mockStore.isAvailable = true;
  mockStore.request.mockRejectedValueOnce(new Error('The store is closed'));
  await showInAppReviewModalIfAvailable(onSuccess);
  expect(onSuccess).not.toHaveBeenCalled();
  await showInAppReviewModalIfAvailable(onSuccess);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
