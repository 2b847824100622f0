/*
 * Walks through the questions before and after the sign-up as a person would, by pressing controls
 * found by role and name. The real store is used, along with a started session whose requests can
 * be made to fail. Each test calls open, which renders the flow at a given start, then moves with
 * send, press or the hardware back key and checks the route and the stored answers. Each of those
 * steps waits on fake time, so its animations and requests can finish before the next check.
 */
import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { renderLevels } from '@/flows/levels/testing';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { SET_PRE_SIGNUP_BUCKET_ID } from '@/store/actionTypes';
import { OnboardingQuestionsStack } from './OnboardingQuestionsStack';
import { PostSignUpQuestionsStack } from './PostSignUpQuestionsStack';

jest.mock('@/platform/animation', () => ({ Animation: () => null }));
jest.mock('@gorhom/bottom-sheet', () => require('@/common/BottomSheet/kitForTests'));
/**
 * Jest lifts jest.mock above the other statements and lets its factory refer to outer variables
 * only if their names begin with "mock".
 */
const mockBackHandlers: (() => boolean)[] = [];
jest.mock('@/platform/hardwareBack', () => ({
  ...jest.requireActual('@/platform/hardwareBack'),
  // Keeps the handlers in order of registration and, like the real function, returns the means to
  // unsubscribe.
  onHardwareBack: (handler: () => boolean) => {
    mockBackHandlers.push(handler);
    return () => void mockBackHandlers.splice(mockBackHandlers.indexOf(handler), 1);
  },
}));

const { dispatch, getState } = store;

const wait = async (ms: number) => {
  // Promises and timers may wait for each other, so the time is spent in four parts with a real
  // setImmediate turn before each: wait(1200) advances 4 times 300 ms.
  for (let turn = 0; turn < 4; turn += 1) {
    await act(async () => {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(ms / 4);
    });
  }
};

const open = async (start: string) => {
  const { failing } = await startSession({ speed: 1 });
  dispatch({ type: SET_PRE_SIGNUP_BUCKET_ID, bucketId: PRE_SIGNUP_BUCKETS.ONB_REVAMP });
  const { service, route } = renderLevels({
    start,
    screens: {
      OnboardingQuestions: OnboardingQuestionsStack,
      PostSignUpQuestions: PostSignUpQuestionsStack,
    },
    others: ['Welcome', 'EnterName', 'FantasticWork', 'PostSignUpFantasticWork'],
  });
  await wait(100);
  const send = async (event: string) => {
    act(() => service.send(event));
    await wait(1200);
  };
  return { failing, send, where: () => route()?.name };
};

const press = async (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(1200);
};
const pressHardwareBack = async () => {
  // The newest handler is asked first, and the first one to return true ends the search. The copy
  // keeps reverse from changing the registered order and lets handlers unsubscribe during the
  // loop.
  act(() => void [...mockBackHandlers].reverse().some((handler) => handler()));
  await wait(1200);
};
const answerTo = (id: number) => getState().preSignUpQuestions[id]?.answer;

beforeEach(() => {
  // The helper wait awaits setImmediate, so that one must stay real; faked, it would never fire
  // there.
  jest.useFakeTimers({ now: Date.parse('2026-06-15T12:00:00Z'), doNotFake: ['setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('a newcomer answers, goes back by the key and finds the answers kept', async () => {
  const { send, where } = await open('Welcome');
  await send('NEXT');
  expect(where()).toBe('IntentQuestion');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('checkbox', 'Finding every deduction');
  await press('button', 'Next');
  await press('checkbox', /^Salaried employee/);
  await press('button', 'Next');
  expect(where()).toBe('W2LessSuited');
  await pressHardwareBack();
  expect(where()).toBe('QuestionNewWorkType');
  await press('checkbox', /^Self-employed/);
  await press('button', 'Next');
  expect(where()).toBe('WorkFromHome');
  await press('radio', 'Yes');
  await pressHardwareBack();
  expect(where()).toBe('QuestionNewWorkType');
  expect(answerTo(Q.WFH)).toBe('Yes');
  // The second visit adds to the first answer instead of replacing it.
  expect(answerTo(Q.WORK_TYPE)).toEqual(['Salaried employee', 'Self employed']);
  await press('button', 'Next');
  expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked();
  expect(getState().initialOnboardingQuestions.deductionCategoriesCount).toBeGreaterThan(30);
});

test('after the sign-up a failed save keeps the question and its answer', async () => {
  const { failing, send, where } = await open('EnterName');
  await send('ENTER_NAME_SUCCESS');
  expect(where()).toBe('QuestionNewWorkType');
  await press('checkbox', /^Self-employed/);
  // From here requests fail, so Next must leave the question where it is.
  failing.add('/api/');
  await press('button', 'Next');
  expect(where()).toBe('QuestionNewWorkType');
  failing.clear();
  await press('button', 'Go Back');
  // No option is pressed again: moving on now shows that the answer outlived the failure.
  await press('button', 'Next');
  expect(where()).toBe('WorkFromHome');
});
