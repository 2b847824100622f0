/*
 * Calls useCpaQueriesList once and provides the result to its three screens, so that they share
 * the same questions, expenses, filter and error. The error overlay lies beside the navigator and
 * therefore covers whichever screen is open. Dismissing it clears the flag and does not navigate,
 * so the user stays where the error arose.
 */
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { steadyStackProps } from '@/kit/navigation/stackProps';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { trackScreenOpen } from '@/services/analytics/events';
import { CpaQueries } from './CpaQueries';
import { CpaQueriesListContext } from './CpaQueriesListContext';
import { CpaResponse } from './CpaResponse';
import type { CpaQueriesScreens } from './flow';
import { useCpaQueriesList } from './hooks/useCpaQueriesList';
import { ListView } from './ListView';

const Stack = createStackNavigator<CpaQueriesScreens>();

/** The questions to the CPA team, their conversations and the expenses that they are about. */
export const CpaQueriesStack = () => {
  // Must be called here and not in the screens: a call in each of them would give each its own
  // state.
  const context = useCpaQueriesList();
  // Tells whether the whole stack has the focus in its parent, so the error overlay does not lie
  // over other parts of the app.
  const isFocused = useIsFocused();
  return (
    <CpaQueriesListContext.Provider value={context}>
      <Stack.Navigator
        {...steadyStackProps}
        screenListeners={({ route }) => ({ focus: () => trackScreenOpen(route.name) })}
      >
        <Stack.Screen name="CPAQueries" component={CpaQueries} />
        <Stack.Screen name="CPAResponse" component={CpaResponse} />
        <Stack.Screen name="CPAListView" component={ListView} />
      </Stack.Navigator>
      <CompStatusOverlay2
        isVisible={isFocused && context.error}
        overlayType={OVERLAY_TYPE.ERROR}
        screen="CPAResponse"
        buttonTitle="Go Back"
        onButtonPress={() => context.setError(false)}
      />
    </CpaQueriesListContext.Provider>
  );
};
