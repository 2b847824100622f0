/*
 * Two rows of buttons for the camera screen: the shutter for taking a picture, and retake and
 * share for one that is taken. Both use the same controls style, so the row keeps its height when
 * one takes the other's place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable, WhiteButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

const { CameraBlack, ShareBlack } = assetIndex;
const SHUTTER = 60;

/**
 * unknown also lets in handlers that return a promise, whose result is ignored.
 */
type Press = () => unknown;

export const Shutter = ({ onPress, disabled }: { onPress: Press; disabled: boolean }) => (
  <View style={styles.controls}>
    <Touchable
      accessibilityLabel="Take picture"
      onPress={onPress}
      disabled={disabled}
      style={[styles.shutter, disabled && styles.off]}
    />
  </View>
);

/**
 * Both halves have flex 1 and so share the width equally, whatever their titles.
 */
export const PictureActions = ({ onRetake, onShare }: { onRetake: Press; onShare: Press }) => (
  <View style={styles.controls}>
    <View style={styles.half}>
      <WhiteButton
        title="Retake"
        icon={<CameraBlack width={24} height={24} />}
        onPress={onRetake}
      />
    </View>
    <Touchable onPress={onShare} style={styles.half}>
      <LinearGradient
        colors={[themeColor.velmorGreen, themeColor.successGreen]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.share}
      >
        <ShareBlack width={18} height={18} />
        <Text fontWeight="SemiBold" color={themeColor.black}>
          Share
        </Text>
      </LinearGradient>
    </Touchable>
  </View>
);

/**
 * The row is 60 + 32 = 92 high, 16 of it padding below; a radius of half the side, 30, makes the
 * shutter round.
 */
const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 16,
    height: SHUTTER + 32,
    paddingBottom: 16,
  },
  shutter: {
    width: SHUTTER,
    height: SHUTTER,
    borderRadius: SHUTTER / 2,
    backgroundColor: themeColor.white,
  },
  off: { opacity: 0.5 },
  half: { flex: 1 },
  share: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    height: 50,
    borderRadius: 8,
  },
});
