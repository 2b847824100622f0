import { REPEATING_LEVEL_ROUTE_NAMES } from '@/constants/buckets';
import { setLevelReached, setMachineRestartTime } from '@/services/actions/bookkeeping';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postLevel } from '@/services/api/levels';
import { dispatch, getState } from '@/store/storeRef';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';

const NEXT_LEVEL = 'ConnectStatementsIntro';
/** Who stands at one of these has no linked bank yet, and is asked for one next. */
const UNLINKED_LEVELS = ['LinkLater', 'EmailSent', 'UploadStatements'];

const postLevelOnWebViewClose = () => {
  const { isOnboardingComplete, levelsReached } = getState().levelsReached;
  const recentLevel = levelsReached?.at(-1) ?? '';
  if (isOnboardingComplete || !UNLINKED_LEVELS.includes(recentLevel)) return;
  if (!REPEATING_LEVEL_ROUTE_NAMES.includes(NEXT_LEVEL)) return;
  logDebugEvent({
    short_desc: 'postLevelOnWebViewClose',
    extraParams: { levelNameToPost: NEXT_LEVEL, recentLevel },
  });
  dispatch(setLevelReached([...(levelsReached ?? []), NEXT_LEVEL]));
  postLevel(NEXT_LEVEL, true).catch((error) =>
    captureSentryException(error, 'DynamicDeeplinkWebViewPostLevelAPIError'),
  );
};

/** The pages change levels and tax profile on their own, so the app begins anew with both. */
export const leaveWebApp = () => {
  postLevelOnWebViewClose();
  dispatch(fetchTaxProfileDetails());
  dispatch(setMachineRestartTime());
};
