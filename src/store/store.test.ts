/*
 * Starts the whole store again and again over storage held in memory and checks what is saved,
 * restored and wiped. Each launch loads the modules afresh, so state passes from one launch to the
 * next only through `files` and `values`. Timers are fake while microtasks and `setImmediate` stay
 * real, so a test decides when a delayed write is due and can still wait for promises.
 */
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { FileStore } from '@/platform/fileStore';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { memorySpace } from '@/platform/memorySpace';
import type { RootState } from './rootState';
import type { PersistedDataPath } from './slices/persistedUserData';
import type { Action } from './storeRef';

type StoreModule = typeof import('.');

/** The device's storage, which stays while the app starts again and again. */
let files: FileStore;
let values: KeyValueStore;

beforeEach(() => {
  // The three names left out keep asynchronous work running; with a fake `setImmediate`, `settle`
  // would never resolve.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  files = memorySpace();
  values = memorySpace();
});
afterEach(() => jest.useRealTimers());

const launch = async (): Promise<StoreModule> => {
  // The order matters: the registry is emptied, the storage mocks are set, and only then is the
  // store required. `doMock` is not hoisted, so it sees the `files` and `values` of the running
  // test.
  jest.resetModules();
  jest.doMock('@/platform/fileStore', () => ({ fileStore: files }));
  jest.doMock('@/platform/keyValueStore', () => ({ keyValueStore: values }));
  const app: StoreModule = require('.');
  // Before this resolves, the state may not yet contain what the snapshot holds.
  await app.persistor.restored;
  return app;
};

/**
 * Without a snapshot the text 'null' is parsed, so the result is null rather than an error.
 */
const stored = async (): Promise<{ state: RootState }> =>
  JSON.parse((await files.getItem('root')) ?? 'null');
const storeSnapshot = (state: object, version = 19) =>
  files.setItem('root', JSON.stringify({ version, state }));
/**
 * The callback comes after the promise callbacks already queued, which gives started storage calls
 * a chance to go on.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

const setYear = (payload: number): Action => ({ type: 'SET_CURRENT_YEAR', payload });
const saveFlag = (path: PersistedDataPath, data: unknown): Action => ({
  type: 'SAVE_NEW_PERSISTED_DATA',
  path,
  data,
});

test('the store has its 52 slices, of which 27 are saved, and 45 lasting flags', async () => {
  const { store } = await launch();
  const state = store.getState();
  expect(Object.keys(state)).toHaveLength(52);
  // The set would shrink if a name were listed twice, so 27 also means 27 different slices.
  expect(new Set(require('./snapshot').SAVED_SLICES).size).toBe(27);
  expect(Object.keys(state.persistedUserData)).toHaveLength(45);
});

test('every reducer keeps the very same slice for an action that is not its own', async () => {
  const { store } = await launch();
  const before = store.getState();
  // @ts-expect-error No slice says that it handles this.
  store.dispatch({ type: 'SOMETHING_ELSE' });
  // `toBe` compares references: a single reducer that returned a copy would give a new root state
  // and fail here.
  expect(store.getState()).toBe(before);
});

test('a stored slice is laid over the initial one field by field, not deeper', async () => {
  const initial = (await launch()).store.getState();
  // Each entry tries another rule: a plain value replaces the initial one, a record is laid over
  // it field by field, null in place of a record is ignored, and slices that are not in the saved
  // list are skipped. The inner `{ 2019: [1] }` replaces its whole field.
  await storeSnapshot({
    appYear: 2020,
    persistedUserData: { referralLink: 'x', homeOffice_userSelectedHomeOfficeIds: { 2019: [1] } },
    profile: null,
    app: { codepushAllowRestart: false },
    unknownSlice: {},
  });
  const restored = (await launch()).store.getState();
  expect(restored).toEqual({
    ...initial,
    app: expect.objectContaining({ codepushAllowRestart: true }),
    appYear: 2020,
    persistedUserData: {
      ...initial.persistedUserData,
      referralLink: 'x',
      homeOffice_userSelectedHomeOfficeIds: { 2019: [1] },
    },
  });
});

test('a request that ended with its process does not keep a list from loading', async () => {
  const pending = { status: 'pending' };
  // `cpaReport` is the counterexample: it is not among the slices whose pending status is reset,
  // so its 'pending' comes back as stored.
  await storeSnapshot({
    historicalTransactions: pending,
    professions: pending,
    cpaReport: pending,
  });
  const { historicalTransactions, professions, cpaReport } = (await launch()).store.getState();
  expect([historicalTransactions.status, professions.status, cpaReport.status]).toEqual([
    'idle',
    'idle',
    'pending',
  ]);
});

// One row for each way to be turned down: text that does not parse, version 20 above the known 19,
// and an array where a record is expected.
test.each([
  ['damaged', '{"version":19,"state":{"appYear":20'],
  ['of a newer version', JSON.stringify({ version: 20, state: { appYear: 2020 } })],
  ['of another form', '[]'],
])('a snapshot %s counts as none, and the next change replaces it', async (_, text) => {
  const initial = (await launch()).store.getState();
  await files.setItem('root', text);
  const { store, persistor } = await launch();
  expect(store.getState()).toEqual({ ...initial, app: expect.anything() });
  store.dispatch(saveFlag('referralLink', 'new'));
  await persistor.flush();
  expect((await stored()).state.persistedUserData.referralLink).toBe('new');
});

test('changes are gathered into one write, and changes of unsaved slices into none', async () => {
  const { store } = await launch();
  const write = jest.spyOn(files, 'setItem');
  store.dispatch(saveFlag('referralLink', 'a'));
  store.dispatch(saveFlag('referralLink', 'b'));
  // Both changes are only waiting for the timer at this point; the write happens when the timers
  // run, and it holds the later value 'b'.
  expect(write).not.toHaveBeenCalled();
  jest.runAllTimers();
  await settle();
  expect(write).toHaveBeenCalledTimes(1);
  expect((await stored()).state.persistedUserData.referralLink).toBe('b');

  store.dispatch({ type: 'SET_CODEPUSH_ALLOW_RESTART', payload: false });
  // No timer was started, so the change of an unsaved slice did not even plan a write.
  expect(jest.getTimerCount()).toBe(0);
});

test('a failed write is made up for by the next one', async () => {
  const { store, persistor } = await launch();
  jest.spyOn(files, 'setItem').mockRejectedValueOnce(new Error('full'));
  store.dispatch(saveFlag('referralLink', 'a'));
  // The flush resolves although the write was rejected, and the storage is still empty afterwards.
  await persistor.flush();
  expect(await stored()).toBeNull();
  // No action came in between, so this flush writes only because the failed state was not taken as
  // saved.
  await persistor.flush();
  expect((await stored()).state.persistedUserData.referralLink).toBe('a');
});

test('the tokens that reopen a bank login are not written, the accounts are', async () => {
  const { store, persistor } = await launch();
  const account = { id: 1, mask: '0001', public_token: 'secret' } as LinkedAccount;
  store.dispatch({ type: 'SET_PLAID_ACCOUNT_INFO_WITHOUT_POPUP_FLAG', payload: [account] });
  await persistor.flush();
  // The token is left out of the written text only; the running store keeps the account complete.
  expect(store.getState().plaidAccountInfo.plaidAccounts).toEqual([account]);
  expect((await stored()).state.plaidAccountInfo.plaidAccounts).toEqual([{ id: 1, mask: '0001' }]);
  expect(await files.getItem('root')).not.toContain('secret');
});

test('after a logout only the experiments and the restart time are left, also at the next launch', async () => {
  const initial = (await launch()).store.getState();
  await values.setItem('anything', 'private');
  const { store, persistor } = await launch();
  store.dispatch({ type: 'SET_ASK_AI_BUCKET_ID', bucketId: 1 });
  store.dispatch(saveFlag('referralLink', 'private'));
  store.dispatch(setYear(new Date().getFullYear()));
  // A slow write of the state before the logout is under way when the wipe begins.
  const { setItem } = files;
  // The first write waits one round before it stores anything. It then calls the original
  // `setItem`, taken out before the spy was set, and so lands while the logout is being handled.
  jest.spyOn(files, 'setItem').mockImplementationOnce(async (key, value) => {
    await settle();
    await setItem(key, value);
  });
  // Not awaited, so that the write is still open at the logout; the next line lets queued promise
  // callbacks run first.
  void persistor.flush();
  await Promise.resolve();
  const kept = store.getState().bucketInfo;
  store.dispatch({ type: 'USER_LOGOUT' });
  // A change right after the logout belongs to the new state and must survive the wipe.
  store.dispatch(saveFlag('isAppFirstOpened', true));
  // The slow write alone uses up one round, so a second one is needed for what follows it.
  await settle();
  await settle();

  expect(await values.getAllKeys()).toEqual([]);
  const expected = {
    ...initial,
    app: expect.anything(),
    bucketInfo: kept,
    persistedUserData: { ...initial.persistedUserData, isAppFirstOpened: true },
  };
  expect(kept.askAI).toBe(1);
  expect(store.getState()).toEqual(expected);
  // If the old state had reached the storage after the wipe, 'private' would reappear at this
  // launch.
  expect((await launch()).store.getState()).toEqual(expected);
});

test('a logout that changes nothing still leaves the experiments in the storage', async () => {
  const { store, persistor } = await launch();
  store.dispatch({ type: 'SET_ASK_AI_BUCKET_ID', bucketId: 1 });
  // With everything written beforehand, no change is left to cause a later write. The bucket can
  // be found at the next launch only if the logout itself sees to it.
  await persistor.flush();
  store.dispatch({ type: 'USER_LOGOUT' });
  await settle();
  expect((await launch()).store.getState().bucketInfo.askAI).toBe(1);
});

test('the snapshot goes although the key-value store cannot be emptied', async () => {
  const { clearAppData } = await launch();
  jest.spyOn(values, 'getAllKeys').mockRejectedValue(new Error('locked'));
  const clear = jest.spyOn(files, 'clear');
  // The call must also resolve: a rejection from the key-value store would fail the test here.
  await clearAppData();
  expect(clear).toHaveBeenCalledTimes(1);
});

test('a plain action leaves its type in the crash trail, an asynchronous one nothing', async () => {
  const { store } = await launch();
  const { forgetRecordedCalls, recordedCalls } = require('@/platform/recorder');
  // Drops what the launch itself recorded, so the list below holds only the calls of this test.
  forgetRecordedCalls();
  const result = store.dispatch((dispatch, getState) => {
    dispatch({ type: 'SET_ASK_AI_BUCKET_ID', bucketId: 1 });
    return getState().bucketInfo.askAI;
  });
  expect(result).toBe(1);
  // Two dispatches, one entry: the thunk is not recorded, the plain action inside it is.
  expect(recordedCalls('crashReporting').map(({ args }: { args: unknown[] }) => args)).toEqual([
    [{ message: 'SET_ASK_AI_BUCKET_ID', category: 'redux action', level: 'info' }],
  ]);
});
