import { useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { fitHeights } from './fitHeights';

/** For a sheet that is open at the lowest of its heights, given as shares of the area it lies in. */
export const useFittingHeights = (heights: readonly string[]) => {
  const [area, setArea] = useState(0);
  const [content, setContent] = useState(0);
  const joined = heights.join();
  const snapPoints = useMemo(
    () => fitHeights(joined ? joined.split(',') : [], { area, content }),
    [joined, area, content],
  );
  const isRaised = snapPoints[0] !== heights[0];
  return {
    snapPoints,
    /** What is left above the sheet, once it had to open higher. */
    roomAbove: isRaised ? Math.max(0, area - content) : undefined,
    noteArea: ({ nativeEvent }: LayoutChangeEvent) => setArea(nativeEvent.layout.height),
    /** With the handle. */
    noteContent: setContent,
  };
};
