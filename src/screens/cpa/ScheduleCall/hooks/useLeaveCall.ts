/*
 * Returns the function that leaves the call form, picking one of three targets: the screen that
 * started the flow, the profile after a booking, or the introduction.
 */
import { APP_FLOWS } from '@/constants/routeNames';
import { goTo } from '@/kit/navigation/goTo';
import type { AppRoutes } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';

type Screens = readonly (keyof AppRoutes)[];
const OWN: Screens = ['FileTaxScheduleCallIntro', 'FileTaxScheduleCallForm'];

/** The way back from the form: it passes the introduction when a screen of another flow waits. */
export const useLeaveCall = (params: AppRoutes['FileTaxScheduleCallForm'], isBooked: boolean) => {
  const navigation = useAppNavigation();
  const { currentFlow, currentScreen } = params ?? {};
  return () => {
    if (currentScreen) {
      const isOwn = ({ name }: { name: keyof AppRoutes }) => OWN.includes(name);
      // Pops as many screens as this flow has on the stack. With introduction and form open that
      // is 2, with the form alone 1, and the caller's screen comes to the front.
      navigation.pop(navigation.getState().routes.filter(isOwn).length);
    } else if (isBooked)
      goTo(navigation, 'tabBarScreens', { screen: 'More', params: { screen: 'Profile' } });
    else {
      const isQuarterlyTaxFlow = currentFlow === APP_FLOWS.QtcFlow;
      goTo(navigation, 'FileTaxScheduleCallIntro', { currentFlow, isQuarterlyTaxFlow });
    }
  };
};
