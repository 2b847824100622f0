/*
 * Drives the step in which accounts found at a bank are picked: it derives what the screen shows
 * from the pending and linked accounts in the store and decides where the buttons lead. The ticks
 * live in the store, so a toggle is dispatched and the texts, counts and button state are worked
 * out again on render. The primary button follows the answer of getNextStep; mortgages and
 * relinked accounts are saved before moving on, while other choices go on to the question of use.
 * Effects deal with arriving astray, refreshing balances and passing over a step whose accounts
 * are already saved.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { PLAID_ERROR_CODE_FROM_BE, VM_DUMMY_INST_ID } from '@/constants/categories';
import { CLICK_EVENT_TYPE, FIREBASE_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import { BANK_ACC_SELECT_SUCCESS, GO_TO_PLAID, NEXT } from '@/flows/levels/events';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { goBack } from '@/kit/NavBar/goBack';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { getToastBarOffsetForVelmorScreen } from '@/platform/device/layout';
import { useEffectEvent } from '@/platform/effectEvent';
import { getActiveAccounts } from '@/services/actions/accounts';
import { logClickEvent, logDebugEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { type Action, dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { prepareUnlinking } from '../linkAccounts';
import {
  clearPendingAccountInfoBEAndRedux,
  fetchPendingAccountInfo,
  toggleIsSelectedInPendingAccountInfo,
  toggleIsSelectedInPendingUnlinkedAccountInfo,
  updateBalanceInPendingAccountInfo,
} from '../pending';
import { asPersonal, isMortgage, notifyLinked, saveChosenAccounts } from '../saveAccounts';
import { useLinkSteps } from '../useLinkSteps';
import { usePendingAccountInfo } from '../usePendingAccountInfo';
import { getNextStep, getSelectionReport, getTexts, onlySelected } from './selection';
import { useSavedAccounts } from './useSavedAccounts';

const { SelectAccount, SelectCardUseType, ConnectStatementsIntro, PlaidLink } =
  APP_ROUTE_NAMES.Levels;
const SCREENS_OF_THE_LINK: readonly string[] = [PlaidLink, 'PreFinicity'];

const OVERLAYS: Record<string, (typeof OVERLAY_TYPE)[keyof typeof OVERLAY_TYPE]> = {
  [REDUX_STATUS.PENDING]: OVERLAY_TYPE.LOADING,
  [REDUX_STATUS.FAILED]: OVERLAY_TYPE.ERROR,
};

/** A sheet that an information icon opens. */
const useInfoSheet = (name: string) => {
  const [isVisible, setIsVisible] = useState(false);
  // Returns a handler and does nothing until that is called. The name completes the event, as in
  // OpenInfoBottomSheet and CloseInfoBottomSheet.
  const turn = (isOpen: boolean) => () => {
    const short_desc = `${isOpen ? 'Open' : 'Close'}${name}`;
    logClickEvent({ short_desc, text: '', type: CLICK_EVENT_TYPE.IMAGE });
    setIsVisible(isOpen);
  };
  return { isVisible, show: turn(true), hide: turn(false) };
};

export const useSelectAccount = () => {
  // The route may come without params, and the flow is then an ordinary one, not one for
  // mortgages.
  const { from_mortgage: forMortgages = false, APP_FLOW } =
    useAppRoute<'SelectAccount'>().params ?? {};
  const steps = useLinkSteps();
  const whenInFront = useWhenInFront();
  const { showToast } = useToast();
  const { info, isFocused } = usePendingAccountInfo();
  const isOnboardingComplete = useSelector(
    ({ levelsReached }) => levelsReached.isOnboardingComplete,
  );
  const linkedAccounts = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  const [isLeaving, setIsLeaving] = useState(false);
  const infoSheet = useInfoSheet('InfoBottomSheet');
  const accountListSheet = useInfoSheet('AccountListBottomSheet');

  const { institution, status, isSaving } = info;
  const found = { newAccounts: info.new_accounts, unlinkedAccounts: info.unlinked_accounts };
  // The full lists feed the texts and the report; these filtered ones feed the counts, the saving
  // and the choice of the next step.
  const selected = {
    newAccounts: onlySelected(found.newAccounts),
    unlinkedAccounts: onlySelected(found.unlinkedAccounts),
  };
  const hasNewAccounts = found.newAccounts.length > 0;
  const hasUnlinkedAccounts = found.unlinkedAccounts.length > 0;
  const isPendingItemExpired =
    info.more_info.error_code === PLAID_ERROR_CODE_FROM_BE.FOUND_EXPIRED_PLAID_ITEM;
  const activeAccounts = getActiveAccounts(linkedAccounts);
  // Limited to this bank and to accounts still linked. The check for saved accounts further down
  // uses activeAccounts instead, where any bank counts.
  const connectedAccounts = activeAccounts.filter(
    ({ plaid_institution, unlinked }) =>
      !unlinked && plaid_institution.institution_id === institution.institution_id,
  );
  const texts = getTexts(found, forMortgages);

  const leaveIfAstray = useEffectEvent(() => {
    // Opened by a link in another level, nothing here would lead anywhere.
    const isAstray = isFocused && !isOnboardingComplete && !steps.isLevel(SelectAccount);
    if (isAstray && steps.navigation.canGoBack()) steps.navigation.goBack();
  });
  useEffect(() => leaveIfAstray(), [isFocused]);

  const { institution_id } = institution;
  // Depends on the id and the status, not on the pending info as a whole, so ticking a box does
  // not ask for balances again. Coming back to the front does.
  useEffect(() => {
    const hasBalances = institution_id && institution_id !== VM_DUMMY_INST_ID;
    if (isFocused && hasBalances && status === REDUX_STATUS.SUCCEEDED) {
      dispatch(updateBalanceInPendingAccountInfo());
    }
  }, [isFocused, institution_id, status]);

  // Saved in the last moment before the app was closed, or a late tap on a reminder: an empty choice
  // must lead on. Onboarding has no way back from here, and asks for the accounts at every start.
  const isLoaded =
    status === REDUX_STATUS.SUCCEEDED || (isOnboardingComplete && status === REDUX_STATUS.IDLE);
  // Empty lists alone prove nothing, as they are also empty before an answer: with PENDING this
  // stays false, with SUCCEEDED it turns true. An expired connection is left out because it has
  // its own sheet.
  const hasNothingToChoose =
    isFocused && isLoaded && !isPendingItemExpired && !hasNewAccounts && !hasUnlinkedAccounts;
  const mayBeSaved = hasNothingToChoose && !isOnboardingComplete;
  const isSavedAlready = mayBeSaved && activeAccounts.length > 0;
  // The store is looked at first, and the server is asked only if it holds no active account. If
  // the answer brings one, isSavedAlready turns true and the effect below leads on.
  const isAskingForSaved = useSavedAccounts(mayBeSaved && !isSavedAlready);
  const { send } = steps;
  const goOnIfSaved = useEffectEvent(() => {
    if (isSavedAlready) send(BANK_ACC_SELECT_SUCCESS);
  });
  useEffect(() => goOnIfSaved(), [isSavedAlready]);

  const reportSelection = () => ({
    flow: isOnboardingComplete ? 'ongoing' : 'onboarding',
    bank: institution.name,
    ...getSelectionReport(found),
  });

  // The way on is not called directly but handed to whenInFront together with notifyLinked, so
  // callers must not count on it running the moment the saving ends.
  const save = (accounts: PendingAccount[], goOn: (saved: LinkedAccount[]) => void) =>
    dispatch(saveChosenAccounts(accounts, (saved) => whenInFront(() => goOn(saved), notifyLinked)));

  /** Keys reach a box that takes no touches. */
  const toggle = (change: Action) => {
    if (!isSaving) dispatch(change);
  };

  // New mortgages are not asked about their use, so they pass through asPersonal first; unlinked
  // accounts are saved as they are.
  const saveMortgages = () =>
    save([...selected.newAccounts.map(asPersonal), ...selected.unlinkedAccounts], (saved) => {
      if (!forMortgages || !isOnboardingComplete) return steps.toLinkedAccounts();
      // Unlinked accounts of another kind may have been saved along with them, so the answer is
      // filtered once more before the ids are passed on.
      const mortgage_acc_ids = saved.filter(isMortgage).map(({ id }) => id);
      steps.navigate(APP_ROUTE_NAMES.EditMortgagePlaid, { APP_FLOW, mortgage_acc_ids });
    });

  // The number in the message comes from the selection at the time of the press, which this
  // closure keeps even if the pending info changes during the saving.
  const relink = () =>
    save(selected.unlinkedAccounts, () => {
      showToast({
        message: `${selected.unlinkedAccounts.length} account(s) successfully re-linked`,
        icon: Icon.TYPE.CHAIN_LINK,
        iconColor: themeColor.offWhite,
        bottomOffset: getToastBarOffsetForVelmorScreen(12),
      });
      steps.choose(
        () => send(BANK_ACC_SELECT_SUCCESS),
        () => steps.navigate(APP_ROUTE_NAMES.MyCards),
      );
    });

  // Nothing is saved on this path; the ticked accounts are still pending when the next screen
  // opens.
  const askForUseTypes = () =>
    steps.choose(
      () => send(NEXT),
      () => steps.navigate(SelectCardUseType),
    );

  // The keys are the possible answers of getNextStep, so a new answer there needs an entry here.
  const goOn = { mortgages: saveMortgages, relink, useTypes: askForUseTypes };

  const primaryButtonOnPress = () => {
    logClickEvent({
      short_desc: 'SelectAccountOnClickNext',
      text: texts.primaryButtonTitle,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: reportSelection(),
    });
    webengageTrackEvent('SelectAccountOnClickNext', {
      screen: SelectAccount,
      nextScreen: SelectCardUseType,
      eventType: FIREBASE_EVENT_TYPE.BUTTON_PRESS,
      totalAccountsSelected: selected.newAccounts.length,
    });
    return goOn[getNextStep(selected, forMortgages)]();
  };

  // Asking for saved accounts comes before the status, which is already SUCCEEDED by then and
  // would show no overlay. A status without an entry shows none either.
  const fullScreenOverlayType = isAskingForSaved
    ? OVERLAY_TYPE.LOADING
    : (OVERLAYS[status] ?? OVERLAY_TYPE.NONE);

  /** The link that found the accounts lies below, and would only open again. */
  const leaveWithLink = () => {
    const { routes } = steps.navigation.getState();
    // The count starts with this screen itself. With Home, PlaidLink and SelectAccount on the
    // stack, the second from the end is PlaidLink, so the count becomes 2; the next is Home and
    // the loop stops. Both screens are then popped together. Below the bottom of the stack no name
    // matches, which ends the loop as well.
    let count = 1;
    while (SCREENS_OF_THE_LINK.includes(routes.at(-1 - count)?.name ?? '')) count += 1;
    // With no screen of the link underneath, the count is still 1 and the ordinary way back is
    // taken.
    if (count > 1) steps.navigation.dispatch(StackActions.pop(count));
    else goBack(steps.navigation, SelectAccount);
  };

  const onBackPress = () => {
    // What is being saved cannot be given up any more, and leads on by itself.
    if (!isOnboardingComplete || isSaving) return;
    // Under a loader or an error page no question could be seen.
    if (hasNothingToChoose || fullScreenOverlayType !== OVERLAY_TYPE.NONE) {
      leaveWithLink();
      return;
    }
    logClickEvent({
      short_desc: 'SelectAccount_back',
      text: '',
      type: CLICK_EVENT_TYPE.BACK,
      extraParams: reportSelection(),
    });
    // Only opens the question; leaving happens after Skip, once the pending accounts are cleared.
    setIsLeaving(true);
  };
  // Returns true even when onBackPress ignores the press, as during onboarding, so the system's
  // own back action does not take over.
  useBackHandler(() => {
    onBackPress();
    return true;
  });

  return {
    ...texts,
    institution,
    ...found,
    hasNewAccounts,
    hasUnlinkedAccounts,
    connectedAccounts,
    hasConnectedAccounts: connectedAccounts.length > 0,
    numberOfSelectedNewAccounts: selected.newAccounts.length,
    numberOfSelectedUnlinkedAccounts: selected.unlinkedAccounts.length,
    isPendingItemExpired,
    hasNothingToChoose,
    isSavedAlready,
    showBack: isOnboardingComplete,
    isSaving,
    fullScreenOverlayType,
    primaryButtonDisabled:
      isSaving || selected.newAccounts.length + selected.unlinkedAccounts.length === 0,
    primaryButtonOnPress,
    onNewAccountCheckBoxPress: (id: number) => toggle(toggleIsSelectedInPendingAccountInfo(id)),
    onUnlinkedAccountCheckBoxPress: (id: number) =>
      toggle(toggleIsSelectedInPendingUnlinkedAccountInfo(id)),
    infoSheet,
    accountListSheet,
    isAccountLinkProgressWillLostBottomSheetVisible: isLeaving,
    hideAccountLinkProgressWillLostBottomSheet: () => setIsLeaving(false),
    onSkipAccountLinkProgress: () => {
      // Prepared before the pending info is cleared and run only after that has succeeded. If the
      // clearing fails, nothing is unlinked and the user stays on this screen.
      const unlinkAll = prepareUnlinking([]);
      return dispatch(
        clearPendingAccountInfoBEAndRedux({
          onSuccess: () => {
            // Neither awaited nor reported on failure, so leaving does not depend on the
            // unlinking.
            void unlinkAll().catch(() => undefined);
            whenInFront(leaveWithLink);
          },
        }),
      );
    },
    onBackPress,
    connectBank: () => steps.toBankLink(GO_TO_PLAID, SelectAccount, ConnectStatementsIntro),
    reconnectBank: () => steps.toBankLink(GO_TO_PLAID, SelectAccount),
    retryFetchingPendingAccountInfo: () => {
      logDebugEvent({ short_desc: 'retryFetchingPendingAccountInfo' });
      dispatch(fetchPendingAccountInfo());
    },
  };
};
