import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ContextType, useContext } from 'react';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { pressBackOn } from '../hooks/useBackHandler';
import { goBack } from '../NavBar/goBack';

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;

/** Each tab has a stack of its own, and stands for the first screen of it. */
const isTab = (navigation: Navigation) => {
  const { type, index } = navigation.getState() ?? {};
  return type === 'tab' || (index === 0 && navigation.getParent()?.getState()?.type === 'tab');
};

/**
 * What back means on the screen around, for a cover that hides its arrow and gets its back button.
 * The tabs and the steps of the onboarding have no arrow.
 */
export const useScreenBack = () => {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isInner = navigation !== undefined && !isTab(navigation);
  return {
    hasArrow: isInner && isOnboardingComplete(),
    onBack: () => {
      if (!navigation) return;
      const isHandled = route !== undefined && pressBackOn(route.key);
      if (!isHandled && isOnboardingComplete()) goBack(navigation, route?.name);
    },
  };
};
