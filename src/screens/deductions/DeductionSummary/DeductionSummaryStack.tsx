/*
 * Sets up the navigator of the summary's four screens and puts one shared period above them. Route
 * parameters are read as a starting year and month, the hook turns them into the summary, and the
 * provider hands it to the screens and to both drawers. Each screen that gains focus is reported
 * under its route name.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { steadyStackProps } from '@/kit/navigation/stackProps';
import type { ScreenProps } from '@/kit/navigation/types';
import { trackScreenOpen } from '@/services/analytics/events';
import { useExpenseSummary } from '@/shared/ExpenseSummary';
import { isMonth } from '@/shared/ExpenseSummary/months';
import { BusinessDeduction } from './BusinessDeduction';
import { CategoryDeduction } from './Category/CategoryDeduction';
import { MonthAndYearFilterDrawer } from './components/MonthAndYearFilterDrawer';
import { SwitchAppYearDrawer } from './components/SwitchAppYearDrawer';
import { DeductionSummary } from './DeductionSummary';
import { DeductionSummaryContext } from './DeductionSummaryContext';
import type { DeductionSummaryScreens } from './flow';
import { PersonalDeduction } from './Personal/PersonalDeduction';

const Stack = createStackNavigator<DeductionSummaryScreens>();

// Made once: the period redraws the screens through the context alone.
const navigator = (
  <Stack.Navigator
    initialRouteName="DeductionSummary"
    {...steadyStackProps}
    screenListeners={({ route }) => ({ focus: () => trackScreenOpen(route.name) })}
  >
    <Stack.Screen name="DeductionSummary" component={DeductionSummary} />
    <Stack.Screen name="BusinessDeduction" component={BusinessDeduction} />
    <Stack.Screen name="PersonalDeduction" component={PersonalDeduction} />
    <Stack.Screen name="CategoryDeduction" component={CategoryDeduction} />
  </Stack.Navigator>
);

/** Holds the period of which all its screens show the deductions. */
export const DeductionSummaryStack = ({ route }: ScreenProps<'DeductionSummary'>) => {
  // The parameters are either a period or a nested target such as { screen: 'PersonalDeduction' }.
  // The latter names no period, so the defaults apply.
  const period = route.params && !('screen' in route.params) ? route.params : undefined;
  // The undefined defaults let both names be read even without a period, since spreading undefined
  // adds nothing.
  const { year, month } = { year: undefined, month: undefined, ...period };
  // Links can carry any number, so 12, -1, 1.5 and NaN have to end in the yearly view. A plain
  // truth check would not do, because months count from zero and January would be lost.
  const isMonthly = isMonth(month);
  const summary = useExpenseSummary({
    enableFilters: true,
    isDefaultMonthly: isMonthly,
    defaultMonth: isMonthly ? month : undefined,
    defaultYear: year,
  });
  // The drawers stand beside the navigator but below the provider, so they work on the same period
  // whichever screen is open.
  return (
    <DeductionSummaryContext.Provider value={summary}>
      {navigator}
      <MonthAndYearFilterDrawer />
      <SwitchAppYearDrawer />
    </DeductionSummaryContext.Provider>
  );
};
