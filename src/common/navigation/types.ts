import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

/** What the root stack lets a route do when it gains focus. */
export type RootStackActions = { setImageRewardValue: () => void };

/** One route of the app, as a feature's `routes.ts` lists it. */
export type RouteRegistration = {
  name: string;
  /** Loads the screen at its first visit. Without it a placeholder stands here. */
  load?: () => Promise<{ default: ComponentType<any> }>;
  /** The screen-view name logged whenever the route gains focus; none logs nothing. */
  screenView?: string;
  /** Tags the session recording with the screen-view name too. */
  isRecorded?: boolean;
  /** A further tag for the session recording. */
  recordingTag?: string;
  /** Runs at every focus, after the screen view was logged. */
  onFocus?: (root: RootStackActions) => void;
  options?: StackNavigationOptions;
  initialParams?: Record<string, unknown>;
  /** Which parameters make a further instance of a route that is open already. */
  getId?: (options: { params?: any }) => string | undefined;
};
