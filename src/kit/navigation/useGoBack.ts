import { leaveForHome } from './leaveForHome';
import { outermost } from './outermost';
import { useAppNavigation } from './useAppNavigation';

/** A link may have opened the flow with nothing below: then the home follows. */
export const useGoBack = () => {
  const navigation = useAppNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else leaveForHome(outermost(navigation));
  };
};
