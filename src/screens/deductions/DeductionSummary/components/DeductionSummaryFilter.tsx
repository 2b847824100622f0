/*
 * Draws the bar with which the user picks the yearly or the monthly view and opens the choice of a
 * period. The view shown comes from the period hook, while switching and opening go through the
 * summary context, so this component keeps no state of its own. A press changes the shared view,
 * and the bar then follows it on the next render.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { getMonthString } from '@/shared/ExpenseSummary/months';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { usePeriod } from '../usePeriod';

/**
 * The text serves as label, as key and as the text of the logged event, so a change to it also
 * changes what analytics receives.
 */
const VIEWS = [
  { text: 'YTD', isMonthly: false },
  { text: 'MONTHLY', isMonthly: true },
];

/** Switches between the year and a month, and tells which one is shown. */
export const DeductionSummaryFilter = () => {
  const { switchView, openFilterSelectionDrawer } = useDeductionSummaryContext();
  const { view } = usePeriod();
  const { isMonthlyView, selectedMonth, appYear } = view;
  // Keeps the last two digits of the year, so 2025 becomes ‘25 after the month's name. It is built
  // in the yearly view as well, but is not shown there.
  const month = `${getMonthString(selectedMonth)} ‘${String(appYear).slice(-2)}`.toUpperCase();
  // The event carries the view from before the switch, while its text names the tab that was
  // pressed. A press on the tab already shown is logged and passed on too.
  const choose = (text: string, isMonthly: boolean) => {
    const type = CLICK_EVENT_TYPE.TAB;
    logClickEvent({ short_desc: 'deduction_summary', type, text, extraParams: view });
    switchView(isMonthly);
  };
  return (
    <View style={styles.bar}>
      <View role="tablist" style={styles.views}>
        {VIEWS.map(({ text, isMonthly }) => {
          // Exactly one tab matches, as the two entries hold opposite values; the same flag drives
          // the look and what screen readers are told.
          const isShown = isMonthly === isMonthlyView;
          return (
            <Touchable
              key={text}
              accessibilityRole="tab"
              aria-selected={isShown}
              onPress={() => choose(text, isMonthly)}
              style={[styles.view, isShown && styles.shown]}
            >
              <Text
                type="XS"
                fontWeight="SemiBold"
                color={isShown ? themeColor.black : themeColor.silver}
              >
                {text}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <Touchable onPress={openFilterSelectionDrawer} style={styles.period}>
        <Text type="S" fontWeight="SemiBold">
          {isMonthlyView ? month : String(appYear)}
        </Text>
        <Icon type={Icon.TYPE.EXPAND} size="XXS" color={themeColor.white} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  views: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: 20,
    backgroundColor: themeColor.black80,
  },
  view: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 16 },
  shown: { backgroundColor: themeColor.white },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 8,
  },
});
