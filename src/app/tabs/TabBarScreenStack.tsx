/*
 * Builds the main tab navigator from tabEntries, with the app's own bar in place of the default
 * one. It also shares the scroll refs through a context and fetches the other tabs' code after the
 * first drawing.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useRef, useState } from 'react';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import {
  TabBarScrollContext,
  type TabBarScrollContextValue,
} from '@/kit/navigation/TabBarScrollContext';
import { loadAhead } from '@/platform/codeAhead';
import { sheetKit } from '@/platform/sheetKit';
import { expenseTab, moreTab } from './stacks';
import { TabBar } from './TabBar';
import { tabEntries } from './tabEntries';

const Tabs = createBottomTabNavigator();

/** Where a signed-in user lands. */
export const TabBarScreenStack = () => {
  // One object for the component's whole life, so the context value stays the same and filling a
  // ref draws nothing again.
  const scrollRefs = useRef<TabBarScrollContextValue>({
    homeScrollRef: { current: null },
    expenseTabScrollRef: { current: null },
    moreTabScrollRef: { current: null },
  });
  // While this is false a tab is drawn at its first visit; once true, lazy is off and the hidden
  // tabs are drawn ahead.
  const [isPrepared, setIsPrepared] = useState(false);
  useEffect(
    () =>
      loadAhead([
        sheetKit.load,
        expenseTab.preload,
        moreTab.preload,
        // Without their code the hidden tabs would be drawn as failures.
        async () => {
          // Waits for both tabs before lazy is switched off. If either load fails, the next line
          // is not reached and the tabs stay lazy.
          await Promise.all([expenseTab.preload(), moreTab.preload()]);
          setIsPrepared(true);
        },
      ]),
    [],
  );
  return (
    <TabBarScrollContext.Provider value={scrollRefs.current}>
      <Tabs.Navigator
        initialRouteName={TAB_BAR_ROUTE_NAMES.home}
        backBehavior="initialRoute"
        screenOptions={{ headerShown: false, lazy: !isPrepared }}
        tabBar={({ state, navigation }) => (
          <TabBar state={state} navigation={navigation} config={tabEntries} />
        )}
      >
        {tabEntries.map(({ name, component }) => (
          <Tabs.Screen key={`tab-bar-${name}`} name={name} component={component} />
        ))}
      </Tabs.Navigator>
    </TabBarScrollContext.Provider>
  );
};
