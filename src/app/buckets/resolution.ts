/*
 * Decides the value of every experiment bucket and records it in analytics and the store. The
 * onboarding value comes first: when it is on, its row in a table settles all onboarding buckets
 * and only the independent ones are read singly; when it is off or invalid, each bucket goes by
 * its own value. The same split serves remote values and those submitted by testers. Callers pass
 * the bucket state from before the run, which tells what is already set.
 */
import { ONB_BUCKET_ID } from '@/constants/buckets';
import { getRemoteValue } from '@/platform/remoteConfig';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { amplitudeSetUserProperty, webengageSetUserAttribute } from '@/services/analytics/sinks';
import {
  BUCKET_NAME_DATA_MAP,
  BUCKET_NAMES,
  type BucketKey,
  INDEPENDENT_BUCKET_NAMES,
  isValueOfBucket,
  ONB_BUCKET_NAMES,
  ONB_BUCKET_TO_SUB_BUCKET_MAP,
} from '@/store/buckets';
import type { ExperimentBucketSet } from '@/store/slices/bucketInfo';
import { dispatch } from '@/store/storeRef';

export { areAllBucketIdsSet } from '@/store/buckets';

export type BucketValues = Partial<Record<BucketKey, number>>;
type Family = { buckets?: readonly BucketKey[]; bucketInfo?: ExperimentBucketSet };

const ALL = Object.values(BUCKET_NAMES);
const ONBOARDING = Object.values(ONB_BUCKET_NAMES);
const INDEPENDENT = Object.values(INDEPENDENT_BUCKET_NAMES);
const { onbFlow: MASTER } = ONB_BUCKET_NAMES;

/**
 * Without bucket state nothing counts as set, so every bucket is assigned.
 */
const isSet = (key: BucketKey, bucketInfo?: ExperimentBucketSet) =>
  bucketInfo?.[BUCKET_NAME_DATA_MAP[key].isBucketSetName] === true;

/** Most experiments keep their first value for as long as the app is installed. */
const isKept = (key: BucketKey, bucketInfo?: ExperimentBucketSet) =>
  isSet(key, bucketInfo) && !BUCKET_NAME_DATA_MAP[key].isOverridingAllowed;

const defaultOf = (key: BucketKey) => BUCKET_NAME_DATA_MAP[key].defaultBucketValue;

const remoteNumber = (key: BucketKey): { value: number; source: string } => {
  const { value, source } = getRemoteValue(key);
  // A blank text would become 0, which is a real value for buckets such as askAI; NaN makes it
  // invalid instead.
  return { value: value.trim() === '' ? Number.NaN : Number(value), source };
};

export const getRemoteConfigDefaultValues = (): Record<BucketKey, number> =>
  Object.fromEntries(ALL.map((key) => [key, defaultOf(key)])) as Record<BucketKey, number>;

/**
 * Every assignment ends here, so that analytics, both user profiles and the store carry the same
 * value.
 */
export const logEventAndSetBucketId = (value: number, key: BucketKey, source: string) => {
  logInfoEvent({ short_desc: `set${key}${value}`, extraParams: { source } });
  webengageSetUserAttribute(key, value);
  amplitudeSetUserProperty(key, value);
  dispatch(BUCKET_NAME_DATA_MAP[key].setBucketId(value));
};

const takeDefault = (key: BucketKey, rejected: number | undefined, source: string) => {
  // The rejected value is logged first, since the assignment that follows mentions only the
  // default.
  logInfoEvent({ short_desc: `${key}Invalid`, extraParams: { value: rejected } });
  logEventAndSetBucketId(defaultOf(key), key, source);
};

const setBucketValuesFromRemoteConfig = ({ buckets = ALL, bucketInfo }: Family) => {
  for (const key of buckets) {
    if (isKept(key, bucketInfo)) continue;
    const { value, source } = remoteNumber(key);
    if (isValueOfBucket(key, value)) logEventAndSetBucketId(value, key, source);
    else takeDefault(key, value, 'fallback_invalid');
  }
};

/** One value decides on the whole onboarding. */
const setOnbSubBucketsValuesFromLocal = (
  onbBucketId: number,
  bucketInfo: ExperimentBucketSet | undefined,
  source = 'onb_sub_local',
) => {
  // The row for 14 gives 14, 11, 6, 4 and 3. A value without a row, such as 11, leaves this
  // undefined, and every bucket not kept takes its default with the source
  // "fallback_invalid_onb_sub_local".
  const values: BucketValues | undefined = ONB_BUCKET_TO_SUB_BUCKET_MAP.get(onbBucketId);
  for (const key of ONBOARDING) {
    if (isKept(key, bucketInfo)) continue;
    const value = values?.[key];
    if (value !== undefined) logEventAndSetBucketId(value, key, source);
    else takeDefault(key, value, `fallback_invalid_${source}`);
  }
};

/** Decides every experiment by the remote configuration in force. */
export const checkOnbBucketValueAndSetBucketValues = ({ bucketInfo }: Family) => {
  const { value } = remoteNumber(MASTER);
  const log = (outcome: string) =>
    logDebugEvent({ short_desc: `${MASTER}${outcome}`, extraParams: { value } });

  // Here the onboarding buckets are read singly as well. An invalid onboarding value is rejected
  // again in that loop, which gives it its default.
  if (!isValueOfBucket(MASTER, value) || value === ONB_BUCKET_ID.OFF) {
    log(value === ONB_BUCKET_ID.OFF ? 'Off' : 'Invalid');
    setBucketValuesFromRemoteConfig({ bucketInfo });
    return;
  }
  log('On');
  setOnbSubBucketsValuesFromLocal(value, bucketInfo);
  // Limited to the independent buckets, as a pass over all would overwrite the row's values with
  // the remote ones.
  setBucketValuesFromRemoteConfig({ buckets: INDEPENDENT, bucketInfo });
};

/** Sets what is not set yet to the given values, else to the defaults. */
export const logAndSetGivenBucketValues = ({
  buckets = ALL,
  bucketInfo,
  source = 'fallback_error',
  values = {},
}: Family & { source?: string; values?: BucketValues }) => {
  // A given 0 is kept, as only a missing value leads to the default. Values are not checked here,
  // so callers must pass ones the bucket knows.
  for (const key of buckets)
    if (!isSet(key, bucketInfo)) logEventAndSetBucketId(values[key] ?? defaultOf(key), key, source);
};

export const setBucketValuesFromLocalRemoteConfigOverlay = ({
  bucketInfo,
  bucketValues,
}: {
  bucketInfo?: ExperimentBucketSet;
  bucketValues: BucketValues;
}) => {
  // Testers who submit no onboarding value are treated as if it were off, so their other values
  // apply as given.
  const master = bucketValues[MASTER] ?? ONB_BUCKET_ID.OFF;
  const given = { bucketInfo, values: bucketValues, source: 'manual' };
  if (master === ONB_BUCKET_ID.OFF) {
    logAndSetGivenBucketValues(given);
    return;
  }
  // Submitted values for the other onboarding buckets are dropped in favour of the row: 6 with
  // preSignupBucketId 12 sets 6.
  setOnbSubBucketsValuesFromLocal(master, bucketInfo, 'onb_sub_manual');
  logAndSetGivenBucketValues({ ...given, buckets: INDEPENDENT });
};
