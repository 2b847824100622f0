import { APP_PREV_YEAR } from '@/constants/years';
import { device } from '@/platform/device';

import { apiDelete, apiGet, apiPatch, apiPost } from './http';

type Id = number | string;

export const getPlaidLinkToken = (request?: object) =>
  apiPost('/plaid_item/create_link_token/', { ...request, platform: device.platformName });

export const postPlaidDetails = (item?: object | null, headers?: { source: string }) =>
  apiPost('/plaid_item/create_v2/', { ...item, add_pending: true }, false, headers);

export const relinkMultiplePlaidAccounts = (itemId: Id, accounts: object[]) =>
  apiPost(`/plaid_item/${itemId}/create_accounts/`, accounts);

export const getPendingAccounts = () => apiGet('/plaid_item/pending_accounts_info/');

export const clearPendingAccounts = () => apiPost('/plaid_item/clear_pending_account/');

export const genFinicityConnectLiteUrl = (request: object) =>
  apiPost('/finicity/gen_connect_lite_link/', request);

export const genFinicityConnectFixUrl = (insti_login_pk: Id) =>
  apiPost('/finicity/gen_connect_fix_link/', { insti_login_pk });

export const getTopInstitutions = () => apiGet('/institution/top_institutions/');

export const getAccountBalances = (institutionId: Id) =>
  apiGet(`/institution/${institutionId}/account_balances/`);

export const getConnectedAccountInfo = (params?: object) => apiGet('/plaid_account/', params);

export const addMultiplePlaidAccounts = (accounts: object[]) =>
  apiPost('/plaid_account/', { accounts });

export const changeCardUsageType = (accountId: Id, usage: object) =>
  apiPost(`/plaid_account/${accountId}/change_card_usage_type/`, usage);

export const resetAccount = (accountId: Id) => apiPost(`/plaid_account/${accountId}/reset/`);

export const unlinkAccount = (accountId: Id, reason: object) =>
  apiPost(`/plaid_account/${accountId}/unlink/`, reason);

export const deleteCard = (accountId: Id) => apiDelete(`/plaid_account/${accountId}/`);

export const sendUserCardOnboardingComplete = (accountId: Id) =>
  apiPost(`/plaid_account/${accountId}/user_onboarding_complete/`);

export const getMissingExpenses = (year: number = APP_PREV_YEAR) =>
  apiGet('/plaid_account/missing_expenses_accounts/', { year });

export const getMortgages = () => apiGet('/mortgages/');

export const postNewMortgage = (mortgage: object) => apiPost('/mortgages/', mortgage);

export const updateMortgage = ({ id }: { id: Id }, change: object) =>
  apiPatch(`/mortgages/${id}/`, change);

export const postMortgagesFromPlaid = (accounts: object) =>
  apiPost('/mortgages/fetch_plaid_mortgages/', accounts);
