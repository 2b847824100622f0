import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useEffectEvent } from '@/platform/effectEvent';
import { trackPopUpOpen } from '@/services/analytics/events';

/**
 * Keeps every touch away from the form around it while that is being saved. The way back stays free:
 * a save may take long.
 */
export const ValidatingOverlay = ({ isVisible }: { isVisible: boolean }) => {
  const open = useEffectEvent(() => {
    if (!isVisible) return;
    Keyboard.dismiss();
    trackPopUpOpen({ short_desc: 'ValidatingOverlay' });
  });
  useEffect(() => open(), []);
  return isVisible ? <View style={styles.cover} /> : null;
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
