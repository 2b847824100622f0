/*
 * Tests the screens for sending statements by email through what a user sees and presses. Each
 * test starts a session first, whose requests can be made to fail, then renders a screen and
 * checks the events it sends or the route it reaches. Most use renderScreen, which returns the
 * send mock; others need a real stack or the levels flow. The app state is replaced by a list of
 * listeners, so that a test can send the app away and bring it back.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderLevels } from '@/flows/levels/testing';
import { createPlainStack } from '@/kit/navigation/testing';
import type { AppStateListener } from '@/platform/appState';
import { expectReports } from '@/platform/crashReporting/testing';
import { renderScreen } from '@/screens/onboarding/Login/testing';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { AlmostDone } from './AlmostDone';
import { EmailSent } from './EmailSent';
import { ShareStatement } from './ShareStatement';

/**
 * Jest moves jest.mock above the imports and lets its factory refer to outer variables only if
 * their names start with “mock”. The array is read when something subscribes, by which time it has
 * been set up.
 */
const mockListeners: AppStateListener[] = [];
jest.mock('@/platform/appState', () => ({
  currentAppState: () => 'active',
  subscribeToAppState: (listener: AppStateListener) => {
    mockListeners.push(listener);
    return () => mockListeners.splice(mockListeners.indexOf(listener), 1);
  },
}));

const REQUEST = '/transaction/send_email_request_csv/';
/**
 * The async act waits for the updates that follow the press, so the next line sees their result.
 * getByRole throws when no button, or more than one, has the name.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });

const Stack = createPlainStack();
/**
 * Prints its params as JSON, so a test can compare them as text.
 */
const PlaidLink = ({ route }: { route: { params?: object } }) => (
  <Text>{JSON.stringify(route.params)}</Text>
);
/**
 * React Navigation refuses a container nested in another one unless the inner tree is marked as
 * independent. EmailSent comes first and is therefore the initial screen.
 */
const Root = () => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="EmailSent" component={EmailSent} />
        <Stack.Screen name="PlaidLink" component={PlaidLink} />
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);

// The same failure is checked on both screens that can ask for the email; expectReports announces
// the crash report it causes.
test.each([
  ['Request email', 'ShareStatement', ShareStatement],
  ['Request Again', 'EmailSent', EmailSent],
])('"%s" that fails says so and leads nowhere', async (title, name, component) => {
  expectReports('RequestEmailError');
  const { failing } = await startSession();
  failing.add(REQUEST);
  const send = renderScreen(name, component);
  await press(title);
  expect(await screen.findByText('An Error Occurred')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();
});

// With sendEmailOnMount the request starts without a press. The first retry still fails because
// REQUEST stays in the failing set until clear, so the error must come back; only the second retry
// may show the text about sending statements.
test('no email is called sent before it is', async () => {
  expectReports('RequestEmailError');
  const { failing } = await startSession();
  failing.add(REQUEST);
  renderScreen('EmailSent', EmailSent, { sendEmailOnMount: true });
  await screen.findByText('An Error Occurred');
  await press('Retry');
  await screen.findByText('An Error Occurred');
  failing.clear();
  await press('Retry');
  await waitFor(() => expect(screen.queryByText('An Error Occurred')).toBeNull());
  screen.getByText(/Please send account statements/);
});

// The first row covers the default opener. Since send is a mock, “Go back” leaves the screen in
// place and the request can be made in the same render.
test.each([
  [undefined, 'BACK_TO_CONNECTSTATEMENTSINTRO', true],
  ['PlaidDropOffErrorScreen', 'BACK_TO_PLAIDDROPOFFERRORSCREEN', false],
])('opened from %s the request goes on, or back there', async (prevScreen, back, isPlaidFlow2) => {
  await startSession();
  const send = renderScreen('ShareStatement', ShareStatement, { prevScreen });
  await press('Go back');
  expect(send).toHaveBeenLastCalledWith(back);
  await press('Request email');
  // objectContaining ignores the other fields of the event, such as the popup details.
  const fields = expect.objectContaining({ prevScreen: 'ShareStatement', isPlaidFlow2 });
  await waitFor(() => expect(send).toHaveBeenLastCalledWith('NEXT', fields));
});

test('back in the app, the user goes on as soon as the statements have been read', async () => {
  const { send: ask, pass } = await startSession();
  const send = renderScreen('EmailSent', EmailSent);
  await ask('POST', REQUEST);
  const returnToApp = () =>
    act(async () => {
      // A return is a change from background to active, so both states are sent in that order. The
      // listeners are copied first because one that unsubscribes during the loop would shift the
      // array and make it skip another.
      for (const state of ['background', 'active'] as const)
        for (const listener of [...mockListeners]) listener(state);
    });
  // The first return must lead nowhere. Waiting for the progress bar to go ensures that the check
  // has finished before the absence of events is tested.
  await returnToApp();
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(send).not.toHaveBeenCalled();
  pass(60_000);
  await returnToApp();
  await waitFor(() =>
    expect(send).toHaveBeenCalledWith('GO_TO_WELCOME_BACK', { actionToPerform: 'ALMOST_DONE' }),
  );
});

test('after onboarding a bank is connected without the levels machine', async () => {
  await startSession();
  // Reaching this level ends onboarding for the screen, so the button uses the navigator and send
  // stays untouched.
  act(() => void store.dispatch(setLevelReached(['tabBarScreens'])));
  const send = renderScreen('Root', Root);
  await press('Connect your statements');
  expect(screen.getByText('{"invokeKey":"EmailSent","prevState":"EmailSent"}')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();
});

// With an email the user has to press the button to reach PlaidLink. Without one nothing is
// pressed, and the screen must lead to ConnectStatementsIntro by itself.
test.each([
  ['anywhere in onboarding', 'ann@velmor.test', 'PlaidLink'],
  ['without an account', null, 'ConnectStatementsIntro'],
])('opened by a notification %s it leads on', async (_, email, expected) => {
  await startSession();
  store.dispatch(setProfileMultipleFields({ email }));
  const { route, container } = renderLevels({
    start: 'ConnectStatementsIntro',
    routes: [{ name: 'ConnectStatementsIntro' }, { name: 'EmailSent' }],
    screens: { EmailSent },
    others: ['ConnectStatementsIntro', 'PlaidLink'],
  });
  if (email) await press('Connect bank statement');
  // The pop option returns to the EmailSent already in the stack instead of pushing a second one,
  // so the screen has to lead on again without being mounted anew.
  expect(route()?.name).toBe(expected);
  // The next notification finds the screen still open further down.
  act(() => container.navigate('EmailSent', undefined, { pop: true }));
  if (email) await press('Connect your statements');
  expect(route()?.name).toBe(expected);
});

test('once the progress is over the user goes on or asks for help', async () => {
  await startSession();
  // Installed after startSession, so the session starts on real timers.
  jest.useFakeTimers();
  const send = renderScreen('AlmostDone', AlmostDone);
  expect(screen.getByText(/A\.I\. analyzed all your/)).toBeTruthy();
  // They cannot be seen yet.
  for (const name of ['Need help?', 'Continue'])
    expect(screen.getByRole('button', { name })).toBeDisabled();
  // The async variant also lets promises settle between the timers, and act applies the resulting
  // updates.
  await act(async () => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('You’re almost done!')).toBeTruthy();
  await press('Need help?');
  expect(screen.getByText(/We’re here to help you!/)).toBeTruthy();
  await press('Close');
  await press('Continue');
  // Comparing the whole list of calls proves that opening and closing the help sent nothing and
  // that NEXT was sent once, without fields.
  expect(send.mock.calls).toEqual([['NEXT']]);
  jest.useRealTimers();
});
