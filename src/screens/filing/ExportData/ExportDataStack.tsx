/*
 * Holds the export's own screens in a nested stack and notes for analytics when one gets the
 * focus. What comes next is not decided here: the screens ask `useExportData` or the route
 * helpers, which rewrite the navigation state using the names registered below.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { stackProps } from '@/kit/navigation/stackProps';
import { trackScreenOpen } from '@/services/analytics/events';
import { ExportDataConfirmCategoryTaxonomy } from './ExportDataConfirmCategoryTaxonomy';
import { ExportDataFinishReview } from './ExportDataFinishReview';
import { ExportDataIntro } from './ExportDataIntro';
import { ExportSuccess } from './ExportSuccess';
import type { ExportDataScreen, ExportDataScreens } from './flow';
import { SendExportSummary } from './SendExportSummary';

const Stack = createStackNavigator<ExportDataScreens>();

/**
 * Lists just the screens that are tracked under another name. The others fall back to their route
 * name, so `SendExportSummary` is tracked as it stands.
 */
const SCREEN_VIEWS: Partial<Record<ExportDataScreen, string>> = {
  ExportDataIntro: 'ExportData',
  ExportDataFinishReview: 'ExportDataReviewExpenses',
};

/**
 * Runs on focus, not on mount, so coming back to a screen that is still mounted is noted again.
 */
const noteFocus = (name: ExportDataScreen) => {
  if (name === 'ExportSuccess') trackScreenOpen(name, { uxcam: true });
  else trackScreenOpen(SCREEN_VIEWS[name] ?? name);
};

/** Sends the year's deductions by e-mail, once they are complete. */
export const ExportDataStack = () => (
  <Stack.Navigator
    initialRouteName="ExportDataIntro"
    {...stackProps}
    screenListeners={({ route }) => ({ focus: () => noteFocus(route.name) })}
  >
    <Stack.Screen name="ExportDataIntro" component={ExportDataIntro} />
    <Stack.Screen name="ExportDataFinishReview" component={ExportDataFinishReview} />
    <Stack.Screen
      name="ExportDataConfirmCategoryTaxonomy"
      component={ExportDataConfirmCategoryTaxonomy}
    />
    <Stack.Screen name="SendExportSummary" component={SendExportSummary} />
    <Stack.Screen name="ExportSuccess" component={ExportSuccess} />
  </Stack.Navigator>
);
