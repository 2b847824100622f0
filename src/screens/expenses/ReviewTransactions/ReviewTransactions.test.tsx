/*
 * Drives the review screens through the real store and navigation, and checks what people see,
 * which rows change and which screens are left on the stack. Most tests open a screen, press by
 * visible text or role, and compare with counts read from the store, so the fixtures may change
 * without breaking them. Tests that need special rows replace the store's lists first. The last
 * group steps through the milestone animation with fake timers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { openScreen } from '@/app/testing';
import { createAppYearMap } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { fetchTransactions, setTransactionsIdle } from '@/services/transactions/loads';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { calculateCurrentProgress, getPastAndNextBuckets } from './data/reviewBuckets';

/**
 * Read anew at each call, since every action replaces the rows in the store.
 */
const year = () => getState().transactionsData.allYearsExpenses[getState().appYear];
const rowsIn = (status: string, state: string) =>
  year().filter((row) => row.classification_status === status && row.state === state);

/**
 * Replaces the expenses of every year by what the callback returns, and sends parents and deposits
 * back unchanged, as the action carries all three lists.
 */
const keep = (rows: (all: TransactionRecord[]) => TransactionRecord[]) => {
  const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } =
    getState().transactionsData;
  dispatch({
    type: TRANSACTIONS_RECEIVED,
    allYearsExpenses: createAppYearMap((one) => rows(allYearsExpenses[one])),
    allYearsParentExpenses,
    allYearsDeposits,
  });
};

/** A press counts only half a second after the last one on the same thing. */
const pressTab = (name: RegExp) => fireEvent.press(screen.getByRole('tab', { name }));
/**
 * Takes the first recorded call that mentions the quoted name, as text. Without such a call it
 * gives undefined, and the toContain after it fails.
 */
const eventParams = (name: string) =>
  JSON.stringify(recordedCalls().find(({ args }) => JSON.stringify(args).includes(`"${name}"`)));

// Covers the whole path from the intro to the next bucket, with an undo in between to prove that
// the rows really return to the list.
test('all deductions are rejected, undone and rejected again; the next bucket follows', async () => {
  const { press, pressBack, routes, route } = await openScreen('ReviewTransactionsDeductions');
  // Both are taken before the first press: the rejections below move the rows out of 'DE', and a
  // later query would find none of them.
  const open = rowsIn('DE', 'READY');
  const reviewed = rowsIn('DE', 'USER_ACCEPTED').length;
  screen.getByText(`${open.length} Deductions found!`);
  await press('Let’s review');
  expect(getState().total).toMatchObject({
    showDeductionSetup: false,
    showNonDeductionSetup: true,
  });

  // The label carries the count, so this also checks that all open rows are offered.
  await press(`Select All (${open.length})`, 'checkbox');
  await press('NON DEDUCTION');
  screen.getByText('You’ve reviewed all deductions found by A.I.');
  // Rejected deductions leave this bucket, so the count of reviewed ones stays what it was at the
  // start.
  screen.getByRole('tab', { name: `Reviewed (${reviewed})` });
  await press('UNDO');
  await press(`Select All (${open.length})`, 'checkbox');
  await press('NON DEDUCTION');

  await press('Continue');
  // Possible and non-deductions both still hold work, so nothing is past yet.
  expect(route()?.params).toEqual({ current: 'DE', past: [], future: ['PS', 'ND'] });
  expect(eventParams('GoToBucketComplete')).toContain(`"progressPercentage":`);
  screen.getByText('Now let’s review A.I. classified possible');
  await press('Review Possible');
  // One route alone: the stack was reset, which is why the back key below ends at the tabs.
  expect(routes()).toEqual(['PossibleCards']);
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

// Accepting a non-deduction needs a category, so the change is complete after the confirmation and
// not at once.
test('the last non-deduction becomes a deduction once it has a category', async () => {
  const { press } = await openScreen('ReviewTransactionsNonDeductions', undefined, {
    before: () => {
      // One row is kept and given a suggestion; flatMap drops the others by returning an empty
      // list. Handling this single row therefore empties the bucket.
      const [last] = rowsIn('ND', 'READY');
      keep((all) =>
        all.flatMap((row) =>
          row.id === last.id ? { ...row, suggested_categories: ['Shipping'] } : [],
        ),
      );
    },
  });
  await press('Let’s review');
  const [{ merchant_name }] = year();
  // Sends the accessibility action in place of a swipe; the async act lets the updates that follow
  // settle before the next query.
  await act(async () => {
    fireEvent(screen.getByText(merchant_name), 'accessibilityAction', {
      nativeEvent: { actionName: 'Accept' },
    });
  });
  await press('Confirm');
  expect(year()[0]).toMatchObject({ classification_status: 'DE', irs_category: 'Shipping' });
  screen.getByText('You’ve reviewed all non-deductions found by A.I.');
  await press('UNDO');
  screen.getByText(merchant_name);
});

// Follows a search from the empty field through an unknown name to a match, and checks that
// cancelling it brings the full list back.
test('a search narrows both lists to one name', async () => {
  const { press, pressBack, routes } = await openScreen('ReviewTransactionsNonDeductions');
  await press('Let’s review');
  await press('Search');
  // While the field is empty, the tabs are hidden altogether.
  expect(screen.queryByRole('tab')).toBeNull();
  const type = (text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText('Search by merchant...'), text);
  type('no such name');
  screen.getByText('Merchant name not found');
  const { merchant_name } = rowsIn('ND', 'READY')[0];
  // Counts by exact name in the store, as a yardstick independent of the search itself.
  const count = (state: string) =>
    rowsIn('ND', state).filter((row) => row.merchant_name === merchant_name).length;
  // Spaces around the name and capital letters must not matter to the search.
  type(` ${merchant_name.toUpperCase()} `);
  await press(merchant_name);
  screen.getByRole('tab', { name: `To Review (${count('READY')})` });
  screen.getByRole('tab', { name: `Reviewed (${count('USER_ACCEPTED')})` });

  await press('by category', 'radio');
  screen.getByText(/No related expenses in/);
  await press('Cancel');
  screen.getByRole('tab', { name: `To Review (${rowsIn('ND', 'READY').length})` });
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

// The checkboxes belong to the select mode, so their absence before and after shows that it was
// really entered and left.
test('reviewed expenses are selected by the menu or a long press, until that is cancelled', async () => {
  const { press } = await openScreen('ReviewTransactionsDeductions');
  pressTab(/^Reviewed/);
  const total = rowsIn('DE', 'USER_ACCEPTED').length;
  expect(screen.queryByRole('checkbox')).toBeNull();
  fireEvent(screen.getAllByRole('button', { name: /expense/ })[0], 'longPress');
  await press(`Select All (${total})`, 'checkbox');
  screen.getByText(`${total}/${total} selected`);
  // These rows are deductions already, so no button offers to make them so.
  expect(screen.queryByRole('button', { name: 'DEDUCTION' })).toBeNull();
  await press('Cancel');
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(eventParams('ToggleSelectMode')).toContain('"tab":"Reviewed"');
});

// A failed load leaves no expenses, which must not be mistaken for a bucket with nothing left to
// review.
test('nothing counts as reviewed before the expenses have come', async () => {
  // Announces the report that the failing request causes.
  expectReports('fetchTransactions-transactionData_ER');
  const { failing, press } = await openScreen('ReviewTransactionsDeductions', undefined, {
    before: ({ failing }) => {
      // Empties the store before the request fails, so no rows loaded earlier can hide the waiting
      // state.
      dispatch({ type: TRANSACTIONS_RECEIVED, ...initialState });
      dispatch(setTransactionsIdle());
      failing.add('/list_v2');
      dispatch(fetchTransactions());
    },
  });
  expect(screen.queryByText('Well Done')).toBeNull();
  // Lets the endpoint answer again, so that the retry succeeds.
  failing.clear();
  await press('Retry');
  screen.getByText(/Deductions found!/);
});

describe('what is left to review', () => {
  // Holds just the fields these rules look at, hence the cast; the id is the same for all.
  const row = (classification_status: string, state = 'READY', bucket = 'NORMAL') =>
    ({ id: 0, classification_status, state, bucket }) as TransactionRecord;
  const accepted = row('DE', 'USER_ACCEPTED');

  test.each([
    ['DE', [row('PS'), row('ND', 'USER_ACCEPTED')], ['ND'], ['PS'], 80],
    ['ND', [row('PS', 'READY', 'LATER')], ['PS', 'DE'], [], 100],
    ['PS', [row('DE', 'READY', 'CPA'), row('ND')], [], ['DE', 'ND'], 80],
    ['XX', [row('PS')], [], [], 60],
    ['DE', [], ['PS', 'ND'], [], 100],
    ['DE', [...Array(13).fill(row('ND')), accepted, accepted, accepted], ['PS'], ['ND'], 68],
  ])('after %s', async (current, rows, pastBuckets, nextBuckets, progress) => {
    // The expected progress fits 60 plus 40 times the share of rows that no longer wait. Of 16
    // rows with 3 accepted, that is 60 + 7.5, rounded to 68; one of two gives 80, and an empty
    // list gives 100. Buckets without waiting rows count as past even if never visited, while the
    // unknown 'XX' has neither past nor next ones.
    keep(() => rows);
    expect(getPastAndNextBuckets(current)).toEqual({ pastBuckets, nextBuckets });
    expect(calculateCurrentProgress()).toBe(progress);
  });
});

// The summary is put on top of this screen rather than replacing it, unlike the step to a next
// bucket.
test('a finished review leads to the summary, whose back key does not skip this screen', async () => {
  const params = { current: 'ND', past: ['PS', 'DE'], future: [] };
  const { press, pressBack, routes } = await openScreen('BucketComplete', params);
  screen.getByText('Review complete!');
  await press('View Summary');
  expect(routes().at(-1)).toBe('DeductionSummary');
  await pressBack();
  expect(routes()).toContain('BucketComplete');
});

describe('the way through the buckets', () => {
  // The animation runs on timers, which are faked here; the three exceptions stay real so that
  // promises and other async work can go on.
  beforeEach(() =>
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }),
  );
  afterEach(() => jest.useRealTimers());

  // Slightly more than a second, so that a step due at one second has surely run; act applies the
  // resulting state.
  const second = () => act(async () => void (await jest.advanceTimersByTimeAsync(1100)));
  const isWhite = (label: string) =>
    StyleSheet.flatten(screen.getByText(label).props.style).color === '#FFFFFF';

  // Each row gives past and future around 'ND', then the labels that are white at once, after one
  // step and after two. Past ones are white from the start, the current one follows, then the
  // first future one. With two ahead, the second stays grey; with none ahead, the second step adds
  // nothing.
  test.each([
    [['PS'], ['DE'], ['Possible'], ['Non-\ndeductions'], ['Deductions']],
    [[], ['DE', 'PS'], [], ['Non-\ndeductions'], ['Deductions']],
    [['PS', 'DE'], [], ['Possible', 'Deductions'], ['Non-\ndeductions'], []],
  ])('past %j, future %j', async (past, future, atOnce, afterFirst, afterSecond) => {
    const { pressBack, routes } = await openScreen('BucketComplete', {
      current: 'ND',
      past,
      future,
    });
    // The line break is part of the label, as the milestone splits the name after its hyphen.
    const all = ['Possible', 'Deductions', 'Non-\ndeductions'];
    const white = () => all.filter(isWhite).sort();
    expect(white()).toEqual([...atOnce].sort());
    await second();
    expect(white()).toEqual([...new Set([...atOnce, ...afterFirst])].sort());
    await second();
    expect(white()).toEqual([...atOnce, ...afterFirst, ...afterSecond].sort());
    await pressBack();
    expect(routes()).toEqual(['tabBarScreens']);
  });
});
