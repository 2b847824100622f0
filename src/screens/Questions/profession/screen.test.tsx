/*
 * Runs the profession screen inside a real navigator and checks that its button saves nothing
 * until a profession is ticked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createPlainStack } from '@/common/navigation/testing';
import '@/store';
import { QuestionProfessionScreen } from './QuestionProfessionScreen';

const Stack = createPlainStack();

test('the screen hands on what was chosen, and waits for a choice', async () => {
  // Both callbacks are bare mocks, so the test sees only what the screen passes to them.
  const [saveAnswer, getNextQuestion] = [jest.fn(), jest.fn()];
  const question = (
    <QuestionProfessionScreen
      appFlow="TaxProfile"
      primaryButtonTitle="Done"
      allProfessions={[{ title: 'Baker' }]}
      saveAnswer={saveAnswer}
      getNextQuestion={getNextQuestion}
    />
  );
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Question">{() => question}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Pressed first with nothing chosen. This has to come before the choice, because the mock
  // remembers its calls and the check below needs none.
  await fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(saveAnswer).not.toHaveBeenCalled();
  // Lower-case 'bak' has to find 'Baker', so the search must ignore case and accept part of a
  // title.
  await fireEvent.changeText(screen.getByPlaceholderText('Nurse, Real Estate Agent, etc.'), 'bak');
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Baker' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(saveAnswer).toHaveBeenCalledWith(22, ['Baker']);
  expect(getNextQuestion).toHaveBeenCalledWith(22, ['Baker']);
});
