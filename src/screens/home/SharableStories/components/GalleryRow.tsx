import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { CachedImage } from '@/platform/images/CachedImage';

const PICTURE = { width: 150, height: 280 };
const STEP = PICTURE.width + 16;

type Props = {
  pictures: readonly string[];
  /** How far the row has moved to the left before it drifts. */
  start: number;
  /** How far it drifts: to the left, or if negative to the right. */
  way: number;
  /** From 0 to 1. */
  progress: SharedValue<number>;
};

/** A long row of pictures of which only those are drawn that come into sight. */
export const GalleryRow = ({ pictures, start, way, progress }: Props) => {
  const { width } = useWindowDimensions();
  const first = Math.floor(Math.min(start, start + way) / STEP);
  const end = Math.ceil((Math.max(start, start + way) + width) / STEP);
  const drift = useAnimatedStyle(() => ({
    transform: [{ translateX: first * STEP - start - way * progress.value }],
  }));
  return (
    <Animated.View style={[styles.row, drift]}>
      {pictures.slice(first, end).map((address, place) => (
        <CachedImage key={`${address}-${first + place}`} address={address} style={styles.picture} />
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: STEP - PICTURE.width },
  picture: { ...PICTURE, borderRadius: 20 },
});
