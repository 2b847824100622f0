/*
 * Lets the user pick a month and a year in a bottom sheet and hands both to the summary when Apply
 * is pressed. The sheet is opened and closed by the summary context, and the choice starts from
 * the period now shown. Until Apply, the picked month and year live in local state, so the figures
 * behind the sheet stay as they are. Changing the year also passes the month through the same
 * adjustment as at the start.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import { isFutureMonth, monthsArray, pastMonth } from '@/shared/ExpenseSummary/months';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { usePeriod } from '../usePeriod';

/**
 * Marks the events of the arrows and the months as coming from this drawer.
 */
const SCREEN = 'deduction_summary_month_drawer';

type ArrowProps = { icon: IconType; label: string; isEnd: boolean; onPress: () => void };

/**
 * At the end of the range the arrow is disabled and dimmed but keeps its place, so the year
 * between the arrows does not shift.
 */
const YearArrow = ({ icon, label, isEnd, onPress }: ArrowProps) => (
  <Touchable
    accessibilityLabel={label}
    disabled={isEnd}
    onPress={onPress}
    style={[styles.arrow, isEnd && styles.dimmed]}
  >
    <Icon type={icon} color={themeColor.white} />
  </Touchable>
);

/**
 * Takes the type of the view from the hook itself, so the two cannot drift apart.
 */
type ChoiceProps = {
  view: ReturnType<typeof usePeriod>['view'];
  onApply: (month: number, year: number) => Promise<void>;
};

const Choice = ({ view, onApply }: ChoiceProps) => {
  // A draft: the value is read from the view at mounting, and later changes of the view do not
  // reach it.
  const [year, setYear] = useState(view.appYear);
  // The selected month goes through pastMonth together with its year, because months still to come
  // cannot be chosen below. The function form runs this at mounting and not on each render.
  const [month, setMonth] = useState(() => pastMonth(view.selectedMonth, view.appYear));
  // Wrapping the call lets it read the view while the effect below keeps an empty list, so the
  // opening is logged once per mounting and not at each change of the view.
  const logOpening = useEffectEvent(() => {
    trackDrawerOpen({ short_desc: 'deduction_summary_month', extraParams: view });
  });
  useEffect(() => logOpening(), []);

  // The arrows call this with the year next to the current one and are disabled at both ends,
  // which keeps the year between APP_PREV_YEAR and APP_CURR_YEAR.
  const goToYear = (next: number) => {
    logClickEvent({
      short_desc: 'deduction_summary_year_change',
      type: CLICK_EVENT_TYPE.IMAGE,
      text: String(next),
      screen: SCREEN,
      extraParams: view,
    });
    setYear(next);
    // Uses the new year and not the state, which still holds the old one until the next render.
    // Without this step, a month picked in the earlier year could remain chosen in the later one
    // although it has not begun there.
    setMonth(pastMonth(month, next));
  };
  // The index is the position in monthsArray, counted from 0; the same number is kept as the month
  // and later handed to the summary.
  const choose = (index: number) => {
    const type = CLICK_EVENT_TYPE.TEXT;
    const text = monthsArray[index];
    const short_desc = 'deduction_summary';
    logClickEvent({ short_desc, type, text, screen: SCREEN, extraParams: view });
    setMonth(index);
  };
  // Logs the view still shown together with the target, so the event tells from which period to
  // which the user moved.
  const apply = () => {
    logClickEvent({
      short_desc: 'deduction_summmary_month_drawer_apply',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Apply',
      extraParams: { ...view, targetMonth: month, targetYear: year },
    });
    // The promise is not awaited here; the context's function takes over from this point.
    void onApply(month, year);
  };
  return (
    <View style={styles.content}>
      <View style={styles.years}>
        <YearArrow
          icon="CHEVRON_LEFT"
          label="Year before"
          isEnd={year === APP_PREV_YEAR}
          onPress={() => goToYear(year - 1)}
        />
        <Text type="L" fontWeight="SemiBold" accessibilityLiveRegion="polite">
          {String(year)}
        </Text>
        <YearArrow
          icon="CHEVRON_RIGHT"
          label="Year after"
          isEnd={year === APP_CURR_YEAR}
          onPress={() => goToYear(year + 1)}
        />
      </View>
      <View role="radiogroup" style={styles.months}>
        {monthsArray.map((name, index) => {
          // Depends on the drafted year, so the same month can be open in one year and disabled in
          // the other.
          const isFuture = isFutureMonth(index, year);
          const isChosen = index === month;
          return (
            <View key={name} style={styles.cell}>
              <Touchable
                accessibilityRole="radio"
                aria-checked={isChosen}
                disabled={isFuture}
                onPress={() => choose(index)}
                style={[styles.month, isChosen && styles.chosen]}
              >
                <Text
                  fontWeight="SemiBold"
                  color={
                    isFuture ? themeColor.grey : isChosen ? themeColor.black : themeColor.white
                  }
                >
                  {name.toUpperCase()}
                </Text>
              </Touchable>
            </View>
          );
        })}
      </View>
      <PrimaryButton title="Apply" onPress={apply} />
    </View>
  );
};

/** Chooses the month that the summary shows, and its year. */
export const MonthAndYearFilterDrawer = () => {
  // Whether the sheet is open is held in the context, because the button that opens it belongs to
  // another component.
  const summary = useDeductionSummaryContext();
  const { view } = usePeriod();
  return (
    <DynamicBottomSheet
      isVisible={summary.isMonthSelectionDrawer}
      accessibilityLabel="Choose a month"
      onClose={summary.onCloseMonthlyFilterDrawer}
    >
      <Choice view={view} onApply={summary.onApplyMonthlyFilterDrawer} />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: 24 },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.3 },
  months: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  cell: { width: '25%', alignItems: 'center' },
  month: {
    width: 68,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  chosen: { backgroundColor: themeColor.white },
});
