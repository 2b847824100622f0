import { WebView } from 'react-native-webview';
import { isIOS } from '../device';
import type { PdfViewProps } from './types';

export type { PdfViewProps } from './types';

/** Android's web view knows no PDF files; there, another app has to show them. */
export const canShowPdf = isIOS;

/** Shows a PDF file, which people enlarge with two fingers. */
export const PdfView = ({ url, onProgress, onLoad, onError, style }: PdfViewProps) => (
  <WebView
    source={{ uri: url }}
    cacheEnabled={false}
    incognito
    style={style}
    onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress)}
    onLoad={onLoad}
    onError={({ nativeEvent }) => onError?.(new Error(nativeEvent.description))}
    onHttpError={({ nativeEvent }) =>
      onError?.(new Error(`The file came with status ${nativeEvent.statusCode}`))
    }
  />
);
