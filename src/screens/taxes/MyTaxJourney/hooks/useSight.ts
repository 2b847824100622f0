/*
 * Collects the height of the scroll view, its offset and the top of the watched part from separate
 * events, and compares them after each one, so the events may come in any order.
 */
import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Tells once when a part of a scroll view's content comes into sight. */
export const useSight = (onSeen: () => void) => {
  // The handlers and what they know are made once and kept across renders, so the onSeen of the
  // first render is the one that gets called.
  const [handlers] = useState(() => {
    // The infinite top keeps the test below from passing before the part has been laid out.
    const known = { height: 0, offset: 0, top: Number.POSITIVE_INFINITY, isSeen: false };
    const note = (change: Partial<typeof known>) => {
      Object.assign(known, change);
      // With a height of 600 and a top of 900, an offset of 300 is not yet enough, while 301
      // reports.
      if (known.isSeen || known.offset + known.height <= known.top) return;
      known.isSeen = true;
      onSeen();
    };
    return {
      scrollView: {
        scrollEventThrottle: 100,
        onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
          note({ height: nativeEvent.layout.height }),
        onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          note({ offset: nativeEvent.contentOffset.y }),
      },
      part: {
        // The y of a layout is relative to the parent, so the part has to be a direct child of the
        // scroll content.
        onLayout: ({ nativeEvent }: LayoutChangeEvent) => note({ top: nativeEvent.layout.y }),
      },
    };
  });
  return handlers;
};
