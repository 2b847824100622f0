/*
 * Draws a cross button that calls onPress and leaves the closing to its parent.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { tappableArea, themeColor } from '@/kit/theme';

/**
 * A passed style is applied after the default one and so can override its alignment.
 */
type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** Closes a sheet or a dialog, from its top right. */
export const CloseCross = ({ onPress, style }: Props) => (
  <Touchable
    accessibilityLabel="Close"
    hitSlop={tappableArea.imgIcon}
    onPress={onPress}
    style={[styles.cross, style]}
  >
    <Icon type={Icon.TYPE.CROSS_FILLED} color={themeColor.white} />
  </Touchable>
);

const styles = StyleSheet.create({ cross: { alignSelf: 'flex-end' } });
