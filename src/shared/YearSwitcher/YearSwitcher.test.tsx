/*
 * Runs the year sheet inside the app's own screen and store, and checks the selected year after
 * each step. `openSheet` saves whether last year's return is filed, selects the current year and
 * opens the sheet, so both tests start from the same place and differ in that one answer.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));
// The clock is faked so that tests can skip waiting times. The three functions named here stay
// real, so that awaited work can go on while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const openSheet = async (isPrevFiled: boolean) => {
  const app = await openScreen('tabBarScreens', undefined, { below: null });
  await act(async () => {
    const answer = { questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES, answer: isPrevFiled };
    await dispatch(saveTaxProfileQuestion({ ...answer, appYear: APP_PREV_YEAR }));
    // Comes after the save for last year, so that each test starts on the current year and has
    // something to switch.
    dispatch(setCurrentYear(APP_CURR_YEAR));
    await app.session.settled();
  });
  const press = async (name: string | RegExp, role?: 'radio') => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(name, role);
    act(() => jest.advanceTimersByTime(0));
  };
  await press(/^Tax year/);
  return { ...app, press };
};

test('a year is switched at once, and the totals of the new one are loaded', async () => {
  const { press } = await openSheet(false);
  // Matches the beginning only, as the label may go on after the year.
  await press(new RegExp(`^Year ${APP_PREV_YEAR}`), 'radio');
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  screen.getByText(`Year switched to ${APP_PREV_YEAR}`);
  expect(getState().txnsTotalSummary.data[0].year).toBe(APP_PREV_YEAR);
});

test('a year whose return counts as filed is asked about first, and stays when that fails', async () => {
  const { press, failing } = await openSheet(true);
  await press(new RegExp(`^Year ${APP_PREV_YEAR}`), 'radio');
  // Choosing the filed year has only led to the question.
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  screen.getByText(`${APP_PREV_YEAR} Tax Filing Is Marked Complete`);

  // Makes the save behind the switch fail, which must leave the year alone and the question open;
  // the second press on the same button relies on that.
  failing.add('save_tax_profile_question');
  await press('Switch year');
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  screen.getByText('The year could not be switched. Please try again.');

  failing.clear();
  await press('Switch year');
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  // The question is gone, so the sheet has closed after the successful try.
  expect(screen.queryByText('Switch year')).toBeNull();
});
