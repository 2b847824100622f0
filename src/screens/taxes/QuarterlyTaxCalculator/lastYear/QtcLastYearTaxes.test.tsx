/*
 * Runs the whole question flow through the real screen: each test sets a year and an earning
 * state, answers page by page, and checks which question follows and what is sent at the end. The
 * helpers from open carry the flow, and they fail by themselves when the expected question or
 * field is not on screen. The order of the answers in a test is therefore part of what it checks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { QTC_FLOW_TYPE } from '@/constants/quarterlyTax';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { setQtcFlowType } from '../flow/actions';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

// The clock is faked so that press can jump ahead, while the three functions named here stay real
// and asynchronous work that relies on them proceeds without moving it.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const NOW = `What's your ${APP_CURR_YEAR} tax filing status?`;
const BEFORE = `What was your tax filing status in ${APP_PREV_YEAR}?`;
const TAXES = `How much tax did you pay in ${APP_PREV_YEAR}?`;
const SPOUSE = `How much tax did your spouse pay in ${APP_PREV_YEAR}?`;
const AGI = 'Do you know your Adjusted Gross Income (AGI)?';
const INCOME = `What was your Income in ${APP_PREV_YEAR}?`;
const JOINTLY = 'Married filing jointly';

const open = async (state = 'Oregon', year = APP_CURR_YEAR) => {
  const app = await openScreen(
    'QtcFlow',
    { screen: 'QtcLastYearTaxes' },
    {
      // The year and the profile must be in the store before the screen opens, since the first
      // page reads both as it renders.
      before: () => {
        dispatch(setCurrentYear(year));
        // The earning state decides whether a state tax field appears: Oregon has one, Texas does
        // not.
        const states = { questionId: TAX_PROFILE_QUESTIONS.EARNING_STATES, answer: [state] };
        dispatch(saveTaxProfileAnswerToStore(states, year));
        dispatch(setQtcFlowType(QTC_FLOW_TYPE.LAST_YEAR_TAX));
      },
    },
  );
  const press = async (...button: Parameters<typeof app.press>) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(...button);
  };
  // Looking up the header first makes each call also a check that this question is the one being
  // asked.
  const answer = async (question: string, option: string) => {
    screen.getByRole('header', { name: question });
    await press(option, 'radio');
    await press('Next');
  };
  const pay = async (fields: Record<string, string>) => {
    for (const [label, amount] of Object.entries(fields))
      fireEvent.changeText(screen.getByLabelText(label), amount);
    await press('Next');
  };
  // Reads the calculation requests sent so far, so an empty list shows that the flow has not
  // finished yet.
  const request = () =>
    app.sent
      .filter(({ url }) => url.includes('calc_qt_using_prev_year_tax'))
      .map(({ data }) => data);
  return { ...app, press, answer, pay, request };
};

const statusOf = (year: number) =>
  getState().taxProfile[year].details[TAX_PROFILE_QUESTIONS.FILING_STATUS]?.answer;

test('the taxes of both spouses are asked for, and what is withdrawn is not sent', async () => {
  const { answer, pay, press, pressBack, request } = await open();
  await answer(NOW, JOINTLY);
  await answer(BEFORE, 'Single');
  // Each status lands in the profile of its own year.
  expect([statusOf(APP_CURR_YEAR), statusOf(APP_PREV_YEAR)]).toEqual([JOINTLY, 'Single']);
  await pay({ 'Federal tax': '4000', 'State tax': '800' });
  screen.getByRole('header', { name: SPOUSE });
  await pay({ 'Spouse’s federal tax': '3000', 'Spouse’s state tax': '0' });
  screen.getByRole('header', { name: AGI });

  // Three steps lead from the AGI question over the spouse's taxes and the own taxes back to last
  // year's status.
  await pressBack();
  await pressBack();
  await pressBack();
  await answer(BEFORE, JOINTLY);
  // The amounts typed earlier are still in the page, so Next works without typing them again.
  screen.getByDisplayValue('4,000');
  await press('Next');
  await answer(AGI, 'No, I don’t');
  await answer(INCOME, 'More than or equal to $150,000');
  // With a joint status in both years the spouse question is dropped, so the 3000 typed before is
  // sent as 0.
  expect(request()).toEqual([
    expect.objectContaining({
      prev_year_federal_tax: 4000,
      prev_year_state_tax: 800,
      prev_year_spouse_federal_tax: 0,
      annual_gross_income_bracket: true,
    }),
  ]);
});

test('who filed jointly before, but not now, is done after the third question only', async () => {
  const { answer, pay, press, pressBack, request } = await open('Texas');
  await answer(NOW, 'Head of household');
  await answer(BEFORE, JOINTLY);
  screen.getByRole('header', { name: TAXES });
  // Back to last year's status and on again with the answer kept; nothing is sent until the third
  // question is answered.
  await pressBack();
  await press('Next');
  expect(request()).toEqual([]);
  expect(screen.queryByLabelText('State tax')).toBeNull();
  // A typed zero counts as an answer, unlike an empty field.
  await pay({ 'Federal tax': '0' });
  expect(request()).toEqual([
    expect.objectContaining({ prev_year_federal_tax: 0, annual_gross_income_bracket: false }),
  ]);
});

// Both limits must lead to the same true bracket, though the amounts differ by status.
test.each([
  ['Single', 'More than or equal to $150,000'],
  ['Married filing separately', 'More than or equal to $75,000'],
])('%s people pay a tenth more from their own limit on', async (status, limit) => {
  const { answer, pay, request } = await open('Texas');
  await answer(NOW, status);
  await answer(BEFORE, status);
  await pay({ 'Federal tax': '4000' });
  await answer(AGI, 'No, I don’t');
  await answer(INCOME, limit);
  expect(request()).toEqual([expect.objectContaining({ annual_gross_income_bracket: true })]);
});

test('who still pays for last year is asked about the year before it', async () => {
  const { answer, pay, sent, request } = await open('Texas', APP_PREV_YEAR);
  await answer(`What's your ${APP_PREV_YEAR} tax filing status?`, JOINTLY);
  expect(statusOf(APP_PREV_YEAR)).toBe(JOINTLY);
  // Counted after the first status was saved, so that any further request would show.
  const saved = sent.length;
  const before = `What was your tax filing status in ${APP_PREV_YEAR - 1}?`;
  // The status just saved for the later year is offered as the preselected one.
  expect(screen.getByRole('radio', { name: JOINTLY })).toBeChecked();
  await answer(before, 'Single');
  // That year has no tax profile.
  expect(sent).toHaveLength(saved);
  screen.getByText(`How much tax did you pay in ${APP_PREV_YEAR - 1}?`);
  await pay({ 'Federal tax': '4000' });
  await pay({ 'Spouse’s federal tax': '3000' });
  await answer(AGI, 'Yes, I do');
  await answer(
    `What was your Adjusted Gross Income (AGI) in ${APP_PREV_YEAR - 1}?`,
    'Less than $150,000',
  );
  expect(request()).toEqual([expect.objectContaining({ prev_year: APP_PREV_YEAR - 1 })]);
});

test('a status that cannot be saved keeps its question', async () => {
  const { answer, press, failing } = await open();
  failing.add('save_tax_profile_question');
  const before = statusOf(APP_CURR_YEAR);
  await answer(NOW, 'Head of household');
  screen.getByRole('header', { name: NOW });
  // A failed save leaves the store as it was, but the page keeps the chosen option, so Next alone
  // is enough to try again.
  expect(statusOf(APP_CURR_YEAR)).toBe(before);
  failing.clear();
  await press('Next');
  screen.getByRole('header', { name: BEFORE });
});
