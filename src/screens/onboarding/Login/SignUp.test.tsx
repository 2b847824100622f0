/*
 * Tests the way through sign-up and login, from the landing to the welcome-back clip, with the
 * real store and a simulated backend. `renderScreen` returns the mocked `send`, and comparing its
 * whole call list checks the order of the flow events and that no others were sent.
 * `talkToBackend` takes a scenario and a map of failing paths, and returns the requests made. The
 * clock is faked, so time passes only when a helper or a wait moves it. Tests that need a
 * signed-in user call `signUp` after `talkToBackend`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LOGIN_METHOD, USER_AUTHENTICATION_FLOWS } from '@/constants/buckets';
import { expectReports } from '@/platform/crashReporting/testing';
import { exitApp } from '@/platform/hardwareBack';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import type { VideoPlayerProps } from '@/platform/video';
import { logoutUserAndSetInitialValues } from '@/services/actions/session';
import { persistor, store } from '@/store';
import { setPreSignupBucketId } from '@/store/buckets';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';
import { KNOWN_USER } from '../../../../backend/scenarios';
import { signInWithCode } from './code/data/signInWithCode';
import { EnterNameSwitch } from './names/EnterNameSwitch';
import { SecondaryEmail } from './names/SecondaryEmail';
import { EnterEmailRevamp } from './signUp/EnterEmail';
import { LandingSignup } from './signUp/LandingSignup';
import { LoginOtp } from './signUp/LoginOtp';
import { hostScreen, renderScreen, talkToBackend } from './testing';
import { WelcomeBack } from './welcomeBack/WelcomeBack';

// Back handlers register with the real handler list, so that `pressBack` can run them without a
// device. `exitApp` is a bare mock whose calls can be counted.
jest.mock('@/platform/hardwareBack', () => ({
  onHardwareBack: jest.requireActual('@/platform/hardwareBack/handlers').addHandler,
  onHardwareBackInModal: () => () => {},
  exitApp: jest.fn(),
}));
/**
 * The props of the player rendered last, through which the tests play the part of the video.
 */
let player: VideoPlayerProps;
jest.mock('@/platform/video', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    // Each render replaces them, so the tests call the current callbacks and not those of an
    // earlier render.
    player = props;
    return null;
  },
}));

// Returned so that Jest waits for the restored state before a test changes the store.
beforeAll(() => persistor.restored);
// All tests share one store, so each begins logged out and in sign-up flow 6. A test that needs
// another flow or login method sets it itself.
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(logoutUserAndSetInitialValues());
  store.dispatch(setPreSignupBucketId(6));
});
afterEach(() => jest.useRealTimers());

const NEW_USER = 'ann@home.test';
const button = (name: string) => screen.getByRole('button', { name });
/** A button takes no second press for half a second. */
const press = async (name: string) => {
  // The 600 ms outlast the half second of the lock, so the same button can be pressed again at
  // once. The async advance also lets pending promises run, which brings in the backend's answers.
  fireEvent.press(button(name));
  await act(() => jest.advanceTimersByTimeAsync(600));
};
/**
 * `void` drops the handlers' result, so `act` gets nothing to wait for.
 */
const pressBack = () => act(() => void runHandlers());
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * Signs a new user in without drawing the screens. It uses a `send` of its own, so these events
 * don't show up in the call list a test checks later.
 */
const signUp = async () => {
  const { send, setOverlay } = hostScreen();
  await signInWithCode({
    send,
    setOverlay,
    currentScreenName: 'EnterEmail',
    numberOrEmail: NEW_USER,
    otp: '123456',
    onIncorrectOtp: () => {},
    createNewUser: true,
    userAuthenticatedFrom: USER_AUTHENTICATION_FLOWS.PRE_SIGNUP,
  });
  // Sign-in goes on loading the tax profile; waiting for it keeps that answer from arriving in the
  // middle of a test.
  await waitFor(() => expect(store.getState().taxProfile.status).toBe('succeeded'));
};

test('the landing leads to the e-mail entry, the documents and back', async () => {
  const send = renderScreen('Login', LandingSignup, { prevScreen: 'FantasticWork' });
  await press('Continue with email');
  fireEvent.press(screen.getByRole('link', { name: 'Privacy Policy' }));
  pressBack();
  expect(send.mock.calls).toEqual([
    ['LOGIN_VIA_EMAIL', { screen: 'LoginComp' }],
    ['GO_TO_PRIVACY_POLICY', { screen: 'LoginComp' }],
    ['PREV', { prevScreen: 'FantasticWork' }],
  ]);
});

describe('the e-mail entry', () => {
  test('someone without an account signs up with a code', async () => {
    const requests = talkToBackend({ scenario: 'new-user' });
    const send = renderScreen('EnterEmail', EnterEmailRevamp, { screen: 'LoginComp' });
    // The spaces around the address must be gone from the request and from the text on the next
    // screen.
    type('Email ID', ` ${NEW_USER} `);
    await press('Continue');
    expect(requests.at(-1)?.data).toEqual({ to: NEW_USER, new_user: true });
    expect(screen.getByText(`Verification code sent to ${NEW_USER}`)).toBeTruthy();
    type('Verification code', '123456');
    fireEvent.press(button('Approve & Continue'));
    await waitFor(() => expect(send).toHaveBeenCalled());
    expect(send.mock.calls).toEqual([['LOGIN_SUCCESS', expect.anything()]]);
    expect(store.getState().profile.email).toBe(NEW_USER);
  });

  // In turn: nothing at all, no @, a domain without a dot, a space inside, and two @ signs.
  test.each(['', 'ann', 'ann@home', 'an n@home.test', 'ann@home@home.test'])(
    'asks to check %p instead of sending a code there',
    async (address) => {
      const requests = talkToBackend({ scenario: 'new-user' });
      renderScreen('EnterEmail', EnterEmailRevamp);
      type('Email ID', address);
      // Submits from the keyboard, so the format check has to cover this way too and not just the
      // button.
      await act(async () => fireEvent(screen.getByLabelText('Email ID'), 'submitEditing'));
      expect(screen.getByText('Kindly check the email format you have entered!')).toBeTruthy();
      expect(requests).toEqual([]);
      // Editing the address takes the message away and frees the button, before any new check.
      type('Email ID', NEW_USER);
      expect(screen.queryByText(/Kindly check/)).toBeNull();
      expect(button('Continue')).toBeEnabled();
    },
  );

  test('a code that could not be sent can be asked for again', async () => {
    expectReports('SendOtpApiError');
    // The simulated backend keeps this very object, so deleting the path below makes the next
    // request succeed without setting it up again.
    const failing: Record<string, number> = { '/send_otp/': 500 };
    talkToBackend({ scenario: 'new-user' }, failing);
    renderScreen('EnterEmail', EnterEmailRevamp);
    type('Email ID', NEW_USER);
    await press('Continue');
    await press('Go Back');
    expect(screen.queryByText('An Error Occurred')).toBeNull();
    delete failing['/send_otp/'];
    await press('Continue');
    expect(screen.getByText('Please enter the code')).toBeTruthy();
  });

  // The screen named in the parameters goes first; without one the sign-up flow decides, with 6
  // leading to the login and 13 to the welcome.
  test.each([
    [{ screen: 'LandingLogin' }, 6, 'BACK_TO_LANDINGLOGIN'],
    [undefined, 6, 'BACK_TO_LOGINCOMP'],
    [undefined, 13, 'BACK_TO_WELCOME'],
  ])('opened with %p in sign-up flow %i, back sends %s', (params, bucket, event) => {
    store.dispatch(setPreSignupBucketId(bucket));
    const send = renderScreen('EnterEmail', EnterEmailRevamp, params);
    pressBack();
    expect(send.mock.calls).toEqual([[event]]);
  });
});

describe('the code screen', () => {
  // The parameters hold no number or address to send a code to, so the screen leaves as soon as it
  // is drawn.
  test('without a receiver it returns to the login and posts nothing', () => {
    const requests = talkToBackend({ scenario: 'returning' });
    const send = renderScreen('LoginOtp', LoginOtp, { type: 'BACK_TO_LOGINOTP' });
    expect(send.mock.calls).toEqual([['BACK_TO_LANDINGLOGIN']]);
    expect(requests).toEqual([]);
  });

  test('after a wrong code the right one signs in', async () => {
    talkToBackend({ scenario: 'returning' });
    const params = { numberEmail: KNOWN_USER, email: KNOWN_USER, screen: 'LandingLogin' };
    const send = renderScreen('LoginOtp', LoginOtp, params);
    // Five digits are too few to enable the button; six wrong ones can be sent and are refused by
    // the backend.
    type('Verification code', '11111');
    expect(button('Continue')).toBeDisabled();
    type('Verification code', '111111');
    await press('Continue');
    expect(screen.getByText('Please check the OTP you’ve entered')).toBeTruthy();
    type('Verification code', '123456');
    await press('Continue');
    await waitFor(() => expect(send).toHaveBeenCalledWith('GO_TO_WELCOME_BACK', expect.anything()));
  });
});

describe('the legal name', () => {
  test('a refused name stays in the form and can be sent again', async () => {
    const failing: Record<string, number> = {};
    const requests = talkToBackend({ scenario: 'new-user' }, failing);
    await signUp();
    const send = renderScreen('EnterName', EnterNameSwitch);
    expect(screen.getByText('What’s your legal name?')).toBeTruthy();
    type('First name', '  Ann ');
    expect(button('Let’s go')).toBeDisabled();
    type('Last name', 'Lee');
    // The path contains the user's id, which is known only after signing up, so the failure is
    // added to the map at this point.
    failing[`/users/${store.getState().profile.id}/`] = 400;
    await press('Let’s go');
    expect(send).not.toHaveBeenCalled();
    // The store takes the name only once the backend has accepted it.
    expect(store.getState().profile.firstName).not.toBe('Ann');
    await press('Go Back');

    // Emptied in place, since the backend holds a reference to this map; a new object would change
    // nothing.
    for (const path of Object.keys(failing)) delete failing[path];
    await press('Let’s go');
    expect(requests.at(-1)?.data).toEqual({ first_name: 'Ann', last_name: 'Lee' });
    expect(send.mock.calls).toEqual([['ENTER_NAME_SUCCESS']]);
    const { profile, taxProfile, appYear } = store.getState();
    expect(profile).toMatchObject({ firstName: 'Ann', lastName: 'Lee' });
    // Saving the name also fills the matching answer in the tax profile of the current year.
    expect(taxProfile[appYear]?.details[1]?.answer).toEqual({
      first_name_and_middle_initial: 'Ann',
      last_name: 'Lee',
    });
  });

  test('what a newcomer types stays when an empty profile arrives late', async () => {
    talkToBackend({ scenario: 'new-user' });
    await signUp();
    renderScreen('EnterName', EnterNameSwitch);
    type('First name', 'Ann');
    // Loads the profile once more after the typing, and its empty name must not overwrite the
    // field.
    await act(async () => void (await store.dispatch(fetchTaxProfileDetails())));
    expect(screen.getByDisplayValue('Ann')).toBeTruthy();
  });

  test('the names of the sign-in are to be confirmed; back leaves the app', () => {
    talkToBackend({ scenario: 'new-user' });
    renderScreen('EnterName', EnterNameSwitch, { firstName: 'Ann', lastName: 'Lee' });
    expect(screen.getByText('Confirm your legal name')).toBeTruthy();
    expect(screen.getByDisplayValue('Lee')).toBeTruthy();
    // There is no earlier step to return to, so back closes the app instead of sending an event.
    pressBack();
    expect(exitApp).toHaveBeenCalledTimes(1);
  });

  test('after signing in with Apple there is only a greeting', () => {
    store.dispatch(savePersistedData(PERSIST_REDUX_PATHS.loginMethod, LOGIN_METHOD.APPLE));
    const requests = talkToBackend({ scenario: 'new-user' });
    const send = renderScreen('EnterName', EnterNameSwitch);
    expect(screen.getByText('Welcome!')).toBeTruthy();
    // The greeting stays for 1500 ms: at 1499 nothing may have been sent, and one more millisecond
    // sends the event.
    act(() => jest.advanceTimersByTime(1499));
    expect(send).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(1));
    expect(send.mock.calls).toEqual([['ENTER_NAME_SUCCESS']]);
    expect(requests).toEqual([]);
  });
});

describe('the secondary e-mail', () => {
  // The requests returned here include those of the sign-up, so a test has to filter them before
  // it can claim that something was not sent.
  const open = async () => {
    const requests = talkToBackend({ scenario: 'returning' });
    await signUp();
    return { requests, send: renderScreen('SecondaryEmail', SecondaryEmail) };
  };

  test('an address in use is refused under the field, another one is saved', async () => {
    const { send } = await open();
    type('Secondary email', KNOWN_USER);
    await press('Next');
    expect(screen.getByText('This account already exists.')).toBeTruthy();
    // The button stays disabled while the refused address is in the field; typing another one
    // enables it again.
    expect(button('Next')).toBeDisabled();
    expect(send).not.toHaveBeenCalled();
    type('Secondary email', 'ann@work.test ');
    await press('Next');
    expect(send.mock.calls).toEqual([['NEXT']]);
    expect(store.getState().profile.secondaryEmail).toBe('ann@work.test');
  });

  test('an Apple address is refused without asking the backend; the step can be skipped', async () => {
    const { requests, send } = await open();
    type('Secondary email', 'ann@icloud.com');
    await press('Next');
    expect(screen.getByText('Please enter a non-apple email address!')).toBeTruthy();
    // Looks just for requests with a secondary address, as the sign-up has left others in the
    // list.
    expect(requests.filter(({ data }) => data?.secondary_email)).toEqual([]);
    await press('Skip');
    pressBack();
    expect(send.mock.calls).toEqual([['NEXT'], ['PREV']]);
  });
});

describe('welcome back', () => {
  const open = () =>
    renderScreen('WelcomeBack', WelcomeBack, { actionToPerform: 'JUMP_TO_SELECTACCOUNT' });
  // The event named in `actionToPerform` is sent with the names, which are empty here.
  const resumed = [['JUMP_TO_SELECTACCOUNT', { firstName: '', lastName: '' }]];
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  // Reports a position in a clip of 20 seconds, as the player would.
  const play = (currentTime: number) =>
    act(() => player.onProgress?.({ currentTime, seekableDuration: 20 }));

  test('resumes once, when the clip has ended', () => {
    const send = open();
    // The position moves on every 4 seconds, within the five that count as standing still, so the
    // clip may run for 16 seconds without being cut off.
    for (const position of [4, 8, 12, 16]) {
      play(position);
      wait(4000);
    }
    pressBack();
    expect(send).not.toHaveBeenCalled();
    // 19.6 of 20 seconds already counts as the end, without a call of `onEnd`. The 10 seconds that
    // follow show that no timer sends the event a second time.
    play(19.6);
    wait(10_000);
    expect(send.mock.calls).toEqual(resumed);
  });

  test('resumes once when the clip cannot be played', () => {
    const send = open();
    act(() => player.onError?.());
    wait(10_000);
    expect(send.mock.calls).toEqual(resumed);
  });

  test('resumes when the clip has stood still for five seconds', () => {
    const send = open();
    play(1);
    wait(3000);
    // The same position again is no progress and doesn't restart the count: 3000 + 1999 = 4999 ms
    // is still too early, and the next millisecond resumes.
    play(1);
    wait(1999);
    expect(send).not.toHaveBeenCalled();
    wait(1);
    expect(send.mock.calls).toEqual(resumed);
  });
});
