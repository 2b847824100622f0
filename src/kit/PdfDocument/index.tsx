/*
 * Shows a PDF inside the app where the platform can, and otherwise a button that passes the
 * address to `openWebPage`. In the app, the single `progress` state moves from a number to 'shown'
 * or 'failed' and decides whether the viewer, the percentage or the failure message is on screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { canShowPdf, PdfView } from '@/platform/pdfView';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { openWebPage } from '@/services/openWebPage';
import { PrimaryButton } from '../Buttons';
import { Text } from '../Text';

type Props = {
  url: string;
  /** As people call it: "tax return". */
  name: string;
  /** The report of a file that could not be shown. */
  failure: string;
  canBeKept?: boolean;
  onLoad?: () => void;
  onFailed?: () => void;
};

/**
 * A number is the part loaded so far, as a fraction: 0.426 is shown as 43%.
 */
type Progress = number | 'shown' | 'failed';

/** A PDF file with how much of it has arrived; where the app cannot show one, another app does. */
export const PdfDocument = ({ url, name, failure, canBeKept, onLoad, onFailed }: Props) => {
  const [progress, setProgress] = useState<Progress>(0);
  const report = (error: unknown) =>
    // The address alone opens the file.
    captureSentryEvent(failure, { error: String(error).replaceAll(url, '') });
  if (!canShowPdf)
    return (
      <View style={styles.centre}>
        <Text center>{`Your ${name} opens beside the app.`}</Text>
        <PrimaryButton
          title={`Open ${name}`}
          onPress={() => {
            // Here `onLoad` means that the address was handed over, since nothing on this route
            // tells when the file is drawn.
            if (openWebPage(url, report)) onLoad?.();
          }}
        />
      </View>
    );
  // A late progress event cannot bring the percentage back, because the updater below replaces a
  // number only, never 'shown' or 'failed'.
  const isLoading = typeof progress === 'number';
  return (
    <View style={styles.area}>
      {progress === 'failed' ? null : (
        <PdfView
          url={url}
          canBeKept={canBeKept}
          style={styles.area}
          onProgress={(part) => setProgress((held) => (typeof held === 'number' ? part : held))}
          onLoad={() => {
            setProgress('shown');
            onLoad?.();
          }}
          onError={(error) => {
            report(error);
            // This unmounts the viewer. An error that comes after a load ends here too, and the
            // message takes the place of the file.
            setProgress('failed');
            onFailed?.();
          }}
        />
      )}
      {progress === 'shown' ? null : (
        <View style={[StyleSheet.absoluteFill, styles.centre, styles.untouchable]}>
          <Text type="L" center>
            {isLoading ? `${Math.round(progress * 100)}%` : `The ${name} could not be loaded.`}
          </Text>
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
