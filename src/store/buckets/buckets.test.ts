/*
 * Checks that the bucket table, the setters, the store and the link parser agree with each other.
 * The tests share one store, and the first leaves every bucket set, so the later ones dispatch
 * what they need themselves.
 */
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { store } from '@/store';
import {
  allBucketIdSelectors,
  areAllBucketIdsSet,
  BUCKET_NAME_DATA_MAP,
  BUCKET_NAMES,
  isValueOfBucket,
  ONB_BUCKET_TO_SUB_BUCKET_MAP,
  readBucketValuesOfLink,
} from '.';

const { INTENT, WORK_TYPE } = TAX_PROFILE_QUESTIONS;

const keys = Object.values(BUCKET_NAMES);

test('every bucket starts from its default, unset, and each setter changes its own value alone', () => {
  expect(keys).toHaveLength(13);
  expect(Object.keys(BUCKET_NAME_DATA_MAP)).toEqual(keys);
  for (const key of keys) {
    const { bucketValues, defaultBucketValue, isBucketSetName, setBucketId } =
      BUCKET_NAME_DATA_MAP[key];
    const before = store.getState().bucketInfo;
    // Holds up to the last round, where twelve of the thirteen flags are set: a single missing one
    // is enough.
    expect(areAllBucketIdsSet(before)).toBe(false);
    expect(before).toMatchObject({ [key]: defaultBucketValue, [isBucketSetName]: false });
    expect(isValueOfBucket(key, defaultBucketValue)).toBe(true);

    // Setting the default again would not show that the value changes.
    const value = Object.values(bucketValues).find((known) => known !== defaultBucketValue);
    store.dispatch(setBucketId(value as number));
    expect(store.getState().bucketInfo).toEqual({
      ...before,
      [key]: value,
      [isBucketSetName]: true,
    });
  }
  expect(areAllBucketIdsSet(store.getState().bucketInfo)).toBe(true);
});

test('a new pre-sign-up bucket takes the questions back to its first one', () => {
  const question = () => store.getState().initialOnboardingQuestions.currentQuestionId;
  // 11 first moves the question away, so that the return to the intent question with 6 is a real
  // change.
  store.dispatch(BUCKET_NAME_DATA_MAP.preSignupBucketId.setBucketId(11));
  expect(question()).toBe(WORK_TYPE);
  store.dispatch(BUCKET_NAME_DATA_MAP.preSignupBucketId.setBucketId(6));
  expect(question()).toBe(INTENT);
  expect(allBucketIdSelectors(store.getState()).preSignupBucketId).toBe(6);
});

test('the onboarding family follows the onboarding bucket where it has a row', () => {
  const rows = [0, 6, 14, 11, 5].map((value) => {
    const row = ONB_BUCKET_TO_SUB_BUCKET_MAP.get(value);
    return row && Object.values(row);
  });
  // The columns follow the key order of the rows: 14 differs from the row of 0 only in its own
  // number and the pre-sign-up value 11. 11 and 5 have no row.
  expect(rows).toEqual([[0, 6, 6, 4, 3], [6, 6, 6, 4, 3], [14, 11, 6, 4, 3], undefined, undefined]);
});

// "gtsFlow" is no name that a link may use, so its 3 is dropped. "6abc", " 6", "6.5" and "0x4"
// fail because only plain digits are read, and 99 because the bucket does not know it.
test.each([
  ['onbFlow-6|plaid-8', { onbBucketId: 6, connectStatementBucketId: 8 }],
  ['preSignup-13|postPlaid-4|gtsFlow-3', { preSignupBucketId: 13, postPlaidBucketId: 4 }],
  ['onbFlow-5|preSignup-99|plaid-|postPlaid', {}],
  ['onbFlow-6abc|preSignup- 6|plaid-6.5|postPlaid-0x4', {}],
  ['constructor-1|__proto__-1|', {}],
  ['', {}],
])('a link with "%s" sets only known values of known buckets', (text, expected) => {
  const found = readBucketValuesOfLink(text).map(({ key, value }) => [key, value]);
  expect(Object.fromEntries(found)).toEqual(expected);
});
