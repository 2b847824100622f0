/*
 * Shows progress through the stories as equal bars that take no touches, read out as a single
 * header. The index counts from 0: with a count of 5 and an index of 2, three bars are full and
 * the label says "Story 3 of 5".
 */
import { StyleSheet, View } from 'react-native';
import { themeColor } from '@/kit/theme';

type Props = { count: number; index: number };

/** One bar for each story, full up to the one on show. */
export const StoryProgress = ({ count, index }: Props) => (
  <View
    accessible
    accessibilityRole="header"
    aria-label={`Story ${index + 1} of ${count}`}
    style={styles.bars}
  >
    {Array.from({ length: count }, (_, place) => (
      <View key={place} style={[styles.bar, place <= index && styles.full]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bars: {
    position: 'absolute',
    top: 10,
    left: 12,
    right: 12,
    flexDirection: 'row',
    gap: 4,
    pointerEvents: 'none',
  },
  bar: { flex: 1, height: 3, borderRadius: 2, backgroundColor: `${themeColor.white}59` },
  full: { backgroundColor: themeColor.white },
});
