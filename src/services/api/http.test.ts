import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { removeAuthToken, setAuthToken } from '@/services/storage/authToken';
import { store } from '@/store';
import { SET_USER_TYPE_DUMMY } from '@/store/actionTypes';
import { showDocument } from './documents';
import { apiDelete, apiGet, apiPost, postExternalUrl } from './http';
import { countLogout } from './logoutCount';
import { getActionWidget, postLogActionWidget } from './recommendations';
import { answerRequests } from './testing';
import { updateUserDetails } from './users';

const TOKEN = 'token-of-the-user';
const metrics = () => recordedCalls('httpMetrics').map(({ args }) => args[0] as any);

beforeEach(async () => {
  await setAuthToken(TOKEN);
  forgetRecordedCalls();
});

test('an API call carries the standard headers and the token as it was stored', async () => {
  const sent = answerRequests(() => ({ data: { id: 1 }, headers: { 'content-length': '8' } }));
  const { status, data } = await apiPost('/device/', { device_id: 'a' }, false, { source: 'X' });

  expect({ status, data }).toEqual({ status: 200, data: { id: 1 } });
  expect(sent[0]).toMatchObject({
    method: 'POST',
    url: 'http://localhost:4180/api/device/',
    data: { device_id: 'a' },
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
  expect(metrics()).toEqual([
    expect.objectContaining({ url: '/device/', responseCode: 200, payloadSize: 8 }),
  ]);
});

test('lists repeat their name, nulls are left out, and a DELETE can have a body', async () => {
  const sent = answerRequests(() => ({}));
  await apiGet('/a/', { years: [2024, null, 2025], year: null, more: false, name: 'R&D' });
  await getActionWidget([2024, 2025]);
  await apiDelete('/b/', { id: 7 });
  expect(sent.map(({ url }) => url.split('/api')[1])).toEqual([
    '/a/?years=2024&years=2025&more=false&name=R%26D',
    '/action_center/action_widgets/?years=2024&years=2025',
    '/b/',
  ]);
  expect(sent[2].data).toEqual({ id: 7 });
});

test('without a token an authorised call is refused before it is sent', async () => {
  const sent = answerRequests(() => ({}));
  removeAuthToken();
  await expect(apiGet('/users/')).rejects.toThrow('{"message":"Token not found","url":"/users/"}');
  expect(sent).toEqual([]);
  expect(metrics()).toEqual([]);

  await apiGet('/app_version/', {}, true);
  await updateUserDetails({ first_name: 'Ada' }, 5, 'given-token');
  expect(sent.map(({ headers }) => headers.authorization)).toEqual([undefined, 'given-token']);
});

test('a missing token is reported only while one is expected', async () => {
  answerRequests(() => ({}));
  removeAuthToken();
  const reports = () =>
    recordedCalls('crashReporting').filter(({ operation }) => operation === 'captureException');
  await apiGet('/users/').catch(() => undefined);
  expect(reports()).toHaveLength(0);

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

test('a failure reaches the caller as it is and leaves its text in the metric', async () => {
  answerRequests(() => ({ status: 400, data: 'x'.repeat(150) }));
  await expect(postLogActionWidget({ year: 2025 })).rejects.toMatchObject({
    response: { status: 400, data: 'x'.repeat(150) },
  });
  const [{ responseCode, attributes }] = metrics();
  expect(responseCode).toBe(400);
  expect(attributes.error).toHaveLength(99);
});

test('a reply that arrives after a logout is rejected, unless the call needed no session', async () => {
  const release: (() => void)[] = [];
  const sent = answerRequests(
    () => new Promise((resolve) => release.push(() => resolve({ data: 'private' }))),
  );
  const outcomes = Promise.allSettled([apiGet('/users/'), apiGet('/app_version/', {}, true)]);
  while (sent.length < 2) await Promise.resolve();
  countLogout();
  for (const answer of release) answer();
  expect((await outcomes).map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
});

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
  expect(
    Object.keys(sent[0].headers)
      .map((name) => name.toLowerCase())
      .sort(),
  ).toEqual(['accept', 'content-type']);
});
