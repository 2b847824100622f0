import { isBlank } from '../../../src/constants/helpers/answers';
import type { Backend } from '../../backend';
import { settleShares } from '../../domain/deductedShares';
import { noteTold } from '../../domain/guesses';
import type { User } from '../../domain/types';
import { userState } from '../../domain/userState';

/**
 * What stays true of a person: who they and their family are, where they live and earn, what they
 * work, and how much of home, phone and internet is for the work. Income, miles and payments belong
 * to one year.
 */
const LASTING = [
  1, 2, 3, 5, 6, 7, 9, 10, 20, 21, 22, 23, 24, 25, 26, 27, 29, 30, 33, 36, 40, 54, 56, 57, 58, 60,
  61, 62, 63,
];

const originsOf = userState((): { inherited: Record<string, number[]> } => ({ inherited: {} }));

/** This year's lasting answers are those of last year until somebody gives others. */
export const followLastYear = ({ now, store }: Backend, user: User) => {
  const year = new Date(now()).getFullYear();
  const before = user.taxAnswers[year - 1];
  if (!before) return;
  const answers = { ...user.taxAnswers[year] };
  const { inherited } = originsOf(user);
  const isFollowing = (id: number) => answers[id] === undefined || inherited[year]?.includes(id);
  const changed = LASTING.filter(
    (id) => !isBlank(before[id]) && isFollowing(id) && answers[id] !== before[id],
  );
  if (changed.length === 0) return;
  for (const id of changed) answers[id] = before[id];
  user.taxAnswers[year] = answers;
  inherited[year] = [...new Set([...(inherited[year] ?? []), ...changed])];
  settleShares(user, now());
  store.save();
};

/** Notes that somebody answers a question for a year, before the answer is stored. */
export const noteAnswer = (
  { now }: Backend,
  user: User,
  [year, id]: [number, number],
  answer: unknown,
) => {
  const { inherited } = originsOf(user);
  const others = (inherited[year] ?? []).filter((one) => one !== id);
  // Whole sections are saved at once, with the boxes that were left empty.
  const isLeftOut = isBlank(answer) && isBlank(user.taxAnswers[year]?.[id]);
  inherited[year] = [...others, ...(isLeftOut ? [id] : [])];
  if (!isLeftOut) noteTold(user, [year, id], now());
};
