/*
 * Mounts the classic questions in a stack navigator, presses options, Next and the hardware back
 * button, and checks what reaches the callbacks of the flow. The module for hardware back is
 * mocked so that the test holds the handler and can call it itself. Each row of the table gives a
 * saved answer, the labels to press, and the question id and answer that must be saved.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { createPlainStack } from '@/kit/navigation/testing';
import type { AnyScreen } from '@/kit/navigation/types';
import { BusinessMeals, BusinessTravel, QuestionNewWorkType } from '.';

/**
 * The mock prefix is what allows the factory below to use this variable, since jest lifts
 * jest.mock above the rest of the code.
 */
let mockPressBack = () => false;
jest.mock('@/platform/hardwareBack', () => ({
  ...jest.requireActual('@/platform/hardwareBack'),
  // Each registration replaces the one before, so a press on back runs the newest handler with the
  // newest selection.
  onHardwareBack: (handler: () => boolean) => {
    mockPressBack = handler;
    return () => undefined;
  },
}));

const Stack = createPlainStack();
const show = (question: ReactElement) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Question">{() => question}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

const MEALS = ['Never', 'Mostly (>5/month)'];
const TRAVEL = ["No, I don't", 'Rideshare/Public transport', 'Flights'];

test.each<[string, AnyScreen, unknown, (string | RegExp)[], number, unknown]>([
  ['one answer', BusinessMeals, '', MEALS, 29, 'Mostly (>5/month)'],
  ['the same answer again', BusinessMeals, 'Never', ['Never'], 29, 'Never'],
  ['ways to travel', BusinessTravel, [], TRAVEL, 27, ['Public Transport', 'Flights']],
  ['no travel', BusinessTravel, ['Flights'], ["No, I don't"], 27, ["I don't"]],
  [
    'an answer in its old form',
    QuestionNewWorkType,
    'Both Freelance and W2 employee',
    [/^Salaried/, /^Business/],
    21,
    ['Self employed', 'Business owner'],
  ],
])('%s', (_, Question, answer, presses, id, expected) => {
  const calls = {
    saveAnswer: jest.fn(),
    getNextQuestion: jest.fn(),
    getPreviousQuestion: jest.fn(),
  };
  show(<Question answer={answer} appFlow="TaxProfile" {...calls} />);
  for (const name of presses) fireEvent.press(screen.getByLabelText(name));
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(calls.getNextQuestion).toHaveBeenCalledTimes(1);
  act(() => void expect(mockPressBack()).toBe(true));
  expect(calls.getPreviousQuestion).toHaveBeenCalledTimes(1);
  // Next saves once and back saves again. The answers are equal because getNextQuestion is a mock
  // and the question stays mounted with its selection.
  expect(calls.saveAnswer.mock.calls).toEqual([
    [id, expected],
    [id, expected],
  ]);
});

test('nothing chosen, no way on', () => {
  show(<BusinessTravel answer={['Flights']} appFlow="TaxProfile" />);
  expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled();
  // Pressing the only chosen way to travel takes it back and leaves an empty list.
  fireEvent.press(screen.getByLabelText('Flights'));
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
});
