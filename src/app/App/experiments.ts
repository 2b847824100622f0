/*
 * Settles which experiment buckets a user belongs to. In production the remote configuration
 * decides in the background, while users of retired buckets are moved on at once; in other builds
 * a preset is submitted, or a modal opens whose values come back through
 * onSubmitRemoteConfigModal. A deep link can set buckets too, as long as the user has hardly
 * begun. The functions here share no state of their own: they read the store when they need it and
 * write through the bucket helpers.
 */
import { DEPRECATED_BUCKET_ID, POST_PLAID_BUCKETS, PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { withinTime } from '@/constants/helpers/withinTime';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import {
  activateRemoteConfig,
  fetchRemoteConfig,
  setRemoteDefaults,
} from '@/platform/remoteConfig';
import { logoutUserAndSetInitialValues } from '@/services/actions/session';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { readBucketValuesOfLink, setDeprecatedBucketId } from '@/store/buckets';
import { goToTaxInfoQuestionByQID } from '@/store/slices/taxInfoRTOnboardingQuestions';
import { dispatch, getState } from '@/store/storeRef';
import { presetBuckets } from '../buckets/presetValues';
import {
  areAllBucketIdsSet,
  type BucketValues,
  checkOnbBucketValueAndSetBucketValues,
  getRemoteConfigDefaultValues,
  logAndSetGivenBucketValues,
  logEventAndSetBucketId,
  setBucketValuesFromLocalRemoteConfigOverlay,
} from '../buckets/resolution';
import type { AppFields } from './fields';

const CACHE_SECONDS = 43_200;
/** A first start waits no longer for the network. */
export const LONGEST_START_WAIT = 10_000;

/**
 * The order matters: the defaults must be in place before the fetch, and fetched values count only
 * after the activation, whose result tells whether they were new. A rejection of any step ends in
 * the catch of decideByRemoteConfig.
 */
const takeRemoteConfig = async (): Promise<boolean> => {
  await setRemoteDefaults(getRemoteConfigDefaultValues());
  await fetchRemoteConfig(CACHE_SECONDS);
  return activateRemoteConfig();
};

const decideByRemoteConfig = async () => {
  try {
    const isNew = await withinTime(takeRemoteConfig(), LONGEST_START_WAIT);
    logDebugEvent({ short_desc: isNew ? 'RemoteConfigFetched' : 'RemoteConfigLocal' });
    // The store is read only after the wait, so buckets that were set meanwhile, for example by
    // the migration, are taken into account.
    checkOnbBucketValueAndSetBucketValues({ bucketInfo: getState().bucketInfo });
  } catch (error) {
    logDebugEvent({
      short_desc: 'RemoteConfigError',
      extraParams: { errorString: String(error) },
    });
    logAndSetGivenBucketValues({ bucketInfo: getState().bucketInfo });
  }
};

const RETIRED: readonly (number | null)[] = Object.values(DEPRECATED_BUCKET_ID);
const FINISHED_LEVELS = ['tabBarScreens', 'PossibleCards'];

/** Users of experiments that ended long ago go on in the flows that took their place. */
const migrateExistingUsersOnboardingBucket = () => {
  const { bucketInfo, levelsReached } = getState();
  const { bucketId } = bucketInfo;
  if (!RETIRED.includes(bucketId)) return;
  const levels = levelsReached.levelsReached || [];
  const preSignupBucketId = PRE_SIGNUP_BUCKETS.ONB_REVAMP;
  const postPlaidBucketId = POST_PLAID_BUCKETS.ONB_REVAMP;
  logInfoEvent({
    short_desc: 'RefactorBucketMigration',
    extraParams: {
      bucketId,
      preSignupBucketId,
      postPlaidBucketId,
      levelsReached: levels.join(','),
    },
  });
  logEventAndSetBucketId(preSignupBucketId, 'preSignupBucketId', 'migration_to_presignuponbrevamp');
  logEventAndSetBucketId(postPlaidBucketId, 'postPlaidBucketId', 'migration_to_postplaidonbrevamp');
  if (bucketId === DEPRECATED_BUCKET_ID.N)
    dispatch(goToTaxInfoQuestionByQID(TAX_PROFILE_QUESTIONS.MEANWHILE_INTRO_SCREEN));
  dispatch(setDeprecatedBucketId());
  const startsAnew =
    bucketId === DEPRECATED_BUCKET_ID.I && !FINISHED_LEVELS.some((name) => levels.includes(name));
  if (startsAnew) dispatch(logoutUserAndSetInitialValues());
};

const submit = (bucketValues: BucketValues) =>
  setBucketValuesFromLocalRemoteConfigOverlay({
    bucketInfo: getState().bucketInfo,
    bucketValues,
  });

/** Production asks the remote configuration, other builds ask the tester. */
export const fetchAndSetRemoteConfigValues = (app: AppFields) => {
  if (environmentConfig.environment === ENVIRONMENTS.PROD) {
    void decideByRemoteConfig();
    migrateExistingUsersOnboardingBucket();
    return;
  }
  if (areAllBucketIdsSet(getState().bucketInfo)) return;
  const preset = presetBuckets();
  if (preset) submit(preset);
  else app.setView({ showRemoteConfigModal: true });
};

export const onSubmitRemoteConfigModal = (app: AppFields, values: BucketValues) => {
  // The values go in before the modal closes: with the modal gone and a bucket still unset, the
  // root component would draw nothing.
  submit(values);
  app.setView({ showRemoteConfigModal: false });
};

/** A user in the middle of the first steps keeps the experiments that shaped them. */
export const setExperimentValuesFromDeeplink = (text: string) => {
  // A missing list counts as 0, and a user with exactly one level may still take the values of the
  // link.
  if ((getState().levelsReached.preLoginLevels?.length ?? 0) > 1) {
    logDebugEvent({
      short_desc: 'DeepLinkExptValuesIgnored',
      extraParams: { reason: 'levels more than 1' },
    });
    return;
  }
  const found = readBucketValuesOfLink(text);
  // Splitting an empty text gives one empty part, hence the explicit 0. Of two parts with one
  // unknown, the event reports a count of 1 and the known one still takes effect below.
  const parts = text === '' ? 0 : text.split('|').length;
  if (found.length < parts) {
    logDebugEvent({
      short_desc: 'DeepLinkExptValuesIgnored',
      extraParams: { reason: 'unknown names or values', count: parts - found.length },
    });
  }
  for (const { key, value } of found) logEventAndSetBucketId(value, key, 'deeplink_value');
};
