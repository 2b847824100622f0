/*
 * Shows the signing page for the link found in the shared review data. On iOS the page is opened
 * through openWebPage and a loading view stays underneath; elsewhere it is embedded in this
 * screen. Both ways share the bar with 'Close', and closing goes back one step without sending an
 * event to the flow.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { TertiaryButton } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { CompStatusOverlay2, LoadingView } from '@/kit/StatusOverlay';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { isIOS } from '@/platform/device';
import { useEffectEvent } from '@/platform/effectEvent';
import { WebView } from '@/platform/webView';
import { captureSentryException } from '@/services/analytics/sinks';
import { openWebPage } from '@/services/openWebPage';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

const report = (error: unknown) => captureSentryException(error, 'EsignPageNotOpened');

const SigningPage = ({ url, close }: { url: string; close: () => void }) => {
  // Starts as loading and ends on success and on failure alike; without the second, a page that
  // cannot load would stay covered by the overlay.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <WebView
        url={url}
        title="Sign your tax return"
        style={styles.area}
        onLoad={() => setIsLoading(false)}
        onError={() => setIsLoading(false)}
      />
      <CompStatusOverlay2
        isVisible={isLoading}
        overlayType={OVERLAY_TYPE.LOADING}
        screen="EsignNowWebViewLoading"
        onBack={close}
      />
    </>
  );
};

/** The page of the signing service. It ends with a link that opens the next step. */
export const FileTaxEsignReturn = ({ navigation }: StepProps<'FileTaxEsignReturn'>) => {
  // The review data is partial, so the link can be missing. In that case the loading view is shown
  // and nothing is opened.
  const { esign_link } = useFileTaxReturnContext().reviewEsignData;
  const close = () => navigation.goBack();
  useBackHandler(close);
  const openPage = useEffectEvent(() => {
    if (isIOS && esign_link) openWebPage(esign_link, report);
  });
  // Runs once after mounting, so later renders do not open the page a second time. The effect
  // event lets it read the current link without listing it as a dependency.
  useEffect(() => openPage(), []);
  return (
    <VelmorScreen withoutHeader runsToLowerEdge containerStyle={styles.page}>
      <View style={styles.bar}>
        <TertiaryButton title="Close" onPress={close} />
      </View>
      <View style={styles.area}>
        {esign_link && !isIOS ? <SigningPage url={esign_link} close={close} /> : <LoadingView />}
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  page: { marginHorizontal: 0 },
  area: { flex: 1 },
  bar: { alignItems: 'flex-end', backgroundColor: themeColor.black },
});
