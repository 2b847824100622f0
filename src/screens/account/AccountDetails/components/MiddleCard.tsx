/*
 * Centres a card over its parent: the outer view fills the parent and places the card, the inner
 * one gives it its look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColor } from '@/kit/theme';

/** In the middle of an overlay. */
export const MiddleCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.area}>
    <View style={styles.card}>{children}</View>
  </View>
);

/**
 * absoluteFill takes the area out of the layout, so the card is centred in the parent whatever
 * siblings it has.
 */
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '90%',
    gap: 20,
    padding: 20,
    borderRadius: 16,
    backgroundColor: themeColor.cardBlack,
  },
});
