import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { getAccountsToRelink, getExpiredAccounts, getKnownAccounts } from './bankAccounts';

const account = (id: number, fields: Partial<LinkedAccount> = {}) =>
  ({
    id,
    plaid_item_id: 1,
    plaid_institution: { institution_id: 'ins_56', name: 'Chase' },
    inactive: false,
    unlinked: false,
    auth_refresh_needed: false,
    ...fields,
  }) as LinkedAccount;
const expired = { auth_refresh_needed: true };
const inactive = { inactive: true };
const elsewhere = { plaid_institution: { institution_id: 'ins_4', name: 'Wells Fargo' } };
const ids = (accounts: LinkedAccount[]) => accounts.map(({ id }) => id);

test.each<[string, LinkedAccount[], number[]]>([
  [
    'of this bank only',
    [account(1, expired), account(2), account(3, { ...expired, ...elsewhere })],
    [1],
  ],
  ['not the inactive ones', [account(1, expired), account(2, { ...expired, ...inactive })], [1]],
  [
    'the inactive ones where there are no others',
    [account(1, { ...expired, ...inactive }), account(2, inactive)],
    [1],
  ],
])('expired accounts: %s', (_, accounts, expected) => {
  expect(ids(getExpiredAccounts(accounts, 'ins_56'))).toEqual(expected);
});

test('the login that was named first is renewed; without one, whatever has expired', () => {
  const accounts = [account(1, expired), account(2, { ...expired, plaid_item_id: 7 })];
  expect(ids(getAccountsToRelink(accounts, [7, 1]))).toEqual([2]);
  for (const named of [[], [99]]) {
    expect(ids(getAccountsToRelink(accounts, named))).toEqual([1, 2]);
  }
});

test('an account whose login expired is neither linked nor unlinked', () => {
  const accounts = [account(1), account(2, { unlinked: true, ...expired }), account(3, inactive)];
  const known = getKnownAccounts(accounts, 'ins_56');
  expect([ids(known.linkedAccounts), ids(known.unlinkedAccounts)]).toEqual([[1], []]);
});
