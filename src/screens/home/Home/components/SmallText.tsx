/*
 * Renders a small grey caption that screen readers announce as a level 2 header.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** The caption of a section. */
export const SmallText = ({ text }: { text: string }) => (
  <Text
    fontWeight="SemiBold"
    color={themeColor.silver}
    accessibilityRole="header"
    level={2}
    style={styles.caption}
  >
    {text}
  </Text>
);

/**
 * Capitals come from the style, so callers may pass text in any case.
 */
const styles = StyleSheet.create({
  caption: {
    fontSize: 11,
    lineHeight: 16,
    letterSpacing: 1,
    marginBottom: 12,
    textTransform: 'uppercase',
  },
});
