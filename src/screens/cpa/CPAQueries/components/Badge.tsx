/*
 * Draws a short text on a coloured, rounded ground that is as wide as its words, not as the card.
 * The text is shown as given, so capitals must come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';

type Props = { text: string; color: string; background: string };

/** A few words in capitals at the foot of a card. */
export const Badge = ({ text, color, background }: Props) => (
  <View style={[styles.badge, { backgroundColor: background }]}>
    <Text fontWeight="SemiBold" color={color} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4 },
  text: { fontSize: 10, lineHeight: 16, letterSpacing: 1 },
});
