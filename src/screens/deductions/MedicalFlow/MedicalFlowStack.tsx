/*
 * Runs the medical screens in a stack of their own, nested in the app's navigation.
 * MedicalFlowStack calls useMedicalHelper once with its route props and provides the result, so
 * all the screens work on the same expenses and the same threshold. The stack starts with the
 * question about the threshold; the screens move on from there by themselves.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { steadyStackProps } from '@/kit/navigation/stackProps';
import type { ScreenProps } from '@/kit/navigation/types';
import { trackScreenOpen } from '@/services/analytics/events';
import type { MedicalScreens } from './flow';
import { useMedicalHelper } from './hooks/useMedicalHelper';
import { MedicalDeductionList } from './MedicalDeductionList';
import { MedicalExpense } from './MedicalExpense';
import { MedicalFlowContext } from './MedicalFlowContext';
import { MedicalItemsList } from './MedicalItemsList';
import { MedicalManualQuestion } from './MedicalManualQuestion';
import { MedicalNonDeductionList } from './MedicalNonDeductionList';

const Stack = createStackNavigator<MedicalScreens>();

/**
 * The names under which the screens are tracked, some of which differ from the route names. The
 * type demands an entry for each route, so a new screen cannot be left out. Tracking hangs on
 * focus, so coming back to a screen counts as another opening.
 */
const SCREEN_VIEWS: Record<keyof MedicalScreens, string> = {
  MedicalExpenses: 'MedicalExpenseQuestion',
  MedicalDeductionList: 'MedicalDeductionList',
  MedicalNonDeductionList: 'MedicalNonDeductionList',
  MedicalManualQuestion: 'IsMedicalExpenseinCash',
  MedicalItemsList: 'MedicalDeductibleItems',
};

// Made once: what the flow knows redraws the screens through the context alone.
const navigator = (
  <Stack.Navigator
    initialRouteName="MedicalExpenses"
    {...steadyStackProps}
    screenListeners={({ route }) => ({ focus: () => trackScreenOpen(SCREEN_VIEWS[route.name]) })}
  >
    <Stack.Screen name="MedicalExpenses" component={MedicalExpense} />
    <Stack.Screen name="MedicalDeductionList" component={MedicalDeductionList} />
    <Stack.Screen name="MedicalNonDeductionList" component={MedicalNonDeductionList} />
    <Stack.Screen name="MedicalManualQuestion" component={MedicalManualQuestion} />
    <Stack.Screen name="MedicalItemsList" component={MedicalItemsList} />
  </Stack.Navigator>
);

/** Finds out whether medical expenses can count at all before anybody decides them one by one. */
export const MedicalFlowStack = (props: ScreenProps<'MedicalFlow'>) => (
  <MedicalFlowContext.Provider value={useMedicalHelper(props)}>
    {navigator}
  </MedicalFlowContext.Provider>
);
