import type { User } from './types';
import { userState } from './userState';

interface Progress {
  /** In the order reached; some more than once. */
  levels: string[];
  screensVisited: string[];
  /** How often nothing was left to review. */
  possibleCompleteCount: number;
  /** Somebody who has finished a review was asked how it went. */
  wasAskedAboutReview: boolean;
  /** The month of which they know how much to set aside, like "2026-09". */
  setAsideShownFor: string;
}

export const progressOf = userState(
  (): Progress => ({
    levels: [],
    screensVisited: [],
    possibleCompleteCount: 0,
    wasAskedAboutReview: false,
    setAsideShownFor: '',
  }),
);

export const isOnboarded = (user: User) =>
  progressOf(user).levels.some((level) => level === 'PossibleCards' || level === 'tabBarScreens');
