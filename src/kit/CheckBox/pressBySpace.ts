import type { ViewProps } from 'react-native';

type Key = { key: string; preventDefault: () => void };

/** A browser's space bar presses buttons only; boxes, options and switches expect it too. */
export const pressBySpace = (press?: () => void) =>
  ({
    onKeyDownCapture: (event: Key) => {
      if (event.key === ' ') event.preventDefault();
    },
    onKeyUp: (event: Key) => {
      if (event.key === ' ') press?.();
    },
  }) as ViewProps;
