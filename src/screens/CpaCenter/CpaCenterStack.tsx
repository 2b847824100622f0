/*
 * Builds the navigator of the CPA centre from one record of screens. The navigator walks the
 * record's keys and registers a screen for each, so a name and its component are tied together in
 * one place. Each screen reports its opening whenever it gains focus, a return from a screen above
 * it included.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ScreenRegion } from '@/common/Layers';
import type { AnyScreen } from '@/common/navigation/types';
import { themeColor } from '@/common/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { CpaCenterAskCpa } from './CpaCenterAskCpa';
import { CpaCenterAskCpaFeedback } from './CpaCenterAskCpaFeedback';
import { CpaCenterCalendly } from './CpaCenterCalendly';
import { CpaCenterCallStatus } from './CpaCenterCallStatus';
import { CpaCenterQueries } from './CpaCenterQueries';
import { CpaCenterResponse } from './CpaCenterResponse';
import { CpaMessageCenter } from './CpaMessageCenter';
import type { CpaCenterScreens } from './flow';

const Stack = createStackNavigator<CpaCenterScreens>();

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1, backgroundColor: themeColor.defaultBGColor },
};

/**
 * The type demands an entry for every name in the flow, so a name added there without a component
 * here fails to compile. The order of the entries doesn't decide which screen opens first, because
 * the navigator names its initial route.
 */
const screens: Record<keyof CpaCenterScreens, AnyScreen> = {
  CpaMessageCenter,
  CpaCenterQueries,
  CpaCenterResponse,
  CpaCenterCallStatus,
  CpaCenterAskCpa,
  CpaCenterAskCpaFeedback,
  CpaCenterCalendly,
};

/** What the CPA team needs from the user, all that was written, and the booked call. */
export const CpaCenterStack = () => (
  <Stack.Navigator
    initialRouteName="CpaMessageCenter"
    screenOptions={screenOptions}
    screenLayout={({ children }) => <ScreenRegion>{children}</ScreenRegion>}
    screenListeners={({ route: { name } }) => ({
      // A focus on CpaMessageCenter passes the uxcam flag, while one on CpaCenterQueries, for
      // instance, passes an empty object.
      focus: () => trackScreenOpen(name, name === 'CpaMessageCenter' ? { uxcam: true } : {}),
    })}
  >
    {(Object.keys(screens) as (keyof CpaCenterScreens)[]).map((name) => (
      <Stack.Screen key={name} name={name} component={screens[name]} />
    ))}
  </Stack.Navigator>
);
