import type { ReactNode } from 'react';
import { ScreenRegion } from '../Layers';
import { themeColor } from '../theme';
import { moving } from './motion';
import { commonNavigationScreenOptions } from './options';

const screenOptions = moving({
  ...commonNavigationScreenOptions,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
});

/** How the screens of a flow stand in its own navigator. */
export const stackProps = {
  screenOptions,
  screenLayout: ({ children }: { children: ReactNode }) => <ScreenRegion>{children}</ScreenRegion>,
};

/** The same, but a swipe from the edge leaves no screen. */
export const steadyStackProps = {
  ...stackProps,
  screenOptions: { ...screenOptions, gestureEnabled: false },
};
