/*
 * Keeps a strip of window-wide pages and the number of the page in view in step with each other.
 * Scrolling writes the offset and the page to shared values and hands a changed page on to React
 * state, while goTo sets page and state first and then moves the strip.
 */
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { watchSidewaysDrag } from '@/platform/sidewaysDrag';

const ignore = () => {};

/** Pages side by side, each as wide as the window, and which of them is in view. */
export const usePages = (firstPage: number) => {
  const { width } = useWindowDimensions();
  const strip = useRef<Animated.ScrollView>(null);
  const [active, setActive] = useState(firstPage);
  const scrollX = useSharedValue(firstPage * width);
  const page = useSharedValue(firstPage);
  const isLaidOut = useRef(false);

  // Lets a mouse turn the pages.
  useEffect(() => watchSidewaysDrag(strip.current, ignore), []);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = contentOffset.x;
    const next = Math.abs(Math.round(contentOffset.x / width));
    // React state is set only when the rounded page changes: at a width of 400, an offset of 190
    // gives 0 and 210 gives 1.
    if (next === page.value) return;
    page.value = next;
    scheduleOnRN(setActive, next);
  });
  const goTo = (next: number, animated: boolean) => {
    page.value = next;
    setActive(next);
    strip.current?.scrollTo({ x: next * width, animated });
  };
  const onContentSizeChange = () => {
    // Only the first layout may jump to the first page; a later change of size would otherwise
    // pull the user back.
    if (isLaidOut.current) return;
    isLaidOut.current = true;
    if (firstPage > 0) goTo(firstPage, false);
  };
  return { active, scrollX, goTo, stripProps: { ref: strip, onScroll, onContentSizeChange } };
};
