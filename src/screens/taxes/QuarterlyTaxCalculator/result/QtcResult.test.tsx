/*
 * Checks the result part of the tax flow through the whole app, from the request that is sent to
 * the text on the screen. `open` sets the method in the store, opens ShowQTCalculation and hands
 * back helpers; the tests then move a faked clock, press buttons by their text and look at the
 * screen, the routes, the store or the requests. A fresh estimate is held back for 7 seconds, so
 * tests that wait for one pass 7000 ms first. Tests that put a finished estimate into the store
 * skip that wait.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { LAST_YEAR_TAXES_QUESTIONS as Q, QTC_FLOW_TYPE } from '@/constants/quarterlyTax';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { openLink } from '@/platform/links';
import { talkTo } from '@/services/api/testing';
import { dispatch, getState } from '@/store/storeRef';
import { setQtcFlowType, setQtcManualCategoryExpense, setQtcResult } from '../flow/actions';
import type { QtcResultParams } from '../flow/flow';

// Jest lifts this call above the imports, so the factory has to load its replacement with
// `require`.
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));
// The rest of the module stays real. Only `openLink` becomes a mock that resolves at once, so a
// test can read the address without leaving the app.
jest.mock('@/platform/links', () => ({
  ...jest.requireActual('@/platform/links'),
  openLink: jest.fn(async () => {}),
}));

// These three stay real, so that work queued through them goes on while the faked clock stands
// still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * The type of the `before` option in the third argument of `openScreen`, with undefined taken off
 * both the options and the option itself.
 */
type Before = NonNullable<NonNullable<Parameters<typeof openScreen<'QtcFlow'>>[2]>['before']>;

/** The result of amounts typed in by hand, unless `before` chooses another method. */
const open = async (before?: Before, params?: QtcResultParams) => {
  const app = await openScreen(
    'QtcFlow',
    { screen: 'ShowQTCalculation', params },
    {
      before: (session) => {
        dispatch(setQtcFlowType(QTC_FLOW_TYPE.MANUAL_DEDUCTION));
        dispatch(setQtcManualCategoryExpense(8000, {}));
        // Runs last, so that what a test dispatches wins over the two defaults above.
        before?.(session);
      },
    },
  );
  // The async variant lets promises settle between timers, and `act` applies the state changes
  // that follow from them.
  const pass = (ms: number) =>
    act(async () => {
      await jest.advanceTimersByTimeAsync(ms);
    });
  // Each press therefore moves the clock by a second, which counts in tests that depend on time.
  const press = async (...button: Parameters<typeof app.press>) => {
    // A button ignores a second press for a moment.
    await pass(1000);
    await app.press(...button);
  };
  // `press` comes after the spread, so it replaces the plain one of the app.
  return { ...app, pass, press };
};
/**
 * All three dates are there, so `hasQuarter` accepts it, but the federal address is no web page.
 */
const WITHOUT_ADDRESS = {
  federal_quarterly_tax: 900,
  federal_tax_payment_url: 'javascript:alert(1)',
  quarter_info: {
    start_date: '2026-04-01',
    end_date: '2026-05-31',
    payment_deadline: '2026-06-15',
  },
};
/**
 * Takes the latest match, as a path can be asked for more than once. If nothing matches, the test
 * fails when it reads a property of undefined.
 */
const lastSent = (sent: { url?: string; data?: unknown }[], part: string) =>
  sent.filter(({ url }) => url?.includes(part)).at(-1)!;

test('the estimate tells what to pay where, and each step of its sum', async () => {
  const { pass, press, routes, sent } = await open();
  // A string given to `toMatch` is looked for as a part of the address, so the order of the
  // parameters counts here.
  expect(lastSent(sent, 'calc_income_tax').url).toMatch(
    `year=${APP_CURR_YEAR}&est_annual_biz_deductions=8000&qtc_flow_type=MANUAL_DEDUCTION`,
  );
  // 6900 ms is just short of the 7000 ms, so the store must still be empty; the next 100 ms
  // complete the wait.
  await pass(6900);
  expect(getState().qtcFlow.qtcResult).toBeNull();
  await pass(100);
  screen.getByText('QUARTER 2 - APR. TO MAY');
  screen.getByText('STATE (OR) TAXES');
  // Once for the IRS and once for the state, which share one deadline.
  expect(screen.getAllByText('Deadline: Jun 15')).toHaveLength(2);

  await press('View your tax summary');
  screen.getByText('STEP 3');
  screen.getByText('- $8,000');
  // The first button only opens the sheet; the one inside it opens the address that came with the
  // estimate.
  await press('Pay IRS Now');
  await press('Go to the IRS');
  expect(openLink).toHaveBeenLastCalledWith('https://www.irs.gov/payments');
  expect(routes().at(-1)).toBe('AppRateAndFeedback');
});

test('a question to a CPA goes out from the summary, which comes back', async () => {
  const { pass, press, sent } = await open();
  await pass(7000);
  await press('View your tax summary');
  await press('Ask a CPA');
  screen.getByDisplayValue('I have a question regarding my quarterly taxes');
  await press('Submit');
  expect(lastSent(sent, 'cpa_question').data).toMatchObject({ type: 'GENERAL', txn_ids: null });
  // A pattern, because the word is only a part of the button's whole text.
  await press(/Recalculate/);
  screen.getByText('Easily estimate your quarterly taxes');
  expect(getState().qtcFlow.qtcResult).toBeNull();
});

test('last year’s answers are sent as amounts, those that are missing as 0', async () => {
  const { sent } = await open(() => dispatch(setQtcFlowType(QTC_FLOW_TYPE.LAST_YEAR_TAX)), {
    lastYearTaxesLocalAnswers: {
      [Q.LAST_YEAR_TAX_FILING]: 'Single',
      [Q.LAST_YEAR_TAX_AMOUNT]: { federal_tax: 4000, state_tax: '' },
      [Q.LAST_YEAR_AGI_AMOUNT]: 'MORE',
    },
  });
  // The empty `state_tax` and the unanswered question about the spouse both become 0, and the
  // answer MORE becomes true.
  expect(lastSent(sent, 'prev_year_tax').data).toEqual({
    prev_year: APP_PREV_YEAR,
    prev_year_filing_status: 'Single',
    prev_year_federal_tax: 4000,
    prev_year_state_tax: 0,
    prev_year_spouse_federal_tax: 0,
    prev_year_spouse_state_tax: 0,
    annual_gross_income_bracket: true,
  });
});

test('an estimate that takes long does not replace a newer one', async () => {
  // The first estimate stays unanswered until `release` is called.
  const { container, pass, pressBack, release, settled } = await open(({ hold }) =>
    hold('/calc_income_tax'),
  );
  await pressBack();
  dispatch(setQtcFlowType(QTC_FLOW_TYPE.LAST_YEAR_TAX));
  const lastYearTaxesLocalAnswers = {
    [Q.LAST_YEAR_TAX_AMOUNT]: { federal_tax: 4000, state_tax: 800 },
  };
  act(() =>
    container.navigate('QtcFlow', {
      screen: 'ShowQTCalculation',
      params: { lastYearTaxesLocalAnswers },
    }),
  );
  await settled();
  await pass(7000);
  // The old answer arrives only now, when the newer estimate is already shown. Another 7 seconds
  // would let it through if it still counted; the 1000 that must remain is a quarter of the 4000
  // answered.
  release();
  await settled();
  await pass(7000);
  screen.getByText(/\$1,000/);
  expect(getState().qtcFlow.qtcResult).toMatchObject({ federal_quarterly_tax: 1000 });
});

test('a case that cannot be estimated is offered to a CPA', async () => {
  const detail = 'Multiple states is not yet supported.';
  const { pass, press, routes } = await open(() => {
    talkTo({
      request: async (path) => {
        // The screen shows the text in `detail` as it stands.
        if (path.includes('calc_income_tax')) return Response.json({ detail }, { status: 400 });
        return Response.json(path.includes('onboarding_session') ? [] : {});
      },
    });
  });
  await pass(7000);
  screen.getByText(detail);
  await press('Consult our Tax CPA');
  expect(routes().at(-1)).toBe('FileTaxScheduleCallIntro');
});

// The second answer succeeds but has no `quarter_info`, without which `hasQuarter` is false.
test.each([
  ['that fails', () => Response.json({}, { status: 500 })],
  ['for no quarter', () => Response.json({ federal_quarterly_tax: 900 })],
])('an estimate %s is not stored, and begins again from the start', async (_, answer) => {
  const { pass, press } = await open(() => {
    talkTo({
      request: async (path) => (path.includes('calc_income_tax') ? answer() : Response.json({})),
    });
  });
  await pass(7000);
  screen.getByText('An Error Occurred');
  expect(getState().qtcFlow.qtcResult).toBeNull();
  await press('Start again');
  screen.getByText('Quarterly Tax Calculator');
});

test('a payment page whose address is none is not opened, and people hear of it', async () => {
  // The name that `openPayment` builds from the event of the IRS button and `Failed`.
  expectReports('ClickPayIRSNowFailed');
  // The mock is shared by the whole file and the first test calls it too, so its calls must not be
  // counted here.
  jest.mocked(openLink).mockClear();
  const { press } = await open(() => dispatch(setQtcResult(WITHOUT_ADDRESS)));
  await press('Go to the IRS');
  expect(openLink).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  screen.getByText('This page could not be opened. Please try again.');
});

// Both deadlines fall on the faked today. June 15 is one of the year's usual deadlines and June 10
// is not, which is how `getUrgency` tells the two apart.
test.each([
  ['2026-06-10', /^Some of this is overdue/],
  ['2026-06-15', /^This is due today/],
])('what is due on %s, the day of the estimate, is to be paid at once: %s', async (day, notice) => {
  // Without a zone the string is read as local time, so the day is the wanted one in whichever
  // zone the tests run.
  jest.setSystemTime(new Date(`${day}T12:00`));
  const quarter_info = { ...WITHOUT_ADDRESS.quarter_info, payment_deadline: day };
  await open(() => dispatch(setQtcResult({ ...WITHOUT_ADDRESS, quarter_info })));
  screen.getByText(notice);
});

// The deadline is the same in both cases; only today's date differs.
test.each([
  ['2026-06-10', /^They are also zero once you have paid them/],
  ['2027-02-10', /If you have not, your tax summary says what is overdue/],
])('what is zero on %s may be paid, or only thought to be: %s', async (day, notice) => {
  jest.setSystemTime(new Date(`${day}T12:00`));
  const quarter_info = { ...WITHOUT_ADDRESS.quarter_info, payment_deadline: '2027-04-15' };
  await open(() => dispatch(setQtcResult({ federal_quarterly_tax: 0, quarter_info })));
  screen.getByText(notice);
});

test('who is about to leave is asked once how the calculator was', async () => {
  const { pass, press, pressBack, routes } = await open();
  await pass(7000);
  // The first way back brings up the question instead of leaving.
  await pressBack();
  await press('No', 'radio');
  await press('Submit');
  fireEvent.changeText(screen.getByLabelText('How can we improve?'), 'Faster');
  await press('Send');
  screen.getByText('Thank you for your feedback!');
  await pass(2000);
  expect(screen.queryByText('Thank you for your feedback!')).toBeNull();
  // Long enough to show that time alone does not bring the question up again once it is answered.
  await pass(15_000);
  expect(screen.queryByText('Are you happy with the calculator?')).toBeNull();
  // With the question answered, the same press now leaves the flow.
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

test('nobody is asked about the calculator while a question to a CPA is being written', async () => {
  const { pass, press, pressBack } = await open();
  const isAsked = () => screen.queryByText('Are you happy with the calculator?') !== null;
  await pass(7000);
  await press('View your tax summary');
  await press('Ask a CPA');
  // The question is held back while the other screen is on top, not dropped: it comes within 2
  // seconds of the return to the summary.
  await pass(30_000);
  expect(isAsked()).toBe(false);
  await pressBack();
  await pass(2000);
  expect(isAsked()).toBe(true);
});
