/*
 * Takes the user from an account that needs a new login, or was unlinked, to the PlaidLink screen.
 * The press is logged and the account read from the store; if its token is missing, the accounts
 * are fetched again first, with isWaiting set meanwhile. The account is then judged afresh before
 * the screen is opened.
 */
import { useState } from 'react';
import { CARD_STATUS } from '@/constants/categories';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { useIfInFront } from '@/kit/hooks';
import type { AppNavigation } from '@/kit/navigation/types';
import { useToast } from '@/kit/ToastBar';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { dispatch, getState } from '@/store/storeRef';
import { getCardStatusInfo } from '../data/cardStatus';
import { findAccount } from '../data/findAccount';
import { TOASTS } from '../data/toasts';

const { ActionRequired, Unlinked } = CARD_STATUS;

/**
 * Without an account the status is InProgress, so there is nothing to relink.
 */
export const canRelink = (account?: LinkedAccount) => {
  const { key } = getCardStatusInfo(account);
  return key === ActionRequired || key === Unlinked;
};

/** Without the token of its old login, an account would be linked a second time. */
export const useRelinkAccount = (id: number, navigation: Pick<AppNavigation, 'navigate'>) => {
  const ifInFront = useIfInFront();
  const { showToast } = useToast();
  const [isWaiting, setIsWaiting] = useState(false);

  const renewTokens = async (plaid_item_id?: number) => {
    captureSentryEvent('RelinkTokenAbsent_AccountDetails', { plaid_item_id });
    setIsWaiting(true);
    await dispatch(fetchPlaidAccountInfo());
    setIsWaiting(false);
  };

  const open = (account: LinkedAccount) => {
    const { public_token: relinkToken } = account;
    // The token can still be missing after the fetch, since relink does not test it again; the
    // user then gets a toast and stays.
    if (!relinkToken) {
      showToast(TOASTS.relinkFailed);
      return;
    }
    // Only an unlinked account is passed along; in the other case the spread adds nothing.
    const isUnlinked = getCardStatusInfo(account).key === Unlinked;
    navigation.navigate('PlaidLink', {
      invokeKey: 'AccountDetailsRelink',
      relinkToken,
      ...(isUnlinked && { unlinkedAccounts: [account] }),
    });
  };

  const relink = async () => {
    logClickEvent({
      short_desc: 'ClickRelinkAccount',
      text: 'Relink account',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { accountId: id },
    });
    // Reads the store anew at each call. An account kept from before the fetch would be the old
    // object, without its new token.
    const find = () => findAccount(id)(getState());
    if (!find()?.public_token) await renewTokens(find()?.plaid_item_id);
    const account = find();
    // The news may also be that the account works again, or is gone.
    if (account && canRelink(account)) ifInFront(() => open(account));
  };
  return { relink, isWaiting };
};
