/*
 * Keeps the answers of each user under a key of their own, with the user's id stored again beside
 * them. Reading checks this id, because the former shared key may hold somebody else's answers.
 */
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';

import {
  getItemFromKeyValueStore,
  removeItemFromKeyValueStore,
  setItemToKeyValueStore,
} from './keyValueStore';

export const UNSENT_ANSWERS_KEY = 'unsentPreSignUpAnswers';

export type UnsentAnswer = TaxProfileQuestionAnswer;

/** Earlier versions kept those of one person only. */
type Stored = { userId: number; answers: readonly UnsentAnswer[] };

const keyOf = (userId: number) => `${UNSENT_ANSWERS_KEY}.${userId}`;

/** What somebody answered before the sign-up, until the backend has it. */
export const keepUnsentAnswers = (userId: number, answers: Stored['answers']) =>
  setItemToKeyValueStore(keyOf(userId), { userId, answers } satisfies Stored);

const isAnswer = (entry: Partial<UnsentAnswer> | null): entry is UnsentAnswer =>
  Number.isInteger(entry?.question_id);

/**
 * Undefined means that nothing of this user stands there, while an empty list counts as found and
 * ends the search in readUnsentAnswers.
 */
const read = async (key: string, userId: number): Promise<UnsentAnswer[] | undefined> => {
  const stored = (await getItemFromKeyValueStore(key)) as Partial<Stored> | null;
  return stored?.userId === userId && Array.isArray(stored.answers)
    ? stored.answers.filter(isAnswer)
    : undefined;
};

export const forgetUnsentAnswers = async (userId: number) => {
  const isInFormerPlace = await read(UNSENT_ANSWERS_KEY, userId);
  // The shared key goes only if its answers are this user's. Failures are swallowed one by one, so
  // the first cannot prevent the second removal.
  for (const key of [keyOf(userId), ...(isInFormerPlace ? [UNSENT_ANSWERS_KEY] : [])])
    await removeItemFromKeyValueStore(key).catch(() => undefined);
};

export const readUnsentAnswers = async (userId: number): Promise<UnsentAnswer[]> =>
  (await read(keyOf(userId), userId)) ?? (await read(UNSENT_ANSWERS_KEY, userId)) ?? [];
