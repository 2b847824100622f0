/*
 * Plays a tick once in the middle of a completed card, with the card's title in a label for screen
 * readers.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { Animation } from '@/platform/animation';

export const CompletedTick = ({ title }: { title?: string }) => {
  // The size follows the window: 400 by 800 gives a tick of 160 by 176.
  const { width, height } = useWindowDimensions();
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Done: ${title}`}
      style={styles.middle}
    >
      <Animation
        source={animationIndex.actionCardGreenTick}
        loop={false}
        style={{ width: width * 0.4, height: height * 0.22 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
