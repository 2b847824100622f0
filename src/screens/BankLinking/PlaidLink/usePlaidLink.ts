/*
 * Drives a bank link from the screen's focus to the route that follows. Focus states the wish, and
 * the sheet opens once there is a token as well; its reports come back through hear, finish and
 * leave. A finished link goes to the server through save, whose answer picks the next route, while
 * an exit leads back, to an explanation or to Finicity. With a relinkToken the same path renews a
 * login instead. The steps share the mutable link object, whose flags keep a second sheet from
 * opening.
 */
import { type NavigationProp, type ParamListBase, useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useBackHandler } from '@/common/hooks';
import { Icon } from '@/common/Icon';
import { useToast } from '@/common/ToastBar';
import { themeColor } from '@/common/theme';
import {
  PLAID_ERROR_CODE_FROM_BE,
  PLAID_ERROR_CODE_ON_DEEPLINK_CLOSE,
  PLAID_INSTITUTION_IDS,
  TXN_SOURCE,
} from '@/constants/categories';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import {
  ALL_ACCOUNT_EXPIRED,
  BANK_LINK_SUCCESS,
  BANK_RELINK_SUCCESS,
  LINK_VIA_FINICITY,
  OAUTH_DROP,
  PLAID_DROP_ERROR,
  PLAID_DROP_OFF,
} from '@/flows/levels/events';
import {
  type BankLinkEvent,
  type BankLinkExit,
  type BankLinkSuccess,
  dismissBankLink,
  subscribeToBankLinkEvents,
} from '@/platform/bankLink';
import { isIOS } from '@/platform/device';
import { getToastBarOffsetForVelmorScreen } from '@/platform/device/layout';
import { setPendingAccountInfoWithFinishAccountLinkFlagToReady } from '@/screens/AccountLinking/pending';
import { addPlaidAccountInfo, fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { fetchPlaidLinkToken } from '@/services/actions/linkToken';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException, UXCamResumeRecording } from '@/services/analytics/sinks';
import { postPlaidDetails, relinkMultiplePlaidAccounts } from '@/services/api/accounts';
import { appLog } from '@/services/api/device';
import { setPlaidActiveAppFlow } from '@/store/slices/shell/app';
import { dispatch } from '@/store/storeRef';
import type {
  LinkedAccount,
  PendingAccountInfo,
  PlaidDropErrorParams,
  PlaidLinkParams,
} from '../types';

import {
  accountsAtRisk,
  getAllInstitutionAccountsCount,
  type InstitutionCounts,
} from './institutionAccounts';
import { accountsWithIds, getPlaidDetails } from './linkedItem';
import {
  exitParams,
  plaidNewLinkEventDispatcher,
  plaidReLinkEventDispatcher,
  reportNewLink,
  reportNewLinkExit,
} from './linkReports';
import { openPlaidLink } from './openPlaidLink';
import { useLinkMoves } from './useLinkMoves';
import type { LinkTokens } from './useLinkTokens';

const { Levels, PlaidDropOffV2 } = APP_ROUTE_NAMES;
const { CAPITAL_ONE } = PLAID_INSTITUTION_IDS;

/** Whoever got this far knows what linking is for, and needs no explanation after closing it. */
const LEVELS_AFTER_A_LINK: readonly string[] = [
  Levels.SelectAccount,
  Levels.LinkMoreAccounts,
  Levels.FetchingExpenses,
  Levels.TaxInfoQuestions,
  Levels.AnalyzingExpenses,
];

/**
 * Used where the app ends the link itself and no report of the sheet is awaited. Without an error
 * code it counts as a plain change of mind, unless didUserSelectCapitalOne is set.
 */
const CLOSED_BY_USER: BankLinkExit = {
  error: null,
  metadata: { status: '', institution: null, linkSessionId: '' },
};

/**
 * Counted since the sheet's last OPEN event; the fifth error makes the exit renew the tokens.
 */
const TOO_MANY_ERRORS = 5;

export type PlaidLinkProps = PlaidLinkParams & {
  navigation: NavigationProp<ParamListBase>;
  route: { key: string };
  invokeKey: string;
  tokens: LinkTokens;
  activeAccounts: LinkedAccount[];
  levelsReached: readonly string[];
  userId: string;
};

/** What happens from the wish to link a bank to the screen that follows. */
export const usePlaidLink = (props: PlaidLinkProps) => {
  const { navigation, invokeKey, tokens, activeAccounts, relinkToken } = props;
  const moves = useLinkMoves(navigation, props.route.key, props.prevState);
  const { showToast } = useToast();
  // Fixed at the first render, so reports keep naming the flow in which the link began even if
  // onboarding ends meanwhile.
  const [flow] = useState(() => (isOnboardingComplete() ? invokeKey : 'onboarding'));
  const [isSignalledToOpen, setIsSignalledToOpen] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [bankName, setBankName] = useState('');
  const [finicityConnectUrl, setFinicityConnectUrl] = useState<string>();
  // Never drawn.
  const [link] = useState(() => ({
    isPlaidLinkOpened: false,
    /** The answer to a finished link is on its way. */
    isSaving: false,
    isMounted: true,
    /** Tells a late report of a sheet that the app itself has closed. */
    openings: 0,
    plaidLinkErrorCount: 0,
    didUserSelectCapitalOne: false,
    counts: new Map() as InstitutionCounts,
  }));

  const context = () => ({
    flow,
    userId: props.userId,
    hasActiveAccounts: activeAccounts.length > 0,
    isOnboardingComplete: isOnboardingComplete(),
  });

  // Raising openings before the dismissal makes late reports of this sheet fail isCurrent, so the
  // caller alone decides what follows.
  const closeSheet = () => {
    link.isPlaidLinkOpened = false;
    link.openings += 1;
    dismissBankLink();
  };

  // Answers true only after it has navigated, and the caller must then stop. An expired account is
  // logged but does not hold up the link.
  const handleOAuthDropNavigation = (institutionId: string, shouldClose: boolean): boolean => {
    if (props.avoidOauthDrop) return false;
    const atRisk = accountsAtRisk(institutionId, link.counts);
    if (!atRisk) return false;
    logDebugEvent({ short_desc: `OauthDropIntervention_${atRisk}` });
    if (atRisk === 'expired') return false;
    if (shouldClose) closeSheet();
    const fields = { institutionId, prevState: moves.getOrigin() };
    // An unlinked account is handled by plain navigation even during onboarding; other risks go
    // through the machine then.
    if (atRisk === 'unlinked') moves.navigate(Levels.OauthDropIntervention, fields);
    else moves.to(OAUTH_DROP, fields, Levels.OauthDropIntervention, { institutionId });
    return true;
  };

  const plaidEventDispatcher = (event: BankLinkEvent) => {
    const { eventName, metadata } = event;
    const institutionId = metadata.institutionId ?? metadata.institution_id;
    // A newly opened sheet must not be judged by the errors or the bank choice of the one before.
    if (eventName === 'OPEN') {
      link.plaidLinkErrorCount = 0;
      link.didUserSelectCapitalOne = false;
    }
    if (eventName === 'ERROR') link.plaidLinkErrorCount += 1;
    // Renewals only report their events: the choice of a bank matters for new links alone. Their
    // errors have already been counted above.
    if (relinkToken) {
      plaidReLinkEventDispatcher(event, context());
      return;
    }
    const isChoice = eventName === 'SELECT_INSTITUTION' || eventName === 'SUBMIT_CREDENTIALS';
    if (isChoice && institutionId === CAPITAL_ONE) link.didUserSelectCapitalOne = true;
    plaidNewLinkEventDispatcher(event, context());
    // On iOS the check comes with the choice, while the sheet is still open and has to be closed.
    // Elsewhere it waits until the link has succeeded.
    if (eventName === 'SELECT_INSTITUTION' && isIOS) handleOAuthDropNavigation(institutionId, true);
  };

  // Works in two steps: request talks to the server and returns the moves to make, which run only
  // if the screen is still mounted. Failures show the error, and are captured only under a given
  // errorName.
  const save = async (request: () => Promise<() => void>, errorName?: string) => {
    link.isSaving = true;
    let goOn: () => void;
    try {
      goOn = await request();
    } catch (error) {
      if (errorName) captureSentryException(error, errorName);
      setHasFailed(true);
      return;
    } finally {
      // Cleared before goOn, so that the moves made there do not meet a link that still counts as
      // being saved.
      link.isSaving = false;
    }
    if (link.isMounted) goOn();
  };

  // Only the machine's event carries prevScreen; plain navigation passes the details as they are.
  const goToError = (details: PlaidDropErrorParams) =>
    moves.to(
      PLAID_DROP_ERROR,
      { ...details, prevScreen: moves.getOrigin() },
      PlaidDropOffV2.PlaidDropOffErrorScreen,
      details,
    );

  // Picks the next route by the server's error_code. An answer without more_info, or with a code
  // not named here, is taken as a good link.
  const followVerdict = (answer: PendingAccountInfo, bank: { id: string; name: string }) => {
    const { error_code, detail_msg, plaid_item_ids } = answer.more_info ?? {};
    switch (error_code) {
      case PLAID_ERROR_CODE_FROM_BE.ALL_ACCOUNTS_ALREADY_LINKED:
        return goToError({
          errorCode: 'DuplicateLink',
          errorType: 'DuplicateLink',
          bankName: bank.name,
        });
      case PLAID_ERROR_CODE_FROM_BE.INTERESTED_ACCOUNTS_DONT_EXIST:
        return goToError({
          errorCode: 'SUBTYPE_NOT_SUPPORTED',
          errorType: '',
          bankName: bank.name,
          detailMsg: detail_msg ?? undefined,
        });
      case PLAID_ERROR_CODE_FROM_BE.FOUND_EXPIRED_PLAID_ITEM: {
        const fields = { institutionId: bank.id };
        // The machine's event carries just the bank's id; plaid_item_ids reach the screen by plain
        // navigation alone.
        return moves.to(ALL_ACCOUNT_EXPIRED, fields, Levels.ExpiredAccountIntervention, {
          ...fields,
          plaid_item_ids,
        });
      }
      default: {
        // The accounts go into the store before the move, since neither the event nor the route's
        // parameters carry them.
        dispatch(setPendingAccountInfoWithFinishAccountLinkFlagToReady(answer));
        const { from_mortgage, APP_FLOW } = props;
        const params = from_mortgage ? { from_mortgage, APP_FLOW } : undefined;
        return moves.to(BANK_LINK_SUCCESS, {}, Levels.SelectAccount, params);
      }
    }
  };

  const onPlaidNewLinkSuccess = (result: BankLinkSuccess) => {
    const { institution } = result.metadata;
    reportNewLink(result, context());
    dispatch(fetchPlaidLinkToken());
    setBankName(institution.name);
    // A true answer ends the matter here: the user is already on the way elsewhere, and the
    // finished link is not posted.
    if (!isIOS && handleOAuthDropNavigation(institution.id, false)) return;
    void save(async () => {
      const details = getPlaidDetails(result, Boolean(props.from_mortgage));
      const { data } = await postPlaidDetails(details);
      return () => followVerdict(data, institution);
    }, 'postPlaidDetailsApiError');
  };

  // The request names the plaid_item_id of the first account for the whole list. An empty list has
  // no first account, so it shows the error instead.
  const relink = (accounts: LinkedAccount[]) => {
    logInfoEvent({ short_desc: 'relink_plaid_status', extraParams: { status: 'success', flow } });
    if (accounts.length === 0) {
      setHasFailed(true);
      return;
    }
    void save(async () => {
      const { data } = await relinkMultiplePlaidAccounts(accounts[0].plaid_item_id, accounts);
      return () => {
        dispatch(addPlaidAccountInfo(data));
        showToast({
          message: `${accounts.length} account(s) successfully re-linked`,
          icon: Icon.TYPE.CHAIN_LINK,
          iconColor: themeColor.offWhite,
          bottomOffset: getToastBarOffsetForVelmorScreen(12),
        });
        moves.to(BANK_RELINK_SUCCESS, {}, 'MyCards');
      };
    });
  };

  const relinkable = props.unlinkedAccounts?.length ? props.unlinkedAccounts : activeAccounts;
  // The other service has no token for this: what it gives is the address of its page.
  const ofFinicity = relinkToken
    ? relinkable.filter(
        ({ source, public_token }) =>
          source === TXN_SOURCE.FINICITY && public_token === relinkToken,
      )
    : [];

  // If none of the sheet's ids is known to us, relink receives an empty list and shows the error.
  const onPlaidAuthRefreshSuccess = ({ metadata }: BankLinkSuccess) =>
    relink(
      accountsWithIds(
        relinkable,
        metadata.accounts.map(({ id }) => id),
      ),
    );

  const onPlaidReLinkExit = () => {
    logInfoEvent({ short_desc: 'relink_plaid_close', extraParams: { flow } });
    moves.backFromRelink();
  };

  // An exit may name no bank, as CLOSED_BY_USER does, so a choice seen earlier in the events
  // counts too.
  const isCapitalOneExit = ({ metadata }: BankLinkExit) =>
    metadata.institution?.id === CAPITAL_ONE || link.didUserSelectCapitalOne;

  const needsExplanation = () =>
    !isOnboardingComplete() &&
    !props.levelsReached.some((name) => LEVELS_AFTER_A_LINK.includes(name)) &&
    moves.getOrigin() !== APP_ROUTE_NAMES.LinkLater.UnLinkedScreen;

  // The order decides: a close by deeplink goes back whatever the bank, and the bank check comes
  // before the general error, so an error there leads to PreFinicity. Only exits without an error
  // code can reach the explanation.
  const onPlaidNewLinkExit = (exit: BankLinkExit) => {
    reportNewLinkExit(exit, context());
    const { error, metadata } = exit;
    if (error?.errorCode === PLAID_ERROR_CODE_ON_DEEPLINK_CLOSE) {
      logDebugEvent({
        short_desc: 'PlaidCloseDueToDeeplink',
        extraParams: { ...error, isOnboardingComplete: String(isOnboardingComplete()) },
      });
      moves.back();
    } else if (isCapitalOneExit(exit)) {
      moves.to(LINK_VIA_FINICITY, {}, 'PreFinicity');
    } else if (error?.errorCode) {
      const { errorCode, errorType } = error;
      const bank = metadata.institution?.name;
      const fields = { errorCode, errorType, bankName: bank, prevScreen: moves.getOrigin() };
      moves.to(PLAID_DROP_ERROR, fields, Levels.BankIssueTryAnother);
    } else if (needsExplanation()) {
      moves.send(PLAID_DROP_OFF);
    } else {
      moves.back();
    }
  };

  // Shared by the sheet's exit, the back key and Finicity's page. The flags are reset before any
  // move, so that a later focus can open the sheet again.
  const onExit = (exit: BankLinkExit) => {
    dispatch(setPlaidActiveAppFlow('OnboardingQuestions'));
    link.isPlaidLinkOpened = false;
    setIsSignalledToOpen(false);
    setHasFailed(false);
    // The exit neither waits for this log nor fails with it.
    appLog({ info_dump: exit, log_type: 'PLAID_LINK_ERROR' }).catch(() => {});
    const isTokenInvalid = exit.error?.errorCode === 'INVALID_LINK_TOKEN';
    if (isTokenInvalid || link.plaidLinkErrorCount >= TOO_MANY_ERRORS) {
      logInfoEvent({
        short_desc: 'PlaidLinkTokenExpiry',
        extraParams: { ...exitParams(exit), flow },
      });
      tokens.renew();
      // Brings new tokens for every login that has to be renewed.
      if (isTokenInvalid && relinkToken) void dispatch(fetchPlaidAccountInfo());
    }
    UXCamResumeRecording();
    if (relinkToken) onPlaidReLinkExit();
    else onPlaidNewLinkExit(exit);
  };

  // Effect events read the latest props and state, although the sheet and the subscription hold
  // callbacks made in an earlier render.
  const finish = useEffectEvent((result: BankLinkSuccess) => {
    link.isPlaidLinkOpened = false;
    if (relinkToken) onPlaidAuthRefreshSuccess(result);
    else onPlaidNewLinkSuccess(result);
  });
  const leave = useEffectEvent(onExit);
  const hear = useEffectEvent(plaidEventDispatcher);

  // Focus may return while a sheet is open or an answer is awaited, and then nothing new may
  // start. The accounts are counted here, so the OAuth check compares with what was linked before
  // this attempt.
  const askToOpen = useEffectEvent(() => {
    if (link.isPlaidLinkOpened || link.isSaving) return;
    link.counts = getAllInstitutionAccountsCount(activeAccounts);
    tokens.request();
    setHasFailed(false);
    setIsSignalledToOpen(true);
  });

  // Whoever comes back to this screen wants to link a bank: there is nothing else here.
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new key is a new wish
    useCallback(() => {
      // Listening begins before the wish to open, so that the sheet's first events are heard, and
      // ends when focus is lost or invokeKey changes.
      const stopListening = subscribeToBankLinkEvents((event) => hear(event));
      askToOpen();
      return stopListening;
    }, [invokeKey]),
  );

  const openPLIfNotOpened = useEffectEvent(() => {
    // Without a token the wish stays set, and the token's arrival runs this again.
    if (link.isPlaidLinkOpened || !tokens.token) return;
    link.isPlaidLinkOpened = true;
    setIsSignalledToOpen(false);
    // No sheet opens for Finicity: its page is shown through finicityConnectUrl, while
    // isPlaidLinkOpened still marks the link as busy.
    if (ofFinicity.length > 0) {
      setFinicityConnectUrl(tokens.token);
      return;
    }
    link.openings += 1;
    // The first sheet keeps the number 1. Once closeSheet has raised openings to 2, its late
    // reports no longer match and are ignored.
    const opening = link.openings;
    const isCurrent = () => opening === link.openings;
    openPlaidLink({
      token: tokens.token,
      onSuccess: (result) => isCurrent() && finish(result),
      onExit: (exit) => isCurrent() && leave(exit),
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a late token opens the sheet as well
  useEffect(() => {
    if (isSignalledToOpen) openPLIfNotOpened();
  }, [isSignalledToOpen, tokens.token]);

  useEffect(() => {
    // Set again on each run, because React's strict mode cleans up and repeats an effect while the
    // state object stays the same.
    link.isMounted = true;
    return () => {
      link.isMounted = false;
      if (link.isPlaidLinkOpened) dismissBankLink();
    };
  }, [link]);

  // Does nothing while an answer is on its way. Otherwise closeSheet silences the sheet's own
  // report first, so the exit is handled once.
  useBackHandler(() => {
    if (link.isSaving) return;
    if (link.isPlaidLinkOpened) closeSheet();
    onExit(CLOSED_BY_USER);
  });

  return {
    bankName,
    finicityConnectUrl,
    exitFinicity: () => {
      setFinicityConnectUrl(undefined);
      onExit(CLOSED_BY_USER);
    },
    // A second report during saving is ignored. The accounts come from ofFinicity, as nothing is
    // passed in here.
    onDoneFinicity: () => {
      if (link.isSaving) return;
      setFinicityConnectUrl(undefined);
      link.isPlaidLinkOpened = false;
      relink(ofFinicity);
    },
    isErrorVisible: hasFailed || (isSignalledToOpen && tokens.hasFailed),
    // The wish has to go as well: together with failed tokens it would keep the error visible.
    goBackToCardTypeScreen: () => {
      setHasFailed(false);
      setIsSignalledToOpen(false);
      if (relinkToken) moves.backFromRelink();
      else moves.back();
    },
  };
};
