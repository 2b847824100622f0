/*
 * Hosts the nested navigator of the detail flow and decides where it starts. A screen named by the
 * opener is taken as it is; otherwise the loaded tax profile chooses between the office question
 * and the cards. Until that is settled an overlay shows loading, or an error with Retry.
 */
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { stackProps } from '@/kit/navigation/stackProps';
import type { ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { DetailsNeeded } from './DetailsNeeded';
import type { L2Screens } from './flow';
import { useFirstRoute } from './hooks/useFirstRoute';
import { L2TransactionList } from './L2TransactionList';
import { SeparateOfficeQuestion } from './SeparateOfficeQuestion';
import { SCREEN_VIEWS } from './screenViews';

const Stack = createStackNavigator<L2Screens>();

/** Asks for the details of deductions that were made before there were any. */
export const L2PreviousUserStack = ({ navigation, route }: ScreenProps<'L2FlowPreviousUsers'>) => {
  const { params } = route;
  const isFocused = useIsFocused();
  const opened = params && 'screen' in params ? params.screen : undefined;
  // A nested call such as `{ screen: 'DetailsNeeded' }` names the start and leaves this undefined;
  // bare parameters such as `{ onDone }` describe the end and go to `DetailsNeeded` below.
  const end = params && !('screen' in params || 'state' in params) ? params : undefined;
  const { firstRoute, hasFailed, reload } = useFirstRoute(opened);
  useEffect(() => {
    logClickEvent({ short_desc: 'missing_details_L2_ac', text: '', type: '' });
  }, []);
  // `initialRouteName` counts only when the navigator mounts, so it is not mounted before the
  // route is known.
  if (!firstRoute)
    return (
      <CompStatusOverlay2
        isVisible={isFocused}
        overlayType={hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING}
        screen={SCREEN_VIEWS.DetailsNeeded}
        buttonTitle="Retry"
        onButtonPress={reload}
        onBack={navigation.goBack}
      />
    );
  return (
    <Stack.Navigator
      initialRouteName={firstRoute}
      {...stackProps}
      screenListeners={({ route: { name } }) => ({
        // Focus also fires on coming back, so a return to a screen is tracked as another opening.
        focus: () => trackScreenOpen(SCREEN_VIEWS[name]),
      })}
    >
      <Stack.Screen name="SeparateOfficeQuestion" component={SeparateOfficeQuestion} />
      <Stack.Screen name="DetailsNeeded" component={DetailsNeeded} initialParams={end} />
      <Stack.Screen name="L2TransactionList" component={L2TransactionList} />
    </Stack.Navigator>
  );
};
