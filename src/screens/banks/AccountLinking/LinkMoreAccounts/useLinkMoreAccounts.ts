/*
 * Supplies the data and the handlers for the list of linked accounts. The stored accounts are
 * reduced to the active ones and grouped by bank, and the flat list, the total and the logged bank
 * names are all read back from that grouping. Going on is offered to choose in two forms, an event
 * for the levels machine and a plain navigation.
 */
import { useEffect, useMemo } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { LINK_MORE, NEXT } from '@/flows/levels/events';
import { useBackHandler } from '@/kit/hooks';
import { getActiveAccounts } from '@/services/actions/accounts';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useLinkSteps } from '../useLinkSteps';
import { groupByBanks } from './groupByBanks';

const { LinkMoreAccounts, AnalyzingExpenses } = APP_ROUTE_NAMES.Levels;

/** By these the levels machine decides what comes before the analysis. */
const getFieldsForNext = () => {
  // Read at the moment of the press rather than through selectors, so the values are current and a
  // change in them does not render the screen again.
  const { levelsReached, taxInfoRTOnboardingQuestions, popUpDetails, webBucketInfo } = getState();
  return {
    prevScreen: LinkMoreAccounts,
    isOnboardingComplete: levelsReached.isOnboardingComplete,
    customIosNotifPopupCount: popUpDetails.customIosNotifPopupCount,
    customIosNotifPopupShownAt: popUpDetails.popupShownAt,
    userNotificationResponse: popUpDetails.userNotificationResponse,
    areAllTaxInfoQuestionsAnswered: taxInfoRTOnboardingQuestions.areAllTaxInfoQuestionsAnswered,
    levelsReached: levelsReached.levelsReached,
    webSignupFlow: webBucketInfo.webSignupFlow,
  };
};

export const useLinkMoreAccounts = () => {
  const { choose, send, navigate, toBankLink } = useLinkSteps();
  const linked = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  // Grouping sorts a copy and builds a new Map, so it is repeated only when the stored list is
  // replaced.
  const groupedByBanks = useMemo(() => groupByBanks(getActiveAccounts(linked)), [linked]);
  // The order is bank by bank, not strictly by age: item ids 9 (bank A), 7 (bank B) and 5 (bank A)
  // come out as 9, 5, 7.
  const accounts = [...groupedByBanks.values()].flat();

  useEffect(() => {
    dispatch(fetchPlaidLinkTokenIfNeeded());
  }, []);
  // The accounts are saved: there is nothing to go back to.
  useBackHandler(() => true);

  return {
    accounts,
    groupedByBanks,
    onPrimaryButtonPress: () => {
      logClickEvent({
        short_desc: 'LinkMoreAccountsOnClickLinkNextAccount',
        text: 'Connect next statement',
        type: CLICK_EVENT_TYPE.PRIMARY,
      });
      toBankLink(LINK_MORE, LinkMoreAccounts);
    },
    onSecondaryButtonPress: () => {
      logClickEvent({
        short_desc: 'LinkMoreAccountsOnClickContinue',
        text: 'Continue',
        type: CLICK_EVENT_TYPE.SECONDARY,
        extraParams: { banks_linked: [...groupedByBanks.keys()], total_accounts: accounts.length },
      });
      choose(
        () => send(NEXT, getFieldsForNext()),
        () => navigate(AnalyzingExpenses),
      );
    },
  };
};
