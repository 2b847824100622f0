/*
 * Draws a one-line label as a ribbon: a horizontal gradient between two folded ends. Each end is
 * painted in the gradient's colour on its side, so that no step in colour shows where they meet.
 * EdgeTag sets fixed colours and hangs the ribbon over the top edge of its parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { themeColor, themefonts } from '../theme';
import { Left, Right } from './Ends';

export { Left, Right } from './Ends';

export type TagProps = {
  text: string;
  colors: readonly [string, string];
  fontColor: string;
  /**
   * Paints the folded back of the ribbon at both ends.
   */
  semiCircleColor: string;
  containerStyle?: StyleProp<ViewStyle>;
};

export const Tag = ({ text, colors, fontColor, semiCircleColor, containerStyle }: TagProps) => (
  <View style={[tagStyles.row, containerStyle]}>
    <Left color={colors[0]} semiCircleColor={semiCircleColor} />
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={tagStyles.middle}
    >
      <Text fontWeight="SemiBold" color={fontColor} numberOfLines={1} style={tagStyles.text}>
        {text.toUpperCase()}
      </Text>
    </LinearGradient>
    <Right color={colors[1]} semiCircleColor={semiCircleColor} />
  </View>
);

/** The ribbon in the middle of a card's top edge; the card must leave its place free. */
export const EdgeTag = ({ text }: { text: string }) => (
  <View style={tagStyles.edge}>
    <Tag
      text={text}
      colors={['#6AF6C6', '#B3E08A']}
      fontColor={themeColor.black}
      semiCircleColor={themeColor.black70}
    />
  </View>
);

/**
 * The height of 18 is that of the ends and has to change with them. The padding of the middle
 * gives back what its negative margin takes, so the text keeps its room. In the ends the fold lies
 * 5 below the top, hence the top of -5: the parent's edge runs through the fold.
 */
const tagStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Reaches under the ends: on some screens a hair of the background would show between them.
  middle: {
    height: 18,
    justifyContent: 'center',
    flexShrink: 1,
    marginHorizontal: -1,
    paddingHorizontal: 1,
  },
  text: { fontSize: themefonts.font11, lineHeight: 13, letterSpacing: 1, textAlign: 'center' },
  edge: {
    position: 'absolute',
    top: -5,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
});
