/*
 * Stores two lists of levels and derives from one of them whether onboarding is complete. Each
 * action brings a full list that replaces the stored one, so the flag returns to false when a
 * later list has neither finishing level.
 */
import { SET_LEVEL_REACHED, SET_PRE_LOGIN_LEVEL } from '../actionTypes';

export type LevelsProgress = {
  /** In the order first reached; the empty text and an absent value both mean none yet. */
  levelsReached?: string[] | '';
  isOnboardingComplete: boolean;
  preLoginLevels: string[];
};

export const initialState: LevelsProgress = {
  levelsReached: '',
  isOnboardingComplete: false,
  preLoginLevels: [],
};

/**
 * One of the two is enough.
 */
const LEVELS_THAT_COMPLETE_ONBOARDING = ['PossibleCards', 'tabBarScreens'];

export type LevelsReachedAction =
  | { type: typeof SET_LEVEL_REACHED; payload?: string[] | null }
  | { type: typeof SET_PRE_LOGIN_LEVEL; payload: string[] };

export const levelsReached = (
  state = initialState,
  action: LevelsReachedAction,
): LevelsProgress => {
  switch (action.type) {
    case SET_LEVEL_REACHED: {
      // Null becomes undefined, which counts as no levels; an empty list is truthy and stays a
      // list.
      const levels = action.payload || undefined;
      return {
        ...state,
        levelsReached: levels,
        isOnboardingComplete: LEVELS_THAT_COMPLETE_ONBOARDING.some((name) =>
          levels?.includes(name),
        ),
      };
    }
    case SET_PRE_LOGIN_LEVEL:
      return { ...state, preLoginLevels: action.payload };
    default:
      return state;
  }
};
