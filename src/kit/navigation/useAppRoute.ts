import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AppRoutes, RouteName } from './types';

/** The route that shows the calling component, for parts that the screen hands no props. */
export const useAppRoute = <Name extends RouteName>() => useRoute<RouteProp<AppRoutes, Name>>();
