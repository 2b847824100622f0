/*
 * Gives a new user the linked accounts that a scenario calls for. Unless the scenario is from
 * before linking, the demo bank is linked first, by the same linkBank and saveAccounts that serve
 * real requests. Two scenarios then add accounts in other states, written directly into the user's
 * data with the first demo account as their template, so this order matters.
 */
import { addDays, getUnixTime, subDays } from 'date-fns';
import type { LinkedAccount } from '../../../src/contract/records/linkedAccount';
import type { Backend } from '../../backend';
import { gapOf } from '../../domain/missingStatements';
import { toDay } from '../../domain/transactions';
import type { User } from '../../domain/types';
import type { Feature } from '../../feature';
import { isBeforeLinking } from '../../scenarios';
import { catchUp } from '../../time';
import { KNOWN_USERS_BANK } from './institutions';
import { balanceOf, demoLink, linkBank, saveAccounts } from './linking';
import { linksOf } from './state';

const linkDemoBank = (backend: Backend, user: User) => {
  // A copy whose waits are zero, so that the history need not be waited for. The store is still
  // the shared one, and the caller's backend keeps its own waits.
  const atOnce = { ...backend, wait: () => 0 };
  const link = { ...demoLink(), institution: KNOWN_USERS_BANK, source: 'PLAID' as const };
  const { new_accounts } = linkBank(atOnce, user, link);
  const chosen = new_accounts.map(({ id }) => ({ id, card_usage_type: 'PL_BU' as const }));
  for (const account of saveAccounts(atOnce, user, chosen)) {
    account.is_user_onboarding_complete = true;
  }
  catchUp(atOnce, user);
};

const adderTo = ({ store, now }: Backend, user: User) => {
  // There must be an account already, or the copies below would lack most of their fields.
  const template = user.accounts[0]!;
  return (
    name: string,
    institution_id: string,
    mask: string,
    flags: Partial<LinkedAccount>,
    state = {},
  ) => {
    const item = {
      id: store.newId(),
      institution: { institution_id, name, ...state },
      source: 'PLAID' as const,
    };
    linksOf(user).items.push(item);
    // The flags come last and so win over both the template and the defaults set here.
    const account: LinkedAccount = {
      ...template,
      id: store.newId(),
      name: 'Checking',
      mask,
      plaid_item_id: item.id,
      plaid_institution: item.institution,
      source: item.source,
      last_updated_at: getUnixTime(subDays(now(), 40)),
      ...flags,
    };
    // The balance is worked out after the flags, since it depends on the mask and on a subtype
    // they may have changed.
    user.accounts.push({ ...account, balance: balanceOf(account) });
  };
};

const addUnlinkedAndExpired = (backend: Backend, user: User) => {
  const add = adderTo(backend, user);
  // Starting on 2026-06-15, the trouble is promised to end on 2026-06-20.
  const resolution = toDay(addDays(backend.now(), 5));
  const trouble = { is_problematic: true, date_of_resolution: resolution };
  add('Wells Fargo', 'ins_4', '1177', { auth_refresh_needed: true }, trouble);
  // Must directly follow the Wells Fargo account, as it takes the id of the last one added.
  gapOf(user).accountWithGap = user.accounts.at(-1)?.id ?? null;
  add('PNC', 'ins_13', '6052', { unlinked: true });
  // The app treats this bank differently: a second login there can cut off the first.
  add('Chase', 'ins_56', '3384', { unlinked: true });
};

/** Together with the demo bank's, which are in order. */
const addOneInEveryState = (backend: Backend, user: User) => {
  const add = adderTo(backend, user);
  // Undoes what the template brings from the demo account, which has finished onboarding.
  const unsynced = { historical_txns_synced: false, is_user_onboarding_complete: false };
  add('Wells Fargo', 'ins_4', '1177', { auth_refresh_needed: true });
  add('PNC', 'ins_13', '6052', { unlinked: true, card_usage_type: 'BU' });
  add('American Express', 'ins_10', '2006', { inactive: true, subtype: 'credit card' });
  add('Capital One', 'ins_9', '4410', { ...unsynced, webhook_state: 'HIST_RECV' });
  add('Citi', 'ins_5', '7320', { ...unsynced, webhook_state: 'INIT_RECV' });
  add('PayPal', 'ins_paypal', '9015', { subtype: 'paypal', card_usage_type: 'BU' });
};

export const seedAccounts: Feature['seed'] = (backend, user, scenario) => {
  // These users must start with no accounts, so that linking can be tried from the beginning.
  if (isBeforeLinking(scenario)) return;
  linkDemoBank(backend, user);
  if (scenario === 'expired-bank') addUnlinkedAndExpired(backend, user);
  if (scenario === 'linked-accounts') addOneInEveryState(backend, user);
};
