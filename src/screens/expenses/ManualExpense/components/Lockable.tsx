import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A field that others have filled in looks like it, and cannot be touched. */
export const Lockable = ({ isLocked, children }: { isLocked: boolean; children: ReactNode }) => (
  <View style={isLocked && lockStyles.locked}>{children}</View>
);

const lockStyles = StyleSheet.create({ locked: { opacity: 0.6, pointerEvents: 'none' } });
