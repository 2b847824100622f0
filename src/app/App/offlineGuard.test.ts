import { fetchIsConnected } from '@/platform/network';
import { getAppVersionData } from '@/services/api/device';
import { answerRequests } from '@/services/api/testing';
import { store } from '@/store';
import { guardAgainstOffline } from './offlineGuard';

jest.mock('@/platform/network', () => ({ fetchIsConnected: jest.fn() }));

const connection = jest.mocked(fetchIsConnected);
const isAvailable = () => store.getState().internetStatus.isAvailable;
const bar = { show: jest.fn(), close: jest.fn() };

test('nothing leaves an offline device, and any reply ends that state', async () => {
  const stop = guardAgainstOffline(bar);
  let status = 200;
  const sent = answerRequests(() => ({ status }));

  connection.mockResolvedValue(false);
  await expect(getAppVersionData()).rejects.toMatchObject({ message: 'No internet connection' });
  expect(sent).toHaveLength(0);
  expect(isAvailable()).toBe(false);
  expect(bar.show).toHaveBeenCalledTimes(1);
  expect(bar.close).not.toHaveBeenCalled();

  connection.mockResolvedValue(true);
  status = 404;
  await expect(getAppVersionData()).rejects.toMatchObject({ response: { status: 404 } });
  expect(isAvailable()).toBe(true);
  expect(bar.close).toHaveBeenCalledTimes(1);

  connection.mockRejectedValue(new Error('The state of the network cannot be read'));
  status = 200;
  await getAppVersionData();
  expect(isAvailable()).toBe(true);

  stop();
  connection.mockResolvedValue(false);
  await getAppVersionData();
  expect(isAvailable()).toBe(true);
});
