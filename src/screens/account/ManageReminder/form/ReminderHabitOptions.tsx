/*
 * Draws the question of how often expenses are reviewed, as a group of radio buttons. It keeps no
 * state: the checked option comes from the props and a tap is only reported, so the caller decides
 * whether it counts at once or as a preview.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeText } from '@/constants/helpers/attribution';
import { RenderRadioButton } from '@/kit/RadioCard';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { type ReviewFrequency, reminderReviewOptions } from '@/services/reviewRoutine/routine';

type Props = {
  /**
   * Exactly the option equal to this value is checked.
   */
  reminderReviewFrequency: ReviewFrequency;
  /**
   * Called on a tap with the option itself, not with its title.
   */
  onRadioButtonPressHandler: (frequency: ReviewFrequency) => void;
  /** Of the title: 2 where it does not name the screen. */
  level?: 1 | 2;
};

/**
 * Only places the tag. It selects nothing, so a caller that wants this option checked has to pass
 * it in.
 */
const RECOMMENDED: ReviewFrequency = 'WEEKLY';

/** Asks how often expenses are reviewed. */
export const ReminderHabitOptions = (props: Props) => (
  <View style={styles.block}>
    <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={props.level}>
      Reminders are a simple & effective way to build a habit
    </Text>
    <Text color={themeColor.silver}>I will review expenses</Text>
    <View role="radiogroup">
      {reminderReviewOptions.map((option) => (
        <View key={option}>
          <RenderRadioButton
            value={option}
            title={capitalizeText(option)}
            isChecked={option === props.reminderReviewFrequency}
            onPress={() => props.onRadioButtonPressHandler(option)}
          />
          {option === RECOMMENDED ? (
            <View style={styles.tag}>
              <Text type="S" fontWeight="SemiBold" color={themeColor.black}>
                Recommended
              </Text>
            </View>
          ) : null}
        </View>
      ))}
    </View>
  </View>
);

/**
 * The tag is positioned against the View around its own option and is drawn after the radio
 * button, so it lies on top of it. Out of the layout flow, it adds no height to the row.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  // A touch goes through to the option below.
  tag: {
    position: 'absolute',
    top: 13,
    right: 12,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: themeColor.velmorGreen,
    pointerEvents: 'none',
  },
});
