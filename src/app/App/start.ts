/*
 * Brings the app up in two stages that meet at `app.firstPaint`. The steps the first screen may
 * depend on run at once when `startApp` is called; the remaining services start after the signal
 * has fired. Undo steps of both stages gather in one list, which the returned function runs and
 * empties.
 */
import { Platform } from 'react-native';
import { APP_PREV_YEAR, SUPPORTED_YEARS } from '@/constants/years';
import { followMovedButtons } from '@/kit/Buttons/followMovedButtons';
import { subscribeToAppState } from '@/platform/appState';
import { keepFocus } from '@/platform/reach';
import { getUpdateLabel } from '@/platform/updates';
import { setAppVersion } from '@/services/actions/bookkeeping';
import { setCurrentYear } from '@/services/actions/session';
import { logDebugEvent } from '@/services/analytics/events';
import { uxCamInit } from '@/services/analytics/sinks';
import { requestPermissionTransparency } from '@/services/analytics/trackingPermission';
import { initializeFreshchat } from '@/shared/SupportChat/chat';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { onAppStateChange } from './appStateChanges';
import type { AppFields } from './fields';
import { onFirstForegroundInAnyAppSession } from './firstForeground';
import { identifyUser, measureStart, startProductAnalytics } from './measurement';
import { askForNotifications, followNotifications } from './notifications';
import { followOutsideLinks } from './outsideLinks';
import { codepushSync } from './updates';

const noteFirstOpen = () => {
  // The flag is written back through the persisted slice, so the event is logged once for as long
  // as that stored state survives.
  if (getState().persistedUserData.isAppFirstOpened) return;
  logDebugEvent({ short_desc: 'FirstOpen' });
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.isAppFirstOpened, true));
};

/** Nobody waits for these, so they leave the way to the first screen free. */
const startServices = () => {
  initializeFreshchat();
  // Browsers have nothing to prepare, and much code to fetch for it.
  if (Platform.OS !== 'web')
    import('@/platform/sound').then((sound) => sound.prepareSounds()).catch(() => undefined);
  identifyUser();
  startProductAnalytics();
  // The phone shows one question at a time.
  void requestPermissionTransparency().then(askForNotifications);
  return uxCamInit();
};

/** Sets the process up and starts what leads to the first screen. Returns how to undo it. */
export const startApp = (app: AppFields) => {
  // The callback on `firstPaint.fired` cannot be withdrawn. Without this flag, a paint after the
  // undo would still start services that nobody stops.
  let isStopped = false;
  const undo: (() => void)[] = [];

  logDebugEvent({ short_desc: 'AppMount' });
  // The year is settled first, so the steps below find a supported one in the store.
  if (!SUPPORTED_YEARS.includes(getState().appYear)) dispatch(setCurrentYear(APP_PREV_YEAR));
  if (app.appInForegroundAtleastOnceLocal) void measureStart(app);
  undo.push(followOutsideLinks(app), followMovedButtons(), keepFocus());
  dispatch(setAppVersion(getUpdateLabel() || 0));
  if (app.appInForegroundAtleastOnceLocal) onFirstForegroundInAnyAppSession(app);
  undo.push(subscribeToAppState((next) => onAppStateChange(app, next)));
  noteFirstOpen();

  void app.firstPaint.fired.then(() => {
    if (isStopped) return;
    const recording = startServices();
    // The returned function reads the list when it is called, so steps added this late are undone
    // as well.
    undo.push(() => recording.remove(), followNotifications(app));
    void codepushSync(app);
  });

  return () => {
    isStopped = true;
    // `splice(0)` empties the list while handing it over, so a second call finds no steps to run.
    for (const step of undo.splice(0)) step();
  };
};
