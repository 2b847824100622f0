/*
 * Drives the expense detail through the whole app: a test opens the tab bar, navigates to
 * ExpenseDetail with some ids, presses buttons by their names and then compares the store, the
 * open routes and the callbacks. Two ways lead in: begin works with the expenses already listed,
 * while openManual first creates one of a known amount. Where timing matters, a test holds the
 * change request, checks what has happened before the answer, then releases it and waits for the
 * app to settle.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { fetchTransactions } from '@/services/transactions/loads';
import { getExpensesByIds } from '@/services/transactions/selectors';
import type { ExpenseDetailParams } from '@/shared/TransactionList/expenseDetailParams';
import { dispatch, getState } from '@/store/storeRef';

/**
 * Names the request that the tests hold back or let fail; saves, decisions and category changes
 * are all checked through it.
 */
const CHANGES = 'bulk_partial_update';

/**
 * Reads the store anew at each call, so a list taken before a change is not refreshed by it.
 */
const listed = () => getState().transactionsData.allYearsExpenses[getState().appYear];
/**
 * Looks the expense up by id at the moment of the call, which lets one test compare the values
 * before and after an answer.
 */
const stored = (id: number) => getExpensesByIds(getState(), [id])[0];
/**
 * Both conditions must hold: an expense still marked possible but lying in another bucket doesn't
 * count as undecided here.
 */
const undecided = ({ classification_status, bucket }: TransactionRecord) =>
  classification_status === CLASSIFICATION_STATUS.POSSIBLE && bucket === BUCKET.NORMAL;

/**
 * Starts the app on its tabs and adds an open helper. That helper returns the ids in the order of
 * the expenses given, so a test can destructure the first or slice the rest.
 */
const begin = async () => {
  const app = await openScreen('tabBarScreens');
  const open = async (expenses: TransactionRecord[], params: ExpenseDetailParams = {}) => {
    const expenseIds = expenses.map(({ id }) => id);
    act(() => app.container.navigate('ExpenseDetail', { expenseIds, ...params }));
    await app.settled();
    return expenseIds;
  };
  return { ...app, open };
};

/** An expense of $45.60, added by hand. */
const openManual = async (irs_category: string) => {
  const app = await begin();
  // The expense goes straight to the session, past the store, and its date lies in the app year so
  // that it belongs to the current list.
  const { data } = await app.session.send<TransactionRecord>(
    'POST',
    '/transaction/manual_expense/',
    {
      merchant_name: 'Corner Phones',
      amount: 45.6,
      start_date: `${getState().appYear}-02-03`,
      classification_status: 'DE',
      irs_category,
    },
  );
  // The store learns of the new expense through this fetch. It has to settle before the screen
  // opens, because the detail finds its expenses by id and would otherwise say that there is none.
  act(() => dispatch(fetchTransactions()));
  await app.settled();
  await app.open([data]);
  return { ...app, id: data.id };
};

/**
 * Fields are found by their label, so a changed title in the components breaks these tests.
 */
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

test('note and amount of an expense are changed, with its cents', async () => {
  const { id, press, hold, release, settled } = await openManual('Advertising');
  // Save starts out disabled because nothing has been changed yet.
  await press('Edit');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // A half-typed "12." must stay as typed; turning it into a number at once would drop the point
  // and make cents impossible to enter.
  type('Total amount', '12.');
  expect(screen.getByLabelText('Total amount').props.value).toBe('12.');
  type('Total amount', '');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  type('Total amount', '12.5');
  type('Note', 'For the studio');
  // With the answer held back, the store already shows 12.5 and the new note, so the change is
  // applied ahead of the server. Cancel stays disabled until the answer is in, and the edit mode
  // ends after it.
  hold(CHANGES);
  await press('Save');
  expect(stored(id)).toMatchObject({ current_amount: 12.5, note: 'For the studio' });
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeDisabled();
  release();
  await settled();
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  screen.getByText('$12.50');
  screen.getByText('For the studio');
});

test('a refused change leaves the old values, and the fields stay open for another try', async () => {
  // Both reports belong to the refused save below, one from the edit and one from the bulk update.
  expectReports('UpdateEditExpenseFailed', 'bulkPartialUpdateFailed');
  const { id, press, failing } = await openManual('Advertising');
  failing.add(CHANGES);
  await press('Edit');
  type('Note', 'For the studio');
  await press('Save');
  screen.getByText('Your changes could not be saved. Please try again.');
  // The stored note has gone back to its old value, while the field keeps the typed text so that
  // Save can be pressed again. Cancel then drops that text.
  expect(stored(id).note).toBe('');
  expect(screen.getByLabelText('Note')).toHaveProp('value', 'For the studio');
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
  await press('Cancel');
  expect(screen.queryByText('For the studio')).toBeNull();
});

test('all of an expense can be for the business, but not nothing', async () => {
  const { id, press } = await openManual('Phone');
  // The line showing the current percentage opens the sheet, whatever the number is.
  await press(/^\d+%$/);
  const slider = () => screen.getByLabelText('Business usage in %');
  // 0.1 of 45.60 is about 0.2%, too small a share to confirm.
  type('Business usage amount', '0.1');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  // 22.80 of 45.60 is exactly half, so the slider follows to 50. Ten increments then take it to
  // 100, and the amount field follows back to 45.60.
  type('Business usage amount', '22.80');
  expect(slider()).toHaveAccessibilityValue({ now: 50 });
  for (let step = 0; step < 10; step += 1)
    fireEvent(slider(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(screen.getByLabelText('Business usage amount').props.value).toBe('45.60');
  await press('Confirm');
  expect(stored(id)).toMatchObject({ biz_usage_pct: 100, tax_deductible_amount: 45.6 });
});

test("a merchant's detail is given only to expenses of the same category", async () => {
  const { open, press } = await begin();
  // The first and third expense get the same category and the second another, all without an
  // additional detail, which is why the row reads "Unknown" at first.
  const [one, other, third] = listed();
  const deduction = {
    classification_status: 'DE',
    state: 'USER_ACCEPTED',
    bucket: 'NORMAL',
  } as const;
  const supplies = { ...deduction, irs_category: 'Business supplies', l2: null };
  await act(async () => {
    await dispatch(updateExpense([one.id, third.id], supplies));
    await dispatch(updateExpense([other.id], { ...deduction, irs_category: 'Phone', l2: null }));
  });
  // Opened as a group, the screen speaks for its first expense. Choosing "Packaging" must reach
  // the third, which shares that category, and leave the Phone expense at null.
  await open([one, other, third]);
  await press(/^Unknown/);
  await press('Packaging', 'radio');
  await press('Save');
  expect([one, other, third].map(({ id }) => stored(id).l2)).toEqual([
    'Packaging',
    null,
    'Packaging',
  ]);
  screen.getByText('Packaging');
});

test('an accepted expense gets its category first, and the cards hear of it at once', async () => {
  const { open, press, routes, hold, release, settled } = await begin();
  // It must lack a category, as that is what makes "Deduction" ask for one before anything is
  // decided.
  const expense = listed().find(
    (one) => undecided(one) && !one.irs_category && one.merchant_name === 'Quillmate',
  );
  // Fails with a plain message if the sample data no longer holds such an expense.
  if (!expense) throw new Error('All of Quillmate has a category');
  const postAction = jest.fn();
  const [id] = await open([expense], { fromPossibleCards: true, postAction });
  await press('Deduction');
  await press('Hosting & domains', 'radio');
  hold(CHANGES);
  // Confirming closes the screen and stores both decision and detail while the request is still
  // held. Because the screen came from the possible cards, postAction has also been called by
  // then, and the answer must not call it again.
  await press('Confirm');
  expect(routes()).toEqual(['tabBarScreens']);
  expect(stored(id)).toMatchObject({ classification_status: 'DE', l2: 'Hosting & domains' });
  expect(postAction.mock.calls).toEqual([[{ expenses: [expense], action: 'Accept' }]]);
  release();
  await settled();
  expect(postAction).toHaveBeenCalledTimes(1);
});

test('who backs out of the category decides nothing; one decision closes the screen', async () => {
  const { open, press, pressBack, routes, hold, release, settled } = await begin();
  const expense = listed().find((one) => undecided(one) && !one.irs_category);
  if (!expense) throw new Error('All expenses have a category');
  const postAction = jest.fn();
  const [id] = await open([expense], { postAction });
  // Pressing "Deduction" opens the category choice, and going back from it must leave the decision
  // unmade. The toBe check is strict: the very same record has to be in the store.
  await press('Deduction');
  await pressBack();
  expect(stored(id)).toBe(expense);
  expect(routes()).toEqual(['tabBarScreens', 'ExpenseDetail']);

  hold(CHANGES);
  // Both buttons are looked up before the first press, since the screen leaves the routes after
  // it. The second press must have no effect: one "Reject" is reported and no "Later".
  const reject = screen.getByRole('button', { name: /^Non-/ });
  const later = screen.getByRole('button', { name: 'Later' });
  await act(async () => {
    fireEvent.press(reject);
    // While the screen slides away, its buttons can still be hit.
    fireEvent.press(later);
  });
  expect(routes()).toEqual(['tabBarScreens']);
  expect(stored(id).classification_status).toBe('ND');
  // Without fromPossibleCards, postAction waits for the answer, unlike in the test before.
  expect(postAction).not.toHaveBeenCalled();
  release();
  await settled();
  expect(postAction.mock.calls).toEqual([[{ expenses: [expense], action: 'Reject' }]]);
});

test('a merchant is done with the last of its expenses', async () => {
  const { open, press, routes } = await begin();
  // Three undecided expenses stand in for one merchant's group; deciding one and then the other
  // two covers both the partial and the final case.
  const group = listed().filter(undecided).slice(0, 3);
  const callers = {
    postActionFromSingleMerchantListView: jest.fn(),
    onSingleMerchantListViewComplete: jest.fn(),
  };
  const ids = await open(group, { fromPossibleCards: true, showTransactionsTab: true, ...callers });
  // A row's checkbox is named by merchant and formatted amount, so the name is built the same way
  // here.
  const select = ({ merchant_name, current_amount }: TransactionRecord) =>
    press(`${merchant_name}, ${CurrencyNumberFormat(current_amount)}`, 'checkbox');
  const complete = () =>
    callers.postActionFromSingleMerchantListView.mock.calls.map(([done]) => done.complete);

  // One of three is decided: complete is false, the screen stays open and the tab counts the two
  // that remain.
  await select(group[0]);
  await press('NON DEDUCTION');
  expect(complete()).toEqual([false]);
  expect(routes()).toEqual(['tabBarScreens', 'ExpenseDetail']);
  within(screen.getByRole('tab', { selected: true })).getByText('Transactions (2)');

  // Deciding the remaining two makes complete true and closes the screen. The completion callback
  // gets the ids of this last decision, not those of all three.
  await press(/^Select All/, 'checkbox');
  await press('NON DEDUCTION');
  expect(complete()).toEqual([false, true]);
  expect(callers.onSingleMerchantListViewComplete.mock.calls).toEqual([[ids.slice(1)]]);
  expect(routes()).toEqual(['tabBarScreens']);
});

test('an expense that is gone is said to be, and the way back is open', async () => {
  const { container, press, routes, settled } = await begin();
  // No expense has the id -1, so the screen opens with nothing to show.
  act(() => container.navigate('ExpenseDetail', { expenseIds: [-1] }));
  await settled();
  screen.getByText('This expense could not be found.');
  await press('Back');
  expect(routes()).toEqual(['tabBarScreens']);
});
