import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { themeColor } from '../theme';

/** Centres a card in an overlay; beside it a touch reaches the overlay. */
export const OverlayMiddle = ({ children }: { children: ReactNode }) => (
  <View style={styles.area}>{children}</View>
);

/** What an overlay asks or says, in its middle. */
export const DialogCard = (props: Omit<ViewProps, 'style'>) => (
  <OverlayMiddle>
    <View {...props} style={styles.card} />
  </OverlayMiddle>
);

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  card: {
    width: '90%',
    maxWidth: 360,
    gap: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: themeColor.cardBlack,
  },
});
