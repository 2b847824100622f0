/*
 * Changes the frequency of a routine in a sheet. A tap only previews it; Next confirms it and
 * clears habit, day and time, while the cross cancels.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';
import { CloseCross } from '../components/CloseCross';
import { ReminderHabitOptions } from './ReminderHabitOptions';
import type { RoutineForm } from './useRoutineForm';

/** Another frequency needs another habit, day and time. */
export const FrequencySheet = ({ routine }: { routine: RoutineForm }) => {
  // This is the previewed value. With MONTHLY in routine.before, a tap on Weekly enables Next and
  // a tap back on Monthly disables it again.
  const { frequency } = routine.form;
  return (
    <>
      <CloseCross onPress={routine.cancel} />
      <ScrollView style={styles.content}>
        <ReminderHabitOptions
          level={2}
          reminderReviewFrequency={frequency}
          onRadioButtonPressHandler={(payload) => routine.preview({ type: 'frequency', payload })}
        />
      </ScrollView>
      <PrimaryButton
        title="Next"
        disabled={frequency === routine.before.frequency}
        onPress={() => routine.confirm({ type: 'RESET-ALL-EXCLUDING-reminderReview' })}
      />
    </>
  );
};

const styles = StyleSheet.create({ content: { flex: 1, marginBottom: 16 } });
