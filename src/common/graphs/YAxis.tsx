/*
 * Lays the amount labels over the left edge of a graph, on a gradient that hides the bars beneath.
 * Positions and ticks come from the same `max` and `min`. A hidden label is measured, and the
 * parent answers its layout event with the `width` of the column.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { type Bounds, heightScale, tickLabel, ticksBetween } from './bounds';
import { GRAPH_HEIGHT } from './constants';

/**
 * `onLayout` reports the hidden label, made from the bound farther from zero: with max 200 and min
 * -500 that is -500.
 */
type Props = Bounds & { width: number; onLayout: (event: LayoutChangeEvent) => void };

/**
 * The added `00` is a zero alpha, which requires `black90` to be a six-digit hex colour.
 */
const FADE = [themeColor.black90, `${themeColor.black90}00`] as const;
/** The amounts stay readable on the bars that pass below them. */
const FADE_FROM = [0.7, 1] as const;
/**
 * Half of it comes off each top to centre the text on its tick: 100 becomes 92.
 */
const LINE_HEIGHT = 16;

/** The amounts at the left, under which the bars fade away. */
export const YAxis = ({ max, min, width, onLayout }: Props) => {
  const yOf = heightScale({ max, min });
  return (
    <>
      {/* The longest label gives the column its width. */}
      <Text type="XS" aria-hidden onLayout={onLayout} style={styles.measured}>
        {tickLabel(-min > max ? min : max)}
      </Text>
      <LinearGradient
        aria-hidden
        colors={FADE}
        locations={FADE_FROM}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.column, { width }]}
      >
        {ticksBetween({ max, min }).map((tick) => (
          <Text
            key={tick}
            numberOfLines={1}
            color={themeColor.silver}
            style={[styles.label, { top: yOf(tick) - LINE_HEIGHT / 2 }]}
          >
            {tickLabel(tick)}
          </Text>
        ))}
      </LinearGradient>
    </>
  );
};

const styles = StyleSheet.create({
  measured: { position: 'absolute', opacity: 0, paddingLeft: 8, pointerEvents: 'none' },
  column: { position: 'absolute', left: 0, height: GRAPH_HEIGHT, pointerEvents: 'none' },
  label: {
    position: 'absolute',
    left: 8,
    fontSize: 11,
    lineHeight: LINE_HEIGHT,
    letterSpacing: 0.7,
  },
});
