/*
 * Plays the screen's timeline with fake timers and checks what stands there at each stage and
 * which navigation events are sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { store } from '@/store';
import { saveDeductionCategoriesCount } from '@/store/slices/initialOnboardingQuestions';
import { savePreSignUpAnswerById } from '../../questions/preSignUpAnswers';
import { renderStep } from '../testing';
import { FantasticWorkWrapper } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * The count goes into the store before the render, because the counter takes it at the mount.
 */
const open = (count: number) => {
  store.dispatch(saveDeductionCategoriesCount(count));
  const route = { key: 'a', name: 'FantasticWork' } as const;
  return renderStep(<FantasticWorkWrapper route={route} />);
};
const button = (name: string) => screen.getByRole('button', { name });

test('the counter follows the praise, shows the count of the start, and leads on', () => {
  const send = open(38);
  screen.getByText('Fantastic!');
  expect(runHandlers()).toBe(true);
  expect(send.mock.calls).toEqual([['PREV']]);

  pass(1900);
  expect(screen.queryByText('Fantastic!')).toBeNull();
  // The store changes after the mount but before the counting starts at 2300 ms. The counter must
  // still reach 38, while the carousel opened below shows the current 10.
  act(() => void store.dispatch(saveDeductionCategoriesCount(10)));
  pass(3500);
  expect(screen.getAllByLabelText('38', { includeHiddenElements: true }).length).toBeGreaterThan(0);

  act(() => void store.dispatch(savePreSignUpAnswerById(23, 'Yes')));
  fireEvent.press(button('View all'));
  screen.getByText('10 total deduction categories');
  screen.getByText('Work from home');
  fireEvent.press(button('Find my deductions'));
  expect(send).toHaveBeenLastCalledWith('NEXT');
});

test('without a category there is nothing to view, but a way on', () => {
  const send = open(0);
  // 5500 ms is past the 4300 ms at which the buttons begin to take touches. A count of 0 disables
  // "View all" but leaves the primary button working.
  pass(5500);
  expect(button('View all')).toBeDisabled();
  fireEvent.press(button('Find my deductions'));
  expect(send.mock.calls).toEqual([['NEXT']]);
});
