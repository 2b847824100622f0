/*
 * Drives the login screen by its visible labels against a simulated backend, from typing an
 * address to entering the code. It checks the requests that go out, the texts that show and the
 * events handed to the mocked flow. The store is shared by the tests, so it is restored once and
 * reset before each of them; a test that needs a special state dispatches it before rendering.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { endSession, logoutUserAndSetInitialValues } from '@/services/actions/session';
import { showNoticesWith } from '@/services/notices';
import { persistor, store } from '@/store';
import { SET_DEEPLINK_INFO } from '@/store/actionTypes';
import { KNOWN_USER } from '../../../../../backend/scenarios';
import { renderScreen, talkToBackend } from '../testing';
import { LandingLoginRevamp } from './LandingLoginScreen';

// Restoring has to be over before a test dispatches, or restored values could land on top of the
// test's own.
beforeAll(() => persistor.restored);
beforeEach(() => {
  store.dispatch(logoutUserAndSetInitialValues());
});

// Done after each test, so fake timers do not leak into the next one even when an expectation
// fails.
afterEach(() => jest.useRealTimers());

const button = (name: string) => screen.getByRole('button', { name });
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/phone|email/i), text);
const pressBack = () => act(() => void runHandlers());

/**
 * Returns once the code entry is on the screen, so a caller can type a code straight away. The
 * address has to be one the backend knows, or the wait fails.
 */
const askForCode = async (address = KNOWN_USER) => {
  type(address);
  fireEvent.press(button('Continue'));
  await screen.findByText('Please enter the code');
};
const enterCode = (code: string) => {
  fireEvent.changeText(screen.getByLabelText('Verification code'), code);
  fireEvent.press(button('Approve & Continue'));
};

test('someone signs in with a phone number and, after a wrong code, the right one', async () => {
  jest.useFakeTimers();
  const requests = talkToBackend({ scenario: 'returning' });
  const send = renderScreen('LandingLogin', LandingLoginRevamp);
  // Two digits are too few to continue, and three are enough for the bracket to appear: 503 is
  // shown as (503.
  type('50');
  expect(button('Continue')).toBeDisabled();
  type('503');
  expect(screen.getByDisplayValue('(503')).toBeTruthy();
  // Eleven digits are typed and ten are sent: the trailing 9 of 50355501429 is dropped, which
  // leaves 5035550142.
  await askForCode('50355501429');
  expect(requests.at(-1)?.data).toEqual({ to: '5035550142', new_user: false });
  expect(screen.getByText('Verification code sent to (503) 555-0142')).toBeTruthy();

  enterCode('111111');
  await screen.findByText('Please check the OTP you’ve entered');
  // The rejected code stays blocked until it is edited.
  expect(button('Approve & Continue')).toBeDisabled();
  expect(send).not.toHaveBeenCalled();

  // Puts a second between the two attempts on the fake clock, without really waiting for it.
  act(() => jest.advanceTimersByTime(1000));
  enterCode('123456');
  await waitFor(() => expect(send).toHaveBeenCalledWith('GO_TO_WELCOME_BACK', expect.anything()));
  expect(store.getState().persistedUserData.loginMethod).toBe('phone');
});

test('the back button goes through the machine while the form shows and while the code is asked for', async () => {
  talkToBackend({ scenario: 'returning' });
  const send = renderScreen('LandingLogin', LandingLoginRevamp);
  pressBack();
  expect(send.mock.calls).toEqual([['PREV']]);
  await askForCode();
  pressBack();
  // The mocked send moves nothing, so the code entry is still there: the screen leaves the step
  // back to the machine.
  expect(send.mock.calls).toEqual([['PREV'], ['PREV']]);
  expect(screen.getByText('Please enter the code')).toBeTruthy();
});

test('an address without an account is said, until another is typed, and offers to sign up', async () => {
  talkToBackend({ scenario: 'returning' });
  const send = renderScreen('LandingLogin', LandingLoginRevamp);
  expect(screen.queryByText('Get started')).toBeNull();
  type('nobody@velmor.test');
  fireEvent.press(button('Continue'));
  await screen.findByText('This email is not registered with us.');
  // The same address cannot be tried twice; typing another one takes the message away, but the
  // offer to sign up stays.
  expect(button('Continue')).toBeDisabled();
  type('somebody@velmor.test');
  expect(screen.queryByText(/not registered/)).toBeNull();
  fireEvent.press(screen.getByText('Get started'));
  expect(send).toHaveBeenCalledWith('GO_TO_ONBOARDING');
});

test('a code that could not be sent is said, and can be asked for again', async () => {
  // Maps a request path to the status it is answered with.
  const failing: Record<string, number> = { 'send_otp/': 500 };
  const requests = talkToBackend({ scenario: 'returning' }, failing);
  const notices: string[] = [];
  const stop = showNoticesWith(({ message }) => notices.push(message));
  renderScreen('LandingLogin', LandingLoginRevamp);
  // The trailing blank is typed on purpose: the request has to carry the address without it.
  type(`${KNOWN_USER} `);
  fireEvent.press(button('Continue'));
  // The offer to sign up appears after this failure too, so it serves as the sign that the request
  // has come back.
  await screen.findByText('Get started');
  expect(notices).toEqual(['The code could not be sent. Please try again.']);
  expect(requests.at(-1)?.data.to).toBe(KNOWN_USER);
  // Unlike after an unknown address, the same one may be sent again.
  expect(button('Continue')).toBeEnabled();
  stop();
});

test('whose session has ended reads so', () => {
  store.dispatch(endSession());
  renderScreen('LandingLogin', LandingLoginRevamp);
  expect(screen.getByText('Your session has ended. Please sign in again.')).toBeTruthy();
});

test('for someone with an account the arrow in the field asks for the code', async () => {
  talkToBackend({ scenario: 'returning' });
  store.dispatch({ type: SET_DEEPLINK_INFO, payload: { isExistingUser: true } });
  renderScreen('LandingLogin', LandingLoginRevamp);
  expect(screen.getByText('Login with your\nregistered mail')).toBeTruthy();
  expect(screen.queryByText('or sign-in with')).toBeNull();
  // The helper presses a button named Continue, which in this form is the label of the arrow.
  await askForCode();
});
