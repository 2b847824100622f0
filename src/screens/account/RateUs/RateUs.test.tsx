/*
 * Drives the rating screens through the opened app and checks three things: the requests sent, the
 * routes left on the stack and the flags in the store. The helper open starts a flow and returns
 * the app's tools along with its own press, choose and ratings. Timers are faked, so time passes
 * when a test or a helper advances it. Opening links is mocked, so no store page is really opened.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { canTriggerAppRatingFlow, shouldShowNativePopUp } from '@/services/ratingRules';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import type { RatingsFlow } from './data/flows';

/**
 * Jest lifts jest.mock above the imports and lets the factory refer to outer variables if their
 * names begin with "mock". The inner arrow function reads this one at call time, when it has its
 * value.
 */
const mockOpenLink = jest.fn(async (_url: string) => {});
jest.mock('@/platform/links', () => ({ openLink: (url: string) => mockOpenLink(url) }));

// These three stay real so that promise work and the steps between awaits still run while the
// timers stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Options = Parameters<typeof openScreen<'AppRateAndFeedback'>>[2];
const open = async (flowType: RatingsFlow, options?: Options) => {
  const app = await openScreen('AppRateAndFeedback', { flowType }, options);
  // Reads the list anew at each call, because requests keep being added while a test runs.
  const ratings = () =>
    app.sent.filter(({ url }) => url.includes('save_user_feedback')).map(({ data }) => data);
  const press = async (...what: Parameters<typeof app.press>) => {
    await app.press(...what);
    // A second press within half a second would be dropped.
    await act(async () => void jest.advanceTimersByTime(600));
  };
  const choose = (stars: string) => press(stars, 'radio');
  // press stands after the spread, so tests get the one that waits and not app.press.
  return { ...app, ratings, press, choose };
};
const persisted = () => getState().persistedUserData;
const FIELD = 'Let us know your thoughts....';

// Covers reasons that are switched on and off, the text field that "Others" opens, and the single
// request that results.
test('a low rating names what went wrong in the order chosen, and ends at the home', async () => {
  const { choose, press, ratings, routes } = await open('INCOME_POSSIBLE_COMPLETE');
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
  await choose('2 stars');
  expect(screen.queryByLabelText(FIELD)).toBeNull();
  // Price goes on, off and on again. The choice runs Price; Price, Confusing; Confusing;
  // Confusing, Others; Confusing, Others, Price. A reason chosen again therefore moves to the end.
  for (const issue of ['Price', 'Confusing', 'Price', 'Others', 'Price'])
    await press(issue, 'checkbox');
  fireEvent.changeText(screen.getByLabelText(FIELD), 'Too many taps');
  await press('Submit');
  expect(ratings()).toEqual([
    {
      stars: 2,
      predefined_feedback: 'Confusing, Others, Price',
      custom_feedback: 'Too many taps',
    },
  ]);
  // The whole stack is compared, so the rating screen must be gone from it and not merely covered.
  expect(routes()).toEqual(['tabBarScreens']);
  expect(canTriggerAppRatingFlow()).toBe(false);
});

test('five stars lead to the store, now or at a later start', async () => {
  const { choose, press, routes } = await open('QTC');
  await choose('5 stars');
  await press('Submit');
  expect(routes().at(-1)).toBe('RateFiveStarThanking');
  // Sending five stars arms the prompt for a later start, yet the next line shows that it must not
  // come up in the running session.
  expect(persisted().showNativeRatingsOnAppLaunch).toBe(true);
  expect(shouldShowNativePopUp()).toBe(false);

  await press(/^Rate us on/);
  expect(mockOpenLink).toHaveBeenCalledTimes(1);
  expect(persisted().showNativeRatingsOnAppLaunch).toBe(false);
  await press('Skip for now');
  expect(routes()).toEqual(['tabBarScreens']);
});

// The stars are stored and the app stops asking even though the request failed.
test('a rating that fails can be sent again, and is remembered', async () => {
  const { choose, press, failing, ratings, routes } = await open('PROFILE');
  await choose('4 stars');
  failing.add('save_user_feedback');
  await press('Submit');
  await screen.findByText(/could not be sent/);
  expect(routes().at(-1)).toBe('AppRateAndFeedback');
  expect(persisted().selectedRatingStar).toBe(4);
  expect(canTriggerAppRatingFlow()).toBe(false);
  failing.clear();
  await press('Submit');
  // Looks at the last attempt, so it does not matter whether the failed one was recorded as well.
  expect(ratings().at(-1)).toMatchObject({ stars: 4 });
  expect(routes()).toEqual(['tabBarScreens']);
});

// The request is held open while Back is pressed, and released once the screen is gone. MyCards
// must stay in front; without the check in submit the late answer would lead home.
test('the answer to a rating moves nobody who has left the screen', async () => {
  const { choose, press, hold, release, settled, routes } = await open('QTC', { below: 'MyCards' });
  await choose('1 star');
  hold('save_user_feedback');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Submit' })));
  await press('Back');
  release();
  await settled();
  expect(routes()).toEqual(['MyCards']);
});

// The stored star is put in place before the screen opens, since it has to be there for the first
// render.
test('the More tab opens the last rating, and without a way to skip', async () => {
  await open('PROFILE', {
    before: () => void dispatch(savePersistedData('selectedRatingStar', 4)),
  });
  expect(screen.getByRole('radio', { name: '4 stars' })).toBeChecked();
  screen.getByText('How can Velmor do more for you?');
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
});

// With nothing below, there is no screen to return to, so Back must also find its way to the tabs.
// The second row shows that the flow can change where Skip ends.
test.each<[RatingsFlow, string, string]>([
  ['SUMMARY', 'Skip', 'tabBarScreens'],
  ['LINK_LATER_PROFILE', 'Skip', 'LinkLater'],
  ['ACTION_CARD', 'Back', 'tabBarScreens'],
])('opened by a link with nothing below, %s is left by "%s"', async (flow, way, target) => {
  const { press, routes } = await open(flow, { below: null });
  await press(way);
  expect(routes().at(-1)).toBe(target);
  // Until it is started anew, the app asks no more by itself.
  expect(canTriggerAppRatingFlow()).toBe(false);
});

// A changed restart time is the sign that the onboarding was started again; the route is not
// checked here.
test('who has not finished the onboarding goes on with it', async () => {
  const { press } = await open('SUMMARY', { scenario: 'link-later' });
  const { lastRestartedMachineTime } = getState();
  await press('Skip');
  expect(getState().lastRestartedMachineTime).not.toBe(lastRestartedMachineTime);
});

// "constructor" is a name that plain objects inherit, and "profile" differs from a real flow just
// by its case. Both have to count as unknown, so the lookup must be exact and ignore inherited
// keys.
test.each(['constructor', 'profile'])(
  'a link to the unknown flow "%s" leads home',
  async (name) => {
    // Announced before the screen opens, because the report is made as soon as it mounts.
    expectReports('RatingAppFlowTypeNotFound');
    const { routes } = await open(name as RatingsFlow);
    expect(routes()).toEqual(['tabBarScreens']);
  },
);
