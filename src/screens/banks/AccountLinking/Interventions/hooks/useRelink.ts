import { useEffect, useState } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { useIfInFront } from '@/kit/hooks';
import type { PlaidLinkParams } from '@/screens/banks/BankLinking/types';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { dispatch, getState } from '@/store/storeRef';
import type { StatusOverlay } from './useStatusOverlay';

type Options = Pick<StatusOverlay, 'showOverlay' | 'hideOverlay'> & {
  institutionId: string;
  openPlaidLink: (params: PlaidLinkParams) => void;
};

/**
 * Opens the bank login that the chosen accounts came from. Its token comes with the accounts but is
 * often missing, so the accounts are loaded with the screen, and again when one is needed.
 */
export const useRelink = (options: Options) => {
  const { institutionId, openPlaidLink, showOverlay, hideOverlay } = options;
  const ifInFront = useIfInFront();
  const [hasLoaded, setHasLoaded] = useState(false);
  useEffect(() => {
    const load = async () => {
      await dispatch(fetchPlaidAccountInfo());
      setHasLoaded(true);
    };
    void load();
  }, []);

  const relink = async (
    choose: (accounts: LinkedAccount[]) => LinkedAccount[],
    reportName: string,
  ) => {
    const find = () => choose(getState().plaidAccountInfo.plaidAccounts);
    if (!find()[0]?.public_token) {
      captureSentryEvent(reportName, { institutionId });
      showOverlay(OVERLAY_TYPE.LOADING);
      await dispatch(fetchPlaidAccountInfo());
      hideOverlay();
    }
    ifInFront(() => {
      const accounts = find();
      const relinkToken = accounts[0]?.public_token;
      if (relinkToken) openPlaidLink({ relinkToken, unlinkedAccounts: accounts });
      else showOverlay(OVERLAY_TYPE.ERROR);
    });
  };
  return { relink, hasLoaded };
};
