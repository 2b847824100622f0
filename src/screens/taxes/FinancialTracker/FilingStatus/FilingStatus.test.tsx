/*
 * Tests the filing status question both on its own route and in place of tracker figures that
 * failed to load. The store and the test backend each hold an answer, and the cases set them
 * separately. Failures are switched on by a piece of the request's address.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { PRESS_LOCK_MS } from '@/kit/Buttons/pressLock';
import type { TestSession } from '@/services/testing';
import { SET_USER_VISITED_SCREEN } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

const QUESTION = 'What is your tax filing status?';
const SUMMARY_TITLE = 'YOUR YEAR TO DATE SUMMARY';
const SAVE = 'save_tax_profile_question';
const question_id = TAX_PROFILE_QUESTIONS.FILING_STATUS;

/**
 * Changes the store alone, without a request to the backend.
 */
const answerInApp = (answer: string) =>
  dispatch(saveTaxProfileAnswerToStore({ questionId: question_id, answer }, getState().appYear));
const answerOnBackend = ({ send }: TestSession, answer: string) =>
  send('POST', '/tax_engine/save_tax_profile_question_v2/', {
    question_id,
    answer,
    years: [getState().appYear],
  });

test('the question stays until its answer is saved, then gives way to the tracker', async () => {
  const { press, failing, routes } = await openScreen(
    'FinancialTracker.FTMaritalStatus',
    undefined,
    { before: () => answerInApp('') },
  );
  screen.getByText(QUESTION);
  // An empty answer in the store leaves no radio chosen, so there is nothing to confirm yet.
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('Head of household', 'radio');
  failing.add(SAVE);
  // Fake timers let the press lock run out at once; the second Confirm has to come after it to
  // count.
  jest.useFakeTimers();
  await press('Confirm');
  act(() => jest.advanceTimersByTime(PRESS_LOCK_MS));
  screen.getByText('Your filing status could not be saved. Please try again.');
  failing.clear();
  await press('Confirm');
  jest.useRealTimers();
  // The question is gone from the routes because it was replaced, not covered.
  expect(routes()).toEqual(['tabBarScreens', 'FinancialTracker']);
  screen.getByText(SUMMARY_TITLE);
});

test('figures that lack the filing status are loaded once it is told', async () => {
  const { press } = await openScreen('FinancialTracker', undefined, {
    before: (session) => {
      // A known visitor gets the figures rather than the setup steps once they have loaded.
      dispatch({ type: SET_USER_VISITED_SCREEN, payload: { screenName: 'FINANCIAL_TRACKER' } });
      // Both sides have to lack the answer: the backend, so that the figures fail, and the store,
      // because an answer found there would show the error instead of the question.
      answerInApp('');
      void answerOnBackend(session, '');
    },
  });
  screen.getByText(QUESTION);
  await press('Single', 'radio');
  await press('Confirm');
  expect(screen.queryByText(QUESTION)).toBeNull();
  screen.getByText(SUMMARY_TITLE);
});

test('other failures, also by a page of HTML, end with an error and a way back', async () => {
  const { press, routes } = await openScreen('FinancialTracker', undefined, {
    // The body is then a string instead of an object, which the search for the filing status has
    // to cope with.
    before: ({ answeredByPage }) => answeredByPage.add('fin_tracker_details'),
  });
  expect(screen.queryByText(QUESTION)).toBeNull();
  await press('Go Back');
  expect(routes()).toEqual(['tabBarScreens']);
});
