/*
 * Puts a small grey heading above the rows passed as children. The title is changed to capitals as
 * text and not by a style, so whatever reads the heading gets the capitals too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** Rows of the menu under their title. */
export const ProfileSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text
      fontWeight="SemiBold"
      color={themeColor.silver}
      accessibilityRole="header"
      level={2}
      style={styles.title}
    >
      {title.toUpperCase()}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginVertical: 12 },
  title: { marginBottom: 4, fontSize: 10, lineHeight: 16 },
});
