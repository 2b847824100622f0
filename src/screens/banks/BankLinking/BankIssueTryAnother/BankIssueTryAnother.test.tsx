/*
 * Opens the screen on top of a failed link and checks, for each of its two buttons, which routes
 * remain and which params the top one has.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderLevels } from '@/flows/levels/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { startSession } from '@/services/testing';
import { BankIssueTryAnother } from './BankIssueTryAnother';

test.each([
  ['Try another institution', ['tabBarScreens', 'PlaidLink'], { invokeKey: 'BankIssueTryAnother' }],
  ['Back', ['tabBarScreens'], undefined],
])('%s leaves the failed link behind', async (button, left, params) => {
  await startSession({ scenario: 'returning' });
  const { route, routes } = renderLevels({
    start: 'tabBarScreens',
    routes: [
      { name: 'tabBarScreens' },
      { name: 'PlaidLink', params: { invokeKey: 'failed' } },
      { name: 'BankIssueTryAnother' },
    ],
    screens: { BankIssueTryAnother },
    others: ['tabBarScreens', 'PlaidLink'],
  });
  // Pressing the hardware back button must leave this screen on top.
  act(() => void runHandlers());
  expect(route()?.name).toBe('BankIssueTryAnother');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: button })));
  expect(routes()).toEqual(left);
  // The key tells the newly opened link from the old one, whose key was 'failed'.
  expect(route()?.params).toEqual(params);
});
