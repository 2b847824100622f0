/*
 * Runs the Google and Apple sign-ins against the local backend, with the provider's sheet replaced
 * by an adapter that answers at once. A helper plays the screen, and the tests then check the
 * events it was sent, its overlay and whether its buttons were enabled again. The store is shared
 * by the tests, so it is reset before each of them.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { type SocialIdentity, setSocialSignInAdapter } from '@/platform/socialSignIn';
import { logoutUserAndSetInitialValues } from '@/services/actions/session';
import type { SentRequest } from '@/services/api/testing';
import { getAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { hostScreen, talkToBackend } from '../testing';
import { signInWithApple } from './signInWithApple';
import { signInWithGoogle } from './signInWithGoogle';

/**
 * The e-mail is null as the sheet gives it, so the address expected further down has to come from
 * the backend.
 */
const identity = (provider: 'GMAIL' | 'APPLE', more: Partial<SocialIdentity> = {}) => ({
  provider,
  idToken: `local-${provider.toLowerCase()}-identity`,
  email: null,
  firstName: 'Ada',
  lastName: 'Rivers',
  ...more,
});
/**
 * Null stands for a sheet closed without a choice. It gets through because a default value
 * replaces only undefined.
 */
const choose = (provider: 'GMAIL' | 'APPLE', chosen: SocialIdentity | null = identity(provider)) =>
  setSocialSignInAdapter(provider, async () => chosen);

// Jest waits for the returned promise, so the store is restored before the first reset.
beforeAll(() => persistor.restored);
// Both sheets answer with an identity unless a test calls `choose` again, which has to happen
// before its sign-in.
beforeEach(() => {
  store.dispatch(logoutUserAndSetInitialValues());
  choose('GMAIL');
  choose('APPLE');
});

const signIns = { Google: signInWithGoogle, Apple: signInWithApple };
type Name = keyof typeof signIns;

/**
 * Runs one whole sign-in. `onLoginScreen` switches three options together: whether an account may
 * be made, the screen's name and the origin of the sign-in.
 */
const signIn = async (name: Name, onLoginScreen = true) => {
  const host = hostScreen();
  const enableButtons = jest.fn();
  await signIns[name]({
    send: host.send,
    setOverlay: host.setOverlay,
    enableButtons,
    dontCreateNewUser: onLoginScreen,
    currentScreenName: onLoginScreen ? 'LandingLogin' : 'Welcome',
    userAuthenticatedFrom: onLoginScreen ? 'LANDING_LOGIN' : 'PRE_SIGNUP',
  });
  // The spread copies `overlay` as it is once the sign-in has settled. Later changes replace it on
  // `host` and do not show in this result.
  return { ...host, enableButtons };
};
const signInRequests = (requests: SentRequest[]) =>
  requests.filter(({ method, url }) => method === 'POST' && url.endsWith('/users/'));

test.each<Name>(['Google', 'Apple'])(
  '%s makes an account on the sign-up screens and finds it again on the login screen',
  async (name) => {
    // One backend serves all three sign-ins, so the account made by the second is there for the
    // third.
    talkToBackend({ scenario: 'new-user' });
    const unknown = await signIn(name);
    const email = `ada.${name.toLowerCase()}@velmor.test`;
    expect(unknown.sent).toEqual([['NO_ACCOUNT_FOUND', { email, screen: 'LandingLogin' }]]);
    expect(unknown.overlay.isVisible).toBe(false);
    expect(unknown.enableButtons).toHaveBeenCalledTimes(1);

    const created = await signIn(name, false);
    expect(created.sent).toEqual([['LOGIN_SUCCESS', expect.anything()]]);
    expect(store.getState().profile).toMatchObject({ email, userType: 'real' });

    const again = await signIn(name);
    // A returning Google user passes through the welcome screen, while an Apple user is sent the
    // action itself. The fields name that action in both cases.
    const event = name === 'Google' ? 'GO_TO_WELCOME_BACK' : 'JUMP_TO_ENTERNAME';
    const fields = expect.objectContaining({ actionToPerform: 'JUMP_TO_ENTERNAME' });
    expect(again.sent).toEqual([[event, fields]]);
    expect(again.overlay.isVisible).toBe(false);
  },
);

test.each<Name>(['Google', 'Apple'])(
  '%s ends in an error, not at the start, when the reached levels do not come',
  async (name) => {
    talkToBackend({ scenario: 'new-user' }, { 'get_levels/': 500 });
    // Makes the account first. Without it, the login screen would end in NO_ACCOUNT_FOUND and
    // never get as far as the levels.
    await signIn(name, false);
    const { sent, overlay, enableButtons } = await signIn(name);
    expect(sent).toEqual([]);
    expect(overlay).toMatchObject({ isVisible: true, overlayType: 'error' });
    // The buttons stay disabled under the error and come back only with the press on the overlay's
    // button.
    expect(enableButtons).not.toHaveBeenCalled();
    overlay.onButtonPress?.();
    expect(enableButtons).toHaveBeenCalledTimes(1);
  },
);

test.each<[Name, 'GMAIL' | 'APPLE']>([
  ['Google', 'GMAIL'],
  ['Apple', 'APPLE'],
])('whoever closes the sheet of %s is back on the screen', async (name, provider) => {
  const requests = talkToBackend({ scenario: 'new-user' });
  choose(provider, null);
  const { sent, overlay, enableButtons } = await signIn(name);
  expect(sent).toEqual([]);
  expect(overlay.isVisible).toBe(false);
  expect(enableButtons).toHaveBeenCalledTimes(1);
  expect(requests).toEqual([]);
});

test('someone who hides the address from Apple goes on by e-mail, and can come back', async () => {
  expectReports('AppleLoginEmptyEmailCase');
  talkToBackend({ scenario: 'new-user' });
  choose('APPLE', identity('APPLE', { idToken: 'local-apple-hidden' }));
  const { sent, overlay, enableButtons } = await signIn('Apple');
  const names = { firstName: 'Ada', lastName: 'Rivers' };
  expect(sent).toEqual([
    ['LOGIN_VIA_EMAIL', { isAppleLoginProcess: true, ...names, screen: 'LandingLogin' }],
  ]);
  expect(overlay.isVisible).toBe(false);
  expect(enableButtons).toHaveBeenCalledTimes(1);
  // No token may be left behind, as this person is not signed in yet.
  expect(await getAuthToken()).toBeNull();
});

test('an identity that Apple no longer vouches for is not sent to the backend', async () => {
  const requests = talkToBackend({ scenario: 'new-user' });
  choose('APPLE', identity('APPLE', { credentialState: async () => 'REVOKED' }));
  const { sent, overlay } = await signIn('Apple', false);
  // Rules out only the POST that signs in; other requests may have been made.
  expect(signInRequests(requests)).toEqual([]);
  expect(sent).toEqual([]);
  expect(overlay).toMatchObject({ isVisible: true, overlayType: 'error' });
});
