/*
 * Moves two rows of pictures with one shared progress value, which runs evenly from 0 to 1 in ten
 * seconds and then stays there. The rows get the same way with opposite signs, so the upper one
 * goes 156 points to the left and the lower one as far to the right.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { cancelAnimation, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SharableStory } from '@/contract/records/sharableStories';
import { BottomFade } from '@/kit/BottomFade';
import { themeColor } from '@/kit/theme';
import { introLandingImageGalleryOne, introLandingImageGalleryTwo } from '../data/gallery';
import { GalleryRow } from './GalleryRow';

const DURATION = 10_000;
/** Points in that time. */
const WAY = 156;
/**
 * The lower row begins this far to the left, so it has pictures to bring in as it moves right; it
 * ends at 1500 - 156 = 1344.
 */
const START_OF_LOWER_ROW = 1500;

/** Two rows of sample stories that drift apart for a while, anew with each list of stories. */
export const DriftingGallery = ({ stories }: { stories: readonly SharableStory[] }) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (stories.length === 0) return;
    // Without this a later run would start where the last one stopped, and after a finished run
    // nothing would move.
    progress.value = 0;
    progress.value = withTiming(1, { duration: DURATION, easing: Easing.linear });
    return () => cancelAnimation(progress);
  }, [stories, progress]);
  return (
    <View style={styles.gallery}>
      <View style={styles.rows}>
        <GalleryRow
          pictures={introLandingImageGalleryOne}
          start={0}
          way={WAY}
          progress={progress}
        />
        <GalleryRow
          pictures={introLandingImageGalleryTwo}
          start={START_OF_LOWER_ROW}
          way={-WAY}
          progress={progress}
        />
      </View>
      <BottomFade color={themeColor.black} />
    </View>
  );
};

const styles = StyleSheet.create({
  gallery: { flex: 1, overflow: 'hidden', pointerEvents: 'none' },
  rows: { gap: 16, opacity: 0.8 },
});
