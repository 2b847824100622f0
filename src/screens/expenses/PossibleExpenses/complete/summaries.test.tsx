/*
 * Checks the deduction summaries on two levels: the plain functions that split and add up the
 * rows, and whole screens opened through openScreen with figures put in the store beforehand. The
 * screen tests press buttons by their visible names and then look at the texts, the routes and the
 * recorded analytics. Failures are staged by adding a request name to the failing set and ended by
 * clearing it. The standard deduction tests run on fake timers, because its loader has to be moved
 * forward by hand.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { ItemizedDeductionRow, ItemizedDeductionSummary } from '@/contract/records/summaries';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { setItemizedData } from '@/services/transactions/loads';
import { breakDownStandard } from '@/shared/StandardDeduction/breakDownStandard';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { summarizeBusiness } from './deductionSummary';

const SUMMARY = 'schedule_wise_deduction_summary';
const { FILING_STATUS } = TAX_PROFILE_QUESTIONS;

/**
 * Builds one row per key, in the order in which the keys were written. That order holds only for
 * keys that are not whole numbers, which is why the generated names below are c0, c1 and so on.
 */
const rowsOf = (amounts: Record<string, number>): ItemizedDeductionRow[] =>
  Object.entries(amounts).map(([category_display_name, amount]) => ({
    category_display_name,
    amount,
    should_show: true,
  }));
const summaryOf = (fields: Partial<ItemizedDeductionSummary>): ItemizedDeductionSummary => ({
  sch_c_category_wise_data: [],
  sch_c_category_wise_data_monthly: [],
  sch_a_category_wise_data: [],
  ...fields,
});
/**
 * Returns a function instead of dispatching at once, so that the result can be handed to
 * openScreen as its before step. The year is read when that step runs, not when the test sets it
 * up.
 */
const store = (fields: Partial<ItemizedDeductionSummary>) => () => {
  dispatch(setItemizedData(summaryOf(fields), getState().appYear));
};
/**
 * Keeps the short_desc of click events alone; other recorded events become empty lists, which
 * flatMap drops.
 */
const clicks = () =>
  recordedCalls('firebaseAnalytics').flatMap(({ args: [event, params] }) =>
    event === 'click' ? [(params as { short_desc: string }).short_desc] : [],
  );
/**
 * Gives back those of the names that are on screen as buttons, in the order asked. Comparing the
 * result with a list therefore proves absence as well as presence.
 */
const buttons = (...names: string[]) =>
  names.filter((name) => screen.queryByRole('button', { name }));

// The amounts run from 1 up to the count. Eight rows all fit; with nine, only seven keep their own
// row, so that the amounts 8 and 9 share the last one and add up to 17.
test.each([
  [8, 8, 0, 0],
  [9, 7, 2, 17],
])('of %i categories %i have a row of their own', (count, main, others, othersTotal) => {
  const amounts = Array.from({ length: count }, (_, index) => [`c${index}`, index + 1]);
  const summary = summarizeBusiness(rowsOf(Object.fromEntries(amounts)));
  expect([summary.main.length, summary.others.length]).toEqual([main, others]);
  expect(summary.othersTotal).toBe(othersTotal);
  // The sum of 1 to n: 36 for eight rows and 45 for nine, whether or not some of them are folded
  // together.
  expect(summary.total).toBe((count * (count + 1)) / 2);
});

// The lower of gifts and cap is added: 900 with a cap of 600 gives 600. If either is missing,
// nothing is added.
test.each([
  [250, 600, 250],
  [900, 600, 600],
  [undefined, 600, 0],
  [900, undefined, 0],
])('gifts of %s with a cap of %s add %i', (gifts, charity_cap, added) => {
  const { deductionItems, totalDeductionAmount } = breakDownStandard(
    summaryOf({
      standard_deductions: 1000,
      charity_cap,
      sch_a_category_wise_data: gifts ? rowsOf({ 'Charitable contributions': gifts }) : [],
    }),
  );
  // The first item is skipped to look only at what follows it; an addition of zero must leave no
  // item at all rather than one of $0.
  expect(deductionItems.slice(1)).toEqual(
    added ? [{ title: 'Charitable deduction', amount: added }] : [],
  );
  expect(totalDeductionAmount).toBe(1000 + added);
});

test('gifts too small to be itemized count beside the standard deduction', () => {
  // The amount is 0 here and only whole_amount carries the gift. No standard deduction is given,
  // so the expected total is the 250 alone.
  const row = { category_display_name: 'Charitable contributions', amount: 0, whole_amount: 250 };
  const summary = summaryOf({ charity_cap: 600, sch_a_category_wise_data: [row] });
  expect(breakDownStandard(summary).totalDeductionAmount).toBe(250);
});

describe('business deductions', () => {
  test('the table is the latest one; the small categories are one press away', async () => {
    const { press, routes } = await openScreen('BusinessDeductionSummary');
    const rows = getState().transactionsData.itemizedData[getState().appYear];
    const categories = rows.sch_c_category_wise_data;
    // With eight or fewer categories the last one would have a row of its own, and the check that
    // it is hidden at first would fail.
    expect(categories.length).toBeGreaterThan(8);
    const last = categories[categories.length - 1].category_display_name;
    expect(screen.queryByText(last)).toBeNull();
    await press(/^All other/);
    screen.getByText(last);

    const explained = categories.find(({ info }) => info);
    // Drops what was recorded while the screen opened and the rows were unfolded, so that the list
    // below holds the info press alone.
    forgetRecordedCalls();
    await press(`About ${explained?.category_display_name}`);
    screen.getByText(String(explained?.info));
    expect(clicks()).toEqual(['summary_info_click']);
    await press('Okay');
    await press('Got it!');
    expect(routes()).not.toContain('BusinessDeductionSummary');
  });

  test('without any figures a failure can be tried again; stored ones stay', async () => {
    expectReports('fetchItemizedData_failed');
    expectReports('AxiosError');
    const { failing, press } = await openScreen('BusinessDeductionSummary', undefined, {
      before: ({ failing }) => {
        // The stored figures are emptied before the request is made to fail; otherwise the screen
        // would have something to show in place of the failure.
        store({})();
        failing.add(SUMMARY);
      },
    });
    expect(screen.queryByText('Total  deductions')).toBeNull();
    failing.clear();
    await press('Retry');
    screen.getByText('Total  deductions');
  });
});

describe('itemized deductions', () => {
  const open = (fields: Partial<ItemizedDeductionSummary>, goToTaxProfile: boolean) =>
    openScreen('ItemizedScreen', { goToTaxProfile }, { before: store(fields) });

  test('lists what is to be shown, and leads on to the tax profile', async () => {
    // The cents test the rounding: 1200.4 is shown as $1,200 and the total of 1205.4 as $1,205.
    // The total still includes the charity row, which is itself hidden by should_show.
    const [medical, charity] = rowsOf({ 'Medical & dental': 1200.4, Charity: 5 });
    const { press, routes } = await open(
      {
        sch_a_deductions: 1205.4,
        sch_a_category_wise_data: [medical, { ...charity, should_show: false }],
      },
      true,
    );
    screen.getByText('Personal deductions: $1,205');
    screen.getByText('$1,200');
    expect(screen.queryByText('Charity')).toBeNull();
    await press('Go to tax profile');
    expect(routes().at(-1)).toBe('TaxProfile');
  });

  // The row is marked to be shown, so it is the null total alone that keeps the list away.
  test('without a total there is no list; "Done" goes back to the review', async () => {
    const rows = rowsOf({ Charity: 5 });
    const { press, routes } = await openScreen('ItemizedScreen', undefined, {
      below: 'PossibleCards',
      before: store({ sch_a_deductions: null, sch_a_category_wise_data: rows }),
    });
    screen.getByText('Personal deductions: $0');
    expect(screen.queryByText('Charity')).toBeNull();
    await press('Done');
    expect(routes()).toEqual(['PossibleCards']);
  });
});

describe('the standard deduction', () => {
  // Itemized deductions of 250 are far below 15,000, so the standard one wins. The headline names
  // the cap of 600, while the breakdown adds the actual gifts: 15,000 + 250 = 15,250.
  const FIGURES = {
    standard_deductions: 15_000,
    sch_a_deductions: 250,
    charity_cap: 600,
    sch_a_category_wise_data: rowsOf({ 'Charitable contributions': 250 }),
  };
  const ALL = ['Got it!', 'View Schedule A deductions'];
  const saved = () => getCurrentAppYearTaxProfileDetails(getState())[FILING_STATUS]?.answer;

  const open = async (fields: Partial<ItemizedDeductionSummary> = FIGURES) => {
    const app = await openScreen('StandardDeduction', undefined, { before: store(fields) });
    const choose = async (filingStatus: string) => {
      await app.press(/^Change filing status/);
      await app.press(filingStatus, 'radio');
      await app.press('Save');
    };
    // Moves the clock three seconds on so that the loader can finish, then waits for the requests
    // it has set off.
    const analyzed = async () => {
      await act(async () => jest.advanceTimersByTime(3000));
      await app.settled();
    };
    return { ...app, choose, analyzed };
  };

  // These two stay real so that awaited work can still finish while the other timers stand still.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate'] }));
  afterEach(() => jest.useRealTimers());

  test('is explained part by part, and a new filing status brings new figures', async () => {
    const { press, choose, analyzed, routes } = await open();
    screen.getByText('$15,000 + $600');
    await press('Your deduction breakdown');
    screen.getByText('$15,250');
    await press('Okay!');
    expect(screen.queryByText('$15,250')).toBeNull();
    expect(buttons(...ALL)).toEqual(['View Schedule A deductions']);

    await choose('Head of household');
    // While the new figures are being loaded neither button may be on screen.
    expect(buttons(...ALL)).toEqual([]);
    await analyzed();
    expect(saved()).toBe('Head of household');
    screen.getByText('Head of household');
    expect(screen.queryByText(/\$15,000/)).toBeNull();
    expect(buttons(...ALL)).toEqual(['Got it!']);
    await press('Got it!');
    expect(routes()).not.toContain('StandardDeduction');
  });

  // A tie at 900 goes to schedule A, since the standard deduction has to be strictly higher to
  // win. The figures have not been refreshed, hence the button to the tax profile at the end.
  test('as much itemized is enough for schedule A', async () => {
    const { press, routes } = await open({ standard_deductions: 900, sch_a_deductions: 900 });
    screen.getByText('Schedule A deduction:');
    await press('View Schedule A deductions');
    expect(routes().at(-1)).toBe('ItemizedScreen');
    screen.getByRole('button', { name: 'Go to tax profile' });
  });

  // Two failures in turn: first the answer itself is not saved, then it is saved but the new
  // figures do not arrive.
  test('a filing status that is not saved leaves the drawer open and everything as it was', async () => {
    expectReports('fetchItemizedData_failed');
    expectReports('AxiosError');
    const { failing, choose, press, analyzed } = await open();
    const before = saved();
    failing.add('save_tax_profile_question_v2');
    await choose('Head of household');
    await act(async () => jest.advanceTimersByTime(600));
    screen.getByText(/could not be saved/);
    screen.getByText(/\$15,000/);
    expect(saved()).toBe(before);

    failing.clear();
    failing.add(SUMMARY);
    // The drawer is still open with the choice in it, so saving again needs no new selection.
    await press('Save');
    await analyzed();
    // The answer stays saved although the figures failed; the retry below asks for the figures
    // only.
    expect(saved()).toBe('Head of household');
    failing.clear();
    await press('Retry');
    await analyzed();
    expect(buttons(...ALL)).toEqual(['Got it!']);
  });
});
