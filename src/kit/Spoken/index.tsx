import { StyleSheet, View } from 'react-native';

/** Said by screen readers in its place among the texts; eyes have a picture or a colour for it. */
export const Spoken = ({ text }: { text: string }) => (
  <View accessibilityRole="image" accessibilityLabel={text} style={styles.place} />
);

const styles = StyleSheet.create({
  // Phones don't read out what has no size.
  place: { position: 'absolute', width: 1, height: 1 },
});
