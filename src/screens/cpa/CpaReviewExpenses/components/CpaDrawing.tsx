/*
 * Centres a drawing of 75 on one of 145, using a layer stretched over the larger one.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';

/** A CPA in the middle of what they do. */
export const CpaDrawing = () => (
  <View style={styles.place}>
    <assetIndex.RealCpa width={145} height={145} />
    <View style={styles.person}>
      <assetIndex.RealPerson width={75} height={75} />
    </View>
  </View>
);

/**
 * The square must match the larger drawing, or the smaller one drifts off its centre.
 */
const styles = StyleSheet.create({
  place: { width: 145, height: 145, marginVertical: 24 },
  person: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
