/*
 * Checks that decisions about expenses outlive a closed app, a lost answer or a logout, and that
 * the right one wins when tabs or devices disagree. The tests put lists of unsaved changes into
 * the device's storage, run the app on fresh modules, and watch the patches sent, the expenses
 * after a reload and the changes still stored. Another device is played by calls straight to the
 * API, past the app's own bookkeeping. Those calls land in the same log of sent patches, so the
 * awaited counts include them.
 */
import { APP_CURR_YEAR } from '@/constants/years';
import type { ClassificationPatch } from '@/contract/records/transactions';
import { store } from '@/store';

import { updateExpense } from './changes';
import { SAVED_DECISIONS_KEY } from './savedDecisions';
import { expenses, startAsReturningUser, unsavedChanges } from './testing';
import { UNSAVED_CHANGES_KEY } from './unsavedChanges';

jest.mock('@/platform/otherTabs', () => ({
  ...jest.requireActual('@/platform/otherTabs'),
  // Only the tab named 'open' counts as open. Any other id gets a plain false, so its list is
  // taken over at once; undefined would make isLeft wait until the newest change is over 60
  // seconds old.
  isTabOpen: async (id: string) => id === 'open',
}));

const isChange = (path: string) => path.includes('bulk_partial_update');
/**
 * The promise never settles, so a change stays on its way for the rest of the test. Other requests
 * get undefined, which leaves them their usual answer.
 */
const neverAnswered = async (path: string) =>
  isChange(path) ? new Promise<never>(() => {}) : undefined;

/** What an app leaves that is closed over a decision: ids are given in a fixed order. */
const decideAndClose = async () => {
  const { network } = await startAsReturningUser();
  const [{ id }] = expenses();
  network.answer = neverAnswered;
  void store.dispatch(updateExpense([id], { note: 'decided in time' }));
  // Gives the change time to reach storage before the list is read, while its request stays open.
  await new Promise(setImmediate);
  return { id, left: await unsavedChanges() };
};

/**
 * Keyed by what follows UNSAVED_CHANGES_KEY: person, tab and logout count, each after a dot.
 * '.99.closed.0' is a list of person 99 from the tab 'closed'; the bare key is the common list of
 * earlier versions.
 */
type Lists = Record<string, unknown[]>;

/** The next start of the app, on a device that holds these lists. */
const startAgain = async (
  lists: Lists,
  network: Parameters<typeof startAsReturningUser>[1] = {},
) => {
  // Fresh modules hold no state of the earlier start, as in a new process. Whatever belongs to the
  // new app must be required after this, since the imports at the top still point to the old
  // instances and their store.
  jest.resetModules();
  const storage: typeof import('@/platform/keyValueStore') = require('@/platform/keyValueStore');
  // The lists go in before the session starts, so that its first load can find them, and nothing
  // else may be stored by then.
  expect(await storage.keyValueStore.getAllKeys()).toEqual([]);
  for (const [list, changes] of Object.entries(lists))
    await storage.keyValueStore.setItem(`${UNSAVED_CHANGES_KEY}${list}`, JSON.stringify(changes));
  const next: typeof import('./testing') = require('./testing');
  const { store: nextStore }: typeof import('@/store') = require('@/store');
  const changes: typeof import('./changes') = require('./changes');
  const reporting: typeof import('@/platform/crashReporting/testing') = require('@/platform/crashReporting/testing');
  const session = await next.startAsReturningUser('returning', network);
  // Reads the log anew at each call. It has to stay the same array, so a test empties it through
  // its length instead of replacing it.
  const patches = () =>
    session.sent.filter(({ url }) => isChange(url)).map(({ data }) => data.patch_data);
  return {
    ...next,
    ...session,
    ...storage,
    ...reporting,
    patches,
    change: (...change: Parameters<typeof updateExpense>) =>
      void nextStore.dispatch(changes.updateExpense(...change)),
  };
};

test('a decision that was on its way when the app closed is sent once there is a connection', async () => {
  const { id, left } = await decideAndClose();
  // None of the four passes isChange: the last has a kind and ids, but neither appYear nor patch.
  // They stand before the good change, which must not be lost along with them.
  const damaged = [null, 'x', {}, { kind: 'expense', ids: [id] }];
  const offline = {
    answer: async (path: string) => {
      if (isChange(path)) throw new Error('Network Error');
      return undefined;
    },
  };
  const next = await startAgain({ '..closed.0': [...damaged, ...left] }, offline);
  await next.keyValueStore.setItem(`${SAVED_DECISIONS_KEY}.`, JSON.stringify(damaged));
  await next.until(() => next.patches().length > 0);
  await next.reload();
  // The backend never got this note, so it can only come from what the app has kept. The next
  // check compares the length too: the damaged entries are gone.
  expect(next.expense(id).note).toBe('decided in time');
  expect(await next.unsavedChanges()).toMatchObject([{ patch: { note: 'decided in time' } }]);

  // A newer one comes after it, else the older would win.
  next.network.answer = undefined;
  next.sent.length = 0;
  next.change([id], { note: 'decided anew' });
  await next.until(() => next.patches().length > 1);
  expect(next.patches()).toEqual([{ note: 'decided in time' }, { note: 'decided anew' }]);
  await next.reload();
  expect(next.expense(id).note).toBe('decided anew');
  expect(await next.unsavedChanges()).toEqual([]);
});

test('the next start takes over what closed tabs have left, and nothing that was decided since', async () => {
  await startAsReturningUser();
  const [first, second, third] = expenses().map(({ id }) => id);
  const decided = expenses().find(
    (one) => one.last_modified_by === 'EU' && one.classification_status === 'DE',
  );
  // Without madeAt the field drops out of the JSON, and readLeftChanges then fills in 0, older
  // than any dated change.
  const noted = (id: number, note: string, madeAt?: number) => ({
    ...{ kind: 'expense', appYear: APP_CURR_YEAR, madeAt },
    ...{ ids: [id], patch: { note } },
  });
  // Decided when the expense stood at PS, but it stands at DE by now. So this must not be sent,
  // although its time, 4, is the newest.
  const rejected = {
    ...noted(decided?.id ?? 0, '', 4),
    patch: { classification_status: 'ND' },
    before: { [decided?.id ?? 0]: { classification_status: 'PS' } },
  };
  const ofOthers = {
    '.99.closed.0': [noted(third, 'of somebody else', 1)],
    '..open.0': [noted(third, 'of an open tab', 1)],
  };
  const next = await startAgain({
    ...ofOthers,
    '': [noted(first, 'by an earlier version'), { ...noted(third, 'theirs'), userId: '99' }],
    '..late.0': [noted(second, 'last', 3), rejected],
    '..early.0': [noted(second, 'before', 2)],
  });
  await next.until(() => next.patches().length === 3);
  await next.reload();
  // Ordered by time across the lists: 0 for the undated note, then 2 and 3, though the late list
  // was stored before the early one.
  expect(next.patches()).toEqual([
    { note: 'by an earlier version' },
    { note: 'before' },
    { note: 'last' },
  ]);
  expect(next.expense(second).note).toBe('last');
  expect(next.expense(decided?.id ?? 0)).toEqual(decided);
  // An open tab still looks after its own list. The other two belong to person 99, one by the name
  // of its list, one by the userId within the common list.
  expect((await next.unsavedChanges()).map(({ patch }) => patch.note).sort()).toEqual([
    'of an open tab',
    'of somebody else',
    'theirs',
  ]);
});

test('the newest decision counts, whichever tab it was made in; what another device has decided is told', async () => {
  const next = await startAgain({});
  const api: typeof import('@/services/api/transactions') = require('@/services/api/transactions');
  const { showNoticesWith }: typeof import('@/services/notices') = require('@/services/notices');
  const told: string[] = [];
  showNoticesWith(({ message }) => told.push(message));
  const [newer, older, other] = next
    .expenses()
    .filter((one) => one.classification_status === 'PS' && one.bucket === 'NORMAL');
  const putOff = { classification_status: 'PS', bucket: 'LATER' } as const;
  next.change([newer.id, older.id], putOff);
  await next.until(() => next.patches().length === 1);
  await api.bulkEditExpense({ ids: [other.id], patch_data: putOff });

  /** By a tab that has heard of none of it. */
  const rejected = ({ id, classification_status, bucket }: typeof newer, madeAt: number) => ({
    ...{ kind: 'expense', appYear: APP_CURR_YEAR, ids: [id], madeAt },
    patch: { classification_status: 'ND', bucket: 'NORMAL' },
    before: { [id]: { classification_status, bucket } },
  });
  // Each claims to have written over NORMAL, while the backend has LATER. The first, made at 1, is
  // older than the putting off here and loses silently. The second is newer and wins. For the
  // third, no decision known here explains LATER, so another device must have made it, and the
  // user is told.
  const left = [rejected(older, 1), rejected(newer, Date.now()), rejected(other, Date.now())];
  await next.keyValueStore.setItem(`${UNSAVED_CHANGES_KEY}..closed.0`, JSON.stringify(left));
  await next.reload();
  // Three are the putting off, the direct call and the single rejection that is sent.
  await next.until(() => next.patches().length === 3);
  await next.reload();
  expect([newer, older, other].map(({ id }) => next.expense(id))).toMatchObject([
    { classification_status: 'ND', bucket: 'NORMAL' },
    putOff,
    putOff,
  ]);
  expect(told).toEqual([
    `${other.merchant_name} was decided differently on another device. Please check it.`,
  ]);
  expect(await next.unsavedChanges()).toEqual([]);
});

test.each([
  { case: 'its own share', byHand: [], share: 35 },
  { case: 'the share that was set by hand right after', byHand: [50], share: 50 },
  { case: 'what another device has set, which is told', byHand: [50], elsewhere: 45, share: 45 },
])('an expense keeps $case, though answers were lost', async ({ byHand, elsewhere, share }) => {
  const next = await startAgain({});
  const api: typeof import('@/services/api/transactions') = require('@/services/api/transactions');
  const session: typeof import('@/services/api/logoutCount') = require('@/services/api/logoutCount');
  const { showNoticesWith }: typeof import('@/services/notices') = require('@/services/notices');
  const told: string[] = [];
  showNoticesWith(({ message }) => told.push(message));
  const [{ id }] = next.expenses();
  const write = (patch_data: ClassificationPatch) => api.bulkEditExpense({ ids: [id], patch_data });
  // The share of 35 is set under Phone before the category moves on to Rent. Going back to Phone
  // brings the 35 back, as the check for the third case shows.
  for (const patch of [{ irs_category: 'Phone' }, { biz_usage_pct: 35 }, { irs_category: 'Rent' }])
    await write(patch);
  await next.reload();

  const accepted = { classification_status: 'DE', irs_category: 'Phone' } as const;
  if (elsewhere) {
    await write(accepted);
    await next.reload();
    expect(next.expense(id)).toMatchObject({ irs_category: 'Phone', biz_usage_pct: 35 });
  }
  next.network.answer = neverAnswered;
  if (!elsewhere) next.change([id], { ...accepted, note: 'mine ' });
  for (const biz_usage_pct of byHand) next.change([id], { biz_usage_pct });
  // Three writes went out above, four in the case with another device. One more means that a
  // change has left the app and now lacks its answer.
  await next.until(() => next.patches().length > (elsewhere ? 4 : 3));
  next.network.answer = undefined;
  // Without another device, this plays the lost request arriving after all: the note has lost its
  // trailing blank, and the share is 60, which nobody chose. The app must know its own change
  // again, end at 35 or 50 and tell nothing. The 45 is a real decision from elsewhere, so it beats
  // the 50 and is told.
  await write(
    elsewhere ? { biz_usage_pct: elsewhere } : { ...accepted, note: 'mine', biz_usage_pct: 60 },
  );

  // The count is part of the list's name. Once it rises, the list written so far belongs to an
  // ended session, and the reload takes it over although the tab is the same.
  session.countLogout();
  await next.reload();
  await next.until(() => next.expense(id).biz_usage_pct === share);
  await next.reload();
  expect(next.expense(id)).toMatchObject({ ...accepted, biz_usage_pct: share });
  expect(told).toHaveLength(elsewhere ? 1 : 0);
  expect(await next.unsavedChanges()).toEqual([]);
});

test('whoever decides anew after a lost answer has decided on no other device', async () => {
  const next = await startAgain({});
  next.expectReports('bulkPartialUpdateFailed');
  const api: typeof import('@/services/api/transactions') = require('@/services/api/transactions');
  const connection: typeof import('@/services/api/lostConnection') = require('@/services/api/lostConnection');
  const session: typeof import('@/services/api/logoutCount') = require('@/services/api/logoutCount');
  const { showNoticesWith }: typeof import('@/services/notices') = require('@/services/notices');
  const told: string[] = [];
  showNoticesWith(({ message }) => told.push(message));
  const [{ id, note }] = next.expenses();
  next.network.answer = async (path) => {
    if (isChange(path)) throw connection.lostConnection('The connection broke off');
    return undefined;
  };
  next.change([id], { note: 'arrived' });
  // The change goes out twice before the app gives up and shows the old note again.
  await next.until(() => next.patches().length === 2 && next.expense(id).note === note);
  next.network.answer = undefined;
  // The lost change had arrived all the same: the backend now holds a note that the app has taken
  // back.
  await api.bulkEditExpense({ ids: [id], patch_data: { note: 'arrived' } });

  next.network.answer = neverAnswered;
  next.change([id], { note: 'anew' });
  await next.until(() => next.patches().length === 4);
  session.countLogout();
  next.network.answer = undefined;
  await next.reload();
  await next.until(() => next.patches().length === 5);
  await next.reload();
  expect(next.expense(id).note).toBe('anew');
  // The backend's 'arrived' is not the note that the app believed it was writing over, but it
  // stems from the app's own attempt. So only the failure is told, not a decision on another
  // device.
  expect(told).toEqual(['Your latest changes could not be saved. Please try again.']);
});

test('what waits here holds up no other decision, and keeps what other tabs have decided since', async () => {
  const next = await startAgain({});
  const api: typeof import('@/services/api/transactions') = require('@/services/api/transactions');
  const saved: typeof import('./savedDecisions') = require('./savedDecisions');
  const [{ id }, other] = next.expenses();
  const left = { kind: 'expense', appYear: APP_CURR_YEAR, ids: [id], madeAt: 1 };
  await next.keyValueStore.setItem(
    `${UNSAVED_CHANGES_KEY}..closed.0`,
    JSON.stringify([{ ...left, patch: { note: 'left', biz_usage_pct: 40 } }]),
  );
  // Fails only the request that carries 'left'. The one being answered is the last in the log, so
  // its patch is looked up there.
  next.network.answer = async (path) => {
    if (isChange(path) && JSON.stringify(next.patches().at(-1)).includes('left'))
      throw new Error('Network Error');
    return undefined;
  };
  next.change([other.id], { note: 'newer' });
  await next.until(() => next.patches().length === 2);
  const newer = { ids: [id], patch: { note: 'of another tab' } };
  await api.bulkEditExpense({ ids: newer.ids, patch_data: newer.patch });
  // Plays the other tab's bookkeeping: its note is saved with a time later than the 1 of the left
  // change.
  await saved.noteSavedDecision({ ...newer, madeAt: Date.now() });

  next.network.answer = undefined;
  await next.reload();
  await next.until(() => next.patches().length === 4);
  await next.reload();
  // Settled field by field: the newer note stays, while the share of 40, which the other tab did
  // not touch, is still saved.
  expect(next.expense(id)).toMatchObject({ note: 'of another tab', biz_usage_pct: 40 });
  expect(next.expense(other.id).note).toBe('newer');
  expect(await next.unsavedChanges()).toEqual([]);
});

test('an expense that was split anew stays so, though the end of its first split still waits', async () => {
  const next = await startAgain({});
  const api: typeof import('@/services/api/transactions') = require('@/services/api/transactions');
  const additions: typeof import('./additions') = require('./additions');
  const { store: nextStore }: typeof import('@/store') = require('@/store');
  const [here, onAnotherDevice] = next.expenses();
  // Both left changes would empty child_expense_ids to end a split into 1 and 2. Meanwhile each
  // expense is split anew, one through the app and one past it.
  const left = [here, onAnotherDevice].map(({ id }) => ({
    ...{ kind: 'expense', appYear: APP_CURR_YEAR, ids: [id], madeAt: 1 },
    ...{ patch: { child_expense_ids: [] }, before: { [id]: { child_expense_ids: [1, 2] } } },
  }));
  await next.keyValueStore.setItem(`${UNSAVED_CHANGES_KEY}..closed.0`, JSON.stringify(left));
  const split = async (parent: typeof here) => {
    const split_details = [4, 6].map((amount) => ({ ...parent, amount }));
    const request = { parent_expense_id: parent.id, split_details };
    const { data } = await api.postCreateSplitExpenses(request);
    return { parentExpenseId: parent.id, childExpenses: data.child_expenses_details };
  };
  await nextStore.dispatch(additions.postExpenseSplitAction(await split(here)));
  await split(onAnotherDevice);
  await next.reload();
  const { data } = await api.getTransactions({ year: APP_CURR_YEAR });
  const parts = [here, onAnotherDevice].map(({ id }) => data.find((one) => one.id === id));
  expect(parts.map((one) => one?.child_expense_ids?.length)).toEqual([2, 2]);
  expect(await next.unsavedChanges()).toEqual([]);
});

test('a decision is no older than those before it, though the clock was set back', async () => {
  const next = await startAgain({});
  const session: typeof import('@/services/api/logoutCount') = require('@/services/api/logoutCount');
  const [{ id }] = next.expenses();
  next.change([id], { note: 'first' });
  await next.until(() => next.patches().length === 1);
  // One day back. Dated by the bare clock, 'second' would seem older than 'first' and could lose
  // to it when it is taken over.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 86_400_000);
  next.network.answer = neverAnswered;
  next.change([id], { note: 'second' });
  await next.until(() => next.patches().length === 2);
  session.countLogout();
  next.network.answer = undefined;
  await next.reload();
  await next.until(() => next.patches().length === 3);
  await next.reload();
  expect(next.expense(id).note).toBe('second');
  clock.mockRestore();
});

test('what a closed tab has left goes over an older decision that still waits here', async () => {
  const next = await startAgain({});
  const [{ id }, other] = next.expenses();
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  let answer = () => {};
  // Holds the request until answer is called, so 'here' has to wait behind 'on its way' and just
  // one patch is out.
  next.network.answer = () => new Promise((resolve) => (answer = () => resolve(undefined)));
  next.change([other.id], { note: 'on its way' });
  next.change([id], { note: 'here' });
  await next.until(() => next.patches().length === 1);

  clock.mockReturnValue(now + 2000);
  // Made at now + 1000, between 'here' at now and the clock at now + 2000: newer than what waits,
  // yet not in the future.
  const left = { kind: 'expense', appYear: APP_CURR_YEAR, madeAt: now + 1000 };
  await next.keyValueStore.setItem(
    `${UNSAVED_CHANGES_KEY}..closed.0`,
    JSON.stringify([{ ...left, ids: [id], patch: { note: 'there' } }]),
  );
  // Reset before the release, so that the requests that follow are not held as well.
  next.network.answer = undefined;
  answer();
  await next.until(() => next.patches().length === 3);
  expect(next.expense(id).note).toBe('there');
  await next.reload();
  expect(next.expense(id).note).toBe('there');
  clock.mockRestore();
});

test('a refused decision is taken back, also when it takes up what a tab has left that was closed meanwhile', async () => {
  const next = await startAgain({});
  next.expectReports('bulkPartialUpdateFailed');
  const [first, second] = next.expenses();
  const left = { kind: 'expense', appYear: APP_CURR_YEAR, madeAt: 1 };
  await next.keyValueStore.setItem(
    `${UNSAVED_CHANGES_KEY}..closed.0`,
    JSON.stringify([{ ...left, ids: [first.id, second.id], patch: { biz_usage_pct: 40 } }]),
  );
  const isRefused = () => JSON.stringify(next.patches().at(-1)).includes('refused');
  next.network.answer = async (path) => (isChange(path) && isRefused() ? next.refuse() : undefined);
  next.change([first.id], { note: 'refused' });
  await next.until(() => next.patches().length > 1);
  await next.until(() => next.expense(first.id).note !== 'refused');
  // The refusal takes back just the note. The share of 40 comes from the left change and must
  // survive it for both expenses, including the second, which the refused decision never
  // concerned.
  expect(next.expense(first.id)).toMatchObject({ note: first.note, biz_usage_pct: 40 });
  expect(next.expense(second.id)).toMatchObject({ note: second.note, biz_usage_pct: 40 });
  await next.reload();
  expect(next.expense(first.id)).toMatchObject({ note: first.note, biz_usage_pct: 40 });
});
