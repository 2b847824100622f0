import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useIfInFront } from '@/kit/hooks';
import type { PlaidLinkParams } from '@/screens/banks/BankLinking/types';
import type { Opener } from '@/services/actions/levelsNavigation';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { getPlaidLinkToken } from '@/services/api/accounts';
import type { StatusOverlay } from './useStatusOverlay';

const screen = APP_ROUTE_NAMES.Levels.OauthDropIntervention;

type Options = Pick<StatusOverlay, 'showOverlay' | 'hideOverlay'> & {
  institutionId: string;
  /** Where the link leads back to when it is given up. */
  prevState?: Opener;
  openPlaidLink: (params: PlaidLinkParams) => void;
};

/** Opens the bank link with a token made for this bank or for one login to it. */
export const useNewAccountLink = (options: Options) => {
  const { institutionId, prevState, openPlaidLink, showOverlay, hideOverlay } = options;

  const ifInFront = useIfInFront();

  const openWithToken = async (body: object, reportName: string, failureExtras?: object) => {
    const fail = (ending: string, extras?: object) => {
      captureSentryEvent(`${reportName}${ending}`, { screen, ...extras });
      hideOverlay();
      ifInFront(() => showOverlay(OVERLAY_TYPE.ERROR));
    };
    showOverlay(OVERLAY_TYPE.LOADING);
    let newAccountLinkToken: string | undefined;
    try {
      const { data } = await getPlaidLinkToken(body);
      newAccountLinkToken = data.link_token;
    } catch {
      return fail('Failed', failureExtras);
    }
    if (!newAccountLinkToken) return fail('EmptyToken');
    hideOverlay();
    ifInFront(() => openPlaidLink({ newAccountLinkToken, avoidOauthDrop: true, prevState }));
  };

  return {
    openPlaidWithCustomizationName: (name: string) =>
      openWithToken({ plaid_customization_name: name }, 'plaidLinkTokenWithCustomizationName', {
        plaidCustomizationName: name,
        institutionId,
      }),
    openPlaidWithAccountSelectionEnabled: (item_id?: number) =>
      openWithToken(
        { item_id, account_selection_enabled: true },
        'plaidLinkTokenWithAccountSelection',
      ),
  };
};
