import {
  type AnyActorRef,
  type AnyMachineSnapshot,
  type AnyStateMachine,
  createActor,
  __unsafe_getAllOwnEventDescriptors as eventsOf,
} from 'xstate';

import type { FlowEvent, FlowEventName, LevelsState } from './types';

/** Takes a name, a name with fields, or the whole event as one record. */
export type Send = (event: FlowEventName | FlowEvent, fields?: Record<string, unknown>) => void;

export type LevelsListener = (state: LevelsState) => void;

export type LevelsService = {
  start: () => void;
  stop: () => void;
  /** Begins anew in the given top-level state. */
  restart: (machineState: string) => void;
  send: Send;
  getState: () => LevelsState;
  /** The listener hears the current state at once, also when the machine has finished. */
  subscribe: (listener: LevelsListener) => () => void;
  /** The names of the events that would lead somewhere now. */
  acceptedEvents: () => FlowEventName[];
};

/** All other events are the interpreter's own. */
const isOfScreens = (type: string): type is FlowEventName => !type.startsWith('xstate.');

const START: FlowEvent = { type: 'xstate.init' };

/** Runs the machine and adds what its interpreter leaves out: each state with its event. */
export const createLevelsService = (
  machineStartingIn: (machineState: string) => AnyStateMachine,
  initialState: string,
): LevelsService => {
  const listeners = new Set<LevelsListener>();
  let actor: AnyActorRef;
  let snapshot: AnyMachineSnapshot;
  let state: LevelsState;
  let isStopped = false;

  const notify = () => {
    for (const listener of [...listeners]) listener(state);
  };

  const create = (machineState: string) => {
    const created = createActor(machineStartingIn(machineState), {
      inspect: (inspected) => {
        if (inspected.type !== '@xstate.snapshot' || inspected.actorRef !== actor) return;
        // An event that leads nowhere leaves the very same snapshot.
        if (inspected.snapshot === snapshot) return;
        snapshot = inspected.snapshot as AnyMachineSnapshot;
        state = {
          value: snapshot.value,
          event: inspected.event as FlowEvent,
          history: { value: state.value },
        };
        notify();
      },
    });
    actor = created;
    snapshot = created.getSnapshot();
    state = { value: snapshot.value, event: START };
    isStopped = false;
  };
  create(initialState);

  const stop = () => {
    isStopped = true;
    actor.stop();
  };

  return {
    start: () => {
      if (isStopped) create(initialState);
      actor.start();
    },
    stop,
    restart: (machineState) => {
      stop();
      create(machineState);
      actor.start();
      notify();
    },
    send: (event, fields) => {
      if (isStopped || snapshot.status !== 'active') return;
      actor.send(typeof event === 'string' ? { ...fields, type: event } : event);
    },
    getState: () => state,
    subscribe: (listener) => {
      listeners.add(listener);
      listener(state);
      return () => {
        listeners.delete(listener);
      };
    },
    acceptedEvents: () =>
      snapshot.status === 'active'
        ? eventsOf(snapshot)
            .map(String)
            .filter(isOfScreens)
            .filter((type) => snapshot.can({ type }))
        : [],
  };
};
