/*
 * Draws nothing itself: when its turn comes, it navigates to a web page and records the version of
 * the invitation. That record makes isInvited false, which ends the wish.
 */
import { useEffect } from 'react';
import {
  DYNAMIC_DEEPLINK_WEBVIEW_POPUP_CURRENT_VERSION as CURRENT_VERSION,
  DYNAMIC_DEEPLINK_WEBVIEW_POPUP_PATH,
} from '@/constants/environment';
import { goTo } from '@/kit/navigation/goTo';
import type { RootState } from '@/store/rootState';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { type PopUpProps, usePopUp } from './popUp';

const LAST_INVITED_USER = 102576;
/**
 * In UTC this is 2023-11-16T03:59:59, and that second still counts.
 */
const END = Date.parse('2023-11-15T23:59:59.000-04:00');

/**
 * The clock is read when the selector runs, so the passing of END alone triggers nothing. An id
 * that is no number becomes NaN and fails the comparison.
 */
const isInvited = ({ persistedUserData, profile, levelsReached }: RootState) =>
  Date.now() <= END &&
  persistedUserData.dynamicDeeplinkWebViewPopUpVersion !== CURRENT_VERSION &&
  Number(profile.id) <= LAST_INVITED_USER &&
  !levelsReached.isOnboardingComplete &&
  Boolean(levelsReached.levelsReached?.includes('EnterName'));

/** Invites early users who never finished onboarding, once on each device, to a page of ours. */
export const DynamicDeeplinkWebViewPopUp = (props: PopUpProps) => {
  const { visible, navigation } = props;
  usePopUp(props, useSelector(isInvited), 'DynamicDeeplinkWebViewPopUp');
  useEffect(() => {
    if (!visible) return;
    goTo(navigation, 'DynamicDeeplinkWebViewRedirect', {
      webPath: `${DYNAMIC_DEEPLINK_WEBVIEW_POPUP_PATH}?show_skip=true`,
    });
    dispatch(
      savePersistedData(PERSIST_REDUX_PATHS.dynamicDeeplinkWebViewPopUpVersion, CURRENT_VERSION),
    );
  }, [visible, navigation]);
  return null;
};
