/*
 * Draws the text and the two buttons of a question about switching to last year, whose name in
 * both sentences comes from one constant. It keeps no state and decides nothing: each button hands
 * over to a callback of the parent.
 */
import { StyleSheet, View } from 'react-native';
import { APP_PREV_YEAR } from '@/constants/years';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The promise of `onSwitch` reaches the button untouched, so the button can tell when the switch
 * is done.
 */
type Props = { onSwitch: () => Promise<void>; onGoBack: () => void };

/** Asked before last year can be selected although its return counts as filed. */
export const FiledYearQuestion = ({ onSwitch, onGoBack }: Props) => (
  <View style={styles.question}>
    <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
      {`${APP_PREV_YEAR} Tax Filing Is Marked Complete`}
    </Text>
    <Text type="BASE" center color={themeColor.silver}>
      {`If this is incorrect, you can switch year to continue tax journey for ${APP_PREV_YEAR}`}
    </Text>
    <View style={styles.buttons}>
      <PrimaryButton title="Switch year" onPress={onSwitch} />
      <SecondaryButton title="Go back" onPress={onGoBack} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  question: { width: '100%', gap: 16 },
  buttons: { gap: 12, marginTop: 16 },
});
