import {
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
} from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { LevelsMachineContext, type LevelsMachineContextValue } from '../levels/context';

/** For tests: a screen of the onboarding. Gives what the levels machine was sent. */
export const renderStep = (screen: ReactElement) => {
  // `addListener` has to return a function, since subscribers call it to unsubscribe.
  const focused = {
    isFocused: () => true,
    getState: () => ({ type: 'stack' }),
    addListener: () => () => {},
  };
  const send = jest.fn();
  // The machine's state is undefined here; only `send` can be used.
  const levels = { levelsMachine: [undefined, send] } as unknown as LevelsMachineContextValue;
  render(
    <Provider store={store}>
      <NavigationContext.Provider value={focused as unknown as NavigationProp<ParamListBase>}>
        <NavigationRouteContext.Provider value={{ key: 'step', name: 'Step' }}>
          <LevelsMachineContext.Provider value={levels}>{screen}</LevelsMachineContext.Provider>
        </NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    </Provider>,
  );
  return send;
};
