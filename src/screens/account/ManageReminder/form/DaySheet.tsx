/*
 * Asks for the day of the routine and moves on to the time. A weekly routine stores the bare
 * weekday, the other frequencies store the whole choice as JSON text, and reading and writing must
 * agree on that.
 */
import { WEEK_DAYS } from '@/constants/helpers/dates';
import { parseMonthlyChoice } from '@/services/reviewRoutine/routine';
import { CloseCross } from '../components/CloseCross';
import { MonthlyReminderPickers } from '../pickers/MonthlyReminderPickers';
import { logChoice } from './logChoice';
import type { RoutineForm } from './useRoutineForm';

export const DaySheet = ({ routine }: { routine: RoutineForm }) => {
  const { frequency, on } = routine.form;
  const isWeekly = frequency === 'WEEKLY';
  // 'MONDAY' is looked up among the weekdays, other text is parsed. If nothing is chosen yet, on
  // is '' and spreading it adds no props, so the pickers get no choice.
  const chosen = isWeekly
    ? { selectedWeekday: WEEK_DAYS.find((weekday) => weekday === on) }
    : on && parseMonthlyChoice(on);
  return (
    <>
      <CloseCross onPress={routine.cancel} />
      <MonthlyReminderPickers
        {...chosen}
        isPickWeekday={isWeekly}
        isTwiceMonthly={frequency === 'TWICE_A_MONTH'}
        onPressNextWeekdayPicker={(weekday) => {
          logChoice('ReminderDaySelect', { weekDay: weekday });
          routine.confirm({ type: 'on', payload: weekday }, 'around');
        }}
        onPressNext={(choice) => {
          logChoice('ReminderDaySelect', {
            weekDay: choice.selectedWeekday,
            frequency: choice.selectedFrequency,
            monthDate: choice.selectedMonthDate,
          });
          routine.confirm({ type: 'on', payload: JSON.stringify(choice) }, 'around');
        }}
      />
    </>
  );
};
