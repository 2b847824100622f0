import { CommonActions } from '@react-navigation/native';
import type { AppNavigation, Destination, RouteName } from './types';

/** Opens a route, or goes back to it when it is open already. */
export const goTo = <Name extends RouteName>(
  navigation: Pick<AppNavigation, 'dispatch'>,
  ...[name, params]: Destination<Name>
) => navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
