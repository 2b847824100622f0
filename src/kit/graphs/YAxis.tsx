/*
 * Draws the column of amounts over the left side of the graph. An invisible copy of the longest
 * label is laid out first and reported through onLayout; the width that comes back as a prop sizes
 * the visible column. Ticks and scale are those of the grid, so each amount stands beside its
 * line.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { type Bounds, heightScale, tickLabel, ticksBetween } from './bounds';
import { GRAPH_HEIGHT } from './constants';

type Props = Bounds & { width: number; onLayout: (event: LayoutChangeEvent) => void };

/**
 * The second colour is the first with an alpha of 00 appended, so black90 has to be a six-digit
 * hex colour.
 */
const FADE = [themeColor.black90, `${themeColor.black90}00`] as const;
/**
 * Added to the right of the column: with a width of 40 the fade starts at 40 / 48, about 0.83.
 */
const FADE_WIDTH = 8;
const LINE_HEIGHT = 16;

/** The amounts to the left of the bars, which fade away where they scroll out of sight. */
export const YAxis = ({ max, min, width, onLayout }: Props) => {
  const yOf = heightScale({ max, min });
  const ticks = ticksBetween({ max, min });
  // Bounds from useMaxMin include zero, so there is at least one tick, which reduce needs without
  // a starting value.
  const longest = ticks.map(tickLabel).reduce((a, b) => (b.length > a.length ? b : a));
  return (
    <>
      {/* The longest label gives the column its width. */}
      <Text type="XS" aria-hidden onLayout={onLayout} style={styles.measured}>
        {longest}
      </Text>
      <LinearGradient
        aria-hidden
        colors={FADE}
        locations={[width / (width + FADE_WIDTH), 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.column, { width: width + FADE_WIDTH }]}
      >
        {ticks.map((tick) => (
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
  measured: { position: 'absolute', opacity: 0, paddingHorizontal: 8, pointerEvents: 'none' },
  column: { position: 'absolute', left: 0, height: GRAPH_HEIGHT, pointerEvents: 'none' },
  label: {
    position: 'absolute',
    left: 8,
    fontSize: 11,
    lineHeight: LINE_HEIGHT,
    letterSpacing: 0.7,
  },
});
