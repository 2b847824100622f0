import { act } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';
import { saveAnswers } from '@/taxProfile/testing';
import type { editors } from './editors';

export const answerOf = (question: number) =>
  getCurrentAppYearTaxProfileQuestionDetails(getState(), question).answer;

type Options = {
  /** By question. */
  answers?: Record<number, unknown>;
  /** Opens the editor for a flow that needs certain answers. */
  appFlow?: string;
};

/** Opens an editor of the tax profile. Its buttons may be pressed again at once. */
export const openEditor = async (editor: keyof typeof editors, options: Options = {}) => {
  const { answers = {}, appFlow } = options;
  const before = () => void saveAnswers(answers);
  const app = await (appFlow
    ? openScreen('ReviewTaxProfile', { screen: `Review${editor}`, params: { appFlow } }, { before })
    : openScreen('TaxProfile', { screen: `TaxProfile${editor}` }, { before }));
  app.sent.length = 0;
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const press: typeof app.press = async (...target) => {
    await act(() => jest.advanceTimersByTimeAsync(500));
    await app.press(...target);
  };
  return { ...app, press };
};
