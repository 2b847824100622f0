import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** The latest periods are what people look for first. */
export const useScrollToEnd = (options: { isLoading: boolean; graphWidth: number }) => {
  const { isLoading, graphWidth } = options;
  const scrollRef = useRef<ScrollView>(null);
  useEffect(() => {
    if (isLoading || !graphWidth) return;
    // By then the new content has been laid out.
    const frame = requestAnimationFrame(() => scrollRef.current?.scrollToEnd({ animated: false }));
    return () => cancelAnimationFrame(frame);
  }, [isLoading, graphWidth]);
  return scrollRef;
};
