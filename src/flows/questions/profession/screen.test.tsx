/*
 * Mounts the profession screen in a real navigator and follows one answer out of it, forward by
 * the button and back by the hardware key. Only the three callbacks are mocks, so the picker, the
 * search and the store code run as they are.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createPlainStack } from '@/kit/navigation/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import '@/store';
import { QuestionProfessionScreen } from './QuestionProfessionScreen';

const Stack = createPlainStack();

test('the screen hands on what was chosen, also by the back key, and waits for a choice', async () => {
  const [saveAnswer, getNextQuestion, getPreviousQuestion] = [jest.fn(), jest.fn(), jest.fn()];
  const question = (
    <QuestionProfessionScreen
      appFlow="TaxProfile"
      primaryButtonTitle="Done"
      allProfessions={[{ title: 'Baker' }]}
      saveAnswer={saveAnswer}
      getNextQuestion={getNextQuestion}
      getPreviousQuestion={getPreviousQuestion}
    />
  );
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Question">{() => question}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Nothing is chosen yet, so the button is disabled and the press must not save.
  await fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(saveAnswer).not.toHaveBeenCalled();
  await fireEvent.changeText(screen.getByPlaceholderText('Nurse, Real Estate Agent, etc.'), 'bak');
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Baker' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  // The forward way calls both callbacks with the question's id and the texts; 22 is the id of the
  // profession question.
  expect(saveAnswer).toHaveBeenCalledWith(22, ['Baker']);
  expect(getNextQuestion).toHaveBeenCalledWith(22, ['Baker']);

  await act(async () => expect(runHandlers()).toBe(true));
  // Going back saves once more, so the count is one from the button plus one from the back key.
  expect(saveAnswer).toHaveBeenCalledTimes(2);
  expect(getPreviousQuestion).toHaveBeenCalledTimes(1);
});
