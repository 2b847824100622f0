/*
 * Fetches a PDF through `openPdf` and shows the resulting file in the native viewer. The effect
 * owns the opened file: a new `url` or `canBeKept`, or the end of the component, aborts the
 * loading and closes it. Until there is a file, nothing is drawn.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { hasNativePart } from '../nativePart';
import { type OpenPdf, openPdf } from './openPdf';
import type { PdfViewProps } from './types';

export type { PdfViewProps } from './types';

/** The app for trying things out that `npm run dev` opens lacks the viewer. */
export const canShowPdf = hasNativePart('ReactNativeBlobUtil');

const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));

/** Shows a PDF file, which people enlarge with two fingers. */
export const PdfView = (props: PdfViewProps) => {
  const { url, canBeKept, style } = props;
  const [uri, setUri] = useState<string>();
  // Holds the newest handlers, so that a parent passing new functions at each render does not
  // start the loading again.
  const handlers = useRef(props);
  handlers.current = props;
  useEffect(() => {
    const loading = new AbortController();
    const { signal } = loading;
    const onProgress = (part: number) => {
      if (!signal.aborted) handlers.current.onProgress?.(part);
    };
    let opened: OpenPdf | undefined;
    openPdf(url, { canBeKept, signal, onProgress })
      .then((file) => {
        // The cleanup ran before there was a file to close, so a late one is closed here.
        if (signal.aborted) return file.close();
        opened = file;
        setUri(file.uri);
      })
      .catch((error) => {
        if (!signal.aborted) handlers.current.onError?.(asError(error));
      });
    return () => {
      loading.abort();
      opened?.close();
    };
  }, [url, canBeKept]);
  if (!uri) return null;
  // Loaded only once there is something to show, since the package must not load in an app without
  // its native code.
  const { default: Pdf } = require('react-native-pdf') as typeof import('react-native-pdf');
  return (
    <Pdf
      source={{ uri }}
      fitPolicy={0}
      maxScale={5}
      renderActivityIndicator={() => <></>}
      onLoadComplete={() => props.onLoad?.()}
      onError={(error) => props.onError?.(asError(error))}
      style={StyleSheet.compose(styles.page, style)}
    />
  );
};

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
