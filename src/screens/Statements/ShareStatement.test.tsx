/*
 * Renders each of the two screens alone in a stack, lets the email request reject and presses the
 * button that sends it. The error text must appear and the levels machine must receive nothing.
 * The store is the real one, while the machine is a bare tuple whose second element is the mock
 * `send`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createPlainStack } from '@/common/navigation/testing';
import { LevelsMachineContext } from '@/flows/levels/context';
import { sendEmailRequestCsv } from '@/services/api/transactions';
import { store } from '@/store';
import { EmailSent } from './EmailSent';
import { ShareStatement } from './ShareStatement';

// Only the request is replaced; the other exports of the module stay real for whatever else the
// screens import.
jest.mock('@/services/api/transactions', () => ({
  ...jest.requireActual('@/services/api/transactions'),
  sendEmailRequestCsv: jest.fn(),
}));

const Stack = createPlainStack();

test.each([
  ['Request email', ShareStatement],
  ['Request Again', EmailSent],
])('"%s" that fails says so and leads nowhere', async (title, component) => {
  jest.mocked(sendEmailRequestCsv).mockRejectedValue(new Error('Status 500'));
  const send = jest.fn();
  render(
    <Provider store={store}>
      <LevelsMachineContext.Provider value={{ levelsMachine: [{}, send, {}] } as never}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Screen" component={component as never} />
          </Stack.Navigator>
        </NavigationContainer>
      </LevelsMachineContext.Provider>
    </Provider>,
  );
  // The async `act` lets the rejected promise settle and the state updates that follow it be drawn
  // before the checks.
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: title })));
  expect(await screen.findByText('An Error Occurred')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();
});
