/*
 * Runs the deduction summary inside the whole app and checks it against the store: yearly and
 * monthly figures, the choice of a period, links, failed requests and the ways to other screens
 * and back. Each test opens the screen through the same helper, which hands back tools to press,
 * to wait, and to hold or fail requests. Expected amounts are read from the store when needed,
 * since a decision or a change of year replaces them. Setup that must affect the first load goes
 * into the before callback.
 */
import { act, screen, within } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { setCurrentYear } from '@/services/actions/session';
import { updateExpense } from '@/services/transactions/changes';
import { SAVE_FILE_TAX_QUESTION } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

// The app starts in May, so that April is the last month that is over.
jest.mock('@/constants/years', () => ({
  ...jest.requireActual('@/constants/years'),
  APP_CURR_MONTH: 4,
}));

/**
 * Years as text, since they are matched against labels on the screen.
 */
const [THIS, LAST] = [APP_CURR_YEAR, APP_PREV_YEAR].map((year) => String(year));
/**
 * Gives the short form of the month labels: 2031 becomes ‘31.
 */
const short = (year: string) => `‘${year.slice(2)}`;

/**
 * Reads the store anew on each call, so a result kept from before a change can be compared with a
 * later one.
 */
const figures = () => getState().transactionsData.itemizedData[getState().appYear];
/**
 * Formats without the app's own helper, so that a mistake there cannot hide itself. A comma goes
 * before each group of three digits counted from the end, but not at the very start: 1234567.4
 * gives $1,234,567 and 123456 gives $123,456.
 */
const dollars = (amount = 0) =>
  `$${Math.round(amount)
    .toString()
    .replace(/\B(?=(\d{3})+$)/g, ',')}`;
/**
 * The query throws when nothing matches, so no further expectation is needed. Several matches are
 * fine, as an amount may stand in more than one place.
 */
const expectSeen = (...texts: (string | RegExp)[]) => {
  for (const text of texts) screen.getAllByText(text);
};
const askedFor = (sent: { url: string }[], path: string) =>
  sent.filter(({ url }) => url.includes(path)).length;

test('the year’s summary opens what the A.I. decided, and the way back is the summary', async () => {
  const { press, pressBack, routes } = await openScreen('DeductionSummary');
  await press(/^Non-deductions/);
  // The count has to begin with 1 to 9, so an empty review list would fail here.
  screen.getByRole('tab', { name: /^To Review \([1-9]/ });
  await pressBack();
  await press(/^Deductions/);
  expect(routes()).toEqual(['tabBarScreens', 'DeductionSummary', 'ReviewTransactionsDeductions']);
  await pressBack();
  // In the monthly view the rows get no press handler, as their lists cover the whole year, and so
  // they are no longer buttons.
  await press('MONTHLY', 'tab');
  expect(screen.queryByRole('button', { name: /^Non-deductions/ })).toBeNull();
});

/** Last year's return is filed, so that its lists are left out when the app loads. */
const fileLastYear = () =>
  dispatch({
    type: SAVE_FILE_TAX_QUESTION,
    payload: {
      questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES,
      answer: true,
      appYear: APP_PREV_YEAR,
    },
  });

test('the year is summed up, follows a decision, and leads to its business categories', async () => {
  const { press, settled } = await openScreen('DeductionSummary');
  const { total_deductions, business_deductions } = figures();
  expectSeen(`TOTAL DEDUCTIONS IN ${THIS}`, dollars(total_deductions));
  expectSeen('Personal deductions', 'Business deductions', `EXPENSE SUMMARY IN ${THIS}`);

  // Above one dollar, so that the total moves by at least one even after rounding to whole
  // dollars. Otherwise the old total could pass for the new one.
  const open = getState().transactionsData.allYearsExpenses[APP_CURR_YEAR].find(
    (expense) => expense.classification_status === 'PS' && expense.current_amount > 1,
  );
  await act(async () => {
    await dispatch(
      updateExpense([open?.id ?? 0], {
        classification_status: 'DE',
        state: 'USER_ACCEPTED',
        bucket: 'NORMAL',
        irs_category: 'Shipping',
      }),
    );
  });
  // The new figures have to arrive before the store is read again.
  await settled();
  const now = figures();
  const added = (now.business_deductions ?? 0) - (business_deductions ?? 0);
  // The whole amount counts for a business category, so the business total has to grow by just
  // that, to within half a cent.
  expect(added).toBeCloseTo(open?.current_amount ?? 0, 2);
  expectSeen(dollars(now.total_deductions));

  await press(/^Business deductions/);
  expectSeen(`BUSINESS CATEGORIES IN ${THIS}`);
  const row = screen.getByRole('button', { name: /Shipping/ });
  const shipping = now.sch_c_category_wise_data.find(
    (one) => one.category_display_name === 'Shipping',
  );
  // Looks inside the row only, because the same amount could also stand elsewhere on the screen.
  within(row).getByText(dollars(shipping?.amount));
  within(row).getByText(`${shipping?.txn_ids?.length} expenses`);
  await press(/Shipping/);
  expectSeen('Shipping');
  await press('Back');
  expectSeen(`BUSINESS CATEGORIES IN ${THIS}`);
});

test('a month in the future cannot be chosen', async () => {
  const { press } = await openScreen('DeductionSummary');
  await press('MONTHLY', 'tab');
  // The monthly view starts with the last month that is over, which is April here.
  expectSeen(`APR ${short(THIS)}`, 'BUSINESS DEDUCTIONS IN APR', / from previous month/);
  await press(`APR ${short(THIS)}`);
  expect(screen.getByRole('radio', { name: 'JUN' })).toBeDisabled();
  // November exists in the year before but is still to come in this one, so going forward again
  // has to fall back to April.
  await press('Year before');
  await press('NOV', 'radio');
  await press('Year after');
  expect(screen.getByRole('radio', { name: 'APR' })).toBeChecked();
});

// Last year's lists are absent after loading because its return is filed, so the choice of the
// month has to bring both the year and its expenses.
test('a month of last year comes with that year and its expenses', async () => {
  const { press } = await openScreen('DeductionSummary', undefined, {
    before: () => {
      fileLastYear();
      dispatch(setCurrentYear(APP_CURR_YEAR));
    },
  });
  await press('MONTHLY', 'tab');
  await press(`APR ${short(THIS)}`);
  await press('Year before');
  await press('NOV', 'radio');
  await press('Apply');
  expectSeen(`NOV ${short(LAST)}`, 'BUSINESS DEDUCTIONS IN NOV');
  // Read after Apply, because the choice in the drawer takes effect only then.
  const { appYear, transactionsData } = getState();
  expect(appYear).toBe(APP_PREV_YEAR);
  expect(transactionsData.allYearsExpenses[appYear].length).toBeGreaterThan(0);

  // The same month of this year is still to come.
  await act(async () => void dispatch(setCurrentYear(APP_CURR_YEAR)));
  // November was chosen for last year; the switch to this year has to replace it with a month that
  // is over.
  expectSeen(`APR ${short(THIS)}`);
});

test('who leaves while another year loads stays in the year', async () => {
  const { press, hold, release, settled } = await openScreen('DeductionSummary');
  await press(THIS);
  await press(LAST, 'radio');
  // Has to stand before Apply, or the request would be answered before the screen is left.
  hold('/schedule_wise_deduction_summary/');
  await press('Apply');
  // The screen goes while the request is still open. The answer released afterwards must not
  // switch the year any more.
  screen.unmount();
  release();
  await settled();
  expect(getState().appYear).toBe(APP_CURR_YEAR);
});

// Months count from zero, so 10 is November. Nothing is pressed here: the link alone has to load
// the lists that were left out.
test('a link opens the month of a filed year with its expenses', async () => {
  const { settled } = await openScreen(
    'DeductionSummary',
    { year: APP_PREV_YEAR, month: 10 },
    { before: fileLastYear },
  );
  await settled();
  expectSeen(`NOV ${short(LAST)}`);
  expect(getState().transactionsData.allYearsExpenses[APP_PREV_YEAR].length).toBeGreaterThan(0);
  expect(screen.queryByText('No expenses found for this time period')).toBeNull();
});

// One past December, one before January, a fraction and no number at all: none of them is a month,
// so the yearly view opens.
test.each([[12], [-1], [1.5], [Number.NaN]])('month %p of a link gives the year', async (month) => {
  // The year of the link is out of reach too, so the heading has to name the year held in the
  // store.
  await openScreen('DeductionSummary', { year: 1999, month });
  expectSeen(`TOTAL DEDUCTIONS IN ${getState().appYear}`);
});

test('without figures there is no zero but a way to try again; later failures leave them', async () => {
  expectReports('fetchItemizedData_failed');
  const summary = '/schedule_wise_deduction_summary/';
  // Set before the screen opens, so that the very first request fails and no figures exist yet.
  const { failing, press, settled } = await openScreen('DeductionSummary', undefined, {
    before: ({ failing }) => failing.add(summary),
  });
  expect(screen.queryByText('$0')).toBeNull();
  failing.clear();
  await press('Retry');
  const total = dollars(figures().total_deductions);
  expectSeen(total);

  // Figures are there from now on, so a failed request must neither remove the total nor bring the
  // retry button back.
  failing.add(summary);
  await press(THIS);
  await press('Apply');
  await settled();
  expectSeen(total);
  expect(screen.queryByText('Retry')).toBeNull();
});

test('what is left is reviewed from here, and the way back is the summary', async () => {
  const { press, routes, container } = await openScreen('DeductionSummary');
  await press(/^Business deductions/);
  await press(/^Update report by reviewing \d+ expenses/);
  expect(routes().at(-1)).toBe('PossibleCards');
  // The review screen receives its way back as a function among its parameters. Calling it
  // directly stands in for going through all the cards.
  const { params } = container.getCurrentRoute() ?? {};
  await act(async () => (params as { onDoneReview: () => void }).onDoneReview());
  expect(routes().at(-1)).toBe('DeductionSummary');
  // The outer route alone would not tell which screen of the summary is open; the heading shows
  // that it is still the business categories.
  expectSeen(`BUSINESS CATEGORIES IN ${THIS}`);
});

test('recommendations lead to their own place; the visit is remembered', async () => {
  const { press, sent, container } = await openScreen('DeductionSummary');
  // Exactly one visit is sent for one opening, so a second request on a redraw would fail here.
  expect(askedFor(sent, '/screen_visited/')).toBe(1);
  await press(/^Is this correct\?/);
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'RecommendationEngine',
    params: { firstItem: 1 },
  });
  // The event name may lie at any depth of the recorded arguments, so they are searched as text.
  const seen = recordedCalls().filter(({ args }) =>
    JSON.stringify(args).includes('deduction_summary_seen'),
  );
  expect(seen.length).toBeGreaterThan(0);
});
