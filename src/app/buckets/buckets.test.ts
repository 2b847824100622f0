/*
 * Checks which value each experiment gets, and from which source, for remote, failed, manual and
 * preset configuration. Values are delivered through the environment, a function of the resolution
 * is run, and the outcome is read back from the recorded analytics calls rather than from the
 * store. The recorder is therefore emptied before each test, or earlier assignments would count as
 * new.
 */
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import {
  activateRemoteConfig,
  fetchRemoteConfig,
  setRemoteDefaults,
} from '@/platform/remoteConfig';
import { store } from '@/store';
import { BUCKET_NAME_DATA_MAP, type BucketKey } from '@/store/buckets';
import { initialState } from '@/store/slices/bucketInfo';
import { readPresetBuckets } from './presetValues';
import {
  areAllBucketIdsSet,
  type BucketValues,
  checkOnbBucketValueAndSetBucketValues,
  getRemoteConfigDefaultValues,
  logAndSetGivenBucketValues,
  setBucketValuesFromLocalRemoteConfigOverlay,
} from './resolution';

beforeEach(forgetRecordedCalls);

const DEFAULTS = getRemoteConfigDefaultValues();

/**
 * Writes the values as "key=value" pairs, then sets defaults, fetches and activates in that order,
 * so that the resolution reads them as the configuration in force.
 */
const deliver = async (values: Record<string, string | number>) => {
  process.env.EXPO_PUBLIC_REMOTE_CONFIG = Object.entries(values)
    .map(([key, value]) => `${key}=${value}`)
    .join(',');
  await setRemoteDefaults(DEFAULTS);
  await fetchRemoteConfig(0);
  await activateRemoteConfig();
};

/** What was assigned, as "value source". */
const assigned = (): Record<string, string> => {
  const found: Record<string, string> = {};
  for (const { args } of recordedCalls('firebaseAnalytics')) {
    const params = args[1] as { short_desc?: string; source?: string } | undefined;
    // "setaskAI1" splits into askAI and 1. Events such as "askAIInvalid" do not match and are
    // passed over; of two assignments to one key the later stays.
    const [, key, value] = /^set([a-z]+)(\d+)$/i.exec(params?.short_desc ?? '') ?? [];
    if (key) found[key] = `${value} ${params?.source}`;
  }
  return found;
};

/**
 * Pairs five values with the onboarding buckets by position, all from one source.
 */
const family = (values: number[], source: string) =>
  Object.fromEntries(
    [
      'onbBucketId',
      'preSignupBucketId',
      'connectStatementBucketId',
      'postPlaidBucketId',
      'gtsBucketId',
    ].map((key, index) => [key, `${values[index]} ${source}`]),
  );

// A usable onboarding value overrules its siblings: with 6 delivered, preSignupBucketId becomes 6
// although 12 came too. 11 is a value the bucket knows but has no row, so the whole family falls
// to its defaults; 5 is unknown, so each bucket is judged by its own value.
test.each<[string, Record<string, string | number>, Record<string, string>]>([
  ['nothing', {}, { onbBucketId: '0 default', referAndEarnSwitch: '1 default' }],
  [
    'an onboarding of its own',
    { onbBucketId: 6, preSignupBucketId: 12, askAI: 1 },
    { ...family([6, 6, 6, 4, 3], 'onb_sub_local'), askAI: '1 remote' },
  ],
  ['no intent', { onbBucketId: 14 }, family([14, 11, 6, 4, 3], 'onb_sub_local')],
  [
    'a value without a row',
    { onbBucketId: 11 },
    family([0, 6, 6, 4, 3], 'fallback_invalid_onb_sub_local'),
  ],
  [
    'values that do not exist',
    { onbBucketId: 5, preSignupBucketId: 'x', askAI: 7, cpaReport: 1 },
    {
      onbBucketId: '0 fallback_invalid',
      preSignupBucketId: '6 fallback_invalid',
      askAI: '0 fallback_invalid',
      cpaReport: '1 remote',
    },
  ],
])('a fresh install to which %s is delivered', async (_, values, expected) => {
  await deliver(values);
  checkOnbBucketValueAndSetBucketValues({ bucketInfo: initialState });
  expect(assigned()).toMatchObject(expected);
  expect(Object.keys(assigned())).toHaveLength(13);
  expect(areAllBucketIdsSet(store.getState().bucketInfo)).toBe(true);
});

test('a later start changes the switches alone', async () => {
  // Both count as set, but only askAI may be overridden, so the delivered 13 is ignored.
  const bucketInfo = { ...initialState, isAskAIBucketSet: true, isPreSignupBucketSet: true };
  await deliver({ askAI: 1, preSignupBucketId: 13 });
  checkOnbBucketValueAndSetBucketValues({ bucketInfo });
  expect(assigned().askAI).toBe('1 remote');
  expect(assigned()).not.toHaveProperty('preSignupBucketId');
});

test('without remote configuration what is set stays, whatever may be replaced', () => {
  // This path looks only at whether a bucket is set, so even askAI, which remote values may
  // replace, is left alone.
  const bucketInfo = { ...initialState, askAI: 1, isAskAIBucketSet: true };
  logAndSetGivenBucketValues({ bucketInfo });
  expect(assigned()).not.toHaveProperty('askAI');
  expect(assigned().gtsBucketId).toBe('3 fallback_error');
});

// A missing onboarding value counts as off, so 13 is taken as submitted. With 6 the row decides
// the onboarding buckets and 12 is dropped, while askAI, not submitted, gets its default.
test.each<[BucketValues, Record<string, string>]>([
  [
    { onbBucketId: 0, askAI: 1 },
    { askAI: '1 manual', preSignupBucketId: '6 manual' },
  ],
  [{ preSignupBucketId: 13 }, { onbBucketId: '0 manual', preSignupBucketId: '13 manual' }],
  [
    { onbBucketId: 6, preSignupBucketId: 12 },
    { preSignupBucketId: '6 onb_sub_manual', askAI: '0 manual' },
  ],
])('testers submit %j', (bucketValues, expected) => {
  setBucketValuesFromLocalRemoteConfigOverlay({ bucketInfo: initialState, bucketValues });
  expect(assigned()).toMatchObject(expected);
});

// "default" is no bucket name, so it yields an empty object: the defaults apply and no overlay is
// needed. Unknown names, empty values and values outside the bucket are dropped one by one.
test.each([
  [undefined, undefined],
  ['', undefined],
  ['default', {}],
  ['preSignupBucketId=13, askAI=1', { preSignupBucketId: 13, askAI: 1 }],
  ['preSignupBucketId=99,askAI=,unknown=1,cpaReport=x', {}],
])('the build setting %j stands for %j', (text, values) => {
  expect(readPresetBuckets(text)).toEqual(values);
});

// Defaults are assigned without being checked, so a wrong one would go unnoticed at run time.
test('every default is a value that its bucket knows', () => {
  for (const [key, value] of Object.entries(DEFAULTS))
    expect(Object.values(BUCKET_NAME_DATA_MAP[key as BucketKey].bucketValues)).toContain(value);
});
