/*
 * Opens the income summary on deposits made up by each test and checks what it shows and where its
 * buttons lead. The deposits go into the store through the same action that brings loaded
 * transactions, so the real grouping and rounding run. Requests can be held or made to fail, which
 * shows how the screen behaves while an answer is missing and after it comes back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { openScreen } from '@/app/testing';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { createIncomeReminder } from '@/services/api/reminders';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

// Jest lifts this call above the imports, so the replacement is required inside the factory and
// not imported.
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

type Deposit = Partial<TransactionRecord>;
type Options = Parameters<typeof openScreen<'IncomeTracker'>>[2];

const INCOME = { classification_status: 'IN', state: 'USER_ACCEPTED', bucket: 'NORMAL' } as const;
const NON_INCOME = { ...INCOME, classification_status: 'NI' } as const;
const NORMAL = { classification_status: 'PI', state: 'READY', bucket: 'NORMAL' } as const;
const LATER = { ...NORMAL, bucket: 'LATER' } as const;
const CPA = { ...NORMAL, bucket: 'CPA' } as const;

/** The selected year has these deposits and no others. */
const haveDeposits = (deposits: Deposit[]) => {
  // The first deposit already in the store serves as the pattern, so the selected year needs at
  // least one beforehand. Two deposits get the ids 9000 and 9001, and the values of the test are
  // spread last, so they win over the pattern.
  const { transactionsData, appYear } = getState();
  const { allYearsDeposits, allYearsExpenses, allYearsParentExpenses } = transactionsData;
  const [first] = Object.values(allYearsDeposits[appYear]);
  const year = Object.fromEntries(
    deposits.map((values, index) => [9000 + index, { ...first, id: 9000 + index, ...values }]),
  );
  // Expenses and the other years are handed back as they were; only the selected year is replaced.
  dispatch({
    type: TRANSACTIONS_RECEIVED,
    allYearsExpenses,
    allYearsParentExpenses,
    allYearsDeposits: { ...allYearsDeposits, [appYear]: year },
  });
};

const open = (deposits: Deposit[], options: Options = {}) =>
  openScreen('IncomeTracker', undefined, {
    ...options,
    // The deposits are in the store before the caller's own preparation runs, and both come before
    // the screen opens.
    before: (session) => {
      haveDeposits(deposits);
      options.before?.(session);
    },
  });

test('income, what still waits, and the way to each pile', async () => {
  const { press, route } = await open([
    { ...INCOME, current_amount: 100.25 },
    { ...INCOME, current_amount: 200.5 },
    { ...NORMAL, current_amount: 120.4 },
    { ...LATER, current_amount: 0.4 },
  ]);
  // 100.25 and 200.5 make 300.75, which is rounded only for display.
  expect(screen.getAllByText('$301')).toHaveLength(2);
  screen.getByText('Remaining deposits worth $120');
  // The deposit put off for later is not counted here, hence 1 and not 2.
  await press(/^Update report by reviewing 1 deposit$/);
  expect(route()).toMatchObject({ name: 'PossibleIncomeCards', params: undefined });
  await press('Back');
  // This pile is worth 0.4. It reads as no whole dollars but can still be opened, because the
  // unrounded value decides.
  await press(/^Skipped for later/);
  expect(route()).toMatchObject({ name: 'PossibleIncomeCards', params: { bucket: 'LATER' } });
});

test.each([
  ['nothing came in', [], /not seeing any deposits/, 'PlaidLink'],
  ['only an accountant has them', [CPA], /CPA team is looking/, 'PlaidLink'],
  ['nothing was income', [NON_INCOME], /classified as non-income/, 'PlaidLink'],
  ['some wait', [NON_INCOME, NORMAL, LATER], /Review your deposits/, 'PossibleIncomeCards'],
  ['all were put off', [NON_INCOME, LATER], /Review your deposits/, 'PossibleIncomeCards'],
])('without income, when %s', async (_, deposits, title, target) => {
  const { press, routes, route } = await open(deposits);
  screen.getByText(title);
  const isReview = target === 'PossibleIncomeCards';
  await press(isReview ? 'Review deposits' : 'Connect your income statement');
  expect(route()?.name).toBe(target);
  // The way to the review takes the tracker out of the stack, whereas the way to PlaidLink leaves
  // it below.
  expect(routes().includes('IncomeTracker')).toBe(!isReview);
  // Comparing by identity works because the table above holds the very constant. With a NORMAL
  // deposit the main pile opens without params; with LATER alone the bucket is named.
  const bucket = deposits.some((one) => one === NORMAL) ? undefined : 'LATER';
  if (isReview) expect(route()?.params).toEqual(bucket && { bucket });
});

test('the summary does not wait for the reminders; they are asked for again on the way back, and a failure is not taken for none', async () => {
  // The request for reminders stays unanswered until release, so what follows is seen while they
  // are still unknown.
  const { press, failing, release, settled } = await open([INCOME], {
    before: ({ hold }) => hold('get_reminders'),
  });
  screen.getByText('View all deposits');
  // The offer's room is kept, so that nothing moves when it comes.
  expect(screen.queryByText('Set up income reminder')).toBeNull();
  screen.getByText('Set up income reminder', { includeHiddenElements: true });
  release();
  await settled();
  // The answer was an empty list: the offer takes the place of the link to the list.
  expect(screen.queryByText('Income reminders')).toBeNull();
  await press(/^Set up income reminder/);
  // From here on it is unknown whether there are reminders, so the offer has to go and the link
  // has to come back.
  failing.add('get_reminders');
  expectReports('getIncomeReminders');
  await press('Back');
  screen.getByText('Income reminders');
  expect(screen.queryByText('Set up income reminder')).toBeNull();

  failing.clear();
  const reminder = { amount_received_from: 'Acme', amount_to_receive: 5 };
  // Made through the service and not on a screen, so the summary can learn of it only by asking
  // again.
  await createIncomeReminder({ ...reminder, expected_date: '2026-07-01' });
  await press('View all deposits');
  await press('Back');
  screen.getByText('Income reminders');
});

test('the trend is that of all decisions, and a missing amount is a dash', async () => {
  const { press, sent, failing } = await open([INCOME], {
    before: ({ failing }) => failing.add('fin_tracker_details'),
  });
  screen.getByText('June, 2026');
  screen.getByText('-');
  failing.clear();
  // Counts the requests sent so far, so that the return can be shown to cause exactly one more.
  const asked = () => sent.filter(({ url }) => url.includes('fin_tracker_details')).length;
  const before = asked();
  await press('View all deposits');
  await press('Back');
  expect(asked()).toBe(before + 1);
  expect(screen.queryByText('-')).toBeNull();
});

test('small categories share a slice, which says what it is made of', async () => {
  // No layout is calculated in tests, so every view reports the same place: 200 across, 100 down,
  // 80 wide and 16 high.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((report) => report(200, 100, 80, 16));
  const { press } = await open([
    { ...INCOME, irs_category: 'Sales', current_amount: 1000 },
    { ...INCOME, irs_category: 'Rent', current_amount: 50 },
    { ...INCOME, irs_category: null, current_amount: 30 },
  ]);
  screen.getByText('$50');
  await press('TABLE');
  await press('CHART', 'radio');
  const pie = screen.getByLabelText('Income by category');
  expect(pie.props['aria-valuetext']).toBe('Sales: $1,000');
  // Just left of the top: the last slice.
  fireEvent(pie, 'responderRelease', { nativeEvent: { locationX: 110, locationY: 5 } });
  // The touch lies 10 left of and 115 above the centre, about 115.4 away, which is within the ring
  // from 96 to 120. The slice adds up Rent with 50 and the deposit without a category with 30.
  expect(pie.props['aria-valuetext']).toBe('Other: $80');
  // Only 5 from the centre, so this lands in the hole and the selection stays.
  fireEvent(pie, 'responderRelease', { nativeEvent: { locationX: 125, locationY: 120 } });
  expect(pie.props['aria-valuetext']).toBe('Other: $80');
  await press('What belongs to Other');
  for (const text of ['Rent', '$50', 'Other', '$30']) screen.getAllByText(text);

  // The selected slice loses its deposits while the chart is open; the selection must fall back to
  // the first slice.
  act(() => haveDeposits([{ ...INCOME, irs_category: 'Sales', current_amount: 1000 }]));
  expect(pie.props['aria-valuetext']).toBe('Sales: $1,000');
});
