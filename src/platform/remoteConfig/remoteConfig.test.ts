/*
 * Checks what reaches the Firebase module when the native part is there. The tests share one
 * config, since the module under test makes it once and keeps it.
 */
import { activateRemoteConfig, fetchRemoteConfig, getRemoteValue, setRemoteDefaults } from '.';

const mockConfig: Record<string, unknown> = {};
const mockFetch = jest.fn();

jest.mock('../nativePart', () => ({ hasNativePart: () => true }));
jest.mock('@react-native-firebase/remote-config', () => ({
  getRemoteConfig: () => mockConfig,
  // Records a copy, because the service sets its fields on this one object and a later change
  // would show in the recorded call too.
  fetchConfig: async (config: object) => mockFetch({ ...config }),
  activate: async () => true,
  getValue: (_config: object, key: string) => ({
    asString: () => (key === 'askAI' ? '1' : ''),
    getSource: () => (key === 'askAI' ? 'remote' : 'static'),
  }),
}));

test('the service gets the defaults and how old its values may be before it is asked', async () => {
  await setRemoteDefaults({ askAI: 0 });
  // 43,200 seconds must arrive as 43,200,000 milliseconds.
  await fetchRemoteConfig(43_200);
  expect(mockFetch).toHaveBeenCalledWith({
    defaultConfig: { askAI: 0 },
    settings: { minimumFetchIntervalMillis: 43_200_000, fetchTimeoutMillis: 60_000 },
  });
  await expect(activateRemoteConfig()).resolves.toBe(true);
  expect(getRemoteValue('askAI')).toEqual({ value: '1', source: 'remote' });
  expect(getRemoteValue('unknown')).toEqual({ value: '', source: 'static' });
});

test('a failed fetch reaches the one who decides without it', async () => {
  mockFetch.mockRejectedValue(new Error('throttled'));
  // Zero seconds accepts no stored value, and the rejection must come through unchanged.
  await expect(fetchRemoteConfig(0)).rejects.toThrow('throttled');
});
