import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { themeColor } from '@/kit/theme';
import { WebView } from '@/platform/webView';
import type { Send } from '../../levels/service';
import { useWelcomeWebview } from './useWelcomeWebview';

/** The welcome and its questions as web pages, which use the app through messages. */
export const WelcomeWebView = ({ send }: { send: Send }) => {
  const page = useWelcomeWebview({ send });
  return (
    <SafeAreaView style={styles.area}>
      <WebView
        ref={page.webViewRef}
        url={page.webviewURI}
        title="Welcome"
        entries={page.entries}
        onMessage={page.onMessageFromWeb}
        shouldOpen={page.shouldOpen}
        style={styles.page}
      />
      {page.isWebviewLoading ? (
        // No modal: the back button has to reach the page even while it loads.
        <View style={styles.loader}>
          <LoadingOverlay overlay={false} isVisible screen="WelcomeWebview" />
        </View>
      ) : null}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  page: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  loader: StyleSheet.absoluteFill,
});
