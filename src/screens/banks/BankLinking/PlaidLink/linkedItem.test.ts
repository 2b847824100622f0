/*
 * Runs accountsBroughtBack on the accounts of a 'returning' session, to show that it matches by id
 * and, failing that, by mask within the same bank.
 */
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { accountsBroughtBack } from './linkedItem';

test('a renewed login brings back its accounts, whoever gave them their ids', async () => {
  await startSession({ scenario: 'returning' });
  await store.dispatch(fetchPlaidAccountInfo());
  const [first, ...others] = store.getState().plaidAccountInfo.plaidAccounts;
  const { institution_id: id, name } = first!.plaid_institution;
  // Shares the first account's mask but sits at another bank under another id, so a match on the
  // mask alone would wrongly include it.
  const elsewhere = { ...first!, id: 9, plaid_institution: { institution_id: 'ins_x', name: 'X' } };
  const known = [first!, ...others, elsewhere];
  const { mask, subtype } = first!;
  const broughtBack = (account: { id: string; mask: string }) =>
    accountsBroughtBack(known, {
      institution: { id, name },
      accounts: [{ ...account, name: '', type: '', subtype }],
      linkSessionId: '',
    });

  expect(broughtBack({ id: String(first!.id), mask })).toEqual([first]);
  // No known account has this id, so the match has to come from the mask and the institution.
  expect(broughtBack({ id: 'BxBXxLj1m4HMXBm9WZZ', mask })).toEqual([first]);
  expect(broughtBack({ id: 'BxBXxLj1m4HMXBm9WZZ', mask: '' })).toEqual([]);
});
