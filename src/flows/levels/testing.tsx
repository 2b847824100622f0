import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { createPlainStack } from '@/common/navigation/testing';
import { store } from '@/store';
import { LevelsMachineContext, type LevelsMachineContextValue } from './context';
import { allBucketIdSelectors, experimentConfigGenerator } from './machine';
import { type NavigationHandle, updateNavigation } from './navigation';
import { createLevelsService } from './service';

const Stack = createPlainStack();
const Blank = () => null;

type Options = {
  /** The level in which the machine starts, and the route that shows first. */
  start: string;
  screens: Record<string, ComponentType<any>>;
  /** Routes that may be reached but are not looked at. */
  others: string[];
};

/** For tests: screens as the running levels machine opens them. */
export const renderLevels = ({ start, screens, others }: Options) => {
  const service = createLevelsService(
    (state) => experimentConfigGenerator(allBucketIdSelectors(store.getState()), state),
    start,
  );
  service.start();
  const container = createNavigationContainerRef<ParamListBase>();
  const value = {
    levelsMachine: [service.getState(), service.send, service],
  } as unknown as LevelsMachineContextValue;
  render(
    <Provider store={store}>
      <LevelsMachineContext.Provider value={value}>
        <NavigationContainer ref={container}>
          <Stack.Navigator {...{ initialRouteName: start }}>
            {[...Object.keys(screens), ...others].map((name) => (
              <Stack.Screen key={name} name={name} component={screens[name] ?? Blank} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </LevelsMachineContext.Provider>
    </Provider>,
  );
  act(() => {
    service.subscribe((state) =>
      updateNavigation(container as unknown as NavigationHandle, store.dispatch, state),
    );
  });
  return {
    container,
    send: (event: string, fields?: Record<string, unknown>) =>
      act(async () => service.send(event, fields)),
    route: () => container.getCurrentRoute(),
  };
};
