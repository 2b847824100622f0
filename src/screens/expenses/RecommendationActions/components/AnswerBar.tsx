/*
 * Draws the two answers to a review question side by side and hands the chosen one, 'Yes' or 'No',
 * to `onAnswer`. It keeps no state: what an answer leads to is decided by the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges } from '@/kit/VelmorScreen';
import type { Answer } from '../data/reviews';

export const AnswerBar = ({ onAnswer }: { onAnswer: (answer: Answer) => void }) => (
  <View style={styles.bar}>
    <View style={styles.filler} />
    <View style={styles.button}>
      <SecondaryButton title="Yes" onPress={() => onAnswer('Yes')} />
    </View>
    <View style={styles.button}>
      <PrimaryButton title="No" onPress={() => onAnswer('No')} />
    </View>
  </View>
);

/**
 * Two buttons of 48% leave 4% of the inner width, which `space-between` turns into the gap. The
 * horizontal margin comes from the screen's own constant, so the bar follows it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 16,
    paddingHorizontal: 17,
    marginHorizontal: scrollsToEdges.marginHorizontal,
    backgroundColor: themeColor.black90,
  },
  button: { width: '48%' },
  // Continues the bar to the edge of the screen.
  filler: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 80,
    backgroundColor: themeColor.black90,
  },
});
