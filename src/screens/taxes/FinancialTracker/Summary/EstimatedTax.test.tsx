/*
 * Checks that a state of residence is saved together with the rest of the address. The first test
 * works through the screen and its sheet, with a save that fails before one that succeeds; the
 * second drives the hook directly. `failing` names the requests that are to fail and is cleared
 * before the next attempt. Both compare the whole answer, so a lost field would show.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { PRESS_LOCK_MS } from '@/kit/Buttons/pressLock';
import { expectReports } from '@/platform/crashReporting/testing';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { useResidence } from '../hooks/useResidence';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

const questionId = TAX_PROFILE_QUESTIONS.HOME_ADDRESS;
/**
 * The state is a list, empty here; a single choice makes it a list of one.
 */
const HOME = {
  number_and_street: '1 Main St',
  apartment_number: '2',
  city: 'Denver',
  state: [],
  zip_code: '80201',
};

/**
 * Reads the store anew on each call, so it serves before and after a save.
 */
const savedHome = () => {
  const { taxProfile, appYear } = getState();
  return taxProfile[appYear].details[questionId].answer;
};

test('a state joins the address it belongs to, and the tax follows', async () => {
  // The failed save below is meant to raise this report.
  expectReports('postTaxProfileQuestionFailedInFT');
  const { press, failing } = await openScreen('FinancialTracker', undefined, {
    before: () =>
      dispatch(saveTaxProfileAnswerToStore({ questionId, answer: HOME }, getState().appYear)),
  });
  await press(/^EST. TAX YTD/);
  await press('Add state');
  await press('Colorado', 'radio');
  failing.add('save_tax_profile_question');
  // Fake timers let the press lock run out at once; otherwise the second press on 'Select' could
  // still fall within the lock of the first.
  jest.useFakeTimers();
  await press('Select');
  act(() => jest.advanceTimersByTime(PRESS_LOCK_MS));
  screen.getByText('Your state could not be saved. Please try again.');
  expect(savedHome()).toEqual(HOME);
  failing.clear();
  await press('Select');
  jest.useRealTimers();
  expect(savedHome()).toEqual({ ...HOME, state: ['Colorado'] });
  screen.getByText('State tax\u00A0- Colorado');
  expect(screen.queryByText('Add state')).toBeNull();
});

test('nothing is saved over an address that has not arrived', async () => {
  const { failing, send } = await startSession({ scenario: 'returning' });
  const { appYear } = getState();
  // Sends the address to the backend without the app's own save action, so that the hook has to
  // load it.
  await send('POST', '/tax_engine/save_tax_profile_question_v2/', {
    question_id: questionId,
    answer: HOME,
    years: [appYear],
  });
  const { result } = renderHook(() => useResidence(appYear), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // A failed load must answer false, since the sheet opens its states only on true. The later save
  // then joins Texas to the loaded address.
  failing.add('tax_profile');
  expect(await act(() => result.current.load())).toBe(false);
  failing.clear();
  expect(await act(() => result.current.load())).toBe(true);
  await act(() => result.current.save(['Texas']));
  expect(savedHome()).toEqual({ ...HOME, state: ['Texas'] });
});
