import { useState } from 'react';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { fetchPlaidLinkToken, fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { getPlaidLinkToken } from '@/services/api/accounts';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { PlaidLinkParams } from '../types';

const { IDLE, PENDING, SUCCEEDED, FAILED } = REDUX_STATUS;

/** A link opens with one of several tokens; the generic one is shared by the whole app. */
export const useLinkTokens = (params: PlaidLinkParams) => {
  const { from_mortgage, relinkToken, newAccountLinkToken } = params;
  const generic = useSelector(({ plaidLinkData }) => plaidLinkData);
  const [mortgage, setMortgage] = useState<{ token?: string; status: ReduxStatus }>({
    status: IDLE,
  });

  const requestMortgageToken = async () => {
    setMortgage({ status: PENDING });
    try {
      const { data } = await getPlaidLinkToken({ products: ['liabilities'] });
      setMortgage({ status: SUCCEEDED, token: data.link_token });
    } catch {
      setMortgage({ status: FAILED });
    }
  };

  const given = newAccountLinkToken || relinkToken;
  const isComplete =
    (!from_mortgage || Boolean(mortgage.token)) && (generic.status === SUCCEEDED || Boolean(given));
  const getPlaidToken = () => given || (from_mortgage ? mortgage.token : generic.linkToken);

  return {
    /** What the link opens with, as soon as everything it waits for is there. */
    token: (isComplete && getPlaidToken()) || undefined,
    hasFailed:
      (Boolean(from_mortgage) && mortgage.status === FAILED) ||
      (!given && generic.status === FAILED),
    request: () => {
      dispatch(fetchPlaidLinkTokenIfNeeded());
      if (from_mortgage && !mortgage.token && mortgage.status !== PENDING) {
        void requestMortgageToken();
      }
    },
    /** The tokens did not work: the next link needs others. */
    renew: () => {
      dispatch(fetchPlaidLinkToken());
      setMortgage({ status: IDLE });
    },
  };
};

export type LinkTokens = ReturnType<typeof useLinkTokens>;
