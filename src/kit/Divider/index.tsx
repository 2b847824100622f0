import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { themeColor } from '../theme';

const SIZES = { XS: 'XS', S: 'S', M: 'M' } as const;
const HEIGHTS = { XS: 1, S: 4, M: 8 };

export type DividerProps = { size?: keyof typeof SIZES; style?: StyleProp<ViewStyle> };

/** A faint line across the whole window; a caller may place it but not change its look. */
export const Divider = ({ size = SIZES.XS, style }: DividerProps) => (
  <View style={[style, dividerStyles.line, { height: HEIGHTS[size] }]} />
);

Divider.SIZES = SIZES;

const dividerStyles = StyleSheet.create({
  line: {
    width: Dimensions.get('window').width,
    backgroundColor: themeColor.white,
    opacity: 0.1,
  },
});
