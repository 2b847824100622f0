import { keyValueStore } from '@/platform/keyValueStore';
import { store } from '@/store';

import { updateExpense } from './changes';
import { expenses, startAsReturningUser } from './testing';

jest.mock('@/platform/images', () => ({ preloadImages: jest.fn(async () => true) }));

const KEY = 'unsavedTransactionChanges';

test('a decision that was on its way when the app closed is sent at the next start', async () => {
  // What a closed app leaves: ids are given in a fixed order, so a first visit tells them.
  const { network } = await startAsReturningUser();
  const [{ id }] = expenses();
  network.answer = (path) =>
    path.includes('bulk_partial_update') ? new Promise(() => {}) : Promise.resolve(undefined);
  void store.dispatch(updateExpense([id], { note: 'decided in time' }));
  await new Promise(setImmediate);
  const left = await keyValueStore.getItem(KEY);

  jest.resetModules();
  const next: typeof import('./testing') = require('./testing');
  const storage: typeof import('@/platform/keyValueStore') = require('@/platform/keyValueStore');
  expect(await storage.keyValueStore.getItem(KEY)).toBeNull();
  await storage.keyValueStore.setItem(KEY, left ?? '');
  const { sent } = await next.startAsReturningUser();
  expect(next.expense(id).note).toBe('decided in time');
  await next.until(() => sent.some(({ url }) => url.includes('bulk_partial_update')));
  await next.reload();
  expect(next.expense(id).note).toBe('decided in time');
  expect(await storage.keyValueStore.getItem(KEY)).toBe('[]');
});
