import { withinTime } from '@/constants/helpers/withinTime';
import { getInitialStateForMachine } from '@/flows/levels/routing';
import { fetchAppVersionDataIfNeeded } from '@/services/actions/appData';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { restoreLevelsReached } from '@/services/actions/levelsNavigation';
import { fetchAllProfessionsIfNeeded } from '@/services/actions/professions';
import { logDebugEvent } from '@/services/analytics/events';
import { setAppForegroundAtleastOnce } from '@/store/slices/app';
import { dispatch, getState } from '@/store/storeRef';
import { screens } from '../RootStack/screens';
import { fetchAndSetRemoteConfigValues, LONGEST_START_WAIT } from './experiments';
import type { AppFields } from './fields';
import { endSessionWithoutToken, hasSessionToken } from './sessionToken';
import { startUpLoads } from './startUpLoads';

const loadForSignedInUser = async () => {
  if (!(await hasSessionToken('AppMountAuthTokenFetchError'))) return;
  for (const load of startUpLoads) dispatch(load());
};

/** Loads the screen that the device expects to open with while the backend says where the user is. */
const preloadFirstScreen = () => {
  const { bucketInfo, levelsReached, profile } = getState();
  const { navigationPath } = getInitialStateForMachine(
    bucketInfo.preSignupBucketId,
    levelsReached.levelsReached,
    profile.userType,
  );
  const screen = screens.find(({ name }) => name === navigationPath);
  // A failure shows when the screen itself opens.
  screen?.preload?.().catch(() => undefined);
};

/** Without a reply in time the app opens with the levels that the device knows. */
const restoreLevels = async (app: AppFields) => {
  const levels = await withinTime(
    restoreLevelsReached(() => {}),
    LONGEST_START_WAIT,
  ).catch(() => null);
  if (levels) dispatch(setLevelReached(levels));
  app.setView({ levelsReachedDone: true });
};

const openForUser = async (app: AppFields) => {
  await endSessionWithoutToken();
  void loadForSignedInUser();
  await restoreLevels(app);
};

/** What waits until somebody really opens the app: a process may have been started without that. */
export const onFirstForegroundInAnyAppSession = (app: AppFields) => {
  logDebugEvent({ short_desc: 'AppFirstForegroundInSession' });
  app.appInForegroundAtleastOnceLocal = true;
  dispatch(setAppForegroundAtleastOnce());
  fetchAndSetRemoteConfigValues(app);
  preloadFirstScreen();
  void openForUser(app);
  void dispatch(fetchAllProfessionsIfNeeded());
  dispatch(fetchAppVersionDataIfNeeded());
};
