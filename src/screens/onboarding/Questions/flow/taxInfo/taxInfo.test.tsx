/*
 * Tests the tax question stack through its rendered screen. Each test starts a session, opens a
 * question by its id, presses controls found by role and name, and then checks the store or the
 * events passed to `send`. The clock is faked except for setImmediate, so delays pass only when a
 * helper advances it. Requests are made to fail through `failing` or kept waiting through `hold`
 * until `release`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { renderScreen } from '@/screens/onboarding/Login/testing';
import { setCurrentYear } from '@/services/actions/session';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { goToTaxInfoQuestionByQID } from '@/store/slices/taxInfoRTOnboardingQuestions';
import {
  fetchTaxProfileDetails,
  setAllYearsTaxProfileDetailsToStore,
  setTaxProfilePending,
} from '@/taxProfile/backendActions';
import { TaxInfoQuestionsStack } from './TaxInfoQuestionsStack';

const { dispatch, getState } = store;

/**
 * Each turn lets pending promises finish and then runs the timers that are due at once, since one
 * result may set off another. Six turns are a fixed bound, not a check that all work has ended.
 */
const settle = async () => {
  for (let turn = 0; turn < 6; turn += 1) {
    await act(async () => {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(0);
    });
  }
};

/**
 * The year and the question are set before rendering, because the screen's hook picks its
 * questions and first answers when it mounts.
 */
const open = async (questionId: number, answers: Record<number, { answer: unknown }> = {}) => {
  const { failing, hold, release } = await startSession({ speed: 1 });
  dispatch(setCurrentYear(APP_PREV_YEAR) as never);
  dispatch(goToTaxInfoQuestionByQID(questionId));
  const send = renderScreen('TaxInfoQuestions', TaxInfoQuestionsStack);
  await settle();
  // The profile arrives only after the screen has opened.
  const details = { [APP_PREV_YEAR]: answers, [APP_CURR_YEAR]: answers };
  act(() => void dispatch(setAllYearsTaxProfileDetailsToStore(details)));
  await settle();
  return { failing, hold, release, send };
};

/**
 * getByRole throws when no control or more than one matches, so a press also asserts that exactly
 * one such control is there.
 */
const press = async (role: 'button' | 'radio' | 'checkbox', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
  // A button takes the next press only a moment later.
  await act(async () => void (await jest.advanceTimersByTimeAsync(1000)));
  await settle();
};

beforeEach(() => {
  // setImmediate stays real because `settle` awaits it; faked, it would never fire there.
  jest.useFakeTimers({ now: Date.parse('2026-06-15T12:00:00Z'), doNotFake: ['setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('a failed save of the last question can be repeated', async () => {
  const { failing, send } = await open(Q.INCOME_SOURCES, {
    [Q.WORK_TYPE]: { answer: ['Self employed'] },
  });
  // Only the work type was stored, no income answer, and still this box starts checked.
  expect(screen.getByRole('checkbox', { name: 'Freelancing' })).toBeChecked();
  await press('checkbox', 'Other');
  failing.add('/api/');
  await press('button', 'Next');
  expect(send).not.toHaveBeenCalled();
  // The two picks are not in the stored answer after the failure, so the repeated save has to take
  // them from the hook's local answers.
  expect(getState().taxProfile[APP_PREV_YEAR].details[Q.INCOME_SOURCES]?.answer).toEqual([]);

  // Only what tells of the failure goes, as by its button.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await press('button', 'Next');
  // Here the button only closes the failure notice: the flow's own way back would have sent PREV.
  await press('button', 'Go back');
  expect(send).not.toHaveBeenCalled();

  failing.clear();
  await press('button', 'Next');
  // Comparing the whole call list also proves that the two failed tries sent nothing.
  expect(send.mock.calls).toEqual([['NEXT']]);
  // The session stands in the previous year, so reading the current one shows that the save
  // reaches both.
  expect(getState().taxProfile[APP_CURR_YEAR].details[Q.INCOME_SOURCES]?.answer).toEqual([
    'Freelancing',
    'Income from other sources',
  ]);
});

test('a reload of the profile leaves an answer alone, and who goes back while it is saved is not led on', async () => {
  const { hold, release, send } = await open(Q.FILING_STATUS);
  // Runs the hardware back handlers without settling, so the held save is still open afterwards.
  const pressBack = () => act(() => void runHandlers());
  await press('radio', 'Single');
  act(() => void dispatch(setTaxProfilePending()));
  expect(screen.getByRole('radio', { name: 'Single' })).toBeChecked();
  hold('/save_tax_profile');
  await press('button', 'Next');
  pressBack();
  // `send` is a mock and moves nothing, so the store is taken to the earlier question and back by
  // hand.
  for (const question of [Q.SEPARATE_OFFICE, Q.FILING_STATUS])
    act(() => void dispatch(goToTaxInfoQuestionByQID(question)));
  await press('radio', 'Head of household');
  release();
  await settle();
  // Next was step 1 and back was step 2, so the released save finds itself outdated and sends no
  // NEXT.
  expect(send.mock.calls).toEqual([['PREV']]);
  await press('button', 'Next');
  expect(send.mock.calls).toEqual([['PREV'], ['NEXT']]);
});

test('a return that is not filed asks for the extension, and only then switches the year', async () => {
  const { failing, send } = await open(Q.FILED_TAXES);
  await press('radio', 'Not filed');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('radio', 'Yes');
  await press('radio', 'Filed');
  failing.add('/api/');
  await press('button', 'Next');
  // The year may switch only after a successful save, so a failed one must leave it alone.
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  failing.clear();
  await press('button', 'Go back');
  await press('button', 'Next');
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  expect(send.mock.calls).toEqual([['NEXT']]);
});

test('a question that the date has taken away is passed over', async () => {
  // The date is moved before opening, because the list of questions is fixed when the hook mounts.
  jest.setSystemTime(Date.parse('2026-11-01T12:00:00Z'));
  const { send } = await open(Q.FILED_TAXES);
  expect(send.mock.calls).toEqual([['NEXT']]);
  act(() => void dispatch(goToTaxInfoQuestionByQID(Q.INCOME_SOURCES)));
  await settle();
  expect(screen.getByText('Select all income sources that apply to you')).toBeTruthy();
  // Income sources is still in the list, so moving there must not trigger a second skip.
  expect(send).toHaveBeenCalledTimes(1);
});

test('without the tax profile the user can try again or go back', async () => {
  // `open` is not used here, since it would put a profile into the store itself.
  const { failing } = await startSession({ speed: 1 });
  failing.add('/get_tax_profile');
  dispatch(fetchTaxProfileDetails() as never);
  dispatch(goToTaxInfoQuestionByQID(Q.FILING_STATUS));
  const send = renderScreen('TaxInfoQuestions', TaxInfoQuestionsStack);
  await settle();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(send.mock.calls).toEqual([['PREV']]);
  failing.clear();
  await press('button', 'Try again');
  // The answer that the backend has kept.
  expect(screen.getByRole('radio', { name: 'Single' })).toBeChecked();
});
