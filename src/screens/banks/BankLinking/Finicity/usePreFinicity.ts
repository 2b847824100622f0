/*
 * Drives the Finicity link from the request for an address to the step after the link. On focus an
 * address is fetched and kept in finicityConnectUrl; Continue copies it to openedUrl, which is
 * what the view shows, or asks once more when there is none. When the page reports that it is
 * done, the link is reported, the item is created, the page is closed, and the user either goes on
 * or sees a failure. Ways back and forward differ during onboarding, where events are sent to the
 * levels machine, and after it, where routes are popped or opened.
 */
import { StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { FinicityConfig } from '@/constants/buildConfig';
import { TXN_SOURCE } from '@/constants/categories';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { BANK_LINK_SUCCESS } from '@/flows/levels/events';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { goBack as popRoute } from '@/kit/NavBar/goBack';
import { navigateCustom } from '@/kit/navigation/navigateCustom';
import type { AppNavigation } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { getPrevScreenEvent } from '@/services/actions/levelsNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { genFinicityConnectLiteUrl } from '@/services/api/accounts';
import { notify, notifyError } from '@/services/notices';
import { dispatch } from '@/store/storeRef';
import { setPendingAccountInfoWithFinishAccountLinkFlagToReady } from '../../AccountLinking/pending';
import { addLinkedItem } from '../savedLink';
import type { PendingAccountInfo } from '../types';
import type { FinicityConnectMessage } from './messages';
import { reportFinicityLink } from './reportFinicityLink';

const { PlaidLink, SelectAccount } = APP_ROUTE_NAMES.Levels;

/**
 * A failed request and an answer without a link both become '', so callers test one falsy value
 * and can start this without catching anything.
 */
const requestConnectUrl = async (): Promise<string> => {
  try {
    const { data } = await genFinicityConnectLiteUrl({ insti_id: FinicityConfig.insti_id });
    return data.link ?? '';
  } catch {
    return '';
  }
};

/** The accounts that the service has handed to the backend; none when the link was refused. */
const createItem = async (): Promise<PendingAccountInfo | undefined> => {
  // A thrown request and an item with an error code both end as undefined, which leaves
  // onDoneFinicity a single failure branch.
  try {
    const item = await addLinkedItem(null, { source: TXN_SOURCE.FINICITY });
    return item.more_info?.error_code ? undefined : item;
  } catch {
    return undefined;
  }
};

/** Back, during onboarding and after it. */
const useWayBack = (navigation: AppNavigation) => {
  const { send, service } = useLevelsSubscriber();
  /** During onboarding, the level that asked for the bank. */
  const { prevState } = useAppRoute<'PreFinicity'>().params ?? {};

  // With PlaidLink directly below this screen, at(-2) finds it and both routes are popped;
  // otherwise one step back is enough.
  const popWithLink = () => {
    const { routes } = navigation.getState();
    // The closed link lies right below and would only open again.
    if (routes.at(-2)?.name === PlaidLink) navigation.dispatch(StackActions.pop(2));
    else popRoute(navigation, 'PreFinicity');
  };

  return () =>
    navigateCustom(
      isOnboardingComplete(),
      () => {
        // Back at the start, someone with linked accounts could only go on by linking yet another bank.
        const accepted = service.acceptedEvents();
        // The event that leads back to prevState wins over the general PREV. Without a prevState
        // the first search matches nothing and PREV is tried at once.
        const event =
          accepted.find((one) => prevState && one === getPrevScreenEvent(prevState)) ??
          accepted.find((one) => one === 'PREV');
        if (event) send(event);
        // A link may have opened this screen without the machine.
        else popWithLink();
      },
      popWithLink,
    );
};

export const usePreFinicity = () => {
  const navigation = useAppNavigation();
  const { send } = useLevelsSubscriber();
  const goBack = useWayBack(navigation);
  const whenInFront = useWhenInFront();
  const [finicityConnectUrl, setFinicityConnectUrl] = useState('');
  // Starts as true so that the overlay is there on the first render, before the focus effect has
  // begun its request.
  const [finicityConnectUrlLoading, setFinicityConnectUrlLoading] = useState(true);
  /** The page that is shown; a newer address must not load it anew. */
  const [openedUrl, setOpenedUrl] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const isCreatingItem = useRef(false);

  // An empty result leaves the earlier address in place. The address is also returned, because
  // askAgain would still see the old state value after awaiting. The empty dependency list keeps
  // the function the same between renders, so the focus effect does not start again on each one.
  const renewConnectUrl = useCallback(async () => {
    setFinicityConnectUrlLoading(true);
    const url = await requestConnectUrl();
    if (url) setFinicityConnectUrl(url);
    setFinicityConnectUrlLoading(false);
    return url;
  }, []);
  useFocusEffect(
    useCallback(() => {
      void renewConnectUrl();
    }, [renewConnectUrl]),
  );
  useBackHandler(goBack);

  const askAgain = async () => {
    const url = await renewConnectUrl();
    if (url) setOpenedUrl(url);
    else setHasFailed(true);
  };

  const onClickNext = () => {
    logClickEvent({
      short_desc: 'PreFinicityOnClickNext',
      text: 'Continue',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    if (finicityConnectUrl) setOpenedUrl(finicityConnectUrl);
    else void askAgain();
  };

  const exitFinicity = () => setOpenedUrl('');

  const goOn = () =>
    navigateCustom(
      isOnboardingComplete(),
      () => send(BANK_LINK_SUCCESS),
      () => navigation.navigate(SelectAccount, undefined, { pop: true }),
    );
  const onDoneFinicity = async (message: FinicityConnectMessage) => {
    // Each request links the bank once more.
    if (isCreatingItem.current) return;
    // A ref changes at once, so a second message is turned away even before the next render.
    // createItem resolves on failure too, hence a refused link also clears the flag and can be
    // tried again.
    isCreatingItem.current = true;
    reportFinicityLink(message);
    const item = await createItem();
    isCreatingItem.current = false;
    exitFinicity();
    // Stored before goOn can leave the screen, and regardless of which of the two callbacks below
    // is run.
    if (item) dispatch(setPendingAccountInfoWithFinishAccountLinkFlagToReady(item));
    if (item) whenInFront(goOn, () => notify({ message: 'Your bank was linked.' }));
    else
      whenInFront(
        () => setHasFailed(true),
        () => notifyError('Your bank could not be linked. Please try again.'),
      );
  };

  return {
    finicityConnectUrlLoading,
    openedUrl,
    hasFailed,
    goBack,
    onClickNext,
    exitFinicity,
    onDoneFinicity,
    // The failure is cleared first, so the overlay does not remain if this screen stays mounted.
    goBackFromErrorOverlay: () => {
      setHasFailed(false);
      goBack();
    },
  };
};
