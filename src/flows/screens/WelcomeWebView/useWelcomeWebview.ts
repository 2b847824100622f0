/*
 * Runs the welcome page from the app's side. The address and the starting data are worked out
 * once, then messages from the page are decoded and passed to `handleEvent`, while the app answers
 * with injected scripts. The page reports for itself when it has loaded, and that flag decides
 * both when the request for the questions may be sent and when the loading overlay goes away.
 */
import { useEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import { VelmorWebConfig } from '@/constants/buildConfig';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useBackHandler } from '@/kit/hooks';
import { device } from '@/platform/device';
import { useEffectEvent } from '@/platform/effectEvent';
import { openLink } from '@/platform/links';
import type { WebViewHandle } from '@/platform/webView';
import { originOf } from '@/platform/webView/types';
import { logClickEvent, logDebugEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { allBucketIdSelectors } from '@/store/buckets';
import { setGoToOnboardingQuestionsInWebview } from '@/store/slices/app';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { Send } from '../../levels/service';
import { handleEvent } from './handleEvent';
import { SERVER_KEYS_PREFIX, sendEventToWeb, validateAndDecodeMessage, WebEvent } from './protocol';

/**
 * Only keys with the server prefix go into the query, and they keep the prefix. From `{ s__plan:
 * 3, name: 'x' }` the query is `s__plan=3`.
 */
const pageAddress = (webviewJSON: Record<string, unknown>): string => {
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(webviewJSON))
    if (key.startsWith(SERVER_KEYS_PREFIX)) query.append(key, String(value));
  return `${VelmorWebConfig.baseUrl}/webview-screens/redirect?${query}`;
};

/** Fixed when the screen mounts: the page takes it in once. */
const describePage = () => {
  // Read directly and not through a selector, so later changes in the store do not alter the
  // address or the data.
  const state = getState();
  const { webviewJSON, deeplinkInfo } = state;
  const { width, height } = Dimensions.get('window');
  const webviewURI = pageAddress(webviewJSON);
  const appData = {
    deviceInfo: { platform: device.platformName, width, height },
    bucketInfo: allBucketIdSelectors(state),
    deeplinkInfo,
    webviewJSON,
  };
  return { webviewURI, entries: { appData: JSON.stringify(appData) } };
};

const reportInvalidMessage = (message: unknown) => {
  const extras = { message };
  logDebugEvent({ short_desc: 'WebviewMessageValidationFailed', extraParams: extras });
  captureSentryEvent('WebviewMessageValidationFailed', extras);
};

export const useWelcomeWebview = ({ send }: { send: Send }) => {
  // The function itself is passed, not its result, so React calls it for the first render only.
  // Calling it here would read the store anew on each render.
  const [{ webviewURI, entries }] = useState(describePage);
  const [isPageLoaded, setIsPageLoaded] = useState(false);
  const webViewRef = useRef<WebViewHandle>(null);
  const areQuestionsWanted = useSelector((state) => state.app.goToOnboardingQuestionsInWebview);

  const tellPage = (event: string) => webViewRef.current?.inject(sendEventToWeb(event));

  // The press is handed on even before the page has reported its load, unlike the request for the
  // questions.
  useBackHandler(() => {
    logClickEvent({ short_desc: 'WelcomeWebViewHardwareBack', type: CLICK_EVENT_TYPE.BACK });
    tellPage(WebEvent.HARDWARE_BACK_BUTTON);
  });

  const askQuestions = useEffectEvent(() => {
    // A page that still loads would not hear it.
    if (!areQuestionsWanted || !isPageLoaded) return;
    tellPage(WebEvent.GO_TO_ONBOARDING_QUESTION);
    // Clearing the wish makes the request go out once. The effect then runs again, but stops at
    // the check above.
    dispatch(setGoToOnboardingQuestionsInWebview(false));
  });
  // The wish and the load can come in either order. If the questions are wanted first, this run
  // does nothing, and the one after the load sends the request.
  useEffect(() => askQuestions(), [areQuestionsWanted, isPageLoaded]);

  const handlePageLoadComplete = () => {
    logDebugEvent({ short_desc: 'WelcomeWebviewLoadComplete' });
    setIsPageLoaded(true);
  };

  const onMessageFromWeb = (raw: string) => {
    const message = validateAndDecodeMessage(raw);
    if (message.event === undefined) return reportInvalidMessage(raw);
    handleEvent(message, { send, onPageLoadComplete: handlePageLoadComplete });
  };

  /** Pages of others open outside the app, where they cannot speak to it. */
  const shouldOpen = (url: string) => {
    // Only the origin is compared, so each path of the page's own site stays inside the web view.
    if (originOf(url) === originOf(webviewURI) || url === 'about:blank') return true;
    // A link that fails to open is ignored; the web view stays where it is in either case.
    openLink(url).catch(() => undefined);
    return false;
  };

  // A loaded page counts as loading again while the questions are wanted, which keeps it covered
  // until it has been told to show them.
  return {
    isWebviewLoading: areQuestionsWanted || !isPageLoaded,
    webViewRef,
    entries,
    webviewURI,
    onMessageFromWeb,
    shouldOpen,
  };
};
