/*
 * Runs the refresh three times against one store: with a failing list, with a working list, and
 * with nothing new. Each round starts from the state the one before left, so their order matters.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { store } from '@/store';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import { refreshChangedTransactions } from './transactionRefresh';

const knownTime = () => store.getState().transactionUpdateTime.lastUpdatedEpochTime;

test('the time of the newest change is kept once its transactions are here', async () => {
  // These two reports belong to the first round, in which the list answers 500.
  expectReports('fetchTxnsTotalSummaryError', 'fetchTransactions-transactionData_ER');
  await setAuthToken('token-of-the-user');
  let listStatus = 500;
  const sent = answerRequests(({ url }) => {
    if (url.includes('last_updated_at'))
      return { data: { last_updated_at: 100, taxonomy_version: '1.0' } };
    if (url.includes('list_v2')) return { status: listStatus, data: [] };
    return { data: { deduction_categories: [], version: '1.0' } };
  });
  const listCalls = () => sent.filter(({ url }) => url.includes('list_v2')).length;

  await refreshChangedTransactions();
  // Still 0, so the server's 100 counts as newer in the next round too.
  expect(knownTime()).toBe(0);

  listStatus = 200;
  await refreshChangedTransactions();
  expect(knownTime()).toBe(100);
  expect(getItemizedStatus(store.getState())).toBe('obsolete');

  const before = listCalls();
  await refreshChangedTransactions();
  // Now 100 > 100 is false, and the refresh returns before it requests a list.
  expect(listCalls()).toBe(before);
});
