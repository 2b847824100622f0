import { StyleSheet, View, type ViewProps } from 'react-native';
import { themeColor } from '../theme';

/** What an overlay asks or says, in its middle. */
export const DialogCard = (props: Omit<ViewProps, 'style'>) => (
  <View style={styles.area}>
    <View {...props} style={styles.card} />
  </View>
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
