/*
 * Builds the root navigator from the list of screens and ties it to the onboarding machine.
 * useMachineWrapper supplies the first route and restartMachine; the context passes the machine
 * down to the screens, and setState passes the restart up to the owner. The navigator element is
 * memoised, so a change in the machine reaches the screens through the context and does not
 * rebuild the navigator.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useMemo, useState } from 'react';
import { LevelsMachineContext, type LevelsMachineContextValue } from '@/flows/levels/context';
import type { NavigationHandle } from '@/flows/levels/navigation';
import { useMachineWrapper } from '@/flows/levels/useMachineWrapper';
import { ScreenRegion } from '@/kit/Layers';
import { moving } from '@/kit/navigation/motion';
import type { RootStackActions } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { loadAhead } from '@/platform/codeAhead';
import { useEffectEvent } from '@/platform/effectEvent';
import { sheetKit } from '@/platform/sheetKit';
import { trackScreenOpen } from '@/services/analytics/events';
import { UXCamScreenTrack } from '@/services/analytics/sessionRecording';

import type { Registration } from '../routes';
import { ownRouter } from './ownRouter';
import { screens } from './screens';

const Stack = createStackNavigator();

const screenOptions = moving({
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
});

/**
 * Returning an empty array from flatMap drops a route, so only the names of those with
 * holdsScreens remain.
 */
const holders = new Set<string>(
  screens.flatMap(({ name, holdsScreens }) => (holdsScreens ? name : [])),
);

/**
 * Runs on each focus, so also when the user comes back to a screen that stayed mounted. The view
 * is tracked before onFocus, which may change state in the parent through root.
 */
const noteFocus = (route: Registration, root: RootStackActions) => {
  if (route.screenView && route.isRecorded) trackScreenOpen(route.screenView, { uxcam: true });
  else if (route.screenView) trackScreenOpen(route.screenView);
  if (route.recordingTag) UXCamScreenTrack(route.recordingTag);
  route.onFocus?.(root);
};

/** What a navigator needs to know of a route. */
export const propsOfRoute = (route: (typeof screens)[number], root: RootStackActions) => ({
  name: route.name,
  component: route.component,
  options: route.options && moving(route.options),
  initialParams: route.initialParams,
  getId: route.getId,
  listeners: { focus: () => noteFocus(route, root) },
});

export type HomeScreenStackProps = RootStackActions & {
  levelsReached?: readonly string[] | '';
  userType: string;
  /** An empty record until the navigation container is ready. */
  navigationRef: NavigationHandle;
  setState: (state: Pick<LevelsMachineContextValue, 'restartMachine'>) => void;
  initialURLPromiseResolve: () => void;
};

/** Holds every route, and runs the onboarding machine as long as it is mounted. */
export const HomeScreenStack = (props: HomeScreenStackProps) => {
  const { navigationRef, setState, setImageRewardValue } = props;
  const { initialRouteName, levelsMachine, restartMachine } = useMachineWrapper(props);

  // Reads the current setState and restartMachine when it is called, so neither has to be a
  // dependency. The effect hands them up after mounting and again when navigationRef changes, as
  // it does once the container is ready.
  const handUp = useEffectEvent(() => setState({ restartMachine }));
  useEffect(() => handUp(), [navigationRef]);

  // Runs once per mount. A route without preload adds nothing, and whatever loadAhead returns
  // becomes the cleanup of the effect.
  useEffect(
    () => loadAhead([sheetKit.load, ...screens.flatMap(({ preload }) => preload ?? [])]),
    [],
  );

  // useState calls ownRouter once per mount, so a stack mounted anew gets its own router, while
  // the same one is kept across renders and leaves the memo below intact.
  const [router] = useState(ownRouter);
  // The navigator itself depends on no state of the machine.
  const navigator = useMemo(
    () => (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={screenOptions}
        screenLayout={({ children, route }) => (
          <ScreenRegion holdsScreens={holders.has(route.name)}>{children}</ScreenRegion>
        )}
        UNSTABLE_router={router}
      >
        {screens.map((route) => (
          <Stack.Screen key={route.name} {...propsOfRoute(route, { setImageRewardValue })} />
        ))}
      </Stack.Navigator>
    ),
    [initialRouteName, router, setImageRewardValue],
  );

  // The value is a new object on each render, so readers of the context render again, while React
  // can skip the unchanged navigator element.
  return (
    <LevelsMachineContext.Provider value={{ levelsMachine, restartMachine, navigationRef }}>
      {navigator}
    </LevelsMachineContext.Provider>
  );
};
