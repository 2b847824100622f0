/*
 * Hands the machine's state, its send function and its service from the root stack to the screens
 * below, which read them through one hook.
 */
import { createContext, useContext } from 'react';

import type { NavigationHandle } from './navigation';
import type { LevelsService, Send } from './service';
import type { LevelsState } from './types';

export type LevelsMachineContextValue = {
  levelsMachine: [state: LevelsState, send: Send, service: LevelsService];
  restartMachine: (machineState: string) => void;
  navigationRef: NavigationHandle;
};

export type LevelsSubscription = {
  currentLevelsState: LevelsState;
  send: Send;
  service: LevelsService;
  restartMachine: (machineState: string) => void;
};

/** Filled by the root stack, so every screen below it has a value. */
export const LevelsMachineContext = createContext<LevelsMachineContextValue>(
  undefined as unknown as LevelsMachineContextValue,
);

/**
 * Gives names to the positions of the levelsMachine tuple and leaves out navigationRef. It has to
 * run below the provider: the default context value is undefined and cannot be destructured.
 */
export const useLevelsSubscriber = (): LevelsSubscription => {
  const { levelsMachine, restartMachine } = useContext(LevelsMachineContext);
  const [currentLevelsState, send, service] = levelsMachine;
  return { currentLevelsState, send, service, restartMachine };
};
