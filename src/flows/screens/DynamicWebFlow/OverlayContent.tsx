import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/common/StatusOverlay';
import type { DynamicWebOverlayData } from '@/contract/records/dynamicWebFlow';
import { WebView } from '@/platform/webView';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { DYNAMIC_WEB_OVERLAY_TYPE } from '@/store/slices/user/dynamicWebFlow';
import { DeductionCategoryCarousel } from '../../questions/DeductionCategoryCarousel';

const { PDF, WEBVIEW, CAROUSEL } = DYNAMIC_WEB_OVERLAY_TYPE;

const reportFailedDocument = () => captureSentryEvent('FailedToLoadDynamicWebFlowPDF');

type PageProps = { url: string; title: string; onError?: () => void };

const Page = ({ url, title, onError }: PageProps) => {
  const [isLoading, setIsLoading] = useState(true);
  const endLoading = () => setIsLoading(false);
  return (
    <>
      <WebView
        url={url}
        title={title}
        onLoad={endLoading}
        onError={() => {
          endLoading();
          onError?.();
        }}
        style={styles.page}
      />
      {isLoading ? (
        <View style={styles.loader}>
          <LoadingView />
        </View>
      ) : null}
    </>
  );
};

export const OverlayContent = ({ overlayData }: { overlayData: DynamicWebOverlayData }) => {
  const { contentType, content = '' } = overlayData;
  if (contentType === CAROUSEL) return <DeductionCategoryCarousel shouldCountFromTaxProfile />;
  if (contentType === WEBVIEW) return <Page url={content} title="Page" />;
  if (contentType === PDF)
    return <Page url={content} title="Document" onError={reportFailedDocument} />;
  return null;
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
