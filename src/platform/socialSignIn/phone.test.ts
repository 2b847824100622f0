/*
 * Tests the phone's sign-in through the same functions that the app calls, with the Google and
 * Apple packages replaced by mocks. Each mocked call is written to `mockCalls` and answered from
 * `mockAnswers`, so a test first sets the answers, then signs in, and at last may compare the
 * calls and their order.
 */
import { AppleSignInConfig, GoogleSignInConfig } from '@/constants/buildConfig';
import { prepareSignInWith, signInWith, signOutOf } from '.';

/**
 * The names must begin with `mock`: Jest lifts `jest.mock` above these declarations and refuses a
 * factory that uses other outer variables.
 */
const mockCalls: string[] = [];
const mockAnswers: Record<string, () => unknown> = {};
const mockCall = (name: string) => async (given?: unknown) => {
  mockCalls.push(given ? `${name} ${JSON.stringify(given)}` : name);
  // A name without an answer resolves to undefined. As the function is async, an answer made by
  // `fail` becomes a rejection, not a throw at the call.
  return mockAnswers[name]?.();
};

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: mockCall('configure'),
    // Plain and not made by `mockCall`, because `signOut` reads the result without awaiting it,
    // and a promise would count as true whatever it held.
    hasPreviousSignIn: () => true,
    hasPlayServices: mockCall('hasPlayServices'),
    revokeAccess: mockCall('revokeAccess'),
    signOut: mockCall('signOut'),
    signIn: mockCall('signIn'),
  },
}));
// The real enums stay, since the code turns their numbers into names; only the two calls are
// replaced.
jest.mock('expo-apple-authentication', () => ({
  ...jest.requireActual('expo-apple-authentication/build/AppleAuthentication.types'),
  signInAsync: mockCall('signInAsync'),
  getCredentialStateAsync: mockCall('getCredentialStateAsync'),
}));

const fail = (code: string) => () => {
  throw Object.assign(new Error(code), { code });
};

beforeEach(() => {
  // Emptied in place, because `mockCall` holds on to this very array.
  mockCalls.length = 0;
  for (const name of Object.keys(mockAnswers)) delete mockAnswers[name];
  jest.replaceProperty(GoogleSignInConfig, 'iosClientId', 'ios-client');
  jest.replaceProperty(AppleSignInConfig, 'teamId', 'TEAM000001');
});
// Also puts back the two configuration values that `replaceProperty` changed.
afterEach(() => jest.restoreAllMocks());

test('Google forgets the account of last time, even if that fails, and asks for one', async () => {
  const user = { email: 'ada@velmor.test', givenName: 'Ada', familyName: null };
  mockAnswers.revokeAccess = fail('NETWORK');
  mockAnswers.signIn = () => ({ type: 'success', data: { idToken: 'token', user } });
  await signOutOf('GMAIL');
  await expect(signInWith('GMAIL')).resolves.toEqual({
    provider: 'GMAIL',
    idToken: 'token',
    email: 'ada@velmor.test',
    firstName: 'Ada',
    lastName: null,
  });
  // `configure` stands first because the Google module is loaded by the first call that needs it,
  // here `signOutOf`. The failed `revokeAccess` does not keep `signOut` from following.
  expect(mockCalls).toEqual([
    'configure {"iosClientId":"ios-client"}',
    'revokeAccess',
    'signOut',
    'signIn',
  ]);
});

test('a closed choice of accounts is no failure, a missing service or token is', async () => {
  mockAnswers.signIn = () => ({ type: 'cancelled', data: null });
  await expect(signInWith('GMAIL')).resolves.toBeNull();

  const user = { email: 'ada@velmor.test', givenName: null, familyName: null };
  mockAnswers.signIn = () => ({ type: 'success', data: { idToken: null, user } });
  await expect(signInWith('GMAIL')).rejects.toThrow('no identity token');

  mockAnswers.hasPlayServices = fail('PLAY_SERVICES_NOT_AVAILABLE');
  await expect(prepareSignInWith('GMAIL')).rejects.toMatchObject({
    code: 'PLAY_SERVICES_NOT_AVAILABLE',
  });
});

test('Apple gives the code for the backend, and says whether the person still allows it', async () => {
  mockAnswers.signInAsync = () => ({
    user: 'user-1',
    authorizationCode: 'code',
    identityToken: 'never sent',
    // Apple tells both only at the first sign-in.
    email: null,
    fullName: null,
  });
  const identity = await signInWith('APPLE');
  expect(identity).toMatchObject({ idToken: 'code', email: null, firstName: null, lastName: null });
  mockAnswers.getCredentialStateAsync = () => 1;
  await expect(identity?.credentialState?.()).resolves.toBe('AUTHORIZED');
  // The same identity now tells another state: it asks Apple at each call and remembers nothing.
  mockAnswers.getCredentialStateAsync = () => 0;
  await expect(identity?.credentialState?.()).resolves.toBe('REVOKED');
  expect(mockCalls[0]).toBe('signInAsync {"requestedScopes":[1,0]}');
  expect(mockCalls[1]).toBe('getCredentialStateAsync "user-1"');

  mockAnswers.signInAsync = fail('ERR_REQUEST_CANCELED');
  await expect(signInWith('APPLE')).resolves.toBeNull();
  mockAnswers.signInAsync = fail('ERR_REQUEST_FAILED');
  await expect(signInWith('APPLE')).rejects.toMatchObject({ code: 'ERR_REQUEST_FAILED' });
});
