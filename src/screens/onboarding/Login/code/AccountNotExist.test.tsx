/*
 * Renders the screen on a mocked flow and checks which event leaves it for the hardware back
 * button, from either origin, and for its two buttons.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { renderScreen } from '../testing';
import { AccountNotExist } from './AccountNotExist';

test.each([
  ['LandingLogin', 'BACK_TO_LANDINGLOGIN'],
  ['EnterEmail', 'BACK_TO_ENTEREMAIL'],
])('back leads to %s, which keeps what it was opened with', (from, event) => {
  const send = renderScreen('AccountNotExist', AccountNotExist, { screen: from, email: '' });
  act(() => void runHandlers());
  // Comparing the whole list of calls also proves that one press sends one event.
  expect(send.mock.calls).toEqual([[event, { merge: true }]]);
});

test.each([
  ['Continue to signup', 'NEXT'],
  ['Retry login with a different account', 'LOGIN_FLOW_2'],
])('%s sends %s', (title, event) => {
  const send = renderScreen('AccountNotExist', AccountNotExist, { screen: 'LandingLogin' });
  fireEvent.press(screen.getByRole('button', { name: title }));
  // The buttons send the bare event, so an added options object would fail here.
  expect(send.mock.calls).toEqual([[event]]);
});
