/*
 * Tests the standalone code screen with a handmade navigation object and scripted replies to its
 * requests. It covers a check still in flight, a failed check and the resend countdown. The tests
 * store a token before they open the screen, because the parameters ask for authenticated
 * requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor } from '@/store';
import { renderScreen } from '../testing';
import { VerifyOTP } from './VerifyOTP';

beforeAll(() => persistor.restored);
afterEach(() => jest.useRealTimers());

const email = 'second@velmor.test';
/**
 * Hands back the two mocks that tell success: the callback from the route and the step back.
 */
const open = () => {
  const onSuccessVerification = jest.fn();
  const navigation = {
    goBack: jest.fn(),
    isFocused: () => true,
    getState: () => ({ type: 'stack' }),
    // Returns an unsubscribe function that does nothing, so a caller that cleans up has something
    // to call.
    addListener: () => () => {},
  };
  const params = {
    email,
    onSuccessVerification,
    extraParamForVerfiy: { use_case: 'VERIFY_ALTERNATE_EMAIL' },
    authTokenNotNeeded: false,
  };
  // The cast is needed because only a small part of the navigation object is built here.
  const props = { navigation, route: { params } } as unknown as ComponentProps<typeof VerifyOTP>;
  renderScreen('VerifyOTP', () => <VerifyOTP {...props} />);
  return { onSuccessVerification, goBack: navigation.goBack };
};
const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
const typeCode = () => fireEvent.changeText(screen.getByLabelText('Verification code'), '123456');

test('a second press or the Enter key while the code is checked does nothing', async () => {
  await setAuthToken('Token 0123456789');
  jest.useFakeTimers();
  // Replaced when a request arrives. Until it is called the reply stays pending, which holds the
  // screen in the middle of its check.
  let answer = () => {};
  const requests = answerRequests(
    () => new Promise((resolve) => (answer = () => resolve({ data: { id: 5 } }))),
  );
  const { onSuccessVerification, goBack } = open();
  typeCode();
  submit();
  // The second press comes a full second later, so the test is about the pending check and not
  // about two taps in the same instant.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  submit();
  fireEvent(screen.getByLabelText('Verification code'), 'submitEditing');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const body = { to: email, otp: '123456', use_case: 'VERIFY_ALTERNATE_EMAIL' };
  // A single body for two presses and one Enter. It joins the address and the code with the extra
  // parameter from the route.
  expect(requests.map(({ data }) => data)).toEqual([body]);
  expect(requests[0]?.headers.authorization).toBe('Token 0123456789');
  answer();
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  expect(onSuccessVerification).toHaveBeenCalledTimes(1);
});

test('after a failure the code is still there and can be sent again', async () => {
  await setAuthToken('Token 0123456789');
  answerRequests(() => ({ status: 503 }));
  const { onSuccessVerification } = open();
  typeCode();
  submit();
  fireEvent.press(await screen.findByRole('button', { name: 'Go Back' }));
  // The error overlay has been closed by its button, and the field behind it has kept its value.
  expect(screen.getByLabelText('Verification code').props.value).toBe('123456');
  expect(onSuccessVerification).not.toHaveBeenCalled();
});

test('a code can be sent again after fifteen seconds, and a failure restarts the countdown', async () => {
  await setAuthToken('Token 0123456789');
  jest.useFakeTimers();
  const requests = answerRequests(() => ({ status: 500 }));
  open();
  const resend = () => screen.getByRole('button', { name: 'Resend it' });
  expect(screen.getByText('(00:15)')).toBeTruthy();
  // One second per act lets React render between the ticks, so a timer that is set anew after a
  // render gets its turn. Six ticks take the counter from 15 to 9.
  for (let second = 0; second < 6; second += 1) act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('(00:09)')).toBeTruthy();
  fireEvent.press(resend());
  // With nine seconds left the press sends nothing.
  expect(requests).toHaveLength(0);
  for (let second = 0; second < 9; second += 1) act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText(/^\(00:/)).toBeNull();
  fireEvent.press(resend());
  // The full countdown is back right after the press, before the clock moves on.
  expect(screen.getByText('(00:15)')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(100));
  // A resend carries the same use case as the check, but no code.
  expect(requests[0]?.data).toEqual({ to: email, use_case: 'VERIFY_ALTERNATE_EMAIL' });
});
