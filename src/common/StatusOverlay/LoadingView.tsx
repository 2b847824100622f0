/*
 * Fills its parent with the loader animation and presents it to screen readers as a single
 * progress bar; the percentages need a parent with a definite size.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { Animation } from '@/platform/animation';

export const LoadingView = () => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.area}>
    <Animation source={animationIndex.loaderRevamp} style={styles.area} />
  </View>
);

const styles = StyleSheet.create({ area: { width: '100%', height: '100%' } });
