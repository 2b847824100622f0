import { keyValueStore } from '@/platform/keyValueStore';
import { store } from '@/store';

import { updateExpense } from './changes';
import { expenses, startAsReturningUser } from './testing';

const KEY = 'unsavedTransactionChanges';

const isChange = (path: string) => path.includes('bulk_partial_update');

test('a decision that was on its way when the app closed is sent once there is a connection', async () => {
  // What a closed app leaves: ids are given in a fixed order, so a first visit tells them.
  const { network } = await startAsReturningUser();
  const [{ id }] = expenses();
  network.answer = async (path) => (isChange(path) ? new Promise(() => {}) : undefined);
  void store.dispatch(updateExpense([id], { note: 'decided in time' }));
  await new Promise(setImmediate);
  const left = await keyValueStore.getItem(KEY);

  jest.resetModules();
  const next: typeof import('./testing') = require('./testing');
  const storage: typeof import('@/platform/keyValueStore') = require('@/platform/keyValueStore');
  expect(await storage.keyValueStore.getItem(KEY)).toBeNull();
  const damaged = [null, 'x', {}, { kind: 'expense', ids: [id] }];
  const stored = [...damaged, ...JSON.parse(left ?? '[]')];
  await storage.keyValueStore.setItem(KEY, JSON.stringify(stored));
  const offline = {
    answer: async (path: string) => {
      if (isChange(path)) throw new Error('Network Error');
      return undefined;
    },
  };
  const { sent, network: nextNetwork } = await next.startAsReturningUser('returning', offline);
  const notes = () => sent.filter(({ url }) => isChange(url)).map(({ data }) => data.patch_data);
  await next.until(() => notes().length > 0);
  await next.reload();
  expect(next.expense(id).note).toBe('decided in time');
  expect(await storage.keyValueStore.getItem(KEY)).toBe(left);

  // A newer one comes after it, else the older would win.
  nextNetwork.answer = undefined;
  sent.length = 0;
  const { store: nextStore }: typeof import('@/store') = require('@/store');
  const changes: typeof import('./changes') = require('./changes');
  void nextStore.dispatch(changes.updateExpense([id], { note: 'decided anew' }));
  await next.until(() => notes().length > 1);
  expect(notes()).toEqual([{ note: 'decided in time' }, { note: 'decided anew' }]);
  await next.reload();
  expect(next.expense(id).note).toBe('decided anew');
  expect(await storage.keyValueStore.getItem(KEY)).toBe('[]');
});
