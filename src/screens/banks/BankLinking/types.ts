import type { ManualExpenseAddSource } from '@/constants/classification';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { Opener } from '@/services/actions/levelsNavigation';

export type { LinkedAccount } from '@/contract/records/linkedAccount';
export type { PendingAccount, PendingAccountInfo } from '@/contract/records/pendingAccounts';

/** The parameters of the route "PlaidLink". */
export type PlaidLinkParams = {
  /** One request to open the link. A new value opens it again on a route that shows already. */
  invokeKey?: string;
  /** During onboarding, the route of the level that opened the link. */
  prevState?: Opener;
  /** From where a user comes who wants to see more expenses. */
  source?: ManualExpenseAddSource;
  from_mortgage?: boolean;
  /** Which flow asked for the mortgages; account selection gets it. */
  APP_FLOW?: string;
  /** Reopens the login of a known item: the account's `public_token`. */
  relinkToken?: string;
  /** Made by the opener for this one link. */
  newAccountLinkToken?: string;
  avoidOauthDrop?: boolean;
  /** With a relink token, the accounts to be linked again; without them, all active ones. */
  unlinkedAccounts?: LinkedAccount[];
};

/** The parameters of the route "PlaidDropOffErrorScreen" and of the event PLAID_DROP_ERROR. */
export type PlaidDropErrorParams = {
  /** The aggregator's code, "DuplicateLink" or "SUBTYPE_NOT_SUPPORTED". */
  errorCode?: string;
  errorType?: string;
  bankName?: string;
  detailMsg?: string;
  /** Only during onboarding. */
  prevScreen?: Opener;
};

/** How many active accounts of one institution are in which state. */
export type InstitutionAccountsCount = {
  totalUnlinkedAccounts: number;
  totalExpiredAccounts: number;
  totalNormalAccounts: number;
};
