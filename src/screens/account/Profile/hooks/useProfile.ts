/*
 * Gathers from the store and two hooks the facts that shape the menu, passes them to
 * categorizeButtons, and returns the rows along with the handlers that navigate. The rows are
 * rebuilt on each render, so a change in the store shows up at once.
 */
import { TAX_CALCULATOR_TOOLS_BUCKET } from '@/constants/buckets';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_PREV_YEAR } from '@/constants/years';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent } from '@/services/analytics/events';
import {
  useIsFinancialTrackerSetupDone,
  useIsUserUsingExpenseFeature,
} from '@/shared/hooks/financialTracker';
import { isFilingExtended } from '@/store/selectors/filing';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { getDeadlineMark } from '../data/deadlineMark';
import { categorizeButtons, type MenuRow } from '../data/sections';

const logRowClick = (title: string) =>
  logClickEvent({
    short_desc: 'UnderProfileTabOnButtonClick',
    type: CLICK_EVENT_TYPE.TAB,
    text: title.replace(' ', ''),
  });

/** The rows of the More tab and where they lead. */
export const useProfile = () => {
  const navigation = useAppNavigation();
  const isUsingExpenses = useIsUserUsingExpenseFeature();
  const isTrackerSetUp = useIsFinancialTrackerSetupDone();
  // True while the app is on the previous year and the question about filed taxes has no truthy
  // answer, so an unanswered question counts as still to file. In the current year there is no
  // deadline mark.
  const isToFile = useSelector(
    (state) => state.appYear === APP_PREV_YEAR && !getFiledTaxesAnswerForPrevYear(state),
  );
  const isExtended = useSelector(isFilingExtended);
  const hasCalculators = useSelector(
    (state) => state.bucketInfo.taxCalculatorSwitch === TAX_CALCULATOR_TOOLS_BUCKET.ON,
  );
  // The tracker row appears for users of the expense feature even before its setup, and then
  // carries the "new" tag. The date is taken at render time, so the deadline text moves on to the
  // next day with the next render, not at midnight.
  return {
    CATEGORIZED_BUTTONS: categorizeButtons({
      hasFinancialTracker: isUsingExpenses || isTrackerSetUp,
      knowsFinancialTracker: isTrackerSetUp,
      hasCalculators,
      deadline: isToFile ? getDeadlineMark(new Date(), isExtended) : undefined,
    }),
    // The target is spread, so ['AllDeposits'] becomes navigate('AllDeposits'), and a second
    // element becomes the params.
    openRow: ({ title, target }: MenuRow) => {
      logRowClick(title);
      navigation.navigate(...target);
    },
    // Not a menu row but a tile, so it passes the title for the log itself.
    openLinkedAccounts: () => {
      logRowClick('Linked accounts');
      navigation.navigate('MyCards');
    },
    // This handler and the next one navigate without logging a click.
    openAccountDetails: () => navigation.navigate('AccountDetails'),
    openTaxProfile: () => navigation.navigate('TaxProfile'),
  };
};
