import { StackActions } from '@react-navigation/native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { GO_TO_PLAID } from '@/flows/levels/events';
import { useBackHandler } from '@/kit/hooks';
import type { PlaidLinkParams } from '@/screens/banks/BankLinking/types';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { useLinkSteps } from '../../useLinkSteps';
import { getAccountsToRelink, getExpiredAccounts } from '../data/bankAccounts';
import { useRelink } from './useRelink';
import { useStatusOverlay } from './useStatusOverlay';

const { ExpiredAccountIntervention, PlaidLink } = APP_ROUTE_NAMES.Levels;

export const RELINK = 'Relink accounts';

export type ExpiredAccountInterventionParams = {
  institutionId: string;
  /** The expired logins that the backend named. */
  plaid_item_ids?: number[];
};

const subtypes = (accounts: LinkedAccount[]) => accounts.map(({ subtype }) => subtype);

export const useExpiredAccounts = (params: ExpiredAccountInterventionParams) => {
  const { institutionId, plaid_item_ids = [] } = params;
  const { navigation, navigate, send, choose } = useLinkSteps();
  const accounts = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  const isOnboardingComplete = useSelector(
    ({ levelsReached }) => levelsReached.isOnboardingComplete,
  );
  const { overlay, showOverlay, hideOverlay } = useStatusOverlay();

  const openPlaidLink = (fields: PlaidLinkParams) => {
    const request = { invokeKey: `${ExpiredAccountIntervention}${Date.now()}`, ...fields };
    choose(
      () => send(GO_TO_PLAID, request),
      () => navigate(PlaidLink, request),
    );
  };
  const { relink, hasLoaded } = useRelink({
    institutionId,
    openPlaidLink,
    showOverlay,
    hideOverlay,
  });

  const expiredAccounts = getExpiredAccounts(accounts, institutionId);
  const toRelink = getAccountsToRelink(expiredAccounts, plaid_item_ids);
  const logClick = (event: Omit<Parameters<typeof logClickEvent>[0], 'extraParams'>) =>
    logClickEvent({
      ...event,
      extraParams: {
        expired_accounts: subtypes(expiredAccounts),
        expiredAccountsToRelink: subtypes(toRelink),
        plaidItemIds: plaid_item_ids,
      },
    });

  const onBackPress = () => {
    // The levels machine only leads on from here.
    if (!isOnboardingComplete) return;
    logClick({ short_desc: 'ExpiredAccountsList_back', text: '', type: CLICK_EVENT_TYPE.BACK });
    // The bank link below would open its window again.
    navigation.dispatch(StackActions.pop(2));
  };
  useBackHandler(onBackPress);

  const isWaiting = !hasLoaded && expiredAccounts.length === 0;
  return {
    expiredAccounts,
    plaidInstitution: toRelink[0]?.plaid_institution,
    isOnboardingComplete,
    onBackPress,
    overlay: isWaiting ? { overlayType: OVERLAY_TYPE.LOADING, isVisible: true } : overlay,
    /** Whoever cannot relink during onboarding gets back to the choice of a bank. */
    leaveOverlay: () => {
      hideOverlay();
      if (!isOnboardingComplete) openPlaidLink({});
    },
    relinkAccounts: () => {
      logClick({
        short_desc: 'ExpiredAccountsList_next',
        text: RELINK,
        type: CLICK_EVENT_TYPE.PRIMARY,
      });
      return relink(
        (current) =>
          getAccountsToRelink(getExpiredAccounts(current, institutionId), plaid_item_ids),
        'RelinkTokenAbsent_ExpiredAccountIntervention',
      );
    },
  };
};
