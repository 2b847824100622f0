import type { StackNavigationOptions } from '@react-navigation/stack';

/** For routes that a swipe from the edge leaves. */
export const commonNavigationScreenOptions: StackNavigationOptions = {
  gestureEnabled: true,
  headerShown: false,
};
