/*
 * Runs the state selection inside the whole app against a test backend, through one failed and one
 * successful save. It shows that a failure keeps the user on the screen, that a retry respects
 * what another device has saved meanwhile, and that only the selected year changes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { setQtcFlowType } from '../flow/actions';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

// The functions left real let promises settle while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const questionId = TAX_PROFILE_QUESTIONS.EARNING_STATES;
const statesOf = (year: number) => getState().taxProfile[year]?.details[questionId]?.answer;

test('the states of the year that is paid for are kept once the backend has them, and only there', async () => {
  const { failing, hold, release, sent, ...app } = await openScreen(
    'QtcFlow',
    { screen: 'QtcStateSelection' },
    {
      before: () => {
        dispatch(setQtcFlowType('LAST_YEAR_TAX'));
        for (const year of [APP_PREV_YEAR, APP_CURR_YEAR])
          dispatch(saveTaxProfileAnswerToStore({ questionId, answer: ['Oregon'] }, year));
      },
    },
  );
  const press = async (...button: Parameters<typeof app.press>) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(...button);
  };
  // Oregon was the only state, so removing it leaves nothing to save and Next is disabled.
  await press('Remove Oregon');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  expect(screen.queryByText('Alaska')).toBeNull();
  // The list appears only with the drawer at full height, which focusing the search brings about.
  act(() => void fireEvent(screen.getByPlaceholderText('Search'), 'focus'));
  await press('Alaska', 'checkbox');

  // Another device adds Ohio for the same year while this screen still knows only Oregon.
  const answer = ['Oregon', 'Ohio'];
  const onOtherDevice = { question_id: questionId, answer, years: [APP_CURR_YEAR] };
  await app.session.send('POST', '/tax_engine/save_tax_profile_question_v2/', onOtherDevice);
  failing.add('save_tax_profile_question_v2');
  await press('Next');
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('Your states could not be saved. Please try again.');
  // After the failure the store holds the backend's answer, not the selection made here.
  expect(statesOf(APP_CURR_YEAR)).toEqual(answer);

  failing.clear();
  hold('save_tax_profile_question_v2');
  // Forgets the earlier requests, so the count below covers the second save alone.
  sent.length = 0;
  await press('Next');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await act(async () => release());
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1);
  // The user's changes, Oregon removed and Alaska added, are applied to the other device's Oregon
  // and Ohio; Ohio survives.
  expect(statesOf(APP_CURR_YEAR)).toEqual(['Alaska', 'Ohio']);
  expect(statesOf(APP_PREV_YEAR)).toEqual(['Oregon']);
  expect(screen.queryByText('Select state for tax filing')).toBeNull();
});
