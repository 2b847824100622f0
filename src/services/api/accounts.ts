/*
 * Wraps the backend's calls for linked bank accounts, institutions and mortgages, one function for
 * one endpoint. Paths with ":id" are passed as a pair of path and id, and the contract's types tie
 * the path to the body or query it takes. The functions keep no state and return what the http
 * helpers return, so failures are left to the caller.
 */
import { APP_PREV_YEAR } from '@/constants/years';
import type { Body, Query } from '@/contract/endpoints';
import type { LinkedItemDetails } from '@/contract/records/banks';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { device } from '@/platform/device';

import { apiDelete, apiGet, apiPatch, apiPost, ofForm } from './http';

type Id = number;

/**
 * The platform is spread last and left out of the request type, so it comes from the device and
 * not from the caller.
 */
export const getPlaidLinkToken = (
  request?: Omit<Body<'POST /plaid_item/create_link_token/'>, 'platform'>,
) => apiPost('/plaid_item/create_link_token/', { ...request, platform: device.platformName });

/**
 * add_pending stands after the spread and is therefore true whatever the item holds. The false
 * merely fills the place before the headers.
 */
export const postPlaidDetails = (
  item?: Partial<LinkedItemDetails> | null,
  headers?: { source: string },
) => apiPost('/plaid_item/create_v2/', { ...item, add_pending: true }, false, headers);

/**
 * The list itself is the body here, whereas addMultiplePlaidAccounts wraps its list in an object
 * under "accounts".
 */
export const relinkMultiplePlaidAccounts = (itemId: Id, accounts: LinkedAccount[]) =>
  apiPost(['/plaid_item/:id/create_accounts/', itemId], accounts);

export const getPendingAccounts = () => apiGet('/plaid_item/pending_accounts_info/');

export const clearPendingAccounts = () => apiPost('/plaid_item/clear_pending_account/');

export const genFinicityConnectLiteUrl = (request: Body<'POST /finicity/gen_connect_lite_link/'>) =>
  apiPost('/finicity/gen_connect_lite_link/', request);

export const genFinicityConnectFixUrl = (insti_login_pk: Id) =>
  apiPost('/finicity/gen_connect_fix_link/', { insti_login_pk });

export const getTopInstitutions = () => apiGet('/institution/top_institutions/');

/**
 * Takes a text id, unlike the account calls, which use the numeric Id.
 */
export const getAccountBalances = (institutionId: string) =>
  apiGet(['/institution/:id/account_balances/', institutionId]);

export const getConnectedAccountInfo = (query?: Query<'GET /plaid_account/'>) =>
  apiGet('/plaid_account/', query);

export const addMultiplePlaidAccounts = (accounts: Body<'POST /plaid_account/'>['accounts']) =>
  apiPost('/plaid_account/', { accounts });

export const changeCardUsageType = (
  accountId: Id,
  usage: Body<'POST /plaid_account/:id/change_card_usage_type/'>,
) => apiPost(['/plaid_account/:id/change_card_usage_type/', accountId], usage);

export const resetAccount = (accountId: Id) => apiPost(['/plaid_account/:id/reset/', accountId]);

export const unlinkAccount = (accountId: Id, reason: Body<'POST /plaid_account/:id/unlink/'>) =>
  apiPost(['/plaid_account/:id/unlink/', accountId], reason);

export const deleteCard = (accountId: Id) => apiDelete(['/plaid_account/:id/', accountId]);

export const sendUserCardOnboardingComplete = (accountId: Id) =>
  apiPost(['/plaid_account/:id/user_onboarding_complete/', accountId]);

/**
 * Called without a year, it asks for APP_PREV_YEAR; the default does not apply to null.
 */
export const getMissingExpenses = (year: number = APP_PREV_YEAR) =>
  apiGet('/plaid_account/missing_expenses_accounts/', { year });

export const getMortgages = () => apiGet('/mortgages/');

/**
 * formId is optional and goes through ofForm into the place of the headers, apart from the
 * mortgage data.
 */
export const postNewMortgage = (mortgage: Body<'POST /mortgages/'>, formId?: string) =>
  apiPost('/mortgages/', mortgage, false, ofForm(formId));

/**
 * Accepts a whole mortgage record, of which the id alone is used, for the path; the fields to
 * change come separately.
 */
export const updateMortgage = ({ id }: { id: Id }, change: Body<'PATCH /mortgages/:id/'>) =>
  apiPatch(['/mortgages/:id/', id], change);

export const postMortgagesFromPlaid = (accounts: Body<'POST /mortgages/fetch_plaid_mortgages/'>) =>
  apiPost('/mortgages/fetch_plaid_mortgages/', accounts);
