/*
 * Sets up the three tabs under a custom tab bar, each wrapped in its own region. Going back from
 * another tab leads to the home tab, not to the tab seen before it. The expenses and more tabs log
 * their opening on focus; the home tab has no such listener, as the stack logs `link_later_home`
 * when this whole screen gains focus.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { ScreenRegion } from '@/kit/Layers';
import { trackScreenOpen } from '@/services/analytics/events';
import { MyTabBar } from './components/MyTabBar';
import { Expenses } from './Expenses';
import type { LinkLaterTabs } from './flow';
import { HomeScreen } from './HomeScreen';
import { Profile } from './Profile';

const Tabs = createBottomTabNavigator<LinkLaterTabs>();
const { home, expenses, more } = TAB_BAR_ROUTE_NAMES;

export const LinkLaterTabBarScreen = () => (
  <Tabs.Navigator
    initialRouteName={home}
    backBehavior="initialRoute"
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <ScreenRegion>{children}</ScreenRegion>}
    tabBar={(props) => <MyTabBar {...props} />}
  >
    <Tabs.Screen name={home} component={HomeScreen} />
    <Tabs.Screen
      name={expenses}
      component={Expenses}
      listeners={{ focus: () => trackScreenOpen('link_later_expenses') }}
    />
    <Tabs.Screen
      name={more}
      component={Profile}
      listeners={{ focus: () => trackScreenOpen('link_later_profile') }}
    />
  </Tabs.Navigator>
);
