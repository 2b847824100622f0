import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VelmorWebConfig } from '@/constants/buildConfig';
import { Touchable } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { ScreenCover } from '@/kit/Layers';
import { LoadFailure } from '@/kit/LoadFailure';
import { ErrorView, LoadingOverlay } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { WebView } from '@/platform/webView';
import { originOf } from '@/platform/webView/types';
import { logInfoEvent } from '@/services/analytics/events';
import { readPageToken } from './pageToken';

const PAGE = `${VelmorWebConfig.baseUrl}/webapp/doc-upload/user-dashboard`;
const CLOSED = `${PAGE}#close`;

/** What the upload page asks for by its address: "submit", "close" or "referral". */
export const getUploadSignal = (url: string): string => url.split('#')[1] ?? '';

const Loader = () => (
  <View style={StyleSheet.absoluteFill}>
    <LoadingOverlay overlay={false} isVisible screen="DocUploadLoading" />
  </View>
);

type Props = {
  /**
   * Hears each address of the upload page, and no other page's. "Close" above the page says the same
   * as the page's own. The overlay stays until its owner takes it away.
   */
  navigationURLListener: (url: string) => void;
};

/** The web app's page on which people hand documents to their accountants, over the whole screen. */
export const DocUploadWebOverlay = ({ navigationURLListener }: Props) => {
  const [token, setToken] = useState<string>();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const close = () => navigationURLListener(CLOSED);
  useBackHandler(close);
  useEffect(() => {
    logInfoEvent({ short_desc: 'doc_upload_web_view_try' });
    void readPageToken().then(setToken);
  }, []);

  const follow = (url: string) => {
    // A link may have led elsewhere, and other pages decide nothing here.
    if (originOf(url) === originOf(PAGE)) navigationURLListener(url);
  };
  const content = () => {
    if (token === '')
      return (
        <ErrorView
          title="An Error Occurred"
          subTitle="You could not be signed in to the upload page."
          buttonTitle="Close"
          onButtonPress={close}
        />
      );
    return (
      <>
        <View style={styles.top}>
          <Touchable onPress={close} hitSlop={tappableArea.imgIcon}>
            <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
              Close
            </Text>
          </Touchable>
        </View>
        <View style={styles.fill}>
          {token ? (
            <WebView
              url={PAGE}
              title="Upload documents"
              isPrivate
              entries={{ token, mweb: 'true' }}
              onAddress={follow}
              onLoad={() => setState('shown')}
              onError={() => setState('failed')}
              style={styles.fill}
            />
          ) : null}
          {state === 'loading' ? <Loader /> : null}
        </View>
      </>
    );
  };
  return (
    <ScreenCover>
      {state === 'failed' ? (
        <LoadFailure onRetry={() => setState('loading')} onLeave={close} />
      ) : (
        <SafeArea style={[styles.page, token === '' && styles.centred]}>{content()}</SafeArea>
      )}
    </ScreenCover>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  centred: { justifyContent: 'center' },
  fill: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  top: { alignItems: 'flex-end', paddingVertical: 12, paddingHorizontal: 16 },
});
