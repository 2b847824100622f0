/*
 * Hosts the calculator's screens in a stack of their own and gives them the shared figures through
 * QtcFlowContext. useQtcFlow prepares that context; until it is ready a loader is shown in place
 * of the navigator. The first screen then follows from the selected year and the stored estimate.
 * If the year's expenses are not there yet, WaitForTransactions is drawn along with the stack,
 * which stays mounted.
 */
import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { stackProps } from '@/kit/navigation/stackProps';
import type { ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { trackScreenOpen } from '@/services/analytics/events';
import { useYearExpenses, WaitForTransactions } from '@/shared/WaitForTransactions';
import { QtcStateSelection } from '../intro/QtcStateSelection';
import { QtcSwitchYear } from '../intro/QtcSwitchYear';
import { QuarterlyTaxIntro } from '../intro/QuarterlyTaxIntro';
import { SelectQtcFlow } from '../intro/SelectQtcFlow';
import { QtcLastYearTaxes } from '../lastYear/QtcLastYearTaxes';
import { QtcManualEntry } from '../manual/QtcManualEntry';
import { QtcReviewExpenseOptions } from '../manual/QtcReviewExpenseOptions';
import { QtcCpaQuestion } from '../result/QtcCpaQuestion';
import { QtcResultBreakDown } from '../result/QtcResultBreakDown';
import { ShowQTCalculation } from '../result/ShowQTCalculation';
import { QtcBusinessDeduction } from '../review/QtcBusinessDeduction';
import { QtcChoosePersonalDeduction } from '../review/QtcChoosePersonalDeduction';
import { QtcConfirmCategoryTaxonomy } from '../review/QtcConfirmCategoryTaxonomy';
import { QtcFinishReview } from '../review/QtcFinishReview';
import type { QtcScreen, QtcScreens } from './flow';
import { QtcFlowContext, type QtcFlowValue } from './QtcFlowContext';
import { useQtcFlow } from './useQtcFlow';

/**
 * Typed by QtcScreens, so a screen name or its params that do not fit the flow fail to compile.
 */
const Stack = createStackNavigator<QtcScreens>();

/** For a sheet over the screen before. */
const sheetOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
};

/**
 * Names under which some screens are tracked; a screen that is not listed goes by its route name.
 */
const SCREEN_VIEWS: Partial<Record<QtcScreen, string>> = {
  QuarterlyTax: 'QuarterlyTaxIntro',
  SelectQtcFlow: 'QTCEasilyEstimate',
  QtcFinishReview: 'QTCReviewExpenses',
  QtcStateSelection: 'QTCSelectState',
};

/**
 * Runs on every focus, so coming back to a screen is tracked again. SelectQtcFlow, for one, is
 * noted as 'QTCEasilyEstimate', while QtcManualEntry keeps its name.
 */
const noteFocus = (name: QtcScreen) => {
  if (name === 'ShowQTCalculation') trackScreenOpen('QTCResults', { uxcam: true });
  else trackScreenOpen(SCREEN_VIEWS[name] ?? name);
};

/**
 * The year is checked before the estimate: with 2025 selected while 2026 is the year to pay for,
 * the switch comes first even if there is an estimate for 2025. Only when both agree does a stored
 * estimate skip the intro.
 */
const getFirstScreen = ({ appYear, qtcYearRef, qtcResult }: QtcFlowValue): QtcScreen => {
  if (appYear !== qtcYearRef.current) return 'QtcSwitchYear';
  return qtcResult ? 'ShowQTCalculation' : 'QuarterlyTax';
};

/** Estimates what is to be paid for the current quarter. */
export const QtcFlowStack = ({ navigation }: ScreenProps<'QtcFlow'>) => {
  const { context, isLoading } = useQtcFlow(navigation);
  const isFocused = useIsFocused();
  const expenses = useYearExpenses();
  // The navigator reads initialRouteName only when it mounts, so it must not appear before the
  // context is settled; a later change would not move the user. The hooks stand above this return
  // because they have to run on each render. The loader goes by focus, so it does not cover a
  // screen opened above the calculator.
  if (isLoading)
    return (
      <CompStatusOverlay2
        isVisible={isFocused}
        overlayType={OVERLAY_TYPE.LOADING}
        screen="QtcFlow"
      />
    );
  // The provider encloses the waiting overlay as well as the stack, so both can read the context.
  return (
    <QtcFlowContext.Provider value={context}>
      <Stack.Navigator
        initialRouteName={getFirstScreen(context)}
        {...stackProps}
        screenListeners={({ route }) => ({ focus: () => noteFocus(route.name) })}
      >
        <Stack.Screen name="QuarterlyTax" component={QuarterlyTaxIntro} />
        <Stack.Screen name="QtcSwitchYear" component={QtcSwitchYear} />
        <Stack.Screen name="SelectQtcFlow" component={SelectQtcFlow} />
        <Stack.Screen name="QtcFinishReview" component={QtcFinishReview} />
        <Stack.Screen name="QtcConfirmCategoryTaxonomy" component={QtcConfirmCategoryTaxonomy} />
        <Stack.Screen name="ShowQTCalculation" component={ShowQTCalculation} />
        <Stack.Screen name="QtcStateSelection" component={QtcStateSelection} />
        <Stack.Screen name="QtcReviewExpenseOptions" component={QtcReviewExpenseOptions} />
        <Stack.Screen name="QtcManualEntry" component={QtcManualEntry} />
        <Stack.Screen name="QtcCpaQuestion" component={QtcCpaQuestion} options={sheetOptions} />
        <Stack.Screen name="QtcChoosePersonalDeduction" component={QtcChoosePersonalDeduction} />
        <Stack.Screen name="QtcBusinessDeduction" component={QtcBusinessDeduction} />
        <Stack.Screen name="QtcResultBreakDown" component={QtcResultBreakDown} />
        <Stack.Screen name="QtcLastYearTaxes" component={QtcLastYearTaxes} />
      </Stack.Navigator>
      {expenses ? null : <WaitForTransactions isFocused={isFocused} screen="QtcFlow" />}
    </QtcFlowContext.Provider>
  );
};
