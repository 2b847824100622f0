/*
 * Draws one dot per page, the active one wider and white, and presents the row to screen readers
 * as a single image. Since active counts from zero, 0 of 3 is read as "Page 1 of 3".
 */
import { StyleSheet, View } from 'react-native';
import { themeColor } from '@/kit/theme';

export const PageDots = ({ count, active }: { count: number; active: number }) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={`Page ${active + 1} of ${count}`}
    style={dotStyles.row}
  >
    {Array.from({ length: count }, (_, index) => (
      <View key={`${index + 1}`} style={[dotStyles.dot, index === active && dotStyles.active]} />
    ))}
  </View>
);

const dotStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColor.grey },
  active: { width: 28, backgroundColor: themeColor.white },
});
