/*
 * Mounts the tutorial screens in a real navigator with the real store and a running levels
 * service, and gives tests the means to move through them. `openTutorial` takes the routes as a
 * back stack, with the last one on top, and passes the service's later states on to navigation.
 * `press` waits by way of `pass`, which advances Jest's clock, so a test needs fake timers before
 * it uses either.
 */
import { PortalProvider } from '@gorhom/portal';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { createPlainStack } from '@/common/navigation/testing';
import { LevelsMachineContext, type LevelsMachineContextValue } from '@/flows/levels/context';
import { allBucketIdSelectors, experimentConfigGenerator } from '@/flows/levels/machine';
import { type NavigationHandle, updateNavigation } from '@/flows/levels/navigation';
import { createLevelsService } from '@/flows/levels/service';
import { recordedCalls } from '@/platform/recorder';
import { store } from '@/store';
import ExpenseCardTutorial from './ExpenseCardTutorial';
import JourneySetup from './JourneySetup';
import SwipeLearn from './SwipeLearn';

/**
 * The longest stretch of time, in milliseconds, that passes before React may draw again.
 */
const STEP = 100;

const Stack = createPlainStack();
const Other = ({ route }: { route: { name: string } }) => <Text>{`On ${route.name}`}</Text>;

/**
 * The tutorial's own screens are real; those it leads out to are replaced by a text with the
 * route's name, such as "On LinkLater", which a test can look for.
 */
const SCREENS = {
  JourneySetup,
  ExpenseCardTutorial,
  SwipeLearnComp: SwipeLearn,
  SampleTutorial: SwipeLearn,
  PossibleCards: Other,
  LinkLater: Other,
  ConnectStatementsIntro: Other,
};

type Route = { name: keyof typeof SCREENS; params?: object };

/** For tests: the way from the end of onboarding to the first card, with these routes open. */
export const openTutorial = (...routes: Route[]) => {
  // The experiment config is worked out from the store at each call, so a test can change the
  // store after the service was made.
  const service = createLevelsService(
    (state) => experimentConfigGenerator(allBucketIdSelectors(store.getState()), state),
    'LinkLater',
  );
  service.start();
  const container = createNavigationContainerRef<ParamListBase>();
  // The state in the tuple is read once, at opening; later ones travel through the subscription
  // below.
  const levels = {
    levelsMachine: [service.getState(), service.send, service],
  } as unknown as LevelsMachineContextValue;
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <PortalProvider>
          <LevelsMachineContext.Provider value={levels}>
            <NavigationContainer
              ref={container}
              initialState={{ index: routes.length - 1, routes }}
            >
              <Stack.Navigator>
                {Object.entries(SCREENS).map(([name, component]) => (
                  <Stack.Screen key={name} name={name} component={component as never} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
          </LevelsMachineContext.Provider>
        </PortalProvider>
      </GestureHandlerRootView>
    </Provider>,
  );
  // Subscribed after the render, when the container ref has a navigator to act on.
  service.subscribe((state) => {
    // Events with this prefix come from the state library itself, such as the one at its start,
    // and must not move the routes the test asked for.
    if (state.event.type.startsWith('xstate.')) return;
    updateNavigation(container as unknown as NavigationHandle, store.dispatch, state);
  });
  return {
    // Lists the open routes from the bottom up, or gives undefined as long as the container has no
    // state.
    routes: () => container.getRootState()?.routes.map(({ name }) => name),
    goBack: () => act(async () => container.goBack()),
  };
};

/** In short steps, since a timer may lead to a picture that starts the next one. */
export const pass = async (ms: number) => {
  // For 250 ms the clock moves by 100, 100 and 50. With 0 nothing runs, not even timers that are
  // due.
  for (let left = ms; left > 0; left -= STEP)
    await act(async () => void jest.advanceTimersByTime(Math.min(left, STEP)));
};

export const press = async (name: string) => {
  // A press within half a second of the last does not count.
  await pass(500);
  // Screens lower in the stack can stay mounted with a button of the same name, so the last match
  // is pressed. Without a match `getAllByRole` throws.
  const [button] = screen.getAllByRole('button', { name }).slice(-1);
  await act(async () => void fireEvent.press(button));
};

/** The events of a kind in their order. */
export const events = (name = 'info') =>
  recordedCalls('firebaseAnalytics').flatMap(({ args: [event, params] }) =>
    event === name ? [(params as { short_desc?: string; tutorial?: string }).short_desc] : [],
  );
