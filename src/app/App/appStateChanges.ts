/*
 * Handles the app's moves to and from the foreground. Each change is recorded, but only 'active'
 * sets off work: the tracking permission and the update check, then either the tasks of a first
 * opening or the refresh for a return. The parts run side by side and nobody waits for them.
 */
import type { AppState } from '@/platform/appState';
import { clearDeliveredNotifications } from '@/platform/notifications';
import { fetchAppVersionDataIfNeeded } from '@/services/actions/appData';
import { resetHomeScreenVisit } from '@/services/actions/bookkeeping';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { fetchProfileIfNeeded } from '@/services/actions/profile';
import { logDebugEvent } from '@/services/analytics/events';
import { requestPermissionTransparency } from '@/services/analytics/trackingPermission';
import { setLastAppStateChangeTime } from '@/store/slices/app';
import { dispatch } from '@/store/storeRef';
import type { AppFields } from './fields';
import { onFirstForegroundInAnyAppSession } from './firstForeground';
import { endSessionWithoutToken, hasSessionToken } from './sessionToken';
import { refreshChangedTransactions } from './transactionRefresh';
import { codepushSync, showPostponedUpdate } from './updates';

const refreshForSignedInUser = async () => {
  await endSessionWithoutToken();
  // The session without a token is ended first; without a token nothing of the user is fetched.
  if (!(await hasSessionToken('AppFocusAuthTokenFetchError'))) return;
  dispatch(fetchPlaidLinkTokenIfNeeded());
  dispatch(fetchProfileIfNeeded());
  void refreshChangedTransactions();
};

const onReturn = (app: AppFields) => {
  dispatch(resetHomeScreenVisit());
  clearDeliveredNotifications().catch(() => undefined);
  dispatch(fetchAppVersionDataIfNeeded());
  showPostponedUpdate(app);
  void refreshForSignedInUser();
};

export const onAppStateChange = (app: AppFields, next: AppState) => {
  // Read before it is overwritten, since the last line needs the old state to recognise a return.
  const before = app.appState;
  app.appState = next;
  dispatch(setLastAppStateChangeTime());
  logDebugEvent({ short_desc: `AppStateChange-${next}` });
  if (next !== 'active') return;
  void requestPermissionTransparency();
  void codepushSync(app);
  // A process started in the background takes the first branch when it is opened. Once the flag is
  // set, background to active refreshes, and active reported twice does not.
  if (!app.appInForegroundAtleastOnceLocal) onFirstForegroundInAnyAppSession(app);
  else if (before !== 'active') onReturn(app);
};
