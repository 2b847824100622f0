/*
 * Nests the tax profile's own stack: the details screen and one screen for each shared editor. A
 * single useTaxProfile value is provided around them, so details and editors share it. Whichever
 * screen gains focus is tracked by one listener.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { steadyStackProps } from '@/kit/navigation/stackProps';
import type { TaxProfileScreens } from '@/screens/taxes/TaxProfile/flow';
import { useTaxProfile } from '@/screens/taxes/TaxProfile/hooks/useTaxProfile';
import { ProfileEditor } from '@/screens/taxes/TaxProfile/ProfileEditor';
import { TaxProfileContext } from '@/screens/taxes/TaxProfile/TaxProfileContext';
import { TaxProfileDetailsContainer } from '@/screens/taxes/TaxProfile/TaxProfileDetailsContainer';
import { trackScreenOpen } from '@/services/analytics/events';
import { editorRoutes } from './editorRoutes';

const Stack = createStackNavigator<TaxProfileScreens>();

/**
 * Holds only the names whose tracking label differs from the route name.
 */
const SCREEN_VIEWS: Partial<Record<keyof TaxProfileScreens, string>> = {
  TaxProfileEditPersonalDeductionDetails: 'personalexp&ded',
};

export const TaxProfileStack = () => (
  <TaxProfileContext.Provider value={useTaxProfile()}>
    <Stack.Navigator
      {...steadyStackProps}
      initialRouteName="TaxProfileDetails"
      screenListeners={({ route }) => ({
        // Runs again on coming back to a screen. TaxProfileDetails isn't in the table, so its own
        // name is tracked; TaxProfileEditPersonalDeductionDetails becomes personalexp&ded.
        focus: () => trackScreenOpen(SCREEN_VIEWS[route.name] ?? route.name),
      })}
    >
      <Stack.Screen name="TaxProfileDetails" component={TaxProfileDetailsContainer} />
      {editorRoutes('TaxProfile').map(({ name, editor }) => (
        <Stack.Screen key={name} name={name}>
          {(props) => <ProfileEditor {...props} {...editor} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </TaxProfileContext.Provider>
);
