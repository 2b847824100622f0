/*
 * Shows a centred card with a picture and a heading. The style from useGrowth sits on the view
 * around both, so they change together while the background stays as it is. The picture is hidden
 * from screen readers, which leaves the heading to be read.
 */
import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { useGrowth } from '@/kit/hooks/useGrowth';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** A short reward. Whoever opened it goes on by itself. */
export const MedicalComplete = () => {
  const grown = useGrowth(1000);
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.card, grown]}>
        <Image source={assetIndex.claps} accessible={false} style={styles.claps} />
        <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
          Medical done!
        </Text>
      </Animated.View>
    </View>
  );
};

/**
 * The screen style needs its flex, as without the full height there would be no room to centre the
 * card in.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.defaultBGColor,
  },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    width: '80%',
    padding: 32,
    borderRadius: 8,
    backgroundColor: '#2B2D30',
  },
  claps: { width: 96, height: 96, resizeMode: 'contain' },
});
