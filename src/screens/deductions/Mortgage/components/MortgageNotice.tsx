/*
 * Centres a drawing, a heading and a line of text in the space its parent leaves, with all three
 * handed in by the caller.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * `Drawing` is a component and not a finished element, and it is rendered without props, so it
 * must bring its own size and colours.
 */
type Props = { Drawing: ComponentType; title: string; text: string };

/** Stands where no mortgage is to be shown. */
export const MortgageNotice = ({ Drawing, title, text }: Props) => (
  <View style={styles.place}>
    <Drawing />
    <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text center color={themeColor.silver} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { marginTop: 16 },
  text: { lineHeight: 24 },
});
