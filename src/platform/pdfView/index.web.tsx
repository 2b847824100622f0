/*
 * Loads a PDF with `fetch`, checks that it is one, and hands it to an `iframe` as a blob address.
 * Loading it here rather than in the frame gives progress, errors and a say over the cache. The
 * effect owns the blob address and gives it back when the file changes or the component goes.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PdfViewProps } from './types';

export type { PdfViewProps } from './types';

/** Browsers of phones hand such files to another app. */
export const canShowPdf = navigator.pdfViewerEnabled;

const fetchPdf = async (
  url: string,
  cache: RequestCache,
  signal: AbortSignal,
  onProgress: (part: number) => void,
): Promise<Blob> => {
  const answer = await fetch(url, { cache, credentials: 'omit', signal });
  if (!answer.ok || !answer.body) throw new Error(`The file came with status ${answer.status}`);
  // A missing header gives 0, and then no progress is told.
  const size = Number(answer.headers.get('content-length'));
  const reader = answer.body.getReader();
  const parts: BlobPart[] = [];
  let loaded = 0;
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    parts.push(next.value);
    loaded += next.value.length;
    // The header may count compressed bytes while the reader yields unpacked ones: 1500 loaded of
    // 1000 stays at 1.
    if (size > 0) onProgress(Math.min(1, loaded / size));
  }
  const file = new Blob(parts, { type: 'application/pdf' });
  // An error page can come with a good status too; the mark may stand a little after the start.
  if (!(await file.slice(0, 1024).text()).includes('%PDF-')) throw new Error('This is no PDF file');
  return file;
};

/** Shows a PDF file in the browser's own viewer. */
export const PdfView = (props: PdfViewProps) => {
  const { url, canBeKept, onLoad, style } = props;
  const [address, setAddress] = useState<string>();
  const handlers = useRef(props);
  handlers.current = props;
  useEffect(() => {
    const loading = new AbortController();
    let created: string | undefined;
    // `no-store` keeps the file out of the browser's cache.
    const cache = canBeKept ? 'default' : 'no-store';
    fetchPdf(url, cache, loading.signal, (part) => handlers.current.onProgress?.(part))
      .then((file) => {
        if (loading.signal.aborted) return;
        created = URL.createObjectURL(file);
        setAddress(created);
      })
      .catch((error) => {
        if (!loading.signal.aborted) handlers.current.onError?.(error);
      });
    return () => {
      loading.abort();
      // The browser holds the blob in memory as long as its address is valid.
      if (created) URL.revokeObjectURL(created);
    };
  }, [url, canBeKept]);
  if (!address) return null;
  return (
    <iframe
      src={`${address}#toolbar=0&navpanes=0&view=FitH`}
      title="Document"
      onLoad={onLoad}
      style={{ border: 0, flex: 1, width: '100%', ...(StyleSheet.flatten(style) as object) }}
    />
  );
};
