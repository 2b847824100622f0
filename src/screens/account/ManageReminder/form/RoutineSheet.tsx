/*
 * Puts the question for the open field into a card: frequency, habit or day. Which one shows, and
 * whether the card is open, comes from the routine, and each answer goes back to it through
 * confirm or preview. Confirming a habit names the day as the next sheet.
 */
import { type DimensionValue, StyleSheet } from 'react-native';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { OverlayWithCard } from '@/kit/Overlay';
import type { ReviewFrequency } from '@/services/reviewRoutine/routine';
import type { FormField } from '../data/form';
import type { HabitOption } from '../habits/habitOptions';
import { ReminderAfterOptions } from '../habits/ReminderAfterOptions';
import { DaySheet } from './DaySheet';
import { FrequencySheet } from './FrequencySheet';
import { logChoice } from './logChoice';
import type { RoutineForm } from './useRoutineForm';

type Props = {
  routine: RoutineForm;
  customHabits: HabitOption[];
  setCustomHabits: (habits: HabitOption[]) => void;
};

/**
 * Twice a month gives 70% for the habits and 80% for the days; a weekly or monthly day gets 75%,
 * as the frequency sheet does in every case. Undefined leaves the height to OverlayWithCard.
 */
const heightOf = (sheet: FormField, frequency: ReviewFrequency): DimensionValue | undefined => {
  const isTwiceMonthly = frequency === 'TWICE_A_MONTH';
  if (sheet === 'after') return isTwiceMonthly ? '70%' : undefined;
  return sheet === 'on' && isTwiceMonthly ? '80%' : '75%';
};

/** Asks for one part of the routine. The time has a picker of its own. */
export const RoutineSheet = ({ routine, customHabits, setCustomHabits }: Props) => {
  // The sheet name and isOpen are separate. For 'around' the routine is open while this card must
  // stay closed, or it would lie there empty beside the time picker.
  const { form, sheet, isOpen, cancel, confirm } = routine;
  return (
    <OverlayWithCard
      isOpen={isOpen && sheet !== 'around'}
      onClose={cancel}
      height={heightOf(sheet, form.frequency)}
      customCardStyle={styles.card}
    >
      {sheet === 'frequency' ? <FrequencySheet routine={routine} /> : null}
      {sheet === 'after' ? (
        <ReminderAfterOptions
          reminderReviewFrequency={form.frequency}
          selectedAfterOption={form.after}
          customHabits={customHabits}
          setCustomHabits={setCustomHabits}
          onBackdropPress={cancel}
          onPressNext={(choice) => {
            logChoice('ReminderHabitSelect', { habit: choice.payload });
            // The choice is passed on as it comes, so it has to be a whole action with type and
            // payload, not just the habit.
            confirm(choice, 'on');
          }}
        />
      ) : null}
      {sheet === 'on' ? <DaySheet routine={routine} /> : null}
    </OverlayWithCard>
  );
};

const styles = StyleSheet.create({ card: { paddingBottom: BUTTON_TO_EDGE } });
