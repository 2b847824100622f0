/*
 * Puts a damaged saved state into the store and renders the App inside its guard, which has to
 * drop that state and draw again without signing the person out. The navigation's replacement
 * reads the store while it draws, so a bad account fails in the middle of rendering. With
 * mockIsBroken it fails whatever the store holds, which leads to the error screen and its button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text as mockText } from 'react-native';
import { Provider } from 'react-redux';
import { allowReports } from '@/platform/crashReporting/testing';
import { hideSplash } from '@/platform/splash';
import { answerRequests } from '@/services/api/testing';
import { getAuthToken, setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { RESTORED } from '@/store/snapshot';
import { getState as mockGetState } from '@/store/storeRef';
import { App } from '.';
import { SavedStateGuard } from './SavedStateGuard';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/network', () => ({
  fetchIsConnected: async () => true,
  subscribe: () => () => {},
}));
jest.mock('@/platform/splash', () => ({ hideSplash: jest.fn() }));
let mockIsBroken = false;
jest.mock('./Navigation', () => ({
  Navigation: () => {
    const Text = mockText;
    const { profile, plaidAccountInfo } = mockGetState();
    const [account] = plaidAccountInfo.plaidAccounts;
    // An account without plaid_institution throws here, while an empty list gives 'none'.
    const bank = account ? account.plaid_institution.name : 'none';
    if (mockIsBroken) throw new Error('broken whatever was saved');
    return <Text>{`Signed in as ${profile.email}, bank ${bank}`}</Text>;
  },
}));

/**
 * The logout comes first, so that it clears the last test's state and not the token and profile
 * set after it. Fields in saved are laid over a sound profile, so only they are damaged.
 */
const start = async (saved: object) => {
  store.dispatch({ type: 'USER_LOGOUT' });
  await setAuthToken('token-of-the-user');
  const profile = { id: '7', email: 'ada@home.test', userType: 'real' };
  store.dispatch({ type: RESTORED, saved: { profile, ...saved } });
  render(
    <Provider store={store}>
      <SavedStateGuard>
        <App />
      </SavedStateGuard>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(3000));
};

beforeEach(async () => {
  await persistor.restored;
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_BUCKETS = 'default';
  mockIsBroken = false;
  // React writes every caught failure to the console.
  jest.mocked(console.error).mockImplementation(() => {});
  answerRequests(() => ({ status: 500 }));
});
afterEach(() => jest.useRealTimers());

// The first case is an object with a length but no list methods; the second is an account without
// its institution, which fails on reading the name. After the drop the second attempt finds no
// accounts, hence 'bank none', while the email and token remain.
test.each([
  ['fails before anything is drawn', { levelsReached: { levelsReached: { length: 1 } } }],
  ['fails with the first screen', { plaidAccountInfo: { plaidAccounts: [{ id: 1 }] } }],
])('a saved state that %s is dropped, and the person stays signed in', async (_, saved) => {
  allowReports();
  await start(saved);
  expect(screen.getByText('Signed in as ada@home.test, bank none')).toBeTruthy();
  expect(await getAuthToken()).toBe('token-of-the-user');
  expect(hideSplash).toHaveBeenCalled();
});

// The gap has to be gone before the first account is read: left in place, null would come first
// and the bank would be 'none' instead of Elm.
test('a gap in a saved list does not count', async () => {
  allowReports();
  await start({
    plaidAccountInfo: { plaidAccounts: [null, { id: 1, plaid_institution: { name: 'Elm' } }] },
  });
  expect(screen.getByText('Signed in as ada@home.test, bank Elm')).toBeTruthy();
});

test('an app that fails all the same says so', async () => {
  allowReports();
  // Both attempts fail: the first makes the guard drop the saved state, the second brings up the
  // error screen.
  mockIsBroken = true;
  await start({});
  expect(screen.getByText('An Error Occurred')).toBeTruthy();
  // Mended before the press, because the button draws the app again.
  mockIsBroken = false;
  fireEvent.press(screen.getByRole('button'));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByText(/Signed in as/)).toBeTruthy();
});
