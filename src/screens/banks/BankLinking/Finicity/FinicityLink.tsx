/*
 * Shows a bank-link page in a web view inside a modal and talks with it in JSON messages. Once
 * loaded, the page is pinged each second until it answers. Its messages go through handleEvent,
 * which logs them, calls the owner or opens and closes a separate browser session for a bank's
 * login. Pings and browser share one mutable connection object, which is cleaned up on unmount.
 * The component does not hide itself; that is up to the owner.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { BackAwareModal } from '@/kit/Overlay/BackAwareModal';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { closeBrowserSession, openBrowserSession } from '@/platform/inAppBrowser';
import { WebView, type WebViewHandle } from '@/platform/webView';
import { logInfoEvent } from '@/services/analytics/events';
import {
  FINICITY_MESSAGE_TYPES,
  type FinicityConnectMessage,
  isAddressOfBank,
  parseEventData,
} from './messages';

type Handler = (message: FinicityConnectMessage) => void;

export type FinicityLinkProps = {
  finicityConnectUrl: string;
  /** The page was cancelled, or the person closed the overlay. */
  exitFinicity: () => void;
  /**
   * Can be called twice for one link, since both 'done' and 'success' lead here.
   */
  onDone: Handler;
  /**
   * This and the next two are optional; without them such a message is only logged.
   */
  onError?: Handler;
  onRoute?: Handler;
  onUser?: Handler;
};

const PING_MS = 1000;
const LINKING_URI = 'velmor://PRE_FINICITY';
const PING = { type: 'ping', sdkVersion: 'PACKAGE_VERSION', platform: 'ReactNative' };

/**
 * The whole message goes to analytics, so whatever should stay out must be removed before, as
 * openBrowser does with the url.
 */
const note = (short_desc: string, message: FinicityConnectMessage) =>
  logInfoEvent({ short_desc, extraParams: message });
const defaultEventHandler: Handler = (message) => note('FinicityLinkEvent', message);

/** The bank-link page for the banks that the usual service lacks. */
export const FinicityLink = (props: FinicityLinkProps) => {
  const { finicityConnectUrl, exitFinicity, onDone } = props;
  const view = useRef<WebViewHandle>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  // Made once and then changed in place, so it causes no render, and the interval and the pending
  // browser promise read its current values instead of those of an older render.
  const [connection] = useState(() => ({
    pingedConnectSuccessfully: false,
    pingInterval: undefined as ReturnType<typeof setInterval> | undefined,
    browserDisplayed: false,
  }));

  // Without a mounted web view the ref is null and the message is dropped.
  const postMessage = (message: object) => view.current?.postMessage(JSON.stringify(message));

  const stopPingingConnect = () => {
    clearInterval(connection.pingInterval);
    connection.pingInterval = undefined;
  };
  const startPingingConnect = () => {
    // The page can load more than once. A running interval must not be doubled, since only the
    // last one could be cleared, and a page that has answered needs no more pings.
    if (connection.pingedConnectSuccessfully || connection.pingInterval) return;
    connection.pingInterval = setInterval(() => postMessage(PING), PING_MS);
  };
  // The connection stays the same object, so this cleanup runs only on unmount. Without it the
  // interval would go on. Lowering the flag also keeps a pending openBrowser, which resumes when
  // its session ends, from dismissing again.
  useEffect(
    () => () => {
      clearInterval(connection.pingInterval);
      if (connection.browserDisplayed) closeBrowserSession();
      connection.browserDisplayed = false;
    },
    [connection],
  );

  // Reached when the page asks for it and when the session ends. The flag is lowered before
  // anything else, so whichever comes second returns at once and the page is told a single time.
  const dismissBrowser = () => {
    if (!connection.browserDisplayed) return;
    connection.browserDisplayed = false;
    postMessage({ type: 'window', closed: true });
    closeBrowserSession();
  };

  // The url is taken off the message so that the log gets only the rest.
  const openBrowser = async ({ url, ...message }: FinicityConnectMessage) => {
    defaultEventHandler(message);
    if (connection.browserDisplayed || !isAddressOfBank(url)) return;
    // Raised before the wait, so that another url message arriving meanwhile is turned away.
    connection.browserDisplayed = true;
    try {
      await openBrowserSession(url, LINKING_URI);
    } catch {
      // The page learns of it as of a session that has ended.
    }
    // Runs after a normal end and after a failed opening; if closePopup came first, it does
    // nothing.
    dismissBrowser();
  };

  const handleEvent = (data: unknown) => {
    const message = parseEventData(data);
    switch (message.type) {
      case FINICITY_MESSAGE_TYPES.URL:
        // Nobody waits for this promise; openBrowser catches a failed opening itself.
        return void openBrowser(message);
      case FINICITY_MESSAGE_TYPES.CLOSE_POPUP:
        defaultEventHandler(message);
        return dismissBrowser();
      case FINICITY_MESSAGE_TYPES.ACK:
        defaultEventHandler(message);
        // Clearing the interval alone would not do, because the next load would start it again.
        connection.pingedConnectSuccessfully = true;
        return stopPingingConnect();
      case FINICITY_MESSAGE_TYPES.CANCEL:
        note('FinicityLinkExit', message);
        return exitFinicity();
      case FINICITY_MESSAGE_TYPES.DONE:
      case FINICITY_MESSAGE_TYPES.SUCCESS:
        note('FinicityLinkSuccess', message);
        return onDone(message);
      case FINICITY_MESSAGE_TYPES.ERROR:
        return (props.onError ?? defaultEventHandler)(message);
      case FINICITY_MESSAGE_TYPES.ROUTE:
        return (props.onRoute ?? defaultEventHandler)(message);
      case FINICITY_MESSAGE_TYPES.USER:
        return (props.onUser ?? defaultEventHandler)(message);
      default:
        return defaultEventHandler(message);
    }
  };

  return (
    <BackAwareModal transparent={false} onRequestClose={exitFinicity}>
      <SafeAreaView style={styles.page}>
        <View style={styles.bar}>
          <View style={styles.side} />
          <Image
            accessibilityLabel="Velmor"
            source={assetIndex.velmorLogoSmall}
            resizeMode="contain"
            style={styles.logo}
          />
          <Touchable
            title="Close"
            variant={CLICK_EVENT_TYPE.TEXT}
            logEvent={{ shortDesc: 'CloseFinicity', screen: 'FinicityLink' }}
            onPress={exitFinicity}
            style={styles.side}
          >
            <Text center>Close</Text>
          </Touchable>
        </View>
        <View style={styles.content}>
          <WebView
            ref={view}
            url={finicityConnectUrl}
            title="Bank link"
            style={styles.content}
            onMessage={handleEvent}
            onLoad={() => {
              // Never set back to false, so a later load inside the page does not bring the
              // spinner back.
              setIsLoaded(true);
              startPingingConnect();
            }}
          />
          {isLoaded ? null : (
            <View style={styles.spinner} pointerEvents="none">
              <ActivityIndicator
                accessibilityLabel="Loading"
                size="large"
                color={themeColor.velmorGreen}
              />
            </View>
          )}
        </View>
      </SafeAreaView>
    </BackAwareModal>
  );
};

/**
 * The empty side on the left is as wide as the Close button, 80 each, which keeps the logo in the
 * middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColor.black },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 60 },
  side: { width: 80, height: 60, justifyContent: 'center' },
  logo: { width: 94, height: 17 },
  content: { flex: 1 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
