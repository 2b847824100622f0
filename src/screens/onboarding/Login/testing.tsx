/*
 * Gives sign-in tests their surroundings without the real app around them. A sign-in can run
 * against a plain object that records events and overlay, requests can go to an in-process server,
 * and a screen can be rendered in a real navigator with a mocked levels machine. The store is the
 * app's own, so its state carries over between tests unless they reset it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LevelsMachineContext, type LevelsMachineContextValue } from '@/flows/levels/context';
import { createPlainStack } from '@/kit/navigation/testing';
import type { AnyScreen } from '@/kit/navigation/types';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { talkTo } from '@/services/api/testing';
import { store } from '@/store';
import { createServer } from '../../../../backend/server';
import type { Send, SetOverlay } from './code/data/types';

/** For tests: a screen that hosts a sign-in, and what it saw. */
export const hostScreen = () => {
  const host = {
    overlay: { isVisible: false } as ScreenOverlayProps,
    sent: [] as Parameters<Send>[],
    send: ((event, fields) => {
      // Without fields the entry has one element, so a test can compare it with `[event]` exactly.
      host.sent.push(fields ? [event, fields] : [event]);
    }) as Send,
    setOverlay: ((next) => {
      // Takes a new overlay or a function of the last one. It replaces the object, so an `overlay`
      // read earlier goes stale.
      host.overlay = typeof next === 'function' ? next(host.overlay) : next;
    }) as SetOverlay,
  };
  return host;
};

/** For tests: the local backend, in which some endpoints answer with an error. */
export const talkToBackend = (
  options: Parameters<typeof createServer>[0],
  failing: Record<string, number> = {},
) => {
  const server = createServer(options);
  return talkTo({
    request: (url, init) => {
      // Compares the end of the URL without its query: the key `get_levels/` also matches
      // `/get_levels/?page=2`. The first matching key decides the status.
      const path = Object.keys(failing).find((end) => url.split('?')[0]?.endsWith(end));
      if (!path) return server.request(url, init);
      return Response.json({ detail: 'Not now.' }, { status: failing[path] });
    },
  });
};

const Stack = createPlainStack();
const Before = () => null;

/** For tests: the screen on top of another one. Gives what the levels machine was sent. */
export const renderScreen = (name: string, component: AnyScreen, params?: object) => {
  const send = jest.fn();
  const service = { getState: () => ({ value: name }) };
  const levels = {
    levelsMachine: [undefined, send, service],
  } as unknown as LevelsMachineContextValue;
  // Starting at index 1 puts the screen above `Before`, so that going back has somewhere to go.
  const routes = [{ name: 'Before' }, { name, params }];
  render(
    <Provider store={store}>
      <LevelsMachineContext.Provider value={levels}>
        <NavigationContainer initialState={{ index: 1, routes }}>
          <Stack.Navigator>
            <Stack.Screen name="Before" component={Before} />
            <Stack.Screen name={name} component={component} />
          </Stack.Navigator>
        </NavigationContainer>
      </LevelsMachineContext.Provider>
    </Provider>,
  );
  return send;
};
