import { PortalProvider } from '@gorhom/portal';
import {
  DarkTheme,
  type LinkingOptions,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { currentStep, type NavigationHandle } from '@/flows/levels/navigation';
import { Ground } from '@/kit/Layers';
import { themeColor } from '@/kit/theme';
import { onHardwareBack } from '@/platform/hardwareBack';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { SET_IMAGE_REWARD_VALUE } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { DEEPLINK_CONFIG } from '../links/deepLinkTable';
import { actionOfState, resolvePath } from '../links/resolvePath';
import { HomeScreenStack } from '../RootStack';
import type { AppFields } from './fields';
import { followLinks, followWaitingLink } from './incomingLinks';
import { PopUps } from './PopUps';
import { onStateChange } from './routeBookkeeping';

const theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, background: themeColor.defaultBGColor },
};

/** Lets screens open a path of the app. Links from outside are followed by the app itself. */
const linking = {
  enabled: false,
  prefixes: [],
  config: DEEPLINK_CONFIG as LinkingOptions<ReactNavigation.RootParamList>['config'],
  getStateFromPath: resolvePath,
  getActionFromState: actionOfState,
} satisfies LinkingOptions<ReactNavigation.RootParamList>;

const clearImageReward = () => {
  dispatch({ type: SET_IMAGE_REWARD_VALUE, payload: false });
};

type Props = { app: AppFields; navigationRef: NavigationHandle };

/** A new restart time discards the screens with their levels machine and starts both anew. */
const RootStack = ({ app, navigationRef }: Props) => {
  const restartedAt = useSelector((state) => state.lastRestartedMachineTime);
  // The machine reads both when it is built; later changes must not redraw every screen.
  const { levelsReached, profile } = getState();
  return (
    <HomeScreenStack
      key={restartedAt}
      levelsReached={levelsReached.levelsReached}
      userType={profile.userType}
      navigationRef={navigationRef}
      setState={app.setView}
      initialURLPromiseResolve={app.initialURL.fire}
      setImageRewardValue={clearImageReward}
    />
  );
};

export const Navigation = ({ app, navigationRef }: Props) => {
  const container = useNavigationContainerRef();

  // Phones go back by themselves when no screen uses the button; browsers do not. Before the screens
  // have their effects, so that it is asked last.
  useLayoutEffect(
    () =>
      onHardwareBack(() => {
        if (!container.isReady() || !container.canGoBack()) return false;
        // The levels machine would not hear of it.
        const root = container.getRootState();
        const isStepOnTop = root?.routes[root.index].name === currentStep();
        if (!isOnboardingComplete() && isStepOnTop) return false;
        container.goBack();
        return true;
      }),
    [container],
  );

  useEffect(() => followLinks(app, container as unknown as NavigationHandle), [app, container]);

  return (
    <GestureHandlerRootView style={styles.filling}>
      <PortalProvider>
        <NavigationContainer
          ref={container}
          theme={theme}
          linking={linking}
          documentTitle={{ enabled: false }}
          onStateChange={(state) => {
            onStateChange(state);
            followWaitingLink(app, state?.routes[state.index]?.name);
          }}
          onReady={() => app.setView({ navigationRef: container as unknown as NavigationHandle })}
        >
          <Ground>
            <RootStack app={app} navigationRef={navigationRef} />
          </Ground>
          <PopUps app={app} navigation={container} />
        </NavigationContainer>
      </PortalProvider>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({ filling: { flex: 1 } });
