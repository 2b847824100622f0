import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { trackPopUpOpen } from '@/services/analytics/events';

/**
 * Keeps every touch away from the form around it while that is being saved. The way back stays free:
 * a save may take long.
 */
export const ValidatingOverlay = ({ isVisible }: { isVisible: boolean }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is mounted anew for each save
  useEffect(() => {
    if (!isVisible) return;
    Keyboard.dismiss();
    trackPopUpOpen({ short_desc: 'ValidatingOverlay' });
  }, []);
  return isVisible ? <View style={styles.cover} /> : null;
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
