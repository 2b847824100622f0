import { PortalProvider } from '@gorhom/portal';
import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useRef } from 'react';
import { type Role, View } from 'react-native';
import { allBucketIdSelectors, experimentConfigGenerator } from '@/flows/levels/machine';
import { getInitialStateForMachine } from '@/flows/levels/routing';
import { renderLevels } from '@/flows/levels/testing';
import type { AppRoutes, RouteName } from '@/kit/navigation/types';
import { ToastBarProvider } from '@/kit/ToastBar';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { LocalBankSheetHost } from '@/screens/banks/BankLinking/LocalBankSheet';
import { signInWithCode } from '@/screens/onboarding/Login/code/data/signInWithCode';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { startSession, type TestSession } from '@/services/testing';
import { getState } from '@/store/storeRef';
import { KNOWN_USER } from '../../backend/scenarios';
import { propsOfRoute } from './RootStack';
import { screens } from './RootStack/screens';

const ignore = () => {};

/** Draws a screen from its first visit on, and lets a test see and press only what is on top. */
const VisibleStack = (props: { children: ReactNode }) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const visited = useRef(new Set<string>()).current;
  const top = state.routes[state.index].key;
  visited.add(top);
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => (
        <View key={key} style={{ flex: 1, display: key === top ? 'flex' : 'none' }}>
          {visited.has(key) ? descriptors[key].render() : null}
        </View>
      ))}
    </NavigationContent>
  );
};
const Stack = createNavigatorFactory(VisibleStack)();

const navigator = (
  <Stack.Navigator>
    {screens.map((route) => (
      <Stack.Screen key={route.name} {...propsOfRoute(route, { setImageRewardValue: ignore })} />
    ))}
  </Stack.Navigator>
);

const Surroundings = ({ children }: { children: ReactNode }) => (
  <PortalProvider>
    <ToastBarProvider>
      {children}
      <LocalBankSheetHost />
    </ToastBarProvider>
  </PortalProvider>
);

const signIn = () =>
  signInWithCode({
    setOverlay: ignore,
    send: ignore,
    currentScreenName: 'LandingLogin',
    numberOrEmail: KNOWN_USER,
    otp: '123456',
    onIncorrectOtp: ignore,
    userAuthenticatedFrom: 'LANDING_LOGIN',
  });

/** The level of the screen, if it is one, or else the one at which the user stands. */
const levelFor = (name: string) => {
  const { levelsReached, profile } = getState();
  const buckets = allBucketIdSelectors(getState());
  const initial = getInitialStateForMachine(
    buckets.preSignupBucketId,
    levelsReached.levelsReached,
    profile.userType,
  ).machineState;
  const isLevel = name in experimentConfigGenerator(buckets, initial).states;
  return isLevel && !isOnboardingComplete() ? name : initial;
};

type Options = Parameters<typeof startSession>[0] & {
  /** The route below, to which the way back leads; null for none. After onboarding it is the home. */
  below?: RouteName | null;
  /** Runs after the sign-in and before the screen opens, to disturb its first requests. */
  before?: (session: TestSession) => void;
};
type Rest<Name extends RouteName> = undefined extends AppRoutes[Name]
  ? [params?: AppRoutes[Name], options?: Options]
  : [params: AppRoutes[Name], options?: Options];

/**
 * For tests: any screen of the app by its route name, for a user who has signed in to a local backend.
 * It comes back when everything has loaded. `failing`, `answeredByPage` and `hold` disturb requests.
 */
export const openScreen = async <Name extends RouteName>(
  name: Name,
  ...[params, { below, before, ...backend } = {}]: Rest<Name>
) => {
  const session = await startSession({ scenario: 'returning', ...backend });
  await signIn();
  await session.settled();
  await screens.find((route) => route.name === name)?.preload?.();
  before?.(session);

  const home = isOnboardingComplete() ? 'tabBarScreens' : null;
  const lower = below === undefined ? home : below;

  const app = renderLevels({
    start: levelFor(name),
    routes: [...(lower && lower !== name ? [{ name: lower }] : []), { name, params }],
    navigator,
    wrapper: Surroundings,
  });
  const settled = () => act(session.settled);
  await settled();
  return {
    ...session,
    /** To ask the backend or tell it something, as another device of this user would. */
    session,
    ...app,
    /** Waits until every request has its answer, except for those that are held. */
    settled,
    /** Presses what has this name, and waits for all that follows. */
    press: (name: string | RegExp, role: Role = 'button') =>
      act(async () => {
        fireEvent.press(screen.getByRole(role, { name }));
        await session.settled();
      }),
    /** The back key of a phone. */
    pressBack: () =>
      act(async () => {
        const isUsed = runHandlers();
        // A phone goes back by itself when no screen uses the key.
        if (!isUsed && isOnboardingComplete() && app.container.canGoBack()) app.container.goBack();
        await session.settled();
      }),
  };
};
