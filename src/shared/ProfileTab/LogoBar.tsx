/*
 * Centers the small logo in a bar of fixed height and draws the children after it.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';

/** The logo stays in the middle, whatever stands beside it. */
export const LogoBar = ({ children }: { children?: ReactNode }) => (
  <View style={styles.bar}>
    <Image
      accessibilityLabel="Velmor"
      source={assetIndex.velmorLogoSmall}
      resizeMode="contain"
      style={styles.logo}
    />
    {children}
  </View>
);

/**
 * Children share the logo's column, so they need absolute positioning: one in the normal flow
 * would push the logo up.
 */
const styles = StyleSheet.create({
  bar: { height: 53, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 94, height: 17 },
});
