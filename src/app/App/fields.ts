import type { NavigationHandle } from '@/flows/levels/navigation';
import { type AppState, currentAppState } from '@/platform/appState';
import type { Trace } from '@/platform/crashReporting';
import { createSignal, type Signal } from './signal';

export const CODEPUSH_OVERLAY_TYPE = {
  NONE: 'NONE',
  UPDATING: 'UPDATING',
  UPDATED: 'UPDATED',
} as const;
export type CodepushOverlayType =
  (typeof CODEPUSH_OVERLAY_TYPE)[keyof typeof CODEPUSH_OVERLAY_TYPE];

/** What the root component draws by. */
export type AppView = {
  /** The reached levels have been restored, or there was nothing to restore them from. */
  levelsReachedDone: boolean;
  showRemoteConfigModal: boolean;
  /** The backend lives on another day than this device. */
  isClockWrong: boolean;
  codepushOverlayType: CodepushOverlayType;
  /** An empty record until the navigation container is ready. */
  navigationRef: NavigationHandle;
  restartMachine: (machineState: string) => void;
};

export const initialView: AppView = {
  levelsReachedDone: false,
  showRemoteConfigModal: false,
  isClockWrong: false,
  codepushOverlayType: CODEPUSH_OVERLAY_TYPE.NONE,
  navigationRef: {},
  restartMachine: () => {},
};

/** What the parts of the root component share and what changes without a redraw. */
export type AppFields = {
  setView: (change: Partial<AppView>) => void;
  appState: AppState;
  /** The app has been in the foreground in this process. */
  appInForegroundAtleastOnceLocal: boolean;
  /** A mandatory update waits for a route on which the app may restart. */
  isCodepushRestartPostponed: boolean;
  trace?: Trace;
  /** There is something to see in place of the splash screen. */
  firstPaint: Signal;
  /** The levels machine has placed the user, so that a link may lead on from there. */
  initialURL: Signal;
  /** A link that came before that. */
  initialLocationFromDeeplinks?: string;
  /** Somebody had yet to sign in, or to finish the onboarding, when a link was last looked for. */
  mayLinkWait?: boolean;
  /** Opens links in the app; there is none until the first link has had its turn. */
  navigationRedirectListener?: (link: { url?: string | null }) => void;
};

export const createAppFields = (setView: AppFields['setView']): AppFields => ({
  setView,
  appState: currentAppState(),
  appInForegroundAtleastOnceLocal: currentAppState() === 'active',
  isCodepushRestartPostponed: false,
  firstPaint: createSignal(),
  initialURL: createSignal(),
});

/** Opens a link in the app, or keeps it until links have their turn. */
export const followLink = (app: AppFields, url: string) => {
  if (app.navigationRedirectListener) app.navigationRedirectListener({ url });
  else app.initialLocationFromDeeplinks = url;
};
