/*
 * Exercises the http helpers through the real endpoint functions, with answerRequests standing in
 * for the network. It returns the list of sent requests, while the recorder keeps the finished
 * metrics and crash reports, so a test can look at what went out and at what was noted about it.
 * The cases cover headers and tokens, the shape of answers, timeouts, logouts and calls to other
 * hosts. A stored token is the starting point, and tests that need none remove it themselves.
 */
import type { AxiosAdapter, AxiosProgressEvent } from 'axios';
import { FORM_ID_HEADER } from '@/contract/formId';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { removeAuthToken, setAuthToken } from '@/services/storage/authToken';
import { store } from '@/store';
import { SET_USER_TYPE_DUMMY } from '@/store/actionTypes';
import { postCpaCallAction, updateCpaQueryState } from './cpa';
import { getAppVersionData } from './device';
import { showDocument } from './documents';
import {
  type ApiError,
  apiDelete,
  apiGet,
  apiPatch,
  apiPost,
  httpClient,
  postExternalUrl,
} from './http';
import { countLogout } from './logoutCount';
import { toQueryString } from './queryString';
import { postLogActionWidget } from './recommendations';
import { getReminder } from './reminders';
import { postEsignTaxDocsStatus, postTaxProfileBulkQuestion } from './taxEngine';
import { answerRequests } from './testing';
import {
  getCustomHabits,
  getDynamicWebFlow,
  postReachedPossibleComplete,
  sendOtp,
  updateUserDetails,
  verifyOtp,
} from './users';

const TOKEN = 'token-of-the-user';
const DEVICE = { device_id: 'a', notification_status: true, platform: 'IOS' };
type FinishedMetric = { responseCode?: number; attributes: Record<string, string> };
const metrics = () => recordedCalls('httpMetrics').map(({ args }) => args[0] as FinishedMetric);

beforeEach(async () => {
  await setAuthToken(TOKEN);
  // Follows the storing of the token, so that whatever this records does not show up in a test.
  forgetRecordedCalls();
});

test('an API call carries the standard headers and the token as it was stored', async () => {
  // The content length given here comes back as payloadSize 8 in the metric below.
  const sent = answerRequests(() => ({ data: { id: 1 }, headers: { 'content-length': '8' } }));
  const { status, data } = await apiPost('/device/', DEVICE, false, { source: 'X' });
  // The same body is sent a second time to show that two separate calls get different form ids.
  await apiPost('/device/', DEVICE);

  expect({ status, data }).toEqual({ status: 200, data: { id: 1 } });
  expect(sent[0]).toMatchObject({
    method: 'POST',
    url: 'http://localhost:4180/api/device/',
    data: DEVICE,
    headers: {
      authorization: TOKEN,
      buildNumber: expect.stringMatching(/^\d+\.\d+\.\d+-\w+$/),
      platform: 'ios',
      codePushVersion: '0',
      appState: 'active',
      appStateSince: expect.stringMatching(/^\d+$/),
      source: 'X',
    },
  });
  // By which the backend knows a repetition.
  const ids = sent.map(({ headers }) => headers[FORM_ID_HEADER]);
  expect(ids).toEqual([expect.any(String), expect.any(String)]);
  expect(ids[0]).not.toBe(ids[1]);
  // The metric names the path without the host, unlike the request itself.
  expect(metrics()[0]).toMatchObject({ url: '/device/', responseCode: 200, payloadSize: 8 });
});

// The 7 replaces ":id" in the first path; the DELETE takes its id in the body instead.
test('an id stands in its path, and a DELETE can have a body', async () => {
  const sent = answerRequests(() => ({ data: { id: 7 } }));
  await apiPatch(['/mortgages/:id/', 7], { title: 'Home' });
  await apiDelete('/earning_tracker/delete_reminder/', { id: 7 });
  expect(sent).toMatchObject([
    { method: 'PATCH', url: expect.stringMatching(/api\/mortgages\/7\/$/) },
    { method: 'DELETE', data: { id: 7 } },
  ]);
});

test('lists repeat their name, and nulls are left out', () => {
  // Null goes both as a list item and as a value, but false stays, so the filter must not test for
  // truthiness.
  const params = { years: [2024, null, 2025], year: null, more: false, name: 'R&D' };
  expect(toQueryString(params)).toBe('years=2024&years=2025&more=false&name=R%26D');
});

/**
 * What a network with a sign-in page of its own returns with status 200 in place of the API's
 * answer.
 */
const PAGE = '<!doctype html><title>Sign in to this network</title>';

// The status is a success in these cases, so the shape of the data alone must turn them into
// failures. The user without an id shows that being an object is not enough for that endpoint.
test.each([
  ['a page in place of a list', () => apiGet('/plaid_account/'), PAGE],
  ['a page in place of a record', () => apiGet('/users/'), PAGE],
  ['a page where nothing is said', () => apiDelete('/reminder/delete/'), PAGE],
  ['a record in place of a list', () => apiGet('/levels_completed/get_levels/'), {}],
  ['a list in place of a record', () => apiGet('/plaid_item/pending_accounts_info/'), []],
  ['a user without an id', () => apiGet('/users/'), { email: 'ada@velmor.test' }],
  ['no list', () => apiGet('/bank_statements/'), null],
])('%s ends like a lost connection', async (_, call, data) => {
  answerRequests(() => ({ data }));
  // Turns a rejection into a value; a call that wrongly succeeds gives undefined and fails the
  // next check.
  const error = await call().then(
    () => undefined,
    (failure: ApiError) => failure,
  );
  // An axios error with a request but no response is the form of a lost connection, so callers
  // need no extra case for a wrong answer.
  expect(error?.request).toBeDefined();
  expect(error?.response).toBeUndefined();
});

/**
 * Endpoints for which an empty answer is a regular outcome. Some depend on their arguments, such
 * as the cancelled call, the closed question and the second address.
 */
const NO_CONTENT = [
  [
    'answers that follow from others',
    () => postTaxProfileBulkQuestion({ years: [], questions_data: [] }),
  ],
  ['a call that is cancelled', () => postCpaCallAction({ call_action: 'CANCEL_CALL' })],
  ['a question that is closed', () => updateCpaQueryState({ id: 7 }, { status: 'RESOLVED' })],
  ['a review that is complete', postReachedPossibleComplete],
  ['no review routine', getReminder],
  ['no habits', getCustomHabits],
  ['no further screens', () => getDynamicWebFlow({ supported_templates: '[]' })],
  ['a code that is on its way', () => sendOtp({ to: 'ada@velmor.test' })],
  ['a second address', () => verifyOtp({ to: 'ada@velmor.test', otp: '1' }, false)],
  ['a return that is not signed', () => postEsignTaxDocsStatus(2025)],
] as const;

test.each(NO_CONTENT)('%s may be answered without content, but not by a page', async (_, call) => {
  // Three forms of no content: an empty 204, null, and a bare number. The first two are falsy and
  // become undefined below, but 17 would stay 17, so the http layer itself has to drop it.
  for (const answer of [{ status: 204, data: '' }, { data: null }, { data: 17 }]) {
    answerRequests(() => answer);
    expect((await call()).data || undefined).toBeUndefined();
  }
  answerRequests(() => ({ data: PAGE }));
  await expect(call()).rejects.toThrow('Not the answer');
});

// A 202 is let through by its status, although this endpoint is not in the list above.
test('what takes effect only later may come without content', async () => {
  answerRequests(() => ({ status: 202, data: '' }));
  await expect(apiGet('/users/historical_txns_status/')).resolves.toMatchObject({ status: 202 });
});

describe('a request that nobody answers', () => {
  // Fake timers let half a minute pass at once; real ones are put back so that later tests do not
  // hang.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const watch = (call: Promise<unknown>) => {
    const outcome: { error?: ApiError } = {};
    // Attached at once, so a rejection that comes while the timers advance is not an unhandled
    // one. The outcome object is filled in later and can be read at any point.
    call.catch((error: ApiError) => {
      outcome.error = error;
    });
    return outcome;
  };

  test('ends after half a minute like a lost connection', async () => {
    answerRequests(() => new Promise(() => {}));
    const outcome = watch(apiGet('/users/'));
    // At 29 seconds the call is still open; the next step brings it to 31, past the limit of 30.
    await jest.advanceTimersByTimeAsync(29_000);
    expect(outcome.error).toBeUndefined();
    await jest.advanceTimersByTimeAsync(2_000);
    expect(outcome.error?.request).toBeDefined();
    expect(outcome.error?.response).toBeUndefined();
  });

  test('goes on as long as an upload moves', async () => {
    answerRequests(() => new Promise(() => {}));
    const { adapter } = httpClient.defaults;
    let move = () => {};
    // Wraps the adapter that answerRequests put in place, to get hold of the progress callback
    // that the client passes in its config. Calling move then acts like a piece of the upload
    // going out.
    httpClient.defaults.adapter = (config) => {
      move = () => config.onUploadProgress?.({ progress: 0.5 } as AxiosProgressEvent);
      return (adapter as AxiosAdapter)(config);
    };
    const onProgress = jest.fn();
    const outcome = watch(postExternalUrl('https://files.example/', {}, {}, onProgress));
    // Three steps of 25 seconds make 75 in all, far past the limit, yet no single pause reaches
    // 30. The call survives because progress starts the wait anew.
    for (let step = 0; step < 3; step += 1) {
      await jest.advanceTimersByTimeAsync(25_000);
      move();
    }
    expect(onProgress).toHaveBeenCalledTimes(3);
    expect(outcome.error).toBeUndefined();
    // With no further progress, 31 seconds of silence end the call.
    await jest.advanceTimersByTimeAsync(31_000);
    expect(outcome.error).toBeDefined();
  });
});

test('without a token an authorised call is refused before it is sent', async () => {
  const sent = answerRequests(() => ({ data: { id: 5 } }));
  removeAuthToken();
  // The error text is JSON with the path in it, and neither a request nor a metric comes of the
  // call.
  await expect(apiGet('/users/')).rejects.toThrow('{"message":"Token not found","url":"/users/"}');
  expect(sent).toEqual([]);
  expect(metrics()).toEqual([]);

  await getAppVersionData();
  // The token given as an argument is used although none is stored.
  await updateUserDetails({ first_name: 'Ada' }, 5, 'given-token');
  expect(sent.map(({ headers }) => headers.authorization)).toEqual([undefined, 'given-token']);
});

test('a missing token is reported only while one is expected', async () => {
  // Announces the report that the second half of the test brings about.
  expectReports('ApiAuthTokenFetchError');
  answerRequests(() => ({}));
  removeAuthToken();
  const reports = () =>
    recordedCalls('crashReporting').filter(({ operation }) => operation === 'captureException');
  await apiGet('/users/').catch(() => undefined);
  expect(reports()).toHaveLength(0);

  // The same call is made before and after this action; the change of user type alone makes the
  // missing token worth a report.
  store.dispatch({ type: SET_USER_TYPE_DUMMY });
  await apiGet('/users/').catch(() => undefined);
  expect(reports()).toEqual([
    expect.objectContaining({
      args: [
        expect.objectContaining({ message: 'invalid auth token found: false appstate: active' }),
        expect.objectContaining({ tags: { errorName: 'ApiAuthTokenFetchError' } }),
      ],
    }),
  ]);
});

// The caller gets all 150 characters of the answer, while the metric's error attribute is cut to
// 99.
test('a failure reaches the caller as it is and leaves its text in the metric', async () => {
  answerRequests(() => ({ status: 400, data: 'x'.repeat(150) }));
  await expect(
    postLogActionWidget({ year: 2025, widget_id: 'FindDeductions', info: 'clicked' }),
  ).rejects.toMatchObject({
    response: { status: 400, data: 'x'.repeat(150) },
  });
  const [{ responseCode, attributes }] = metrics();
  expect(responseCode).toBe(400);
  expect(attributes.error).toHaveLength(99);
});

test('a reply that arrives after a logout is rejected, unless the call needed no session', async () => {
  const release: (() => void)[] = [];
  // The answers are held back, with one release function for each request, so the logout can fall
  // between sending and answering.
  const sent = answerRequests(
    () => new Promise((resolve) => release.push(() => resolve({ data: { id: 5 } }))),
  );
  const outcomes = Promise.allSettled([apiGet('/users/'), getAppVersionData()]);
  // The calls reach the adapter after some asynchronous steps; logging out before both are sent
  // would test another case.
  while (sent.length < 2) await Promise.resolve();
  countLogout();
  for (const answer of release) answer();
  // The results keep the order of the calls: the user request is rejected, and the version data,
  // which needs no session, arrives.
  expect((await outcomes).map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
});

// A path must begin with one slash that is followed by neither a slash nor a backslash. The first,
// fourth and fifth fail on the first sign, the second and third on the next one.
test.each([
  'https://other.example/x',
  '//other.example/x',
  '/\\other.example',
  '@other.example',
  '',
])('a document under %p is never asked for', async (path) => {
  const sent = answerRequests(() => ({}));
  await expect(showDocument(path)).rejects.toThrow();
  expect(sent).toEqual([]);
});

test('a call to another host carries neither the token nor the standard headers', async () => {
  const sent = answerRequests(() => ({ status: 204 }));
  await postExternalUrl('https://files.example/upload', { a: 1 });
  // Names are put in lower case and sorted, so the check depends on neither spelling nor order,
  // and an additional header would fail it.
  expect(
    Object.keys(sent[0].headers)
      .map((name) => name.toLowerCase())
      .sort(),
  ).toEqual(['accept', 'content-type']);
});
