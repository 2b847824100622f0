/*
 * Nests a stack for the mode, with the tab bar as its first screen and the tax tips and
 * recommendations opened above it. The recommendations are requested when the stack mounts, not
 * when their screen opens. Each screen logs its opening on focus, so coming back to it is logged
 * again.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { ScreenRegion } from '@/kit/Layers';
import { moving } from '@/kit/navigation/motion';
import { themeColor } from '@/kit/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { fetchLinkLaterRecommendations } from './data/recommendations';
import type { LinkLaterScreens } from './flow';
import { LinkLaterTabBarScreen } from './LinkLaterTabBarScreen';
import { RecommendationEngineCont } from './Recommendations/RecommendationEngineCont';
import { TaxTips } from './TaxTips';

const Stack = createStackNavigator<LinkLaterScreens>();
const { LinkLaterTabBarScreens, TaxTip, RecommendationEngine } = APP_ROUTE_NAMES.LinkLater;

/**
 * With gestures off, a swipe does not take the user back from a screen.
 */
const screenOptions = moving({
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
});

/**
 * The region of the tab bar screen is the one marked as holding screens, because the tab navigator
 * inside it wraps its tabs in regions of their own.
 */
export const LinkLaterStack = () => {
  // `void` drops the result of the dispatch; React would otherwise take a returned value for the
  // cleanup of the effect.
  useEffect(() => void dispatch(fetchLinkLaterRecommendations()), []);
  return (
    <Stack.Navigator
      initialRouteName={LinkLaterTabBarScreens}
      screenOptions={screenOptions}
      screenLayout={({ route, children }) => (
        <ScreenRegion holdsScreens={route.name === LinkLaterTabBarScreens}>{children}</ScreenRegion>
      )}
    >
      <Stack.Screen
        name={LinkLaterTabBarScreens}
        component={LinkLaterTabBarScreen}
        listeners={{ focus: () => trackScreenOpen('link_later_home') }}
      />
      <Stack.Screen
        name={TaxTip}
        component={TaxTips}
        listeners={{ focus: () => trackScreenOpen(TaxTip) }}
      />
      <Stack.Screen
        name={RecommendationEngine}
        component={RecommendationEngineCont}
        listeners={{ focus: () => trackScreenOpen(RecommendationEngine) }}
      />
    </Stack.Navigator>
  );
};
