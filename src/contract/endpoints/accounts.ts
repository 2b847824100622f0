/*
 * Describes the requests for linking banks, managing linked accounts and keeping mortgages. A key
 * joins the HTTP method and the path, where ":id" marks the place of an id. The types of query,
 * body and reply exist only for the compiler; the shape string is what remains at run time. The
 * compiler ties the two together, so a reply typed as an array accepts only 'list'.
 */
import { endpoint, type Nothing } from '../endpoint';
import type { Bank, LinkedItemDetails } from '../records/banks';
import type { CardUsageType, LinkedAccount } from '../records/linkedAccount';
import type { MissingExpensesInfo } from '../records/missingExpenses';
import type { MortgageRecord } from '../records/mortgages';
import type { PendingAccount, PendingAccountInfo } from '../records/pendingAccounts';

/**
 * Left without a type annotation so that the literal keys survive: EndpointName is derived from
 * them, and a Record<string, Endpoint> here would widen it to plain string.
 */
export const accountEndpoints = {
  /** What the bank-link client opens with: for a new login, a known one, or only for mortgages. */
  'POST /plaid_item/create_link_token/': endpoint<{
    body: {
      platform: string;
      item_id?: number;
      account_selection_enabled?: boolean;
      plaid_customization_name?: string;
      products?: string[];
    };
    /** For a known login the token may come under the other name. */
    reply: { link_token: string; expiration: string; public_token?: string };
  }>('record'),
  /** Without a link the header "source" says which bank is meant. */
  'POST /plaid_item/create_v2/': endpoint<{
    /**
     * Any field of the linked item may be left out, but add_pending has to be there and has to be
     * true.
     */
    body: Partial<LinkedItemDetails> & { add_pending: true };
    reply: PendingAccountInfo;
  }>('record'),
  'POST /plaid_item/:id/create_accounts/': endpoint<{
    /**
     * Both directions use a bare array, while 'POST /plaid_account/' wraps its accounts in an
     * object and therefore has the shape 'record'.
     */
    body: LinkedAccount[];
    reply: LinkedAccount[];
  }>('list'),
  'GET /plaid_item/pending_accounts_info/': endpoint<{ reply: PendingAccountInfo }>('record'),
  'POST /plaid_item/clear_pending_account/': endpoint<{ reply: Nothing }>('nothing'),
  'POST /finicity/gen_connect_lite_link/': endpoint<{
    body: { insti_id: string };
    reply: { link: string };
  }>('record'),
  'POST /finicity/gen_connect_fix_link/': endpoint<{
    body: { insti_login_pk: number };
    reply: { link: string };
  }>('record'),
  'GET /institution/top_institutions/': endpoint<{ reply: Bank[] }>('list'),
  'GET /institution/:id/account_balances/': endpoint<{
    /** By account id. */
    reply: { account_id_info_map?: Record<string, number> };
  }>('record'),

  'GET /plaid_account/': endpoint<{
    query?: { fetch_bank_logo?: boolean };
    reply: LinkedAccount[];
  }>('list'),
  'POST /plaid_account/': endpoint<{
    /**
     * The compiler reports extra fields only in object literals, so a PendingAccount held in a
     * variable still compiles here with its isSelected.
     */
    body: { accounts: Omit<PendingAccount, 'isSelected'>[] };
    reply: { accounts: LinkedAccount[] };
  }>('record'),
  'POST /plaid_account/:id/change_card_usage_type/': endpoint<{
    body: { card_usage_type: CardUsageType };
    reply: Nothing;
  }>('nothing'),
  'POST /plaid_account/:id/reset/': endpoint<{
    /**
     * A single field, not a whole account: merge it into the account at hand instead of replacing
     * that account.
     */
    reply: Pick<LinkedAccount, 'historical_txns_synced'>;
  }>('record'),
  'POST /plaid_account/:id/unlink/': endpoint<{
    /** "other_reason" is what the user wrote under "Other". */
    body: { unlink_reason: string; other_reason?: string };
    reply: Nothing;
  }>('nothing'),
  'DELETE /plaid_account/:id/': endpoint<{ reply: Nothing }>('nothing'),
  'POST /plaid_account/:id/user_onboarding_complete/': endpoint<{ reply: Nothing }>('nothing'),
  'GET /plaid_account/missing_expenses_accounts/': endpoint<{
    query: { year: number };
    reply: MissingExpensesInfo;
  }>('record'),

  'GET /mortgages/': endpoint<{ reply: MortgageRecord[] }>('list'),
  'POST /mortgages/': endpoint<{
    /**
     * The reply is empty, so the new mortgage has to be read through 'GET /mortgages/'.
     */
    body: Pick<MortgageRecord, 'title' | 'interest_amount' | 'loan_term' | 'start_date' | 'year'>;
    reply: Nothing;
  }>('nothing'),
  'PATCH /mortgages/:id/': endpoint<{
    /** The backend reads the type under this spelling, and as people see it. */
    body: Partial<Omit<MortgageRecord, 'mortgage_type'>> & {
      /**
       * Omit removes the usual spelling, so an object literal with mortgage_type does not compile.
       */
      mortgae_type?: 'Home mortgage' | 'Office mortgage';
    };
    reply: Nothing;
  }>('nothing'),
  'POST /mortgages/fetch_plaid_mortgages/': endpoint<{
    /**
     * Several accounts can go in one request; the mortgages come back as one flat list, not
     * grouped by account.
     */
    body: { acc_ids: number[] };
    reply: MortgageRecord[];
  }>('list'),
};
