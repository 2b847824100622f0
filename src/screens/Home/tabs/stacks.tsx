/*
 * Builds the navigators that the tabs show, one stack per tab with a single screen in it. The
 * stacks share their options, wrap their screen in a ScreenRegion and report the screen's name
 * whenever it gains focus.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { ScreenRegion } from '@/common/Layers';
import { themeColor } from '@/common/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { HomeScreen } from '../HomeScreen';
import { ExpenseTab } from './ExpenseTab';
import { Profile } from './Profile';

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
};

/** A tab has a stack of its own, which starts with one screen. */
const stackOf = (name: string, component: ComponentType<any>) => {
  // Created once per call of stackOf, outside the returned component. A navigator made during a
  // render would be a new component type each time, and its screens would mount again and lose
  // their state.
  const Stack = createStackNavigator();
  return () => (
    <Stack.Navigator
      screenOptions={screenOptions}
      screenLayout={({ children }) => <ScreenRegion>{children}</ScreenRegion>}
    >
      <Stack.Screen
        name={name}
        component={component}
        listeners={{ focus: () => trackScreenOpen(name) }}
      />
    </Stack.Navigator>
  );
};

export const HomeScreenContainerStack = stackOf('HomeScreen', HomeScreen);
export const ExpenseStackScreens = stackOf('ExpenseTab', ExpenseTab);
export const ProfileStackScreens = stackOf('Profile', Profile);
