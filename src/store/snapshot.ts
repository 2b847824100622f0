import { REDUX_STATUS } from '@/constants/loadStatus';
import type { RootState } from './rootState';

export const SNAPSHOT_KEY = 'root';
export const SNAPSHOT_VERSION = 19;

/** The type of the action that lays the saved state over the store's own. */
export const RESTORED = '@@velmor/RESTORED';

/** What outlives the process. All other slices start anew at every launch. */
export const SAVED_SLICES = [
  'onboardingQuestions',
  'preSignUpQuestions',
  'taxInfoRTOnboardingQuestions',
  'historicalTransactions',
  'total',
  'profile',
  'levelsReached',
  'plaidAccountInfo',
  'popUpDetails',
  'calendlyResponseTime',
  'appYear',
  'lastRestartedMachineTime',
  'fileTaxNudge',
  'initialOnboardingQuestions',
  'userAuthDetails',
  'appUpdatePopupStatus',
  'bucketInfo',
  'webBucketInfo',
  'taxReport',
  'manageReminder',
  'persistedUserData',
  'professions',
  'linkAccountLater',
  'deeplinkInfo',
  'cpaQueriesData',
  'cpaReport',
  'webviewJSON',
] as const satisfies readonly (keyof RootState)[];
type SavedSlice = (typeof SAVED_SLICES)[number];

/** The saved slices as some version of the app wrote them; older ones have other shapes. */
export type SavedState = Record<string, unknown>;
export type Snapshot = { version: number; state: SavedState };

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Nothing when the text is damaged or was written by a newer version of the app. */
export const readSnapshot = (text: string): Snapshot | undefined => {
  let read: unknown;
  try {
    read = JSON.parse(text);
  } catch {
    return undefined;
  }
  if (!isRecord(read) || !isRecord(read.state)) return undefined;
  const { version, state } = read;
  const isKnown =
    typeof version === 'number' &&
    Number.isInteger(version) &&
    version >= 0 &&
    version <= SNAPSHOT_VERSION;
  return isKnown ? { version, state } : undefined;
};

/** These load only from a status other than "pending", and a request does not outlive its process. */
const SLICES_WITH_REQUESTS: readonly string[] = [
  'historicalTransactions',
  'professions',
  'profile',
];

const withoutRunningRequest = (name: string, stored: Record<string, unknown>) =>
  SLICES_WITH_REQUESTS.includes(name) && stored.status === REDUX_STATUS.PENDING
    ? { ...stored, status: REDUX_STATUS.IDLE }
    : stored;

/** A gap among records is damage, and whoever reads the list would stumble over it. */
const withoutGaps = (field: unknown): unknown =>
  Array.isArray(field) &&
  field.includes(null) &&
  field.every((item) => item === null || isRecord(item))
    ? field.filter(isRecord)
    : field;

const repaired = (stored: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(stored).map(([name, field]) => [name, withoutGaps(field)]));

/** Lays every stored field over the slice it belongs to; fields new in this version stay. */
export const mergeSavedState = (state: RootState, saved: SavedState): RootState => {
  const merged: Record<string, unknown> = { ...state };
  for (const name of SAVED_SLICES) {
    const initial: unknown = state[name];
    const stored: unknown = saved[name];
    if (stored === undefined) continue;
    if (!isRecord(initial)) merged[name] = stored;
    else if (isRecord(stored))
      merged[name] = { ...initial, ...withoutRunningRequest(name, repaired(stored)) };
  }
  return merged as RootState;
};

/** The tokens that reopen a bank login stay out of the storage; they are fetched anew. */
const withoutTokens = (info: RootState['plaidAccountInfo']) => ({
  ...info,
  plaidAccounts: info.plaidAccounts?.map(({ public_token: _, ...account }) => account),
});

/** Writes the snapshot's text; a slice that is still the same value is not turned into text again. */
export const createSnapshotWriter = () => {
  const written = new Map<SavedSlice, { slice: unknown; text: string | undefined }>();

  const textOf = (name: SavedSlice, state: RootState) => {
    const slice = state[name];
    const known = written.get(name);
    if (known && known.slice === slice) return known.text;
    const text = JSON.stringify(
      name === 'plaidAccountInfo' ? withoutTokens(state.plaidAccountInfo) : slice,
    );
    written.set(name, { slice, text });
    return text;
  };

  return (state: RootState): string => {
    const slices: string[] = [];
    for (const name of SAVED_SLICES) {
      const text = textOf(name, state);
      if (text !== undefined) slices.push(`${JSON.stringify(name)}:${text}`);
    }
    return `{"version":${SNAPSHOT_VERSION},"state":{${slices.join(',')}}}`;
  };
};
