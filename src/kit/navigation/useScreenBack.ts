import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { pressBackOn } from '../hooks/useBackHandler';
import { goBack } from '../NavBar/goBack';

/**
 * What back means on the screen around, for a cover that hides its arrow and gets its back button.
 * The tabs and the steps of the onboarding have no arrow.
 */
export const useScreenBack = () => {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isInner = navigation !== undefined && navigation.getState()?.type !== 'tab';
  return {
    hasArrow: isInner && isOnboardingComplete(),
    onBack: () => {
      if (!navigation) return;
      const isHandled = route !== undefined && pressBackOn(route.key);
      if (!isHandled && isOnboardingComplete()) goBack(navigation, route?.name);
    },
  };
};
