/*
 * Checks openScreen with its default scenario and with the onboarding one.
 */
import { screen } from '@testing-library/react-native';
import { openScreen } from './testing';

test('a screen opens by its name, with what the user has', async () => {
  const { route } = await openScreen('PossibleCards');
  expect(route()?.name).toBe('PossibleCards');
  screen.getByRole('radio', { name: 'One at a time' });
});

test('a step of onboarding runs on the levels machine', async () => {
  // The undefined fills the place of the params, as the options come third.
  const { route, send } = await openScreen('ConnectStatementsIntro', undefined, {
    scenario: 'onboarding',
  });
  // The route is read only once the event has been handled.
  await send('UPLOAD_STATEMENTS');
  expect(route()?.name).toBe('UploadStatementSteps');
});
