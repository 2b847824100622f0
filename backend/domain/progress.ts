import type { User } from './types';
import { userState } from './userState';

interface Progress {
  /** In the order reached; some more than once. */
  levels: string[];
  screensVisited: string[];
  /** How often nothing was left to review. */
  possibleCompleteCount: number;
}

export const progressOf = userState(
  (): Progress => ({ levels: [], screensVisited: [], possibleCompleteCount: 0 }),
);

export const isOnboarded = (user: User) =>
  progressOf(user).levels.some((level) => level === 'PossibleCards' || level === 'tabBarScreens');
