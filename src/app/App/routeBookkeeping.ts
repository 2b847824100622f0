import type { NavigationState } from '@react-navigation/native';
import {
  COMBINED_LEVEL_ROUTE_NAMES,
  COMBINED_LEVEL_ROUTES,
  COMBINED_PRE_LOGIN_LEVELS,
  PRE_LOGIN_INFO_ACC_TO_BUCKET,
  REPEATING_LEVEL_ROUTE_NAMES,
} from '@/constants/buckets';
import { isReachedStep } from '@/flows/levels/navigation';
import { setLevelReached, setPreLoginLevels } from '@/services/actions/bookkeeping';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postLevel } from '@/services/api/levels';
import { setCodepushAllowRestart } from '@/store/slices/app';
import type { LevelsProgress } from '@/store/slices/levelsReached';
import { dispatch, getState } from '@/store/storeRef';
import { isSignedIn } from './sessionToken';

type Reached = { levels: string[]; isRepeated: boolean };

/** The onboarding levels reached once this route is open; undefined when it adds none. */
export const levelsAfterVisit = (
  name: string,
  { levelsReached, isOnboardingComplete }: LevelsProgress,
): Reached | undefined => {
  if (!COMBINED_LEVEL_ROUTE_NAMES.includes(name)) return undefined;
  if (!levelsReached) return { levels: [name], isRepeated: false };
  const levels = [...levelsReached, name];
  // Who comes back to the home without a bank starts there again the next time.
  const isRepeating = REPEATING_LEVEL_ROUTE_NAMES.includes(name) || name === 'LinkLater';
  if (isRepeating && levelsReached.at(-1) !== name)
    return isOnboardingComplete ? undefined : { levels, isRepeated: true };
  return levelsReached.includes(name) ? undefined : { levels, isRepeated: false };
};

const recordLevel = (name: string) => {
  // While nobody is signed in, it would be saved as the progress of the next person who signs in.
  if (!isSignedIn()) return;
  // A link may open a step that the person has not come to.
  if (!isReachedStep(name)) return;
  const reached = levelsAfterVisit(name, getState().levelsReached);
  if (!reached) return;
  dispatch(setLevelReached(reached.levels));
  postLevel(name, reached.isRepeated).catch((error) =>
    captureSentryException(error, 'postLevelApiError-Appjs'),
  );
};

const LEVEL_ROUTES = [...COMBINED_LEVEL_ROUTES, ...COMBINED_PRE_LOGIN_LEVELS];

/**
 * Notes whether a downloaded update may restart the app. Only some routes allow it: on the others
 * the user would lose input.
 */
const recordRestartPermission = (route: string) => {
  const isAllowed = LEVEL_ROUTES.find(({ name }) => name === route)?.codepushAllowRestart === true;
  logDebugEvent({
    short_desc: isAllowed ? 'CodepushAllowRestart' : 'CodepushDisallowRestart',
    extraParams: { route },
  });
  dispatch(setCodepushAllowRestart(isAllowed));
};

const recordPreLoginLevel = (name: string) => {
  const { bucketInfo, levelsReached } = getState();
  const reached = levelsReached.preLoginLevels ?? [];
  const info = PRE_LOGIN_INFO_ACC_TO_BUCKET[bucketInfo.preSignupBucketId];
  if (info?.levelsArray.includes(name) && !reached.includes(name))
    dispatch(setPreLoginLevels([...reached, name]));
};

/** Runs after every navigation and notes what depends on the route that is open now. */
export const onStateChange = (state: NavigationState | undefined) => {
  const name = state?.routes[state.index]?.name;
  if (!name) return;
  recordLevel(name);
  recordRestartPermission(name);
  recordPreLoginLevel(name);
};
