/*
 * Checks that the phone's `fetchIsConnected` answers null when NetInfo rejects, so that its
 * callers need not catch anything.
 */
import NetInfo from '@react-native-community/netinfo';
import { fetchIsConnected } from '.';

jest.mock('@react-native-community/netinfo', () => ({
  __esModule: true,
  default: { fetch: jest.fn(), addEventListener: jest.fn() },
}));

test('a failed query counts as unknown', async () => {
  jest.mocked(NetInfo.fetch).mockRejectedValueOnce(new Error('no service'));
  await expect(fetchIsConnected()).resolves.toBeNull();
});
