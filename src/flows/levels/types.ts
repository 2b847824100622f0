import type { Send } from './service';

/**
 * What a screen reports to the onboarding machine. Guards read the fields, and the screen that opens
 * next receives them as its parameters.
 */
export type FlowEvent = {
  type: string;
  /** Adds the fields to the parameters that an open route already has, instead of replacing them. */
  merge?: boolean;
  isOnboardingComplete?: boolean;
  areAllTaxInfoQuestionsAnswered?: boolean;
  levelsReached?: string[] | '';
  webSignupFlow?: string | null;
  customIosNotifPopupCount?: number;
  customIosNotifPopupShownAt?: string | null;
  userNotificationResponse?: number;
  prevScreen?: string;
  [field: string]: unknown;
};

export type Guard = (args: { event: FlowEvent }) => boolean;

/** Candidates are tried in order; one without a guard always holds. */
export type Candidate = { target: string; guard?: Guard };
export type Transition = string | Candidate | readonly Candidate[];
export type TransitionMap = Record<string, Transition>;

export type LevelStateConfig = {
  id?: string;
  type?: 'final' | 'history';
  initial?: string;
  on?: TransitionMap;
  always?: readonly Candidate[];
  invoke?: object;
  states?: StateMap;
};
export type StateMap = Record<string, LevelStateConfig>;

/** The name of the active state; for a compound state, its name with that of the active child. */
export type LevelsStateValue = string | { [parent: string]: LevelsStateValue | undefined };

export type LevelsState = {
  value: LevelsStateValue;
  /** What led to this state. */
  event: FlowEvent;
  history?: { value: LevelsStateValue };
};

/** A state of the machine with the route that shows it. */
export type LevelStateRoute = { machineState: string; navigationPath: string };

export type { Send };
