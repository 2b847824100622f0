/*
 * Opens the filing with the current year selected instead of the filing year, and checks the ways
 * on from there: switching at once, switching after the backend took back the filed answer, and
 * going back. The argument of open decides whether the filing year counts as filed, and so which
 * way a press on the switch button takes. Each test then compares the selected year and the stored
 * answer with the route stack, so that neither moves without the other.
 */
import { screen } from '@testing-library/react-native';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import { recordedCalls } from '@/platform/recorder';
import { setCurrentYear } from '@/services/actions/session';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import { openFiling, unhurried } from '../testing';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const SAVE = '/tax_engine/save_tax_profile_question_v2/';
const SWITCH = `Switch to ${TAX_FILING_YEAR}`;

/**
 * The answer is stored for the filing year before the current year is selected; together they
 * bring up the switch step, which the heading below confirms.
 */
const open = async (isFiled: boolean) => {
  const app = await openFiling(undefined, () => {
    const answer = { questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES, answer: isFiled };
    dispatch(saveTaxProfileAnswerToStore(answer, TAX_FILING_YEAR));
    dispatch(setCurrentYear(APP_CURR_YEAR));
  });
  screen.getByText(`${APP_CURR_YEAR} tax filing window hasn’t opened yet`);
  const saved = () => app.sent.filter(({ url }) => url.endsWith(SAVE)).map(({ data }) => data);
  // Saves sent while the filing opened are counted here and cut off later, so saved() holds only
  // what the test itself caused.
  const before = saved().length;
  return { ...app, press: unhurried(app.press), saved: () => saved().slice(before) };
};
/**
 * The selected year and the filed answer as a pair, read afresh on each call.
 */
const years = () => [getState().appYear, getFiledTaxesAnswerForPrevYear(getState())];

test('a year that is not filed is selected at once, and the filing begins', async () => {
  const { press, steps, saved } = await open(false);
  await press(SWITCH);
  expect([years(), steps()]).toEqual([[TAX_FILING_YEAR, false], ['FileTaxReturnIntro']]);
  // An answer that is already false needs no correction, so nothing may be sent.
  expect(saved()).toEqual([]);
  screen.getByText(`Year switched to ${TAX_FILING_YEAR}`);
  expect(JSON.stringify(recordedCalls())).toContain('tax_filing_switch_base_year');
});

test('a year that counts as filed is selected only once the backend takes that back', async () => {
  const { press, steps, saved, failing } = await open(true);
  // For a filed year this press only opens the overlay; the switch itself starts with 'Switch
  // year' inside it.
  await press(SWITCH);
  failing.add(SAVE);
  await press('Switch year');
  // After a failed save both the year and the answer must be the old ones, and the step must still
  // be there for another try.
  expect([years(), steps()]).toEqual([[APP_CURR_YEAR, true], ['FiledTaxesPrevYear']]);
  screen.getByText('The year could not be switched. Please try again.');
  expect(screen.queryByText(`Year switched to ${TAX_FILING_YEAR}`)).toBeNull();

  failing.clear();
  await press(SWITCH);
  await press('Switch year');
  expect([years(), steps()]).toEqual([[TAX_FILING_YEAR, false], ['FileTaxReturnIntro']]);
  // The answer is taken back for the filing year alone, not for the year that was selected before.
  expect(saved().at(-1)).toEqual({ question_id: 39, answer: false, years: [TAX_FILING_YEAR] });
  // The expenses of the new year must be in the store as well, not just its number.
  expect(getState().transactionsData.allYearsExpenses[TAX_FILING_YEAR].length).toBeGreaterThan(0);
});

test('who wants to keep the year goes back to the More tab', async () => {
  const { press, routes } = await open(false);
  await press('Go back');
  expect(routes()).toEqual(['tabBarScreens']);
  screen.getByRole('button', { name: 'Tax filing' });
  // Going back must leave the selected year alone.
  expect(getState().appYear).toBe(APP_CURR_YEAR);
});
