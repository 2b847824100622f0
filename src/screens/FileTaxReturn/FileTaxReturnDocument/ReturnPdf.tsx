/*
 * Shows a PDF inside the app with a percentage over it, or, where canShowPdf is false, a button
 * that opens the file elsewhere. The parent learns the outcome through onLoad and onFailed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/common/Buttons';
import { Text } from '@/common/Text';
import { canShowPdf, PdfView } from '@/platform/pdfView';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { openWebPage } from '@/services/openWebPage';

type Props = { url: string; onLoad: () => void; onFailed: () => void };

/** The prepared return; where the app cannot show such a file, another one does. */
export const ReturnPdf = ({ url, onLoad, onFailed }: Props) => {
  // A number is the loaded part, so 0.426 reads 43%; null means loaded. The updater keeps null, or
  // a late progress event would bring the percentage back over the finished page.
  const [progress, setProgress] = useState<number | null>(0);
  const fail = (error: unknown) => {
    // The file's own address is cut out of the error text before it is reported.
    captureSentryEvent('FailedToLoadPDF', { error: String(error).replaceAll(url, '') });
  };
  if (!canShowPdf)
    return (
      <View style={styles.centre}>
        <Text center>Your tax return opens beside the app.</Text>
        <PrimaryButton
          title="Open tax return"
          onPress={() => {
            // Here onLoad means that the page was opened, not that it was read.
            if (openWebPage(url, fail)) onLoad();
          }}
        />
      </View>
    );
  return (
    <View style={styles.area}>
      <PdfView
        url={url}
        style={styles.area}
        onProgress={(part) => setProgress((held) => (held === null ? null : part))}
        onLoad={() => {
          setProgress(null);
          onLoad();
        }}
        onError={(error) => {
          fail(error);
          onFailed();
        }}
      />
      {progress === null ? null : (
        <View style={[StyleSheet.absoluteFill, styles.centre, styles.untouchable]}>
          <Text>{`${Math.round(progress * 100)}%`}</Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  untouchable: { pointerEvents: 'none' },
});
