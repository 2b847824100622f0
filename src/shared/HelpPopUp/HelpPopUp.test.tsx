/*
 * Tests the help pop-up through a small host that opens and closes it as a real screen would. The
 * first test follows a message through a failure, a second opening and a successful send, and
 * checks that neither text nor address gets into the analytics. The second covers the email field
 * that appears when no address is known. Both read the request body from the session, which is
 * started afresh before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { ToastBarProvider } from '@/kit/ToastBar';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { EmailStatementHelpPopUp } from '.';

let session: Awaited<ReturnType<typeof startSession>>;

/**
 * Holds the open state outside the pop-up, so that one render covers closing and opening again.
 */
const Host = ({ userEmail }: { userEmail?: string }) => {
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Touchable onPress={() => setIsShown(true)}>
        <Text>Help</Text>
      </Touchable>
      <EmailStatementHelpPopUp
        showPopup={isShown}
        onClose={() => setIsShown(false)}
        userFirstName="Ann"
        userEmail={userEmail}
      />
    </>
  );
};
const show = (userEmail?: string) =>
  render(
    <Provider store={store}>
      <ToastBarProvider>
        <Host userEmail={userEmail} />
      </ToastBarProvider>
    </Provider>,
  );
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) =>
  act(async () => {
    fireEvent.press(button(name));
    // The press lock and the toast's turn.
    await jest.advanceTimersByTimeAsync(500);
  });
const query = () => screen.getByPlaceholderText('Type your query here...');
const REQUEST = '/create_support_request/';
/**
 * Takes the last matching request, so that an earlier attempt in the same test does not count.
 */
const request = () => session.sent.findLast(({ url }) => url.endsWith(REQUEST))?.data;
const email = () => screen.getByPlaceholderText('Your Email');

beforeEach(async () => {
  session = await startSession();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a request that fails is kept for the next opening; one that arrives is not', async () => {
  // The failed send below reports its error under this name.
  expectReports('HelpPopUp');
  session.failing.add(REQUEST);
  show('ann@velmor.test');
  await press('Help');
  expect(screen.queryByPlaceholderText('Your Email')).toBeNull();
  // Blanks alone leave the query empty, since the form strips leading spaces while typing; the
  // next input loses its two spaces the same way.
  fireEvent.changeText(query(), '   ');
  expect(button('Send')).toBeDisabled();
  fireEvent.changeText(query(), '  My SSN is 123');
  await press('Send');
  expect(screen.getByText('An Error Occurred')).toBeTruthy();
  // Closes only the error overlay. The form itself was already closed when the send ended, which
  // is why Help has to be pressed again.
  await press('Go Back');

  session.failing.clear();
  await press('Help');
  expect(query().props.value).toBe('My SSN is 123');
  await press('Send');
  expect(request()).toEqual({
    email: 'ann@velmor.test',
    query: 'My SSN is 123',
    usecase: 'REVISED_PLAID_FLOW',
  });
  expect(screen.getByText(/Thanks for your feedback/)).toBeTruthy();
  await press('Help');
  expect(query().props.value).toBe('');

  // Checks the whole record, failed attempt included, for the digits from the query and for the
  // address.
  const analytics = JSON.stringify(recordedCalls());
  expect(analytics).toContain('EmailStatementHelpPopUpOnClickSendError');
  expect(analytics).not.toContain('123');
  expect(analytics).not.toContain('ann@velmor.test');
});

test('a user without an address gives one, which is checked on leaving the field', async () => {
  show();
  await press('Help');
  fireEvent.changeText(query(), 'Where?');
  expect(button('Send')).toBeDisabled();
  fireEvent.changeText(email(), 'ann@');
  // Typing alone does not run the format check; leaving the field does, so the event has to be
  // fired by hand.
  fireEvent(email(), 'blur');
  expect(screen.getByText('Kindly check the email format you have entered!')).toBeTruthy();
  expect(button('Send')).toBeDisabled();
  fireEvent.changeText(email(), 'ann@velmor.test');
  fireEvent(email(), 'blur');
  await press('Send');
  expect(request()?.email).toBe('ann@velmor.test');
});
