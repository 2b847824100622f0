/*
 * Walks through the explanation screen inside the levels flow and checks the route reached by each
 * of its buttons, and that both going back and returning from the link end on `LinkLater` alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderLevels } from '@/flows/levels/testing';
import { UnlinkedHowItWorks } from './UnlinkedHowItWorks';

/**
 * The async `act` lets updates that follow the press settle before the next expectation.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('linking starts here, and ends where the user lives without a bank; so does the way back', async () => {
  const { container, route, routes, send } = renderLevels({
    start: 'LinkLater',
    screens: { UnlinkedHowItWorks },
    others: ['LinkLater', 'PlaidLink', 'SampleTutorial'],
  });
  const explain = () => act(() => container.navigate('UnlinkedHowItWorks'));
  explain();
  await press('Link Account');
  expect(route()).toMatchObject({ name: 'PlaidLink', params: { prevState: 'LinkLater' } });
  // The event is built from the origin, "LinkLater" in capitals, and must take the explanation off
  // the stack too.
  await send('BACK_TO_LINKLATER');
  expect(routes()).toEqual(['LinkLater']);

  explain();
  await press('Try it with sample expenses');
  expect(route()).toMatchObject({ name: 'SampleTutorial', params: { flow: 'UNLINKED_SCREEN' } });
  act(() => container.goBack());
  await press('Back');
  expect(routes()).toEqual(['LinkLater']);
});
