import type { TabBarRouteName } from '@/constants/routeNames';
import { outermost } from '@/kit/navigation/outermost';
import type { AppNavigation } from '@/kit/navigation/types';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';

/** Ends at a tab of the home, or of the one for people who have linked no account yet. */
export const goToTab = (navigation: AppNavigation, tab: TabBarRouteName) => {
  const tabs = { routes: [{ name: tab }] };
  outermost(navigation).reset({
    index: 0,
    routes: [
      isOnboardingComplete()
        ? { name: 'tabBarScreens', state: tabs }
        : {
            name: 'LinkLater',
            state: { routes: [{ name: 'LinkLaterTabBarScreens', state: tabs }] },
          },
    ],
  });
};

/** Leaves nothing to go back to. */
export const showFarewell = (navigation: AppNavigation) =>
  outermost(navigation).reset({ index: 0, routes: [{ name: 'DeleteAccountAfterConfirm' }] });
