import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ScreenRegion } from '@/common/Layers';
import { loadedAtFirstVisit } from '@/common/navigation/loadedAtFirstVisit';
import type { AnyScreen } from '@/common/navigation/types';
import { themeColor } from '@/common/theme';
import { ALL_TRANSACTION_TYPE } from '@/constants/classification';
import { HomeScreen } from '@/screens/Home/HomeScreen';
import { Profile } from '@/screens/Profile/Profile';
import * as transactions from '@/screens/Transactions/routes';
import { trackScreenOpen } from '@/services/analytics/events';

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
};

/** A tab has a stack of its own, which starts with one screen. */
const stackOf = (name: string, component: AnyScreen, initialParams?: object) => {
  const Stack = createStackNavigator();
  return () => (
    <Stack.Navigator
      screenOptions={screenOptions}
      screenLayout={({ children }) => <ScreenRegion>{children}</ScreenRegion>}
    >
      <Stack.Screen
        name={name}
        component={component}
        initialParams={initialParams}
        listeners={{ focus: () => trackScreenOpen(name) }}
      />
    </Stack.Navigator>
  );
};

export const HomeScreenContainerStack = stackOf('HomeScreen', HomeScreen);
/** The list's code is on its way before the tab is pressed, but not before the home is there. */
export const expenseTab = loadedAtFirstVisit(async () => ({
  default: (await transactions.load()).screens.AllTransactions,
}));
export const ExpenseStackScreens = stackOf('ExpenseTab', expenseTab.component, {
  type: ALL_TRANSACTION_TYPE.expense,
  screen: 'ExpenseTab',
});
export const ProfileStackScreens = stackOf('Profile', Profile);
