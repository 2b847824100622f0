/*
 * Builds the navigator of the CPA centre from one table of screens and starts at the message
 * centre. A shared focus listener tracks openings, so the screens need not do it; coming back to a
 * screen counts as well, and the message centre alone passes the uxcam option.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { steadyStackProps } from '@/kit/navigation/stackProps';
import type { AnyScreen } from '@/kit/navigation/types';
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

/**
 * The Record type turns a screen that is declared in the flow but absent here into a type error.
 * The keys become the route names, so they must match those used in navigate.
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
    {...steadyStackProps}
    screenListeners={({ route: { name } }) => ({
      focus: () => trackScreenOpen(name, name === 'CpaMessageCenter' ? { uxcam: true } : {}),
    })}
  >
    {(Object.keys(screens) as (keyof CpaCenterScreens)[]).map((name) => (
      <Stack.Screen key={name} name={name} component={screens[name]} />
    ))}
  </Stack.Navigator>
);
