/*
 * Shows a loading overlay while one effect, run on mount, decides where to go. With onboarding
 * complete it replaces the navigation state by the home tab. Otherwise it steps back and lets the
 * levels machine continue, then hides the overlay.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useBackHandler } from '@/common/hooks';
import { CompStatusOverlay2 } from '@/common/StatusOverlay';
import { OVERLAY_TYPE } from '@/constants/classification';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels';
import { ANALYZE_SUCCESS } from '@/flows/levels/events';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';

const { AnalyzingExpenses } = APP_ROUTE_NAMES.Levels;

const home = {
  index: 0,
  routes: [{ name: 'tabBarScreens', state: { routes: [{ name: TAB_BAR_ROUTE_NAMES.home }] } }],
};

/** Where the notification leads that the expenses have been analysed. */
export const RtoNotificationRedirect = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { send, service } = useLevelsSubscriber();
  const [isVisible, setIsVisible] = useState(true);
  useBackHandler();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the notification was tapped once
  useEffect(() => {
    // A reset, unlike navigate, drops the earlier routes, so Back can't return to this redirect.
    if (isOnboardingComplete()) navigation.reset(home);
    else {
      // Only the levels machine may lead on during onboarding, or its next step would go astray.
      if (navigation.canGoBack()) navigation.goBack();
      // The event is sent only while the machine waits in AnalyzingExpenses; in another state the
      // tap leaves the machine untouched.
      if (service.getState().value === AnalyzingExpenses) send(ANALYZE_SUCCESS);
    }
    // Hidden in both branches, as this screen may stay mounted beneath or without a successor.
    setIsVisible(false);
  }, []);

  return (
    <View>
      <CompStatusOverlay2
        overlayType={OVERLAY_TYPE.LOADING}
        isVisible={isVisible}
        screen="RtoNotificationRedirect"
      />
    </View>
  );
};

export default RtoNotificationRedirect;
