import { act } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import type { AppRoutes } from '@/kit/navigation/types';
import { recordedCalls } from '@/platform/recorder';

type Options = Parameters<typeof openScreen<'LinkLater'>>[2];

/** For tests: the mode as its user finds it; the clock stands still but for `wait`. */
export const openMode = async (params?: AppRoutes['LinkLater'], options?: Options) => {
  const app = await openScreen('LinkLater', params, { scenario: 'link-later', ...options });
  return {
    ...app,
    wait: async (milliseconds: number) => {
      await act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
      await app.settled();
    },
  };
};

/** What the analytics were told under this description, with the fields of each event. */
export const eventsOf = (short_desc: string) =>
  recordedCalls('firebaseAnalytics')
    .map(({ args }) => args[1] as Record<string, unknown>)
    .filter((fields) => fields?.short_desc === short_desc);
