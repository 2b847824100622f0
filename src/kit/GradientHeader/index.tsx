/*
 * Draws a card of fixed height from two nested gradients, of which the outer one shows as a thin
 * rim around the inner one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The card above a list that sums it up. */
export const GradientHeader = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={['#232323', '#404040']} style={styles.rim}>
    <LinearGradient
      colors={['#17171C', '#15211B']}
      start={{ x: 0, y: 0 }}
      end={{ x: 0.98, y: 1 }}
      style={styles.inside}
    >
      <View style={styles.content}>{children}</View>
    </LinearGradient>
  </LinearGradient>
);

/**
 * The inner radius is the rim's 10 less its padding of 1, which keeps both curves parallel.
 */
const styles = StyleSheet.create({
  rim: { height: 77, padding: 1, borderRadius: 10 },
  inside: { flex: 1, borderRadius: 9 },
  content: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
});
