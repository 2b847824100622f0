/*
 * Checks that the offline guard cancels requests while there is no network, shows the message and
 * notices when the connection is back. Requests run through the real HTTP client and store, while
 * the state of the network, its listener and the message bar are mocks. Each test installs a guard
 * and stops it at the end, as its interceptors would otherwise act on the next test's requests
 * too.
 */
import { fetchIsConnected, subscribe } from '@/platform/network';
import { getAppVersionData } from '@/services/api/device';
import { lostConnection } from '@/services/api/lostConnection';
import { answerRequests } from '@/services/api/testing';
import { store } from '@/store';
import { guardAgainstOffline } from './offlineGuard';

jest.mock('@/platform/network', () => ({ fetchIsConnected: jest.fn(), subscribe: jest.fn() }));

const connection = jest.mocked(fetchIsConnected);
const isAvailable = () => store.getState().internetStatus.isAvailable;
const bar = { show: jest.fn(), close: jest.fn() };
const stopListening = jest.fn();

beforeEach(() => {
  // This forgets calls but keeps set results, so each test sets the connection itself before its
  // first request.
  jest.clearAllMocks();
  jest.mocked(subscribe).mockReturnValue(stopListening);
});

test('nothing leaves an offline device, and any reply ends that state', async () => {
  const stop = guardAgainstOffline(bar);
  let status = 200;
  const sent = answerRequests(() => ({ status, data: {} }));

  connection.mockResolvedValue(false);
  await expect(getAppVersionData()).rejects.toMatchObject({ message: 'No internet connection' });
  expect(sent).toHaveLength(0);
  expect(isAvailable()).toBe(false);
  expect(bar.show).toHaveBeenCalledTimes(1);
  expect(bar.close).not.toHaveBeenCalled();

  connection.mockResolvedValue(true);
  // An error status is a reply too, and it proves that the network is there.
  status = 404;
  await expect(getAppVersionData()).rejects.toMatchObject({ response: { status: 404 } });
  expect(isAvailable()).toBe(true);
  expect(bar.close).toHaveBeenCalledTimes(1);

  // A state that cannot be read counts as online: the request goes out and gets its 200.
  connection.mockRejectedValue(new Error('The state of the network cannot be read'));
  status = 200;
  await getAppVersionData();
  expect(isAvailable()).toBe(true);

  stop();
  // With the guard stopped, even a known lack of network neither cancels the request nor changes
  // the store.
  connection.mockResolvedValue(false);
  await getAppVersionData();
  expect(isAvailable()).toBe(true);
});

test('the message goes as soon as the device is online again, without a reply', async () => {
  const stop = guardAgainstOffline(bar);
  // The guard's own listener, taken from its subscription, lets the test play the network.
  const [tell] = jest.mocked(subscribe).mock.calls[0];
  connection.mockResolvedValue(false);
  await expect(getAppVersionData()).rejects.toBeTruthy();
  // News of a lost network changes nothing here; the guard acts on true alone.
  tell(false);
  expect(bar.close).not.toHaveBeenCalled();
  tell(true);
  expect(bar.close).toHaveBeenCalledTimes(1);
  expect(isAvailable()).toBe(true);
  stop();
  expect(stopListening).toHaveBeenCalledTimes(1);
});

test.each([
  { device: 'is still connected', isConnected: true },
  { device: 'lost its connection', isConnected: false },
])('a request that breaks off tells whether the device $device', async ({ isConnected }) => {
  const stop = guardAgainstOffline(bar);
  connection.mockResolvedValue(true);
  answerRequests(() => {
    // The request has passed the check before sending, so the new state is first seen when the
    // error is handled.
    connection.mockResolvedValue(isConnected);
    throw lostConnection('The connection broke off');
  });
  await expect(getAppVersionData()).rejects.toMatchObject({ message: 'The connection broke off' });
  expect(isAvailable()).toBe(isConnected);
  expect(bar.show).toHaveBeenCalledTimes(isConnected ? 0 : 1);
  stop();
});

test('an answer that comes after the connection went does not bring it back', async () => {
  const stop = guardAgainstOffline(bar);
  connection.mockResolvedValue(true);
  let arrive = () => {};
  answerRequests(() => new Promise((resolve) => (arrive = () => resolve({ data: {} }))));
  const late = getAppVersionData();
  // The first request must get past its own check while the network is there. Without this turn it
  // would be cancelled like the second, and arrive would still be the empty function.
  await new Promise(setImmediate);
  connection.mockResolvedValue(false);
  await expect(getAppVersionData()).rejects.toMatchObject({ message: 'No internet connection' });
  arrive();
  await late;
  expect(isAvailable()).toBe(false);
  stop();
});
