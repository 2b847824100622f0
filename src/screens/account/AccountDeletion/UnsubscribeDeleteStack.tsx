/*
 * Hosts the screens of the deletion in a nested stack and lays the status overlay and the
 * confirmation drawer over them. A single call of useAccountDeletion holds the state; the provider
 * hands it to the screens and the drawer, while the overlay is fed from here directly.
 */
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { steadyStackProps } from '@/kit/navigation/stackProps';
import type { ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { trackScreenOpen } from '@/services/analytics/events';
import { AccountDeleteScreen } from './AccountDeleteScreen';
import { AccountDeletionContext } from './AccountDeletionContext';
import { ConfirmDeleteDrawer } from './components/ConfirmDeleteDrawer';
import type { AccountDeletionScreens } from './flow';
import { useAccountDeletion } from './hooks/useAccountDeletion';
import { UnsubscribeReason } from './UnsubscribeReason';

/**
 * Created once for the module; a stack created during a render would be a new component type each
 * time and would remount its screens.
 */
const Stack = createStackNavigator<AccountDeletionScreens>();

/** Warns, asks for the reason and for a last word, and then deletes the account. */
export const UnsubscribeDeleteStack = ({ route }: ScreenProps<'UnsubscribeDelete'>) => {
  // Called above the navigator, so the reason and the status outlive a move between the two
  // screens.
  const deletion = useAccountDeletion(route.params?.intent);
  const { status, goBack } = deletion;
  // A notification may have opened another screen.
  const isFocused = useIsFocused();
  // The overlay and the drawer hide without the focus but keep their state, so they show again on
  // return. The overlay is held just while loading; after an error, back and the button both lead
  // to the home tab.
  return (
    <AccountDeletionContext.Provider value={deletion}>
      <Stack.Navigator
        initialRouteName="AccountDeleteScreen"
        {...steadyStackProps}
        screenListeners={({ route: { name } }) => ({ focus: () => trackScreenOpen(name) })}
      >
        <Stack.Screen name="AccountDeleteScreen" component={AccountDeleteScreen} />
        <Stack.Screen name="UnsubscribeReason" component={UnsubscribeReason} />
      </Stack.Navigator>
      <CompStatusOverlay2
        {...status}
        isVisible={isFocused && status.overlayType !== OVERLAY_TYPE.NONE}
        isHeld={status.overlayType === OVERLAY_TYPE.LOADING}
        onBack={() => goBack('toHome')}
        buttonTitle="Go back"
        onButtonPress={() => goBack('toHome')}
      />
      <ConfirmDeleteDrawer isVisible={isFocused && deletion.isConfirmDeleteDrawer} />
    </AccountDeletionContext.Provider>
  );
};
