import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';

type Navigation = {
  getState: () => NavigationState;
  dispatch: (action: NavigationAction) => void;
};

/** A stack needs a route: one that would lose them all stays as it is. */
export const removeRoutesFromStack = (navigation: Navigation, routeNames: readonly string[]) => {
  const state = navigation.getState();
  const routes = state.routes.filter(({ name }) => !routeNames.includes(name));
  if (routes.length > 0)
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
};
