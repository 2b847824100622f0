import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';

export const AllActionCardCompleted = () => (
  <View style={styles.box}>
    <Animation source={animationIndex.actionConfetti} loop={false} style={styles.confetti} />
    <Text color={themeColor.white}>You’re all caught up!</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'flex-end', height: 64, paddingBottom: 8 },
  // Takes no room of its own: once it has played, nothing is left of it.
  confetti: { position: 'absolute', top: -24, width: 120, height: 120, pointerEvents: 'none' },
});
