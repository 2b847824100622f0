/*
 * Nests three screens in a stack of their own and lays one error overlay over them. The list state
 * is made once, above the navigator, and reaches the screens through context, so they share one
 * copy and it outlives a move from one screen to another. An error set in that state shows here,
 * whichever of the three is on top, and the overlay's button clears it.
 */
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ScreenRegion } from '@/common/Layers';
import { CompStatusOverlay2 } from '@/common/StatusOverlay';
import { themeColor } from '@/common/theme';
import { OVERLAY_TYPE } from '@/constants/classification';
import { trackScreenOpen } from '@/services/analytics/events';
import { CpaQueries } from './CpaQueries';
import { CpaQueriesListContext } from './CpaQueriesListContext';
import { CpaResponse } from './CpaResponse';
import type { CpaQueriesScreens } from './flow';
import { useCpaQueriesList } from './hooks/useCpaQueriesList';
import { ListView } from './ListView';

const Stack = createStackNavigator<CpaQueriesScreens>();

/**
 * The swipe back is off, so a screen is left by its own controls or by the hardware back.
 */
const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
};

/** The questions to the CPA team, their conversations and the expenses that they are about. */
export const CpaQueriesStack = () => {
  const context = useCpaQueriesList();
  // Tells whether the stack itself has focus. While something else covers the flow, the error
  // stays set but its overlay is hidden.
  const isFocused = useIsFocused();
  return (
    <CpaQueriesListContext.Provider value={context}>
      <Stack.Navigator
        screenOptions={screenOptions}
        screenLayout={({ children }) => <ScreenRegion>{children}</ScreenRegion>}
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
