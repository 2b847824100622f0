import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';

import {
  getItemFromKeyValueStore,
  removeItemFromKeyValueStore,
  setItemToKeyValueStore,
} from './keyValueStore';

export const UNSENT_ANSWERS_KEY = 'unsentPreSignUpAnswers';

export type UnsentAnswer = TaxProfileQuestionAnswer;

type Stored = { userId: number; answers: readonly UnsentAnswer[] };

/** What somebody answered before the sign-up, until the backend has it. */
export const keepUnsentAnswers = (userId: number, answers: Stored['answers']) =>
  setItemToKeyValueStore(UNSENT_ANSWERS_KEY, { userId, answers } satisfies Stored);

export const forgetUnsentAnswers = () =>
  removeItemFromKeyValueStore(UNSENT_ANSWERS_KEY).catch(() => undefined);

const isAnswer = (entry: Partial<UnsentAnswer> | null): entry is UnsentAnswer =>
  Number.isInteger(entry?.question_id);

/** Somebody else's are dropped. */
export const readUnsentAnswers = async (userId: number): Promise<UnsentAnswer[]> => {
  const stored = (await getItemFromKeyValueStore(UNSENT_ANSWERS_KEY)) as Partial<Stored> | null;
  if (!stored) return [];
  if (stored.userId === userId && Array.isArray(stored.answers))
    return stored.answers.filter(isAnswer);
  await forgetUnsentAnswers();
  return [];
};
