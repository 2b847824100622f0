/*
 * Draws a small "Skip" link with an arrow, which hands its press to the caller and keeps no state
 * of its own.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

/**
 * The caller decides when skipping is possible. onPress may return a promise, but its result is
 * not used here.
 */
type Props = { disabled: boolean; onPress: () => unknown };

export const SkipLink = ({ disabled, onPress }: Props) => (
  <Touchable
    hitSlop={tappableArea.imgIcon}
    disabled={disabled}
    onPress={onPress}
    style={styles.link}
  >
    <Text type="S" color={themeColor.silver}>
      Skip
    </Text>
    <Image source={assetIndex.rightHollowArrow} style={styles.arrow} alt="" />
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: 8 },
  arrow: { width: 16, height: 16 },
});
