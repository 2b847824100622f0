import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export const HALF_GAP = 6;

/** One slide of the examples: a small title over whatever fills the slide. */
export const SlideFrame = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.slide}>
    <Text type="XS" center color={themeColor.silver} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  slide: { flexGrow: 1, gap: 12, paddingHorizontal: HALF_GAP },
  title: { letterSpacing: 1, textTransform: 'uppercase' },
});
