import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { type ComponentType, Fragment, type ReactElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createPlainStack } from '@/kit/navigation/testing';
import type { AnyScreen } from '@/kit/navigation/types';
import { store } from '@/store';
import { LevelsMachineContext, type LevelsMachineContextValue } from './context';
import { allBucketIdSelectors, experimentConfigGenerator } from './machine';
import { type NavigationHandle, updateNavigation } from './navigation';
import { createLevelsService } from './service';
import type { FlowEventName } from './types';

const Stack = createPlainStack();
const Blank = () => null;

type Options = {
  /** The level in which the machine starts. */
  start: string;
  /** The routes that are open at first, the last one on top; by default that of the start. */
  routes?: { name: string; params?: object }[];
  screens?: Record<string, AnyScreen>;
  /** Routes that may be reached but are not looked at. */
  others?: string[];
  /** A navigator with all routes, in the place of these two. */
  navigator?: ReactElement;
  /** What the app has around its screens, or beside them. */
  wrapper?: ComponentType<{ children: ReactNode }>;
};

/** For tests: screens as the running levels machine opens them. */
export const renderLevels = (options: Options) => {
  const {
    start,
    routes = [{ name: start }],
    screens = {},
    others = [],
    wrapper: Wrapper = Fragment,
  } = options;
  const plainStack = () => (
    <Stack.Navigator>
      {[...Object.keys(screens), ...others].map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name] ?? Blank} />
      ))}
    </Stack.Navigator>
  );
  const service = createLevelsService(
    (state) => experimentConfigGenerator(allBucketIdSelectors(store.getState()), state),
    start,
  );
  service.start();
  const container = createNavigationContainerRef<ParamListBase>();
  const value = {
    levelsMachine: [service.getState(), service.send, service],
    restartMachine: service.restart,
  } as unknown as LevelsMachineContextValue;
  render(
    <Provider store={store}>
      <Wrapper>
        <LevelsMachineContext.Provider value={value}>
          <NavigationContainer ref={container} initialState={{ index: routes.length - 1, routes }}>
            {options.navigator ?? plainStack()}
          </NavigationContainer>
        </LevelsMachineContext.Provider>
      </Wrapper>
    </Provider>,
  );
  const first = service.getState();
  act(() => {
    service.subscribe((state) => {
      if (state === first) return;
      updateNavigation(container as unknown as NavigationHandle, store.dispatch, state);
    });
  });
  return {
    container,
    service,
    send: (event: FlowEventName, fields?: Record<string, unknown>) =>
      act(async () => service.send(event, fields)),
    route: () => container.getCurrentRoute(),
    routes: () => (container.getRootState()?.routes ?? []).map(({ name }) => name),
  };
};
