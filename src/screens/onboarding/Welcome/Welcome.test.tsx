/*
 * Tests which events the welcome screen sends to the flow around it, for each way it can look. The
 * look depends on the shared store: the signup bucket and what a deep link has said about the
 * user. Each test therefore sets the store before it renders the screen, then presses buttons and
 * checks the recorded calls of send.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { logoutUserAndSetInitialValues } from '@/services/actions/session';
import { persistor, store } from '@/store';
import { SET_DEEPLINK_INFO } from '@/store/actionTypes';
import { setPreSignupBucketId } from '@/store/buckets';
import { renderScreen, talkToBackend } from '../Login/testing';
import { WelcomeFC } from './WelcomeFC';

jest.mock('./components/WelcomeCarousel', () => ({ WelcomeCarousel: () => null }));

beforeAll(() => persistor.restored);
// The store outlives each test, so every one starts logged out and in bucket 6.
beforeEach(() => {
  store.dispatch(logoutUserAndSetInitialValues());
  store.dispatch(setPreSignupBucketId(6));
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['Get started', 'NEXT'],
  ['Existing user? Login', 'ALREADY_HAVE_ACCOUNT'],
])('%s sends %s', (title, event) => {
  const send = renderScreen('Welcome', WelcomeFC);
  press(title);
  // Comparing the whole list of calls also proves that nothing else was sent and no payload went
  // along.
  expect(send.mock.calls).toEqual([[event]]);
});

test('someone whom a link marks as a user is only offered to log in', () => {
  store.dispatch({ type: SET_DEEPLINK_INFO, payload: { isExistingUser: true } });
  const send = renderScreen('Welcome', WelcomeFC);
  expect(screen.queryByText('Get started')).toBeNull();
  press('Login');
  expect(send.mock.calls).toEqual([['ALREADY_HAVE_ACCOUNT']]);
});

test('where signing up comes first, Google does it at once', async () => {
  talkToBackend({ scenario: 'new-user' });
  // Replaces the bucket 6 that beforeEach has set, and must come before the render.
  store.dispatch(setPreSignupBucketId(13));
  const send = renderScreen('Welcome', WelcomeFC);
  expect(screen.queryByText('Get started')).toBeNull();
  fireEvent.press(screen.getByText('Terms of service'));
  expect(send).toHaveBeenLastCalledWith('GO_TO_TOS', { screen: 'Welcome' });
  press('Continue with Google');
  await screen.findByLabelText('Loading');
  // While the login is loading, a press of the hardware back button is taken by a handler.
  expect(runHandlers()).toBe(true);
  await waitFor(() => expect(send).toHaveBeenLastCalledWith('LOGIN_SUCCESS', expect.anything()));
  // Another back press after success must add no event: the two calls are GO_TO_TOS and
  // LOGIN_SUCCESS.
  act(() => void runHandlers());
  expect(send).toHaveBeenCalledTimes(2);
});
