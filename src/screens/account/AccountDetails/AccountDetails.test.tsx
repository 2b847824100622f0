/*
 * Tests the account details: the second email address, which is asked of people who hide theirs
 * behind an Apple relay, and the log-out. open puts the address into the stored profile before the
 * screen shows. The tests then type and press as a user would, and compare the addresses sent, the
 * open route and the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { isActionRequiredInMoreTab } from '@/services/secondaryEmail';
import { dispatch, getState } from '@/store/storeRef';

const FIELD = 'Secondary email address';
const HIDDEN = 'a1@privaterelay.appleid.com';

const open = async (email = HIDDEN) => {
  const app = await openScreen('AccountDetails', undefined, {
    before: () => void dispatch(setProfileMultipleFields({ email, phoneNumber: null })),
  });
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText(FIELD), text);
  // Requests without a secondary_email add nothing to the list, so an empty list means that no
  // address has left the app.
  const addressesSent = () =>
    app.sent.flatMap(({ data }) => (data as { secondary_email?: string })?.secondary_email ?? []);
  return { ...app, type, addressesSent };
};
/**
 * Looked up anew on each call, so a check after a press sees the field as it is then.
 */
const field = () => screen.getByLabelText(FIELD);

// One test below fakes the timers; restoring them here works even if that test fails halfway.
afterEach(() => jest.useRealTimers());

test('nothing is asked of people with an ordinary address', async () => {
  await open('demo@velmor.test');
  expect(screen.getByLabelText('Email address')).toHaveProp('value', 'demo@velmor.test');
  expect(screen.queryByLabelText('Phone number')).toBeNull();
  expect(screen.queryByLabelText(FIELD)).toBeNull();
  expect(isActionRequiredInMoreTab()).toBe(false);
});

test('a second address is saved and confirmed by a code', async () => {
  const { type, press, addressesSent, routes } = await open();
  expect(isActionRequiredInMoreTab()).toBe(true);
  expect(screen.queryByRole('button', { name: 'Verify' })).toBeNull();
  type(' ada@work.test ');
  await press('Verify');
  // The spaces around the typed address are gone by the time it is sent.
  expect(addressesSent()).toEqual(['ada@work.test']);
  expect(routes().at(-1)).toBe('VerifyOTP');
  fireEvent.changeText(screen.getByLabelText('Verification code'), '123456');
  await press('Submit');
  expect(routes().at(-1)).toBe('AccountDetails');
  screen.getByText('Verified!');
  expect(field()).toHaveProp('value', 'ada@work.test');
  expect(field()).toHaveProp('editable', false);
  expect(isActionRequiredInMoreTab()).toBe(false);
});

test('an address that cannot be used is refused below the field until it changes', async () => {
  const { type, press, addressesSent } = await open();
  // Expects the message first and then empties the field, since any change of the text has to
  // clear it. The next address thus starts without an old message.
  const expectRefused = (text: string) => {
    screen.getByText(text);
    type('');
    expect(screen.queryByText(text)).toBeNull();
  };
  // An empty field has no Verify button, so the check is set off from the keyboard.
  fireEvent(field(), 'submitEditing');
  expectRefused('Kindly check the email format you have entered!');
  type('ada@icloud.com');
  await press('Verify');
  expectRefused('Please enter a non-apple email address!');
  // Checked before the next address is tried: the two refusals so far must come without a request.
  expect(addressesSent()).toEqual([]);
  type('demo@velmor.test');
  await press('Verify');
  expectRefused('This account already exists.');
  expect(getState().profile.secondaryEmail).toBeNull();
});

// Pairs a failing path with the reports it causes: none when the code cannot be sent, one when the
// update of the user fails.
test.each([
  ['/users/send_otp', []],
  ['/users/1', ['updateSecondaryEmailError']],
])('after a failure of %s the address can be sent again', async (path, reports) => {
  const { type, press, failing, routes } = await open();
  expectReports(...reports);
  // These two stay real so that the requests can finish while the test moves the timeouts itself.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  type('ada@work.test');
  failing.add(path);
  await press('Verify');
  screen.getByText('An Error Occurred');
  await press('Go Back');
  failing.clear();
  // A button takes the next press only after a while.
  await act(() => jest.advanceTimersByTimeAsync(600));
  await press('Verify');
  expect(routes().at(-1)).toBe('VerifyOTP');
});

describe('the log-out', () => {
  const isSignedIn = () => Boolean(getState().profile.id);

  test('asks first, and leads on to the deletion of the account instead', async () => {
    const { press, routes } = await open();
    await press('Log out');
    await press('Cancel');
    expect(isSignedIn()).toBe(true);
    await press('Delete Velmor account');
    expect(routes().at(-1)).toBe('UnsubscribeDelete');
  });

  test('ends the session, also for people who have linked no bank yet', async () => {
    const { press, settled } = await openScreen('LinkLater', undefined, { scenario: 'link-later' });
    await press('More', 'tab');
    await press('Account details');
    await press('Log out');
    // The question and the screen behind it both have a button of this name; the first match is
    // the one in the question.
    const [inQuestion] = screen.getAllByRole('button', { name: 'Log out' });
    // Waits for the log-out inside act, so its state changes are applied before the store is
    // checked.
    await act(async () => {
      fireEvent.press(inQuestion);
      await settled();
    });
    expect(isSignedIn()).toBe(false);
  });
});
