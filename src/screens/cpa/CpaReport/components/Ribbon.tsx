/*
 * Draws a short text on a gradient that runs from left to right, and paints a triangle over each
 * end so that the ends look notched. Nothing is really cut out: the triangles are offBlack, so the
 * effect holds only on a background of that colour.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { text: string; textColor: string; gradientColors: readonly [string, string] };

/** A label that both ends of are cut into a notch. */
export const Ribbon = ({ text, textColor, gradientColors }: Props) => (
  <LinearGradient
    colors={gradientColors}
    start={{ x: 0, y: 0.5 }}
    end={{ x: 1, y: 0.5 }}
    style={styles.ribbon}
  >
    <View style={[styles.notch, styles.left]} />
    <Text type="XS" fontWeight="ExtraBold" center color={textColor}>
      {text}
    </Text>
    <View style={[styles.notch, styles.right]} />
  </LinearGradient>
);

/**
 * A box without size shows only its borders: two transparent ones of 10 meet the coloured side
 * border in a point, which gives a triangle 20 high and 10 deep.
 */
const styles = StyleSheet.create({
  ribbon: { alignSelf: 'center', paddingHorizontal: 20, paddingVertical: 2 },
  notch: {
    position: 'absolute',
    top: 0,
    width: 0,
    height: 0,
    borderTopWidth: 10,
    borderBottomWidth: 10,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  left: { left: 0, borderLeftWidth: 10, borderLeftColor: themeColor.offBlack },
  // A hair of the ribbon would show at its very edge.
  right: { right: -1, borderRightWidth: 10, borderRightColor: themeColor.offBlack },
});
