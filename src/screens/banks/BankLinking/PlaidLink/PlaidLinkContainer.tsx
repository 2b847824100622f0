/*
 * Gathers what linking a bank needs from the route, the store and useLinkTokens, and passes it to
 * PlaidLink as props. Mounting it also dispatches the flag that holds back restarts for app
 * updates, before any login has to be protected from one.
 */
import { useEffect, useMemo } from 'react';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { AppNavigation } from '@/kit/navigation/types';
import { getActiveAccounts } from '@/services/actions/accounts';
import { logDebugEvent } from '@/services/analytics/events';
import { setCodepushAllowRestart } from '@/store/slices/app';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { PlaidLinkParams } from '../types';
import { PlaidLink } from './PlaidLink';
import { useLinkTokens } from './useLinkTokens';

const NAME = APP_ROUTE_NAMES.Levels.PlaidLink;

type Props = {
  navigation: AppNavigation;
  route: { key: string; params?: PlaidLinkParams };
};

/** The one place where a bank is linked, whoever asks for it. */
export const PlaidLinkContainer = ({ navigation, route }: Props) => {
  const params = route.params ?? {};
  const tokens = useLinkTokens(params);
  const accounts = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  // Memoised on the store's list, so the filtered array keeps its identity between renders until
  // the accounts change.
  const activeAccounts = useMemo(() => getActiveAccounts(accounts), [accounts]);
  const reached = useSelector(({ levelsReached }) => levelsReached.levelsReached);
  const userId = useSelector(({ profile }) => profile.id);

  useEffect(() => {
    // An update must not restart the app in the middle of a bank login.
    logDebugEvent({ short_desc: 'CodepushDisallowRestart', extraParams: { route: NAME } });
    dispatch(setCodepushAllowRestart(false));
  }, []);

  // The params are spread first, so the props named after them win over a param of the same name.
  // A missing user id becomes an empty string here, not the text 'undefined'.
  return (
    <PlaidLink
      {...params}
      invokeKey={params.invokeKey ?? NAME}
      navigation={navigation}
      route={route}
      tokens={tokens}
      activeAccounts={activeAccounts}
      levelsReached={reached || []}
      userId={String(userId ?? '')}
    />
  );
};
