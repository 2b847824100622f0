/*
 * Lists the habits as radio buttons, the user's own before the built-in ones of the frequency, and
 * hands on the chosen one. A press changes only the local `selection`; the parent hears of it
 * through `onPressNext` when Next is pressed. The text of the dialog is kept here as well, and
 * saving it turns it into an option that is chosen, sent to the backend and added to the list.
 * That list belongs to the parent, so it is changed through `setCustomHabits`.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { RenderRadioButton } from '@/kit/RadioCard';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { addCustomHabit } from '@/services/api/users';
import type { ReviewFrequency } from '@/services/reviewRoutine/routine';
import { CloseCross } from '../components/CloseCross';
import { manageReminderExpenseHabitFallbackTexts } from '../data/form';
import { AddHabitDialog } from './AddHabitDialog';
import { builtInHabits, customHabitOf, type HabitOption } from './habitOptions';

type Props = {
  reminderReviewFrequency: ReviewFrequency;
  /** The habit that the routine has now; empty while it has none. */
  selectedAfterOption: string;
  customHabits: HabitOption[];
  setCustomHabits: (habits: HabitOption[]) => void;
  onBackdropPress: () => void;
  onPressNext: (action: { type: 'after'; payload: string }) => void;
};

/** The sheet that asks after which habit expenses are reviewed. */
export const ReminderAfterOptions = (props: Props) => {
  const { reminderReviewFrequency, selectedAfterOption, customHabits, setCustomHabits } = props;
  // The prop counts at the first render only, and a later change of it does not move the choice.
  // Next stays disabled until the selection differs from it.
  const [selection, setSelection] = useState(selectedAfterOption);
  const [isAdding, setIsAdding] = useState(false);
  // Kept outside the dialog: closing by the cross leaves the text for the next opening, and only
  // saving clears it.
  const [typed, setTyped] = useState('');
  const list = useRef<ScrollView>(null);

  const onSaveCustomHabit = () => {
    const habit = customHabitOf(typed);
    // Values are compared, not texts. "Walk the Dog" and "Walk the dog" both become
    // "Walk_the_dog", so the second is neither sent nor listed again.
    if (!customHabits.some(({ value }) => value === habit.value)) {
      setSelection(habit.value);
      // It stays in the list either way: a routine may use a habit that the backend does not list.
      addCustomHabit({ habit: habit.value }).catch(() => {});
      // A new habit goes behind the user's earlier ones but stays before the built-in ones: with
      // Yoga there, adding Cooking gives Yoga, Cooking, then the rest.
      setCustomHabits([...customHabits, habit]);
      // One's own habits come first. A closed dialog gives the focus back, which scrolls as well.
      setTimeout(() => list.current?.scrollTo({ y: 0 }));
    }
    // A habit that was there already clears the text and closes the dialog too.
    setTyped('');
    setIsAdding(false);
  };

  return (
    <View style={styles.sheet}>
      <CloseCross onPress={props.onBackdropPress} />
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
        {manageReminderExpenseHabitFallbackTexts.after}
      </Text>
      <Text color={themeColor.silver}>I’ll review possible deductions weekly after:</Text>
      <ScrollView ref={list} style={styles.list}>
        <View role="radiogroup">
          {[...customHabits, ...builtInHabits(reminderReviewFrequency)].map(({ text, value }) => (
            <RenderRadioButton
              key={value}
              value={value}
              title={text}
              isChecked={value === selection}
              onPress={() => setSelection(value)}
            />
          ))}
        </View>
        <Touchable onPress={() => setIsAdding(true)} style={styles.add}>
          <Image source={assetIndex.plusIcon} style={styles.plus} />
          <Text>Add custom</Text>
        </Touchable>
      </ScrollView>
      <PrimaryButton
        title="Next"
        disabled={!selection || selection === selectedAfterOption}
        onPress={() => props.onPressNext({ type: 'after', payload: selection })}
      />
      <AddHabitDialog
        isOpen={isAdding}
        typed={typed}
        setTyped={setTyped}
        onSave={onSaveCustomHabit}
        onClose={() => setIsAdding(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: 8 },
  list: { flex: 1, marginVertical: 12 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  plus: { width: 24, height: 24 },
});
