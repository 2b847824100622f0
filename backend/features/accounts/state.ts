import type { AccountSource, LinkedInstitution } from '../../../src/contract/records/linkedAccount';
import type {
  PendingAccount,
  PendingAccountInfo,
} from '../../../src/contract/records/pendingAccounts';
import { userState } from '../../domain/userState';

/** One login at a bank. */
export interface LinkedItem {
  id: number;
  institution: LinkedInstitution;
  source: AccountSource;
}

/** What a link found, with the login of each account. */
export interface PendingLink extends PendingAccountInfo {
  new_accounts: (PendingAccount & { plaid_item_id: number })[];
}

interface Links {
  items: LinkedItem[];
  pending: PendingLink | null;
}

export const linksOf = userState((): Links => ({ items: [], pending: null }));

/** A day, like "2026-04-15", by the id of the account; the bank's own time tells no day. */
export const fetchedOf = userState((): { nextDays: Record<number, string> } => ({ nextDays: {} }));
