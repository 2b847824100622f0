import { createTurns } from '@/constants/helpers/turns';
import { getItemFromKeyValueStore, setItemToKeyValueStore } from '@/services/storage/keyValueStore';

import { type ApiError, type ApiResponse, apiGet, apiPost } from './http';
import { currentLogoutCount } from './logoutCount';

type ReachedLevel = { level: string; allow_duplicate: boolean };

const UNSENT_KEY = 'unsentLevels';

// Levels reach the backend in the order in which they were reached: the last one is where the user
// goes on at the next start.
const { inTurn } = createTurns();
const onTheirWay = new Set<ReachedLevel>();

const readUnsent = async (): Promise<ReachedLevel[]> => {
  const stored = await getItemFromKeyValueStore(UNSENT_KEY);
  return Array.isArray(stored) ? stored : [];
};

/** Sending the same again would be refused again, unless only the session was at fault. */
const isRefused = ({ response }: ApiError) =>
  response !== undefined && response.status < 500 && response.status !== 401;

/** Gives the reply to the last level, or fails as it failed; what was not sent is kept. */
const sendInOrder = async (levels: ReachedLevel[]): Promise<ApiResponse | undefined> => {
  const logouts = currentLogoutCount();
  const keep = async (unsent: ReachedLevel[]) => {
    if (logouts === currentLogoutCount()) await setItemToKeyValueStore(UNSENT_KEY, unsent);
  };
  let reply: Promise<ApiResponse> | undefined;
  await keep(levels);
  for (const [index, reached] of levels.entries()) {
    reply = apiPost('/levels_completed/', reached);
    const failure = await reply.then(
      () => undefined,
      (error: ApiError) => error,
    );
    if (failure && !isRefused(failure)) break;
    await keep(levels.slice(index + 1));
  }
  return reply;
};

export const postLevel = (level: string, allowDuplicate?: unknown) => {
  const reached = { level, allow_duplicate: Boolean(allowDuplicate) };
  const logouts = currentLogoutCount();
  onTheirWay.add(reached);
  return inTurn(async () => {
    try {
      if (logouts !== currentLogoutCount()) throw new Error('The user has logged out');
      return await sendInOrder([...(await readUnsent()), reached]);
    } finally {
      onTheirWay.delete(reached);
    }
  });
};

export const getLevels = () => apiGet('/levels_completed/get_levels/');

const withLevel = (levels: string[], { level, allow_duplicate }: ReachedLevel) => {
  const isKnown = allow_duplicate ? levels.at(-1) === level : levels.includes(level);
  return isKnown ? levels : [...levels, level];
};

/** The backend's list, after it was told what it had missed, with what it still does not know. */
export const getAllReachedLevels = (): Promise<string[]> =>
  inTurn(async () => {
    const missed = await readUnsent();
    if (missed.length > 0) await sendInOrder(missed).catch(() => undefined);
    const { data } = await getLevels();
    return [...(await readUnsent()), ...onTheirWay].reduce(withLevel, data);
  });

export const getUserOnboardingQuestion = (params?: object) =>
  apiGet('/onboarding_question/', params);
