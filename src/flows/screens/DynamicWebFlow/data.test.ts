/*
 * Tests the loading thunks against the real store, with requests answered from variables and
 * picture preloading replaced by a mock. The setup resets the flow and both answers; a test may
 * then change `reply` or `lottie`, fetch, and read the outcome through `current`. Requests are
 * collected in `sent`, so a test can also check that something was not asked for.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { store } from '@/store';
import { SET_DYNAMIC_WEB_FLOW } from '@/store/actionTypes';
import {
  fetchDynamicWebFlowData,
  fetchDynamicWebFlowDataIfNeeded,
  updateDynamicWebFlowScreenView,
} from './data';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer names only if they begin
 * with `mock`. The arrow function in the factory reads this one when called, after it has been
 * assigned.
 */
const mockPreload = jest.fn(async (_pictures: string[]) => true);
jest.mock('@/platform/images', () => ({
  preloadImages: (pictures: string[]) => mockPreload(pictures),
}));

const LOTTIE = 'https://files.example.com/a.json';
const icon = 'https://files.example.com/icon.png';
const picture = 'https://files.example.com/b.png';
/**
 * Both views of `More` use the same animation, which gives the loader a duplicate to collapse.
 */
const flow = {
  flowName: 'tour',
  dynamicScreens: ['DynamicWebFlow', 'More'],
  screensData: {
    DynamicWebFlow: {
      templateType: 'TEMPLATE_1',
      firstView: { illustrationType: 'IMAGE', illustration: picture },
      secondView: { illustrationType: 'IMAGE', illustration: '' },
    },
    More: {
      templateType: 'TEMPLATE_2',
      firstView: { illustrationType: 'LOTTIE', illustration: LOTTIE, textBoxData: { icon } },
      secondView: { illustrationType: 'LOTTIE', illustration: LOTTIE },
    },
  },
};

let reply: { status?: number; data?: unknown };
let lottie: { status?: number; data?: unknown };
let sent: ReturnType<typeof answerRequests>;

const current = () => store.getState().dynamicWebFlow;
const fetchFlow = async () => {
  await store.dispatch(fetchDynamicWebFlowData());
  // The thunk does not wait for animations, so this gives their answers time to reach the store.
  await new Promise(setImmediate);
};
/**
 * Turns each captured exception into the text of its scope, so a test can search it for a report
 * name.
 */
const reports = () =>
  recordedCalls('crashReporting').flatMap(({ operation, args: [, scope] }) =>
    operation === 'captureException' ? [JSON.stringify(scope)] : [],
  );

beforeEach(async () => {
  store.dispatch({ type: 'USER_LOGOUT' });
  store.dispatch({ type: SET_DYNAMIC_WEB_FLOW, payload: {} });
  await setAuthToken('token-of-the-user');
  mockPreload.mockClear();
  reply = { data: flow };
  lottie = { data: { v: '5' } };
  // Both variables are read at each request, so a test can replace them after the setup.
  sent = answerRequests(({ url }) => (url === LOTTIE ? lottie : reply));
});

test('a flow is stored with its first views, and what it shows is loaded ahead, once', async () => {
  await fetchFlow();
  expect(current()).toMatchObject({
    data: flow,
    screenViews: { DynamicWebFlow: 'firstView', More: 'firstView' },
    cachedFiles: { [LOTTIE]: { v: '5' } },
  });
  // From the outside in: the calls, the arguments of the one call, and the list of pictures in
  // screen order.
  expect(mockPreload.mock.calls).toEqual([[[picture, icon]]]);
  const [request, download] = sent;
  expect(new URL(request.url).searchParams.get('supported_templates')).toBe(
    '["TEMPLATE_1","TEMPLATE_2"]',
  );
  // The animation is fetched from an outside address, without the user's token.
  expect(download.headers).not.toHaveProperty('authorization');

  // A second fetch puts the screen back to its first view, while the animation already stored is
  // not requested again.
  store.dispatch(updateDynamicWebFlowScreenView('More', 'secondView'));
  await fetchFlow();
  expect(current().screenViews.More).toBe('firstView');
  expect(sent.filter(({ url }) => url === LOTTIE)).toHaveLength(1);
});

// A row whose fetch fails stores nothing, so the `{}` expected there is the empty flow from the
// setup.
test.each<[string, typeof reply, object]>([
  ['a screen that is not described', { data: { ...flow, screensData: {} } }, {}],
  ['a view that is null', { data: { ...flow, screensData: { DynamicWebFlow: { a: null } } } }, {}],
  ['a failure', { status: 500 }, {}],
  ['no flow', { data: {} }, {}],
  ['no content', { data: null }, {}],
])('%s leaves nothing to show', async (_name, given, stored) => {
  expectReports('getDynamicWebFlow_failed');
  reply = given;
  await fetchFlow();
  expect(current().data).toEqual(stored);
});

test('an animation that does not arrive, or is none, is left to the screen', async () => {
  expectReports('getLottiesFailed');
  store.dispatch({ type: 'USER_LOGOUT' });
  await setAuthToken('token-of-the-user');
  // One answer fails by status, the other arrives as text. Nothing is cached in the first round,
  // so the second asks again, which makes two reports.
  for (const answer of [{ status: 404 }, { data: 'Not found' }]) {
    lottie = answer;
    await fetchFlow();
    expect(current().cachedFiles).toEqual({});
    expect(current().data).toEqual(flow);
  }
  expect(reports().filter((report) => report.includes('getLottiesFailed'))).toHaveLength(2);
});

test('nobody who has finished the onboarding is asked about it', async () => {
  // With this level reached the onboarding counts as complete, and the thunk ends before any
  // request.
  store.dispatch({ type: 'SET_LEVEL_REACHED', payload: ['tabBarScreens'] });
  await store.dispatch(fetchDynamicWebFlowDataIfNeeded());
  expect(sent).toHaveLength(0);
});
