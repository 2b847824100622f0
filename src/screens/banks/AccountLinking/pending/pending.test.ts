/*
 * Runs the pending-account thunks against the app's real store, with the backend's answers
 * supplied by each test. Every test starts from a fresh link result of two new accounts and one
 * unlinked account, with the flag at READY. The tests then check the record and the flag together:
 * after late balances, after skipping the link, and as the flag moves on.
 */
import { FinishAccountLinkBottomSheetStatus } from '@/constants/categories';
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { expectReports } from '@/platform/crashReporting/testing';
import { setFinishAccountLinkBottomSheetStatus } from '@/services/actions/pendingAccounts';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import {
  clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle,
  clearPendingAccountInfoBEAndRedux,
  setCardUsageTypeInPendingAccountInfo,
  setPendingAccountInfoWithFinishAccountLinkFlagToReady,
  toggleIsSelectedInPendingAccountInfo,
  updateBalanceInPendingAccountInfo,
} from '.';

const { dispatch, getState } = store;
const { IDLE, READY, ACTIVE } = FinishAccountLinkBottomSheetStatus;

const account = (id: number) => ({
  id,
  name: `Account ${id}`,
  mask: `000${id}`,
  subtype: 'checking',
});
/**
 * Another institution_id gives the same account ids 1 to 3, so results of two banks differ in
 * nothing but the bank.
 */
const result = (institution_id = 'ins_5'): Partial<PendingAccountInfo> => ({
  institution: { institution_id, name: 'Citibank' },
  new_accounts: [account(1), account(2)],
  unlinked_accounts: [account(3)],
});
/**
 * Functions rather than values, so that each call reads the state as it is after the latest
 * dispatch.
 */
const flag = () => getState().persistedUserData.finishAccountLinkBottomSheetStatus;
const pending = () => getState().pendingAccountInfo;

beforeEach(async () => {
  // The restore has to end before the record is filled, so that the test starts from the result
  // dispatched below.
  await persistor.restored;
  await setAuthToken('a token of the local backend');
  dispatch(setPendingAccountInfoWithFinishAccountLinkFlagToReady(result()));
});

describe('late balances', () => {
  // Runs the given step inside the answer, which is after the request went out and before its
  // balances reach the thunk.
  const balancesAfter = async (meanwhile: () => void) => {
    answerRequests(async () => {
      meanwhile();
      return { data: { account_id_info_map: { 1: 120, 3: 45.5 } } };
    });
    await dispatch(updateBalanceInPendingAccountInfo());
  };

  test('join the choices made in the meantime', async () => {
    await balancesAfter(() => {
      dispatch(toggleIsSelectedInPendingAccountInfo(1));
      dispatch(setCardUsageTypeInPendingAccountInfo(2, 'BU'));
    });
    // One toggle leaves account 1 unselected, so accounts start out selected when a link brings
    // them in.
    expect(pending().new_accounts).toMatchObject([
      { id: 1, isSelected: false, balance: 120 },
      { id: 2, isSelected: true, card_usage_type: 'BU' },
    ]);
    // The match above ignores properties it does not list, so the missing balance of account 2,
    // which the answer leaves out, needs its own check.
    expect(pending().new_accounts[1].balance).toBeUndefined();
    expect(pending().unlinked_accounts).toMatchObject([{ id: 3, balance: 45.5 }]);
  });

  test('do not bring back accounts that were saved in the meantime', async () => {
    await balancesAfter(() => dispatch(clearPendingAccountInfoAndSetFinishAccountLinkFlagToIdle()));
    expect(pending()).toMatchObject({ new_accounts: [], status: REDUX_STATUS.IDLE });
  });

  test('of one bank do not reach the accounts of another', async () => {
    // The new bank also has an account 1, which would get the balance 120 if the thunk went by
    // account ids alone.
    await balancesAfter(() =>
      dispatch(setPendingAccountInfoWithFinishAccountLinkFlagToReady(result('ins_4'))),
    );
    expect(pending().new_accounts[0].balance).toBeUndefined();
  });
});

// Each row gives the answer's status code, then the flag, the number of new accounts left, the
// record's status and the callback expected.
test.each([
  [204, IDLE, 0, REDUX_STATUS.IDLE, 'done'],
  [500, READY, 2, REDUX_STATUS.FAILED, 'failed'],
])('skipping the link, answered with %i', async (status, expectedFlag, left, state, outcome) => {
  expectReports('ClearPendingAccountsApiFailed');
  answerRequests(() => ({ status }));
  // Both callbacks write to one list, so a single entry proves that one ran, once, and the other
  // did not.
  const outcomes: string[] = [];
  await dispatch(
    clearPendingAccountInfoBEAndRedux({
      onSuccess: () => outcomes.push('done'),
      onError: () => outcomes.push('failed'),
    }),
  );
  expect(outcomes).toEqual([outcome]);
  expect(flag()).toBe(expectedFlag);
  expect(pending()).toMatchObject({ status: state });
  expect(pending().new_accounts).toHaveLength(left);
});

test('the home screen asks once there is something to finish, and stops after', () => {
  const nothing = { new_accounts: [], unlinked_accounts: [] };
  const onlyUnlinked = { new_accounts: [], unlinked_accounts: [account(3)] };
  const flags = [nothing, onlyUnlinked, onlyUnlinked, nothing, onlyUnlinked].map((info) => {
    dispatch(setFinishAccountLinkBottomSheetStatus(info));
    return flag();
  });
  // Starting at READY, an empty record changes nothing; the first account to finish makes it
  // ACTIVE, and the next empty record makes it IDLE. From IDLE, accounts alone do not bring it
  // back to ACTIVE.
  expect(flags).toEqual([READY, ACTIVE, ACTIVE, IDLE, IDLE]);
});
