import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { Animation } from '@/platform/animation';

type Props = {
  /** Milliseconds for which nothing moves: a short wait needs no more than its dark ground. */
  quietFor?: number;
};

const SHORT_WAIT = 300;

export const LoadingView = ({ quietFor = SHORT_WAIT }: Props) => {
  const [isQuiet, setIsQuiet] = useState(quietFor > 0);
  useEffect(() => {
    if (!isQuiet) return;
    const timer = setTimeout(() => setIsQuiet(false), quietFor);
    return () => clearTimeout(timer);
  }, [isQuiet, quietFor]);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      // A loader takes the focus, or the arrow beside it would, with its ring.
      tabIndex={-1}
      style={[styles.area, styles.withoutRing]}
    >
      {isQuiet ? null : <Animation source={animationIndex.loaderRevamp} style={styles.area} />}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { width: '100%', height: '100%' },
  withoutRing: { outlineWidth: 0 },
});
