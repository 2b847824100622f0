import type { LevelName } from '@/constants/buckets';
import type { BackEvent } from '@/services/actions/levelsNavigation';
import type * as events from './events';
import type { Send } from './service';

/** Takes a returning user to a level. */
export type JumpEvent = `JUMP_TO_${Uppercase<LevelName>}`;

/** What screens may report to the machine. */
export type FlowEventName = (typeof events)[keyof typeof events] | JumpEvent | BackEvent;

/**
 * What a screen reports to the onboarding machine. Guards read the fields, and the screen that opens
 * next receives them as its parameters.
 */
export type FlowEvent = {
  type: FlowEventName | `xstate.${string}`;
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
export type TransitionMap = Partial<Record<FlowEventName, Transition>>;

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
