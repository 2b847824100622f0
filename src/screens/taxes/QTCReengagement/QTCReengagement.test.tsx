/*
 * Drives the flow through the app as a user would, from the invitation through the questions to an
 * estimate or back into onboarding. Each test begins with open, which starts the app in the
 * onboarding scenario and returns helpers that move the fake clock, press, type and collect
 * requests. The tests then look at the route, the texts on screen, the store and the request
 * bodies.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { getState } from '@/store/storeRef';

// These queues stay real, so promises can still settle while the clock of the timers stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const HELP = 'Help me find my deductions';
const KNOWN = 'I’ve already calculated my deductions';

const open = async () => {
  const app = await openScreen('QTCReengagement', undefined, { scenario: 'onboarding' });
  // Timers run inside act so that React applies the state changes they cause before the test looks
  // at the screen.
  const pass = async (milliseconds: number) => {
    await act(async () => jest.advanceTimersByTime(milliseconds));
    await app.settled();
  };
  const press = async (...button: Parameters<typeof app.press>) => {
    // What follows within a moment of the press before is dropped.
    await pass(1000);
    await app.press(...button);
  };
  const type = (field: string, amount: string) =>
    fireEvent.changeText(screen.getByLabelText(field), amount);
  // Gives the bodies of the tax requests in the order of app.sent, so a test can check both what
  // was asked and how often.
  const requests = () =>
    app.sent.filter(({ url }) => url.includes('calculate_tax')).map(({ data }) => data);

  /** Up to the last question. */
  const answer = async () => {
    // This first Next leaves the invitation; each later one closes a question.
    await press('Next');
    await press('Head of household', 'radio');
    await press('Next');
    fireEvent.changeText(screen.getByLabelText('Search for states'), 'or');
    await press('Oregon', 'radio');
    await press('Next');
    // Typed with a comma and cents, this has to reach the request as the number 80000.5.
    type('Freelance income', '80,000.50');
    await press('I also have W2 income', 'switch');
    type('W2 income', '5000');
    await press('Next');
  };
  return { ...app, pass, press, type, requests, answer };
};

const isNextDisabled = () => screen.getByRole('button', { name: 'Next' }).props.accessibilityState;

test('four answers give an estimate, which can be made again', async () => {
  const { answer, pass, press, pressBack, requests, route, type } = await open();
  screen.getByText(/Jun 15/);
  await answer();
  // Set by the Next of the invitation, not by the answers.
  expect(getState().persistedUserData.isQtcReengagementPopupShown).toBe(true);
  await press(KNOWN, 'radio');
  type('Estimated deductions', '12000');
  await press('Next');
  const figures = {
    filing_status: 'Head of household',
    state: 'Oregon',
    freelance_income: 80000.5,
    w2_income: 5000,
    annual_expenses: 12000,
    tax_year: APP_CURR_YEAR,
  };
  expect(requests()).toEqual([figures]);
  // The amount is held back for a while: it is still absent 1900 ms after the press and there at
  // 2100.
  await pass(1900);
  expect(screen.queryByText(/You owe/)).toBeNull();
  await pass(200);
  // The gradient lies under a copy of the words.
  expect(screen.getAllByText(/^You owe \$\d,\d{3}$/)).not.toHaveLength(0);
  screen.getByText('STATE (OR) TAXES');
  // One deadline stands with the federal tax and one with the state tax.
  expect(screen.getAllByText('Deadline: Jun 15')).toHaveLength(2);

  await press('Recalculate');
  screen.getByText('What’s your filing status?');
  await press('Single', 'radio');
  await press('Next');
  // Passes the state question with its earlier answer; freelance income and deductions are kept in
  // the same way.
  await press('Next');
  // Without the switch there are no wages.
  await press('I also have W2 income', 'switch');
  await press('Next');
  await press('Next');
  expect(requests()[1]).toEqual({ ...figures, filing_status: 'Single', w2_income: 0 });

  await pass(2100);
  await press('Learn more');
  expect(route()?.name).toBe('QTCReengagementOutro');
  // The first step back leads from the outro to the result, the second to the questions, which
  // still stand on the last one.
  await pressBack();
  await pressBack();
  expect(route()?.name).toBe('QTCReengagementQuestions');
  screen.getByText(KNOWN);
});

test('who wants help with the deductions goes on with onboarding, without an estimate', async () => {
  const { answer, press, pressBack, requests, route, type } = await open();
  await answer();
  // Nothing has been chosen on the last question yet, so there is no going on.
  expect(isNextDisabled()).toMatchObject({ disabled: true });
  await press(KNOWN, 'radio');
  type('Estimated deductions', '12000');
  // Changing to help and back again has to drop the 12000, so the field returns empty.
  await press(HELP, 'radio');
  await press(KNOWN, 'radio');
  expect(screen.getByLabelText('Estimated deductions').props.value).toBe('');
  await press(HELP, 'radio');
  await press('Next');
  expect(route()?.name).toBe('QTCReengagementOutro');
  expect(requests()).toEqual([]);
  await pressBack();
  await press('Next');

  // Continue is checked by this time in the store and not by a route, since the outro itself does
  // not navigate.
  const { lastRestartedMachineTime } = getState();
  await press('Continue');
  expect(getState().lastRestartedMachineTime).not.toBe(lastRestartedMachineTime);
});

test('a failed estimate leads back to the questions', async () => {
  const { answer, failing, press, requests, route } = await open();
  expectReports('getQtcReengagementResult_failed');
  failing.add('calculate_tax');
  await answer();
  await press(KNOWN, 'radio');
  // No amount has been typed: the choice alone is enough for Next to ask for an estimate.
  await press('Next');
  screen.getByText('An Error Occurred');
  await press('Go back');
  expect(route()?.name).toBe('QTCReengagementQuestions');
  failing.clear();
  await press('Next');
  // The failed request counts too, so the second try makes two.
  expect(requests()).toHaveLength(2);
});

test('the way back goes question by question to the invitation', async () => {
  const { press, pass, pressBack, route } = await open();
  // Going back on the invitation leaves it open.
  await pressBack();
  expect(route()?.name).toBe('QTCReengagementIntro');
  await press('Next');
  await press('Single', 'radio');
  await press('Next');
  // pressBack comes straight from the app, without the pause that press makes first, so the time
  // is passed by hand.
  await pass(1000);
  await pressBack();
  expect(route()?.name).toBe('QTCReengagementQuestions');
  // The first step back went from the second question to this one, with its answer kept; the next
  // one leaves the questions.
  screen.getByRole('radio', { name: 'Single', checked: true });
  await pressBack();
  expect(route()?.name).toBe('QTCReengagementIntro');
});
