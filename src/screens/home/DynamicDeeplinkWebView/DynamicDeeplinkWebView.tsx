/*
 * Shows a web app page, signed in with the token from the route's parameters. Each address the web
 * view reports goes to the watch for silent pages and then to the page commands, which may open a
 * screen or close the page. A message only marks the page as having spoken. Load and error events
 * switch between loader, page and retry view.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { TertiaryButton } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { LoadFailure } from '@/kit/LoadFailure';
import type { ScreenProps } from '@/kit/navigation/types';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { themeColor } from '@/kit/theme';
import { WebView, type WebViewHandle } from '@/platform/webView';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { leaveWebApp } from './data/close';
import { addressOfPage } from './data/commands';
import { useMutePage } from './hooks/useMutePage';
import { usePageCommands } from './hooks/usePageCommands';

const SCREEN = 'DynamicDeeplinkWebView';
/**
 * Unlike `leaveWebApp`, this posts no level and fetches no tax profile. It serves the cases where
 * the page failed or there was no token to open it with.
 */
const leave = () => dispatch(setMachineRestartTime());

const Loader = ({ screen }: { screen: string }) => (
  // No modal: the back button has to reach the page even while it loads.
  <View style={StyleSheet.absoluteFill}>
    <LoadingOverlay overlay={false} isVisible screen={screen} />
  </View>
);

/** A page of the web app, in which its person is signed in already. */
const Page = ({ token, webPath }: { token: string; webPath: string }) => {
  const page = useRef<WebViewHandle>(null);
  // Only a retry returns to 'loading', so moving on to another page does not bring the loader
  // back.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const isOnboardingComplete = useSelector((store) => store.levelsReached.isOnboardingComplete);
  const follow = usePageCommands();
  // Silence is counted from 'shown' on, so a slow load is not taken for a mute page.
  const { isMute, noteAddress, noteMessage } = useMutePage(state === 'shown');

  useBackHandler(() => {
    logClickEvent({
      short_desc: 'DynamicDeeplinkWebViewHardwareBack',
      type: CLICK_EVENT_TYPE.BACK,
      extraParams: { webPath },
    });
    // After a failure the web view is unmounted and `page.current` is null, so without this case
    // the back button would do nothing.
    if (state === 'failed') leave();
    else page.current?.goBack();
  });

  // Leaving the web view out unmounts it. A retry therefore mounts a new one, which starts again
  // at `webPath` and not at the address that failed.
  if (state === 'failed')
    return <LoadFailure onRetry={() => setState('loading')} onLeave={leave} />;
  return (
    <SafeAreaView style={styles.area}>
      <WebView
        ref={page}
        url={addressOfPage(webPath)}
        title="Velmor"
        isPrivate
        entries={{ token, mweb: 'true', isOnboardingComplete: String(isOnboardingComplete) }}
        onAddress={(address) => {
          noteAddress(address);
          follow(address);
        }}
        onMessage={noteMessage}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
        style={styles.area}
      />
      {isMute ? <TertiaryButton title="Close" onPress={leaveWebApp} /> : null}
      {state === 'loading' ? <Loader screen={`${SCREEN}WebView`} /> : null}
    </SafeAreaView>
  );
};

export const DynamicDeeplinkWebView = ({ route }: ScreenProps<'DynamicDeeplinkWebView'>) => {
  const { token = '', webPath = '' } = route.params ?? {};
  useEffect(() => {
    if (!token) leave();
  }, [token]);
  // Without a token the loader fills the time until the effect above has made the app restart.
  return token ? <Page token={token} webPath={webPath} /> : <Loader screen={SCREEN} />;
};

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: themeColor.defaultBGColor },
});
