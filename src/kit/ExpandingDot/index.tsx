/*
 * Draws a row of dots that follows a horizontal pager. Each dot reads the shared scroll offset in
 * its own animated style and works out its width, opacity and colour from its distance to the page
 * in view, so scrolling needs no React render.
 */
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

type Look = {
  dotStyle?: ViewStyle;
  inactiveDotColor?: string;
  inactiveDotOpacity?: number;
  activeDotColor?: string;
  expandingDotWidth?: number;
};

type Props = Look & {
  /** How far pages as wide as the window have been scrolled, in points. */
  scrollX: SharedValue<number>;
  /** One dot for each. */
  data: readonly unknown[];
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Serves both the stylesheet and the resting width that the animation returns to.
 */
const DOT_WIDTH = 10;

const Dot = ({ index, scrollX, ...look }: Look & { index: number; scrollX: Props['scrollX'] }) => {
  const page = useWindowDimensions().width;
  const { inactiveDotColor = '#000', activeDotColor = '#347af0', inactiveDotOpacity = 0.5 } = look;
  const { expandingDotWidth = 20, dotStyle } = look;
  // Only a number can be interpolated, so a width such as "50%" falls back to 10.
  const width = typeof dotStyle?.width === 'number' ? dotStyle.width : DOT_WIDTH;
  const following = useAnimatedStyle(() => {
    // With pages 400 wide, dot 1 has the range 0, 400, 800; at offset 200 it is halfway, 15 wide
    // with opacity 0.75 by default.
    const range = [(index - 1) * page, index * page, (index + 1) * page];
    const offset = scrollX.value;
    // Without the clamp a dot two pages away would go on shrinking, from 10 to 0.
    const between = (values: number[]) => interpolate(offset, range, values, Extrapolation.CLAMP);
    return {
      width: between([width, expandingDotWidth, width]),
      opacity: between([inactiveDotOpacity, 1, inactiveDotOpacity]),
      backgroundColor: interpolateColor(offset, range, [
        inactiveDotColor,
        activeDotColor,
        inactiveDotColor,
      ]),
    };
  }, [index, page, width, expandingDotWidth, inactiveDotOpacity, inactiveDotColor, activeDotColor]);
  // The animated style comes last, so its width overrides that of `dotStyle`.
  return <Animated.View style={[styles.dot, dotStyle, following]} />;
};

/** A row of dots of which the one of the page in view grows, in step with the finger. */
export const ExpandingDot = ({ data, containerStyle, ...others }: Props) => (
  <View style={[styles.row, containerStyle]}>
    {data.map((_, index) => (
      <Dot key={index} index={index} {...others} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: DOT_WIDTH, height: 10, borderRadius: 5, marginHorizontal: 5 },
});
