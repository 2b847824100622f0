import type { StackNavigationOptions } from '@react-navigation/stack';
import { useReducedMotion as readReducedMotion } from 'react-native-reanimated';

/** As the device says when the app starts. */
export const isStill = readReducedMotion();

/** How a screen comes and goes: at once for those who ask their device for less motion. */
export const moving = (options: StackNavigationOptions): StackNavigationOptions =>
  isStill ? { ...options, animation: 'none' } : options;
