import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { ABOUT_DECISION } from '@/constants/toasts';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { setCurrentYear } from '@/services/actions/session';
import { lostConnection } from '@/services/api/lostConnection';
import { bulkEditExpense, postCreateSplitExpenses } from '@/services/api/transactions';
import { type Notice, showNoticesWith } from '@/services/notices';
import { submitSplit } from '@/services/submissions/kinds';
import { store } from '@/store';
import { SAVE_FILE_TAX_QUESTION } from '@/store/actionTypes';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import { postExpenseSplitAction, requestPostManualRent } from './additions';
import { classifyExpense, updateDeposit, updateExpense } from './changes';
import { fetchTransactions, fetchTxnsTotalSummary } from './loads';
import {
  expense,
  expenses,
  refuse,
  reload,
  startAsReturningUser,
  unsavedChanges,
  until,
} from './testing';
import { popUndoStack, pushUndoStack } from './undo';

const { dispatch, getState } = store;
const UPDATE = '/transaction/bulk_partial_update/';
const UNDECIDED = { classification_status: 'PS', state: 'READY', bucket: 'NORMAL' } as const;

let user: Awaited<ReturnType<typeof startAsReturningUser>>;
let notices: Notice[];
let now = Date.now();

beforeEach(async () => {
  now += 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  notices = [];
  showNoticesWith((notice) => notices.push(notice));
  user = await startAsReturningUser();
});

const updates = () => user.sent.filter(({ url }) => url.includes(UPDATE)).map(({ data }) => data);
const undecided = (fits: (record: TransactionRecord) => boolean = () => true) =>
  expenses().filter((record) => record.classification_status === 'PS' && fits(record));
const allSaved = async () => {
  do await new Promise(setImmediate);
  while ((await unsavedChanges()).length > 0);
};

/** The updates wait until the test answers them, in their order. */
const holdUpdates = () => {
  const waiting: ((answer: Response | undefined) => void)[] = [];
  user.network.answer = (path) =>
    path.includes(UPDATE)
      ? new Promise((resolve) => waiting.push(resolve))
      : Promise.resolve(undefined);
  return async (isAccepted: boolean) => {
    await until(() => waiting.length > 0);
    waiting.shift()?.(isAccepted ? undefined : await refuse());
  };
};

test('a decision shows at once, is saved, and makes the totals obsolete', async () => {
  const [first, second] = undecided();
  const ids = [first.id, second.id];
  const saved = jest.fn();
  void dispatch(
    classifyExpense({ action: 'Reject', expenseIds: ids, afterListActionChange: saved }),
  );
  const patch = {
    classification_status: 'ND',
    state: 'USER_ACCEPTED',
    bucket: 'NORMAL',
    irs_category: null,
  };
  expect(ids.map(expense)).toEqual([
    expect.objectContaining(patch),
    expect.objectContaining(patch),
  ]);
  expect(saved).not.toHaveBeenCalled();
  await until(() => saved.mock.calls.length > 0);
  expect(getState().txnsTotalSummary.status).toBe('obsolete');
  expect(getItemizedStatus(getState())).toBe('obsolete');
  expect(updates()).toEqual([{ ids, patch_data: patch }]);

  await reload();
  expect(expense(first.id)).toMatchObject(patch);
  expect(notices).toEqual([]);
});

test('what the backend refuses comes back as it was, with a word to the user in place of what was said of the decision', async () => {
  expectReports('bulkPartialUpdateFailed');
  const before = undecided().slice(0, 3);
  user.network.answer = (path) => (path.includes(UPDATE) ? refuse() : Promise.resolve(undefined));
  forgetRecordedCalls();
  for (const { id } of before)
    void dispatch(classifyExpense({ action: 'Accept', expenseIds: [id] }));
  expect(expense(before[2].id).classification_status).toBe('DE');
  await allSaved();
  expect(before.map(({ id }) => expense(id))).toEqual(before);
  expect(notices).toEqual(
    before.map(() =>
      expect.objectContaining({
        message: 'Your latest changes could not be saved. Please try again.',
        about: ABOUT_DECISION,
      }),
    ),
  );
  expect(
    recordedCalls('crashReporting').filter(({ args }) =>
      JSON.stringify(args).includes('bulkPartialUpdateFailed'),
    ),
  ).toHaveLength(3);

  now += 10_000;
  const failed = jest.fn();
  void dispatch(updateExpense([before[0].id], { note: 'x' }, undefined, failed));
  await until(() => failed.mock.calls.length > 0);
  expect(expense(before[0].id)).toEqual(before[0]);
  expect(notices).toHaveLength(before.length);
});

test('a decision whose answer gets lost on the way is sent again, and stands', async () => {
  const [{ id }] = undecided();
  let isBroken = true;
  user.network.answer = async (path) => {
    if (!path.includes(UPDATE) || !isBroken) return undefined;
    isBroken = false;
    throw lostConnection('The connection broke off');
  };
  void dispatch(classifyExpense({ action: 'Accept', expenseIds: [id] }));
  await allSaved();
  expect(updates()).toHaveLength(2);
  expect(expense(id).classification_status).toBe('DE');
  expect(notices).toEqual([]);
});

test('a refused deposit comes back too', async () => {
  expectReports('bulkPartialUpdateFailed');
  const deposits = () => getState().transactionsData.allYearsDeposits[APP_CURR_YEAR];
  const [before] = Object.values(deposits());
  user.network.answer = (path) => (path.includes(UPDATE) ? refuse() : Promise.resolve(undefined));
  void dispatch(updateDeposit([before.id], { irs_category: 'Gift' }));
  expect(deposits()[before.id].irs_category).toBe('Gift');
  await until(() => notices.length > 0);
  expect(deposits()[before.id]).toEqual(before);
});

test.each([
  ['only the first is refused', [false, true], 'second'],
  ['only the second is refused', [true, false], 'first'],
  ['both are refused', [false, false], 'before'],
])('of two quick changes of one expense, when %s', async (_, answers, left) => {
  expectReports('bulkPartialUpdateFailed');
  const [before] = undecided();
  const answer = holdUpdates();
  void dispatch(updateExpense([before.id], { note: 'first', biz_usage_pct: 50 }));
  void dispatch(updateExpense([before.id], { note: 'second' }));
  expect(updates()).toHaveLength(0);
  for (const isAccepted of answers) {
    await answer(isAccepted);
    await new Promise(setImmediate);
  }
  await allSaved();
  expect(updates().map(({ patch_data }) => patch_data)).toMatchObject([
    { note: 'first' },
    { note: 'second' },
  ]);
  if (left === 'before') expect(expense(before.id)).toEqual(before);
  else expect(expense(before.id).note).toBe(left);
  const shown = expense(before.id);
  await reload();
  expect(expense(before.id)).toEqual(shown);
});

test('lists that were on their way before a decision do not take it back', async () => {
  const [decided, other] = undecided();
  let release: (() => void) | undefined;
  const lists = new Promise<void>((resolve) => {
    release = resolve;
  });
  const old = JSON.stringify(
    expenses().map((record) => ({ ...record, note: 'from the old list' })),
  );
  user.network.answer = async (path) => {
    if (!path.includes('/list_v2/')) return undefined;
    await lists;
    return new Response(old, { headers: { 'content-type': 'application/json' } });
  };
  dispatch(fetchTransactions());
  void dispatch(classifyExpense({ action: 'Accept', expenseIds: [decided.id] }));
  await allSaved();
  const added = await dispatch(
    requestPostManualRent({
      merchant_name: 'Paper shop',
      amount: 12,
      start_date: `${APP_CURR_YEAR}-03-01`,
      classification_status: 'DE',
      irs_category: null,
    }),
  );
  release?.();
  await until(() => expense(decided.id).note === 'from the old list');
  expect(expense(decided.id).classification_status).toBe('DE');
  expect(expense(other.id).classification_status).toBe('PS');
  expect(expenses()[0]).toEqual(added);
});

test('a refused decision of last year comes back, also when only this year was loaded meanwhile', async () => {
  expectReports('bulkPartialUpdateFailed');
  const lastYear = () => getState().transactionsData.allYearsExpenses[APP_PREV_YEAR];
  const [before] = lastYear();
  const payload = { questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES, appYear: APP_PREV_YEAR };
  dispatch({ type: SAVE_FILE_TAX_QUESTION, payload: { ...payload, answer: true } });
  dispatch(setCurrentYear(APP_PREV_YEAR));
  const answer = holdUpdates();
  void dispatch(updateExpense([before.id], { note: 'refused' }));
  dispatch(setCurrentYear(APP_CURR_YEAR));
  await reload();
  expect(lastYear()[0].note).toBe('refused');
  await answer(false);
  await allSaved();
  expect(lastYear()[0]).toEqual(before);
  dispatch({ type: SAVE_FILE_TAX_QUESTION, payload: { ...payload, answer: false } });
});

test('undoing a rejection brings back category and business use of each expense', async () => {
  dispatch({
    type: SAVE_FILE_TAX_QUESTION,
    payload: { questionId: TAX_PROFILE_QUESTIONS.PHONE_PCT, answer: 60, appYear: APP_CURR_YEAR },
  });
  const [phone, other, none] = undecided();
  void dispatch(updateExpense([phone.id], { irs_category: 'Phone' }));
  expect(expense(phone.id).biz_usage_pct).toBe(60);
  void dispatch(updateExpense([phone.id], { biz_usage_pct: 35 }));
  void dispatch(updateExpense([other.id], { irs_category: 'Travel' }));
  void dispatch(updateExpense([none.id], { irs_category: null }));
  const ids = [phone.id, other.id, none.id];
  const records = ids.map(expense);
  void dispatch(classifyExpense({ action: 'Reject', expenseIds: ids }));
  void dispatch(pushUndoStack(ids, UNDECIDED, { records }));
  expect(ids.map((id) => expense(id).irs_category)).toEqual([null, null, null]);

  void dispatch(popUndoStack('PossibleCards'));
  const restored = [
    { ...UNDECIDED, irs_category: 'Phone', biz_usage_pct: 35 },
    { ...UNDECIDED, irs_category: 'Travel' },
    { ...UNDECIDED, irs_category: null },
  ];
  expect(ids.map(expense)).toMatchObject(restored);
  expect(getState().transactionsData.undoCardStack).toEqual([]);
  await allSaved();
  await reload();
  expect(ids.map(expense)).toMatchObject(restored);

  const sentSoFar = updates().length;
  await dispatch(popUndoStack('PossibleCards'));
  expect(updates()).toHaveLength(sentSoFar);
});

describe('the shares of an expense', () => {
  const ofCategory = (category: string) =>
    expenses().find(({ irs_category }) => irs_category === category)!;
  const NONE = { biz_usage_pct: null, interest_pct: null };

  test('go with its category, also after a rejection, and come back with an undo', async () => {
    const [rent, loan] = [ofCategory('Rent'), ofCategory('Other loan payment')];
    const ids = [rent.id, loan.id];
    const decide = (action: string, category?: string) => {
      const records = ids.map(expense);
      if (category) void dispatch(updateExpense(ids, { irs_category: category }));
      void dispatch(classifyExpense({ action, expenseIds: ids }));
      dispatch(pushUndoStack(ids, UNDECIDED, { records }));
    };
    decide('Accept', 'Contract labor');
    for (const { id, current_amount } of [rent, loan])
      expect(expense(id)).toMatchObject({ ...NONE, tax_deductible_amount: current_amount });
    void dispatch(popUndoStack());
    const before = [rent, loan].map(({ irs_category, l2, tax_deductible_amount }) => ({
      irs_category,
      l2: l2 ?? null,
      tax_deductible_amount,
    }));
    expect(ids.map(expense)).toMatchObject(before);

    decide('Reject');
    expect(expense(rent.id).biz_usage_pct).toBe(rent.biz_usage_pct);
    decide('Accept', 'Advertising');
    expect(ids.map(expense)).toMatchObject([NONE, NONE]);
    await allSaved();
    expect(updates().at(-2)).toEqual({ ids, patch_data: { irs_category: 'Advertising', ...NONE } });
    const shown = ids.map((id) => expense(id).tax_deductible_amount);
    await reload();
    expect(ids.map((id) => expense(id).tax_deductible_amount)).toEqual(shown);
  });

  test.each([20, 35])('are the same at once when a slip is corrected: %i %%', async (share) => {
    const { id, current_amount } = ofCategory('Rent');
    void dispatch(updateExpense([id], { biz_usage_pct: share }));
    const { tax_deductible_amount } = expense(id);
    for (const slip of [{ l2: 'Office' }, { irs_category: 'Advertising', l2: 'Online ads' }]) {
      void dispatch(updateExpense([id], slip));
      expect(expense(id).tax_deductible_amount).toBe(current_amount);
      void dispatch(updateExpense([id], { irs_category: 'Rent', l2: 'Home' }));
      expect(expense(id)).toMatchObject({ biz_usage_pct: share, tax_deductible_amount });
    }
    await allSaved();
    await reload();
    expect(expense(id)).toMatchObject({ biz_usage_pct: share, tax_deductible_amount });
  });

  test('are those that the backend remembers, once an older slip is corrected', async () => {
    const [loan, phone] = [ofCategory('Other loan payment'), ofCategory('Phone')];
    const ids = [loan.id, phone.id];
    await bulkEditExpense({ ids: [phone.id], patch_data: { biz_usage_pct: 35 } });
    await bulkEditExpense({ ids, patch_data: { irs_category: 'Advertising' } });
    await reload();
    for (const { id, irs_category } of [loan, phone])
      void dispatch(updateExpense([id], { irs_category }));
    await until(() => expense(loan.id).interest_pct === loan.interest_pct);
    expect(expense(loan.id).tax_deductible_amount).toBe(loan.tax_deductible_amount);
    await until(() => expense(phone.id).biz_usage_pct === 35);
  });

  test('follow the detail, each expense by its own category', async () => {
    const answers = { home_area: 1000, office_area: 100 };
    const payload = { questionId: TAX_PROFILE_QUESTIONS.HOME_OFFICE_AREA, answer: answers };
    dispatch({ type: SAVE_FILE_TAX_QUESTION, payload: { ...payload, appYear: APP_CURR_YEAR } });
    const [one, other] = undecided();
    void dispatch(updateExpense([one.id], { irs_category: 'Rent', l2: 'Office' }));
    void dispatch(updateExpense([other.id], { irs_category: 'Advertising' }));
    const saved = jest.fn();
    void dispatch(updateExpense([one.id, other.id], { l2: 'Home' }, saved));
    expect([one, other].map(({ id }) => expense(id).biz_usage_pct ?? null)).toEqual([10, null]);
    void dispatch(updateExpense([one.id], { l2: 'Office' }));
    expect(expense(one.id).tax_deductible_amount).toBe(one.current_amount);
    await allSaved();
    expect(saved).toHaveBeenCalledTimes(1);
  });
});

test('a refused decision takes its own undo along, and no other', async () => {
  expectReports('bulkPartialUpdateFailed');
  const undos = () => getState().transactionsData.undoCardStack.map(({ ids }) => ids);
  const decide = (...ids: number[]) => {
    void dispatch(classifyExpense({ action: 'Reject', expenseIds: ids }));
    dispatch(pushUndoStack(ids, UNDECIDED));
  };
  const [first, second, third] = undecided().map(({ id }) => id);
  const answer = holdUpdates();
  decide(first);
  decide(second, third);
  void dispatch(popUndoStack());
  // Decided anew: this decision stands, whatever becomes of the first one.
  decide(second, third);
  for (const isAccepted of [true, false, true, true]) {
    await answer(isAccepted);
    await new Promise(setImmediate);
  }
  await allSaved();
  expect(undos()).toEqual([[first], [second, third]]);

  decide(first);
  expect(undos()).toHaveLength(3);
  await answer(false);
  await allSaved();
  expect(undos()).toEqual([[first], [second, third]]);
});

test('an expense whose category is refused does not become a deduction, unless it got another one', async () => {
  expectReports('bulkPartialUpdateFailed');
  const [first, second] = undecided(({ irs_category }) => !irs_category);
  const answer = holdUpdates();
  const accept = ({ id }: TransactionRecord, irs_category: string) => {
    void dispatch(updateExpense([id], { irs_category }));
    void dispatch(classifyExpense({ action: 'Accept', expenseIds: [id] }));
    dispatch(pushUndoStack([id], UNDECIDED));
  };
  accept(first, 'Supplies');
  accept(second, 'Supplies');
  void dispatch(popUndoStack());
  accept(second, 'Advertising');
  // The refused deductions are not even sent: left are the undo and the new decision.
  for (const isAccepted of [false, false, true, true, true]) await answer(isAccepted);
  await allSaved();
  await reload();
  expect(expense(first.id)).toEqual(first);
  expect(expense(second.id)).toMatchObject({
    classification_status: 'DE',
    irs_category: 'Advertising',
  });
  expect(getState().transactionsData.undoCardStack.map(({ ids }) => ids)).toEqual([[second.id]]);
});

test('what is gone with its account cannot be undone any more', async () => {
  const [kept, gone, alsoGone] = undecided();
  for (const ids of [[gone.id], [kept.id, alsoGone.id], [kept.id]]) {
    void dispatch(classifyExpense({ action: 'Reject', expenseIds: ids }));
    dispatch(pushUndoStack(ids, UNDECIDED));
  }
  await allSaved();
  const left = expenses().filter(({ id }) => id !== gone.id && id !== alsoGone.id);
  user.network.answer = async (path) =>
    path.includes('/list_v2/')
      ? new Response(JSON.stringify(left), { headers: { 'content-type': 'application/json' } })
      : undefined;
  await reload();
  expect(getState().transactionsData.undoCardStack.map(({ ids }) => ids)).toEqual([
    [kept.id],
    [kept.id],
  ]);
});

test('a split that the backend does not undo stays split', async () => {
  expectReports('bulkPartialUpdateFailed');
  const [before] = undecided();
  const part = { irs_category: null, classification_status: 'DE' } as const;
  const split_details = [4, 6].map((amount) => ({ ...part, amount }));
  const split = { parent_expense_id: before.id, split_details };
  const { data } = await postCreateSplitExpenses(split);
  const childExpenses = data.child_expenses_details;
  void dispatch(postExpenseSplitAction({ parentExpenseId: before.id, childExpenses }));
  const prevData = { child_expense_ids: [], ...UNDECIDED };
  const shownParts = () => expenses().filter((part) => part.parent_expense_id === before.id);
  expect(shownParts()).toEqual(childExpenses);

  user.network.answer = refuse;
  void dispatch(pushUndoStack([before.id], prevData));
  void dispatch(popUndoStack());
  expect(shownParts()).toEqual([]);
  expect(expenses()[0].id).toBe(before.id);
  await allSaved();
  expect(shownParts()).toEqual(childExpenses);
  expect(expenses().some(({ id }) => id === before.id)).toBe(false);

  user.network.answer = undefined;
  void dispatch(pushUndoStack([before.id], prevData));
  void dispatch(popUndoStack());
  await allSaved();
  await reload();
  expect(shownParts()).toEqual([]);
  expect(expense(before.id)).toMatchObject(UNDECIDED);
});

test('an expense is split anew once the end of its first split has arrived', async () => {
  const [{ id }] = undecided();
  const part = { irs_category: null, classification_status: 'DE' } as const;
  const split = async () => {
    const { child_expenses_details } = await submitSplit(APP_CURR_YEAR).send({
      parent_expense_id: id,
      split_details: [4, 6].map((amount) => ({ ...part, amount })),
    });
    void dispatch(
      postExpenseSplitAction({ parentExpenseId: id, childExpenses: child_expenses_details }),
    );
  };
  await split();
  const answer = holdUpdates();
  void dispatch(pushUndoStack([id], { child_expense_ids: [], ...UNDECIDED }));
  void dispatch(popUndoStack());
  const splitAnew = split();
  for (let turn = 0; turn < 50; turn += 1) await new Promise(setImmediate);
  await answer(true);
  await splitAnew;
  await reload();
  expect(expenses().filter((one) => one.parent_expense_id === id)).toHaveLength(2);
});

test('a merchant about whom the user knows better gets no more suggestions', async () => {
  const merchants = () => getState().persistedUserData.merchantWithBlacklistedAISuggestions;
  const [against] = undecided(
    ({ recommended_classification_status, merchant_name }) =>
      recommended_classification_status === 'DE' && !merchants()[merchant_name],
  );
  void dispatch(classifyExpense({ action: 'Accept', expenseIds: [against.id] }));
  expect(Object.hasOwn(merchants(), against.merchant_name)).toBe(false);
  void dispatch(classifyExpense({ action: 'Reject', expenseIds: [against.id] }));
  expect(merchants()[against.merchant_name]).toBe(true);
  await allSaved();
});

test('a manual expense that fails is not announced as added', async () => {
  const before = expenses();
  user.network.answer = refuse;
  const request = {
    merchant_name: 'Paper shop',
    amount: 12,
    start_date: `${APP_CURR_YEAR}-03-01`,
    classification_status: 'DE',
    irs_category: null,
  } as const;
  expect(await dispatch(requestPostManualRent(request))).toBeNull();
  expect(expenses()).toBe(before);
});

test('only the reply to the newest question for totals is kept', async () => {
  const answers: (() => void)[] = [];
  user.network.answer = (path) =>
    path.includes('get_txn_total_summary')
      ? new Promise((resolve) => answers.push(() => resolve(undefined)))
      : Promise.resolve(undefined);
  const older = dispatch(fetchTxnsTotalSummary(APP_CURR_YEAR - 1));
  const newer = dispatch(fetchTxnsTotalSummary(APP_CURR_YEAR));
  await until(() => answers.length === 2);
  answers[1]();
  await newer;
  answers[0]();
  expect((await older)?.data[0].year).toBe(APP_CURR_YEAR - 1);
  expect(getState().txnsTotalSummary).toMatchObject({
    status: 'succeeded',
    data: [{ year: APP_CURR_YEAR }],
  });
});
