import { createStackNavigator } from '@react-navigation/stack';
import { ALL_TRANSACTION_TYPE } from '@/constants/classification';
import { loadedAtFirstVisit } from '@/kit/navigation/loadedAtFirstVisit';
import { steadyStackProps } from '@/kit/navigation/stackProps';
import type { AnyScreen } from '@/kit/navigation/types';
import * as transactions from '@/screens/expenses/Transactions/routes';
import { HomeScreen } from '@/screens/home/Home/HomeScreen';
import { trackScreenOpen } from '@/services/analytics/events';

/** A tab has a stack of its own, which starts with one screen. */
const stackOf = (name: string, component: AnyScreen, initialParams?: object) => {
  const Stack = createStackNavigator();
  return () => (
    <Stack.Navigator {...steadyStackProps}>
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
/** The other tabs' code is on its way before they are pressed, but not before the home is there. */
export const expenseTab = loadedAtFirstVisit(async () => ({
  default: (await transactions.load()).screens.AllTransactions,
}));
export const ExpenseStackScreens = stackOf('ExpenseTab', expenseTab.component, {
  type: ALL_TRANSACTION_TYPE.expense,
  screen: 'ExpenseTab',
});
export const moreTab = loadedAtFirstVisit(async () => ({
  default: (await import('@/screens/account/Profile/Profile')).Profile,
}));
export const ProfileStackScreens = stackOf('Profile', moreTab.component);
