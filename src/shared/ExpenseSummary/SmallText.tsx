/*
 * Writes a text in small, widely spaced silver letters; the caller's style comes last and so wins
 * over the caption's own.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { text: string; style?: StyleProp<TextStyle> };

/** The caption above a total. */
export const SmallText = ({ text, style }: Props) => (
  <Text fontWeight="SemiBold" style={[styles.caption, style]}>
    {text}
  </Text>
);

/**
 * No textTransform is set, so callers write the capitals themselves.
 */
const styles = StyleSheet.create({
  caption: {
    marginBottom: 12,
    fontSize: 11,
    lineHeight: 16,
    letterSpacing: 1,
    color: themeColor.silver,
  },
});
