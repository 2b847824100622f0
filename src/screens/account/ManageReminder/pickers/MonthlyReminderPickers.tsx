/*
 * Shows one of two sheets: a plain list of weekdays for a weekly routine, or two cards for a
 * monthly one, by weekday or by date. The answers live in local state that starts from the props,
 * and they leave only when Next is pressed. The cards are one radio group: pressing one flips
 * `isOnWeekday`, which disables the choosers of the other but keeps their values, so switching
 * back loses nothing. When the routine comes twice a month, each card also names the second day
 * that follows from the first.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { capitalizeText } from '@/constants/helpers/attribution';
import { WEEK_DAYS } from '@/constants/helpers/dates';
import { PrimaryButton } from '@/kit/Buttons';
import { RenderRadioButton } from '@/kit/RadioCard';
import { Text } from '@/kit/Text';
import type {
  MonthlyReminderChoice,
  ReminderRepeatFrequency,
  WeekDay,
} from '@/services/reviewRoutine/routine';
import {
  complimentaryRepeatDateFrequency,
  complimentaryRepeatWeeklyFrequency,
  ordinal,
} from '../data/days';
import { Chooser } from './Chooser';
import { ModeCard } from './ModeCard';

/**
 * All parts of the choice may be missing, as each has a default below.
 */
type Props = Partial<MonthlyReminderChoice> & {
  /** The routine is weekly. */
  isPickWeekday: boolean;
  isTwiceMonthly: boolean;
  /**
   * Used for a weekly routine only, and `onPressNext` for a monthly one only; one press of Next
   * calls just one of them.
   */
  onPressNextWeekdayPicker: (weekday: WeekDay) => void;
  /**
   * Carries the fields of both cards. `isMonthlyOnWeekday` tells which count: week and weekday
   * when true, the date when false.
   */
  onPressNext: (choice: Required<MonthlyReminderChoice>) => void;
};

/**
 * The order is the one in the list, and the first is the default.
 */
const WEEKS: readonly ReminderRepeatFrequency[] = ['FIRST', 'SECOND', 'THIRD', 'FOURTH'];
/**
 * Only the label is made readable; the value stays as the routine keeps it, so 'FIRST' is shown as
 * "First" and handed on as 'FIRST'.
 */
const asItem = <Value extends string>(value: Value) => ({ label: capitalizeText(value), value });
const weekItems = WEEKS.map(asItem);
const weekdayItems = WEEK_DAYS.map(asItem);
/**
 * The index starts at 0, so the items run from day 1 to day 30. The values are numbers, as the
 * chooser finds the current day by strict comparison.
 */
const dayItems = Array.from({ length: 30 }, (_, index) => ({
  label: String(index + 1),
  value: index + 1,
}));

/** Asks for the day of a routine: a weekday, or a day of the month. */
export const MonthlyReminderPickers = (props: Props) => {
  const { isPickWeekday, isTwiceMonthly } = props;
  // It has to be `??`: with `||` a stored false would turn into true, and a routine by date would
  // open on the weekday card.
  const [isOnWeekday, setIsOnWeekday] = useState(props.isMonthlyOnWeekday ?? true);
  // Shared by the weekly list and the weekday card. As with the other states, the prop counts at
  // the first render only.
  const [weekday, setWeekday] = useState(props.selectedWeekday ?? WEEK_DAYS[0]);
  const [week, setWeek] = useState(props.selectedFrequency ?? WEEKS[0]);
  const [day, setDay] = useState(props.selectedMonthDate ?? 1);

  const finish = () => {
    // A weekly routine hands on the weekday alone; the other three states keep their defaults
    // unseen.
    if (isPickWeekday) props.onPressNextWeekdayPicker(weekday);
    else
      props.onPressNext({
        isMonthlyOnWeekday: isOnWeekday,
        selectedWeekday: weekday,
        selectedFrequency: week,
        selectedMonthDate: day,
      });
  };
  // Reckoned anew at each render, so the text follows the choosers before Next is pressed. It is
  // only shown: the second day is not part of what `onPressNext` gets.
  const secondWeekday = `and ${complimentaryRepeatWeeklyFrequency(week)} ${capitalizeText(weekday)}`;
  const secondDay = `and ${ordinal(complimentaryRepeatDateFrequency(day))} day of the month`;

  return (
    <View style={styles.sheet}>
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
        {isPickWeekday ? 'Pick a weekday' : 'Pick day'}
      </Text>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {isPickWeekday ? (
          <View role="radiogroup">
            {weekdayItems.map(({ label, value }) => (
              <RenderRadioButton
                key={value}
                value={value}
                title={label}
                isChecked={value === weekday}
                onPress={() => setWeekday(value)}
              />
            ))}
          </View>
        ) : (
          <View role="radiogroup">
            <ModeCard
              name="Monthly on a weekday"
              isCurrent={isOnWeekday}
              onPress={() => setIsOnWeekday(true)}
              secondDay={isTwiceMonthly ? secondWeekday : undefined}
            >
              <Chooser
                name="Week"
                items={weekItems}
                value={week}
                onChange={setWeek}
                disabled={!isOnWeekday}
              />
              <Chooser
                name="Weekday"
                items={weekdayItems}
                value={weekday}
                onChange={setWeekday}
                disabled={!isOnWeekday}
              />
            </ModeCard>
            <ModeCard
              name="Monthly on a day of the month"
              isCurrent={!isOnWeekday}
              onPress={() => setIsOnWeekday(false)}
              secondDay={isTwiceMonthly ? secondDay : undefined}
            >
              <Text>Day</Text>
              <Chooser
                name="Day"
                items={dayItems}
                value={day}
                onChange={setDay}
                disabled={isOnWeekday}
              />
            </ModeCard>
          </View>
        )}
      </ScrollView>
      <PrimaryButton title="Next" onPress={finish} />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  list: { flex: 1, marginVertical: 16 },
});
