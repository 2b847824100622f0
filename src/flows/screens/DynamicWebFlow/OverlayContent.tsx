/*
 * Picks the body of an overlay by its `contentType`: a carousel, a web page with a loader over it,
 * or a PDF. The carousel takes nothing from `overlayData`, while the other two use `content` as
 * their address. Any other type, or none, leaves the middle of the overlay empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DynamicWebOverlayData } from '@/contract/records/dynamicWebFlow';
import { PdfDocument } from '@/kit/PdfDocument';
import { LoadingView } from '@/kit/StatusOverlay';
import { WebView } from '@/platform/webView';
import { DYNAMIC_WEB_OVERLAY_TYPE } from '@/store/slices/dynamicWebFlow';
import { DeductionCategoryCarousel } from '../../questions/DeductionCategoryCarousel';

const { PDF, WEBVIEW, CAROUSEL } = DYNAMIC_WEB_OVERLAY_TYPE;

const Page = ({ url }: { url: string }) => {
  const [isLoading, setIsLoading] = useState(true);
  // Runs on failure as well as on success; otherwise a page that cannot load would stay behind the
  // loader.
  const endLoading = () => setIsLoading(false);
  return (
    <>
      <WebView url={url} onLoad={endLoading} onError={endLoading} style={styles.page} />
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
  if (contentType === WEBVIEW) return <Page url={content} />;
  if (contentType === PDF)
    return (
      <PdfDocument
        url={content}
        name="document"
        failure="FailedToLoadDynamicWebFlowPDF"
        canBeKept
      />
    );
  return null;
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
