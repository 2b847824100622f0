import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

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
  slide: { flexGrow: 1, gap: 12, paddingHorizontal: 6 },
  title: { letterSpacing: 1, textTransform: 'uppercase' },
});
