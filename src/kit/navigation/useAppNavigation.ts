import { useNavigation } from '@react-navigation/native';
import type { AppNavigation } from './types';

/**
 * Opens the routes of the app by name. A screen inside a flow with a navigator of its own passes the
 * flow's list of parameters, and can open its neighbours too.
 */
export const useAppNavigation = <Flow extends object = object>() =>
  useNavigation<AppNavigation<Flow>>();
