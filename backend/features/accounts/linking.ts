/*
 * Turns a finished bank link into accounts of the user, in two steps. linkBank checks what a bank
 * offered against the accounts the user has, and either gives a refusal or stores a pending link
 * with fresh ids. saveAccounts then takes the chosen ids, finds them among the user's accounts or
 * in that pending link, and starts fetching their history. The two share the state behind linksOf:
 * the list of logins, called items, and the one pending link, which the next link replaces and
 * saving clears.
 */
import type {
  AccountSource,
  CardUsageType,
  LinkedAccount,
  LinkedInstitution,
} from '../../../src/contract/records/linkedAccount';
import type {
  PendingAccount,
  PendingAccountInfo,
} from '../../../src/contract/records/pendingAccounts';
import type { Backend } from '../../backend';
import { loanInterestOf } from '../../domain/mortgages';
import type { User } from '../../domain/types';
import { fetchHistory } from './fetching';
import { BANKS, DEMO_BANK, FINICITY_BANK, type LinkRefusal } from './institutions';
import { type LinkedItem, linksOf, type PendingLink } from './state';

export interface OfferedAccount {
  name: string;
  mask: string;
  subtype: string;
}

const DEMO_ACCOUNTS: OfferedAccount[] = [
  { name: 'Everyday Checking', mask: '4821', subtype: 'checking' },
  { name: 'Business Card', mask: '7310', subtype: 'credit card' },
];

/**
 * Compared letter by letter with the offered subtype, so anything else, such as 401k, is left out
 * of a link.
 */
const SUPPORTED = ['checking', 'savings', 'credit card', 'money market', 'paypal', 'mortgage'];

/**
 * Builds new arrays and objects on each call, so that changing one pending link cannot alter
 * another.
 */
export const emptyPending = (): PendingLink => ({
  new_accounts: [],
  unlinked_accounts: [],
  institution: {},
  more_info: {},
});

/** Of a loan, about sixteen times its interest. */
export const balanceOf = ({ mask, subtype }: Pick<PendingAccount, 'mask' | 'subtype'>) => {
  if (subtype === 'mortgage') return Math.round(loanInterestOf({ mask }) * 16);
  // A mask without digits, or with zeros alone, counts as 1, so the balance never rests on NaN.
  // Mask 4821 gives 4821 * 173.29 = 835431 cents after rounding, or 8354.31, and with 320 added
  // 8674.31.
  const digits = Number(mask.replace(/\D/g, '')) || 1;
  return Math.round(digits * 173.29) / 100 + 320;
};

const toPending = (account: LinkedAccount): PendingAccount => ({
  id: account.id,
  name: account.name,
  subtype: account.subtype,
  mask: account.mask,
  card_usage_type: account.card_usage_type,
});

interface NewLink {
  institution: LinkedInstitution;
  source: AccountSource;
  offered: OfferedAccount[];
  onlyMortgages?: boolean;
  /** Which of the user's logins at this bank, counted from 0; the next one is new. */
  login?: number;
}

export const demoLink = (): NewLink => ({
  institution: DEMO_BANK,
  source: 'VM_DUMMY',
  offered: DEMO_ACCOUNTS,
});

/**
 * The bank has the same id as Capital One in BANKS, so accounts linked by either service count as
 * one bank when duplicates are sought.
 */
export const finicityLink = (): NewLink => ({
  institution: FINICITY_BANK,
  source: 'FINICITY',
  offered: [{ name: '360 Checking', mask: '2290', subtype: 'checking' }],
});

const isOf =
  ({ institution_id }: LinkedInstitution) =>
  ({ plaid_institution }: LinkedAccount) =>
    plaid_institution.institution_id === institution_id;

const refuse = (error_code: LinkRefusal, detail_msg?: string): PendingAccountInfo => ({
  ...emptyPending(),
  more_info: { error_code, detail_msg },
});

const itemsAt = (user: User, { institution_id }: LinkedInstitution) =>
  linksOf(user).items.filter(({ institution }) => institution.institution_id === institution_id);

/** At these banks the app lets people choose between the login they used and another one. */
const BANKS_WITH_MANY_LOGINS = ['ins_56', 'ins_11'];

/**
 * Gives the index that itemFor needs. With two logins known at ins_56 the answer is 2, one past
 * the end, so a new login is made; at other banks it is 0, which reuses the first. A given item is
 * found by identity, so it must be the very object from the user's list.
 */
export const loginAskedFor = (user: User, institution: LinkedInstitution, item?: LinkedItem) => {
  const known = itemsAt(user, institution);
  if (item) return known.indexOf(item);
  return BANKS_WITH_MANY_LOGINS.includes(institution.institution_id) ? known.length : 0;
};

const itemFor = (backend: Backend, user: User, { institution, source, login = 0 }: NewLink) => {
  const known = itemsAt(user, institution)[login];
  // A known login keeps the source and institution of its first link, whatever the new link says.
  if (known) return known;
  const item = { id: backend.store.newId(), institution, source };
  linksOf(user).items.push(item);
  return item;
};

const itemIdsOf = (accounts: LinkedAccount[]) => [
  ...new Set(accounts.map(({ plaid_item_id }) => plaid_item_id)),
];

/** The login of this test bank has always expired, however often it is renewed. */
const findExpired = (backend: Backend, user: User, link: NewLink): PendingAccountInfo => {
  const { institution, offered } = link;
  const { store } = backend;
  // Only the first link here makes a login and accounts; later ones find those and expire them
  // again.
  if (!user.accounts.some(isOf(institution))) {
    const { id: plaid_item_id } = itemFor(backend, user, link);
    const new_accounts = offered.map((one) => ({ ...one, id: store.newId(), plaid_item_id }));
    // saveAccounts looks the chosen ids up in the pending link, so this must be stored before that
    // call.
    linksOf(user).pending = { ...emptyPending(), new_accounts };
    const chosen = new_accounts.map(({ id }) => ({ id, card_usage_type: 'PL_BU' as const }));
    saveAccounts(backend, user, chosen);
  }
  const accounts = user.accounts.filter(isOf(institution));
  // Has to come after saving, which clears this flag.
  for (const account of accounts) account.auth_refresh_needed = true;
  const more_info = {
    error_code: 'FOUND_EXPIRED_PLAID_ITEM',
    plaid_item_ids: itemIdsOf(accounts),
  };
  return { ...emptyPending(), institution, more_info };
};

/** What a finished link offers: new accounts to choose from, or the reason why there are none. */
export const linkBank = (backend: Backend, user: User, link: NewLink): PendingAccountInfo => {
  const { institution, offered, onlyMortgages = false } = link;
  // Banks that are not in the list, such as the demo bank, have no refusal and go on to the checks
  // below.
  const refusal = BANKS.find((bank) => bank.institution_id === institution.institution_id)?.refusal;
  if (refusal === 'FOUND_EXPIRED_PLAID_ITEM') return findExpired(backend, user, link);
  if (refusal) {
    return { ...refuse(refusal, "We can't use accounts of this kind yet"), institution };
  }
  const wanted = offered.filter(({ subtype }) =>
    onlyMortgages ? subtype === 'mortgage' : SUPPORTED.includes(subtype),
  );
  if (wanted.length === 0) {
    // Each kind is named once, so two 401k accounts and an ira read "401k, ira".
    const kinds = [...new Set(offered.map(({ subtype }) => subtype))].join(', ');
    const detail = `Velmor cannot use these accounts: ${kinds || 'none were chosen'}.`;
    return { ...refuse('INTERESTED_ACCOUNTS_DONT_EXIST', detail), institution };
  }
  const ofBank = user.accounts.filter(isOf(institution));
  const expired = ofBank.filter((account) => account.auth_refresh_needed);
  // The mask alone tells whether the user has an account at this bank, across all logins there.
  // One that was unlinked is therefore not fresh, but offered again under its old id.
  const fresh = wanted.filter(({ mask }) => !ofBank.some((account) => account.mask === mask));
  const unlinked = ofBank.filter((account) => account.unlinked);
  if (fresh.length === 0 && unlinked.length === 0 && expired.length === 0) {
    return { ...refuse('ALL_ACCOUNTS_ALREADY_LINKED'), institution };
  }

  // Comes after every refusal, because it may add a login, and a refused link should leave none
  // behind.
  const { id: plaid_item_id } = itemFor(backend, user, link);
  const pending: PendingLink = {
    new_accounts: fresh.map((account) => ({
      ...account,
      id: backend.store.newId(),
      plaid_item_id,
    })),
    unlinked_accounts: unlinked.map(toPending),
    institution,
    more_info:
      expired.length > 0
        ? { error_code: 'FOUND_EXPIRED_PLAID_ITEM', plaid_item_ids: itemIdsOf(expired) }
        : {},
  };
  // Replaces any earlier offer, whose ids can then no longer be saved as new accounts.
  linksOf(user).pending = pending;
  return pending;
};

export const saveAccounts = (
  backend: Backend,
  user: User,
  chosen: { id: number; card_usage_type: CardUsageType }[],
): LinkedAccount[] => {
  const links = linksOf(user);
  const saved: LinkedAccount[] = [];
  for (const { id, card_usage_type } of chosen) {
    const known = user.accounts.find((account) => account.id === id);
    // An unlinked or expired account is restored in place, so its id stays valid for whatever
    // refers to it.
    if (known) {
      Object.assign(known, { unlinked: false, auth_refresh_needed: false, card_usage_type });
      saved.push(known);
      continue;
    }
    const found = links.pending?.new_accounts.find((account) => account.id === id);
    const item = links.items.find((candidate) => candidate.id === found?.plaid_item_id);
    // An id from neither the user's accounts nor the pending link is skipped, so the result can be
    // shorter than the choice.
    if (!found || !item) continue;
    // The time of the update is in whole seconds, while now counts milliseconds.
    const account: LinkedAccount = {
      id,
      name: found.name,
      plaid_item_id: item.id,
      plaid_institution: item.institution,
      mask: found.mask,
      subtype: found.subtype,
      balance: balanceOf(found),
      last_updated_at: Math.floor(backend.now() / 1000),
      card_usage_type,
      source: item.source,
      inactive: false,
      unlinked: false,
      auth_refresh_needed: false,
      historical_txns_synced: false,
      webhook_state: 'NONE',
      is_user_onboarding_complete: false,
    };
    user.accounts.push(account);
    saved.push(account);
  }
  // Offered accounts that were not chosen are dropped here; to get them the user links again.
  links.pending = null;
  // Runs after the loop, when the new accounts are in the user's list.
  fetchHistory(backend, user);
  return saved;
};
