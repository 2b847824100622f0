import { useCallback, useEffect, useRef } from 'react';

const LONGEST_SILENCE = 30_000;

/** Tells of a first page that gives no sign. `note` is for a sign, `end` for the last one needed. */
export const useSilence = (onSilence: (() => void) | undefined) => {
  const watch = useRef({
    timer: undefined as ReturnType<typeof setTimeout> | undefined,
    onSilence,
  });
  watch.current.onSilence = onSilence;
  const note = useCallback(() => {
    if (!watch.current.timer) return;
    clearTimeout(watch.current.timer);
    watch.current.timer = setTimeout(() => watch.current.onSilence?.(), LONGEST_SILENCE);
  }, []);
  const end = useCallback(() => {
    clearTimeout(watch.current.timer);
    watch.current.timer = undefined;
  }, []);
  useEffect(() => {
    watch.current.timer = setTimeout(() => watch.current.onSilence?.(), LONGEST_SILENCE);
    return end;
  }, [end]);
  return { note, end };
};
