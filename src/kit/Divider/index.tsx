import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { themeColor } from '../theme';

const SIZES = { XS: 'XS', S: 'S', M: 'M' } as const;
const HEIGHTS = { XS: 1, S: 4, M: 8 };

export type DividerProps = { size?: keyof typeof SIZES; style?: StyleProp<ViewStyle> };

/** A faint line across the whole window; a caller may place it but not change its look. */
export const Divider = ({ size = SIZES.XS, style }: DividerProps) => {
  const { width } = useWindowDimensions();
  return <View style={[style, dividerStyles.line, { width, height: HEIGHTS[size] }]} />;
};

Divider.SIZES = SIZES;

const dividerStyles = StyleSheet.create({
  line: {
    backgroundColor: themeColor.white,
    opacity: 0.1,
  },
});
