/*
 * Builds one levels service on the first render, then ties it to React and to navigation. React
 * reads the state through the service's own subscribe and getState, while a second subscription
 * hands each state to updateNavigation. The start effect stands before the navigation effect, so
 * if the effects run again after a stop, start first creates a fresh actor and the new
 * subscription hears its state.
 */
import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { dispatch, getState } from '@/store/storeRef';

import type { LevelsMachineContextValue } from './context';
import { allBucketIdSelectors, experimentConfigGenerator } from './machine';
import { type NavigationHandle, updateNavigation } from './navigation';
import { getInitialStateForMachine } from './routing';
import { createLevelsService } from './service';

type Input = {
  levelsReached?: readonly string[] | '';
  userType: string;
  navigationRef: NavigationHandle;
  initialURLPromiseResolve: () => void;
};

type Result = Pick<LevelsMachineContextValue, 'levelsMachine' | 'restartMachine'> & {
  initialRouteName: string;
};

const build = ({ levelsReached, userType }: Input) => {
  const buckets = allBucketIdSelectors(getState());
  const initial = getInitialStateForMachine(buckets.preSignupBucketId, levelsReached, userType);
  const service = createLevelsService(
    (machineState) => experimentConfigGenerator(buckets, machineState),
    initial.machineState,
  );
  return { service, initialRouteName: initial.navigationPath };
};

/** Runs the machine as long as the root stack lives. Later changes of the input do not rebuild it. */
export const useMachineWrapper = (input: Input): Result => {
  const { navigationRef, initialURLPromiseResolve } = input;
  const [{ service, initialRouteName }] = useState(() => build(input));
  const resolveInitialUrl = useRef(initialURLPromiseResolve);
  // Held in a ref so that the running subscription sees the change made by a restart without
  // subscribing again.
  const initialPath = useRef<string | undefined>(initialRouteName);

  // getState returns the same object until a transition or restart replaces it, which
  // useSyncExternalStore needs to avoid rendering endlessly.
  const state = useSyncExternalStore(service.subscribe, service.getState, service.getState);

  useEffect(() => {
    service.start();
    return service.stop;
  }, [service]);

  useEffect(
    () =>
      service.subscribe((next) =>
        updateNavigation(
          navigationRef,
          dispatch,
          next,
          resolveInitialUrl.current,
          initialPath.current,
        ),
      ),
    [service, navigationRef],
  );

  const restartMachine = useCallback(
    (machineState: string) => {
      // The first route of the stack is no longer special: going there resets the stack as well.
      initialPath.current = undefined;
      // Listeners are called before restart returns, so the path must already be cleared here.
      service.restart(machineState);
    },
    [service],
  );

  return { initialRouteName, levelsMachine: [state, service.send, service], restartMachine };
};
