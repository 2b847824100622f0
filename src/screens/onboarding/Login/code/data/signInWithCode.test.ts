/*
 * Runs signInWithCode with the real store and a simulated backend, then looks at what it leaves
 * behind: the events sent to the levels machine, the final overlay, the stored token and the
 * requests made. A test chooses the backend's scenario and, where needed, maps part of a request's
 * address to the status with which it fails. The helper signIn supplies an ordinary login that
 * each test alters.
 */
import { Platform } from 'react-native';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { credentialStore } from '@/platform/credentialStore';
import { logoutUserAndSetInitialValues } from '@/services/actions/session';
import { getAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { SET_DEEPLINK_INFO } from '@/store/actionTypes';
import { KNOWN_USER } from '../../../../../../backend/scenarios';
import { hostScreen, talkToBackend } from '../../testing';
import { type CodeSignIn, signInWithCode } from './signInWithCode';

const { dispatch, getState } = store;

// Restoring the persisted state later could overwrite what a test has already dispatched.
beforeAll(() => persistor.restored);
// The store is one instance for all tests, so a profile or answers left by one would reach the
// next.
beforeEach(() => {
  dispatch(logoutUserAndSetInitialValues());
});
// Puts back Platform.OS and the credential store's set, which the test without a stored token
// replaces.
afterEach(() => jest.restoreAllMocks());

const saveAnswer = (questionId: number, answer: unknown) =>
  dispatch({ type: 'SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID', payload: { questionId, answer } });

/**
 * The defaults are a known user with the code that the backend accepts. The host's fields are
 * spread after the sign-in has settled, so overlay is its final state.
 */
const signIn = async (options: Partial<CodeSignIn> = {}) => {
  const host = hostScreen();
  const onIncorrectOtp = jest.fn();
  await signInWithCode({
    setOverlay: host.setOverlay,
    send: host.send,
    currentScreenName: 'LandingLogin',
    numberOrEmail: KNOWN_USER,
    otp: '123456',
    onIncorrectOtp,
    userAuthenticatedFrom: 'LANDING_LOGIN',
    ...options,
  });
  return { ...host, onIncorrectOtp };
};
/**
 * Both parts are needed: createNewUser asks the backend for an account, and PRE_SIGNUP makes
 * postLogin send the answers.
 */
const asNewUser = {
  numberOrEmail: 'new@velmor.test',
  createNewUser: true,
  userAuthenticatedFrom: 'PRE_SIGNUP',
} as const;

test('a new user gets a session, and the answers given before are in the tax profile', async () => {
  const requests = talkToBackend({ scenario: 'new-user' });
  saveAnswer(21, 'Yes');
  saveAnswer(23, 'No');
  const { sent, overlay } = await signIn(asNewUser);

  expect(overlay.isVisible).toBe(false);
  const names = { firstName: null, lastName: null };
  expect(sent).toEqual([['LOGIN_SUCCESS', { userId: expect.any(Number), ...names }]]);
  expect(await getAuthToken()).toBeTruthy();
  expect(getState().profile).toMatchObject({ email: 'new@velmor.test', userType: 'real' });
  expect(getState().persistedUserData).toMatchObject({
    loginMethod: 'email',
    userAuthenticatedFrom: 'PRE_SIGNUP',
    userDidReLogin: false,
  });
  const posted = requests.find(({ url }) => url.includes('question_bulk'))?.data.questions_data;
  // The order is that of the bucket's question list and not that of saving, where 21 came first.
  expect(posted).toEqual([
    { question_id: 23, answer: 'No' },
    { question_id: 21, answer: ['Self employed'] },
  ]);
});

// The two scenarios differ in the levels reached, and these decide the event that welcomeBack
// passes on.
test.each([
  ['onboarding', 'JUMP_TO_CONNECTSTATEMENTSINTRO'],
  ['returning', 'JUMP_TO_TABBARSCREENS'],
] as const)('a user known in the scenario %s goes on with %s', async (scenario, jumpEvent) => {
  const requests = talkToBackend({ scenario });
  const { sent, overlay } = await signIn();
  expect(sent).toEqual([
    ['GO_TO_WELCOME_BACK', { actionToPerform: jumpEvent, firstName: 'Dana', lastName: 'Moreno' }],
  ]);
  expect(overlay.isVisible).toBe(false);
  expect(getState().persistedUserData.userDidReLogin).toBe(true);
  // This login starts from LANDING_LOGIN, so the answers before a sign-up are not posted.
  expect(requests.some(({ url }) => url.includes('question_bulk'))).toBe(false);
});

test('a sign-in that was called off leaves no session and says nothing', async () => {
  talkToBackend({ scenario: 'returning' });
  // The right code brings a reply that has to be dropped, the wrong one an error that has to stay
  // silent. The request goes out both times, because isWanted is asked only once it has ended.
  for (const otp of ['123456', '000000']) {
    const { sent, overlay, onIncorrectOtp } = await signIn({ otp, isWanted: () => false });
    expect(sent).toEqual([]);
    expect(onIncorrectOtp).not.toHaveBeenCalled();
    expect(overlay.isVisible).toBe(false);
    expect(await getAuthToken()).toBeNull();
  }
});

test('a wrong code is said once and leaves no session', async () => {
  talkToBackend({ scenario: 'returning' });
  const { sent, overlay, onIncorrectOtp } = await signIn({ otp: '000000' });
  expect(onIncorrectOtp).toHaveBeenCalledTimes(1);
  // A refused code must not reach the general failure path as well, which would cover the input
  // with an error.
  expect(overlay.isVisible).toBe(false);
  expect(sent).toEqual([]);
  expect(await getAuthToken()).toBeNull();
});

test('an unknown address leads to the account-not-exist screen, which knows the way back', async () => {
  talkToBackend({ scenario: 'new-user' });
  const { sent, overlay } = await signIn();
  // The email is taken from the backend's refusal and not from what was typed, while screen is the
  // attempt's currentScreenName.
  expect(sent).toEqual([['NO_ACCOUNT_FOUND', { email: '', screen: 'LandingLogin' }]]);
  expect(overlay.isVisible).toBe(false);
});

// The row with 503 fails in the code request itself; the others fail in postLogin, after the code
// was accepted.
test.each([
  ['the reached levels do not come', { 'get_levels/': 500 }, {}],
  ['the backend is down', { 'verify_otp/': 503 }, {}],
  // These are no words about the code or the account.
  ['the answers are refused', { 'question_bulk/': 400 }, asNewUser],
  ['the answers find no profile', { 'question_bulk/': 404 }, asNewUser],
])('when %s, an error shows instead of a next screen', async (_case, failing, options) => {
  // Comparing by identity works because the rows hold the very object asNewUser.
  talkToBackend({ scenario: options === asNewUser ? 'new-user' : 'returning' }, failing);
  saveAnswer(23, 'Yes');
  const { sent, overlay, onIncorrectOtp } = await signIn(options);
  expect(sent).toEqual([]);
  expect(onIncorrectOtp).not.toHaveBeenCalled();
  expect(overlay).toMatchObject({ isVisible: true, overlayType: 'error', buttonTitle: 'Go Back' });
});

test('answers that the sign-up could not save are saved at the next sign-in, once', async () => {
  // The object is kept in a variable because the test changes it later: with the entry deleted,
  // the same backend accepts the answers.
  const failing: Record<string, number> = { 'question_bulk/': 500 };
  const requests = talkToBackend({ scenario: 'new-user' }, failing);
  saveAnswer(TAX_PROFILE_QUESTIONS.WFH, 'Yes');
  // Fails at the post, after the answers have been kept for this user.
  await signIn(asNewUser);
  // The app starts again; the profile that it loads knows no answers.
  saveAnswer(TAX_PROFILE_QUESTIONS.WFH, '');
  delete failing['question_bulk/'];
  // Emptying the list while reading it makes each call give only the requests since the last one.
  // The bare call below discards those of the failed sign-up.
  const posted = () =>
    requests.splice(0).flatMap(({ url, data }) => (url.includes('question_bulk') ? data : []));
  posted();

  // Without createNewUser and PRE_SIGNUP this is a plain login, so the answer can only come from
  // the kept copy.
  const again = { numberOrEmail: asNewUser.numberOrEmail };
  await signIn(again);
  expect(posted()).toEqual([
    expect.objectContaining({
      questions_data: [{ question_id: TAX_PROFILE_QUESTIONS.WFH, answer: 'Yes' }],
    }),
  ]);
  await signIn(again);
  // The accepted post has made the login before forget the copy.
  expect(posted()).toEqual([]);
});

test.each([
  ['ios', undefined],
  ['web', 'Your browser blocks storage'],
] as const)('without a stored token the sign-in has failed (%s)', async (system, title) => {
  talkToBackend({ scenario: 'returning' });
  jest.replaceProperty(Platform, 'OS', system);
  // The write reports success but keeps nothing, which storeToken notices when it reads the token
  // back. Both systems show an error, but only the web explains it with a title.
  jest.spyOn(credentialStore, 'set').mockResolvedValue(undefined);
  const { sent, overlay } = await signIn();
  expect(sent).toEqual([]);
  expect(overlay).toMatchObject({ isVisible: true, overlayType: 'error' });
  expect(overlay.title).toBe(title);
});

test('the request tells who invited the person', async () => {
  const requests = talkToBackend({ scenario: 'returning' });
  dispatch({ type: SET_DEEPLINK_INFO, payload: { mediaSource: 'R', campaign: '77' } });
  await signIn();
  const { data } = requests.find(({ url }) => url.endsWith('verify_otp/'))!;
  // The media source R and the campaign 77 are joined to R:77 for the channel, and the campaign
  // alone names the referrer.
  expect(data).toMatchObject({
    channel_id: 'R:77',
    source: 'APP_USER_REFERRAL',
    referrer_id: '77',
  });
  // For a login the field is left out, not sent as false.
  expect(data).not.toHaveProperty('new_user');
});
