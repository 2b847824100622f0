import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { GO_TO_PLAID } from '@/flows/levels/events';
import { useBackHandler } from '@/kit/hooks';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import type { AppNavigation } from '@/kit/navigation/types';
import { getBackEvent } from '@/screens/banks/BankLinking/PlaidLink/backEvent';
import type { PlaidLinkParams } from '@/screens/banks/BankLinking/types';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import type { Opener } from '@/services/actions/levelsNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { doesAccountsContainsMultipleItems, getKnownAccounts } from '../data/bankAccounts';
import { getCTATypeData, type OAuthCTAType } from '../data/callToAction';
import { BOTTOM_SHEET_STACK_INDEX } from '../data/sheetPages';
import { useRelink } from './useRelink';
import { useStatusOverlay } from './useStatusOverlay';

const { OauthDropIntervention, PlaidLink } = APP_ROUTE_NAMES.Levels;

export type OauthDropInterventionParams = {
  institutionId: string;
  /** During onboarding, the level that opened the bank link. */
  prevState?: Opener;
};

type Options = OauthDropInterventionParams & { navigation: AppNavigation };

const CLOSED = -1;
const OPEN = 0;

const typeOf = (linked: LinkedAccount[], unlinked: LinkedAccount[]): OAuthCTAType => {
  if (unlinked.length === 0) return 'ONLY_LINKED';
  return linked.length === 0 ? 'ONLY_UNLINKED' : 'BOTH_UNLINKED_AND_LINKED';
};

export const useOauthDropIntervention = ({ institutionId, navigation, prevState }: Options) => {
  const { send, service } = useLevelsSubscriber();
  const accounts = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  const [bottomSheetIndex, setBottomSheetIndex] = useState(CLOSED);
  const [bottomSheetStackIndex, setBottomSheetStackIndex] = useState(CLOSED);
  const status = useStatusOverlay();

  const openPlaidLink = (params: PlaidLinkParams) => {
    setBottomSheetIndex(CLOSED);
    const request = { invokeKey: `${OauthDropIntervention}${Date.now()}`, ...params };
    // With unlinked accounts, the machine stayed at the bank link and this screen lies on top.
    const isLevel = !isOnboardingComplete() && service.acceptedEvents().includes(GO_TO_PLAID);
    if (isLevel) send(GO_TO_PLAID, request);
    else navigation.push(PlaidLink, request);
  };
  const { relink } = useRelink({ institutionId, openPlaidLink, ...status });

  const { plaidInstitution, linkedAccounts, unlinkedAccounts } = getKnownAccounts(
    accounts,
    institutionId,
  );

  const openSheetAt = (page: BOTTOM_SHEET_STACK_INDEX) => {
    setBottomSheetStackIndex(page);
    setBottomSheetIndex(OPEN);
  };
  const connectMoreAccounts = () => openSheetAt(BOTTOM_SHEET_STACK_INDEX.SELECT_USERNAME_TYPE);
  const relinkAccounts = () => {
    if (doesAccountsContainsMultipleItems(unlinkedAccounts)) {
      return openSheetAt(BOTTOM_SHEET_STACK_INDEX.SELECT_ACCOUNT_GROUP_UNLINKED);
    }
    return relink(
      (current) => getKnownAccounts(current, institutionId).unlinkedAccounts,
      'RelinkTokenAbsent_OauthDropIntervention',
    );
  };

  const onBackPress = () => {
    logClickEvent({
      short_desc: 'OAuthPlaidIntervention_back',
      text: '',
      type: CLICK_EVENT_TYPE.BACK,
    });
    navigateCustom(
      isOnboardingComplete(),
      () => {
        const event = getBackEvent(service, prevState ? [prevState] : []);
        if (event) send(event);
      },
      // The bank link below would open its window again.
      () => navigation.dispatch(StackActions.pop(2)),
    );
  };
  useBackHandler(onBackPress);

  return {
    ...status,
    plaidInstitution,
    linkedAccounts,
    unlinkedAccounts,
    oAuthCTATypeData: getCTATypeData(relinkAccounts, connectMoreAccounts)[
      typeOf(linkedAccounts, unlinkedAccounts)
    ],
    bottomSheetIndex,
    bottomSheetStackIndex,
    setBottomSheetIndex,
    onBackPress,
    openPlaidLink,
    relinkGroup: (itemId: number) =>
      relink(
        (current) =>
          getKnownAccounts(current, institutionId).unlinkedAccounts.filter(
            ({ plaid_item_id }) => plaid_item_id === itemId,
          ),
        'RelinkTokenAbsent_OauthDropBottomSheet',
      ),
  };
};
