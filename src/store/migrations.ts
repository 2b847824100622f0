/*
 * Brings a saved state of an older version up to the current one in numbered steps.
 * `createMigrate` takes the stored snapshot or, failing that, the older copy in the key-value
 * store, and `migrateState` then runs the steps after its version in ascending order, each on the
 * result of the one before. Steps return a new state, or the same one when nothing applies, and
 * leave their input unaltered, so a failed step can simply be dropped. The bucket steps are built
 * by `moveBucket`, which also reports each move to analytics.
 */
import {
  CONNECT_STATEMENT_BUCKET_ID,
  CPA_ADVICE_V2_QUESTION,
  GTS_BUCKET_ID,
  ONB_BUCKET_ID,
  ONBOARDING_QUESTION,
  PLAID_DROP_OFF_BUCKETS,
  POST_PLAID_BUCKETS,
  PRE_SIGNUP_BUCKETS,
} from '@/constants/buckets';
import {
  onboardingQuestionIdToTaxProfileQuestionIdMap,
  TAX_PROFILE_QUESTIONS,
} from '@/constants/taxProfileVocabulary';
import { appVersion } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import { analyticsLog } from './analyticsOutlet';
import { isRecord, readSnapshot, type SavedState, SNAPSHOT_KEY, type Snapshot } from './snapshot';

type Migration = {
  /** Slices without which there is nothing to bring up to date. */
  needs?: readonly string[];
  change: (state: SavedState) => SavedState;
};
/**
 * Keys are the versions that the steps lead to. There must be an entry for each number up to the
 * current version, because the loop in `migrateState` reads them without a check.
 */
export type MigrationTable = Readonly<Record<number, Migration>>;

/**
 * Runs before any state has been chosen, so it can report only the app version, not the year or
 * version kept in a snapshot.
 */
const logSource = (short_desc: string, platformsInfo?: Record<string, boolean>) =>
  analyticsLog({
    eventName: 'debug',
    finalParams: { short_desc, appVersion },
    paramsWithAppVersion: { appVersion },
    ...(platformsInfo && { platformsInfo }),
  });

export const logMigrationDebugEvent = ({
  state,
  short_desc,
  extraParams,
}: {
  state: SavedState;
  short_desc: string;
  extraParams: Record<string, unknown>;
}) => {
  // `appVersion` is that of the running app, whereas `codePushVersion` is what the snapshot
  // recorded and is left out when it recorded none.
  const standard = {
    appVersion,
    ...(state.appVersion !== undefined && { codePushVersion: state.appVersion }),
    selectedYear: state.appYear,
  };
  // `standard` is spread last, so an extra parameter of the same name cannot replace its values.
  analyticsLog({
    eventName: 'debug',
    finalParams: { short_desc, ...extraParams, ...standard },
    platformsInfo: { mixpanel: false },
    paramsWithAppVersion: standard,
  });
};

/** The value inside nested records; nothing where older versions left something else. */
const valueAt = (value: unknown, ...[key, ...deeper]: (string | number)[]): unknown => {
  // The path is used up, so whatever was reached is the result, null included.
  if (key === undefined) return value;
  return isRecord(value) ? valueAt(value[key], ...deeper) : undefined;
};

/**
 * Gives an empty record for anything that is not a record, so callers can spread the result or
 * look up keys without a check.
 */
const fieldsAt = (value: unknown, ...path: (string | number)[]): Record<string, unknown> => {
  const found = valueAt(value, ...path);
  return isRecord(found) ? found : {};
};

/** A copy of the state with fields of one slice replaced. */
const withFields = (state: SavedState, slice: string, fields: object): SavedState => ({
  ...state,
  [slice]: { ...fieldsAt(state, slice), ...fields },
});

/**
 * `withFields` replaces `answers` as a whole, so the stored ones are spread in first. An answer
 * given here replaces the entire entry with its id, question text included.
 */
const withAnswers = (state: SavedState, answers: object) =>
  withFields(state, 'onboardingQuestions', {
    answers: { ...fieldsAt(state, 'onboardingQuestions', 'answers'), ...answers },
  });

const currentQuestionOf = (state: SavedState, slice: string) =>
  valueAt(state, slice, 'currentQuestionId');

const withQuestion = (state: SavedState, slice: string, currentQuestionId: number) =>
  withFields(state, slice, { currentQuestionId });

const addAnswer = (id: number, question: string, answer: unknown): Migration['change'] => {
  return (state) => withAnswers(state, { [id]: { question, answer } });
};

/** Replaces answers of the older question set, each worked out from the stored one. */
const reviseAnswers = (revisions: Record<number, (answer: unknown) => unknown>) => {
  return (state: SavedState) => {
    const answers = valueAt(state, 'onboardingQuestions', 'answers');
    // `needs` vouches for the slice only, not for the answers in it. Without them nothing is
    // revised, whereas `addAnswer` would create them.
    if (!isRecord(answers)) return state;
    // Only `answer` changes and the question text stays. An id that is not stored yet gets an
    // entry too, with whatever the revision makes of undefined.
    const revised = Object.entries(revisions).map(([id, revise]) => [
      id,
      { ...fieldsAt(answers, id), answer: revise(valueAt(answers, id, 'answer')) },
    ]);
    return withAnswers(state, Object.fromEntries(revised));
  };
};

/**
 * For 'internet', `{ internet: { percentageUsed: 60 } }` gives 60 and a plain 40 stays 40. A
 * missing percentage gives null, but a stored 0 is kept.
 */
const percentageOf = (kind: string) => (answer: unknown) =>
  typeof answer === 'number' ? answer : (valueAt(answer, kind, 'percentageUsed') ?? null);

/**
 * A missing id turns into NaN, finds nothing in the map and so ends at the fallback, like an id
 * without a successor.
 */
const newQuestionId = (legacyId: unknown, fallback: number): number =>
  onboardingQuestionIdToTaxProfileQuestionIdMap[Number(legacyId)] ?? fallback;

type BucketMove = {
  bucket: string;
  /**
   * Values to be replaced. Any other value stays, also one that is missing.
   */
  retired: readonly number[];
  current: number;
  event: string;
  /** The question flow that starts anew with the bucket's current value. */
  restart?: { slice: string; questionId: number };
  paramNames?: readonly [string, string];
};

/**
 * With a restart the flow's slice is needed as well: if it is missing, the bucket is not moved
 * either, so the two cannot get out of step.
 */
const moveBucket = ({ bucket, retired, current, event, restart, paramNames }: BucketMove) => ({
  needs: restart ? ['bucketInfo', restart.slice] : ['bucketInfo'],
  change: (state: SavedState) => {
    const old = valueAt(state, 'bucketInfo', bucket);
    // The comparison is strict, so a bucket stored as text would not match.
    if (!retired.some((value) => value === old)) return state;
    const [oldName, newName] = paramNames ?? ['oldBucket', 'newBucket'];
    const extraParams: Record<string, unknown> = { [oldName]: old, [newName]: current };
    let moved = withFields(state, 'bucketInfo', { [bucket]: current });
    if (restart) {
      // Read from the state before the move, so that the event tells where the person was. With
      // bucket 7 at question 22, it reports 7 to 6 and 22 to 40.
      extraParams.oldQuestionId = currentQuestionOf(state, restart.slice);
      extraParams.newQuestionId = restart.questionId;
      moved = withQuestion(moved, restart.slice, restart.questionId);
    }
    // Sent only once the new state is complete. It gets the old state, from which the year and
    // version are taken.
    logMigrationDebugEvent({ state, short_desc: event, extraParams });
    return moved;
  },
});

const Q = ONBOARDING_QUESTION;
const T = TAX_PROFILE_QUESTIONS;
const PRE_SIGNUP_FLOW = 'initialOnboardingQuestions';
const TAX_INFO_FLOW = 'taxInfoRTOnboardingQuestions';
const oldAnswers = { needs: ['onboardingQuestions'] };

/**
 * Where an answer goes, where it came from, and what stands in for it when none was stored.
 */
const PRE_SIGNUP_ANSWERS: readonly [to: number, from: number, unanswered: unknown][] = [
  [T.INTENT, Q.INTENT, []],
  [T.WORK_TYPE, Q.WORK_TYPE, []],
  [T.WFH, Q.WFH, ''],
  [T.TRAVEL, Q.TRAVEL, []],
  [T.MEALS, Q.MEALS, ''],
  [T.PERSONAL_DEDUCTIONS, Q.PERSONAL_DEDUCTIONS, []],
  [T.PROFESSION, Q.PROFESSION, []],
];

/** Each entry brings a snapshot of the version before it to its own. */
export const migrations: MigrationTable = {
  1: {
    ...oldAnswers,
    change: (state) =>
      withAnswers(state, {
        [Q.FILED_TAXES]: {
          question: 'Have you filed your tax return for previous year?',
          answer: { year2020: true, year2021: false },
        },
        [Q.DEDUCTION_QUESTION_FOR_CPA]: {
          question: 'Which deductions would you like CPA advice on?',
          answer: [],
        },
      }),
  },
  2: { ...oldAnswers, change: addAnswer(Q.INTENT, 'How can we help?', []) },
  3: { ...oldAnswers, change: addAnswer(Q.CPA_ADVICE_V2, CPA_ADVICE_V2_QUESTION, []) },
  4: {
    ...oldAnswers,
    change: addAnswer(Q.FILED_TAX_EXTENSION, 'Have you filed for a tax extension?', ''),
  },
  5: { ...oldAnswers, change: addAnswer(Q.OTHER_INCOME, 'Income from all other sources', '') },
  6: { change: (state) => state },
  7: { change: (state) => withFields(state, 'persistedUserData', { isAppFirstOpened: true }) },
  8: {
    ...oldAnswers,
    change: reviseAnswers({
      // `??` fills in only what is missing, so answers already given, even empty ones, are kept.
      [Q.QTC_LAST_YEAR_TAX_FILING_STATUS]: (answer) => answer ?? '',
      [Q.QTC_LAST_YEAR_TAX_AMOUNT]: (answer) => answer ?? {},
      [Q.QTC_LAST_YEAR_AGI]: (answer) => answer ?? '',
      [Q.QTC_SPOUSE_LAST_YEAR_TAX_AMOUNT]: (answer) => answer ?? {},
    }),
  },
  9: {
    ...oldAnswers,
    change: reviseAnswers({
      [Q.PHONE_PCT]: percentageOf('phone'),
      [Q.INTERNET_PCT]: percentageOf('internet'),
      [Q.PHONE_INTERNET_PCT]: percentageOf('phoneInternet'),
    }),
  },
  10: {
    needs: [PRE_SIGNUP_FLOW, TAX_INFO_FLOW],
    // Answers are copied, not moved: the old slice keeps its own. That slice is not in `needs`,
    // since without it each question simply gets its unanswered value.
    change: (state) => {
      const moved = PRE_SIGNUP_ANSWERS.map(([to, from, unanswered]) => [
        to,
        { answer: valueAt(state, 'onboardingQuestions', 'answers', from, 'answer') ?? unanswered },
      ]);
      const preSignup = newQuestionId(currentQuestionOf(state, PRE_SIGNUP_FLOW), T.INTENT);
      const taxInfo = newQuestionId(currentQuestionOf(state, TAX_INFO_FLOW), T.FREELANCE_TIME);
      const answered = withFields(state, 'preSignUpQuestions', Object.fromEntries(moved));
      return withQuestion(
        withQuestion(answered, PRE_SIGNUP_FLOW, preSignup),
        TAX_INFO_FLOW,
        taxInfo,
      );
    },
  },
  11: {
    change: (state) =>
      withFields(state, 'preSignUpQuestions', { [T.ANNUAL_INCOME_RANGE]: { answer: '' } }),
  },
  12: {
    needs: [TAX_INFO_FLOW],
    // Both income questions, 13 and 44, lead to question 36. Any other position stays.
    change: (state) =>
      [T.FREELANCE_INCOME, T.W2_INCOME].some((id) => id === currentQuestionOf(state, TAX_INFO_FLOW))
        ? withQuestion(state, TAX_INFO_FLOW, T.FREELANCE_TIME)
        : state,
  },
  13: {
    // Needs nothing, so it creates `bucketInfo` where there was none, and the later steps that
    // need this slice can then run. `??` keeps a bucket 0.
    change: (state) =>
      withFields(state, 'bucketInfo', {
        onbBucketId: valueAt(state, 'bucketInfo', 'preSignupBucketId') ?? ONB_BUCKET_ID.OFF,
        isOnbBucketSet: true,
      }),
  },
  14: {
    needs: ['bucketInfo', PRE_SIGNUP_FLOW],
    change: (state) =>
      valueAt(state, 'bucketInfo', 'preSignupBucketId') === PRE_SIGNUP_BUCKETS.K &&
      currentQuestionOf(state, PRE_SIGNUP_FLOW) === T.INTENT
        ? withQuestion(state, PRE_SIGNUP_FLOW, T.WORK_TYPE)
        : state,
  },
  15: moveBucket({
    bucket: 'plaidDropOffBucketId',
    retired: [PLAID_DROP_OFF_BUCKETS.A, PLAID_DROP_OFF_BUCKETS.B],
    current: PLAID_DROP_OFF_BUCKETS.C,
    event: 'plaidDropOffBucketIdMigration',
    paramNames: ['oldPlaidDropOffBucketId', 'newPlaidDropOffBucketId'],
  }),
  16: moveBucket({
    bucket: 'gtsBucketId',
    retired: [
      GTS_BUCKET_ID.NONE,
      GTS_BUCKET_ID.BEFORE_PAYMENT,
      GTS_BUCKET_ID.ANALYSIS_HOOK,
      GTS_BUCKET_ID.ACTIVATION_DROPPED_OF_USERS,
    ],
    current: GTS_BUCKET_ID.ONB_REVAMP,
    event: 'gtsBucketIdMigrationSuccess',
  }),
  17: moveBucket({
    bucket: 'postPlaidBucketId',
    retired: [POST_PLAID_BUCKETS.A, POST_PLAID_BUCKETS.B, POST_PLAID_BUCKETS.C],
    current: POST_PLAID_BUCKETS.ONB_REVAMP,
    event: 'postPlaidBucketIdMigrationSuccess',
    restart: { slice: TAX_INFO_FLOW, questionId: T.MEANWHILE_INTRO_SCREEN },
  }),
  18: moveBucket({
    bucket: 'connectStatementBucketId',
    retired: [
      CONNECT_STATEMENT_BUCKET_ID.ONLY_PLAID,
      CONNECT_STATEMENT_BUCKET_ID.PLAID_AND_EMAIL,
      CONNECT_STATEMENT_BUCKET_ID.MANUAL_EXPENSE,
      CONNECT_STATEMENT_BUCKET_ID.LINK_LATER,
      CONNECT_STATEMENT_BUCKET_ID.LINK_LATER_V2,
      CONNECT_STATEMENT_BUCKET_ID.ACTIVATION_BEFORE_LINKING,
      CONNECT_STATEMENT_BUCKET_ID.ACCOUNT_LINK_REPEAT_USER,
    ],
    current: CONNECT_STATEMENT_BUCKET_ID.ONB_REVAMP,
    event: 'connectStatementBucketIdMigrationSuccess',
  }),
  19: moveBucket({
    bucket: 'preSignupBucketId',
    retired: [
      PRE_SIGNUP_BUCKETS.A,
      PRE_SIGNUP_BUCKETS.B,
      PRE_SIGNUP_BUCKETS.C,
      PRE_SIGNUP_BUCKETS.D,
      PRE_SIGNUP_BUCKETS.E,
      PRE_SIGNUP_BUCKETS.G,
      PRE_SIGNUP_BUCKETS.H,
      PRE_SIGNUP_BUCKETS.I,
      PRE_SIGNUP_BUCKETS.J,
    ],
    current: PRE_SIGNUP_BUCKETS.ONB_REVAMP,
    event: 'preSignupBucketIdMigrationSuccess',
    restart: { slice: PRE_SIGNUP_FLOW, questionId: T.INTENT },
  }),
};

/** Versions before this one kept the snapshot in the key-value store. */
const readOlderCopy = async (): Promise<Snapshot | undefined> => {
  try {
    const text = await keyValueStore.getItem(SNAPSHOT_KEY);
    const older = text === null ? undefined : readSnapshot(text);
    // Unreadable text is thrown into the same `catch` as a failed read, so that it is reported as
    // an error and not as an empty store.
    if (text !== null && !older) throw new Error('The older copy cannot be read');
    logSource(older ? 'UsingKeyValueStorage' : 'EmptyKeyValueStorage');
    return older;
  } catch {
    logSource('ErrorKeyValueStorage');
    return undefined;
  }
};

const migrateState = (
  table: MigrationTable,
  { version, state }: Snapshot,
  currentVersion: number,
): SavedState => {
  let migrated = state;
  // A snapshot of the current version or a newer one passes through without a step.
  for (let next = version + 1; next <= currentVersion; next++) {
    const { needs = [], change } = table[next];
    // Looks at the state migrated so far, so a slice created by an earlier step counts. A skipped
    // step is not made up for later, because the result is given the current version all the same.
    if (!needs.every((slice) => isRecord(migrated[slice]))) continue;
    try {
      // Assigned only when the step succeeds. After a throw the next step goes on from the last
      // good state.
      migrated = change(migrated);
    } catch {
      // One damaged slice must not cost the user all the others.
    }
  }
  return migrated;
};

/** The step between the stored snapshot and the store: picks the source and brings it up to date. */
export const createMigrate =
  (table: MigrationTable) =>
  async (stored: Snapshot | undefined, currentVersion: number): Promise<Snapshot | undefined> => {
    if (stored) logSource('UsingFSStorage', { mixpanel: false });
    else logSource('EmptyFSStorage');
    // The older copy is read only when nothing was stored. With neither, the result is undefined
    // and no steps run.
    const source = stored ?? (await readOlderCopy());
    return (
      source && { version: currentVersion, state: migrateState(table, source, currentVersion) }
    );
  };
