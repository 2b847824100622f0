/*
 * Holds one set of navigator props that a stack can spread: the screen options, a ScreenRegion
 * around the content of a screen, and a listener that reports the route name whenever a screen
 * gains focus.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { ScreenRegion } from '@/common/Layers';
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import { themeColor } from '@/common/theme';
import { trackScreenOpen } from '@/services/analytics/events';

/**
 * The common options are spread first, so the animation and cardStyle given here win.
 */
const screenOptions: StackNavigationOptions = {
  ...commonNavigationScreenOptions,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
};

/** Of the navigators in which the tax profile is shown and edited. */
export const flowProps = {
  screenOptions,
  screenLayout: ({ children }: { children: ReactNode }) => <ScreenRegion>{children}</ScreenRegion>,
  screenListeners: ({ route }: { route: { name: string } }) => ({
    focus: () => trackScreenOpen(route.name),
  }),
};
