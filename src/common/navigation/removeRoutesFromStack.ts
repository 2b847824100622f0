import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'getState' | 'reset'>;

/** A stack needs a route: one that would lose them all stays as it is. */
export const removeRoutesFromStack = (navigation: Navigation, routeNames: readonly string[]) => {
  const state = navigation.getState();
  const routes = state.routes.filter(({ name }) => !routeNames.includes(name));
  if (routes.length > 0) navigation.reset({ ...state, routes, index: routes.length - 1 });
};
