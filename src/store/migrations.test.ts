/*
 * Runs snapshots of older versions through the real migration table up to version 19 and checks
 * both the state that comes out and the analytics events sent on the way. `from` starts at a given
 * version and returns the migrated state alone, while calls to `migrate` with undefined exercise
 * the fallback to the key-value store. Events gather in one shared list that `told` reduces to
 * their short descriptions. That list and the stored older copy outlive a single test, so both are
 * cleared before each one.
 */
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import { type AnalyticsRecord, bindAnalyticsLog } from './analyticsOutlet';
import { createMigrate, migrations } from './migrations';
import type { SavedState } from './snapshot';

const migrate = createMigrate(migrations);
/**
 * The target is fixed at 19, so the start version decides which steps run: from 16 it is 17, 18
 * and 19, from 18 only the last.
 */
const from = async (version: number, state: SavedState) =>
  (await migrate({ version, state }, 19))?.state;

const events: AnalyticsRecord[] = [];
bindAnalyticsLog((event) => events.push(event));
const told = () => events.map(({ finalParams }) => finalParams.short_desc);

beforeEach(async () => {
  // Emptied in place, because the bound listener keeps pushing into this same array.
  events.length = 0;
  // A copy left behind by one test would otherwise be picked up by a later one that migrates
  // without a snapshot.
  await keyValueStore.removeItem('root');
});

/**
 * `status` is there to show that fields beside the answers survive the steps that rewrite them.
 */
const answersOf = (answers: object) => ({ onboardingQuestions: { status: 'idle', answers } });
const flows = (preSignup: number, taxInfo: number) => ({
  initialOnboardingQuestions: { currentQuestionId: preSignup, deductionCategoriesCount: 2 },
  taxInfoRTOnboardingQuestions: { currentQuestionId: taxInfo },
});

test('a snapshot of the first version gets all answers that came later', async () => {
  const migrated = await from(0, {
    ...answersOf({ 1: { question: 'Home?', answer: 'Yes' }, 8: { answer: { phone: {} } } }),
    ...flows(15, 6),
  });
  // `toEqual` covers the whole state, so a slice added by mistake fails too. The phone answer held
  // no percentage and becomes null, the 'Yes' of old question 1 is copied to question 23 of the
  // new set, and pre-sign-up question 15 becomes 5.
  expect(migrated).toEqual({
    ...answersOf({
      1: { question: 'Home?', answer: 'Yes' },
      8: { answer: null },
      9: { answer: null },
      10: { answer: null },
      22: {
        question: 'Have you filed your tax return for previous year?',
        answer: { year2020: true, year2021: false },
      },
      23: { question: 'Which deductions would you like CPA advice on?', answer: [] },
      24: { question: 'How can we help?', answer: [] },
      25: { question: 'What help would you need from CPAs?', answer: [] },
      26: { question: 'Income from all other sources', answer: '' },
      27: { question: 'Have you filed for a tax extension?', answer: '' },
      29: { answer: '' },
      30: { answer: {} },
      31: { answer: '' },
      32: { answer: {} },
    }),
    ...flows(5, 36),
    persistedUserData: { isAppFirstOpened: true },
    preSignUpQuestions: {
      21: { answer: [] },
      22: { answer: [] },
      23: { answer: 'Yes' },
      27: { answer: [] },
      29: { answer: '' },
      30: { answer: [] },
      40: { answer: [] },
      58: { answer: '' },
    },
    bucketInfo: { onbBucketId: 0, isOnbBucketSet: true },
  });
});

const answers = (given: object) => ({ onboardingQuestions: { answers: given } });
const bucket = (given: object) => ({ bucketInfo: given });
const preSignupAt = (id: number) => ({ initialOnboardingQuestions: { currentQuestionId: id } });
const taxInfoAt = (id: number) => ({ taxInfoRTOnboardingQuestions: { currentQuestionId: id } });

// Columns are the title, the start version, the state, the expected part of the result and the
// expected events. A row starts just before the step it is about, but the later steps run as well.
// From 12, for example, step 13 copies bucket 11 to `onbBucketId`, step 14 moves question 40 to
// 21, and step 19 leaves both alone because 11 is not retired.
test.each<[string, number, SavedState, SavedState, string[]]>([
  [
    'percentages become plain numbers',
    8,
    answers({
      8: { question: 'q', answer: 40 },
      9: { answer: { internet: { percentageUsed: 60 } } },
    }),
    answers({ 8: { question: 'q', answer: 40 }, 9: { answer: 60 }, 10: { answer: null } }),
    [],
  ],
  [
    'a pre-sign-up question without a successor starts anew',
    9,
    { ...preSignupAt(6), ...taxInfoAt(17) },
    { ...preSignupAt(40), ...taxInfoAt(36) },
    [],
  ],
  ['an income question leaves the tax-info flow', 11, taxInfoAt(13), taxInfoAt(36), []],
  [
    'the onboarding bucket is the pre-sign-up one, and its first question moves',
    12,
    { ...bucket({ preSignupBucketId: 11 }), ...preSignupAt(40) },
    {
      ...bucket({ preSignupBucketId: 11, onbBucketId: 11, isOnbBucketSet: true }),
      ...preSignupAt(21),
    },
    [],
  ],
  [
    'the retired drop-off bucket',
    14,
    bucket({ plaidDropOffBucketId: 1 }),
    bucket({ plaidDropOffBucketId: 3 }),
    ['plaidDropOffBucketIdMigration'],
  ],
  [
    'the retired tour bucket 0',
    15,
    bucket({ gtsBucketId: 0 }),
    bucket({ gtsBucketId: 3 }),
    ['gtsBucketIdMigrationSuccess'],
  ],
  [
    'retired buckets take their question flows to the start',
    16,
    {
      ...bucket({ postPlaidBucketId: 2, connectStatementBucketId: 6, preSignupBucketId: 2 }),
      ...preSignupAt(22),
      ...taxInfoAt(5),
    },
    {
      ...bucket({ postPlaidBucketId: 4, connectStatementBucketId: 6, preSignupBucketId: 6 }),
      ...preSignupAt(40),
      ...taxInfoAt(100004),
    },
    ['postPlaidBucketIdMigrationSuccess', 'preSignupBucketIdMigrationSuccess'],
  ],
  [
    'current buckets stay',
    13,
    {
      ...bucket({
        plaidDropOffBucketId: 3,
        gtsBucketId: null,
        postPlaidBucketId: 4,
        connectStatementBucketId: 8,
        preSignupBucketId: 12,
      }),
      ...preSignupAt(40),
      ...taxInfoAt(5),
    },
    {
      ...bucket({
        plaidDropOffBucketId: 3,
        gtsBucketId: null,
        postPlaidBucketId: 4,
        connectStatementBucketId: 8,
        preSignupBucketId: 12,
      }),
      ...preSignupAt(40),
      ...taxInfoAt(5),
    },
    [],
  ],
])('%s (from version %i)', async (_, version, state, expected, expectedEvents) => {
  // A partial match, since steps without needs add slices that a row does not list, such as
  // `bucketInfo` from step 13.
  expect(await from(version, state)).toMatchObject(expected);
  // The first event names the source of the snapshot and is the same for each row, so it is left
  // out.
  expect(told().slice(1)).toEqual(expectedEvents);
});

test('a snapshot without the slices that a change needs keeps what it has', async () => {
  // From 13 on each step needs `bucketInfo`, so nothing is added and the exact comparison holds.
  // Starting at 12 would let step 13 create that slice.
  expect(await from(13, { appYear: 2021 })).toEqual({ appYear: 2021 });
  // A null slice counts as missing: the steps that need the answers are skipped, while step 7,
  // which needs nothing, still adds its field.
  expect(await from(0, { appYear: 2021, onboardingQuestions: null })).toMatchObject({
    appYear: 2021,
    onboardingQuestions: null,
    persistedUserData: { isAppFirstOpened: true },
  });
});

test('a moved bucket is told with the old and new value and the session of the snapshot', async () => {
  await from(18, { ...bucket({ preSignupBucketId: 7 }), ...preSignupAt(22), appYear: 2022 });
  // The snapshot has no `appVersion` of its own, so no `codePushVersion` is expected here.
  const standard = { appVersion: device.appVersion, selectedYear: 2022 };
  // Index 1, because the event about the source comes first.
  expect(events[1]).toEqual({
    eventName: 'debug',
    finalParams: {
      short_desc: 'preSignupBucketIdMigrationSuccess',
      oldBucket: 7,
      newBucket: 6,
      oldQuestionId: 22,
      newQuestionId: 40,
      ...standard,
    },
    platformsInfo: { mixpanel: false },
    paramsWithAppVersion: standard,
  });
});

test('without a snapshot the copy of older versions is used, when there is one', async () => {
  expect(await migrate(undefined, 19)).toBeUndefined();
  expect(told()).toEqual(['EmptyFSStorage', 'EmptyKeyValueStorage']);

  // `beforeEach` does not run between the parts of one test, so the events are cleared by hand.
  events.length = 0;
  // Question 44 is one of the two income questions that step 12 sends to 36, which proves that the
  // older copy is migrated and not just returned.
  const older = { version: 11, state: taxInfoAt(44) };
  await keyValueStore.setItem('root', JSON.stringify(older));
  expect(await migrate(undefined, 19)).toMatchObject({ version: 19, state: taxInfoAt(36) });
  expect(told()).toEqual(['EmptyFSStorage', 'UsingKeyValueStorage']);

  events.length = 0;
  // The older copy is still stored at this point, so the undefined result comes from the failed
  // read and not from an empty store.
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('locked'));
  expect(await migrate(undefined, 19)).toBeUndefined();
  expect(told()).toEqual(['EmptyFSStorage', 'ErrorKeyValueStorage']);
});

test('a current snapshot passes as it is', async () => {
  const state = bucket({ preSignupBucketId: 1 });
  // `toBe` asks for the very same object: with no step to run, the state is not even copied.
  expect(await from(19, state)).toBe(state);
  expect(told()).toEqual(['UsingFSStorage']);
});
