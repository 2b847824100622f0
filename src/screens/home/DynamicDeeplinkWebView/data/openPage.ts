/*
 * Brings the app from a link to the web app page it names. `openPage` gets the stored
 * authorization from `findAuthorization` and cuts the token out of it. With a token it forbids
 * codepush restarts and resets the navigator to the page; without one it goes back, or restarts
 * the app if there is no screen to go back to. Last, it saves the invitation's version if the path
 * is the one people are invited to.
 */
import {
  DYNAMIC_DEEPLINK_WEBVIEW_POPUP_CURRENT_VERSION,
  DYNAMIC_DEEPLINK_WEBVIEW_POPUP_PATH,
} from '@/constants/environment';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { isAuthTokenExpectedToBePresent } from '@/constants/helpers/season';
import type { AppNavigation, AppRoutes } from '@/kit/navigation/types';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getAuthToken } from '@/services/storage/authToken';
import { setCodepushAllowRestart } from '@/store/slices/app';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';

const log = (event: string, extraParams: Record<string, unknown>) =>
  logDebugEvent({ short_desc: `DynamicDeeplinkWebView${event}`, extraParams });

/** As the first route it has nothing to go back to; then the app opens where the person stands. */
const goBack = (navigation: AppNavigation) => {
  if (navigation.canGoBack()) navigation.goBack();
  else dispatch(setMachineRestartTime());
};

const findAuthorization = async (webPath: string): Promise<string> => {
  const { userType } = getState().profile;
  try {
    const authorization = await getAuthToken(userType);
    if (authorization) return authorization;
    // Thrown into the catch below, so a missing token and a failing read are handled alike.
    throw new Error('No auth token is stored');
  } catch (error) {
    // Only where a token should exist is its absence an error to capture; otherwise a debug event
    // is enough. Either way the caller gets '', which leads back.
    if (isAuthTokenExpectedToBePresent(userType)) {
      const name = 'DynamicDeeplinkWebViewRedirectTokenError';
      log('RedirectTokenError', { error: getNonSensitiveErrStringForLogging(error), webPath });
      captureSentryException(error, name, { webPath });
    } else log('RedirectAuthTokenNotPresent', { webPath });
    return '';
  }
};

/** Early users are invited to this page once; who has seen it needs no invitation. */
const noteSetAsidePage = (webPath: string) => {
  // Compared without its query: 'a/b?c=1' counts as 'a/b'.
  const [originalWebPath] = webPath.split('?');
  if (originalWebPath !== DYNAMIC_DEEPLINK_WEBVIEW_POPUP_PATH) return;
  logDebugEvent({
    short_desc: 'SetDynamicDeeplinkWebViewPopUpMap',
    extraParams: { webPath, originalWebPath },
  });
  dispatch(
    savePersistedData(
      PERSIST_REDUX_PATHS.dynamicDeeplinkWebViewPopUpVersion,
      DYNAMIC_DEEPLINK_WEBVIEW_POPUP_CURRENT_VERSION,
    ),
  );
};

/** Puts a page of the web app in the place of all screens. Without a session it goes back. */
export const openPage = async (
  navigation: AppNavigation,
  { webPath = '', onComplete }: AppRoutes['DynamicDeeplinkWebViewRedirect'] & object = {},
) => {
  const authorization = await findAuthorization(webPath);
  // The token is what follows the first space: 'Scheme abc' gives 'abc'. An empty string or a
  // value without a space gives undefined, and so the way back.
  const [, token] = authorization.split(' ');
  if (token) {
    const route = 'DynamicDeeplinkWebViewRedirect';
    logDebugEvent({ short_desc: 'CodepushDisallowRestart', extraParams: { route } });
    // Set before the reset, so that it already holds when the page appears.
    dispatch(setCodepushAllowRestart(false));
    logDebugEvent({ short_desc: 'RedirectToDynamicDeeplinkWebView', extraParams: { webPath } });
    const params = { token, webPath, onComplete };
    // The page becomes the only route, so back cannot return to the redirect screen.
    navigation.reset({ index: 0, routes: [{ name: 'DynamicDeeplinkWebView', params }] });
  } else {
    // Logs only a stored value from which no token could be cut; an absent one has been logged in
    // `findAuthorization`.
    if (authorization) log('RedirectBack', { webPath });
    goBack(navigation);
  }
  noteSetAsidePage(webPath);
};
