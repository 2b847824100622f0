/*
 * Drives a link from gaining focus to leaving the route, for new banks and renewed logins alike.
 * Focus requests the tokens and raises a signal; once signal and token are both there, an effect
 * opens the sheet, or the page of the other service. Whether `relinkToken` is set decides which of
 * the two flows hears the events and handles success and exit. Sheet, saving and the open page
 * exclude one another through `isBusy`, so returning to the screen does not start a second link.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useBackHandler } from '@/kit/hooks';
import type { AppNavigation } from '@/kit/navigation/types';
import {
  type BankLinkEvent,
  type BankLinkExit,
  type BankLinkSuccess,
  subscribeToBankLinkEvents,
} from '@/platform/bankLink';
import { useEffectEvent } from '@/platform/effectEvent';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logInfoEvent } from '@/services/analytics/events';
import { UXCamResumeRecording } from '@/services/analytics/sinks';
import { appLog } from '@/services/api/device';
import { setPlaidActiveAppFlow } from '@/store/slices/app';
import { dispatch } from '@/store/storeRef';
import type { LinkedAccount, PlaidLinkParams } from '../types';
import { exitParams } from './linkReports';
import { useLinkMoves } from './useLinkMoves';
import { useLinkSheet } from './useLinkSheet';
import type { LinkTokens } from './useLinkTokens';
import { useNewLink } from './useNewLink';
import { useRelinking } from './useRelinking';
import { useSaving } from './useSaving';

/**
 * Stands in for the sheet's own report when the app closes the link. Without an error it cannot
 * count as an invalid token.
 */
const CLOSED_BY_USER: BankLinkExit = {
  error: null,
  metadata: { status: '', institution: null, linkSessionId: '' },
};

/**
 * Counts ERROR events since the last OPEN. With four of them an exit keeps the tokens; with five
 * it renews them.
 */
const TOO_MANY_ERRORS = 5;

export type PlaidLinkProps = PlaidLinkParams & {
  navigation: AppNavigation;
  route: { key: string };
  invokeKey: string;
  tokens: LinkTokens;
  activeAccounts: LinkedAccount[];
  levelsReached: readonly string[];
  userId: string;
};

/** What happens from the wish to link a bank to the screen that follows. */
export const usePlaidLink = (props: PlaidLinkProps) => {
  const { navigation, route, invokeKey, tokens, activeAccounts, relinkToken } = props;
  // Fixed at the first render, so that the reports of one mounted screen keep the same flow even
  // if onboarding ends or a new `invokeKey` arrives meanwhile.
  const [flow] = useState(() => (isOnboardingComplete() ? invokeKey : 'onboarding'));
  const [isSignalledToOpen, setIsSignalledToOpen] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [finicityConnectUrl, setFinicityConnectUrl] = useState<string>();
  const plaidLinkErrorCount = useRef(0);

  const onFailure = () => setHasFailed(true);
  const moves = useLinkMoves(navigation, route.key, props.prevState);
  const sheet = useLinkSheet();
  const { isSaving, isHeld, save } = useSaving(onFailure);
  const getContext = () => ({
    flow,
    userId: props.userId,
    hasActiveAccounts: activeAccounts.length > 0,
    isOnboardingComplete: isOnboardingComplete(),
  });
  const newLink = useNewLink({ ...props, getContext, moves, sheet, save });
  const relinking = useRelinking({ ...props, flow, moves, save, onFailure });

  const hear = useEffectEvent((event: BankLinkEvent) => {
    if (event.eventName === 'OPEN') plaidLinkErrorCount.current = 0;
    if (event.eventName === 'ERROR') plaidLinkErrorCount.current += 1;
    (relinkToken ? relinking : newLink).hear(event);
  });

  const onExit = (exit: BankLinkExit) => {
    dispatch(setPlaidActiveAppFlow('OnboardingQuestions'));
    // Lowered before the tokens are renewed; otherwise the arrival of a new token would open the
    // sheet again just after the exit.
    setIsSignalledToOpen(false);
    setHasFailed(false);
    appLog({ info_dump: exit, log_type: 'PLAID_LINK_ERROR' }).catch(() => {});
    const isTokenInvalid = exit.error?.errorCode === 'INVALID_LINK_TOKEN';
    // An invalid token is renewed at the first exit, whatever the count. Repeated errors lead to
    // the same renewal, but do not fetch the account information again.
    if (isTokenInvalid || plaidLinkErrorCount.current >= TOO_MANY_ERRORS) {
      logInfoEvent({
        short_desc: 'PlaidLinkTokenExpiry',
        extraParams: { ...exitParams(exit), flow },
      });
      tokens.renew();
      // Brings new tokens for every login that has to be renewed.
      if (isTokenInvalid && relinkToken) void dispatch(fetchPlaidAccountInfo());
    }
    UXCamResumeRecording();
    if (relinkToken) relinking.onPlaidReLinkExit();
    else newLink.onPlaidNewLinkExit(exit);
  };
  const leave = useEffectEvent(onExit);
  const finish = useEffectEvent((result: BankLinkSuccess) => {
    if (relinkToken) relinking.onPlaidAuthRefreshSuccess(result);
    else newLink.onPlaidNewLinkSuccess(result);
  });

  const leaveRoute = () => (relinkToken ? moves.backFromRelink() : moves.back());

  // Read when called, not at render, because the sheet and the saving keep their state in refs
  // that cause no render.
  const isBusy = () => sheet.isOpen() || isSaving() || finicityConnectUrl !== undefined;

  const askToOpen = useEffectEvent(() => {
    // Coming back while a link is open or being saved must leave it as it is: no request and no
    // new signal.
    if (isBusy()) return;
    tokens.request();
    setHasFailed(false);
    setIsSignalledToOpen(true);
  });

  // Whoever comes back to this screen wants to link a bank: there is nothing else here.
  useFocusEffect(
    useCallback(() => {
      // Subscribed before asking to open, so that the sheet's first events, such as OPEN, are
      // heard.
      const stopListening = subscribeToBankLinkEvents((event) => hear(event));
      askToOpen();
      return () => {
        stopListening();
        // A late token must not open the sheet over the screen that has come instead.
        setIsSignalledToOpen(false);
      };
    }, [invokeKey]),
  );

  const openPLIfNotOpened = useEffectEvent(() => {
    // Without a token the signal stays up, and the effect below tries again when `tokens.token`
    // changes.
    if (isBusy() || !tokens.token) return;
    // One signal opens one link. If it stayed up, a token fetched after a success would trigger
    // another opening.
    setIsSignalledToOpen(false);
    // For these accounts the token is the address of a page, so it goes into state for the screen
    // to show and the sheet stays closed.
    if (relinking.ofFinicity.length > 0) {
      setFinicityConnectUrl(tokens.token);
      return;
    }
    sheet.open(tokens.token, {
      onSuccess: (result) => finish(result),
      onExit: (exit) => leave(exit),
    });
  });
  useEffect(() => {
    if (isSignalledToOpen) openPLIfNotOpened();
  }, [isSignalledToOpen, tokens.token]);

  const goBack = () => {
    // While onboarding waits for the answer, going back does nothing.
    if (isHeld) return;
    // After onboarding the user may leave during the save. It runs on and tells of its result by a
    // notice, and no exit is reported, since the link was finished.
    if (isSaving()) return leaveRoute();
    // Closing drops the sheet's own exit, so `onExit` is called by hand and runs once. It also
    // runs if no sheet was open, which is how the user leaves while a token is still loading.
    sheet.close();
    onExit(CLOSED_BY_USER);
  };
  useBackHandler(goBack);

  return {
    goBack,
    isHeld,
    bankName: newLink.bankName,
    finicityConnectUrl,
    exitFinicity: () => {
      setFinicityConnectUrl(undefined);
      onExit(CLOSED_BY_USER);
    },
    onDoneFinicity: () => {
      // Ignores a repeated report of completion while the accounts are already being saved.
      if (isSaving()) return;
      setFinicityConnectUrl(undefined);
      relinking.relink(relinking.ofFinicity);
    },
    isErrorVisible: hasFailed || (isSignalledToOpen && tokens.hasFailed),
    goBackToCardTypeScreen: () => {
      setHasFailed(false);
      setIsSignalledToOpen(false);
      leaveRoute();
    },
  };
};
